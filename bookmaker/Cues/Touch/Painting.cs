namespace Bookmaker;

/// <summary>Lets things be painted, from the beginning of the page.</summary>
public sealed class Painting : Cue
{
    private readonly Tap? _touch;

    internal Painting(Page page, Things things, bool byBrush) : base(page, "Coloring")
    {
        var shown = Reference.ToAllShown(things);
        this.Set("objects", shown).Set(byBrush ? "brush" : "unique", true);
        // Strokes have no exit of their own.
        if (byBrush)
            _touch = new Tap(page, waits: false, squash: null).Set("objects", shown);
    }

    internal override IEnumerable<string> Exits => _touch is null ? ["Start", "Changed", "Complete"] : [];

    internal override string? ExitOfTouch => _touch is null ? "Start" : null;

    /// <summary>Each time that a tap fills one, or that a finger begins to paint.</summary>
    public Painting With(params ReadOnlySpan<Order> orders)
    {
        if (_touch is null)
            return this.On("Changed", orders);
        _touch.With(orders);
        return this;
    }
}
