namespace Bookmaker;

/// <summary>Waits for a <see cref="Call"/>, which can reach many at once.</summary>
public sealed class Listener : Cue
{
    internal Listener(Page page, ReadOnlySpan<Order> orders) : base(page, "Dispatcher") => When(orders);

    internal override IEnumerable<string> Exits => ["Start", "Out", "Stop"];

    /// <summary>When it is called.</summary>
    internal void When(params ReadOnlySpan<Order> orders) => Connect("Out", orders);
}
