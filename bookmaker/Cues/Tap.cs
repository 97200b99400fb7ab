namespace Bookmaker;

/// <summary>Answers a touch. <c>With</c> follows each touch at once, <c>Then</c> when the bounce is over.</summary>
public sealed class Tap : Cue
{
    internal Tap(Page page) : base(page, "TapTween")
    {
    }

    internal override IEnumerable<string> Exits => ["MouseDown", "Start", "Complete", "Stop"];

    /// <summary>Throws a word into the air, in the language of the book.</summary>
    /// <param name="text">The name of its line in story.en.txt.</param>
    public Tap Says(string text, float size = 24, string color = "#5b4048", float outline = 1, string outlineColor = "#fff6e3")
    {
        Page.Book.Words(this, text);
        return this.Set("font", BookFont.Name).Set("text_size", size).Set("text_color", (Color32)Color.Parse(color))
            .Set("stroke_size", outline).Set("stroke_color", (Color32)Color.Parse(outlineColor));
    }

    /// <summary>As soon as the finger comes down, before it is known to be a tap.</summary>
    public Tap Pressed(params ReadOnlySpan<Order> orders) => this.On("MouseDown", orders);
}
