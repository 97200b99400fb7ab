namespace Bookmaker;

/// <summary>Hears every stroke across the page.</summary>
public sealed class Swipe : Cue
{
    internal Swipe(Page page, params ReadOnlySpan<(string Exit, Order? Order)> ways) : base(page, "Swipe")
    {
        foreach (var (exit, order) in ways)
            if (order is { } given)
                // After each stroke it has to be started again.
                Connect(exit, [given, this]);
        BeginsAnyway = true;
    }

    internal override IEnumerable<string> Exits => ["Up", "Down", "Left", "Right", "Stop"];
}
