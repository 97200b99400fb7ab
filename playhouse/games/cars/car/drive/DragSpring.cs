namespace Playhouse.Games.Cars;

// The car hangs on the finger by a spring.
public sealed partial class CarWheel
{
    private const float StiffWheels = 25;

    // Harder, a finger below the road would press the car out of its wheels.
    private const float MaxPull = 2000;

    // The share of its lean that a carried car loses in a second.
    private const float Levelling = 5;

    private static readonly Vector2 _fastest = (35, 20);

    private readonly Collider[] _touched = new Collider[16];
    private TargetJoint _dragJoint = null!;
    private Suspension _suspension;
    private float _dragLastPos;

    /// <summary>The car hangs on the finger.</summary>
    public bool isDragging { get; private set; }

    public void StopDragCar()
    {
        if (!isDragging)
            return;
        isDragging = _dragJoint.Enabled = false;
        _chassis.Suspension = _suspension;
        LimitVelocity();
    }

    private void StartDragCar()
    {
        if (isDragging || !canDragCar || GetMousePoint() is not { } finger || !IsTouchedAt(finger))
            return;
        isDragging = _dragJoint.Enabled = true;
        _dragJoint.Anchor = Transform.ToLocal(finger);
        _suspension = _chassis.Suspension;
        _chassis.Suspension = _suspension with { Frequency = StiffWheels };
        _dragLastPos = rb2d.Position.X;
        accelerate = breaks = false;
        curSpeed = 0;
        WheelParticleControl(0, 0, DriveUnit.AllWheelDrive);
    }

    private bool DragCar()
    {
        if (!isDragging || GetMousePoint() is not { } finger)
            return false;
        _dragJoint.Target = KeepInPicture(finger);
        rb2d.AngularVelocity = 0;
        rb2d.Angle = Calc.Lerp(rb2d.Angle, 0, Clock.FrameTime * Levelling);
        LimitVelocity();
        var x = rb2d.Position.X;
        if (x != _dragLastPos)
            _direction = x > _dragLastPos ? Forward : Backward;
        _dragLastPos = x;
        _reactions.Fly(Driver);
        return true;
    }

    private void LimitVelocity() => rb2d.Velocity = Vector2.Max(-_fastest, Vector2.Min(_fastest, rb2d.Velocity));

    private static Vector2? GetMousePoint() => Camera.Main?.ToWorld(Touches.Position);

    /// <summary>Its driver counts too, as a child who pats him doesn't want to brake; what only follows the car doesn't.</summary>
    internal bool IsTouchedAt(Vector2 finger)
    {
        var count = ColliderQuery.OverlapPoint(finger, _touched);
        foreach (var collider in _touched.AsSpan(0, count))
            if (collider.SceneObject.GetAbove<CarWheel>() == this && collider.SceneObject.GetAbove<Stalker>() == null)
                return true;
        return IsSeenAt(finger, Transform);
    }

    /// <summary>Axles, springs, belts and the load have no collider, and upgrades none in a race.</summary>
    private static bool IsSeenAt(Vector2 place, Transform part)
    {
        var thing = part.SceneObject;
        if (!thing.Active || thing.Get<Stalker>() != null)
            return false;
        if (thing.Get<SpriteRenderer>() is { IsRunning: true } picture && picture.Covers(place))
            return true;
        if (thing.Get<LineRenderer>() is { IsRunning: true } belt && belt.WorldBounds.Covers(place))
            return true;
        for (var i = 0; i < part.Children.Count; i++)
            if (IsSeenAt(place, part.Children[i]))
                return true;
        return false;
    }
}
