namespace Bookmaker;

/// <summary>The buttons that lie above every page.</summary>
public abstract class HudPage : Page
{
    protected internal sealed override PageKind Kind => PageKind.Hud;

    /// <summary>
    /// Small pictures of all pages, one beside the other, which a finger moves along; a tap opens a page. What doesn't fit into
    /// <paramref name="width"/> is cut off.
    /// </summary>
    /// <param name="frame">A drawing that lies on each of them.</param>
    /// <param name="size">Of each.</param>
    protected Thing PutPages(string frame, Spot at, float width, (float Width, float Height) size, float gap, Thing? inside = null)
    {
        var window = Window("Pages", at, width, size.Height, inside);
        var look = new PagesLook(Whole(frame).Shape.Usual, size, gap);
        return new Thing(this, "Pages-strip", window, (-width / 2, 0)) { Look = look }.Clipped();
    }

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

    /// <summary>The counters that all pages share, by their names.</summary>
    internal Dictionary<string, Score> Scores { get; } = [];

    /// <summary>Counts for the whole book, as long as it is open: pages <see cref="Page.Raise"/> it and ask how far it is.</summary>
    protected Counter Score(string name)
    {
        var counter = Counter();
        Scores.Add(name, new Score(counter, Raised: Listener(counter), Lowered: Listener(counter.Back), Cleared: Listener(counter.Zero)));
        return counter;
    }
}
