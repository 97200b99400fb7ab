namespace Playhouse.Gameplay;

/// <summary>Tells where a finger comes down on its object, in pixels.</summary>
public sealed class PointerDownProxy : PointerProxy, IPointerDown
{
    internal readonly SceneEvent<Vector2> _pointerDown = new();

    public void OnPointerDown(PointerEvent pointer) => Tell(_pointerDown, pointer);
}
