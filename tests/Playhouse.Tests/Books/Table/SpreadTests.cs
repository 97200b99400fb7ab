/*
 * Plays books that lie on a table, to see how their pages load, show, turn and go. The constructor
 * makes the project a "3d" one, Spread writes a page's record and puts its pictures into the
 * folder, and Open then starts the player, so records and files have to be ready before it. After
 * that a test calls the player and lets WaitUntil play the host until a condition holds. Pictures
 * are looked up in the materials of the page, and held resources in the assets. Watch and IsSeen
 * time the figures that rise and lie down.
 */
using Director;
using Playhouse.Books;
using Playhouse.Core;
using Playhouse.Gameplay;
using static Playhouse.Tests.Books.TinyBook;
using Scene = Playhouse.Books.Scene;

namespace Playhouse.Tests.Books;

/// <summary>The pages of a book that lies on a table.</summary>
public sealed class SpreadTests : IDisposable
{
    /// <summary>
    /// The order counts: the print layers start at index 2, and the held resources are expected in
    /// this order.
    /// </summary>
    private static readonly string[] _pictures = ["left_page", "right_page", "text", "karaoke", "active"];

    private readonly OpenBook _book = new();

    public SpreadTests() => _book.Folder.Project["type"] = "3d";

    private Player Player => _book.Player;

    private Scene Page => Player.CurrentScene!;

    public void Dispose() => _book.Dispose();

    [Fact]
    public void Pages_keep_their_pictures_until_they_have_turned_away()
    {
        _book.Open(Spread("a"), Spread("b"));
        var first = Page;
        Player.NextPage();
        // Near the end of the turn both pages can still be seen, so both need their pictures. The
        // first one may lose its picture only when loading is over.
        WaitUntil(() => Player.flipBook!.cover.pagesProgress > 0.9f);
        Assert.NotNull(Picture(first));
        Assert.NotNull(Picture(Page));
        WaitUntil(() => !Player.loading);
        Assert.Null(Picture(first));
    }

    [Fact]
    public void Nothing_stays_loaded_after_many_turns()
    {
        _book.Open(Spread("a"), Spread("b", "scene3d"), Spread("c", "contents"));
        // The way goes forth and back, skips pages and ends at 1, where the scene is then reset.
        // Each picture of "b" must be held just once, and none of the other pages.
        foreach (var page in (int[])[1, 2, 1, 0, 2, 0, 1])
            _book.Turn(to: page);
        Player.ResetScene();
        WaitUntil(() => !Player.loading);
        var held = _book.Assets.resources.Values.Where(resource => resource.referenceCount > 0);
        Assert.Equal(_pictures.Select(picture => $"b-{picture} 1"), held.Select(resource => $"{resource.key} {resource.referenceCount}"));
    }

    [Theory]
    [InlineData("", "PageText")]
    [InlineData("text", "PageText")]
    [InlineData("text karaoke", "PageKaraoke")]
    [InlineData("text karaoke active", "PageKaraokeActive")]
    [InlineData("karaoke active", "PageText")]
    public void Each_page_shows_its_half_of_the_print(string layers, string shader)
    {
        var page = Spread("a");
        // The layers that are not named are taken out of the record. An empty string splits into
        // one empty name, so all three go.
        foreach (var layer in _pictures[2..].Except(layers.Split(' ')))
            page.Remove(layer);
        _book.Open(page);
        Assert.Equal($"FlipBook/{shader}", Page.LeftPage!.Shader.Name);
        Assert.Equal(layers.StartsWith("text"), Page.RightPage!.GetTexture("_TextTex") != null);
        // Both pages share one print. The right one starts at 0.5 and is 0.5 wide, so it shows the
        // second half.
        if (layers.StartsWith("text"))
            Assert.Equal(
                (0, 0.5f, 0.5f),
                (Page.LeftPage.GetOffset("_TextTex").X, Page.RightPage.GetOffset("_TextTex").X, Page.RightPage.GetScale("_TextTex").X));
        // A missing texture gives null, which passes both checks. If it is there, the text has to
        // be smooth and the karaoke not.
        Assert.NotEqual(false, Page.LeftPage.GetTexture("_TextTex")?.Smooth);
        Assert.NotEqual(true, Page.LeftPage.GetTexture("_KaraokeTex")?.Smooth);
    }

    [Fact]
    public void A_page_without_its_picture_is_plain_paper()
    {
        var page = Spread("a");
        page["left_page"] = "lost";
        // The folder lists "gone.png" but gets no picture for it, while "lost" is not even listed.
        // The page is opened twice, yet each name may be logged only once.
        _book.Folder.List("gone.png");
        page["right_page"] = "gone";
        _book.Open(page, Spread("b"));
        _book.Turn(to: 1);
        _book.Turn(to: 0);
        Assert.Null(Picture(Page));
        Assert.Single(_book.Host.Entries, static entry => entry.Text.Contains("lost"));
        Assert.Single(_book.Host.Entries, static entry => entry.Text.Contains("gone"));
    }

    [Fact]
    public void Texts_and_buttons_light_by_their_numbers_in_the_print()
    {
        // Karaoke and buttons share one row of numbers, in the order of the nodes: 12 lights as 2,
        // 13 as 3, and the button of 14, which comes after its karaoke, as 5.
        _book.Open(Spread(
            "a", "read_page",
            Printed(11, "button"), Printed(12, "karaoke"), Printed(13, "karaoke"), Printed(14, "karaoke", "button")));
        var (first, second) = (Get<Node>(12).karaokeComponent!, Get<Node>(13).karaokeComponent!);
        first.UpdateMaterial(0, 1);
        Assert.Equal((2, 1), Lit);
        second.UpdateMaterial(1, 2);
        // The first voice has ended meanwhile.
        first.UpdateMaterial(0, 0);
        Assert.Equal((3, 2), Lit);

        var (button, other) = (Get<Node>(14).buttonComponent!, Get<Node>(11).buttonComponent!);
        button.OnPointerDown(new PointerEvent(default));
        Assert.Equal(5, Page.LeftPage!.GetNumber("_Active"));
        // Letting go of another button must not put out the light of the one that is held.
        other.OnPointerUp(new PointerEvent(default));
        Assert.Equal(5, Page.RightPage!.GetNumber("_Active"));
        button.OnPointerUp(new PointerEvent(default));
        // The light stays for a moment after the release: it is still on after 0.2 seconds and
        // off, at -1, after 0.3.
        _book.Host.Play(0.2f);
        Assert.Equal(5, Page.RightPage.GetNumber("_Active"));
        _book.Host.Play(0.1f);
        Assert.Equal(-1, Page.RightPage.GetNumber("_Active"));
    }

    [Theory]
    [InlineData(40, 60)]
    [InlineData(880, 640)]
    public void Printed_buttons_can_be_tapped_by_their_names(float x, float y)
    {
        var button = Printed(11, "button");
        (button["position"], button["scale"]) = (new Vector3(x, y, 0), new Vector3(100, 80, 1));
        ((Table)((Table)button["components"]!)["button"]!)["ui_type"] = "NEXT";
        _book.Open(Spread("a", "contents", button), Spread("b"));
        _book.Host.Play(1);
        new Driver().Tap("Node 11");
        WaitUntil(() => Player.GetCurrentPageIndex() == 1);
    }

    /// <summary>They rise from back to front and lie down from front to back. The page waits for them.</summary>
    [Theory]
    [InlineData(1, new[] { 0f }, 0.25f, new[] { 0f }, 0.5f)]
    [InlineData(2, new[] { 0, 0.5f }, 0.75f, new[] { 0.25f, 0 }, 0.75f)]
    [InlineData(10, new[] { 0, 0.1f, 0.2f }, 1.15f, new[] { 0.9f, 0.8f, 0.7f }, 1.25f)]
    public void Figures_come_and_go_in_their_order(int count, float[] rises, float begins, float[] lies, float turns)
    {
        // The figures have the ids from 11 to 10 + count. They start to rise over one second, and
        // each takes about 0.25: the last of ten starts at 0.9 and is up at 1.15, when the page's
        // actions begin.
        var page = Spread("b", "scene3d", [.. Enumerable.Range(11, count).Select(static id => TouchedPage.Thing(id))]);
        page["actions"] = new List<object?> { TinyBook.Action(30, "Timer", "Start>99.begun", ("autostart", true)) };
        _book.Open(Spread("a"), page, Spread("c"));

        Player.NextPage();
        // A lying figure has -90 about X. The clock starts in the frame in which the first one
        // leaves it.
        WaitUntil(() => Page.type == Scene.Type.Scene3D && Get<Node>(11).localRotation.X > -90);
        IsSeen([.. rises, begins], Watch(rises.Length, static figure => figure.localRotation.X > -90, () => _book.Heard == "begun"));

        WaitUntil(() => !Player.loading);
        Player.NextPage();
        // The last figure lies down first, so the clock starts with that one. The end is the
        // moment when the assets begin to load for the next page.
        WaitUntil(() => Get<Node>(10 + count).localRotation.X < 0);
        IsSeen([.. lies, turns], Watch(lies.Length, static figure => figure.localRotation.X < 0, () => _book.Assets.Loading));
    }

    /// <summary>Whatever way a figure stands, its head comes up from the far side.</summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(0, 180, 0)]
    [InlineData(0, 0, 30)]
    [InlineData(0, 180, 30)]
    [InlineData(-20, -40, 0)]
    public void Figures_rise_from_the_page(float x, float y, float z)
    {
        var record = TouchedPage.Thing(11);
        record["rotation"] = new Vector3(x, y, z);
        _book.Open(Spread("a"), Spread("b", "scene3d", record));
        Player.NextPage();
        WaitUntil(() => Page.type == Scene.Type.Scene3D);
        var figure = Get<Node>(11).Transform;
        var lying = figure.Rotation * Vector3.Up;
        // The figure's own up points to its head. Lying flat, it has almost no height and points
        // to the far side, along Z.
        Assert.InRange(lying.Y, -0.01f, 0.01f);
        Assert.True(lying.Z > 0.8f, $"Its head points to {lying}");
        var height = 0f;
        // Loading lasts as long as the figures rise, so this loop sees the whole way up, frame by
        // frame.
        while (Player.loading)
        {
            var now = (figure.Rotation * Vector3.Up).Y;
            Assert.True(now >= height - 0.01f, $"It sinks from {height} to {now}");
            height = now;
            _book.Host.Frame();
        }
        // A figure that leans by 30 degrees reaches only 0.87, the cosine, so 1 would be too much
        // to ask.
        Assert.True(height > 0.8f);
        Assert.Equal(Vector3.One, figure.Scale);
    }

    [Fact]
    public void What_opens_over_a_page_leaves_the_book_as_it_lies()
    {
        _book.Open(
            Spread("a"), Spread("b", "scene3d", TouchedPage.Thing(11)),
            new Table { ["type"] = "popup", ["popup"] = "custom", ["fullscreen"] = true });
        _book.Turn(to: 1);
        var (book, view) = (Player.flipBook!, Player.flipBook!.cameraControl.cameraView);
        Player.ShowPopup(Player.project.scenes[2]);
        // The popup is open from the start, the page under it is reset at frame 100, and the popup
        // closes at frame 200. In none of these frames may the book hide, shut or change its view.
        for (var frame = 0; frame < 300; frame++)
        {
            if (frame == 100)
                Player.ResetScene();
            else if (frame == 200)
                Player.HidePopup();
            _book.Host.Frame();
            Assert.Equal((true, 0, view), (book.SceneObject.Active, book.cover.progress, book.cameraControl.cameraView));
        }
        Assert.False(Player.loading || Page.IsPaused);
        Assert.NotNull(Picture(Page));
    }

    /// <summary>While the book opens, a page turns, the camera flies, figures rise, and lie down.</summary>
    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.5f)]
    [InlineData(1)]
    [InlineData(1.7f)]
    [InlineData(2.2f)]
    public void A_book_that_is_left_leaves_nothing_behind(float seconds)
    {
        _book.Open(Spread("a"), Spread("b", "scene3d", TouchedPage.Thing(11), TouchedPage.Thing(12)));
        Player.NextPage();
        _book.Host.Play(seconds);
        // Going back and leaving follow while earlier work may still run, so Unload has to end
        // whatever is under way at that moment.
        Player.PreviousPage();
        _book.Host.Play(0.3f);
        Player.Unload();
        WaitUntil(() => Player.project == null);
        Assert.False(Player.busy || Player.loading);
        _book.Host.Frame();
        Assert.Null(Player.flipBook);
        Assert.Null(Player.SceneObject.GetBelow<Playhouse.Books.FlipBook.Book>(Search.All));
        Assert.Empty(_book.Assets.resources);
        // Only sounds may still fade. A tween with another target would go on changing something
        // of the book that was left.
        TweenUI.Iterate(null, static tween => Assert.IsType<MixGroup>(tween.target));

        // The same player must be able to open a book again, and it lies open at once.
        _book.Open(Spread("a"));
        Assert.Equal(0, Player.flipBook!.cover.progress);
    }

    [Fact]
    public void The_next_page_comes_in_another_language()
    {
        _book.Folder.Locales = ["default", "de"];
        var page = Spread("b");
        // This picture is 8 wide, so its width tells which language was loaded.
        _book.Folder.Add("german.png", PlayedBookFolder.Picture(8));
        page["left_page"] = new Table { ["default"] = "b-left_page", ["de"] = "german" };
        _book.Open(Spread("a"), page);
        // The language changes after the book has opened and before page "b" is shown, so that
        // page has to choose its picture by the new one.
        ChangeLocaleAction.Locale = "de";
        Player.NextPage();
        WaitUntil(() => Player is { Loaded: true, loading: false, busy: false } && Player.GetCurrentPageIndex() == 1);
        Assert.Equal(8, Picture(Page)!.Width);
        // The book still lies open, and it shows the material of the new page and not one from
        // before the change.
        Assert.Equal((0, Page.LeftPage), (Player.flipBook!.cover.progress, Player.flipBook.cover.pagesMaterialsInstance[1]));
    }

    private static Texture? Picture(Scene scene) => scene.LeftPage!.GetTexture("_MainTex");

    private T Get<T>(int id) where T : class => Player.project.Find<T>(id)!;

    /// <summary>
    /// One number comes from the left page and one from the right, so a change that reaches only
    /// one side is noticed.
    /// </summary>
    private (float, float) Lit => (Page.LeftPage!.GetNumber("_Index"), Page.RightPage!.GetNumber("_To"));

    private static Table Printed(int id, params string[] components)
    {
        var records = new Table();
        foreach (var component in components)
            records[component] = new Table();
        return Node(id, ("components", records));
    }

    /// <summary>Seconds until each of the first figures has begun to move, and then until the end.</summary>
    private float[] Watch(int count, Func<Node, bool> moves, Func<bool> end)
    {
        // The last place is for the end. What has not been seen within 5 seconds stays at -1, and
        // IsSeen then fails with all the times in its message.
        var times = new float[count + 1];
        Array.Fill(times, -1);
        for (var time = 0f; times[count] < 0 && time < 5; time += 1 / 60f)
        {
            for (var i = 0; i < count; i++)
                if (times[i] < 0 && moves(Get<Node>(11 + i)))
                    times[i] = time;
            if (end())
                times[count] = time;
            _book.Host.Frame();
        }
        return times;
    }

    private static void IsSeen(float[] expected, float[] times)
    {
        // 0.06 seconds are between three and four frames of 1/60.
        foreach (var (wanted, time) in expected.Zip(times))
            Assert.True(MathF.Abs(wanted - time) < 0.06f, $"Seen at {string.Join(' ', times)}, not at {string.Join(' ', expected)}");
    }

    private void WaitUntil(Func<bool> isTrue) => SmallServer.PlayUntil(_book.Host, isTrue);

    /// <summary>A page with all pictures.</summary>
    private Table Spread(string name, string type = "read_page", params Table[] nodes)
    {
        var page = new Table { ["type"] = type, ["name"] = name, ["nodes"] = nodes.ToList<object?>() };
        foreach (var key in _pictures)
        {
            _book.Folder.Add($"{name}-{key}.png", PlayedBookFolder.Picture());
            page[key] = $"{name}-{key}";
        }
        return page;
    }
}
