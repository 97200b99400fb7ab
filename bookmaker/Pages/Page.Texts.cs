namespace Bookmaker;

// Longer texts for those who can read. They come from the story, where " / " begins a new line and " // " leaves one empty.
public abstract partial class Page
{
    /// <summary>Scale of the buttons at the edge of a box.</summary>
    private const float ButtonSize = 0.6f;

    /// <summary>From one of these buttons to the next, in units of 100 pixels.</summary>
    private const float ButtonStep = 1.1f;

    /// <summary>What the corner with the button leaves of a box's height for the bar.</summary>
    private const float BelowBar = 0.6f;

    private const float ThumbHeight = 0.74f;

    private readonly List<TextPanel> _textPanels = [];

    /// <summary>
    /// A line of the story in a box that scrolls, in front of everything else that stands in no layer of its own. With a second place it
    /// gets a button that expands it there, and others for the size of the letters.
    /// </summary>
    /// <param name="expanded">The middle of the expanded box, where <paramref name="at"/> counts from too, and its size.</param>
    /// <param name="size">Of the letters in the expanded box, in pixels.</param>
    protected internal TextPanel PutTextBox(
        string line, Spot at, float width, float height, (float X, float Y, float Width, float Height)? expanded = null,
        float size = 38, string paper = "#fffdf6", Thing? inside = null)
    {
        Vector2 middle = at.In(inside);
        var box = new Vector2(width, height);
        (Vector2 At, Vector2 Size)? large = expanded is var (x, y, wide, high) ? (new Vector2(x, y) - middle, new(wide, high)) : null;
        var panel = new TextPanel(this, line, inside, middle)
        {
            Look = new TextPanelLook(Book.Passage(this, line), box, large, size, Color.Parse(paper)),
        };
        panel.InLayer(1);
        _textPanels.Add(panel);
        panel.Small = Place(line + "-small", inside: panel);
        var isClosed = box == Vector2.Zero;
        if (!isClosed)
            PutScrollBar(panel.Small, box, BelowBar);
        panel.Large = new Thing(this, line + "-large", panel, large?.At ?? default) { IsHidden = true };
        panel.Large.Keys["ui_text_expanded"] = true;
        if (large is not var (_, wideBox))
            return panel;

        PutTextButton(panel.Small, box, 0, isClosed ? "text-open" : "text-expand", Does.ExpandText);
        PutScrollBar(panel.Large, wideBox, BelowBar);
        PutTextButton(panel.Large, wideBox, 0, "text-collapse", Does.CollapseText);
        PutTextButton(panel.Large, wideBox, 1, "text-larger", Does.EnlargeText);
        PutTextButton(panel.Large, wideBox, 2, "text-smaller", Does.ShrinkText);
        return panel;
    }

    /// <summary>
    /// A line of the story for grown-ups, of which only a small button shows until it is opened. A touch beside the box closes it again.
    /// </summary>
    /// <param name="at">The middle of the button.</param>
    /// <param name="expanded">The middle of the box, where <paramref name="at"/> counts from too, and its size.</param>
    protected internal TextPanel PutClosedText(
        string line, Spot at, (float X, float Y, float Width, float Height) expanded, Thing? inside = null) =>
        PutTextBox(line, at, width: 0, height: 0, expanded, inside: inside);

    /// <summary>
    /// A line of the story as a high picture in a window, with a bar beside it if there is more than the window shows.
    /// </summary>
    /// <param name="size">Of the letters, in pixels.</param>
    protected internal Thing PutScroll(
        string line, Spot at, float width, float height, float size = 44, string color = "#5b4048", Thing? inside = null)
    {
        var picture = Book.SetPassage(this, line, width, size, Color.Parse(color));
        var scroll = Stand(line, new ScrollLook(picture, width, height), at, inside);
        PutScrollBar(scroll, (width + 0.8f, height));
        return scroll;
    }

    /// <summary>Holds all beckoning back while somebody reads what covers the page.</summary>
    private void WatchReading()
    {
        if (_rests.Count == 0)
            return;
        foreach (var panel in _textPanels)
            panel.Expanded([.. _stopsWithTouch, .. _rests.Select(rest => rest.Off)]).Collapsed([.. _rests]);
    }

    /// <summary>Puts a bar inside of the right edge of a box, which ends this far above its lower edge.</summary>
    private void PutScrollBar(Thing inside, Vector2 box, float below = 0)
    {
        var (bar, thumb) = (Load("text-bar", 1).Flat(), Load("text-thumb", 1).Flat());
        var length = box.Y - below;
        var look = new ScrollBarLook(bar, IsThumb: false, length - ThumbHeight, length);
        var track = Stand("Scroll-bar", look, (box.X / 2 - 0.15f, below / 2), inside);
        Stand("Scroll-thumb", new ScrollBarLook(thumb, IsThumb: true, 0, 0), default, track).Extras["scroll_button"] = new Table();
    }

    /// <summary>Puts a button onto the lower edge of a box. The first stands at the right corner, others to the left of it.</summary>
    private void PutTextButton(Thing inside, Vector2 box, int number, string drawing, Does does) =>
        Button(drawing, does, (box.X / 2 - number * ButtonStep, -box.Y / 2), drawing + "-pressed", ButtonSize, inside: inside);
}
