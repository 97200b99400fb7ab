/*
 * Calls its turns after each rest; a turn that still listens lets its thing hop, or gives the
 * order passed in, and adds to a count. Each thing gets two listeners, one for its turn and one
 * for being done. Settle ties the second to the thing's touch, which ends that turn and orders the
 * page's progress.
 */
namespace Bookmaker;

/// <summary>Shows a child who rests, or keeps trying in vain, what there is to do next.</summary>
public sealed class Beckon : Passage
{
    /// <summary>After so many rounds without an answer, the HUD's arrow beckons too.</summary>
    private const int RoundsBeforeArrow = 3;

    private readonly (Thing Thing, Listener Done)[] _things = [];

    internal Beckon(Page page, Things things, float after, Order? by) : base(page)
    {
        _things = [.. things.Select(thing => (thing, Take(page.Listener())))];
        var turns = _things.Select((step, i) => (Turn: Take(page.Listener(by ?? Hop(step.Thing, i))), step.Done)).ToArray();
        foreach (var (turn, done) in turns)
        {
            done.When(turn.Off, done.Off, page.Progress);
            Begin.Connect("Start", [done]);
        }
        Repeat(after, [.. turns.Select(static step => step.Turn)]);
    }

    internal Beckon(Page page, float after, Order by) : base(page) => Repeat(after, [Take(page.Listener(by))]);

    internal override IEnumerable<string> Exits => ["Start", "Stop"];

    internal override void Settle()
    {
        foreach (var (thing, done) in _things)
        {
            // Looked up only in Settle, so a Hold or Tap given after construction still counts;
            // Hold goes before Tap.
            var touch = thing.Hold ?? thing.Tap ?? throw Page.Fault($"\"{thing.Name}\" beckons, but answers no touch: give it a Tap");
            touch.WhenDone(Take(Page.Call(done)));
        }
    }

    private void Repeat(float after, Listener[] turns)
    {
        var rounds = Take(Page.Counter());
        // With 3 rounds before the arrow, counts 1 to 3 are less than 4 and order the Stir; from 4
        // on it stays out.
        rounds.Then(Take(Page.Is(rounds, RoundsBeforeArrow + 1).Less(Take(Page.Stir()))));
        foreach (var turn in turns)
            turn.When(rounds);
        var rest = Take(Page.Rest(after));
        Begin.Connect("Start", [rest, .. turns]);
        rest.Then(Take(Page.Call(turns)), rest);
    }

    /// <summary>Several hop one after the other.</summary>
    private Cue Hop(Thing thing, int place)
    {
        var hop = Take(Page.MoveBy(thing, 0, 0.45f, 0.2f, Ease.OutQuad).AndBack());
        hop.Then(Take(Page.MoveBy(thing, 0, 0.15f, 0.13f, Ease.OutQuad).AndBack()));
        return place == 0 ? hop : Take(Page.Wait(0.2f * place).Then(hop));
    }
}
