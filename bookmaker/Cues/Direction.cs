namespace Bookmaker;

/// <summary>Each start tells where a thing has moved since the last one.</summary>
public sealed class Direction : Cue
{
    internal Direction(Page page) : base(page, "CheckDirection")
    {
    }

    internal override IEnumerable<string> Exits => ["Start", "Right", "Left", "Up", "Down", "None", "Stop"];

    public Direction Right(params ReadOnlySpan<Order> orders) => this.On("Right", orders);
    public Direction Left(params ReadOnlySpan<Order> orders) => this.On("Left", orders);
    public Direction Up(params ReadOnlySpan<Order> orders) => this.On("Up", orders);
    public Direction Down(params ReadOnlySpan<Order> orders) => this.On("Down", orders);

    /// <summary>It has not moved.</summary>
    public Direction Still(params ReadOnlySpan<Order> orders) => this.On("None", orders);
}
