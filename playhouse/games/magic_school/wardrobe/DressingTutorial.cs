namespace Playhouse.Games.MagicSchool;

/// <summary>The hand puts a costume on the raccoon: until the child has put something on by itself, and whenever it asks.</summary>
public sealed class DressingTutorial : DragHints
{
    private const float RestSeconds = 5;

    internal DressingScroll _scrollBodyCostume = null!;

    private DressingEvents _dressingEvents = null!;
    private Transform _slotBodyCostume = null!;

    protected override void OnStart()
    {
        Signals.Get<ShowTutorialButtonSignal>().Dispatch();
        _slotBodyCostume = HeroDressing.instance!.GetSlotByType(ClothType.BodyCostume)!.Transform;
        _dressingEvents = DressingEvents.instance!;
        _dressingEvents.ScrollMoveEnd.Add(StartOver);
        Signals.Get<ShowDelayedTutorialSignal>().AddListener(ShowTutorial);
        Signals.Get<ShowTutorialSignal>().AddListener(ShowTutorialOnTap);
        Signals.Get<HideTutorialSignal>().AddListener(HideTutorial);
        StartOver();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _dressingEvents?.ScrollMoveEnd.Remove(StartOver);
        Signals.Get<ShowDelayedTutorialSignal>().RemoveListener(ShowTutorial);
        Signals.Get<ShowTutorialSignal>().RemoveListener(ShowTutorialOnTap);
        Signals.Get<HideTutorialSignal>().RemoveListener(HideTutorial);
    }

    /// <param name="delay">In seconds.</param>
    public void ShowTutorial(float delay)
    {
        StopRoutines();
        StartRoutine(WaitAndShowDragHint(delay));
    }

    public void ShowFinger(Transform objectToMove, Transform positionToMove) => ShowDragHint(objectToMove, positionToMove);

    public void HideTutorial() => HideHint();

    public void ShowTutorialOnTap()
    {
        HideTutorial();
        ShowFinger(_scrollBodyCostume.Middle, _slotBodyCostume);
    }

    private IEnumerator<Wait> WaitAndShowDragHint(float delay)
    {
        yield return Wait.Seconds(delay);
        ShowFinger(_scrollBodyCostume.Middle, _slotBodyCostume);
    }

    /// <summary>Another costume may lie in the middle now.</summary>
    private void StartOver()
    {
        if (!_dressingEvents.IsFree)
            return;
        HideTutorial();
        if (!GameDataPrefs.IsDressingTutorialPassed)
            ShowTutorial(RestSeconds);
    }
}
