/*
 * Checks the actions that deal with the book and the app around a page: changes of scene and
 * language, tooltips, components, volume, screenshots and the direction of a node. Each test
 * builds a small book, calls actions by "id.Entry", lets the host play for some time and compares
 * book.Heard, which collects the words sent to 99. Reading Heard also empties it, so each
 * comparison covers only what came since the one before.
 */
using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;
using Scene = Playhouse.Books.Scene;

namespace Playhouse.Tests.Books;

public sealed class AppActionTests
{
    [Theory]
    [InlineData(13, 13)]
    [InlineData(77, 12)]
    public void A_change_of_scene_waits_for_the_one_that_is_on_its_way(int scene, int expected)
    {
        // Scene 13 is reached by its id. No scene has the id 77, and the reader gets to 12, the
        // one that follows the first.
        using var book = new TinyBook(Page([], Action(1, "ChangeScene", "", ("scene", scene))), Numbered(12), Numbered(13));
        var first = book.Player.CurrentScene;
        // Setting the flag by hand plays the part of a change under way. The action must neither
        // act during that second nor be lost: it goes ahead once the flag falls, and leaves it
        // lowered when done.
        book.Player.loading = true;
        book.Call("1.Start");
        book.Host.Play(1);
        Assert.Same(first, book.Player.CurrentScene);
        book.Player.loading = false;
        book.Host.Play(3);
        Assert.Equal(expected, book.Player.CurrentScene!.id);
        Assert.False(book.Player.loading);
    }

    [Fact]
    public void A_page_that_the_reader_is_leaving_turns_no_further_one()
    {
        using var book = new TinyBook(Page([], Action(1, "ChangeScene")), Numbered(12), Numbered(13));
        // The turn to 12 is under way when the action asks for a next page. Were the request kept
        // for later, the book would end at 13.
        book.Player.NextPage();
        book.Call("1.Start");
        book.Host.Play(5);
        Assert.Equal(12, book.Player.CurrentScene!.id);
    }

    [Fact]
    public void A_scene_begins_anew()
    {
        using var book = new TinyBook(Page([], Action(1, "ResetScene"), Action(2, "Counter", "Start>99.start", ("autostart", true))));
        book.Call("1.Start 2.Start");
        book.Host.Play(3);
        // The first start comes from autostart, the second from the call, and the third from
        // autostart after the reset. The reset comes after the call and clears the counter, so its
        // value is 1 and not 3.
        Assert.Equal("start start start", book.Heard);
        Assert.Equal(1, book.Get<CounterAction>(2).Value);
    }

    [Fact]
    public void A_tooltip_completes_after_its_time_and_gives_way_to_another()
    {
        using var book = new TinyBook(Page(
            [],
            Action(1, "ToolTip", "Start>99.start Complete>99.end Stop>99.stop", ("text", "Tap me"), ("time", 1f)),
            Action(2, "ToolTip", "Complete>99.other", ("text", "No, me"), ("time", 1f))));
        // The book has no hint of its own here, so the test builds a panel with a text and a
        // border and hands it to the player's HUD before any tooltip starts.
        var text = new Label();
        var panel = book.Host.Root.Add("HUD", new Canvas())
            .Add("Hint", LayoutRect.At(Alignment.Top, size: (1000, 300)), new UiGroup());
        book.Player.hud.hint = panel.Add(new Hint { text = text, border = panel.Add("Border") });
        panel.Add("Text", text);

        book.Call("1.Start 1.Start");
        Assert.Equal("Tap me", text.Text);
        book.Host.Play(1.1f);
        // Two starts lead to a single end, because the second start takes the place of the first
        // one's wait.
        Assert.Equal("start start end", book.Heard);
        book.Host.Play(1);
        book.Call("1.Start 2.Start");
        Assert.Equal("No, me", text.Text);
        book.Host.Play(1.1f);
        // The first tooltip was replaced before its second was over, so its "end" must not be
        // heard, and neither must its "stop".
        Assert.Equal("start other", book.Heard);
        book.Call("2.Stop 1.Stop");
        Assert.False(panel.Active);
    }

    /// <summary>
    /// An action without a scene answers to each scene tried here, one with a scene only to its
    /// own. Starting the actions fires nothing by itself, or the words would be heard twice.
    /// </summary>
    [Theory]
    [InlineData(12, "any this")]
    [InlineData(13, "any")]
    public void Scenes_announce_themselves(int id, string expected)
    {
        using var book = new TinyBook(
            Page([], Action(1, "SceneAction", "Start>99.any"), Action(2, "SceneAction", "Start>99.this", ("scene", 12))),
            Numbered(12),
            Numbered(13));
        book.Call("1.Start 2.Start");
        foreach (var action in book.Player.CurrentScene!.allSceneActions.OfType<SceneAction>())
            action.OnSceneChange(book.Get<Scene>(id));
        Assert.Equal(expected, book.Heard);
    }

    [Fact]
    public void The_next_language_is_forgotten_when_its_scene_begins_anew()
    {
        using var book = new TinyBook(Page([], Action(1, "ChangeLanguage", "Start>99.start Complete>99.end", ("locale", "de"))));
        book.Call("1.Start");
        Assert.Equal("start end", book.Heard);
        Assert.Equal("de", ChangeLocaleAction.Locale);
        // Locale is static and would outlive the book, so showing the scene has to clear it.
        book.Show(book.Player.CurrentScene!);
        Assert.Null(ChangeLocaleAction.Locale);
    }

    [Fact]
    public void A_node_tells_in_which_direction_it_has_gone()
    {
        using var book = new TinyBook(Page(
            [Node(5)],
            Action(1, "CheckDirection", "Left>99.left Right>99.right Up>99.up Down>99.down None>99.none Start>99.start", ("object", 5))));
        // Each start compares the node's place with that at the start before. The first has
        // nothing to compare with and is silent. From (0, 0) to (3, -2) is right and down, the
        // same place again is none, and from there to (3, 0) is only up.
        foreach (var (place, expected) in ((Vector3, string)[])
            [((0, 0), ""), ((3, -2), "right down start"), ((3, -2), "none start"), ((3, 0), "up start")])
        {
            book.Get<Node>(5).Transform.Position = place;
            book.Call("1.Start");
            Assert.Equal(expected, book.Heard);
        }
        // Stop forgets the remembered place, so the next start is as silent as the very first.
        book.Call("1.Stop 1.Start");
        Assert.Equal("", book.Heard);
    }

    /// <summary>
    /// The entry starts the timer first and then the exit, so "end" comes before the timer's second
    /// has passed. The timer still says "late" afterwards, unless stop_on_complete ends the inner
    /// actions together with the component.
    /// </summary>
    [Theory]
    [InlineData(false, "begun end late")]
    [InlineData(true, "begun end")]
    public void A_component_begins_at_its_entry_and_completes_at_its_exit(bool stopsOnComplete, string expected)
    {
        using var book = new TinyBook(Page([], Action(1, "Component", "Start>99.begun Complete>99.end",
            ("stop_on_complete", stopsOnComplete),
            ("actions", new List<object?>
            {
                Action(2, "ComponentIn", "Start>4.Start Start>3.Start"),
                Action(3, "ComponentOut"),
                Action(4, "Timer", "Complete>99.late", ("time", 1)),
            }))));
        book.Call("1.Start");
        book.Host.Play(1.5f);
        Assert.Equal(expected, book.Heard);
    }

    [Fact]
    public void A_sound_grows_softer_over_time()
    {
        using var book = new TinyBook(Page(
            [],
            Action(1, "Volume", "Start>99.start Complete>99.end", ("action", 2), ("volume", 0.5f), ("time", 1f)),
            Action(2, "Audio")));
        book.Call("1.Start");
        book.Host.Play(0.5f);
        // Halfway from 1 to 0.5 the volume is about 0.75; the range leaves room for the length of
        // a few frames.
        Assert.InRange(book.Get<AudioAction>(2).Volume, 0.7f, 0.8f);
        book.Host.Play(0.6f);
        Assert.Equal(0.5f, book.Get<AudioAction>(2).Volume);
        Assert.Equal("start end", book.Heard);
    }

    [Fact]
    public void A_picture_of_the_screen_reaches_whoever_opened_the_book()
    {
        using var book = new TinyBook(Page([Node(5)], Action(1, "TakeScreenShot", "Start>99.start Complete>99.end Stop>99.failed")));
        book.Call("1.Start");
        // There is no scene camera yet, so the action starts but reports neither an end nor a
        // failure at this point.
        Assert.Equal("start", book.Heard);

        var pictures = new List<string>();
        book.Player.playerStoreBinding.onScreenshot = pictures.Add;
        book.Player.CurrentScene!.sceneCamera = new CameraComponent { renderCamera = book.Host.Root.Add("Camera").Add(new Camera()) };
        book.Call("1.Start 1.Start");
        // The picture needs real time and not only played frames, so each round sleeps as well.
        // After 200 rounds, about two seconds, the loop gives up and the asserts below fail.
        for (var frame = 0; frame < 200 && pictures.Count == 0; frame++)
        {
            Thread.Sleep(10);
            book.Host.Frame();
        }
        // Two starts in a row give one picture and one end; Single would also fail if a second
        // picture arrived.
        Assert.Equal("start start end", book.Heard);
        Assert.Equal(1920, PictureFile.Read(File.ReadAllBytes(pictures.Single())).Width);
    }

    private static Table Numbered(int id) => new() { ["id"] = id, ["type"] = "scene2d" };
}
