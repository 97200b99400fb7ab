/*
 * Makes the jumper that belongs to the current world, and turns the trampoline's states into his
 * poses. OnWake picks him, gives him a TrampolineHeroDrag and leaves him hidden.
 * TrampolineController then calls ResetHero and SetActiveHero when the island is shown, and
 * SetAnimatorState at the end of its steps. If no hero fits the world, heroRiggidBody stays null:
 * the methods here then leave without touching him, and the controller's step does nothing.
 */
using static Playhouse.Games.Boats.TrampolineController;

namespace Playhouse.Games.Boats;

/// <summary>Brings the jumper, and tells him how to move.</summary>
public sealed class TrampolineHeroController : Component
{
    internal TrampolineController _trampolineController = null!;

    /// <summary>Marks his place, angle and size at the start.</summary>
    internal Transform _heroPosition = null!;
    internal TramplineHero[] _heroes = [];

    /// <summary>How far above the cloth he gets ready to land.</summary>
    internal float _landingOffset = 4;

    /// <summary>How far below the cloth he is bent the most.</summary>
    internal float _maxDragForceDistance = 1;

    private const int DragPoses = 4;

    private static readonly NameId _jumpPower = "JumpPower";
    private static readonly NameId _dragPower = "DragPower";
    private static readonly NameId _landing = "Landing";
    private static readonly NameId _isJumping = "IsJumping";
    private static readonly NameId _isFalling = "IsFalling";
    private static readonly NameId _isDragging = "IsDragging";

    /// <summary>
    /// Kept between calls, because Disabled and DragEnded have no pose of their own and leave the
    /// last one standing.
    /// </summary>
    private HeroAnimatorState _currentAnimatorState;
    private Animator? _heroAnimator;
    private float _heroOffsetY;
    private float _trampolineMiddlePosition;

    private enum HeroAnimatorState
    {
        Staying,
        Jumping,
        Falling,
        Dragging,
    }

    public Body? heroRiggidBody { get; private set; }

    public Transform? heroTransform { get; private set; }

    internal TrampolineHeroDrag? _heroDrag { get; private set; }

    /// <summary>
    /// Needs heroTransform, which OnWake sets before the animator; SetAnimatorState gets here only
    /// with an animator.
    /// </summary>
    private float FeetHeight => heroTransform!.Position.Y - _heroOffsetY;

    private bool IsNearCloth => FeetHeight < _trampolineMiddlePosition + _landingOffset;

    protected override void OnWake()
    {
        var world = BoatData.instance?.IslandType;
        if (Array.Find(_heroes, hero => hero.garageType == world) is not { } chosen)
            return;
        var hero = chosen.heroTemplate.Make(SceneObject);
        heroTransform = hero.Transform;
        heroTransform.Position = _heroPosition.Position;
        heroRiggidBody = hero.Get<Body>()!;
        _heroAnimator = hero.GetBelow<Animator>(Search.All);
        _heroDrag = hero.Add(new TrampolineHeroDrag());
        _heroDrag.SetupDrag(heroRiggidBody, _trampolineController);
        // Only after SetupDrag, since resetting the drag switches off the joint that SetupDrag
        // looks up.
        ResetHero();
        SetActiveHero(false, 0, 0);
    }

    public void ResetHero()
    {
        if (heroRiggidBody is not { } body)
            return;
        body.Stop();
        body.AngularDrag = 0;
        heroTransform!.Position = _heroPosition.Position;
        heroTransform.Rotation = _heroPosition.Rotation;
        heroTransform.Scale = _heroPosition.Scale;
        // A finger that still holds him must let go, or the joint would pull him away from his
        // starting place.
        _heroDrag!.ResetDrag();
        // The controller makes new bounds whenever the island is shown, so it has to set them
        // before it calls ResetHero; otherwise the drag would keep the former room.
        _heroDrag.ResetDragBounds(_trampolineController.GetTampolineBounds());
    }

    public void SetActiveHero(bool isActive, float heroOffsetY, float trampolineMiddlePosition)
    {
        (_heroOffsetY, _trampolineMiddlePosition) = (heroOffsetY, trampolineMiddlePosition);
        if (heroRiggidBody is not { } body)
            return;
        body.SceneObject.Active = isActive;
        // Dynamic while he plays, so that gravity and the impulses of his jumps move him.
        body.Kind = isActive ? BodyKind.Dynamic : BodyKind.Kinematic;
    }

    internal void SetAnimatorState(TrampolineStates heroState, int jumpPower)
    {
        if (_heroAnimator is not { } animator)
            return;
        _currentAnimatorState = heroState switch
        {
            TrampolineStates.Landing => HeroAnimatorState.Falling,
            TrampolineStates.Landed or TrampolineStates.Standing => HeroAnimatorState.Staying,
            TrampolineStates.Jumping => HeroAnimatorState.Jumping,
            TrampolineStates.Dragging => HeroAnimatorState.Dragging,
            _ => _currentAnimatorState,
        };
        animator.Set(_jumpPower, jumpPower);
        // Landing begins before he touches the cloth: with the cloth at height 1 and an offset of
        // 4, as soon as his falling feet are below 5. In other states the signal is taken back,
        // lest it linger into the next jump.
        if (heroState == TrampolineStates.Landed || (heroState == TrampolineStates.Landing && IsNearCloth))
            animator.Set(_landing);
        else
            animator.Reset(_landing);
        // Bent by whole steps, cut down: feet 0.6 below the cloth give 0.6 / 1 * 4 = 2.4, so pose
        // 2.
        if (heroState == TrampolineStates.Dragging)
            animator.Set(_dragPower, (int)Calc.Lerp(0, DragPoses, (_trampolineMiddlePosition - FeetHeight) / _maxDragForceDistance));
        animator.Set(_isJumping, _currentAnimatorState == HeroAnimatorState.Jumping);
        animator.Set(_isFalling, _currentAnimatorState == HeroAnimatorState.Falling);
        animator.Set(_isDragging, _currentAnimatorState == HeroAnimatorState.Dragging);
    }
}
