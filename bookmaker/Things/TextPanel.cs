namespace Bookmaker;

/// <summary>A text in a box, which the reader scrolls, enlarges and expands.</summary>
public sealed class TextPanel : Thing
{
    private Plain? _states;

    internal TextPanel(Page page, string name, Thing? parent, Vector2 at) : base(page, name, parent, at)
    {
    }

    /// <summary>The middle of the box, for what shows only while it is collapsed.</summary>
    public Thing Small { get; internal set; } = null!;

    /// <summary>The middle of the expanded box, for what shows only there.</summary>
    public Thing Large { get; internal set; } = null!;

    private Plain States => _states ??= new Plain(Page, "UITextState", "Start", "Expanded", "Collapsing", "Collapsed", "Complete")
        .Set("object", Reference.ToShown(this));

    /// <summary>Whenever the reader has expanded it, and it begins to show.</summary>
    public TextPanel Expanded(params ReadOnlySpan<Order> orders) => On("Expanded", orders);

    /// <summary>Whenever it is about to be collapsed, and can still be seen.</summary>
    public TextPanel Collapsing(params ReadOnlySpan<Order> orders) => On("Collapsing", orders);

    /// <summary>Whenever it is collapsed again, and begins to show.</summary>
    public TextPanel Collapsed(params ReadOnlySpan<Order> orders) => On("Collapsed", orders);

    private TextPanel On(string exit, ReadOnlySpan<Order> orders)
    {
        States.On(exit, orders);
        return this;
    }
}
