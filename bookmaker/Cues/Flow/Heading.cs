namespace Bookmaker;

/// <summary>Each start tells where a thing has moved since the last one.</summary>
public sealed class Heading : Cue
{
    internal Heading(Page page) : base(page, "CheckDirection")
    {
    }

    internal override IEnumerable<string> Exits => ["Start", "Right", "Left", "Up", "Down", "None", "Stop"];

    public Heading Right(params ReadOnlySpan<Order> orders) => this.On("Right", orders);
    public Heading Left(params ReadOnlySpan<Order> orders) => this.On("Left", orders);
    public Heading Up(params ReadOnlySpan<Order> orders) => this.On("Up", orders);
    public Heading Down(params ReadOnlySpan<Order> orders) => this.On("Down", orders);

    /// <summary>It has not moved.</summary>
    public Heading Still(params ReadOnlySpan<Order> orders) => this.On("None", orders);
}
