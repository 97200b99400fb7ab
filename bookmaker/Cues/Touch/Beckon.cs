namespace Bookmaker;

/// <summary>Shows a child who rests what can be touched next.</summary>
public sealed class Beckon : Passage
{
    /// <summary>After so many rounds without an answer, the HUD's arrow beckons too.</summary>
    private const int RoundsBeforeArrow = 3;

    private readonly (Thing Thing, Listener Turn)[] _turns;

    internal Beckon(Page page, Things things, float after, Order? by) : base(page)
    {
        Rest = Take(page.Wait(after));
        var rounds = Take(page.Counter());
        rounds.Then(Take(page.Is(rounds, RoundsBeforeArrow + 1).Less(Take(page.Stir()))));
        _turns = [.. things.Select((thing, i) => (thing, Take(page.Listener(by ?? Hop(thing, i), rounds))))];
        Begin.Connect("Start", [Rest, .. _turns.Select(turn => (Order)turn.Turn)]);
        Rest.Then(Take(page.Call([.. _turns.Select(turn => turn.Turn)])), Rest);
    }

    internal override IEnumerable<string> Exits => ["Start", "Stop"];

    /// <summary>Begins anew with each touch of the page.</summary>
    internal Wait Rest { get; }

    internal override void Settle()
    {
        foreach (var (thing, turn) in _turns)
        {
            var touch = thing.Tap ?? thing.Hold ?? throw Page.Fault($"\"{thing.Name}\" beckons, but answers no touch: give it a Tap");
            touch.Connect(touch.ExitOfTouch!, [turn.Off]);
        }
    }

    /// <summary>Several hop one after the other.</summary>
    private Cue Hop(Thing thing, int place)
    {
        var hop = Take(Page.MoveBy(thing, 0, 0.45f, 0.2f, Ease.OutQuad).AndBack());
        hop.Then(Take(Page.MoveBy(thing, 0, 0.15f, 0.13f, Ease.OutQuad).AndBack()));
        return place == 0 ? hop : Take(Page.Wait(0.2f * place).Then(hop));
    }
}
