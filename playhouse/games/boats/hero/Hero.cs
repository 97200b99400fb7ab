using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>The boat's passenger. He feels how it moves, is bored without a touch, and watches what is done to it in the garage.</summary>
public sealed partial class Hero : SoleComponent<Hero>, IPaintedHero
{
    /// <summary>The height from which on down he is under water.</summary>
    internal float _waterLevel = -2.7f;

    /// <summary>Seen only while he jumps out.</summary>
    internal SceneObject? heroTail;

    internal NameId jumpToBoat = "JumpToBoat";
    internal NameId no = "No";
    internal NameId severeFright = "SevereFright";
    internal NameId underWaterStart = "UnderWaterStart";
    internal NameId eat = "Eats";
    internal Animator heroAnimation = null!;

    /// <summary>Units a second up or down that frighten him.</summary>
    internal float velocityForFrighteningAnimation = 20;

    /// <summary>Sorts him behind all that could show him.</summary>
    private const int _hideOrder = -20;
    private const int _onBoatOrder = -5;
    private const float JumpDelay = 0.2f;

    /// <summary>The speed of his animation while he jumps ashore.</summary>
    private const float JumpSpeed = 1.4f;

    public bool isUnderWater { get; private set; }

    protected override void OnWake()
    {
        Publish();
        SetOnBoatOrder(false);
        heroAnimation ??= Get<Animator>()!;
        heroAnimation.KeepsState = true;
        SetBoolAnimation("isFinish", false);
    }

    protected override void OnEnable()
    {
        Coloring.ListenToStickers();
        ListenUntilDisabled(Finish.onFinish, GreetPort);
        RebindHeroAnimator();
        ResetActivity();
    }

    protected override void OnFrame()
    {
        FollowActivity();
        FeelWater();
        FeelMotion();
    }

    protected override void OnDisable()
    {
        Coloring.IgnoreStickers();
        ResetActivity();
    }

    public void SetOnBoatOrder(bool onBoat) => Get<SortingGroup>()?.Order = onBoat ? _onBoatOrder : _hideOrder;

    public void PlayAnimation(NameId state) => heroAnimation.Play(state);

    public void PlayAnimationFromBeginning(NameId state) => heroAnimation.PlayFrom(state, 0);

    public void SetBoolAnimation(NameId name, bool value) => heroAnimation.Set(name, value);

    public void SetIntAnimation(NameId name, int value) => heroAnimation.Set(name, value);

    public void SetAnimationTrigger(NameId name) => heroAnimation.Set(name);

    public void ResetTriggerParameter(NameId name) => heroAnimation.Reset(name);

    public void SetAnimationBoolFalse(NameId name) => heroAnimation.Set(name, false);

    /// <summary>Starts his animator anew: he forgets his moods.</summary>
    public void RebindHeroAnimator()
    {
        heroAnimation.Reset();
        isUnderWater = false;
    }

    public bool CheckCurrentAnimatorStateName(int layer, string state) => heroAnimation.Layers[layer].StateName == state;

    public string GetCurrentClipName() => heroAnimation.Current.ClipName;

    public void EnableWhaleFun() => SetBoolAnimation("isWhaleFun", true);

    public void DisableWhaleFun() => SetBoolAnimation("isWhaleFun", false);

    /// <summary>A cake has hit him.</summary>
    public void Cake()
    {
        if (!isUnderWater)
            SetAnimationTrigger("cakeTrigger");
    }

    /// <summary>Leaves the seat in an arc.</summary>
    /// <param name="local">The place is one of his parent's, and he is on board then; otherwise he leaves the boat.</param>
    public void Jump(Vector3 toPos, float power, float duration, bool local)
    {
        PlayAnimation(jumpToBoat);
        if (!local)
        {
            heroTail?.Active = true;
            heroAnimation.Speed = JumpSpeed;
        }
        this.Timeout(JumpDelay, () =>
        {
            if (local)
            {
                Transform.JumpLocalTo(toPos, power, 1, duration);
                Transform.TurnLocalTo(0, duration).OnDone(BeOnBoard);
            }
            else
            {
                Transform.JumpTo(toPos, power, 1, duration);
                Transform.TurnTo(0, duration).OnDone(() => heroAnimation.Speed = 1);
            }
        });
    }

    /// <inheritdoc cref="Jump(Vector3, float, float, bool)"/>
    public void Jump(Vector3 toPos, float power, float duration, Transform parent, bool local)
    {
        Transform.SetParent(parent);
        Jump(toPos, power, duration, local);
    }

    private void GreetPort()
    {
        if (!isUnderWater)
            PlayAnimation("Hello");
    }

    private void BeOnBoard()
    {
        heroTail?.Active = false;
        ResetActivity();
        canChangeActivityState = true;
    }
}
