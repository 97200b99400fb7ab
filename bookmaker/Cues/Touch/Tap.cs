namespace Bookmaker;

/// <summary>
/// Answers a finger: from <see cref="Page.Tap"/> as soon as it comes down, from <see cref="Page.Choose"/> when it lifts again.
/// </summary>
public sealed class Tap : Cue
{
    private readonly string _moment;
    private readonly Motion? _squash;

    internal Tap(Page page, bool waits, Motion? squash) : base(page, "TapTween")
    {
        _moment = waits ? "Start" : "MouseDown";
        if (squash is null)
            return;
        Connect("MouseDown", [squash]);
        if (!waits)
            _squash = squash;
    }

    internal override IEnumerable<string> Exits => ["MouseDown", "Start", "Stop"];

    /// <summary>What needs nothing of the press leaves it to strokes across the page.</summary>
    internal override string? ExitOfTouch => Relations.Any(relation => relation.Exit == "MouseDown") ? "MouseDown" : _moment;

    /// <summary>At once, with every touch.</summary>
    public Tap With(params ReadOnlySpan<Order> orders) => this.On(_moment, orders);

    /// <summary>When the bounce is over; after <see cref="Page.Choose"/> it isn't waited for.</summary>
    public Tap Then(params ReadOnlySpan<Order> orders)
    {
        if (_squash is null)
            return With(orders);
        _squash.Then(orders);
        return this;
    }

    /// <summary>Throws a word into the air, in the language of the book.</summary>
    /// <param name="text">The name of its line in story.en.txt.</param>
    public Tap Says(string text, float size = 24, string color = "#5b4048", float outline = 2, string outlineColor = "#fff6e3")
    {
        Page.Book.Words(this, text);
        return this.Set("font", BookFont.Name).Set("text_size", size).Set("text_color", (Color32)Color.Parse(color))
            .Set("stroke_size", outline).Set("stroke_color", (Color32)Color.Parse(outlineColor));
    }
}
