namespace Bookmaker;

/// <summary>Things that can be carried to a place. It is over, each time, when one of them has settled there.</summary>
public sealed class Carry : Passage
{
    private readonly Drag[] _drags;

    internal Carry(Page page, Things things, Spot to, float within, float seconds) : base(page)
    {
        var unit = Page.Unit * page.WorldScale;
        _drags = [.. things.Select(thing => Take(new Drag(page, thing))
            .Set("target_vector", page.GoalOnPage(thing, to) * unit + page.WorldPlace)
            .Set("min_distance", 2 * within * unit).Set("time", seconds))];
        Begin.Connect("Start", [.. _drags]);
        foreach (var drag in _drags)
            drag.Connect("Complete", [End]);
    }

    /// <summary>When one is picked up.</summary>
    public Carry With(params ReadOnlySpan<Order> orders) => WithAll("Start", orders);

    /// <summary>When one that was let go elsewhere is home again.</summary>
    public Carry IfMissed(params ReadOnlySpan<Order> orders) => WithAll("Abort", orders);

    private Carry WithAll(string exit, ReadOnlySpan<Order> orders)
    {
        foreach (var drag in _drags)
            drag.Connect(exit, orders);
        return this;
    }
}
