using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>
/// What the child sees of a photo: all light but the hero's dims, there is a flash, and the picture swings in on its cords. Once it has
/// been seen for a moment, a tap anywhere puts it away.
/// </summary>
internal sealed class PhotoFrame : Component
{
    public const float LeavingDuration = 0.3f;
    public const int Order = SortingOrders.Carried + 5;

    private const float DimmingDuration = 0.3f;
    private const float FlashDuration = 0.45f;
    private const float DroppingDuration = 0.6f;
    private const float SwingingDuration = 2.2f;

    /// <summary>
    /// Seconds from the pose and from the flash, in which taps do nothing: whoever taps the camera many times is to see the photo too.
    /// </summary>
    private const float ShowingDuration = 1.2f;

    /// <summary>Degrees by which the picture hangs askew as it drops.</summary>
    private const float Swing = 9;

    /// <summary>How far it drops, in pixels.</summary>
    private const float Way = 1150;

    private const string Sounds = "Photo's sounds";

    /// <summary>From the middle of the view's upper edge. The picture hangs beside its hero.</summary>
    private static readonly Vector2 _nail = (390, 500);

    /// <summary>The picture's middle, from the nail.</summary>
    private static readonly Vector2 _middle = (0, -1070);

    /// <summary>The frame's upper corners, from the picture's middle, in units.</summary>
    private static readonly Vector2[] _corners = [(-5, 4.2f), (5, 4.2f)];

    private readonly SceneEvent _tapped = new();

    private UiGroup _light = null!;
    private UiGroup _flash = null!;
    private LayoutRect _hanging = null!;
    private float _latest;

    public Image Picture { get; private set; } = null!;

    /// <summary>Shown along with the picture.</summary>
    public SceneObject Hanging => _hanging.SceneObject;

    public static PhotoFrame AddTo(SceneObject root)
    {
        var canvas = root.Add("Photo", new Canvas { Order = Order }, new CanvasSetCamera());
        canvas.AddSounds(Sounds, DressingGame.Pack, "photo-taken", "photo-drops", "photo-leaves");
        var light = canvas.Add("Light", LayoutRect.Fill(), Show("photo-spotlight")).Add(new UiGroup());
        var flash = canvas.Add("Flash", LayoutRect.At(Alignment.Center, default, (1000, 1000)), Show("photo-flash"))
            .Add(new UiGroup { TakesPointers = false });
        var hanging = canvas.Add("Hanging photo", LayoutRect.At(Alignment.Top, _nail, Vector2.Zero));
        var picture = hanging.Add("Picture", LayoutRect.At(Alignment.Center, _middle, (900, 780)), new Image()).Get<Image>()!;
        var frame = canvas.Add(new PhotoFrame { _light = light, _flash = flash, _hanging = hanging.Rect, Picture = picture });
        PhotoFace.AddTo(hanging, _middle, frame._tapped);
        return frame;
    }

    public void Follow(PhotoSession photos)
    {
        photos._begun.Add(Dim);
        photos._taken.Add(Drop);
        photos._leaves.Add(Leave);
        photos._closed.Add(Clear);
        _light.SceneObject.Add(new Button { Clicked = _tapped });
        _tapped.Add(() =>
        {
            if (Clock.Time > _latest + ShowingDuration)
                photos.PutAway();
        });
    }

    private static Image Show(string drawing) => new() { Sprite = Content.Art(drawing) };

    private static void Play(string sound) => SoundSet.Find(Sounds)?.Play(sound);

    private void Dim()
    {
        _latest = Clock.Time;
        if (Hanging.Active)
        {
            PullUp();
            return;
        }
        _light.SceneObject.Active = true;
        _light.Alpha = 0;
        _light.FadeTo(1, DimmingDuration);
    }

    private void Drop()
    {
        Play("photo-taken");
        _latest = Clock.Time;
        _flash.SceneObject.Active = true;
        _flash.Transform.Position = PhotoCamera.Lens;
        _flash.Transform.Scale = Vector3.One;
        _flash.Alpha = 1;
        _flash.Transform.ScaleTo(3, FlashDuration).Ease(Ease.OutCubic);
        _flash.FadeTo(0, FlashDuration).Ease(Ease.InQuad);

        _hanging.AnchoredPosition = _nail + new Vector2(0, Way);
        _hanging.Angle = Swing;
        _hanging.TurnLocalTo(0, SwingingDuration).Ease(Ease.OutElastic).Delay(FlashDuration / 2);
        _hanging.MoveAnchoredYTo(_nail.Y, DroppingDuration).Ease(Ease.OutBack, 0.9f).Delay(FlashDuration / 2)
            .OnStart(() => Play("photo-drops"))
            .OnDone(Celebrate);
    }

    private void Celebrate()
    {
        foreach (var corner in _corners)
            SceneObject.Parent!.BurstStars(Picture.Transform.Position + (Vector3)corner);
    }

    private void Leave()
    {
        PullUp();
        _light.FadeTo(0, LeavingDuration);
    }

    private void PullUp()
    {
        Play("photo-leaves");
        Tweens.Kill(_hanging);
        _hanging.MoveAnchoredYTo(_nail.Y + Way, LeavingDuration).Ease(Ease.InBack, 0.9f);
    }

    private void Clear()
    {
        foreach (var moved in (object[])[_light, _flash, _flash.Transform, _hanging])
            Tweens.Kill(moved);
        _light.SceneObject.Active = _flash.SceneObject.Active = false;
    }
}
