/*
 * Turns a finger's coming down, moving and lifting into exits; if copies are given, these make,
 * lead and take one away.
 */
namespace Bookmaker;

/// <summary>Follows fingers anywhere on the page.</summary>
public sealed class Fingers : Cue
{
    internal Fingers(Page page, Copies? copies) : base(page, "ScreenTap")
    {
        if (copies is null)
            return;
        // The copies have to begin with the page, since the orders connected below are Return,
        // Update and Destroy, and none of them is a start.
        copies.FromTheStart();
        Connect("MouseDown", [copies.Make]);
        Connect("MouseMove", [copies.Lead]);
        Connect("MouseUp", [copies.Take]);
    }

    internal override IEnumerable<string> Exits => ["Start", "MouseDown", "MouseMove", "MouseUp", "Stop"];

    internal override string? ExitOfTouch => "MouseDown";

    /// <summary>When a finger comes down.</summary>
    public Fingers With(params ReadOnlySpan<Order> orders) => this.On("MouseDown", orders);

    /// <summary>When it lifts.</summary>
    public Fingers Then(params ReadOnlySpan<Order> orders) => this.On("MouseUp", orders);
}
