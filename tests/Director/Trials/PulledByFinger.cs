using Stage;

namespace Director.Trials;

/// <summary>Follows a finger as if on a rubber band, and hops at a tap.</summary>
internal sealed class PulledByFinger : Component, IPointerDown, IDrag, IPointerUp, IPointerClick
{
    private TargetJoint? _band;
    private Vector2 _grip;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (_band != null)
            return;
        _grip = Get<Body>()!.Position - (Vector2)pointer.PointAt();
        _band = SceneObject.Add(new TargetJoint { Frequency = 2.5f, MaxForce = 300 });
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (_band != null)
            _band.Target = (Vector2)pointer.PointAt() + _grip;
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        _band?.DestroyComponent();
        _band = null;
    }

    public void OnPointerClick(PointerEvent pointer) => Get<Body>()!.Velocity += (0, 5);
}
