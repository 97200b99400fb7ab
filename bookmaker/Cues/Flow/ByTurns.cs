namespace Bookmaker;

/// <summary>Each start gives the next of its orders; after the last one nothing more happens.</summary>
public sealed class ByTurns : Cue
{
    internal ByTurns(Page page, ReadOnlySpan<Order> orders) : base(page, "Sequence") => Connect("Step", orders);

    internal override IEnumerable<string> Exits => ["Step"];
    internal override bool BeginsByItself => false;

    /// <summary>After the last one the first comes again.</summary>
    public ByTurns Forever() => this.Set("loop", true);
}
