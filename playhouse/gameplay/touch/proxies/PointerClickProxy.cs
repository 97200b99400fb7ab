namespace Playhouse.Gameplay;

/// <summary>Tells where a finger was lifted that had come down on the same object and made no drag, in pixels.</summary>
public sealed class PointerClickProxy : PointerProxy, IPointerClick
{
    internal readonly SceneEvent<Vector2> _onPointerClick = new();

    public void OnPointerClick(PointerEvent pointer) => Tell(_onPointerClick, pointer);
}
