namespace Playhouse.Games.MagicSchool;

/// <summary>The hand brings a fruit to the cauldron when the child rests, or asks.</summary>
public sealed class PotionsTutorial : DragHints
{
    private const float RestSeconds = 5;

    /// <summary>The place to which the hand brings the fruit.</summary>
    internal Transform _cauldron = null!;

    protected override void OnEnable()
    {
        Signals.Get<PotionsResetTheGameSignal>().AddListener(HideHint);
        Signals.Get<HideTutorialSignal>().AddListener(HideHint);
        Signals.Get<PotionsShowTutorialSignal>().AddListener(ShowHint);
        Signals.Get<ShowHintsWithoutDelaySignal>().AddListener(ShowHintWithoutDelay);
    }

    protected override void OnDisable()
    {
        Signals.Get<PotionsResetTheGameSignal>().RemoveListener(HideHint);
        Signals.Get<HideTutorialSignal>().RemoveListener(HideHint);
        Signals.Get<PotionsShowTutorialSignal>().RemoveListener(ShowHint);
        Signals.Get<ShowHintsWithoutDelaySignal>().RemoveListener(ShowHintWithoutDelay);
    }

    public void ShowHint(Transform fruit) => StartCoroutine(WaitAndShow(fruit));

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
