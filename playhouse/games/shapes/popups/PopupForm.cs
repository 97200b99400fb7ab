namespace Playhouse.Games.Shapes;

/// <summary>A panel that slides up over the scene. While one of them slides, no touch counts.</summary>
public class PopupForm : Form
{
    /// <summary>Seconds by which the later part waits: the panel on the way up, the fade on the way down.</summary>
    private const float LastDelay = 0.1f;

    private static readonly PerRun<List<PopupForm>> _sliding = new(() => []);

    internal UiGroup? _fadeScreen;
    internal LayoutRect? _content;
    internal SoundClip? _appearSound;
    internal SoundClip? _disappearSound;
    internal string _audioManagerName = AudioManager.Sfx;
    internal float _fadeDuration = 0.3f;

    /// <summary>Seconds before it comes, in which what led to it can be seen to its end.</summary>
    internal float _delay;

    internal bool isBackHidable = true;
    internal Vector2 _hidePosition = (0, -2048);
    internal Vector2 _showPosition;

    private AudioManager? _audioManager;
    private Sequence? _slide;

    /// <summary>True from the moment in which it comes until it is told to go.</summary>
    protected bool IsOpen { get; private set; }

    /// <summary>Raised when it has slid into place.</summary>
    public EventHandlers<PopupForm> PopupReadyEvent { get; } = new();

    /// <returns>Null when it is there already, or is no such popup.</returns>
    public static T? Show<T>(string formName, Action<Form>? beforeActivate = null, Action<Form>? afterDeactivate = null)
        where T : PopupForm =>
        IoC.Resolve<FormManager>()?.Activate(formName, beforeActivate, afterDeactivate) as T;

    /// <inheritdoc cref="Show{T}"/>
    public static PopupForm? Show(string formName, Action<Form>? beforeActivate = null, Action<Form>? afterDeactivate = null) =>
        Show<PopupForm>(formName, beforeActivate, afterDeactivate);

    protected override void OnExpose()
    {
        base.OnExpose();
        _audioManager = IoC.Resolve<AudioManager>(_audioManagerName);
    }

    protected override void OnDispose()
    {
        Leave();
        base.OnDispose();
        _audioManager = null;
    }

    protected override void OnActivate()
    {
        base.OnActivate();
        Show();
    }

    protected override void OnDeactivate()
    {
        Leave();
        base.OnDeactivate();
    }

    public virtual void Show()
    {
        Stop();
        IsOpen = true;
        Place(alpha: 0, _hidePosition);
        Slide(alpha: 1, fadeDelay: _delay, _showPosition, Ease.OutQuad, moveDelay: _delay + LastDelay, OnAppear);
        _audioManager?.PlayDelayed(_appearSound, _delay);
        if (isBackHidable)
            PopupsContainer.AddPopup(this);
    }

    /// <summary>Lets it slide out. Once it has gone, it takes itself off.</summary>
    public virtual void Hide()
    {
        if (!IsOpen)
            return;
        IsOpen = false;
        // If it was still coming, it is there now. Only then may input go off, since arriving switches it on.
        _slide?.Kill();
        Slide(alpha: 0, fadeDelay: LastDelay, _hidePosition, Ease.InQuad, moveDelay: 0, OnDisappear);
        _audioManager?.SimplePlay(_disappearSound);
        PopupsContainer.RemovePopup(this);
    }

    protected virtual void OnAppear()
    {
        SwitchInputOn();
        PopupReadyEvent.Raise(this);
    }

    protected virtual void OnDisappear()
    {
        SwitchInputOn();
        DeactivateSelf();
    }

    /// <summary>Moves panel and veil, in real time: the game behind may stand still.</summary>
    private void Slide(float alpha, float fadeDelay, Vector2 position, Ease ease, float moveDelay, Action arrived)
    {
        _sliding.Value.Add(this);
        Pointers.Enabled = false;

        _slide = new Sequence().InRealTime();
        if (_fadeScreen != null)
            _slide.Join(_fadeScreen.FadeTo(alpha, _fadeDuration).Delay(fadeDelay));
        if (_content != null)
            _slide.Join(_content.MoveAnchoredTo(position, _fadeDuration).Ease(ease).Delay(moveDelay));
        // Also when a scene change ends all tweens: it must not stay half way, with input off.
        _slide.OnKill(() =>
        {
            Place(alpha, position);
            arrived();
        });
    }

    private void Place(float alpha, Vector2 position)
    {
        _fadeScreen?.Alpha = alpha;
        _content?.AnchoredPosition = position;
    }

    /// <summary>However it goes: hidden, taken off or destroyed.</summary>
    private void Leave()
    {
        IsOpen = false;
        Stop();
        PopupsContainer.RemovePopup(this);
    }

    private void Stop()
    {
        _slide?.Killed = null;
        _slide?.Kill();
        _slide = null;
        if (_sliding.Value.Contains(this))
            SwitchInputOn();
    }

    /// <summary>Unless another popup still slides.</summary>
    private void SwitchInputOn()
    {
        _sliding.Value.Remove(this);
        if (_sliding.Value.Count == 0)
            Pointers.Enabled = true;
    }
}
