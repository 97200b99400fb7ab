/*
 * Turns requests such as greeting, eating or opening the mouth into triggers of one animator. The
 * Play methods end in SetTrigger, which tells the listeners of StartPlaying first; some of them
 * must win a random draw before that. None of them checks IsBusy, so a caller that doesn't want to
 * interrupt the guest has to ask first. Two channel signals drive the changes to the menu and to
 * the next room while the component is enabled.
 */
namespace Playhouse.Games.Cooking;

/// <summary>Makes a guest react, by the triggers of its animator.</summary>
public sealed class CommonCharacterAnimator : Component
{
    internal Animator? _animator;

    /// <summary>What plays by chance is left out this often: 1 is always.</summary>
    internal float _playAnimationProbability = 0.5f;

    /// <summary>The share of a reaction after which it counts as over.</summary>
    internal float _animationMaxNormalizedTime = 0.99f;
    internal string[] _possibleTransitionStates = [GuestActions.Idle, GuestActions.Idle2];
    internal string _isOpenMouthBool = "IsOpenMouth";
    internal string _openMouthTrigger = GuestActions.OpenMouth;
    internal string _closeMouthTrigger = GuestActions.CloseMouth;
    internal string _defaultEatTrigger = GuestActions.Eat;
    internal string _defaultAfterEatTrigger = GuestActions.AfterEat;
    internal string _deliciousTrigger = GuestActions.DeliciousAlways;
    internal string _freezeTrigger = GuestActions.Freeze;
    internal string _helloTrigger = GuestActions.Hello;
    internal string _onOtherHeroDropTrigger = GuestActions.OnOtherHeroDrop;
    internal string _clickTrigger = GuestActions.Click;
    internal string _sadTrigger = GuestActions.Sad;
    internal string _happyTrigger = GuestActions.Happy;
    internal string _lookAtTrigger = GuestActions.LookAt;
    internal string _creamFaceTrigger = GuestActions.CreamFace;
    internal string _sneezeTrigger = GuestActions.Sneeze;
    internal string _toMenuTrigger = GuestActions.ToMenu;
    internal string _nextRoomTrigger = GuestActions.NextRoom;
    internal string _attentionTrigger = GuestActions.Attention;
    internal string _attentionMenuTrigger = GuestActions.AttentionMenu;

    /// <summary>How it eats certain meals, and what it does afterwards. The first that fits counts.</summary>
    internal EatAnimationState[] _uniqueEatReactionTypes = [];
    internal EatAnimationState[] _uniqueAfterEatReactionTypes = [];
    internal bool _isMainCharacter;
    /// <summary>
    /// Holds back only OpenMouth; PlayEat with meals sets the open trigger regardless.
    /// </summary>
    internal bool _canOpenMouth = true;

    private const int DefaultLayerIndex = 0;
    private const float MinProbability = 0;
    private const float MaxProbability = 1;

    private static MiniGamesChannel Channel => Bus.GetChannel<MiniGamesChannel>();

    /// <summary>Raised before each change of the animator.</summary>
    public event Action StartPlaying = static () => { };

    /// <summary>
    /// Read back from the animator, and false without one. SetMouthState sets only triggers, so
    /// this may still give the old answer right after it.
    /// </summary>
    public bool IsOpenMouth => _animator?.GetBool(_isOpenMouthBool) == true;

    /// <summary>The one for whom the way back waits.</summary>
    public bool IsMainCharacter => _isMainCharacter;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Channel.GetSignal<MiniGamesChannel.ReturnBeganSignal>(), ToMenu);
        ListenUntilDisabled(Channel.GetSignal<MiniGamesChannel.EffectBeganSignal>(), NextRoom);
    }

    public bool IsBusy()
    {
        // Without an animator a guest is never busy, so nobody waits for it.
        if (_animator == null)
            return false;
        // The possible transition states never count as busy. In any other state only the fraction
        // of Progress matters: with a limit of 0.99, 0.4 and 1.4 are both busy, 0.995 isn't, and
        // 1.0 is busy again because its fraction is 0.
        var state = _animator.Layers[DefaultLayerIndex];
        return Array.IndexOf(_possibleTransitionStates, state.StateName) < 0
            && state.Progress - MathF.Floor(state.Progress) < _animationMaxNormalizedTime;
    }

    public void SetTrigger(string state)
    {
        StartPlaying();
        _animator?.Set(state);
    }

    public void SetBool(string state, bool value)
    {
        StartPlaying();
        _animator?.Set(state, value);
    }

    /// <summary>
    /// Doesn't raise StartPlaying, so withdrawing a trigger doesn't count as an interruption.
    /// </summary>
    public void ResetTrigger(string state) => _animator?.Reset(state);

    public void PlayHello() => SetTrigger(_helloTrigger);

    public void PlayClick() => SetTrigger(_clickTrigger);

    public void PlayAttention() => SetTrigger(_attentionTrigger);

    public void PlayAttentionMenu() => SetTrigger(_attentionMenuTrigger);

    public void PlayHappy() => SetTrigger(_happyTrigger);

    public void PlayDelicious() => SetTrigger(_deliciousTrigger);

    public void PlayFreeze() => SetTrigger(_freezeTrigger);

    public void NextRoom() => SetTrigger(_nextRoomTrigger);

    public void ToMenu()
    {
        // The signal reaches each enabled guest, but only the main one may answer; NextRoom has no
        // such condition.
        if (_isMainCharacter)
            SetTrigger(_toMenuTrigger);
    }

    public void PlaySad() => PlayByRandom(_sadTrigger);

    public void PlayOnOtherHeroDrop() => PlayByRandom(_onOtherHeroDropTrigger);

    public void PlayLookAt() => PlayByRandom(_lookAtTrigger);

    public void PlayCreamFace() => PlayByRandom(_creamFaceTrigger);

    public void PlaySneeze() => PlayByRandom(_sneezeTrigger);

    /// <summary>
    /// The draw must lie above the threshold: at 0.8 a draw of 0.9 plays and one of 0.7 doesn't.
    /// Each guest draws for itself, so a request to all of them usually moves only some.
    /// </summary>
    public bool CanPlayByRandom() => Chance.Range(MinProbability, MaxProbability) > _playAnimationProbability;

    public void PlayEat() => SetTrigger(_defaultEatTrigger);

    /// <summary>Opens its mouth, eats and is pleased, one after the other.</summary>
    public void PlayEat(IEnumerable<int> mealIds)
    {
        // Both lookups go through mealIds, possibly once per entry, so it must give the same ids
        // each time it is enumerated.
        var eat = GetEatState(_defaultEatTrigger, _uniqueEatReactionTypes, mealIds);
        var afterEat = GetEatState(_defaultAfterEatTrigger, _uniqueAfterEatReactionTypes, mealIds);
        // The triggers are set in one go, with no wait between them. StartPlaying is therefore
        // raised three times if the mouth is shut and twice if it is open.
        if (!IsOpenMouth)
            SetTrigger(_openMouthTrigger);
        SetTrigger(eat);
        SetTrigger(afterEat);
    }

    /// <summary>
    /// One shared id is enough for an entry to fit. With the rabbit's list from
    /// GuestMeals.AfterEating, carrot and lemon together give Dance, because the favorites stand
    /// before Sour; a meal that is in no entry gives defaultState.
    /// </summary>
    public string GetEatState(string defaultState, EatAnimationState[] types, IEnumerable<int> mealIds) =>
        Array.Find(types, type => type.MealId.Intersect(mealIds).Any())?.EatState ?? defaultState;

    public void OpenMouth()
    {
        // A mouth that is already open gets no second trigger, so repeated calls don't raise
        // StartPlaying again.
        if (!IsOpenMouth && _canOpenMouth)
            SetMouthState(true);
    }

    /// <summary>
    /// Has no such check: even a shut mouth gets the trigger and StartPlaying is raised, which
    /// restarts the attention countdown of a busy guest.
    /// </summary>
    public void CloseMouth() => SetMouthState(false);

    public void SetMouthState(bool isOpen)
    {
        SetTrigger(isOpen ? _openMouthTrigger : _closeMouthTrigger);
        // Withdraws the opposite trigger, so that one still pending from a quick change can't undo
        // this request.
        ResetTrigger(isOpen ? _closeMouthTrigger : _openMouthTrigger);
    }

    /// <param name="duration">Duration in seconds. If several overlap, the first that ends counts.</param>
    public void DisableOpenMouth(float duration)
    {
        _canOpenMouth = false;
        Delay(() => _canOpenMouth = true, duration);
    }

    private void PlayByRandom(string trigger)
    {
        if (CanPlayByRandom())
            SetTrigger(trigger);
    }
}
