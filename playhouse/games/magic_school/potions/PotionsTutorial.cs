namespace Playhouse.Games.MagicSchool;

/// <summary>The hand brings a fruit to the cauldron when the child rests, or asks.</summary>
public sealed class PotionsTutorial : DragHints
{
    private const float RestSeconds = 5;

    /// <summary>The place to which the hand brings the fruit.</summary>
    internal Transform _cauldron = null!;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<PotionsResetTheGameSignal>(), HideHint);
        ListenUntilDisabled(Signals.Get<HideTutorialSignal>(), MakeWay);
        ListenUntilDisabled(Signals.Get<PotionsShowTutorialSignal>(), ShowHint);
        ListenUntilDisabled(Signals.Get<ShowHintsWithoutDelaySignal>(), ShowHintWithoutDelay);
    }

    public void ShowHint(Transform fruit)
    {
        if (!IsNeeded)
            StartCoroutine(WaitAndShow(fruit));
    }

    public void ShowHintWithoutDelay(Transform fruit)
    {
        HideHint();
        ShowDragHint(fruit, _cauldron);
    }

    private IEnumerator<Wait> WaitAndShow(Transform fruit)
    {
        yield return Wait.Seconds(RestSeconds);
        ShowDragHint(fruit, _cauldron);
    }
}
