/*
 * Binds a cloud and one of several pictures to the open state of the island above it. Opening the
 * island picks a picture and fades it in together with the cloud; closing stops the fades and
 * hides both at once. The fades share one set of tweens, which is stopped before new ones start,
 * so two never pull at the same alpha. Fading needs the cloud that OnStart looks up, and a picture
 * chosen by SelectPicture.
 */
namespace Playhouse.Games.Boats;

/// <summary>Shows what somebody on an open island thinks of: a cloud with another picture each time.</summary>
public sealed class SpeechBubble : Component
{
    /// <summary>Each may consist of further renderers below it.</summary>
    internal SpriteRenderer[] _pictures = [];
    internal float _fadeDuration = 1;

    private const float OpenSeconds = 0.5f;

    private SpriteRenderer? _cloud;
    private SpriteRenderer? _selectedPicture;
    private URandom? _random;
    private Tween? _cloudAlpha;
    private Tween? _pictureAlpha;
    private readonly List<Tween> _childrenAlpha = [];
    private Island? _island;

    /// <summary>The picture that is shown, or was shown last.</summary>
    internal SpriteRenderer? SelectedPicture => _selectedPicture;

    protected override void OnStart()
    {
        (_cloud, _island) = (Get<SpriteRenderer>(), SceneObject.GetAbove<Island>());
        if (_cloud == null || _island == null)
        {
            Log.Error("Sprite Renderer or Island is null");
            Enabled = false;
            return;
        }
        ListenUntilDestroyed(_island.onOpen, OnIslandOpen);
        ListenUntilDestroyed(_island.onClose, OnIslandClose);
        foreach (var picture in _pictures)
            picture.SceneObject.Active = false;
        // Starts hidden, with the cloud's alpha at 0, so that the first opening has something to
        // fade from.
        OnIslandClose();
    }

    protected override void OnDestroy() => StopFading();

    public void OnIslandOpen() => SelectPicture();

    /// <summary>Fades in another picture than the last one.</summary>
    public void SelectPicture()
    {
        if (_pictures.Length == 0)
            return;
        _selectedPicture?.SceneObject.Active = false;
        // The range is set at the first choice and then kept, so the pictures must be in place by
        // then and their number must not change.
        _random ??= new URandom(0, _pictures.Length - 1);
        _selectedPicture = _pictures[_random.Next()];
        _selectedPicture.Color = _selectedPicture.Color.WithAlpha(0);
        FadeInWithChildren(OpenSeconds);
    }

    public void FadeIn() => FadeIn(_fadeDuration);

    public void FadeInWithChildren(float duration)
    {
        // Comes before the loop: it clears the list of child fades, and would stop those added
        // below.
        FadeIn(duration);
        if (_selectedPicture == null)
            return;
        foreach (var child in _selectedPicture.Transform.Children)
        {
            child.SceneObject.Active = true;
            if (child.Get<SpriteRenderer>() is not { } picture)
                continue;
            // Starts a child at its parent's present alpha, so both reach 1 together. A child
            // without a renderer is only switched on.
            picture.Color = picture.Color.WithAlpha(_selectedPicture.Color.A);
            _childrenAlpha.Add(picture.FadeTo(1, duration));
        }
    }

    public void FadeOut(Action? onComplete) => FadeOut(_fadeDuration, onComplete);

    public void FadeOutWithChildren(float duration, Action? onComplete)
    {
        // Children don't fade: they vanish at once, while their parent and the cloud take the
        // whole duration.
        if (_selectedPicture != null)
            foreach (var child in _selectedPicture.Transform.Children)
                child.SceneObject.Active = false;
        FadeOut(duration, onComplete);
    }

    public void OnIslandClose()
    {
        // A fade still running would go on changing the alpha that Hide sets to 0.
        StopFading();
        Hide();
    }

    private void FadeIn(float duration)
    {
        StopFading();
        if (_selectedPicture == null)
            return;
        _selectedPicture.SceneObject.Active = true;
        _cloud!.Enabled = true;
        _cloudAlpha = _cloud.FadeTo(1, duration);
        _pictureAlpha = _selectedPicture.FadeTo(1, duration);
    }

    private void FadeOut(float duration, Action? onComplete)
    {
        StopFading();
        // With no picture chosen yet there is nothing to wait for, so the caller is told at once.
        if (_selectedPicture == null)
        {
            onComplete?.Invoke();
            return;
        }
        _cloudAlpha = _cloud!.FadeTo(0, duration);
        // Hides before telling the caller, who may therefore choose the next picture in the
        // callback.
        _pictureAlpha = _selectedPicture.FadeTo(0, duration).OnDone(() =>
        {
            Hide();
            onComplete?.Invoke();
        });
    }

    private void StopFading()
    {
        _cloudAlpha?.Kill();
        _pictureAlpha?.Kill();
        foreach (var fade in _childrenAlpha)
            fade.Kill();
        _childrenAlpha.Clear();
    }

    private void Hide()
    {
        _selectedPicture?.SceneObject.Active = false;
        _cloud!.Enabled = false;
        // The next one fades in from here.
        _cloud.Color = _cloud.Color.WithAlpha(0);
    }
}
