using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Leads the hand from chest to plate, or back, for a child who rests. Once the plate is right, it presses the button, and for one who
/// needs help the hand points at that meanwhile.
/// </summary>
public sealed class CrystalsTutorial : DragHints
{
    /// <summary>The place at which the hand puts crystals down.</summary>
    internal Transform _palte = null!;
    internal CrystalsGameManager _crystalsGameManager = null!;

    // Seconds.
    private const float Rest = 5;
    private const float RestBeforePress = 2;

    private (int State, DragObject? Crystal) _shown;

    /// <summary>The plate is judged. A crystal may still land on it.</summary>
    private bool _isOver;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<FormulaStateSignal>(), ShowHint);
        ListenUntilDisabled(Signals.Get<ShowHintWithoutDelaySignal>(), ShowHintWithoutDelay);
        ListenUntilDisabled(Signals.Get<HideTutorialSignal>(), MakeWay);
        ListenUntilDisabled(Signals.Get<TargetColorsAndAmountSignal>(), BeginRound);
        ListenUntilDisabled(Signals.Get<CheckFormulaSignal>(), EndRound);
    }

    /// <param name="formulaState">One of the numbers in <see cref="CrystalsFormula"/>.</param>
    public void ShowHint(int formulaState, DragObject? crystalToMove)
    {
        if (_isOver)
            return;
        if (!IsNeeded)
            Show(formulaState, crystalToMove, Rest);
        else if (!_hand.IsGesturing || _shown != (formulaState, crystalToMove))
            Show(formulaState, crystalToMove, 0);
        else if (formulaState == CrystalsFormula.IsRight)
            AwaitPress();
    }

    /// <inheritdoc cref="ShowHint"/>
    public void ShowHintWithoutDelay(int formulaState, DragObject? crystalToMove) => Show(formulaState, crystalToMove, 0);

    public IEnumerator<Wait> WaitAndShowDragHint(float seconds, HandTarget objectToMove, HandTarget positionToMove)
    {
        if (seconds > 0)
            yield return Wait.Seconds(seconds);
        ShowDragHint(objectToMove, positionToMove);
    }

    public IEnumerator<Wait> WaitAndShowClickHint(HandTarget buttonToClick)
    {
        yield return Wait.Seconds(Rest);
        ShowClickHint(buttonToClick);
    }

    public IEnumerator<Wait> PressReadybutton()
    {
        yield return Wait.Seconds(RestBeforePress);
        _crystalsGameManager.CheckButtonPress();
    }

    private void BeginRound(TargetColors colors, TargetAmounts amounts) => _isOver = false;

    private void EndRound()
    {
        _isOver = true;
        HideHint();
    }

    private void Show(int formulaState, DragObject? crystal, float rest)
    {
        HideHint();
        _shown = (formulaState, crystal);
        if (formulaState == CrystalsFormula.IsRight)
        {
            AwaitPress();
            // While it is seen nobody calls it anew, which would put off the press.
            if (IsNeeded)
                ShowClickHint(_crystalsGameManager._readytButton.Transform);
        }
        else if (crystal != null)
            StartCoroutine(WaitAndShowDragHint(rest, crystal.Transform,
                formulaState == CrystalsFormula.IsShort ? _palte : crystal.StartDropPosition!.Transform));
    }

    private void AwaitPress()
    {
        StopCoroutines(PressReadybutton);
        StartCoroutine(PressReadybutton());
    }
}
