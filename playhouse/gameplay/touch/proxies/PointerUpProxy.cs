namespace Playhouse.Gameplay;

/// <summary>Tells where the finger that came down on its object is lifted, in pixels.</summary>
public sealed class PointerUpProxy : PointerProxy, IPointerUp
{
    internal readonly SceneEvent<Vector2> _pointerUp = new();

    public void OnPointerUp(PointerEvent pointer) => Tell(_pointerUp, pointer);
}
