using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>
/// A text in a box, which the reader scrolls, enlarges, and expands to another box. The letters are a label's, which moves under the
/// box's window, so that scrolling sets no text anew.
/// </summary>
public sealed partial class UITextComponent : ScrolledComponent
{
    private const string FadeTag = "fade";

    /// <summary>False while the box changes between its two modes, when it can't be scrolled.</summary>
    internal bool isActive = true;

    /// <summary>Called as the expanded box begins to fade.</summary>
    internal Action? onBeginCollapse;

    /// <summary>Called when the box has been collapsed, before it fades in.</summary>
    internal Action? onCollapse;

    /// <summary>Called when the box has been expanded, before it fades in.</summary>
    internal Action? onExpand;

    /// <summary>Called when a change is over.</summary>
    internal Action? onCompleteAnimation;

    internal ScrollButtonComponent? scrollButton;
    internal ScrollButtonComponent? expandedScrollButton;

    private bool _isExpanded;

    internal override bool CanScroll => isActive && base.CanScroll;

    /// <summary>Fades over to the other box. Does nothing while it does so.</summary>
    public bool IsExpanded
    {
        get => _isExpanded;
        set
        {
            if (_isExpanded == value || !isActive)
                return;
            isActive = false;
            if (!value)
                onBeginCollapse?.Invoke();
            Fade(node!.Opacity, 0, () =>
            {
                ShowMode(value);
                (value ? onExpand : onCollapse)?.Invoke();
                Fade(0, 1, () =>
                {
                    Halt();
                    isActive = true;
                    onCompleteAnimation?.Invoke();
                });
            });
        }
    }

    public override void Reset()
    {
        base.Reset();
        TweenUI.Stop(this, FadeTag);
        isActive = true;
        ShowMode(false);
        ColliderReferenceCount = 1;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ShowMode(false);
        _fade = WantedFade;
        Place();
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        Place();
        if (_isExpanded && Touches.WentDown && IsBeside(Touches.Position))
            IsExpanded = false;
    }

    protected override void OnDestroy() => TweenUI.Stop(this, FadeTag);

    public void IncreaseTextSize() => ChangeTextSize(_mode.fontSizeStep);

    public void DecreaseTextSize() => ChangeTextSize(-_mode.fontSizeStep);

    public override void UpdateVisibility(bool visible, float opacity)
    {
        base.UpdateVisibility(visible, opacity);
        ShowText();
    }

    /// <summary>Collapses all text boxes of a scene, as the reader touches the HUD.</summary>
    internal static void CollapseAll(Scene scene)
    {
        foreach (var element in scene.ChildrenEnumerator)
            (element.meshComponent as UITextComponent)?.IsExpanded = false;
    }

    /// <summary>Its buttons hang over its edge.</summary>
    private bool IsBeside(Vector2 finger)
    {
        if (node!.scene.sceneCamera?.ShownBy is not { } camera)
            return false;
        var (x, y, _) = Transform.ToLocal(camera.ToWorld(finger, Transform.Position.Z)) - (Vector3)(_mode.position * Pixel);
        var reach = (_mode.size + (Overhang, Overhang)) / 2 * Pixel;
        return MathF.Abs(x) > reach.X || MathF.Abs(y) > reach.Y;
    }

    private void ShowMode(bool isExpanded)
    {
        _isExpanded = isExpanded;
        _mode = isExpanded ? _expanded : _collapsed;
        foreach (var child in node!.children.OfType<Node>())
        {
            child.Visible = child.data.Get("ui_text_expanded", false) == isExpanded;
            if (child.Visible)
                child.Opacity = 1;
        }
        Show(Looks[isExpanded ? 1 : 0]);
        SetText(_mode.fontSize);
    }

    private void ChangeTextSize(int step)
    {
        var size = _mode.Limit(customFontSize + step);
        if (size != customFontSize)
            SetText(size);
    }

    private void Fade(float from, float to, Action onComplete) =>
        TweenUI.Value(_expandSpeed / 2).From(from).To(to)
            .OnUpdate(opacity => node!.Opacity = opacity)
            .OnComplete(onComplete)
            .Tags(FadeTag, node!.scene.tweenSceneTag)
            .Start(this);
}
