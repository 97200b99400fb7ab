using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringBook;

/// <summary>Builds what the photo button brings: a flash, and the photo in its frame.</summary>
internal static class PagePhotoOverlay
{
    private static readonly Vector2 _frameSize = (1000, 880);

    /// <summary>Size of the opening in the frame, and its distance from the upper edge.</summary>
    private static readonly Vector2 _photoSize = (900, 675);
    private const float PhotoEdge = 50;

    /// <summary>Angle of the photo in degrees, as if it was laid down by hand.</summary>
    private const float Tilt = -3;

    private static readonly Vector2 _flashSize = (1700, 1700);

    /// <summary>Sets the photo off from the page behind it.</summary>
    private static readonly Color _veil = Color.Parse("#5b4048").WithAlpha(0.35f);

    private static readonly AnimatorMachine _flash = new()
    {
        States = [new("flash",
            new Clip("flash", 0.5f, Clip.Fade(Clip.Middle, (0, 1), (0.1f, 1), (0.5f, 0))) { StaysAtEnd = true, SkipsBlend = true })],
    };

    /// <returns>What is switched on while the photo is shown.</returns>
    public static SceneObject AddTo(SceneObject root, Button button, PageCanvas canvas)
    {
        var overlay = root.Add("PhotoOverlay", new Canvas());
        overlay.Active = false;
        var veil = overlay.Add("Veil", LayoutRect.Fill(), new Image { Color = _veil }).Add(new UiGroup());
        var photo = overlay.Add("Frame", LayoutRect.At(Alignment.Center, (-20, 0), _frameSize), new PopInOnEnable())
            .Add(new FlyingPhoto { _veil = veil });
        photo.Transform.Angle = Tilt;
        var picture = photo.SceneObject.Add("Picture", LayoutRect.At(Alignment.Top, (0, -PhotoEdge), _photoSize)).Add(new RawImage());
        photo.SceneObject.Add("Edge", LayoutRect.Fill(), new Image { Sprite = Content.Art("photo-frame") });
        var flash = overlay.Add("Flash", LayoutRect.At(Alignment.Center, size: _flashSize),
            new Image { Sprite = Content.Art("photo-flash"), TakesPointers = false });
        button.SceneObject.Add(new SaveImageButtonController
        {
            _canvasController = canvas,
            cameraAnimator = flash.Add(new Animator(_flash)),
            image = picture,
            _photo = photo,
            Canvas = overlay,
            cameraSound = Content.Sound("camera"),
            _flightSound = Content.Sound("swish"),
            _notSavedSound = Content.Sound("not-yet"),
        });
        return overlay;
    }
}
