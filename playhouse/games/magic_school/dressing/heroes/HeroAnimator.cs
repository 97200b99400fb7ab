/*
 * Translates dressing events and hero signals into animator parameters. OnStart subscribes until
 * the component is destroyed. Dragging sets two flags, a successful drop fires a trigger, and the
 * jump and bored signals carry a name, so that only the matching hero reacts.
 * AnimatorLayerSwitcher calls PlayReset to restart single layers, and ReturnCelebration fires the
 * applied trigger itself.
 */
namespace Playhouse.Games.Dressing;

/// <summary>Makes parameters of a hero's animator out of what happens to the hero and to the clothes.</summary>
public sealed class HeroAnimator : Component
{
    internal HeroIdentifier _heroIdentifier = null!;
    internal Animator _animator = null!;

    /// <summary>Its states tell whether the hero has time for a touch.</summary>
    internal int _answersLayer;
    internal NameId _resetStateName = "Reset";
    internal NameId _jumpTrigger = "Jump";
    internal NameId _boredTrigger = "Bored";
    internal NameId _clickedTrigger = "Tap";
    internal NameId _isHappyEmotion = "IsHappyEmotion";
    internal NameId _isClothDragging = "IsClothDragging";
    internal NameId _isClothApplied = "IsClothApplied";

    private DressingEvents _dressingEvents = null!;

    protected override void OnWake() => _animator.KeepsState = true;

    protected override void OnStart()
    {
        _dressingEvents = DressingEvents.instance!;
        ListenUntilDestroyed(_dressingEvents.MoveStart, EnableIsDraggingState);
        ListenUntilDestroyed(_dressingEvents.MoveEnd, DisableIsDraggingState);
        ListenUntilDestroyed(_dressingEvents.DropSuccess, SetTriggerIsApplied);
        ListenUntilDestroyed(Signals.Get<UpdateHeroSignal>(), SetTriggerJump);
        ListenUntilDestroyed(Signals.Get<SetHeroBoredSignal>(), SetTriggerBored);
        ListenUntilDestroyed(Signals.Get<SetHeroClickedSignal>(), SetTriggerClicked);
    }

    /// <summary>
    /// Starts the reset state at 0 in the given layer only.
    /// </summary>
    public void PlayReset(int layerIndex) => _animator.PlayFrom(_resetStateName, 0, layerIndex);

    public void EnableIsDraggingState()
    {
        _animator.Set(_isClothDragging, true);
        // None and Sad both give false here. The emotion is read once, when the move starts.
        _animator.Set(_isHappyEmotion, _dressingEvents.CurrentMovingClothEmotion == EmotionType.Happy);
    }

    /// <summary>
    /// The emotion flag keeps its value until the next move starts, so it means something only
    /// while dragging is true.
    /// </summary>
    public void DisableIsDraggingState() => _animator.Set(_isClothDragging, false);

    public void SetTriggerIsApplied() => _animator.Set(_isClothApplied);

    public void SetTriggerJump(HeroName name) => SetTrigger(_jumpTrigger, name);

    public void SetTriggerBored(HeroName name) => SetTrigger(_boredTrigger, name);

    /// <summary>Lets the hero answer a tap, unless it does something else.</summary>
    public void SetTriggerClicked()
    {
        // This signal carries no name, so the state of the answers layer alone decides. In a state
        // other than these two the tap is dropped, not kept for later.
        if (_animator.Layers[_answersLayer].StateName is "Idle" or "Bored")
            _animator.Set(_clickedTrigger);
    }

    /// <summary>
    /// Filters by name, as the signal reaches the animators of other heroes too.
    /// </summary>
    private void SetTrigger(NameId trigger, HeroName name)
    {
        if (_heroIdentifier.IsSelectedHero(name))
            _animator.Set(trigger);
    }
}
