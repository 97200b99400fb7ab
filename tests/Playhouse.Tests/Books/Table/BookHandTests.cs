using Playhouse.Books;
using static Playhouse.Tests.Books.BookOnTable;
using static Playhouse.Tests.Books.TinyBook;

namespace Playhouse.Tests.Books;

public sealed class BookHandTests : IDisposable
{
    private const float Edge = 30;

    private readonly BookOnTable _table = new();

    private float Volume => _table.Player.audioMixer.TryGetParameter("sceneVolume", out var volume) ? volume : 1;

    public void Dispose() => _table.Dispose();

    [Theory]
    [InlineData("read_page read_page scene3d scene3d read_page", "0 0.25 0.5 0.5 1")]
    [InlineData("read_page read_page read_page read_page", "0.625 0.75 0.875 1")]
    [InlineData("scene3d", "0.5")]
    public void It_is_open_at_its_page(string pages, string progress)
    {
        _table.Begin(pages);
        Assert.Equal(progress, string.Join(' ', _table.Book.pagesProgress.Select(share => FormattableString.Invariant($"{share}"))));
        Assert.Equal(_table.Book.pagesProgress[0], _table.Book.cover.bookProgress);
    }

    [Theory]
    [InlineData(Edge, 0, 2)]
    [InlineData(Edge, 8, 1)]
    [InlineData(-Edge, 0, 0)]
    [InlineData(-Edge, -8, 1)]
    [InlineData(11, -Edge, 1)]
    [InlineData(Edge, 50, 1)]
    public void A_page_that_is_let_go_turns_to_its_nearer_end(float from, float to, int page)
    {
        _table.Begin("read_page read_page read_page", at: 1);
        _table.Carry(from, to);
        _table.Driver.Play(0.3f);
        _table.Driver.Release();
        _table.Rest();
        Assert.Equal((page, 0, 0), (_table.Page, _table.Book.cover.progress, Volume));
        Assert.Equal(_table.Book.pagesProgress[page], _table.Book.cover.bookProgress);
    }

    [Fact]
    public void A_flick_turns_a_page_however_far_it_has_come()
    {
        _table.Begin("read_page read_page");
        _table.Carry(Edge, 20, seconds: 0.1f);
        Assert.InRange(_table.Book.cover.pagesProgress, 0.1f, 0.4f);
        _table.Driver.Release();
        _table.Rest();
        Assert.Equal(1, _table.Page);
    }

    [Fact]
    public void A_flick_that_a_slow_computer_sees_only_at_its_end_turns_a_page_too()
    {
        _table.Begin("read_page read_page");
        _table.Driver.Press(_table.At(Edge));
        _table.Driver.Enqueue(new(PointerInputKind.Move, 0, _table.At(-5)));
        _table.Driver.Enqueue(new(PointerInputKind.Up, 0, _table.At(-5)));
        _table.Driver.Frame();
        _table.Rest();
        Assert.Equal(1, _table.Page);
    }

    [Fact]
    public void A_tap_that_is_seen_to_slip_only_as_it_ends_presses_the_button_below()
    {
        _table.Begin(0, Spread("read_page", Button(80, x: 730, y: 530, target: 3)), Spread(), Spread());
        var button = _table.At(17, -12.4f);
        _table.Driver.Press(button);
        _table.Driver.Enqueue(new(PointerInputKind.Up, 0, button - new Vector2(20, 0)));
        _table.Driver.Frame();
        _table.Rest();
        Assert.Equal(2, _table.Page);
    }

    [Theory]
    [InlineData("read_page read_page", 0, -Edge, 1)]
    [InlineData("read_page read_page", 1, Edge, -1)]
    [InlineData("read_page", 0, -Edge, 1)]
    [InlineData("read_page", 0, Edge, -1)]
    public void Where_no_page_is_left_the_cover_shuts_and_opens_again(string pages, int page, float side, float shut)
    {
        _table.Begin(pages, page);
        _table.Drag(side, -side);
        Assert.Equal((shut, -40), (_table.Book.cover.progress, Volume));

        // Not from the empty side, nor by a little.
        _table.Drag(side, -side);
        _table.Drag(-side, -side / 2);
        Assert.Equal((shut, -40), (_table.Book.cover.progress, Volume));

        _table.Drag(-side, side / 2);
        Assert.Equal((0, 0, page), (_table.Book.cover.progress, Volume, _table.Page));
    }

    [Fact]
    public void A_shut_book_opens_at_the_page_that_is_chosen_even_its_own()
    {
        _table.Begin("read_page read_page", at: 1);
        foreach (var page in (int[])[1, 0])
        {
            _table.Drag(Edge, -Edge);
            _table.Player.SwitchToPage(page);
            _table.Rest();
            Assert.Equal((page, 0, 0), (_table.Page, _table.Book.cover.progress, Volume));
        }
    }

    [Theory]
    [InlineData(1, 15, 0.1f, 0)]
    [InlineData(-1, -15, 0.1f, 0)]
    [InlineData(1, 3, 0.1f, 0)]
    [InlineData(1, 15, 0.7f, 1)]
    [InlineData(1, 44, 0.1f, 1)]
    [InlineData(1, -15, 0.1f, 1)]
    public void A_shut_book_falls_open_when_its_cover_is_tapped(int shut, float x, float seconds, float progress)
    {
        _table.Begin("read_page");
        _table.Drag(-shut * Edge, shut * Edge);
        Tap(x, seconds);
        _table.Driver.Play(0.2f);
        // Once more, as children do.
        Tap(x, seconds);
        _table.Rest();
        Assert.Equal((progress, progress * -40), (_table.Book.cover.progress, Volume));
    }

    [Fact]
    public void A_tap_on_a_shut_cover_reaches_nothing_below()
    {
        var zone = TouchedPage.Zone(5, 20, 20);
        (zone["position"], zone["rotation"]) = (new Vector3(15, 5, 0), new Vector3(90, 0, 0));
        var page = Spread("read_page", zone);
        page["actions"] = new List<object?>
        {
            Action(1, "TapTween", "Start>99.tapped", ("objects", new[] { 5 }), ("autostart", true)),
            Action(2, "ScreenTap", "MouseDown>99.down", ("autostart", true)),
        };
        _table.Begin(0, page);
        _table.Drag(-Edge, Edge);
        Assert.Equal("down", _table.Open.Heard);
        foreach (var heard in (string[])["", "down tapped"])
        {
            Tap(15, 0.1f);
            _table.Rest();
            Assert.Equal((heard, 0), (_table.Open.Heard, _table.Book.cover.progress));
        }
    }

    [Fact]
    public void The_arrows_open_a_shut_book_where_it_was_shut()
    {
        _table.Begin("read_page read_page");
        _table.Drag(-Edge, Edge);
        _table.Player.NextPage();
        _table.Rest();
        Assert.Equal((0, 0), (_table.Page, _table.Book.cover.progress));

        _table.Player.NextPage();
        _table.Rest();
        _table.Drag(Edge, -Edge);
        Assert.Equal((1, -1), (_table.Page, _table.Book.cover.progress));
        _table.Player.PreviousPage();
        _table.Rest();
        Assert.Equal((1, 0), (_table.Page, _table.Book.cover.progress));
    }

    [Fact]
    public void A_shut_book_stays_silent_when_something_has_closed_over_it()
    {
        _table.Begin(0, Spread(), new Table { ["type"] = "popup", ["popup"] = "custom" });
        _table.Drag(-Edge, Edge);
        _table.Player.ShowPopup(_table.Player.project.scenes[1]);
        _table.Rest();
        _table.Player.HidePopup();
        _table.Rest();
        _table.Driver.Play(1);
        Assert.Equal((1, -40), (_table.Book.cover.progress, Volume));
    }

    [Fact]
    public void A_finger_that_came_down_on_something_over_the_page_turns_none()
    {
        _table.Begin(0, Spread(), Spread(), new Table { ["type"] = "popup", ["popup"] = "custom" });
        _table.Player.ShowPopup(_table.Player.project.scenes[2]);
        _table.Rest();
        _table.Driver.Press(_table.At(Edge));
        _table.Player.HidePopup();
        _table.Rest();
        _table.Driver.Move(_table.At(-Edge));
        _table.Driver.Release();
        _table.Rest();
        Assert.Equal(0, _table.Page);
    }

    [Fact]
    public void Fingers_turn_nothing_when_no_scene_is_shown()
    {
        _table.Begin("read_page read_page");
        _table.Player.UnloadScene(static () => { });
        _table.Rest();
        _table.Drag(Edge, -Edge);
        Assert.Equal((-1, 0), (_table.Page, _table.Book.cover.progress));
        Assert.Empty(_table.Open.Host.Entries);
    }

    [Fact]
    public void After_many_turns_that_came_to_nothing_one_arrives_and_leaves_only_its_own_pictures()
    {
        _table.Begin("read_page read_page read_page", at: 1);
        for (var i = 0; i < 20; i++)
        {
            var side = i % 3 == 0 ? -Edge : Edge;
            // Some are let go before their pictures have come.
            _table.Carry(side, side * 0.6f, seconds: i % 2 == 0 ? 0.05f : 0.3f);
            if (i % 5 == 0)
                _table.Open.Host.Host.Focus(false);
            _table.Driver.Move(_table.At(side));
            _table.Driver.Release();
            _table.Rest();
            Assert.Equal((1, 0, false), (_table.Page, Volume, _table.Book.flipping));
        }
        _table.Drag(Edge, -Edge);
        Assert.Equal((2, 0), (_table.Page, Volume));
        Assert.Equal([0, 0, 1], Enumerable.Range(0, 3).Select(page => _table.Open.Assets.resources[$"page-{page}"].referenceCount));
    }

    [Fact]
    public void A_second_finger_neither_helps_nor_hinders()
    {
        _table.Begin("read_page read_page read_page", at: 1);
        _table.Carry(Edge, 10);
        _table.Driver.Carry(_table.At(-Edge), _table.At(Edge), finger: 1);
        var turned = _table.Book.cover.pagesProgress;
        _table.Driver.Release(1);
        Assert.Equal(turned, _table.Book.cover.pagesProgress);
        _table.Driver.Move(_table.At(-Edge));
        _table.Driver.Release();
        _table.Rest();
        Assert.Equal(2, _table.Page);
    }

    [Fact]
    public void A_book_that_is_closed_in_the_middle_of_a_turn_opens_again()
    {
        _table.Begin("read_page read_page");
        _table.Carry(Edge, 10);
        _table.Open.Close();
        _table.Begin("read_page read_page");
        Assert.Equal((0, 0, false), (_table.Page, Volume, _table.Player.IsChanging));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_page_that_leads_on_as_it_comes_does_so_however_it_is_turned(bool isByHand)
    {
        var page = Spread();
        page["actions"] = new List<object?>
        {
            Action(1, "SceneAction", "Start>2.Start", ("scene", 2)),
            Action(2, "ChangeScene", "", ("scene", 4)),
        };
        _table.Begin(0, Spread(), page, Spread(), Spread());
        if (isByHand)
            _table.Drag(Edge, -Edge);
        else
            _table.Player.NextPage();
        _table.Rest();
        _table.Rest();
        Assert.Equal(3, _table.Page);
    }

    [Fact]
    public void The_page_comes_in_the_language_that_was_chosen_before()
    {
        _table.Open.Folder.Locales = ["default", "de"];
        _table.Begin("read_page read_page");
        ChangeLocaleAction.Locale = "de";
        _table.Drag(Edge, -Edge);
        Assert.Equal(("de", 1, 0), (_table.Player.locale, _table.Page, _table.Book.cover.progress));
    }

    [Fact]
    public void What_is_done_on_the_hud_turns_no_page()
    {
        var look = new Table
        {
            ["vertices"] = new[] { new Vector3(-3, -3, 0), new Vector3(-3, 3, 0), new Vector3(3, 3, 0), new Vector3(3, -3, 0) },
            ["indices"] = new List<object?> { new[] { 0, 1, 2, 2, 3, 0 } },
        };
        var panel = new Table { ["ui_type"] = "PANEL", ["movement"] = new Vector2(-9, 0), ["normal"] = look };
        _table.Begin(0, Spread(), Spread(), Spread("hud",
            Node(90, ("position", new Vector3(0, 0, -20)), ("components", new Table { ["camera"] = new Table() })),
            Node(91, ("position", new Vector3(15, 0, 0)), ("components", new Table { ["button"] = panel }))));
        var on = _table.Player.project.hudScene!.sceneCamera!.renderCamera!.ToScreen((15, 0));
        _table.Driver.Drag(on, on - new Vector2(900, 0), seconds: 0.3f);
        _table.Rest();
        Assert.Equal(0, _table.Page);
        _table.Drag(Edge, -Edge);
        Assert.Equal(1, _table.Page);
    }

    [Theory]
    [InlineData(-29, 22, 0.1f, 1)]
    [InlineData(17, -12.4f, 0.1f, 2)]
    [InlineData(17, -12.4f, 0.7f, 0)]
    [InlineData(17, 12.4f, 0.1f, 0)]
    public void Buttons_are_felt_through_the_page_on_which_they_are_printed(float x, float z, float seconds, int page)
    {
        _table.Begin(0,
            Spread("read_page", Button(80, x: 20, y: 10, target: 2), Button(81, x: 730, y: 530, target: 3)),
            Spread(), Spread());
        _table.Driver.Press(_table.At(x, z));
        _table.Driver.Play(seconds);
        _table.Driver.Release();
        _table.Rest();
        Assert.Equal(page, _table.Page);
    }

    [Fact]
    public void A_page_without_a_camera_of_its_own_feels_where_a_finger_goes()
    {
        var page = Spread("read_page", TouchedPage.Thing(5));
        page["actions"] = new List<object?>
        {
            Action(1, "ScreenTap", "MouseDown>2.Return MouseMove>2.Update MouseDown>99.down MouseMove>99.move MouseUp>99.up",
                ("autostart", true)),
            Action(2, "Instantiate", "", ("object", 5), ("autostart", true)),
        };
        _table.Begin(0, page);
        _table.Driver.Press(_table.At(3));
        _table.Driver.Move(_table.At(5), seconds: 1 / 60f);
        _table.Driver.Release();
        Assert.Equal("down move up", _table.Open.Heard);
        var copy = Assert.Single(_table.Player.project.Find<InstantiateAction>(2)!.objects);
        Assert.InRange(Vector2.Distance(_table.At(5), _table.Camera.ToScreen(copy.Transform.Position)), 0, 1);
    }

    [Fact]
    public void A_page_that_is_taken_by_a_button_turns_without_its_light()
    {
        _table.Begin(0, Lit(Spread("read_page", Button(80, x: 730, y: 530, target: 2))), Spread());
        _table.Driver.Press(_table.At(17, -12.4f));
        Assert.Equal(1, _table.Player.CurrentScene!.RightPage!.GetNumber("_Active"));
        _table.Driver.Move(_table.At(0, -12.4f));
        SmallServer.PlayUntil(_table.Open.Host, () => _table.Book is { flipping: true, loading: false });
        Assert.Equal(-1, _table.Book.cover.flippingPageMaterialsInstance[1]!.GetNumber("_Active"));
    }

    [Fact]
    public void A_button_that_leads_away_leaves_its_light_on_no_page()
    {
        _table.Begin(0, Lit(Spread("read_page", Button(80, x: 730, y: 530, target: 2))), Lit(Spread()));
        var page = _table.Player.CurrentScene!;
        _table.Driver.Press(_table.At(17, -12.4f));
        _table.Driver.Release();
        Assert.Equal(1, page.RightPage!.GetNumber("_Active"));
        while (!_table.Book.flipping)
            _table.Driver.Play(0.02f);
        Assert.Equal(-1, _table.Book.cover.flippingPageMaterialsInstance[1]!.GetNumber("_Active"));
        Assert.Equal((-1, -1), (page.RightPage.GetNumber("_Active"), _table.Book.cover.pagesMaterialsInstance[2].GetNumber("_Active")));
    }

    private static Table Lit(Table page)
    {
        page["text"] = page["karaoke"] = page["active"] = "page-0";
        return page;
    }

    private void Tap(float x, float seconds)
    {
        _table.Driver.Press(_table.At(x));
        _table.Driver.Play(seconds);
        _table.Driver.Release();
    }

    private static Table Button(int id, float x, float y, int target) => Node(id,
        ("position", new Vector3(x, y, 0)), ("scale", new Vector3(90, 90, 1)),
        ("components", new Table { ["button"] = new Table { ["ui_type"] = "CONTENTS", ["target_scene"] = target } }));
}
