/*
 * Moves the driver by two means: values in the animator that last, such as those for speeding up
 * or looking back, and single states that are played at once. Play, PlayScary, PlayBadRoad and
 * PlayOnPaintAnim first ask IsInAny whether a state is running that they must not cut off, while
 * PlayEither, PlayBreath and Final ask nothing. OnWake finds the parts that the other methods rely
 * on, and OnStart makes the driver known to the car's wheel.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Cars;

/// <summary>The driver's moods. One that has begun isn't cut off by a lesser one.</summary>
public sealed class HeroAnimation : SoleComponent<HeroAnimation>, IPaintedHero
{
    internal Animator heroAnimator = null!;
    internal SortingGroup sortingGroup = null!;
    internal HeroHeadAnimation? headAnimation;
    internal HeroSound? heroSound;

    private static readonly NameId _stopEnter = "StopEnter";
    private static readonly NameId _stopInside = "StopInside";
    private static readonly NameId _stun = "Stun";
    private static readonly NameId _cake = "Cake";
    private static readonly NameId _scary1 = "Scary1";
    private static readonly NameId _scary2 = "Scary2";
    private static readonly NameId _badRoad = "BadRoad";
    private static readonly NameId _cough = "Cough";
    private static readonly NameId _sneeze = "Sneeze";

    private static readonly NameId _final = "Final";
    private static readonly NameId _speed = "Speed";
    private static readonly NameId _speedId = "SpeedId";
    private static readonly NameId _speedRear = "SpeedRear";
    private static readonly NameId _stopExit = "StopExit";
    private static readonly NameId _highSpeed = "HighSpeed";

    // Asked of the animator itself, which forgets them whenever it begins anew.
    public bool SpeedUp
    {
        get => heroAnimator.GetBool(_speed);
        set
        {
            // Setting the same value again must not draw a new variant in the midst of the
            // movement.
            if (SpeedUp == value)
                return;
            // Drawn, as 0 or 1, before the flag changes, so that the animator already has the
            // variant when it reacts to the flag.
            heroAnimator.Set(_speedId, Chance.Range(0, 2));
            heroAnimator.Set(_speed, value);
        }
    }

    public bool LookBack
    {
        get => heroAnimator.GetBool(_speedRear);
        set => heroAnimator.Set(_speedRear, value);
    }

    public bool StopExitAnim
    {
        get => heroAnimator.GetBool(_stopExit);
        set => heroAnimator.Set(_stopExit, value);
    }

    protected override void OnWake()
    {
        PublishIfFirst();
        // Adds a group where the object has none, so the field is set either way.
        sortingGroup = Get<SortingGroup>() ?? SceneObject.Add(new SortingGroup());
        headAnimation = SceneObject.GetBelow<HeroHeadAnimation>(Search.All);
        heroAnimator = Get<Animator>()!;
        heroSound = Get<HeroSound>();
    }

    protected override void OnEnable()
    {
        heroAnimator.Reset();
        ListenUntilDisabled(Signals.Get<StickerPasteSignal>(), PlayAnimOnPaste);
    }

    protected override void OnStart()
    {
        if (Scenes.Active.Name.Contains(ConstantsCars.GarageScene))
            heroAnimator.Enabled = true;
        // The wheel can reach the driver only after this. Without a car, he stays on his own.
        if (CarWheel.instance is { } wheel)
            wheel.heroAnimation = this;
        heroAnimator.KeepsState = true;
        ListenUntilDestroyed(ScenesManager.OnCarsListLoaded, DestroyRaccoon);
    }

    public void PlayHello() => Play("Hello");

    public void PlayStopEnter() => Play(_stopEnter);

    public void PlayStun() => Play(_stun);

    public void PlayBreath() => heroAnimator.Play("BreathShort");

    public void PlayHighSpeed(bool isOn)
    {
        if (heroAnimator.GetBool(_highSpeed) != isOn)
            heroAnimator.Set(_highSpeed, isOn);
    }

    /// <summary>The car was pushed on: he speeds up, or is glad if he does already.</summary>
    public void PlayOnSpeedUp()
    {
        if (SpeedUp)
            heroSound?.PlayRandomJoy();
        else
            SpeedUp = true;
    }

    /// <param name="choice">0 flies up, 1 falls, a negative one is either.</param>
    public void PlayScary(int choice)
    {
        // Being frightened already counts too, so a second fright doesn't start the first one
        // over.
        if (IsInAny(_scary1, _scary2, _cake, _stun))
            return;
        if (choice < 0)
            choice = Chance.Range(0, 2);
        // A choice above 1 plays nothing.
        if (choice is 0 or 1)
            heroAnimator.Play(choice == 0 ? _scary1 : _scary2);
    }

    public void PlayBadRoad()
    {
        if (!IsInAny(_cake, _badRoad, _stun))
            heroAnimator.Play(_badRoad);
    }

    public void PlayWait() => PlayEither("Yawns", "Whistles");

    /// <summary>Something was put on the car.</summary>
    public void PlayAnimOnPaste() => PlayEither("Smile", "Wow");

    public void PlayOnPaintAnim()
    {
        // Asked for both states together: while he coughs, more paint neither restarts the cough
        // nor turns it into a sneeze.
        if (!IsInAny(_cough, _sneeze))
            PlayEither(_cough, _sneeze);
    }

    /// <summary>
    /// Reaches whoever listens to the taps, as if he had been tapped. Without a HeroTap, nothing
    /// happens.
    /// </summary>
    public void AnswerTap() => Get<HeroTap>()?.onClick.Raise();

    /// <param name="time">The share of the meal that is over already.</param>
    public void PlayCakeAnim(float time) => heroAnimator.PlayFrom(_cake, time, layer: 0);

    /// <summary>Jumps out for the photo, into one of four poses.</summary>
    public void Final()
    {
        // The reset comes first, as it would also wipe out the pose that is set next.
        heroAnimator.Reset();
        heroAnimator.Set(_final, Chance.Range(0, 4));
        heroAnimator.Play("JumpOut");
    }

    public bool CheckCurrentAnimatorStateName(int layer, string name) => heroAnimator.Layers[layer].StateName == name;

    /// <summary>Takes him away when he is no longer in a car, as after a finish.</summary>
    public void DestroyRaccoon()
    {
        // His parent is taken away with him, but only if it hangs directly below the scene's root.
        // Deeper in the tree, as inside a car, both stay.
        if (SceneObject.Parent is { } carrier && carrier.Parent == carrier.Scene?.Root)
            carrier.Destroy();
    }

    private void Play(NameId state)
    {
        // Stopping, being stunned and eating run to their end. As the stun and the stop are in
        // this list themselves, asking for one again while it runs doesn't restart it.
        if (!IsInAny(_stopEnter, _stopInside, _stun, _cake))
            heroAnimator.Play(state);
    }

    /// <summary>
    /// Cuts off whatever is running, so a caller that must spare a state has to check before, as
    /// PlayOnPaintAnim does.
    /// </summary>
    private void PlayEither(NameId one, NameId other) => heroAnimator.Play(Chance.Half() ? one : other);

    private bool IsInAny(params ReadOnlySpan<NameId> states)
    {
        foreach (var state in states)
            if (heroAnimator.IsIn(state))
                return true;
        return false;
    }
}
