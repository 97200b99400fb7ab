/*
 * Follows the finger in world space but remembers its nail in local space, so it returns to the
 * right spot even if its parent has moved meanwhile.
 */
namespace Playhouse.Games.Boats;

/// <summary>A thing that a finger drags about as it likes. Let go, it returns to its nail.</summary>
public sealed class DragShipSail : Component, IBeginDrag, IDrag, IEndDrag, IPointerClick
{
    private const float ReturnSeconds = 0.7f;

    private Vector3 offset;
    private Vector3 _nail;

    protected override void OnWake() => _nail = Transform.LocalPosition;

    protected override void OnDisable()
    {
        // Switched off in mid-drag or on its way back, it would otherwise stay away from its nail.
        Tweens.Kill(Transform);
        Transform.LocalPosition = _nail;
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        Tweens.Kill(Transform);
        // Keeps the grip: taken 0.4 left of its middle, it stays 0.4 right of the finger.
        offset = Transform.Position - pointer.PointAt(Transform.Position.Z);
    }

    public void OnDrag(PointerEvent pointer) => Transform.Position = pointer.PointAt(Transform.Position.Z) + offset;

    public void OnEndDrag(PointerEvent pointer) => Transform.MoveLocalTo(_nail, ReturnSeconds).Ease(Ease.OutBack);

    public void OnPointerClick(PointerEvent pointer) { }
}
