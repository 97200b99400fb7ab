namespace Bookmaker;

/// <summary>A game over a page that knows its own next step.</summary>
public abstract class BoardPage : PopupPage
{
    private (Thing From, Thing To)? _nextStep;

    /// <summary>
    /// Two places that the game keeps on what is to be done next, such as a hand stands in that shows it: on a loose piece and on where
    /// that belongs, or on two things to be tapped. They are hidden while there is nothing to do.
    /// </summary>
    protected internal (Thing From, Thing To) NextStep => _nextStep ??= (Place("NextFrom"), Place("NextTo"));

    internal override void Describe(Table scene)
    {
        base.Describe(scene);
        if (_nextStep is var (from, to))
        {
            scene["next_step"] = Reference.ToPlaces([from, to]);
            scene["progress"] = Reference.To(Listener(Progress));
        }
    }
}
