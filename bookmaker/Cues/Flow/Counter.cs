namespace Bookmaker;

/// <summary>Counts how often it is started. It is at 0 whenever the page opens.</summary>
public sealed class Counter : Cue
{
    internal Counter(Page page) : base(page, "Counter")
    {
    }

    /// <summary>Counts one less.</summary>
    public Order Back => Entry("Decrement");

    /// <summary>Begins again at 0.</summary>
    public Order Zero => Entry("Reset");

    internal override IEnumerable<string> Exits => ["Start", "Complete", "Reset", "Stop"];
    internal override IEnumerable<string> Entries => ["Start", "Stop", "Reset", "Decrement"];
    internal override bool BeginsByItself => false;

    /// <summary>When it has counted exactly so far.</summary>
    public Counter Reaches(int number, params ReadOnlySpan<Order> orders) => this.Then(Page.Is(this, number).Yes(orders));
}
