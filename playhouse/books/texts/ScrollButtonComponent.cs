namespace Playhouse.Books;

/// <summary>The thumb of a scroll bar: it goes along with what is scrolled, or scrolls that when it is dragged.</summary>
public sealed class ScrollButtonComponent : BaseComponent, IBeginDrag, IDrag, IEndDrag, IPointerWheel
{
    /// <summary>The bar along which the thumb moves.</summary>
    internal ScrollComponent? scrollPanel;

    internal ScrollComponent? parentScroll;
    internal UITextComponent? textComponent;

    private PointerEvent? _finger;
    private float _pressY;
    private float _pressProgress;

    private ScrolledComponent? Scrolled => (ScrolledComponent?)parentScroll ?? textComponent;

    public override void Reset()
    {
        FindWhatItScrolls();
        SetProgress(Scrolled?.Progress ?? 0);
        node!.meshComponent?.ColliderReferenceCount = 1;
        _finger = null;
    }

    /// <summary>0 is at the top of its bar, 1 at the bottom.</summary>
    public void SetProgress(float value)
    {
        if (scrollPanel is { } panel)
            Transform.LocalPosition = (0, panel.height * (0.5f - Calc.Clamp01(value)), 0);
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (Scrolled is not { } scrolled || _finger is { IsDown: true })
            return;
        scrolled.Halt();
        _finger = pointer;
        _pressY = HeightOf(pointer);
        _pressProgress = scrolled.Progress;
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (pointer == _finger && scrollPanel is { height: > 0 } panel && Scrolled is { CanScroll: true } scrolled)
            scrolled.SetProgress(Calc.Clamp01(_pressProgress + (_pressY - HeightOf(pointer)) / panel.height));
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (pointer == _finger)
            _finger = null;
    }

    public void OnPointerWheel(PointerEvent pointer) => Scrolled?.OnPointerWheel(pointer);

    /// <summary>Shows or hides the whole bar.</summary>
    internal void ShowBar(bool isShown) => SceneObject.Parent!.Active = isShown;

    private void FindWhatItScrolls()
    {
        var isExpanded = false;
        for (var above = node!.parent; above != null; above = above.parent)
        {
            isExpanded |= above.data.Get("ui_text_expanded", false);
            switch (above.meshComponent)
            {
                case ScrollComponent { type: ScrollComponent.Type.ScrollPanel } panel:
                    scrollPanel = panel;
                    break;
                case ScrollComponent { type: ScrollComponent.Type.Scroll } scroll:
                    parentScroll = scroll;
                    scroll.scrollButton = this;
                    scroll.UpdateScrollVisibility();
                    return;
                case UITextComponent text:
                    textComponent = text;
                    if (isExpanded)
                        text.expandedScrollButton = this;
                    else
                        text.scrollButton = this;
                    text.UpdateScrollButtons();
                    return;
            }
        }
    }

    private float HeightOf(PointerEvent pointer) => Transform.Parent!.ToLocal(pointer.PointAt(Transform.Position.Z)).Y;
}
