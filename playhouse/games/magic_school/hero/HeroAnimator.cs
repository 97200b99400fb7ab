namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Makes parameters of the raccoon's animator out of what happens to it. Nobody touches anything for a while: it gets bored. While it
/// answers an element, neither a tap nor boredom counts.
/// </summary>
public sealed class HeroAnimator : Component
{
    private static readonly NameId Tap = "Tap";
    private static readonly NameId IsLaughing = "IsLaughing";
    private static readonly NameId Bored = "Bored";
    private static readonly NameId IsHappyEmotion = "Dressing_IsHappyEmotion";
    private static readonly NameId IsClothDragging = "Dressing_IsClothDragging";
    private static readonly NameId WasClothTapped = "Dressing_WasClothTapped";
    private static readonly NameId ClothApplied = "Dressing_ClothApplied";

    /// <summary>Seconds without a touch.</summary>
    internal float _timerToSetBored = 8;
    internal int[] _menuLayerIds = [];
    internal int _dressingLayerId;
    internal int _startSceneAnimationLayerId;

    private MSScenesManager _scenesManager = null!;
    private DressingEvents _dressingEvents = null!;
    private Animator _animator = null!;
    private HeroAnimatorLayersType _currentLayersType;
    private float _timerTouch;
    private bool _isAnswering;

    protected override void OnWake()
    {
        _animator = Get<Animator>()!;
        _animator.KeepsState = true;
    }

    protected override void OnStart()
    {
        _scenesManager = MSScenesManager.instance!;
        _dressingEvents = DressingEvents.instance!;
        var menuEvents = MenuEvents.instance!;
        ListenUntilDestroyed(_scenesManager.LoadSceneCompleted, InitAnimator);
        ListenUntilDestroyed(_scenesManager.LoadSceneStarted, StopAnimator);
        ListenUntilDestroyed(_dressingEvents.MoveDragStart, EnableIsDraggingState);
        ListenUntilDestroyed(_dressingEvents.MoveDragEnd, DisableIsDraggingState);
        ListenUntilDestroyed(_dressingEvents.MoveTapStart, EnableWasTappedState);
        ListenUntilDestroyed(_dressingEvents.DropSuccess, SetTriggerIsApplied);
        ListenUntilDestroyed(menuEvents.HeroSimpleTap, SetTriggerTap);
        ListenUntilDestroyed(menuEvents.HeroDragLaughStart, EnableIsLaughingState);
        ListenUntilDestroyed(menuEvents.HeroDragLaughEnd, DisableIsLaughingState);
        ListenUntilDestroyed(menuEvents.ElementDropSuccessAnimateTrigger, SetTriggerDropElement);
        ListenUntilDestroyed(Signals.Get<HeroAnimationEndSignal>(), EndAnswer);
        ListenUntilDestroyed(Signals.Get<HeroResetTouchTimerSignal>(), ResetTouchTimer);
        ListenUntilDestroyed(Signals.Get<StartSceneAnimationEndSignal>(), SetLayersForMenu);
    }

    protected override void OnFrame()
    {
        if (!CheckTouch() && !_isAnswering)
            _timerTouch += Clock.FrameTime;
        if (_timerTouch < _timerToSetBored)
            return;
        SetTriggerBored();
        ResetTouchTimer();
    }

    protected override void OnPause(bool paused)
    {
        if (paused)
            return;
        DisableIsDraggingState();
        DisableIsLaughingState();
    }

    /// <summary>The room stands. In the hall and the wardrobe the raccoon begins anew, unless it has yet to arrive at the school.</summary>
    public void InitAnimator()
    {
        _animator.Enabled = true;
        _isAnswering = false;
        if (_scenesManager.CurrentSceneName is not (SceneName.Menu or SceneName.Dressing))
            return;
        if (GameDataPrefs.HasShownStartScene)
        {
            var isInHall = _scenesManager.CurrentSceneName == SceneName.Menu;
            _currentLayersType = isInHall ? HeroAnimatorLayersType.MenuLayers : HeroAnimatorLayersType.DressingLayers;
            _animator.Reset();
        }
        else
        {
            _currentLayersType = HeroAnimatorLayersType.StartSceneAnimationLayers;
        }
        SetAnimatorLayerWeights();
    }

    /// <summary>What a state was still about to do doesn't reach the next room.</summary>
    public void StopAnimator()
    {
        _animator.Enabled = false;
        _animator.CancelDelays();
    }

    public void SetAnimatorLayerWeights()
    {
        Show(_startSceneAnimationLayerId, HeroAnimatorLayersType.StartSceneAnimationLayers);
        Show(_dressingLayerId, HeroAnimatorLayersType.DressingLayers);
        foreach (var layer in _menuLayerIds)
            Show(layer, HeroAnimatorLayersType.MenuLayers);
    }

    public void SetLayersForMenu()
    {
        _currentLayersType = HeroAnimatorLayersType.MenuLayers;
        SetAnimatorLayerWeights();
    }

    /// <summary>False without a finger on the screen. One that rests there stops the time until the raccoon is bored.</summary>
    public bool CheckTouch()
    {
        if (Touches.All is not [var first, ..])
            return false;
        if (first.Phase == TouchPhase.Began || first.HasEnded)
            ResetTouchTimer();
        return true;
    }

    public void ResetTouchTimer() => _timerTouch = 0;

    public void TouchToScreen() => ResetTouchTimer();

    public void ReleaseTouchScreen() => ResetTouchTimer();

    public void SetTriggerBored() => _animator.Set(Bored);

    public void SetTriggerTap()
    {
        if (!_isAnswering)
            _animator.Set(Tap);
    }

    /// <summary>It comes in every frame in which the raccoon is tickled.</summary>
    public void EnableIsLaughingState() => _animator.Set(IsLaughing, true);

    public void DisableIsLaughingState() => _animator.Set(IsLaughing, false);

    /// <summary>A cloth is carried to it, and it has an opinion.</summary>
    public void EnableIsDraggingState()
    {
        _animator.Set(IsClothDragging, true);
        TellEmotion();
    }

    public void DisableIsDraggingState() => _animator.Set(IsClothDragging, false);

    /// <summary>A cloth flies to it by itself.</summary>
    public void EnableWasTappedState()
    {
        _animator.Set(WasClothTapped, true);
        TellEmotion();
    }

    public void SetTriggerIsApplied() => _animator.Set(ClothApplied);

    public void SetTriggerDropElement(string animationTrigger)
    {
        _isAnswering = true;
        _animator.Set(animationTrigger);
    }

    private void TellEmotion() => _animator.Set(IsHappyEmotion, _dressingEvents.currentMovingClothEmotion == EmotionType.Happy);

    private void EndAnswer()
    {
        _isAnswering = false;
        ResetTouchTimer();
    }

    private void Show(int layer, HeroAnimatorLayersType type) =>
        _animator.Layers[layer].Weight = _currentLayersType == type ? 1 : 0;
}
