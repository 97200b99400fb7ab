using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>
/// The trampoline: each jump costs the jumper a unit of power. A tap gives him one, and aims at what it hits; a finger may carry him, or
/// pull him down into the cloth like a stone in a sling.
/// </summary>
public sealed partial class TrampolineController : Component
{
    internal TrampolineHeroController _heroController = null!;

    /// <summary>How far the jumper's feet are below his middle.</summary>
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

    /// <summary>The share of his sideways speed that he loses on his way out, at the edge of his room.</summary>
    internal float percentSlowDownX = 0.3f;

    /// <summary>The room that he has: x counts from the trampoline, y is a height in the world.</summary>
    internal Rect _trampolineSafeArea;

    internal float _clothHalfWidth;

    /// <summary>How far from its middle he may be drawn down into the cloth.</summary>
    internal float _clothRoom = 0.7f;

    internal readonly SceneEvent _onLand = new();

    /// <summary>A finger has taken him, there.</summary>
    internal readonly SceneEvent<Vector2> _onHold = new();

    /// <summary>Units beyond his room in which a tap still aims: on the outer half of a star at its edge.</summary>
    private const float StarSize = 0.7f;

    private TrampolineLineShape _trampolineLinesController = null!;
    private Sound _sound = null!;

    /// <summary>His room in the world, for the middle of his body.</summary>
    private Boundary _heroBounds;
    private float _heroLastSpeed = -1;
    private float _heroLastPositionY;

    internal TrampolineStates currentState { get; set; }

    /// <summary>He stands on the cloth, and won't jump by himself.</summary>
    public bool IsAtRest => currentState == TrampolineStates.Standing && _currentJumpPower == 0;

    private Body Jumper => _heroController.heroRiggidBody!;

    private Vector2 FeetPoint => Jumper.Position - (0, _heroOffsetY);

    private float ClothHeight => _trampolineMiddlePoint.Position.Y;

    protected override void OnWake()
    {
        _trampolineLinesController = Get<TrampolineLineShape>()!;
        _sound = Get<Sound>()!;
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
        var (middle, area) = (Transform.Position.X, _trampolineSafeArea);
        _heroBounds = new((middle + area.X, _heroOffsetY + area.Y), (middle + area.Right, area.Top));
        currentState = TrampolineStates.Landing;
        Hero.instance?.SceneObject.Active = false;
        _heroController.ResetHero();
        _heroController.SetActiveHero(true, _heroOffsetY, ClothHeight);
        if (_heroController.heroRiggidBody != null)
            SteerToCloth();
        _trampolineLinesController.Enabled = true;
    }

    public void HideIsland()
    {
        currentState = TrampolineStates.Disabled;
        Detach();
        ShowSailor();
        CalmDown();
        _currentjumpVector = Vector2.Up;
        _heroController.SetActiveHero(false, 0, 0);
        _trampolineLinesController.ResetLines();
        _trampolineLinesController.Enabled = false;
    }

    internal Boundary GetTampolineBounds() => _heroBounds;

    /// <summary>Where a finger may take him: only over the middle of the cloth does he go down, never through the rim.</summary>
    internal Vector2 OverCloth(Vector2 place)
    {
        if (place.Y - _heroOffsetY >= ClothHeight)
            return place;
        var middle = Transform.Position.X;
        return place with { X = Calc.Clamp(place.X, middle - _clothRoom, middle + _clothRoom) };
    }

    /// <summary>Whether a tap there aims his next jump.</summary>
    public bool ClickInRegion(float x, float y) =>
        x >= _heroBounds.minXY.X - StarSize && x <= _heroBounds.maxXY.X + StarSize
        && y >= _heroBounds.minXY.Y && y <= _heroBounds.maxXY.Y + StarSize;

    /// <summary>Whether a finger there touches him as soon as he stands on the cloth.</summary>
    internal bool IsWhereHeStands(Vector2 place) =>
        MathF.Abs(place.X - Transform.Position.X) < _clothHalfWidth && place.Y < ClothHeight + 2 * _heroOffsetY;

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
                StandIfCalm();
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

    private void Land()
    {
        Attach();
        Jumper.Transform.LocalRotation = Quaternion.Identity;
        currentState = TrampolineStates.Landed;
        _onLand.Raise();
        _sound.PlayRandomSound();
    }

    /// <summary>He stands as soon as the cloth no longer lifts him.</summary>
    private void StandIfCalm()
    {
        var speed = SignOf(Jumper.Velocity.Y);
        if (currentState == TrampolineStates.Landed
            && ((_heroLastSpeed > 0 && speed < 0) || Jumper.Position.Y == _heroLastPositionY))
            currentState = TrampolineStates.Standing;
        _heroLastSpeed = speed;
        _heroLastPositionY = Jumper.Position.Y;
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

    /// <summary>Keeps him in his room, and slows him down as he leaves its middle.</summary>
    private void ClampHero()
    {
        var (place, speed) = (Jumper.Position, Jumper.Velocity);
        var (min, max) = (_heroBounds.minXY, _heroBounds.maxXY);
        if (place.Y <= min.Y)
            speed.Y = 0;
        var inRoom = new Vector2(Calc.Clamp(place.X, min.X, max.X), MathF.Max(place.Y, min.Y));
        if (inRoom != place)
            Jumper.Position = inRoom;
        var toMiddle = Transform.Position.X - inRoom.X;
        if (SignOf(toMiddle) != SignOf(speed.X))
            speed.X *= 1 - percentSlowDownX * MathF.Abs(toMiddle) / (max.X - Transform.Position.X);
        if (speed != Jumper.Velocity)
            Jumper.Velocity = speed;
    }

    private static float SignOf(float value) => value < 0 ? -1 : 1;
}
