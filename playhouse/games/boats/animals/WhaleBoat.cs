namespace Playhouse.Games.Boats;

/// <summary>The back of a whale, which pulls a slow boat to its middle and then lets go of it.</summary>
public sealed class WhaleBoat : Component, ITriggerEnter, ITriggerStay, ITriggerExit
{
    // A faster boat isn't drawn to the middle.
    internal float _maxSpeedX = 5;
    internal float _maxSpeedY = 10;
    internal float _moveToCenterTime = 1;

    /// <summary>The share of the way to the middle at which the joint pulls.</summary>
    internal float _moveToCenterLerp = 0.5f;

    /// <summary>The boat's drag while it is on the back.</summary>
    internal float _linearDragVal = 1;

    private BoatDrag? boatDrag;
    private float _boatInitialLinearDrag;

    /// <summary>Seconds for which the joint still pulls.</summary>
    private float _gravityTime;

    private static bool IsFree => BoatDrag.instance is { isDraging: false } && BoatFloat.instance is not { Floating: true };

    protected override void OnDisable() => Release();

    public void OnTriggerEnter(Collider other)
    {
        if (boatDrag.Alive() != null || !other.IsBoat() || BoatDrag.instance is not { } boat)
            return;
        boatDrag = boat;
        _boatInitialLinearDrag = boat.rigid.Drag;
        boat.rigid.Drag = _linearDragVal;
        if (!IsFree)
            return;
        _gravityTime = _moveToCenterTime;
        if (MathF.Abs(boat.rigid.Velocity.X) >= _maxSpeedX || MathF.Abs(boat.rigid.Velocity.Y) >= _maxSpeedY)
            return;
        // Otherwise the joint would pull to its last target for a step.
        PullToMiddle(boat);
        boat.joint.Enabled = true;
    }

    public void OnTriggerStay(Collider other)
    {
        if (!other.IsBoat() || boatDrag.Alive() is not { isDraging: false } boat)
            return;
        if (BoatFloat.instance is { Floating: true })
        {
            boat.rigid.Drag = _boatInitialLinearDrag;
            boat.joint.Enabled = false;
        }
        else if (_gravityTime > 0)
        {
            _gravityTime -= Clock.FrameTime;
            PullToMiddle(boat);
        }
        else
        {
            boat.joint.Enabled = false;
        }
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.IsBoat())
            Release();
    }

    private void PullToMiddle(BoatDrag boat) =>
        boat.joint.Target = Calc.Lerp(boat.Transform.Position, Transform.Position, _moveToCenterLerp);

    private void Release()
    {
        if (boatDrag.Alive() is { } boat)
        {
            boat.rigid.Drag = _boatInitialLinearDrag;
            if (!boat.isDraging)
                boat.joint.Enabled = false;
        }
        boatDrag = null;
    }
}
