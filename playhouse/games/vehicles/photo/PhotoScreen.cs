/*
 * Holds the steps that a subclass puts in order: TakePicture renders the camera's view and
 * flashes, BringCard slides the card in while the back layer fades in, and Cover runs each flash.
 * The flash, card and back layer must be assigned before OnWake, which hides them and keeps only
 * one instance.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Garage;

namespace Playhouse.Games.Vehicles;

/// <summary>A card on which a picture of what the camera sees slides in, with a flash that also hides a quick change.</summary>
public abstract class PhotoScreen<T> : SoleComponent<T> where T : PhotoScreen<T>
{
    internal Image _flash = null!;

    /// <summary>Shows the picture.</summary>
    internal RawImage _image = null!;

    /// <summary>The card.</summary>
    internal LayoutRect _photo = null!;

    /// <summary>Lies behind the card.</summary>
    internal Image _backlayer = null!;
    internal Color _bgStartColor = Color.White;

    /// <summary>How many heights of the screen the card travels.</summary>
    internal float _factor = 1;
    internal readonly SceneEvent _onShowEvent = new();

    private protected const float FlashUp = 0.1f;
    private protected const float FlashDown = 0.3f;
    private protected const float SlideIn = 1;

    private Texture? _picture;
    private Tween? _flashFades;

    private protected Action? OnOut { get; set; }

    private protected float Way => _factor * Screen.Height;

    protected override void OnWake()
    {
        _flash.SceneObject.Active = _photo.SceneObject.Active = _backlayer.SceneObject.Active = false;
        if (instance == null)
            Publish();
        else
            SceneObject.Destroy();
    }

    protected override void OnDestroy() => _picture?.Dispose();

    /// <param name="action">Runs while all is white.</param>
    public void Flash(Action? action = null) => Cover(Color.White, FlashUp, FlashDown, action);

    public void SetOnOutAction(Action action) => OnOut = action;

    public void RenderPhoto()
    {
        var picture = Photo.Take(Camera.Main!);
        _image.Texture = picture;
        // The image already shows the new picture, so the old texture can be disposed here; the
        // last one goes in OnDestroy.
        _picture?.Dispose();
        _picture = picture;
    }

    private protected void TakePicture()
    {
        RenderPhoto();
        // Cover keeps the alpha of an active flash, so switching it off first makes this one rise
        // from 0.
        _flash.SceneObject.Active = false;
        Flash();
    }

    /// <summary>The card slides up, and the back layer appears.</summary>
    private protected Tween BringCard()
    {
        // With a factor of 1 and a screen height of 1080, the card starts at Y -1080 and slides to
        // 0.
        _photo.AnchoredPosition = _photo.AnchoredPosition with { Y = -Way };
        _photo.SceneObject.Active = true;
        SlideCard(0, SlideIn);
        _backlayer.Color = _bgStartColor.WithAlpha(0);
        _backlayer.SceneObject.Active = true;
        // Lasts as long as the card's slide, so a caller's OnDone also marks the card's arrival.
        return _backlayer.FadeTo(1, SlideIn);
    }

    private protected void SlideCard(float y, float seconds) =>
        Tweens.To(_photo, static card => card.AnchoredPosition.Y,
            static (card, y) => card.AnchoredPosition = card.AnchoredPosition with { Y = y }, y, seconds);

    private protected void Cover(Color color, float up, float down, Action? action)
    {
        _flashFades?.Kill();
        // A flash still fading at 0.4 rises from 0.4, so the screen doesn't jump back to clear.
        _flash.Color = color.WithAlpha(_flash.SceneObject.Active ? _flash.Color.A : 0);
        _flash.SceneObject.Active = true;
        _flash.FadeTo(1, up).OnDone(() =>
        {
            action?.Invoke();
            // Another cover may have begun its own fade down while this one rose.
            _flashFades?.Kill();
            _flashFades = _flash.FadeTo(0, down).OnDone(() => _flash.SceneObject.Active = false);
        });
    }
}
