namespace Bookmaker;

/// <summary>A thing that a finger turns. Flung, it runs on for some seconds.</summary>
public sealed class Wheel : Cue
{
    internal Wheel(Page page, Thing thing) : base(page, "Influence") =>
        this.Set("object", Reference.ToPlace(thing.HeldBy(this)))
            .Set("friction", 0.98f).Set("max_velocity", 0.3f).Set("min_for_stop", 0.002f);

    internal override IEnumerable<string> Exits => ["Start", "Stop", "Update"];

    internal override string? ExitOfTouch => "Start";

    internal override void WhenDone(Order order) => Connect("Update", [order]);

    /// <summary>Half a turn leads these motions from their beginning to their end, and the other half back.</summary>
    public Wheel Drives(params Motion[] motions)
    {
        foreach (var motion in motions)
            this.On("Update", [motion]);
        return this;
    }

    /// <summary>After each touch, when it stands still.</summary>
    public Wheel AtRest(params ReadOnlySpan<Order> orders) => this.On("Stop", orders);
}
