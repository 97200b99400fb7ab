namespace Playhouse.Games.Planes;

/// <summary>Flies along with the plane that has come into it, so that the child sees what happens. Then it stays behind for good.</summary>
public sealed class PlaneEscort : Component, ITriggerEnter
{
    /// <summary>Its place beside the plane, from the pilot's face: ahead, and up.</summary>
    internal Vector2 _place;
    internal float _seconds;

    /// <summary>Other places, in their order, with the seconds of its flight at which it goes there.</summary>
    internal (float At, Vector2 Place)[] _ways = [];

    /// <summary>How large it is meanwhile.</summary>
    internal float _scale = 1;

    /// <summary>Whether it turns the way that the plane flies, for a drawing from the side.</summary>
    internal bool _turns;

    /// <summary>How fast it comes to its place, as a share a second.</summary>
    internal float _approach = 7;

    private PlaneBehaviour? _plane;
    private Vector2 _offset;
    private float _left;

    private Vector3 Face => HeroPlanes.instance?.heroFocusPoint.Position ?? _plane!.Transform.Position;

    protected override void OnEnable() => _left = _seconds;

    protected override void OnDisable()
    {
        _plane = null;
        Transform.Scale = Vector3.One;
    }

    protected override void OnLateFrame()
    {
        if (_left <= 0 || _plane.Alive() is not { } plane)
            return;
        _left -= Clock.FrameTime;
        var share = Calc.Clamp01(_approach * Clock.FrameTime);
        var place = PlaceAt(_seconds - _left);
        _offset = Calc.Lerp(_offset, (place.X * plane.GetPlaneDirection(), place.Y), share);
        Transform.Position = (Face + (Vector3)_offset).WithZ(Transform.Position.Z);
        Transform.Scale = Calc.Lerp(Transform.Scale, new Vector3(_turns ? _scale * plane.GetPlaneDirection() : _scale, _scale, 1), share);
    }

    /// <summary>Lets it stay where it is for good, whoever comes into it.</summary>
    public void StayBehind() => _left = 0;

    public void OnTriggerEnter(Collider other)
    {
        if (PlaneHitTrigger.PlaneOf(other) is { } plane)
            Join(plane);
    }

    /// <summary>Joins a plane that hasn't come into it.</summary>
    internal void Join(PlaneBehaviour plane)
    {
        if (_plane != null)
            return;
        _plane = plane;
        _offset = Transform.Position - Face;
    }

    private Vector2 PlaceAt(float seconds)
    {
        var place = _place;
        foreach (var (at, next) in _ways)
            if (seconds >= at)
                place = next;
        return place;
    }
}
