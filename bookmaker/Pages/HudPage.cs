namespace Bookmaker;

/// <summary>The buttons that lie above every page.</summary>
public abstract class HudPage : Page
{
    protected internal sealed override PageKind Kind => PageKind.Hud;

    /// <summary>Whom all pages tell of touches, and of what still beckons there.</summary>
    internal List<Listener> Stirred { get; } = [];

    /// <summary>When a child has touched nothing for so long, and then again and again until it does.</summary>
    /// <param name="pause">Seconds between.</param>
    protected internal void AfterRest(float seconds, float pause, params ReadOnlySpan<Order> orders)
    {
        var again = Wait(pause).Then(orders);
        var rest = Wait(seconds).With(again.Off).Then(orders).Then(again.Then(again));
        WhenAnyOpened(rest);
        Stirred.Add(Listener(rest));
    }

    /// <summary>By their names, each with whom pages tell to count.</summary>
    internal Dictionary<string, (Counter Counter, Listener Raised, Listener Cleared)> Scores { get; } = [];

    /// <summary>Counts for the whole book, as long as it is open: pages <see cref="Page.Raise"/> it and ask how far it is.</summary>
    protected Counter Score(string name)
    {
        var counter = Counter();
        Scores.Add(name, (counter, Listener(counter), Listener(counter.Zero)));
        return counter;
    }
}
