namespace Bookmaker;

/// <summary>Follows fingers anywhere on the page.</summary>
public sealed class Fingers : Cue
{
    private readonly Copies? _copies;

    internal Fingers(Page page, Copies? copies) : base(page, "ScreenTap")
    {
        if (copies is null)
            return;
        _copies = copies.FromTheStart();
        Connect("MouseDown", [copies.Make]);
        Connect("MouseMove", [copies.Lead]);
        Connect("MouseUp", [copies.Take]);
    }

    internal override IEnumerable<string> Exits => ["Start", "MouseDown", "MouseMove", "MouseUp", "Stop"];

    internal override string? ExitOfTouch => "MouseDown";

    /// <summary>Each step of a finger makes another copy, and the first ones go when there are too many.</summary>
    public Fingers LeavingATrail() => this.On("MouseMove",
        [_copies?.Make ?? throw Page.Fault("fingers leave a trail of copies only: tell them of what")]);

    /// <summary>When a finger comes down.</summary>
    public Fingers With(params ReadOnlySpan<Order> orders) => this.On("MouseDown", orders);

    /// <summary>When it lifts.</summary>
    public Fingers Then(params ReadOnlySpan<Order> orders) => this.On("MouseUp", orders);
}
