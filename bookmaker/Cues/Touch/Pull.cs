namespace Bookmaker;

/// <summary>A thing that can be pulled along a path.</summary>
public sealed class Pull : Cue
{
    private readonly Thing _thing;
    private readonly Spot _end;

    internal Pull(Page page, Thing thing, Thing path, float reach) : base(page, "DragPath")
    {
        _thing = thing.HeldBy(this);
        _end = path.PathEnd ?? throw page.Fault($"\"{path.Name}\" is no Path");
        this.Set("objects", Reference.ToPlaces(thing)).Set("object", Reference.ToPlace(path)).Set("min_distance", reach * Page.Unit)
            .Set("offset", true);
    }

    internal override IEnumerable<string> Exits => ["Start", "OnDrag", "Stop"];

    internal override string? ExitOfTouch => "Start";

    internal override void WhenDone(Order order) => AtTheEnd(order);

    /// <summary>It turns with the path.</summary>
    public Pull Turning() => this.Set("local", true);

    /// <summary>It can also be pulled back.</summary>
    public Pull BothWays() => this.Set("pingpong", true);

    /// <summary>Gives these orders again and again while it is pulled.</summary>
    public Pull Moving(params ReadOnlySpan<Order> orders) => this.On("OnDrag", orders);

    /// <summary>Whenever it comes to the end of the path, and not again before it has been pulled well away from there.</summary>
    public Pull AtTheEnd(params ReadOnlySpan<Order> orders)
    {
        var arrived = Page.Counter().Reaches(1, orders);
        var isThere = Page.IsAt(_thing, _end, within: 0.6f).Yes(arrived).No(Page.IsAt(_thing, _end, within: 2).No(arrived.Zero));
        // It still runs after a finger that has stopped.
        return Moving(isThere, Page.Wait(0.15f).Then(isThere));
    }
}
