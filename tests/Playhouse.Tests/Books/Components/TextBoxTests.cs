/*
 * Checks text boxes and scrolled pictures: language, paddings, pulling, flinging, bars with a
 * thumb, expanding and font size. Open and OpenWith put nodes on a page that can be touched, and
 * the tests press, move and release at places given in units, then play some time and read
 * Progress. Progress runs from 0 at the start to 1 at the end and may pass 1 while something is
 * pulled too far; times Overflow it gives units. Box and Letters look up node 1 anew at each use,
 * so that node has to be the text under test.
 */
using Director;
using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;
using Scene = Playhouse.Books.Scene;

namespace Playhouse.Tests.Books;

public sealed class TextBoxTests : IDisposable
{
    /// <summary>
    /// Turns the sizes in a text's record into units of the world: a box 400 wide has its left edge
    /// at -200 * 0.041 = -8.2.
    /// </summary>
    private const float Pixel = 0.041f;
    private const string Verse = "Hush, the river, hush, the tree, hush, the little one on my knee. ";

    private TouchedPage? _page;

    private UITextComponent Box => (UITextComponent)Get(1).meshComponent!;

    private Label Letters => Box.SceneObject.GetBelow<Label>()!;

    public void Dispose() => _page?.Dispose();

    /// <summary>
    /// A key with a region goes before the bare language, so "de" takes "de_DE" and not "wrong",
    /// and "pt" finds "pt_Pt" as it is written. A language with no key, here "fr", gets the
    /// default.
    /// </summary>
    [Theory]
    [InlineData("de", "deutsch")]
    [InlineData("pt", "português")]
    [InlineData("en", "English")]
    [InlineData("nl", "Nederlands")]
    [InlineData("fr", "usual")]
    public void It_tells_its_text_in_the_language_of_the_book(string locale, string text)
    {
        Open();
        var content = new Table
        {
            ["de"] = "wrong",
            ["de_DE"] = "deutsch",
            ["pt_Pt"] = "português",
            ["en"] = "English",
            ["nl"] = "Nederlands",
            ["default"] = "usual",
        };
        // Set before the child is created, so that the text is built in this language.
        _page!.Book.Player.locale = locale;
        var node = _page.Book.Player.CurrentScene!.CreateChild<Node>(Text(7, "", ("content", content)));
        Assert.Equal(text, node.SceneObject.GetBelow<Label>(Search.All)!.Text);
    }

    [Fact]
    public void Its_text_keeps_clear_of_the_paddings()
    {
        Open(Text(1, Verse, ("size", new Vector2(400, 300)), ("padding", new Vector4(1, 2, 0, 0))));
        // The paddings go top, right, bottom, left, and each step is 14 wide: 400 - 2 * 14 = 372
        // and 300 - 14 = 286. So the left edge stays where it is and the top comes down by 14.
        Assert.Equal((372, 286), Letters.Rect.Size);
        // Its upper left corner, on a whole pixel of the screen.
        Assert.Equal(-200 * Pixel, Letters.Transform.Position.X, 0.02f);
        Assert.Equal((150 - 14) * Pixel, Letters.Transform.Position.Y, 0.02f);
    }

    [Fact]
    public void A_finger_pulls_the_text_along_and_the_wheel_turns_it()
    {
        Open(Text(1, string.Concat(Enumerable.Repeat(Verse, 6)), ("size", new Vector2(300, 200))));
        var (height, start) = (Box.Overflow, Letters.Transform.Position.Y);
        Assert.InRange(height, 5, 30);

        _page!.Carry((0, -2), (0, -1));
        _page.Move((0, 2));
        // The finger goes 4 units, but about one of them is spent before the text begins to
        // follow.
        Assert.Equal(3, Box.Progress * height, 0.6f);
        Assert.Equal(Box.Progress * height, Letters.Transform.Position.Y - start, 0.05f);

        // Over its end it follows less, and comes back.
        for (var i = 0; i < 6 && Box.Progress < 1; i++)
        {
            // One pull is too short for the whole text, so it is repeated until the end is passed.
            // The finger is still down after the loop.
            _page.Release();
            _page.Carry((0, -3.5f), (0, 3.5f));
        }
        // Beyond the end the letters move by no more than half of what Progress says. When
        // Progress is exactly 1 they have to be right at the end.
        Assert.InRange(Letters.Transform.Position.Y - start, height, height + (Box.Progress - 1) * height / 2);
        _page.Release();
        _page.Play(3);
        Assert.Equal(1, Box.Progress);

        new Driver().Wheel(_page.OnScreen(default), 1);
        _page.Play(1.5f);
        // One notch of the wheel turns the text back by 3 units.
        Assert.Equal(3, (1 - Box.Progress) * height, 0.1f);
        new Driver().Wheel(_page.OnScreen(default), 100);
        _page.Play(1.5f);
        // A hundred notches are far more than the text has, and it stops at its beginning.
        Assert.Equal(0, Box.Progress);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_flung_text_glides_for_half_a_second_on_any_computer(bool isSlow)
    {
        Open(Text(1, string.Concat(Enumerable.Repeat(Verse, 30)), ("size", new Vector2(300, 200))));
        _page!.Press((0, -2));
        _page.Move((0, 2), seconds: 0.1f);
        _page.Release();
        var before = Box.Progress;
        Play(0.7f);
        var after = Box.Progress;
        // The finger went 4 units in a tenth of a second. The glide must have the same range with
        // long and short frames, which it would not if it were reckoned by frames.
        Assert.InRange((after - before) * Box.Overflow, 7, 11);
        Play(0.5f);
        // After 0.7 seconds the glide is over, so more time must not change anything.
        Assert.Equal(after, Box.Progress);

        void Play(float seconds) => (isSlow ? (Action<float>)_page.PlaySlowly : _page.Play)(seconds);
    }

    [Theory]
    [InlineData(12, true)]
    [InlineData(1, false)]
    public void A_bar_with_a_thumb_scrolls_what_is_too_long(int verses, bool isShown)
    {
        Open(Text(1, string.Concat(Enumerable.Repeat(Verse, verses)), ("size", new Vector2(300, 200)))
            .AddValue("nodes", new List<object?> { Bar(2) }));
        // A single verse fits into the box, and a bar with nothing to scroll is hidden.
        Assert.Equal(isShown, Get(2).SceneObject.ActiveInTree);
        if (!isShown)
            return;
        _page!.IsAt(3, 5, 3);
        _page.Carry((5, 3), (5, 2));
        var before = Box.Progress;
        _page.Move((5, 0));
        // The thumb travels 6 units for the whole text, so 2 units of finger are a third of it.
        // The pull is measured from after its first unit, when the thumb already follows.
        Assert.Equal(before + 2 / 6f, Box.Progress, 0.01f);
        _page.IsAt(3, 5, 3 - Box.Progress * 6);
        _page.Release();

        Box.SetProgress(1);
        _page.IsAt(3, 5, -3);
        new Driver().Wheel(_page.OnScreen((5, -3)), 1);
        _page.Play(1);
        // Over the bar the wheel moves the text by the same 3 units as over the text itself.
        Assert.Equal(3, (1 - Box.Progress) * Box.Overflow, 0.1f);
    }

    /// <summary>
    /// The first case pulls the text itself, from -2 to 2, and the second the thumb at x 5, from 3
    /// to 1.
    /// </summary>
    [Theory]
    [InlineData(0, 2)]
    [InlineData(5, 1)]
    public void It_can_be_pulled_again_after_a_finger_that_lifts_while_pointers_are_off(float x, float to)
    {
        Open(Text(1, string.Concat(Enumerable.Repeat(Verse, 12)), ("size", new Vector2(300, 200)))
            .AddValue("nodes", new List<object?> { Bar(2) }));
        var from = x == 0 ? -2 : 3;
        _page!.Carry((x, from), (x, to));
        Pointers.Enabled = false;
        _page.Release();
        Pointers.Enabled = true;
        _page.Play(2);
        var before = Box.Progress;
        // The text must have stopped between its ends, or the second pull would have no room to
        // show anything.
        Assert.InRange(before, 0.05f, 0.9f);

        // The text can be taken at the same place again, but the thumb has moved: at a third of
        // the way it is at 3 - 2 = 1. The second pull is as long as the first.
        from = x == 0 ? -2 : (int)MathF.Round(3 - before * 6);
        _page.Carry((x, from), (x, from + to - (x == 0 ? -2 : 3)));
        Assert.True(Box.Progress > before + 0.05f);
    }

    [Fact]
    public void What_has_moved_the_text_is_over_once_it_expands()
    {
        // The expanded box is as large as the collapsed one, so Progress means the same before and
        // after.
        Open(Text(1, string.Concat(Enumerable.Repeat(Verse, 12)),
            ("size", new Vector2(300, 200)), ("expand_size", new Vector2(300, 200)), ("expand_speed", 0.2f)));
        new Driver().Wheel(_page!.OnScreen(default), -2);
        // Read before any time has passed, while the wheel's two notches are still to be carried
        // out. Expanding drops them.
        var before = Box.Progress;
        Box.IsExpanded = true;
        _page.Play(2);
        Assert.True(Box.IsExpanded);
        Assert.Equal(before, Box.Progress);
    }

    [Fact]
    public void It_expands_and_shows_what_belongs_to_the_larger_box()
    {
        OpenWith(
            [Node(4), Button(5, "UI_TEXT_EXPAND", x: 2, isForLarge: false), Button(6, "UI_TEXT_COLLAPSE", x: 4, isForLarge: true)],
            Action(20, "UITextState",
                "Start>99.start Expanded>99.expanded Collapsing>99.fades Collapsed>99.collapsed Complete>99.complete",
                ("object", 1)));
        Assert.Equal("start", _page!.Heard);
        // Node 4 does not say which box it belongs to and is treated like 5, as part of the small
        // one.
        Assert.Equal("4 5", Shown());
        Assert.Equal(-150 * Pixel, Letters.Transform.Position.X, 0.02f);

        _page.Tap((2, 0));
        _page.Play(0.2f);
        // Asked to collapse in the midst of expanding, the box pays no heed and goes on to its
        // end, as "complete" and node 6 show below.
        Box.IsExpanded = false;
        _page.Play(0.15f);
        Assert.Equal("expanded", _page.Heard);
        Assert.InRange(Get(1).Opacity, 0.01f, 0.99f);
        _page.Play(0.5f);
        Assert.Equal("complete", _page.Heard);
        Assert.Equal("6", Shown());
        // The larger box starts at its own expand position, 200, and is not centered on the node
        // like the small one.
        Assert.Equal(200 * Pixel, Letters.Transform.Position.X, 0.02f);

        _page.Tap((4, 0));
        _page.Play(0.1f);
        // Collapsing reports its beginning at once, and the other two events when it has gone
        // further.
        Assert.Equal("fades", _page.Heard);
        _page.Play(1);
        Assert.Equal("collapsed complete", _page.Heard);
        Assert.Equal("4 5", Shown());

        string Shown() => string.Join(' ', Get(1).children.OfType<Node>().Where(child => child.Visible).Select(child => child.id));
    }

    [Fact]
    public void Its_letters_grow_and_shrink_in_steps_up_to_their_limits()
    {
        OpenWith([Button(5, "UI_TEXT_FONT_P", x: -2, isForLarge: false), Button(6, "UI_TEXT_FONT_M", x: 2, isForLarge: false)]);
        var sizes = new List<float> { Letters.FontSize };
        // The button at -2 enlarges and the one at 2 reduces. Steps of 4 are cut at 30 and 20, and
        // the way back counts from the limit: 30, 26, 22, then 20.
        foreach (var x in (int[])[-2, -2, -2, 2, 2, 2, 2])
        {
            _page!.Tap((x, 0));
            sizes.Add(Letters.FontSize);
        }
        Assert.Equal([24, 28, 30, 30, 26, 22, 20, 20], sizes);

        Box.IsExpanded = true;
        _page!.Play(1);
        Box.IsExpanded = false;
        _page.Play(1);
        // Expanding and collapsing bring back the size the text had at first.
        Assert.Equal(24, Letters.FontSize);
    }

    [Fact]
    public void A_touch_of_the_HUD_collapses_it_even_over_the_box()
    {
        var camera = new Table { ["camera"] = new Table() };
        _page = new TouchedPage(new Table
        {
            ["scenes"] = new List<object?>
            {
                Page([Node(90, ("position", new Vector3(0, 0, -20)), ("components", camera)), Large(1, [])]),
                new Table
                {
                    ["type"] = "hud",
                    ["nodes"] = new List<object?>
                    {
                        Node(91, ("position", new Vector3(0, 0, -20)), ("components", new Table { ["camera"] = new Table() })),
                        Button(7, "", x: 9, isForLarge: false),
                    },
                },
            },
        });
        var hud = _page.Book.Project.scenes[1];
        // The test readies and switches on the HUD scene itself, so that its button can be touched
        // beside the page.
        hud.PreparePlaying();
        hud.SceneObject.Active = true;
        Box.IsExpanded = true;
        _page.Play(1);

        // The expanded box reaches from 200 to 600 pixels, about 8.2 to 24.6 units, so both taps
        // are over it. Only the second also meets the button of the HUD, at 8.5 to 9.5.
        _page.Tap((14, 0));
        _page.Play(1);
        Assert.True(Box.IsExpanded);
        _page.Tap((9, 0));
        _page.Play(1);
        Assert.False(Box.IsExpanded);
    }

    [Fact]
    public void A_high_picture_is_pulled_through_its_window()
    {
        Open(Node(1, ("components", new Table
        {
            ["scroll"] = new Table { ["width"] = 8f, ["height"] = 10f, ["height_scale"] = 3f },
        }), ("nodes", new List<object?> { Bar(2) })));
        var scroll = (ScrollComponent)Get(1).meshComponent!;
        // The picture is 10 * 3 = 30 high in a window of 10, so its middle travels 20 units, from
        // -10 to 10.
        Assert.Equal(-10, Moved());
        Assert.Equal((8, 30), (Vector2)scroll.GetMesh()!.Bounds.Size);

        _page!.Carry((0, -3), (0, -2));
        _page.Move((0, 2));
        // Four units of finger out of 20 make 0.2, less what is spent before the pull takes hold.
        Assert.Equal(0.2f, scroll.Progress, 0.05f);
        _page.IsAt(3, 5, 3 - scroll.Progress * 6, within: 0.1f);
        _page.Release();

        scroll.SetProgress(1.2f);
        _page.Play(1 / 60f);
        // At 1.2 the picture would be 4 units past its end, but only half of that is shown, so it
        // is at 12 at most and then returns to 10.
        Assert.InRange(Moved(), 10.5f, 12);
        _page.Play(2);
        Assert.Equal(10, Moved());

        float Moved() => scroll.MaterialsClone[0].GetNumber("_Scroll");
    }

    private void Open(params Table[] nodes) => _page = new TouchedPage(nodes);

    /// <summary>Text 1, with these in it.</summary>
    private void OpenWith(Table[] inside, params Table[] actions) => _page = new TouchedPage([Large(1, inside)], actions);

    private Node Get(int id) => _page!.Book.Get<Node>(id);

    private static Table Text(int id, string text, params (string Key, object? Value)[] settings)
    {
        var record = new Table { ["content"] = text };
        // Settings come after the text, so a test can replace the content with a table of
        // languages.
        foreach (var (key, value) in settings)
            record[key] = value;
        return Node(id, ("components", new Table { ["ui_text"] = record }));
    }

    /// <summary>Around its node when it is collapsed, and to the right of it when it is expanded.</summary>
    private static Table Large(int id, Table[] inside) => Text(id, Verse,
            ("size", new Vector2(300, 200)), ("expand_size", new Vector2(400, 200)), ("expand_position", new Vector2(200, -100)),
            ("expand_speed", 0.5f), ("font_size_min", 20), ("font_size_max", 30), ("font_size_step", 4))
        .AddValue("nodes", inside.ToList<object?>());

    private static Table Button(int id, string type, float x, bool isForLarge)
    {
        var look = new Table
        {
            ["materials"] = new List<object?>(),
            ["vertices"] = new Vector3[] { (-0.5f, -0.5f, 0), (0.5f, -0.5f, 0), (0.5f, 0.5f, 0), (-0.5f, 0.5f, 0) },
            ["indices"] = new List<object?> { new[] { 0, 1, 2, 0, 2, 3 } },
        };
        // The flag says in which state of the text box the button is shown.
        return Node(id, ("position", new Vector3(x, 0, 0)), ("ui_text_expanded", isForLarge),
            ("components", new Table { ["button"] = new Table { ["ui_type"] = type, ["normal"] = look } }));
    }

    /// <summary>A bar at x 5 on which the thumb, with the next number, goes from 3 to -3.</summary>
    private static Table Bar(int id) => Node(id, ("position", new Vector3(5, 0, 0)),
        ("components", new Table { ["scroll"] = new Table { ["type"] = "UIScrollPanel", ["width"] = 0.5f, ["height"] = 6f } }),
        ("nodes", new List<object?>
        {
            Node(id + 1, ("components", new Table
            {
                ["scroll"] = new Table { ["type"] = "UIScrollButton", ["width"] = 1f, ["height"] = 1f },
                ["scroll_button"] = new Table(),
            })),
        }));
}
