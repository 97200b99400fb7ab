namespace Playhouse.Games.Boats;

/// <summary>A thing that a finger drags about as it likes.</summary>
public sealed class DragShipSail : Component, IBeginDrag, IDrag, IEndDrag, IPointerClick
{
    private Vector3 offset;

    public void OnBeginDrag(PointerEvent pointer) => offset = Transform.Position - pointer.PointAt(Transform.Position.Z);

    public void OnDrag(PointerEvent pointer) => Transform.Position = pointer.PointAt(Transform.Position.Z) + offset;

    public void OnEndDrag(PointerEvent pointer) { }

    public void OnPointerClick(PointerEvent pointer) { }
}
