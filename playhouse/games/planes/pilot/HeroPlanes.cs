using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>The pilot. His moods follow the flight, and all that he meets can make him react.</summary>
public sealed partial class HeroPlanes : SoleComponent<HeroPlanes>, IPaintedHero
{
    /// <summary>His sorting order in a plane, behind the edge of its cockpit.</summary>
    public const int OrderAboard = -5;

    /// <summary>The point on his face at which others look.</summary>
    internal Transform heroFocusPoint = null!;
    internal float _heroScale = 1.4f;

    /// <summary>The height at which he lands beside the plane.</summary>
    internal float finishJumpEndHeight = -5.4f;
    internal Collider? heroFaceCollider;

    /// <summary>The number of ways in which he is bumped.</summary>
    internal int _clashAnimationCount;
    internal int _sortingOrder = OrderAboard;

    /// <summary>What is there only while he is beside the plane: his tail has no room in it.</summary>
    internal SceneObject[] _outside = [];

    private const int Laughs = 3;
    private const int Turns = 3;
    private const int WaysToBeHappy = 2;

    /// <summary>Marks each of the states in which he is bumped.</summary>
    private const string _clashStateName = "Clash";

    private static readonly NameId Stunning = "Stunning";
    private static readonly NameId _laughTrigger = "Laugh";
    private static readonly NameId _laughID = "LaughID";
    private static readonly NameId _clashTrigger = "Clash";
    private static readonly NameId _clashAnimChoice = "ClashAnimChoice";
    private static readonly NameId _tapTrigger = "Tap";
    private static readonly NameId _tapStateName = "Tap";
    private static readonly NameId _isHolding = "IsHolding";
    private static readonly NameId _holdStateName = "Hold";
    private static readonly NameId _turnTrigger = "Turn";
    private static readonly NameId _planeTurnAnimChoice = "PlaneTurnAnimChoice";
    private static readonly NameId Happy = "Happy";
    private static readonly NameId HappyID = "HappyID";
    private static readonly NameId _helloParameter = "HelloColoring";

    private SortingGroup? _sortingGroup;

    public Animator heroAnimator { get; set; } = null!;

    public float HeroScale => _heroScale;

    /// <summary>The state of his animator.</summary>
    public LayerPlayer currentAnimatorState => heroAnimator.Current;

    protected override void OnWake()
    {
        Publish();
        heroAnimator ??= SceneObject.GetBelow<Animator>()!;
        heroAnimator.KeepsState = true;
        _sortingGroup = Get<SortingGroup>();
        stalkingEyes = Get<HeroPlanesStalkingEyes>();
        FindPrizes();
    }

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<PlayerLongInactivitySignal>(), PlayHelloAnimation);
        ListenUntilDisabled(Signals.Get<HeroAnimationSignal>(), PlayAnimation);
        ListenUntilDisabled(Signals.Get<PlanesPaintingSceneLoadedSignal>(), SetUpColoring);
        ListenUntilDisabled(PlaneLandingController.onLanding, ResetAnimatorParameters);
        Coloring.ListenToStickers();
    }

    protected override void OnFrame() => FollowFlight();

    protected override void OnDisable() => Coloring.IgnoreStickers();

    public void PlayAnimation(HeroAnimationType reaction)
    {
        switch (reaction)
        {
            case HeroAnimationType.Happy:
                PlayHappyAnimation();
                break;
            case HeroAnimationType.Laugh:
                PlayRandomLaughAnimation();
                break;
            case HeroAnimationType.Clash:
                PlayClashAnimation();
                break;
            case HeroAnimationType.Stun:
                PlayStunAnimation();
                break;
            case HeroAnimationType.Flip:
                PlayFlipAnimation();
                break;
        }
    }

    /// <summary>Plays the named state at once.</summary>
    public void PlayAnimation(string state) => heroAnimator.Play(state);

    public void PlayRandomLaughAnimation()
    {
        heroAnimator.Set(_isHolding, false);
        heroAnimator.Set(_laughID, Chance.Range(0, Laughs));
        heroAnimator.Set(_laughTrigger);
    }

    /// <summary>Shows that he is bumped, unless he still shows another bump.</summary>
    public void PlayClashAnimation()
    {
        if (currentAnimatorState.StateTag == _clashStateName)
            return;
        heroAnimator.Set(_clashAnimChoice, Chance.Range(0, _clashAnimationCount));
        heroAnimator.Set(_clashTrigger);
    }

    public void PlayStunAnimation() => heroAnimator.Set(Stunning);

    public void PlayHappyAnimation()
    {
        heroAnimator.Set(HappyID, Chance.Range(0, WaysToBeHappy));
        heroAnimator.Set(Happy);
    }

    /// <summary>Shows that the plane has rolled over.</summary>
    public void PlayFlipAnimation()
    {
        heroAnimator.Set(_planeTurnAnimChoice, Chance.Range(0, Turns));
        heroAnimator.Set(_turnTrigger);
    }

    public void PlayTapAnimation() => heroAnimator.Set(_tapTrigger);

    /// <summary>Greets the child, unless he is busy.</summary>
    public void PlayHelloAnimation()
    {
        if (currentAnimatorState.StateTag == PilotStateMachine.Idle)
            heroAnimator.Set(_helloParameter);
    }

    /// <summary>Lets him hold on while the child steers.</summary>
    public void StartHoldCycle()
    {
        if (!heroAnimator.IsIn(_tapStateName))
            heroAnimator.Set(_isHolding, true);
    }

    public void ExitHoldCycle()
    {
        if (heroAnimator.IsIn(_holdStateName))
            heroAnimator.Set(_isHolding, false);
    }

    public void ResetAnimatorParameters() => heroAnimator.Set(_isHolding, false);

    public void SetHeroTrigger(string name) => heroAnimator.Set(name);

    public void SetHeroBool(string name, bool value) => heroAnimator.Set(name, value);

    public void SetHeroInt(string name, int value) => heroAnimator.Set(name, value);

    public void SetHeroFloat(string name, float value) => heroAnimator.Set(name, value);

    public LayerPlayer GetCurrentAnimationClip() => currentAnimatorState;

    public void ResetTransform()
    {
        Transform.LocalPosition = Vector3.Zero;
        Transform.LocalRotation = Quaternion.Identity;
        Transform.Scale = (_heroScale, _heroScale, 1);
    }

    /// <summary>Takes away whatever has mirrored him.</summary>
    public void ResetScale() => Transform.Scale = (MathF.Abs(Transform.Scale.X), MathF.Abs(Transform.Scale.Y), 1);

    /// <summary>His sorting order in a plane, behind the edge of its cockpit.</summary>
    public void SetHeroSortingOrder()
    {
        if (_sortingGroup != null)
            (_sortingGroup.SortingLayer, _sortingGroup.Order) = (ConstantsPlanes.layerDefault, _sortingOrder);
    }
}
