namespace Playhouse.Shell;

/// <summary>A screen that lies over the scene: it fades in while its panel slides or grows into place.</summary>
public class BaseScreen : Component
{
    /// <summary>Seconds by which the fade is ahead of the panel.</summary>
    private const float PanelDelay = 0.1f;

    internal ScreenShowType _showType;
    internal UiGroup _fadeScreen = null!;
    internal LayoutRect _content = null!;
    internal Vector3 _hidePosition = (0, -2048, 0);
    internal Vector3 _showPosition = Vector3.Zero;
    internal float _showDuration = 0.3f;
    internal float _hideDuration = 0.3f;
    internal bool _isThroughParentGate;
    internal bool _needConnectionCheckout;

    /// <summary>It hides the screens below it: it is so large that only their edges would peek out.</summary>
    internal bool _isPage;

    private bool _isCovered;
    private Vector3 _initialScale;
    private Tween? _fade;
    private Tween? _motion;

    public bool IsThroughParentGate => _isThroughParentGate;

    public bool NeedConnectionCheckout => _needConnectionCheckout;

    /// <summary>Shown, and not yet told to go.</summary>
    public bool IsOpen { get; private set; }

    protected sealed override void OnWake()
    {
        _initialScale = _content.Scale;
        if (_showType == ScreenShowType.Scale)
            _content.Scale = Vector3.Zero;
        else
            _content.AnchoredPosition = _hidePosition;
        _fadeScreen.Alpha = 0;
        OnAwakened();
    }

    /// <summary>Its object must be switched on.</summary>
    public void Show()
    {
        IsOpen = true;
        // One that was still fading out is not enabled anew.
        _fadeScreen.Interactable = true;
        foreach (var closer in SceneObject.GetAllBelow<CloseActiveScreen>())
            closer.SetButtonsInteractable(true);
        OnShowVisualization();
        OnShow();
    }

    /// <summary>Its object is switched off once it has gone.</summary>
    public void Hide()
    {
        Dismiss();
        OnHideVisualization();
        OnHide();
    }

    /// <summary>The back key went down while it lies on top.</summary>
    internal virtual void OnBack() => Signals.Get<HideActiveScreenSignal>().Dispatch();

    /// <summary>Once, when a controller has made it; it may not have woken yet.</summary>
    public virtual void OnInstantiatedScreen() { }

    public virtual void OnDestroyScreenByScreenController() { }

    /// <summary>It is about to be hidden. Its buttons stop answering at once: another tap would close the screen below.</summary>
    internal void Dismiss()
    {
        if (!IsOpen)
            return;
        IsOpen = false;
        _fadeScreen.Interactable = false;
        OnDismissed();
    }

    /// <param name="isCovered">A page lies over it.</param>
    internal void SetCovered(bool isCovered)
    {
        if (_isCovered == isCovered)
            return;
        _isCovered = isCovered;
        _fade?.Kill();
        // Until the page is in place, it is what can be seen.
        _fade = _fadeScreen.FadeTo(isCovered ? 0 : 1, _showDuration).Delay(isCovered ? PanelDelay + _showDuration : 0).InRealTime();
    }

    protected virtual void OnAwakened() { }

    protected virtual void OnShow() { }

    /// <summary>Called as soon as it is told to go, which may be frames before <see cref="OnHide"/>.</summary>
    protected virtual void OnDismissed() { }

    protected virtual void OnHide() { }

    protected virtual void OnShowVisualization() => Animate(1, _showPosition, _initialScale, Ease.OutBack, _showDuration);

    protected virtual void OnHideVisualization()
    {
        // One that was never shown has not yet noted its size.
        if (SceneObject.ActiveInTree)
            Animate(0, _hidePosition, Vector3.Zero, Ease.InBack, _hideDuration).OnKill(() => SceneObject.Active = false);
    }

    /// <summary>Fades and moves it in real time, since the game behind it may stand still.</summary>
    private Tween Animate(float alpha, Vector3 position, Vector3 scale, Ease scaleEase, float seconds)
    {
        _fade?.Kill();
        _motion?.Killed = null;
        _motion?.Kill();
        _fade = _fadeScreen.FadeTo(alpha, seconds).InRealTime();
        _motion = _showType == ScreenShowType.Scale ? _content.ScaleTo(scale, seconds).Ease(scaleEase)
            : _content.MoveLocalTo(position, seconds);
        return _motion.Delay(PanelDelay).InRealTime().OnKill(Arrive);

        // Also when a load ends all tweens: it must not stay half way, where it takes every tap.
        void Arrive()
        {
            _fadeScreen.Alpha = _isCovered ? 0 : alpha;
            if (_showType == ScreenShowType.Scale)
                _content.Scale = scale;
            else
                _content.LocalPosition = position;
        }
    }
}
