namespace Bookmaker;

/// <summary>Each start gives one of its orders, by chance.</summary>
public sealed class AnyOf : Cue
{
    internal AnyOf(Page page, ReadOnlySpan<Order> orders) : base(page, "Random") => Connect("Random", orders);

    internal override IEnumerable<string> Exits => ["Start", "Random", "Stop"];

    /// <summary>None comes again before all others had their turn.</summary>
    public AnyOf WithoutRepeats() => this.Set("unique", true);
}
