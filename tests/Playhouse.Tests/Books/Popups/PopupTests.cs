using Director;
using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

public sealed class PopupTests : IDisposable
{
    private const int Opener = 20;
    private const int PopupId = 3;
    private const int Text = 41;
    private const int Tooltip = 21;
    private const int PageCamera = 40;
    private const int PopupCamera = 50;

    private readonly OpenBook _book = new();

    private Player Player => _book.Player;

    private float SceneVolume => Player.audioMixer.TryGetParameter("sceneVolume", out var decibels) ? decibels : float.NaN;

    private bool IsTextSeen => Player.project.Find<Node>(Text)!.meshComponent!.VisibleInHierarchy;

    public void Dispose() => _book.Dispose();

    [Theory]
    [InlineData("won", "begun won closed")]
    [InlineData("given up", "begun given-up closed")]
    [InlineData("back", "begun given-up closed")]
    public void Over_a_page_that_stands_still_a_scene_opens_and_tells_how_it_closed(string end, string heard)
    {
        OpenPopup();
        Assert.Equal((true, true, false), (Player.CurrentScene!.IsPaused, Player.popupCanvas.SceneObject.Active, IsTextSeen));

        End(end);
        Assert.Equal((false, false, true), (Player.CurrentScene.IsPaused, Player.popupCanvas.SceneObject.Active, IsTextSeen));
        Assert.Equal(heard, _book.Heard);
        Assert.False(Player.project.scenes[PopupId - 1].SceneObject.Active);
    }

    [Theory]
    [InlineData("portrait", "landscape", false, 25.777779f, 17.5f, 15.8f)]
    [InlineData("landscape", "portrait", false, 14.5f, 31.11111f, 28.08889f)]
    [InlineData("portrait", "landscape", true, 25.777779f, 14.5f, 0)]
    public void Page_and_popup_each_have_an_orientation_which_the_buttons_around_them_follow(
        string page, string popup, bool isFullscreen, float pageSize, float popupSize, float sizeAroundPopup)
    {
        const int hud = 60;
        const int hudPopup = 61;
        var pages = Pages();
        pages[0]["nodes"] = new List<object?> { Camera(PageCamera, page) };
        pages[1]["nodes"] = new List<object?> { Camera(PopupCamera, popup) };
        pages[1]["fullscreen"] = isFullscreen;
        Begin([.. pages, Buttons("hud", hud), Buttons("hud_popup", hudPopup)]);
        _book.Host.Play(3);
        Assert.Equal([pageSize, pageSize, popupSize, sizeAroundPopup], SizesOf(PageCamera, hud, PopupCamera, hudPopup));

        End("given up");
        _book.Host.Play(1);
        Assert.Equal([pageSize, pageSize], SizesOf(PageCamera, hud));

        static Table Buttons(string type, int camera) =>
            new() { ["type"] = type, ["nodes"] = new List<object?> { Camera(camera) } };
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(0, true)]
    [InlineData(0.3f, false)]
    [InlineData(3, false)]
    public void A_tooltip_of_the_page_waits_out_of_sight_until_the_popup_closes(float seconds, bool isFullscreen)
    {
        var pages = Pages();
        pages[1]["fullscreen"] = isFullscreen;
        Begin(pages);
        _book.Host.Play(seconds);
        Player.project.Find<BaseAction>(Tooltip)!.InvokeMethod("Start");
        _book.Host.Play(5);
        Assert.Equal((true, 0), (Player.hud.hint!.SceneObject.Active, Player.hud.hintGroup.Alpha));

        End("given up");
        Assert.Equal((true, 1), (Player.hud.hint.SceneObject.Active, Player.hud.hintGroup.Alpha));
        _book.Host.Play(3);
        Assert.False(Player.hud.hint.SceneObject.Active);
        Assert.Equal("begun given-up closed read", _book.Heard);
    }

    [Fact]
    public void Escape_pressed_twice_closes_it_and_only_later_reaches_whoever_leaves_the_book()
    {
        OpenPopup();
        var driver = new Driver();
        driver.Back();
        foreach (var (seconds, isHeard) in ((float, bool)[])[(0.1f, false), (1, false), (1.1f, true)])
        {
            _book.Host.Play(seconds);
            driver.Back();
            Assert.Equal((isHeard, true), (Touches.BackWentDown, Player.CurrentPopup == null));
        }
    }

    [Fact]
    public void Whoever_presses_Escape_on_and_on_closes_it_and_stays_in_the_book()
    {
        OpenPopup();
        for (var press = 0; press < 6; press++)
        {
            new Driver().Back();
            Assert.False(Touches.BackWentDown);
            _book.Host.Play(0.4f);
        }
        Assert.Null(Player.CurrentPopup);
    }

    [Fact]
    public void Escape_doesnt_leave_the_book_while_a_popup_opens()
    {
        OpenPage();
        while (Player.CurrentPopup == null)
        {
            new Driver().Back();
            Assert.False(Touches.BackWentDown);
        }
    }

    [Fact]
    public void A_game_that_is_won_may_first_be_celebrated()
    {
        OpenPopup(TinyBook.Action(30, "CustomComplete", "Complete>99.feast", ("autostart", true)));
        var game = Player.CurrentPopup!.popup!;
        game.PopupComplete();
        Assert.NotNull(Player.CurrentPopup);
        End("won");
        Assert.Equal("begun feast won closed", _book.Heard);
    }

    [Fact]
    public void Asked_for_once_more_while_it_opens_it_stays_open()
    {
        _book.Open(Pages());
        _book.Turn(to: 0);
        Player.project.Find<BaseAction>(Opener)!.InvokeMethod("Start");
        _book.Host.Play(0.1f);
        Player.project.Find<BaseAction>(Opener)!.InvokeMethod("Start");
        _book.Host.Play(3);
        Assert.Equal("begun begun", _book.Heard);
        Assert.NotNull(Player.CurrentPopup);
    }

    [Fact]
    public void Whatever_lies_open_closes_before_the_page_turns()
    {
        OpenPopup();
        Player.SwitchToPage(1);
        SmallServer.PlayUntil(_book.Host, () => Player.GetCurrentPageIndex() == 1 && !Player.loading);
        Assert.Equal("begun given-up closed", _book.Heard);
        Assert.Null(Player.CurrentPopup);
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(2)]
    public void Closed_below_a_popup_a_book_leaves_nothing_behind(float seconds)
    {
        _book.Open(Pages());
        _book.Turn(to: 0);
        Player.project.Find<BaseAction>(Opener)!.InvokeMethod("Start");
        _book.Host.Play(seconds);
        var isClosed = false;
        Player.Unload(() => isClosed = true);
        SmallServer.PlayUntil(_book.Host, () => isClosed);
        _book.Host.Play(1);
        Assert.Equal((false, 1), (Player.popupCanvas.SceneObject.Active, Player.hud.hintGroup.Alpha));
        Assert.Equal("begun", _book.Heard);
        Assert.Empty(_book.Host.Errors);
    }

    [Fact]
    public void While_its_game_is_played_again_the_page_stays_silent()
    {
        OpenPopup();
        Player.ResetScene();
        SmallServer.PlayUntil(_book.Host, () => !Player.loading);
        _book.Host.Play(1);
        Assert.Equal(-40, SceneVolume);
        End("won");
        _book.Host.Play(1);
        Assert.Equal(0, SceneVolume);
    }

    [Fact]
    public void Nobody_remembers_a_closed_book()
    {
        // The next to be seen.
        _book.Host.Root.Add("Shelf").Add(new Camera { Depth = 9 });
        var project = PlayAndClose();
        _book.Host.Play(0.1f);
        GC.Collect();
        Assert.False(project.IsAlive);
    }

    [Theory]
    [InlineData("pop", "pop")]
    [InlineData("de:plopp default:pop", "plopp")]
    [InlineData("de: default:pop", "pop")]
    [InlineData("en:pop", null)]
    public void Sounds_of_games_have_languages(string record, string? key)
    {
        OpenPopup();
        Player.locale = "de";
        object keys = record;
        if (record.Contains(':'))
        {
            var table = new Table();
            foreach (var entry in record.Split(' '))
                table[entry[..entry.IndexOf(':')]] = entry[(entry.IndexOf(':') + 1)..];
            keys = table;
        }
        Assert.Equal(key, Player.CurrentPopup!.popup!.GetAudioKey(keys));
    }

    [Theory]
    [InlineData("mesh", "Default")]
    [InlineData("glow_mesh", "Glow")]
    [InlineData("particles", "Particles")]
    [InlineData("scroll", "ScrollText")]
    public void What_it_shows_is_cut_off_at_its_window(string kind, string shader)
    {
        var shown = TinyBook.Node(Text, ("components", new Table { [kind] = new Table { ["width"] = 4f, ["height"] = 1f } }));
        var popup = new Table { ["type"] = "popup", ["popup"] = "custom", ["nodes"] = new List<object?> { shown } };
        _book.Open(TinyBook.Page([]), popup);
        Player.project.scenes[^1].InitChildren();
        Assert.Equal($"BookPlayer/{shader}Popup", Player.project.Find<Node>(Text)!.meshComponent!.Materials[0].Shader.Name);
    }

    /// <summary>Apart, or the test itself would hold the book.</summary>
    private WeakReference PlayAndClose()
    {
        OpenPopup();
        End("won");
        Player.project.scenes[^1].transition = Playhouse.Books.Scene.Transition.ScreenFlip;
        _book.Turn(to: 1);
        var project = new WeakReference(Player.project);
        _book.Close();
        return project;
    }

    private static Table[] Pages(params Table[] actions) =>
    [
        TinyBook.Page([Camera(PageCamera), Words()],
            TinyBook.Action(Opener, "Popup", "Start>99.begun Complete>99.won Stop>99.given-up Close>99.closed", ("scene", PopupId)),
            TinyBook.Action(Tooltip, "ToolTip", "Complete>99.read", ("time", 2f))),
        new Table
        {
            ["type"] = "popup",
            ["popup"] = "custom",
            ["nodes"] = new List<object?> { Camera(PopupCamera) },
            ["actions"] = actions.ToList<object?>(),
        },
        TinyBook.Page([]),
    ];

    private static Table Camera(int id, string orientation = "landscape") =>
        TinyBook.Node(id, ("components", new Table { ["camera"] = new Table { ["orientation"] = orientation } }));

    private static Table Words() => TinyBook.Node(Text, ("components", new Table
    {
        ["mesh"] = new Table { ["width"] = 4f, ["height"] = 1f },
        ["karaoke"] = new Table(),
    }));

    /// <summary>0 for a camera that wasn't needed yet.</summary>
    private float[] SizesOf(params int[] cameras) =>
        [.. cameras.Select(id => Player.project.Find<Node>(id)?.cameraComponent!.renderCamera!.Size ?? 0)];

    private void OpenPage(params Table[] actions) => Begin(Pages(actions));

    private void Begin(Table[] pages)
    {
        _book.Open(pages);
        _book.Turn(to: 0);
        Player.project.Find<BaseAction>(Opener)!.InvokeMethod("Start");
    }

    private void OpenPopup(params Table[] actions)
    {
        OpenPage(actions);
        SmallServer.PlayUntil(_book.Host, () => Player is { CurrentPopup: not null, loading: false });
    }

    private void End(string how)
    {
        if (how == "back")
        {
            new Driver().Back();
            _book.Host.Frame();
        }
        else
        {
            Player.HidePopup(null, complete: how == "won");
        }
        SmallServer.PlayUntil(_book.Host, () => Player is { CurrentPopup: null, loading: false });
    }
}
