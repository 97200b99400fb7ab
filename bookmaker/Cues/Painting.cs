namespace Bookmaker;

/// <summary>Lets things be painted, from the beginning of the page.</summary>
public sealed class Painting : Cue
{
    private readonly Tap _touch;

    internal Painting(Page page, Things things, bool byBrush) : base(page, "Coloring")
    {
        var shown = Reference.ToAllShown(things);
        this.Set("objects", shown).Set(byBrush ? "brush" : "unique", true);
        _touch = new Tap(page, waits: false, squash: null).Set("objects", shown);
    }

    internal override IEnumerable<string> Exits => [];

    /// <summary>Each time that a finger begins to paint.</summary>
    public Painting With(params ReadOnlySpan<Order> orders)
    {
        _touch.With(orders);
        return this;
    }
}
