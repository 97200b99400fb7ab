namespace Bookmaker;

/// <summary>A thing that goes to wherever a zone is tapped. It is over, each time, when the thing is there.</summary>
public sealed class Lead : Cue
{
    private readonly Motion _motion;

    internal Lead(Page page, Thing thing, Thing over, float speed, Ease ease) : base(page, "Influence")
    {
        thing.FacesItsWay = true;
        _motion = page.Move(thing, thing, 1, ease);
        this.Set("object", Reference.ToShown(page.Zone(over))).Set("influence_type", "move").Set("max_velocity", speed * Page.Unit)
            .Connect("Update", [_motion]);
    }

    internal override IEnumerable<string> Exits => ["Start", "Update", "Stop"];

    internal override string? ExitOfTouch => "Start";

    /// <summary>When it is there.</summary>
    public Lead Then(params ReadOnlySpan<Order> orders)
    {
        _motion.Then(orders);
        return this;
    }
}
