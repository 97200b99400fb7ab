namespace Playhouse.Games.Boats;

/// <summary>
/// A finger on the sea or in the sky pushes the boat towards it, the harder the farther away it is. A tap slows it down, and one on free
/// water or sky ahead of the boat then sends it on by itself.
/// </summary>
public sealed class BoatFloat : TouchTarget
{
    internal WaterSurface water = null!;

    /// <summary>Units a second: a faster boat isn't pushed.</summary>
    internal float maxVelocity = 5;

    /// <summary>Seconds until a push has its full strength.</summary>
    internal float accDuration = 1;

    // How the engine, or the wind, sounds.
    internal bool accelerate;
    internal bool breaks;

    private const int Nobody = -1;

    /// <summary>Units from the boat to a finger that pushes with all force.</summary>
    private const float FullPushDistance = 5;

    /// <summary>The share of the speed that a tap leaves.</summary>
    private const float SpeedAfterTap = 0.1f;

    /// <summary>Seconds of full push that <see cref="SetOff"/> gives.</summary>
    private const float SetOffDuration = 3;

    /// <summary>Of full pushes: it makes up for the speed that taps have taken.</summary>
    private const float SetOffStrength = 3;

    /// <summary>Units above the water, beyond what floats on it.</summary>
    private const float HighUp = 2;

    private static readonly PerRun<BoatFloat?> _instance = new();

    private int _fingerId = Nobody;

    /// <summary>The push, from -1, all to the left, to 1.</summary>
    private float force;
    private float _beganTime;
    private float _touchedTime;

    /// <summary>0 unless the boat has set off without a finger that leads it.</summary>
    private float _sailsUntil;
    private int _movingDirection = -1;

    public static BoatFloat? instance => _instance.Value.Alive();

    public float ForceFactor { get; set; } = 2;

    /// <summary>A push is on.</summary>
    public bool Floating { get; private set; }

    /// <summary>The strength of the push, 0 to 1.</summary>
    public float currentTouchPosition => MathF.Abs(force);

    private protected override int Priority => 1;

    /// <summary>A small child's tap takes its time. Only a shorter one slows the boat down.</summary>
    public override float ClickSeconds => HeldFinger.SlowClickDelayMax;

    private static BoatDrag? ReadyBoat => BoatDrag.instance is { isTouchable: true, isDraging: false } boat ? boat : null;

    /// <summary>A motor that doesn't run yet can't push.</summary>
    private static bool CanPush => BoatDrag.instance is { } boat && (!boat.hasMotor || boat.boatSounds is not { startedEngine: false });

    private bool HasSetOff => _sailsUntil > 0;

    protected override void OnWake() => _instance.Value = this;

    protected override void OnStep()
    {
        if (HasSetOff)
            SailAhead();
        if (ReadyBoat is not { } boat)
            return;
        var body = boat.rigid;
        if (Floating && body.Kind != BodyKind.Kinematic && MathF.Abs(body.Velocity.X) < maxVelocity)
        {
            var strength = HasSetOff ? SetOffStrength : Calc.Clamp01((Clock.Time - _beganTime) / accDuration);
            body.AddForce((force * ForceFactor * strength, body.Velocity.Y));
        }
        _movingDirection = GetMovingDirection();
        if (force == 0)
            return;
        if (MathF.Sign(force) == _movingDirection)
            Accelerate();
        else
            Break();
    }

    public override bool TouchBegan(Vector2 screenPosition, int fingerId)
    {
        if (ReadyBoat is not { } boat || (Floating && !HasSetOff))
            return false;
        _sailsUntil = 0;
        UseCalcForce(screenPosition);
        Begin(boat);
        (_fingerId, _touchedTime) = (fingerId, Clock.Time);
        return true;
    }

    public override void TouchMoved(Vector2 screenPosition, int fingerId)
    {
        // It lost the push to an island that was open, or to a tap on the helm.
        if (!Floating && Island.IsSeaSeen)
            TouchBegan(screenPosition, fingerId);
        if (fingerId == _fingerId || ReadyBoat != null)
            UseCalcForce(screenPosition);
    }

    public override void TouchEnded(Vector2 screenPosition, int fingerId)
    {
        if (HasSetOff)
            return;
        Floating = false;
        if (fingerId == _fingerId || ReadyBoat != null)
            Rest();
    }

    public override void TouchClick(Vector2 screenPosition, int fingerId)
    {
        if (HasSetOff || ReadyBoat is not { } boat)
            return;
        if (Clock.Time - _touchedTime < HeldFinger.ClickDelayMax)
            boat.rigid.Velocity = boat.rigid.Velocity with { X = boat.rigid.Velocity.X * SpeedAfterTap };
        var place = Camera.Main!.ToWorld(screenPosition);
        // Whoever taps a fish wants to see what it does. The far sky stays in sight.
        if (place.X > boat.Transform.Position.X && (HeightAboveWater(place) > HighUp || !TouchProbe.IsOnThing(screenPosition)))
            SetOff();
    }

    /// <summary>How far a place is above the sea, negative below it. 0 where there is no sea.</summary>
    internal static float HeightAboveWater(Vector3 place) => place.Y - instance?.water.HeightAt(place.X) ?? 0;

    /// <summary>The boat sails ahead for a good stretch, until the next touch.</summary>
    public void SetOff() => _sailsUntil = Clock.Time + SetOffDuration;

    public void SetFloating(bool value) => (Floating, _sailsUntil) = (value, 0);

    public void Accelerate() => (accelerate, breaks) = (true, false);

    public void Break() => (accelerate, breaks) = (false, true);

    public void Stay()
    {
        accelerate = breaks = false;
        force = 0;
    }

    /// <summary>1 to the right, -1 to the left. A slow boat still counts as before.</summary>
    public int GetMovingDirection() => BoatDrag.instance switch
    {
        { isDraging: true } => 0,
        { rigid.Velocity.X: > 1 } => 1,
        { rigid.Velocity.X: < -1 } => -1,
        _ => _movingDirection,
    };

    public void UseCalcForce(Vector2 screenPosition)
    {
        if (CanPush)
            CalcForce(screenPosition);
    }

    public void CalcForce(Vector3 screenPosition)
    {
        var boat = BoatDrag.instance!;
        var finger = Camera.Main!.ToWorld((screenPosition.X, screenPosition.Y));
        force = Calc.Clamp((finger.X - boat.Transform.Position.X) / FullPushDistance, -1, 1);
    }

    private void SailAhead()
    {
        if (Clock.Time >= _sailsUntil || BoatDrag.instance is { isDraging: true })
        {
            SetFloating(false);
            Rest();
        }
        else if (CanPush && ReadyBoat is { } boat)
        {
            Begin(boat);
            force = 1;
        }
    }

    /// <summary>A push that follows another at once has its strength.</summary>
    private void Begin(BoatDrag boat)
    {
        if (Floating)
            return;
        Floating = true;
        boat.IsRotationFrozen = true;
        _beganTime = Clock.Time;
    }

    private void Rest()
    {
        Stay();
        if (BoatDrag.instance is { isDraging: false } boat)
            boat.IsRotationFrozen = false;
    }
}
