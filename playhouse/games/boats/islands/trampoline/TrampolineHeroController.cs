namespace Playhouse.Games.Boats;

/// <summary>Brings the jumper, and tells him how to move.</summary>
public sealed class TrampolineHeroController : Component
{
    internal TrampolineController _trampolineController = null!;

    /// <summary>Where he begins, as he begins.</summary>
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

    private float FeetHeight => heroTransform!.Position.Y - _heroOffsetY;

    protected override void OnWake()
    {
        var world = BoatData.instance?.IslandType;
        if (Array.Find(_heroes, hero => hero.garageType == world) is not { } chosen)
            return;
        var hero = chosen.heroTemplate.Make(SceneObject);
        heroTransform = hero.Transform;
        heroTransform.Position = _heroPosition.Position;
        (heroRiggidBody, _heroAnimator) = (hero.Get<Body>()!, hero.GetBelow<Animator>(Search.All));
        _heroDrag = hero.Add(new TrampolineHeroDrag());
        _heroDrag.SetupDrag(heroRiggidBody, _trampolineController);
        ResetHero();
        SetActiveHero(false, 0, 0);
    }

    public void ResetHero()
    {
        if (heroRiggidBody is not { } body)
            return;
        (body.Velocity, body.AngularVelocity, body.AngularDrag) = (Vector2.Zero, 0, 0);
        heroTransform!.Position = _heroPosition.Position;
        heroTransform.Rotation = _heroPosition.Rotation;
        heroTransform.Scale = _heroPosition.Scale;
        _heroDrag!.ResetDrag();
        _heroDrag.ResetDragBounds(_trampolineController.GetTampolineBounds());
    }

    public void SetActiveHero(bool isActive, float heroOffsetY, float trampolineMiddlePosition)
    {
        (_heroOffsetY, _trampolineMiddlePosition) = (heroOffsetY, trampolineMiddlePosition);
        if (heroRiggidBody is not { } body)
            return;
        body.SceneObject.Active = isActive;
        body.Kind = isActive ? BodyKind.Dynamic : BodyKind.Kinematic;
    }

    internal void SetAnimatorState(TrampolineController.TrampolineStates heroState, int jumpPower)
    {
        if (_heroAnimator is not { } animator)
            return;
        animator.Set(_jumpPower, jumpPower);
        switch (heroState)
        {
            case TrampolineController.TrampolineStates.Landing:
                _currentAnimatorState = HeroAnimatorState.Falling;
                if (FeetHeight < _trampolineMiddlePosition + _landingOffset)
                    animator.Set(_landing);
                break;
            case TrampolineController.TrampolineStates.Landed:
                _currentAnimatorState = HeroAnimatorState.Staying;
                animator.Set(_landing);
                break;
            case TrampolineController.TrampolineStates.Standing:
                _currentAnimatorState = HeroAnimatorState.Staying;
                animator.Reset(_landing);
                break;
            case TrampolineController.TrampolineStates.Jumping:
                _currentAnimatorState = HeroAnimatorState.Jumping;
                animator.Reset(_landing);
                break;
            case TrampolineController.TrampolineStates.Dragging:
                _currentAnimatorState = HeroAnimatorState.Dragging;
                animator.Reset(_landing);
                animator.Set(_dragPower, (int)Calc.Lerp(0, DragPoses, (_trampolineMiddlePosition - FeetHeight) / _maxDragForceDistance));
                break;
        }
        animator.Set(_isJumping, _currentAnimatorState == HeroAnimatorState.Jumping);
        animator.Set(_isFalling, _currentAnimatorState == HeroAnimatorState.Falling);
        animator.Set(_isDragging, _currentAnimatorState == HeroAnimatorState.Dragging);
    }
}
