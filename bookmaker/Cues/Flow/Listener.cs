namespace Bookmaker;

/// <summary>Waits for a <see cref="Call"/>, which can reach many at once.</summary>
public sealed class Listener : Cue
{
    internal Listener(Page page, ReadOnlySpan<Order> orders) : base(page, "Dispatcher") => Connect("Out", orders);

    internal override IEnumerable<string> Exits => ["Start", "Out", "Stop"];
}
