using Playhouse.Gameplay;
using Playhouse.Games.Garage;

namespace Playhouse.Games.Vehicles;

/// <summary>Takes a picture of what the camera sees, and slides it in on a card. Its white flash, or a softer veil, alone hides quick changes.</summary>
public sealed class Photograph : SoleComponent<Photograph>
{
    internal Image _flash = null!;

    /// <summary>Shows the picture.</summary>
    internal RawImage _image = null!;

    /// <summary>The card.</summary>
    internal LayoutRect _photo = null!;

    /// <summary>Lies behind the card. Its colour goes from the first to the second while the picture is shown.</summary>
    internal Image _backlayer = null!;
    internal Color _bgStartColor = Color.White;
    internal Color _bgEndColor = Color.White;

    /// <summary>How many heights of the screen the card travels.</summary>
    internal float _factor = 1;
    internal readonly SceneEvent _onShowEvent = new();

    private const float FlashUp = 0.1f;
    private const float FlashDown = 0.3f;
    private const float VeilUp = 0.35f;
    private const float VeilDown = 0.55f;
    private const float SlideIn = 1;
    private const float SlideOut = 0.5f;

    /// <summary>What changes behind the picture settles before it leaves.</summary>
    private const float Settles = 1;

    private Texture? _picture;
    private Tween? _flashFades;
    private Tween? _backlayerChanges;
    private Action? _onOut;

    private float Way => _factor * Screen.Height;

    protected override void OnWake()
    {
        _flash.SceneObject.Active = _photo.SceneObject.Active = _backlayer.SceneObject.Active = false;
        if (instance == null)
            Publish();
        else
            SceneObject.Destroy();
    }

    protected override void OnDestroy() => _picture?.Dispose();

    /// <summary>The picture stays on the screen.</summary>
    /// <param name="delay">Seconds until it is taken.</param>
    /// <param name="hold">Seconds in which the colour behind it changes.</param>
    public void ShowPhoto(float delay, float hold)
    {
        _onShowEvent.Raise();
        this.Timeout(delay, () =>
        {
            TakePicture();
            Bring(hold);
        });
    }

    public void HidePhoto(float delay, Action? onComplete = null) => this.Timeout(delay, () => TakeAway().OnDone(() =>
    {
        End();
        onComplete?.Invoke();
    }));

    /// <summary>Shows the picture, holds it and takes it away.</summary>
    /// <param name="onBackground">Runs while the picture still hides what is behind it.</param>
    public void TakePhoto(float delay, float hold, Action? onBackground = null) => StartRoutine(ShowAndHide(delay, hold, onBackground));

    /// <param name="action">Runs while all is white.</param>
    public void Flash(Action? action = null) => Cover(Color.White, FlashUp, FlashDown, action);

    /// <summary>Gentler than a flash.</summary>
    /// <param name="action">Runs while nothing but the colour is seen.</param>
    public void Veil(Color color, Action action) => Cover(color, VeilUp, VeilDown, action);

    /// <summary>Runs once, when the next picture has left.</summary>
    public void SetOnOutAction(Action action) => _onOut = action;

    public void RenderPhoto()
    {
        var picture = Photo.Take(Camera.Main!);
        _image.Texture = picture;
        _picture?.Dispose();
        _picture = picture;
    }

    private IEnumerator<Wait> ShowAndHide(float delay, float hold, Action? onBackground)
    {
        yield return Wait.Seconds(delay);
        TakePicture();
        yield return Wait.Seconds(FlashUp + FlashDown);
        Bring(hold);
        yield return Wait.Seconds(hold);
        onBackground?.Invoke();
        yield return Wait.Seconds(Settles);
        TakeAway();
        yield return Wait.Seconds(SlideOut);
        End();
    }

    private void Cover(Color color, float up, float down, Action? action)
    {
        _flashFades?.Kill();
        _flash.Color = color.WithAlpha(_flash.SceneObject.Active ? _flash.Color.A : 0);
        _flash.SceneObject.Active = true;
        _flash.FadeTo(1, up).OnDone(() =>
        {
            action?.Invoke();
            _flashFades?.Kill();
            _flashFades = _flash.FadeTo(0, down).OnDone(() => _flash.SceneObject.Active = false);
        });
    }

    private void TakePicture()
    {
        RenderPhoto();
        _flash.SceneObject.Active = false;
        Flash();
    }

    private void Bring(float hold)
    {
        PlaceCard(-Way);
        _photo.SceneObject.Active = true;
        SlideCard(0, SlideIn);
        _backlayer.Color = _bgStartColor.WithAlpha(0);
        _backlayer.SceneObject.Active = true;
        _backlayerChanges?.Kill();
        _backlayerChanges = _backlayer.FadeTo(1, SlideIn).OnDone(() => _backlayerChanges = _backlayer.ColorTo(_bgEndColor, hold));
    }

    private Tween TakeAway()
    {
        SlideCard(Way, SlideOut);
        _backlayerChanges?.Kill();
        return _backlayer.FadeTo(0, SlideOut);
    }

    private void End()
    {
        _photo.SceneObject.Active = _backlayer.SceneObject.Active = false;
        var onOut = _onOut;
        _onOut = null;
        onOut?.Invoke();
    }

    private void PlaceCard(float y) => _photo.AnchoredPosition = _photo.AnchoredPosition with { Y = y };

    private void SlideCard(float y, float seconds) =>
        Tweens.To(_photo, static card => card.AnchoredPosition.Y,
            static (card, y) => card.AnchoredPosition = card.AnchoredPosition with { Y = y }, y, seconds);
}
