/*
 * Hands itself to the thing through HeldBy and drags the places of what that returns; orders from
 * WhenDone follow Complete, not Start or Abort.
 */
namespace Bookmaker;

/// <summary>Lets a finger take hold of one thing.</summary>
internal sealed class Drag : Cue
{
    public Drag(Page page, Thing thing) : base(page, "Drag") => this.Set("objects", Reference.ToPlaces(thing.HeldBy(this)));

    internal override IEnumerable<string> Exits => ["Start", "OnDrag", "Complete", "Abort", "Stop"];

    internal override string? ExitOfTouch => "Start";

    internal override void WhenDone(Order order) => Connect("Complete", [order]);
}
