using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>
/// The hand taps on whatever comes next on the way to a dish for the guest who wishes. A child who has served one knows how.
/// </summary>
internal sealed class StepHints : Hints<Transform>
{
    internal HintHand _hand = null!;

    /// <summary>Finds it, in every frame of a pause. Null while the child has to wait.</summary>
    internal Func<Transform?> _findNext = null!;

    private bool _hasServed;

    protected override bool KnowsStep => _hasServed;

    /// <param name="serving">The room's queue.</param>
    /// <param name="findNext">See <see cref="_findNext"/>.</param>
    public static StepHints AddTo(SceneObject room, Cafe cafe, CookingVisualizationProvider serving, Func<Transform?> findNext)
    {
        var hints = room.Add(new StepHints { _hand = cafe.Hand, _findNext = findNext });
        serving._taskHandler.ActionDone += dish => hints.ReportServed(dish.GetData<CollidedIdentifierPair>(), cafe.Wishes.Wished);
        return hints;
    }

    /// <summary>The child has cooked something.</summary>
    public void ReportStep() => ReportSuccess();

    /// <summary>More of the same, out of a bottle in the child's hand, is fun but no step.</summary>
    public void ReportTopping(bool isNew)
    {
        if (isNew)
            ReportStep();
        else
            ExcuseTouch();
    }

    /// <summary>The child wants something of a thing that lacks another one first, and needn't try again to be shown which.</summary>
    public void ReportQuestion() => CallForHelp();

    protected override Transform? NextTarget() => _findNext();

    protected override void Show(Transform thing) => _hand.Tap(thing);

    protected override void Hide() => _hand.Hide();

    /// <summary>Whoever serves something else than was wished for may not know how to make that.</summary>
    private void ReportServed(IObjectIdentifier dish, CafeId? wished)
    {
        _hasServed = true;
        if (wished is not { } taste || dish.Identifiers.Contains((int)taste))
            ReportStep();
    }
}
