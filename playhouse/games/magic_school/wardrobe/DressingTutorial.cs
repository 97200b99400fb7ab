namespace Playhouse.Games.MagicSchool;

/// <summary>The hand puts a costume on the raccoon: until the child has put something on by itself, and whenever it asks.</summary>
public sealed class DressingTutorial : DragHints
{
    private const float RestSeconds = 5;

    internal DressingScroll _scrollBodyCostume = null!;

    private DressingEvents _dressingEvents = null!;
    private Transform _slotBodyCostume = null!;

    /// <summary>The child wants to see the hint, and has touched no cloth since.</summary>
    private bool _isAsked;

    protected override void OnStart()
    {
        Signals.Get<ShowTutorialButtonSignal>().Dispatch();
        _slotBodyCostume = HeroDressing.instance!.GetSlotByType(ClothType.BodyCostume)!.Transform;
        _dressingEvents = DressingEvents.instance!;
        ListenUntilDestroyed(_dressingEvents.ScrollMoveEnd, StartOver);
        ListenUntilDestroyed(Signals.Get<ShowDelayedTutorialSignal>(), ShowTutorial);
        ListenUntilDestroyed(Signals.Get<ShowTutorialSignal>(), ShowTutorialOnTap);
        ListenUntilDestroyed(Signals.Get<HideTutorialSignal>(), HideTutorial);
        StartOver();
    }

    /// <param name="delay">In seconds.</param>
    public void ShowTutorial(float delay)
    {
        StopCoroutines();
        StartCoroutine(WaitAndShowDragHint(delay));
    }

    public void ShowFinger(Transform objectToMove, Transform positionToMove) => ShowDragHint(objectToMove, positionToMove);

    public void HideTutorial()
    {
        _isAsked = false;
        HideHint();
    }

    public void ShowTutorialOnTap()
    {
        HideTutorial();
        _isAsked = true;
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
        if (_isAsked)
        {
            ShowTutorialOnTap();
            return;
        }
        HideTutorial();
        if (!GameDataPrefs.IsDressingTutorialPassed)
            ShowTutorial(RestSeconds);
    }
}
