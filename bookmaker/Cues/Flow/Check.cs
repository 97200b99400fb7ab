namespace Bookmaker;

/// <summary>Each start asks a question, and one or two of its answers follow.</summary>
public sealed class Check : Cue
{
    internal Check(Page page) : base(page, "Condition")
    {
    }

    internal override IEnumerable<string> Exits =>
        Settings["property"] is "visible" or "position" or "scale" or "rotation"
            ? ["Start", "Equal", "Not_Equal", "Stop"]
            : ["Start", "Equal", "Not_Equal", "Less", "Greater", "Stop"];

    internal override bool BeginsByItself => false;

    public Check Yes(params ReadOnlySpan<Order> orders) => this.On("Equal", orders);

    public Check No(params ReadOnlySpan<Order> orders) => this.On("Not_Equal", orders);

    /// <summary>The number is smaller than asked for.</summary>
    public Check Less(params ReadOnlySpan<Order> orders) => this.On("Less", orders);

    /// <summary>The number is larger than asked for.</summary>
    public Check More(params ReadOnlySpan<Order> orders) => this.On("Greater", orders);
}
