namespace Playhouse.Games.Boats;

// How high and where to he jumps, and how he comes back.
public sealed partial class TrampolineController
{
    /// <summary>Units around the cloth's middle in which his feet have come up again, and he can jump.</summary>
    private const float TopPointDistance = 0.35f;

    /// <summary>An aimed jump leaves him at least this much power.</summary>
    private const int MinAimedPower = 2;

    // Let go in the air, he gets all of this power at this speed, in units a second.
    private const int FallSteps = 10;
    private const float FastFall = -30;

    /// <summary>Units below the top of his room from which a fall gives him all power.</summary>
    private const float BelowTop = 0.5f;

    /// <summary>The share of his way from the middle that is left when he comes down.</summary>
    private const float StraysAtLanding = 0.3f;

    /// <summary>Seconds: from just above the cloth he isn't thrown aside.</summary>
    private const float MinFlight = 0.15f;

    private Vector2 _currentjumpVector = Vector2.Up;

    /// <summary>He was let go in the air: the height from which he falls counts as power.</summary>
    private bool _isNeedGetPowerAferDrag;

    /// <summary>The power of the jump that he makes, or made last.</summary>
    private int _jumpedPower;

    /// <summary>Units of power that are left.</summary>
    internal int _currentJumpPower { get; private set; }

    /// <summary>What he jumps at next; zero for straight up.</summary>
    internal Vector2 heroDestinationPosition { get; set; }

    /// <summary>He jumps no more, unless he is asked to.</summary>
    public void CalmDown()
    {
        _currentJumpPower = 0;
        heroDestinationPosition = Vector2.Zero;
        _isNeedGetPowerAferDrag = false;
    }

    /// <summary>A jump, if there is power for one.</summary>
    public void BounceFromTrampoline()
    {
        if (_currentJumpPower == 0)
            return;
        Jump();
        _currentJumpPower--;
    }

    public void IncreaseJumpPower() => _currentJumpPower = Math.Min(_currentJumpPower + 1, _maxJumpSteps + 1);

    /// <summary>The finger that has just let him go only tapped him: he goes on as he did, and has more power.</summary>
    /// <param name="velocity">The velocity that he had before.</param>
    internal void Encourage(Vector2 velocity)
    {
        if (currentState != TrampolineStates.DragEnded)
            return;
        Jumper.Velocity = velocity;
        IncreaseJumpPower();
        if (FeetPoint.Y > ClothHeight)
        {
            currentState = TrampolineStates.Jumping;
            return;
        }
        var power = _currentJumpPower;
        Sling();
        _currentJumpPower = Math.Max(power, _currentJumpPower);
    }

    private bool IsAtTopPoint() => Jumper.Velocity.Y >= 0
        && (FeetPoint.Y > ClothHeight || Vector2.Distance(FeetPoint, _trampolineMiddlePoint.Position) <= TopPointDistance);

    private void Jump()
    {
        if (currentState is not (TrampolineStates.Landed or TrampolineStates.Standing))
            return;
        Jumper.Velocity = Vector2.Zero;
        _maxJumpSteps = Math.Max(1, _maxJumpSteps);
        var force = Calc.Lerp(_minJumpForce, _maxJumpForce, (float)_currentJumpPower / _maxJumpSteps);
        _jumpedPower = _currentJumpPower;
        var goal = heroDestinationPosition;
        if (goal != Vector2.Zero)
        {
            Aim(goal);
            // After a run-up he tries again.
            if (_jumpedPower < _currentJumpPower - 1)
                heroDestinationPosition = goal;
        }
        var way = _currentjumpVector;
        _currentjumpVector = Vector2.Up;
        Detach();
        Jumper.Frozen |= BodyAxes.Rotation;
        currentState = TrampolineStates.Jumping;
        Jumper.AddImpulse(force * way);
    }

    /// <summary>The farther it is, the more power he has afterwards.</summary>
    private void Aim(Vector2 place)
    {
        var way = place - FeetPoint;
        _currentjumpVector = way.Normalized;
        _currentJumpPower = PowerFor(way.Length - _heroOffsetY);
        heroDestinationPosition = Vector2.Zero;
    }

    /// <summary>Enough for two jumps of that height.</summary>
    private int PowerFor(float height)
    {
        var force = Jumper.Mass * MathF.Sqrt(-2 * Body.Gravity * Jumper.GravityFactor * MathF.Max(0, height));
        var steps = _maxJumpSteps * (force - _minJumpForce) / (_maxJumpForce - _minJumpForce);
        return (int)Calc.Clamp(MathF.Ceiling(steps) + 1, MinAimedPower, _maxJumpSteps);
    }

    private void BeginLanding()
    {
        if (_isNeedGetPowerAferDrag)
        {
            var power = (int)Calc.Lerp(0, _maxJumpSteps, Jumper.Position.Y / (_heroBounds.maxXY.Y - BelowTop));
            _currentJumpPower = Math.Max(_currentJumpPower, power);
            _isNeedGetPowerAferDrag = false;
        }
        currentState = TrampolineStates.Landing;
        SteerToCloth();
    }

    /// <summary>Wherever he is, he falls on the cloth.</summary>
    private void SteerToCloth()
    {
        var (gravity, speed) = (-Body.Gravity * Jumper.GravityFactor, Jumper.Velocity.Y);
        var height = MathF.Max(0, FeetPoint.Y - ClothHeight);
        var seconds = (speed + MathF.Sqrt(speed * speed + 2 * gravity * height)) / gravity;
        if (seconds <= 0)
            return;
        var way = (Transform.Position.X - Jumper.Position.X) * (1 - StraysAtLanding);
        Jumper.Velocity = (way / MathF.Max(seconds, MinFlight), speed);
    }

    /// <summary>A finger that carried him has let him go.</summary>
    private void Release()
    {
        if (FeetPoint.Y <= ClothHeight)
        {
            Sling();
            return;
        }
        // A slow fall alone gives no power: his height counts as well, once he comes down.
        _currentJumpPower = (int)Calc.Lerp(0, FallSteps, Jumper.Velocity.Y / FastFall);
        _isNeedGetPowerAferDrag = true;
        currentState = TrampolineStates.Jumping;
    }

    /// <summary>The deeper he was pulled into the cloth, the higher he flies; pulled to one side, he flies to the other.</summary>
    private void Sling()
    {
        var middle = Transform.Position;
        var depth = (ClothHeight - FeetPoint.Y) / (ClothHeight - (_heroBounds.minXY.Y - _heroOffsetY));
        var height = Calc.Lerp(ClothHeight, _heroBounds.maxXY.Y, depth) + middle.Y + _heroOffsetY;
        var aside = Calc.Clamp((middle.X - Jumper.Position.X) / _clothRoom, -1, 1);
        Aim((middle.X + aside * (_heroBounds.maxXY.X - middle.X), height));
        currentState = TrampolineStates.Landed;
    }
}
