namespace Playhouse.Games.Planes;

/// <summary>Flies along with the plane that has come into it, so that the child sees what happens. Then it stays behind for good.</summary>
public sealed class FliesAlong : Component, ITriggerEnter
{
    /// <summary>From the plane: ahead, and up.</summary>
    internal Vector2 _place;
    internal float _seconds = 3;

    /// <summary>How large it is meanwhile.</summary>
    internal float _scale = 1;

    /// <summary>How fast it comes to its place, as a share a second.</summary>
    private const float Approach = 7;

    private Transform? _plane;
    private PlaneBehaviour? _behaviour;
    private Vector2 _offset;
    private float _left;

    protected override void OnEnable() => _left = _seconds;

    protected override void OnDisable()
    {
        _plane = null;
        Transform.Scale = Vector3.One;
    }

    protected override void OnLateFrame()
    {
        if (_left <= 0 || _plane.Alive() == null)
            return;
        _left -= Clock.FrameTime;
        var share = Calc.Clamp01(Approach * Clock.FrameTime);
        var side = _behaviour!.GetPlaneDirection();
        _offset = Calc.Lerp(_offset, (_place.X * side, _place.Y), share);
        Transform.Position = (_plane!.Position + (Vector3)_offset).WithZ(Transform.Position.Z);
        Transform.Scale = Calc.Lerp(Transform.Scale, new Vector3(_scale, _scale, 1), share);
    }

    public void OnTriggerEnter(Collider other)
    {
        if (_plane != null || PlaneHitTrigger.PlaneOf(other) is not { } plane)
            return;
        _behaviour = plane;
        _plane = plane.Transform;
        _offset = Transform.Position - _plane.Position;
    }
}
