namespace Playhouse.Gameplay;

/// <summary>Hands on every press of its object, and every release.</summary>
public sealed class PointerUpDownProxy : Component, IPointerDown, IPointerUp
{
    internal readonly SceneEvent<PointerEvent> _pointerUp = new();
    internal readonly SceneEvent<PointerEvent> _pointerDown = new();

    public void OnPointerDown(PointerEvent pointer) => _pointerDown.Raise(pointer);

    public void OnPointerUp(PointerEvent pointer) => _pointerUp.Raise(pointer);
}
