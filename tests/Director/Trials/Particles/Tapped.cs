using Stage;

namespace Director.Trials;

/// <summary>Does something wherever it is tapped.</summary>
internal sealed class Tapped : Component, IPointerDown
{
    internal readonly SceneEvent<Vector3> _at = new();

    public void OnPointerDown(PointerEvent pointer) => _at.Raise(pointer.PointAt(0));
}
