/*
 * Plays pages with text boxes, closed texts and scrolls, and checks what touches do to them. The
 * constructor replaces the stories with longer ones and draws the buttons that a box needs. Each
 * test builds a Meadow page, loads it into a TouchedPage kept in _page, and then uses Tap and
 * IsAt, which take places in units of the page and can't be called before _page is set.
 */
extern alias maker;

using maker::Bookmaker;
using Playhouse.Books;

namespace Playhouse.Tests.Books.Bookmaking;

/// <summary>Pages with longer texts, played.</summary>
public sealed class TextWordTests : IDisposable
{
    /// <summary>
    /// The size of a page's unit in the world, about 2.69: a page is 10.8 units high and 29 in the
    /// world.
    /// </summary>
    private const float Unit = 29 / 10.8f;

    private readonly BookSources _sources = new();
    private TouchedPage? _page;

    public TextWordTests()
    {
        _sources.Write("story.en.txt", "language en\nfacts = It was small – very small. / It ate. // It slept. | unspoken\n");
        _sources.Write("story.de.txt", "language de\nfacts = Er war klein. | unspoken\n");
        foreach (var name in (string[])["bar", "thumb", "expand", "collapse", "larger", "smaller"])
            foreach (var drawing in (string[])[$"text-{name}", $"text-{name}-pressed"])
                _sources.Write(
                    $"meadow/{drawing}.svg", BookSources.Drawn("<circle cx=\"50\" cy=\"50\" r=\"50\" fill=\"#f2645a\"/>", 100, 100));
    }

    public void Dispose()
    {
        _page?.Dispose();
        _sources.Dispose();
    }

    [Fact]
    public void A_text_box_expands_to_its_second_place_and_tells_of_it()
    {
        _page = new TouchedPage(_sources.Make(new Meadow(page =>
        {
            var egg = page.Place("Egg", at: (5, 0));
            // The small box reaches from -7 to -3 and from -0.5 to 2.5, the expanded one from -5
            // to 7 and from -3 to 3. The taps below hit their lower right corners, (-3, -0.5) and
            // (7, -3).
            var facts = page.PutTextBox("facts", at: (-5, 1), width: 4, height: 3, expanded: (1, 0, 12, 6));
            page.Place("Friend", inside: facts.Large);
            // Each change moves the egg in a direction of its own, so its place tells which of
            // them ran: (5, 0), then (6, 0), then (6, 1).
            facts.Expanded(page.MoveBy(egg, 1, 0, 0)).Collapsed(page.MoveBy(egg, 0, 1, 0));
        })));
        var text = _page["facts"].SceneObject.Get<UITextComponent>()!;
        // A "/" becomes a new line and "//" an empty line between. The space before the dash
        // becomes one that can't break, which keeps the dash from starting a line. What follows
        // "|" isn't shown.
        Assert.Equal("It was small\u00a0– very small.\nIt ate.\n\nIt slept.", text.SceneObject.GetBelow<Label>()!.Text);
        IsAt("Friend", 1, 0);

        // By the buttons at the lower right corners.
        Tap(-3, -0.5f);
        Assert.True(text.IsExpanded);
        IsAt("Egg", 6, 0);
        Tap(7, -3);
        Assert.False(text.IsExpanded);
        IsAt("Egg", 6, 1);
    }

    [Fact]
    public void Only_a_button_shows_of_a_closed_text_and_a_touch_beside_the_box_closes_it()
    {
        _sources.Write("meadow/text-open.svg", BookSources.Drawn("<circle cx=\"50\" cy=\"50\" r=\"50\" fill=\"#f2645a\"/>", 100, 100));
        _sources.Write("meadow/text-open-pressed.svg", BookSources.Drawn("<circle cx=\"50\" cy=\"50\" r=\"50\"/>", 100, 100));
        _page = new TouchedPage(_sources.Make(new Meadow(page => page.PutClosedText("facts", at: (-5, 4), expanded: (0, 0, 12, 5)))));
        var text = _page["facts"].SceneObject.Get<UITextComponent>()!;
        var label = text.SceneObject.GetBelow<Label>()!;
        Assert.False(label.Enabled);

        Tap(-5, 4);
        Assert.True(text.IsExpanded && label.Enabled);
        // The expanded text reaches from -6 to 6 and from -2.5 to 2.5: (2, 1) is inside and
        // changes nothing, while (2, 4) is beside it and closes it.
        Tap(2, 1);
        Assert.True(text.IsExpanded);
        Tap(2, 4);
        Assert.False(text.IsExpanded || label.Enabled);
    }

    [Fact]
    public void Nobody_beckons_while_a_box_is_expanded()
    {
        _page = new TouchedPage(_sources.Make(new Meadow(page =>
        {
            var (snail, egg) = (page.Put("snail", at: (6, 3)), page.Place("Egg"));
            page.Tap(snail);
            page.PutTextBox("facts", at: (-5, 1), width: 4, height: 3, expanded: (1, 0, 12, 6));
            page.Beckon(snail, after: 3, by: page.MoveBy(egg, 1, 0, 0));
        })));
        Tap(-3, -0.5f);
        // With the second that Tap plays, 5 seconds have passed, more than the 3 after which the
        // snail would beckon.
        _page.Play(4);
        IsAt("Egg", 0, 0);
        Tap(7, -3);
        // Now 4.5 seconds have passed since the box was closed: enough for one beckoning and too
        // short for a second.
        _page.Play(3.5f);
        IsAt("Egg", 1, 0);
    }

    [Fact]
    public void A_scroll_is_as_high_in_every_language()
    {
        var made = _sources.Make(new Meadow(page => page.PutScroll("facts", at: (0, 0), width: 3, height: 1)));
        var sizes = _sources.Files.Where(file => file.StartsWith("facts-scroll-", StringComparison.Ordinal))
            .Select(file => PictureFile.Read(_sources.ReadFile(file))).Select(picture => (picture.Width, picture.Height)).ToArray();
        // One picture for each of the two languages. Their texts differ in length, yet the sizes
        // must be the same.
        Assert.Equal(2, sizes.Length);
        Assert.Single(sizes.Distinct());

        _page = new TouchedPage(made);
        var scroll = _page["facts"].SceneObject.Get<ScrollComponent>()!;
        // These pictures have 200 pixels to a unit. One 300 high would be 1.5 units, so 0.5 would
        // reach beyond the window, whose height is 1.
        Assert.Equal((sizes[0].Height / 200f - 1) * Unit, scroll.Overflow, 0.01f);
        Assert.Equal((3 * Unit, sizes[0].Height / 200f * Unit), (Vector2)scroll.GetMesh()!.Bounds.Size);
    }

    private void Tap(float x, float y)
    {
        _page!.Tap((x * Unit, y * Unit));
        // Gives whatever the touch started, such as a move of the egg, a second to finish before
        // the test looks.
        _page.Play(1);
    }

    private void IsAt(string thing, float x, float y)
    {
        var place = _page![thing].Position / Unit;
        Assert.True(MathF.Abs(place.X - x) < 0.02f && MathF.Abs(place.Y - y) < 0.02f, $"{thing} is at {place}, not at ({x}, {y})");
    }
}
