using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>
/// The trampoline: each jump costs the jumper a unit of power. A tap gives him one, and aims at what it hits; a finger may carry him, or
/// pull him down into the cloth like a stone in a sling.
/// </summary>
public sealed partial class TrampolineController : Component
{
    internal TrampolineHeroController _heroController = null!;

    /// <summary>From the middle of the jumper down to his feet.</summary>
    internal float _heroOffsetY = 1.76f;

    /// <summary>The middle of the cloth at rest.</summary>
    internal Transform _trampolineMiddlePoint = null!;

    /// <summary>Sits on the cloth's body, and holds his feet to it.</summary>
    internal FixedJoint _trampolineFixedJoint = null!;

    // Impulses of the weakest and the strongest jump.
    internal float _minJumpForce = 70;
    internal float _maxJumpForce = 260;

    /// <summary>Units of power that make the strongest jump.</summary>
    internal int _maxJumpSteps = 10;

    /// <summary>How much he is slowed down on his way out of the picture.</summary>
    internal float percentSlowDownX = 0.3f;

    /// <summary>The room that he has: x counts from the trampoline, y is a height in the world.</summary>
    internal Rect _trampolineSafeArea;

    /// <summary>How far from its middle he may be drawn down into the cloth.</summary>
    internal float _clothRoom = 0.7f;

    internal float _clothHalfWidth = 1.95f;

    /// <summary>His room, as he has it now.</summary>
    internal Boundary _heroBounds;

    internal readonly SceneEvent _onLand = new();

    /// <summary>A finger has taken him, there.</summary>
    internal readonly SceneEvent<Vector2> _onHold = new();

    // Heights and speeds by which he is judged.
    private const float TopPointDistance = 0.35f;
    private const float SoftLandingSpeed = 1;
    private const float BelowTop = 0.5f;
    private const float FastFall = -30;
    private const int FallSteps = 10;
    private const int LeastAimedPower = 2;

    /// <summary>A tap on the outer half of a star at the edge of his room aims at it, too.</summary>
    private const float StarSize = 0.7f;

    /// <summary>The share of his way from the middle that is left when he comes down.</summary>
    private const float StraysAtLanding = 0.3f;

    /// <summary>Seconds: from just above the cloth he isn't thrown aside.</summary>
    private const float LeastFlight = 0.15f;

    private TrampolineLineShape _trampolineLinesController = null!;
    private Sound? _sound;
    private Vector2 _currentjumpVector = Vector2.Up;
    private float _heroLastSpeed = -1;
    private float _heroLastPositionY;
    private bool _isNeedGetPowerAferDrag;

    /// <summary>The finger that has just let him go didn't carry him.</summary>
    private bool _isTapped;

    /// <summary>The power of the jump that he makes, or made last.</summary>
    private int _jumpedPower;

    internal TrampolineStates currentState { get; set; }

    /// <summary>Units of power that are left.</summary>
    internal int _currentJumpPower { get; private set; }

    /// <summary>To where he jumps next; zero is nowhere.</summary>
    internal Vector2 heroDestinationPosition { get; set; }

    /// <summary>He stands on the cloth, and won't jump by himself.</summary>
    public bool IsAtRest => currentState == TrampolineStates.Standing && _currentJumpPower == 0;

    private Body Jumper => _heroController.heroRiggidBody!;

    private Vector2 FeetPoint => Jumper.Position - (0, _heroOffsetY);

    private float ClothHeight => _trampolineMiddlePoint.Position.Y;

    protected override void OnWake()
    {
        _trampolineLinesController = Get<TrampolineLineShape>()!;
        _sound = Get<Sound>();
    }

    protected override void OnStep()
    {
        if (currentState == TrampolineStates.Disabled || _heroController.heroRiggidBody == null)
            return;
        if (currentState == TrampolineStates.Jumping && Jumper.Velocity.Y < 0)
            BeginLanding();
        else
            Act();
        _heroController.SetAnimatorState(currentState, _jumpedPower);
        ClampHero();
    }

    /// <summary>The sea may be left while he jumps, and the boat with its sailor goes on.</summary>
    protected override void OnDestroy()
    {
        if (currentState != TrampolineStates.Disabled)
            ShowSailor();
    }

    /// <summary>The jumper takes over from the one on board.</summary>
    public void ShowIsland()
    {
        var (x, y) = (Transform.Position.X + _trampolineSafeArea.Center.X, _trampolineSafeArea.Center.Y);
        var (halfWidth, halfHeight) = (_trampolineSafeArea.Width / 2, _trampolineSafeArea.Height / 2);
        _heroBounds = new((x - halfWidth, _heroOffsetY + y - halfHeight), (x + halfWidth, y + halfHeight));
        currentState = TrampolineStates.Landing;
        Hero.instance?.SceneObject.Active = false;
        _heroController.ResetHero();
        _heroController.SetActiveHero(true, _heroOffsetY, ClothHeight);
        if (_heroController.heroRiggidBody != null)
            ComeBack();
        _trampolineLinesController.Enabled = true;
    }

    public void HideIsland()
    {
        currentState = TrampolineStates.Disabled;
        Detach();
        ShowSailor();
        CalmDown();
        _currentjumpVector = Vector2.Up;
        _isTapped = false;
        _heroController.SetActiveHero(false, 0, 0);
        _trampolineLinesController.ResetLines();
        _trampolineLinesController.Enabled = false;
    }

    internal Boundary GetTampolineBounds() => _heroBounds;

    /// <summary>Where a finger may take him: the rim lets him through nowhere.</summary>
    internal Vector2 OverCloth(Vector2 place)
    {
        var (x, y) = place;
        var middle = Transform.Position.X;
        return y - _heroOffsetY < ClothHeight ? (Calc.Clamp(x, middle - _clothRoom, middle + _clothRoom), y) : (x, y);
    }

    public bool ClickInRegion(float x, float y) =>
        x >= _heroBounds.minXY.X - StarSize && x <= _heroBounds.maxXY.X + StarSize
        && y >= _heroBounds.minXY.Y && y <= _heroBounds.maxXY.Y + StarSize;

    /// <summary>Whether a finger there touches him as soon as he stands on the cloth.</summary>
    internal bool IsWhereHeStands(Vector2 place) =>
        MathF.Abs(place.X - Transform.Position.X) < _clothHalfWidth && place.Y < ClothHeight + 2 * _heroOffsetY;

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
        if (_currentJumpPower >= 1)
        {
            Jump();
            _currentJumpPower--;
        }
        else
        {
            _currentJumpPower = 0;
        }
    }

    public void IncreaseJumpPower() => _currentJumpPower = Math.Min(_currentJumpPower + 1, _maxJumpSteps + 1);

    /// <summary>He was only tapped: he goes on as he did, and has more power.</summary>
    /// <param name="velocity">That he had before.</param>
    internal void Encourage(Vector2 velocity)
    {
        if (currentState != TrampolineStates.DragEnded)
            return;
        Jumper.Velocity = velocity;
        IncreaseJumpPower();
        _isTapped = true;
    }

    private static void ShowSailor()
    {
        if (Hero.instance is not { } sailor)
            return;
        sailor.SceneObject.Active = true;
        sailor.RebindHeroAnimator();
    }

    private void Act()
    {
        switch (currentState)
        {
            case TrampolineStates.Landing when FeetPoint.Y <= ClothHeight:
                Land();
                break;
            case TrampolineStates.Landed:
                if (IsAtTopPoint())
                    BounceFromTrampoline();
                StandStill();
                break;
            case TrampolineStates.Standing:
                BounceFromTrampoline();
                break;
            case TrampolineStates.Dragging:
                if (FeetPoint.Y > ClothHeight)
                    Detach();
                else if (!_trampolineFixedJoint.Enabled)
                    Attach();
                break;
            case TrampolineStates.DragEnded:
                Release();
                break;
        }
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
        ComeBack();
    }

    /// <summary>Wherever he is, he falls on the cloth.</summary>
    private void ComeBack()
    {
        var (gravity, speed) = (-Body.Gravity * Jumper.GravityFactor, Jumper.Velocity.Y);
        var height = MathF.Max(0, FeetPoint.Y - ClothHeight);
        var seconds = (speed + MathF.Sqrt(speed * speed + 2 * gravity * height)) / gravity;
        if (seconds > 0)
            Jumper.Velocity = (
                (Transform.Position.X - Jumper.Position.X) * (1 - StraysAtLanding) / MathF.Max(seconds, LeastFlight), speed);
    }

    private void Land()
    {
        Attach();
        Jumper.Transform.LocalRotation = Quaternion.Identity;
        currentState = TrampolineStates.Landed;
        _onLand.Raise();
        if (Jumper.Velocity.Y < SoftLandingSpeed)
            _sound?.PlayRandomSound();
    }

    private bool IsAtTopPoint() => Jumper.Velocity.Y >= 0
        && (FeetPoint.Y > ClothHeight || Vector2.Distance(FeetPoint, _trampolineMiddlePoint.Position) <= TopPointDistance);

    private void StandStill()
    {
        var speed = SignOf(Jumper.Velocity.Y);
        if (currentState == TrampolineStates.Landed
            && ((_heroLastSpeed > 0 && speed < 0) || Jumper.Position.Y == _heroLastPositionY))
            currentState = TrampolineStates.Standing;
        (_heroLastSpeed, _heroLastPositionY) = (speed, Jumper.Position.Y);
    }

    private void Jump()
    {
        if (currentState is not (TrampolineStates.Landed or TrampolineStates.Standing))
            return;
        Jumper.Velocity = Vector2.Zero;
        _maxJumpSteps = Math.Max(1, _maxJumpSteps);
        var force = Calc.Lerp(_minJumpForce, _maxJumpForce, (float)_currentJumpPower / _maxJumpSteps);
        _jumpedPower = _currentJumpPower;
        if (heroDestinationPosition is { LengthSquared: >= 1e-10f } goal)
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
        return (int)Calc.Clamp(MathF.Ceiling(steps) + 1, LeastAimedPower, _maxJumpSteps);
    }

    private void Release()
    {
        var isTapped = _isTapped;
        _isTapped = false;
        if (FeetPoint.Y > ClothHeight)
        {
            if (!isTapped)
            {
                // His height counts as well, once he comes down: a slow fall alone gives none.
                _currentJumpPower = (int)Calc.Lerp(0, FallSteps, Jumper.Velocity.Y / FastFall);
                _isNeedGetPowerAferDrag = true;
            }
            currentState = TrampolineStates.Jumping;
            return;
        }
        var least = isTapped ? _currentJumpPower : 0;
        var depth = (ClothHeight - FeetPoint.Y) / (ClothHeight - (_heroBounds.minXY.Y - _heroOffsetY));
        var height = Calc.Lerp(ClothHeight, _heroBounds.maxXY.Y, depth) + Transform.Position.Y + _heroOffsetY;
        // Like a stone in a sling: drawn to one side, he flies to the other.
        var aside = Calc.Clamp((Transform.Position.X - Jumper.Position.X) / _clothRoom, -1, 1);
        Aim((Transform.Position.X + aside * (_heroBounds.maxXY.X - Transform.Position.X), height));
        _currentJumpPower = Math.Max(least, _currentJumpPower);
        currentState = TrampolineStates.Landed;
    }

    private void Attach()
    {
        _trampolineFixedJoint.Get<Body>()!.Position = FeetPoint;
        _trampolineFixedJoint.Connected = Jumper;
        _trampolineFixedJoint.Enabled = true;
    }

    private void Detach()
    {
        _trampolineFixedJoint.Enabled = false;
        _trampolineFixedJoint.Connected = null;
    }

    private void ClampHero()
    {
        var (place, speed) = (Jumper.Position, Jumper.Velocity);
        if (place.Y <= _heroBounds.minXY.Y)
            speed.Y = 0;
        var inRoom = new Vector2(
            Calc.Clamp(place.X, _heroBounds.minXY.X, _heroBounds.maxXY.X), MathF.Max(place.Y, _heroBounds.minXY.Y));
        if (inRoom != place)
            Jumper.Position = inRoom;
        var toMiddle = Transform.Position.X - inRoom.X;
        if (SignOf(toMiddle) != SignOf(speed.X))
        {
            var halfWidth = _heroBounds.maxXY.X - Transform.Position.X;
            speed.X *= (halfWidth - MathF.Abs(toMiddle) * percentSlowDownX) / halfWidth;
        }
        if (speed != Jumper.Velocity)
            Jumper.Velocity = speed;
    }

    private static float SignOf(float value) => value < 0 ? -1 : 1;
}
