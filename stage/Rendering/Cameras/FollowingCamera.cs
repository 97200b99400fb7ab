namespace Stage;

/// <summary>
/// Leads the camera on its object after something that moves, before all other late hooks. While it is on, the camera's place
/// is its own; switched off, tweens and code move the camera, and switched on again it glides back from where the camera is.
/// </summary>
[HookOrder(-1000)]
public sealed class FollowingCamera : Component
{
    private Transform? _followed;
    private Vector2 _last;
    private Vector2 _center;
    private Vector3 _speed;
    private Vector3 _start;
    private Vector3 _startSpeed;
    private float _glide;

    /// <summary>What the camera follows. To another target it glides; without one it stands still.</summary>
    public Transform? Target { get; set; }

    /// <summary>How far the camera keeps from the target, along z.</summary>
    public float Distance { get; set; } = 10;

    /// <summary>Moves the camera and its zones away from the target: to look ahead, or with a negative z to step back.</summary>
    public Vector3 Offset { get; set; }

    /// <summary>Seconds in which it makes up for nearly all that it lags behind, across and upwards. 0 never lags.</summary>
    public Vector2 Damping { get; set; } = (0.5f, 0.5f);

    /// <summary>The camera rests while the target is in this area around the middle, in shares of the picture.</summary>
    public Vector2 DeadZone { get; set; }

    /// <summary>The target never leaves this area around the middle, in shares of the picture. 0 holds it exactly.</summary>
    public Vector2 SoftZone { get; set; } = (0.8f, 0.8f);

    /// <summary>
    /// The picture shows nothing outside of this collider's bounds, at the target's depth. It may move, and be switched off.
    /// </summary>
    public Collider? Limits { get; set; }

    /// <summary>
    /// Seconds to another target, or back after it was switched on. A camera that hasn't shown anything yet is there at once.
    /// </summary>
    public float GlideTime { get; set; } = 1;

    /// <summary>How far it has yet to go until its target is where it belongs in the picture.</summary>
    public Vector2 Behind { get; private set; }

    /// <summary>Glides to the present target as if it were another one: for one that is about to stop or to set off at once.</summary>
    public void GlideAnew() => _followed = null;

    internal override void Enter() => (_followed, _speed) = (null, Vector3.Zero);

    protected internal override void OnLateFrame()
    {
        if (Target.Alive() is not { } target || Get<Camera>() is not { } camera)
            return;
        var half = camera.HalfSizeAt(Distance - Offset.Z);
        if (target != _followed)
            Begin(target, camera, half);

        var seconds = Clock.FrameTime;
        var at = target.Position;
        _center = new Vector2(
            Follow(_center.X, _last.X, at.X, DeadZone.X * half.X, SoftZone.X * half.X, Damping.X, seconds),
            Follow(_center.Y, _last.Y, at.Y, DeadZone.Y * half.Y, SoftZone.Y * half.Y, Damping.Y, seconds));
        _last = at;

        var place = Inside((Vector3)_center + Offset, half).WithZ(at.Z - Distance + Offset.Z);
        if (_glide < 1)
            place = Glide(place, seconds);
        if (seconds > 0)
            _speed = (place - Transform.Position) / seconds;
        Transform.Position = place;
        Behind = Inside(at + Offset, half) - place;
    }

    private void Begin(Transform target, Camera camera, Vector2 half)
    {
        _followed = target;
        _last = target.Position;
        _center = Transform.Position - Offset;
        _center += new Vector2(
            Beyond(_last.X - _center.X, DeadZone.X * half.X),
            Beyond(_last.Y - _center.Y, DeadZone.Y * half.Y));
        (_start, _startSpeed) = (Transform.Position, _speed);
        _glide = camera.HasDrawn ? 0 : 1;
    }

    /// <summary>Where the camera looks on one axis, after the target went from one place to the other.</summary>
    private static float Follow(float center, float from, float to, float dead, float soft, float damping, float seconds)
    {
        var beyond = Beyond(to - center, MathF.Min(dead, soft));
        var way = beyond > 0 ? MathF.Min(to - from, beyond) : MathF.Max(to - from, beyond);
        center += beyond - Lag(beyond - way, way, damping, seconds);
        return Calc.Clamp(center, to - soft, to + soft);
    }

    private static float Beyond(float way, float zone) => way - Calc.Clamp(way, -zone, zone);

    /// <summary>What is left of a gap that grew evenly during the frame: the same at every frame rate.</summary>
    private static float Lag(float gap, float growth, float damping, float seconds)
    {
        const float toOneHundredth = 4.60517f;
        if (damping <= 0)
            return 0;
        if (seconds <= 0)
            return gap + growth;
        var time = seconds / damping * toOneHundredth;
        var left = MathF.Exp(-time);
        return gap * left + growth * (1 - left) / time;
    }

    private Vector3 Inside(Vector3 place, Vector2 half)
    {
        if (Limits.Alive() is not { } limits)
            return place;
        var bounds = limits.WorldBounds;
        // What is smaller than the picture lies in its middle.
        var room = Vector3.Max(bounds.Extents - (Vector3)half, Vector3.Zero);
        return bounds.Center + Vector3.Max(-room, Vector3.Min(room, place - bounds.Center));
    }

    /// <summary>Leaves with the speed that the camera had, and arrives with that of the place to which it goes.</summary>
    private Vector3 Glide(Vector3 to, float seconds)
    {
        _glide = GlideTime > 0 ? MathF.Min(1, _glide + seconds / GlideTime) : 1;
        var from = _start + _startSpeed * (GlideTime * _glide * (1 - _glide));
        return Calc.Lerp(from, to, Calc.SmoothStep(_glide));
    }
}
