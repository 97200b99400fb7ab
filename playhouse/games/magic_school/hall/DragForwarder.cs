namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Leaves drags, and the mouse wheel, on everything below it to a scroll view that lies behind. What answers a touch there still does.
/// </summary>
public sealed class DragForwarder : Component, IBeforeDrag, IDrag, IPointerWheel
{
    internal ScrollView _scrollView = null!;

    public void OnBeforeDrag(PointerEvent pointer)
    {
        if (!_scrollView.IsRunning)
            return;
        pointer.DragTarget = _scrollView.SceneObject;
        _scrollView.OnBeforeDrag(pointer);
    }

    // Only what can be dragged is asked before a drag.
    public void OnDrag(PointerEvent pointer) { }

    public void OnPointerWheel(PointerEvent pointer)
    {
        if (_scrollView.IsRunning)
            _scrollView.OnPointerWheel(pointer);
    }
}
