using Playhouse.Books;
using Playhouse.Core;
using Scene = Playhouse.Books.Scene;

namespace Playhouse.Tests.Books;

public sealed class PlayerTests : IDisposable
{
    private readonly OpenBook _book = new();

    private Player Player => _book.Player;

    public void Dispose() => _book.Dispose();

    [Fact]
    public void Impatient_taps_turn_one_page_and_the_ends_of_the_book_hold()
    {
        _book.Open(Page(), Page(), Page());
        Assert.Equal(Scene.Type.MainMenu, Player.CurrentScene!.type);

        for (var i = 0; i < 5; i++)
            Player.NextPage();
        WaitForPage();
        Assert.Equal(0, Player.GetCurrentPageIndex());

        _book.Turn(to: 2);
        Player.NextPage();
        Assert.False(Player.loading);
        Assert.True(Player.IsLastPage());
    }

    [Fact]
    public void A_reader_goes_on_where_the_book_was_left()
    {
        _book.Open(Page(), Page("wood"), Page());
        _book.Turn(to: 2);
        Player.project.scenes[1].isEnabled = false;
        Player.project.UpdatePages();
        _book.Turn(to: 0);
        _book.Turn(to: 1);
        var state = Player.state!;
        Assert.Equal([4, 3], state.GetArray<int>("read-pages")!);
        _book.Close();

        Reopen(state);
        Assert.Equal((4, 2), (Player.CurrentScene!.id, Player.project.pages.Length));
        _book.Close();

        state["current-page-name"] = "wood";
        Reopen(state);
        Assert.Equal(3, Player.CurrentScene!.id);
    }

    [Fact]
    public void The_next_page_comes_in_another_language_and_the_reader_still_reads_alone()
    {
        _book.Folder.Locales = ["default", "de"];
        var voice = new Table { ["key"] = "english", ["de"] = new Table { ["key"] = "german" } };
        _book.Open(TinyBook.Page([TinyBook.Node(7, ("components", new Table { ["audio"] = voice }))]), Page(locales: "de"));
        Player.readMyself = true;
        Player.audioManager.Set("narration", false);
        Player.audioManager.Set("tips", true);

        ChangeLocaleAction.Locale = "de";
        Player.SwitchToPage(0);
        SmallServer.PlayUntil(_book.Host, () => Player.GetCurrentPageIndex() == 0);
        WaitForPage();

        Assert.Equal(("de", 2), (Player.locale, Player.project.pages.Length));
        Assert.Equal("german", Player.project.Find<Node>(7)!.audioComponent!.GetAudioKey());
        Assert.True(Player.readMyself);
        Assert.True(Player.audioManager.Get("tips"));
        Assert.False(Player.audioManager.Get("narration"));
        Assert.Null(ChangeLocaleAction.Locale);
    }

    [Fact]
    public void When_the_other_language_fails_to_open_the_reader_is_led_out()
    {
        _book.Folder.Locales = ["default", "de"];
        _book.Open(Page());
        var isOut = false;
        Player.playerStoreBinding.onSwitchBackToStore = () => isOut = true;
        File.Delete(Path.Combine(_book.Folder.Path, "out.data"));

        ChangeLocaleAction.Locale = "de";
        Player.SwitchToPage(0);
        SmallServer.PlayUntil(_book.Host, () => isOut);
        _book.Host.Play(1);
        Assert.Null(Scenes.Find("ScreenFade"));
        Assert.False(Player.busy || Player.loading);
    }

    public static TheoryData<string, byte[], RedactorPlayerError> Damaged => new()
    {
        { "empty", [], RedactorPlayerError.FailedToLoad },
        { "cut off", BOR.Encode(new Table { ["scenes"] = new List<object?> { Page() } })[..20], RedactorPlayerError.FailedToLoad },
        { "foreign", [.. "GIF89a, or so"u8], RedactorPlayerError.FailedToLoad },
        { "too new", BOR.Encode(new Table { ["converter_version"] = 3 }), RedactorPlayerError.UnsupportedVersion },
        { "strange", BOR.Encode(new Table { ["converter_version"] = "two" }), RedactorPlayerError.InvalidProject },
        { "without pages", BOR.Encode(new Table { ["scenes"] = new List<object?> { 5, "page" } }), RedactorPlayerError.InvalidProject },
    };

    [Theory]
    [MemberData(nameof(Damaged))]
    public void A_damaged_book_is_told_of_and_the_next_one_opens(string fault, byte[] file, RedactorPlayerError expected)
    {
        using var damaged = new PlayedBookFolder();
        File.WriteAllBytes(Path.Combine(damaged.Path, "out.data"), file);
        RedactorPlayerError? error = null;
        Player.Load("damaged", damaged.Path, () => Assert.Fail($"A book that is {fault} opened"), e => error = e);
        SmallServer.PlayUntil(_book.Host, () => error != null);
        Assert.Equal(expected, error);
        Assert.Contains(_book.Host.Entries, entry => entry.Level == LogLevel.Warning && entry.Text.Contains(damaged.Path));
        Assert.False(Player.busy || Player.loading);

        _book.Open(Page());
        _book.Turn(to: 0);
    }

    [Fact]
    public void A_broken_record_costs_its_own_thing_alone()
    {
        _book.Open(TinyBook.Page(
            [
                TinyBook.Node(10, ("position", "far")), "nonsense", new Table { ["name"] = "stray", ["id"] = "ten" },
                TinyBook.Node(11, ("components", new Table
                {
                    ["mesh"] = new Table { ["indices"] = 7, ["vertices"] = 7 },
                    ["wings"] = new Table(),
                })),
            ],
            TinyBook.Action(20, "Fly"), TinyBook.Action(21, "Timer", "Start>99.begun", ("autostart", true), ("time", "soon"))));
        _book.Turn(to: 0);
        Assert.Equal("begun", _book.Heard);
        Assert.Contains(_book.Host.Errors, error => error.StartsWith("Unknown component: wings"));
        Assert.Contains(_book.Host.Errors, error => error.StartsWith("Action not found: "));
        Assert.NotNull(Player.project.Find<Node>(11));
        Assert.NotNull(Scenes.Find("stray"));
    }

    [Fact]
    public void Closed_in_the_middle_of_a_turn_a_book_falls_silent_and_fires_nothing_more()
    {
        _book.Open(Page(), TinyBook.Page([], TinyBook.Action(20, "Timer", "Complete>99.rang", ("autostart", true), ("time", 1f))));
        _book.Turn(to: 1);
        _book.Host.Play(0.1f);
        Player.PreviousPage();
        _book.Host.Play(0.4f);
        var isClosed = false;
        Player.Unload(() => isClosed = true);
        SmallServer.PlayUntil(_book.Host, () => isClosed);
        _book.Host.Play(1);
        Assert.Equal("", _book.Heard);
        Assert.Empty(_book.Host.Errors);
    }

    [Fact]
    public void The_app_reaches_receivers_of_the_page_before_those_of_the_HUD()
    {
        _book.Open(
            Receivers("hud", (20, "both", "hud"), (21, "hud-only", "hud")),
            Receivers("scene2d", (30, "both", "page")));
        _book.Turn(to: 0);
        Assert.True(Player.CallMethod("both"));
        Assert.True(Player.CallMethod("hud-only"));
        Assert.False(Player.CallMethod("nobody"));
        Assert.Equal("page hud", _book.Heard);
    }

    private static Table Page(string name = "", string? locales = null)
    {
        var page = new Table { ["type"] = "scene2d", ["name"] = name };
        if (locales != null)
            page["locales"] = new List<object?> { locales };
        return page;
    }

    private static Table Receivers(string type, params (int Id, string Method, string Heard)[] receivers) => new()
    {
        ["type"] = type,
        ["actions"] = receivers.Select(r => TinyBook.Action(
            r.Id, "ReceiverMessage", $"Complete>99.{r.Heard}", ("method", r.Method), ("autostart", true))).ToList<object?>(),
    };

    private void Reopen(Table state)
    {
        var isOpen = false;
        Player.Load("tiny", _book.Folder.Path, () => isOpen = true, error => Assert.Fail($"{error}"), state);
        SmallServer.PlayUntil(_book.Host, () => isOpen);
    }

    private void WaitForPage() => SmallServer.PlayUntil(_book.Host, () => Player is { loading: false, busy: false });
}
