/*
 * Marks one thing and all the others as touched, then ties the orders to the trigger's "Enter"
 * exit.
 */
namespace Bookmaker;

/// <summary>Tells when a thing touches one of several others.</summary>
public sealed class Meeting : Cue
{
    internal Meeting(Page page, Thing thing, Things others, ReadOnlySpan<Order> orders) : base(page, "Trigger")
    {
        thing.IsTouched = true;
        foreach (var other in others)
            other.IsTouched = true;
        // The lambda leaves reading BodyId to whoever resolves the reference.
        this.Set("object", new Reference(_ => thing.BodyId)).Set("objects", Reference.ToBodies(others)).On("Enter", orders);
    }

    internal override IEnumerable<string> Exits => ["Start", "Enter", "Exit", "Stop"];
}
