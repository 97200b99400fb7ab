namespace Playhouse.Shell;

/// <summary>Something that lies over the scene: it fades in while its panel slides or grows into place.</summary>
public class BaseScreen : Component
{
    /// <summary>Seconds by which the fade is ahead of the panel.</summary>
    private const float PanelDelay = 0.1f;

    internal ScreenShowType _showType;
    internal InterfaceGroup _fadeScreen = null!;
    internal LayoutRect _content = null!;
    internal Vector3 _hidePosition = (0, -2048, 0);
    internal Vector3 _showPosition = Vector3.Zero;
    internal float _showDuration = 0.3f;
    internal float _hideDuration = 0.3f;
    internal bool _isThroughParentGate;
    internal bool _needConnectionCheckout;

    private Vector3 _initialScale;
    private Tween? _fade;
    private Tween? _motion;

    public bool IsThroughParentGate => _isThroughParentGate;

    public bool NeedConnectionCheckout => _needConnectionCheckout;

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
        OnShowVisualization();
        OnShow();
    }

    /// <summary>Its object is switched off once it has gone.</summary>
    public void Hide()
    {
        OnHideVisualization();
        OnHide();
    }

    /// <summary>Once, when a controller has made it; it may not have woken yet.</summary>
    public virtual void OnInstantiatedScreen() { }

    public virtual void OnDestroyScreenByScreenController() { }

    protected virtual void OnAwakened() { }

    protected virtual void OnShow() { }

    protected virtual void OnHide() { }

    protected virtual void OnShowVisualization() => Animate(1, _showPosition, _initialScale, Ease.OutBack, _showDuration);

    protected virtual void OnHideVisualization()
    {
        // One that was never shown has not yet noted its size.
        if (SceneObject.ActiveInTree)
            Animate(0, _hidePosition, Vector3.Zero, Ease.InBack, _hideDuration).OnDone(() => SceneObject.Active = false);
    }

    /// <summary>In real time: the game behind it may stand still.</summary>
    private Tween Animate(float alpha, Vector3 position, Vector3 scale, Ease scaleEase, float seconds)
    {
        _fade?.Kill();
        _motion?.Kill();
        _fade = _fadeScreen.FadeTo(alpha, seconds).InRealTime();
        _motion = _showType == ScreenShowType.Scale ? _content.ScaleTo(scale, seconds).Ease(scaleEase) : _content.MoveLocalTo(position, seconds);
        return _motion.Delay(PanelDelay).InRealTime();
    }
}
