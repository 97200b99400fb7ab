/*
 * Checks books that lie on a table: printed spreads, pop-up pages whose figures stand on the
 * paper, and the settings that dress cover and table. The constructor adds the drawings such a
 * book needs to those of BookSources. Some tests read the built tables and pictures directly;
 * others load the scenes into a TinyBook and look at the placed nodes, after letting it play or
 * turning a part where needed. Near compares places with a small tolerance.
 */
extern alias maker;

using maker::Bookmaker;
using Playhouse.Books;
using Playhouse.Core;
using Stage;

namespace Playhouse.Tests.Books.Bookmaking;

public sealed class TableBookTests : IDisposable
{
    /// <summary>
    /// A book on a table needs these drawings; the last test removes "table" and expects the build
    /// to name it.
    /// </summary>
    private static readonly string[] _settings =
    [
        "cover-front", "cover-back", "cover-inside-left", "cover-inside-right", "cover-binding", "cover-page-side",
        "background", "table", "floor",
    ];

    private readonly BookSources _sources = new();

    public TableBookTests()
    {
        foreach (var name in (string[])[.. _settings, "cover-front.de"])
            _sources.Write($"settings/{name}.svg", Paper("#c98f5a", 64, 64));
        // The paper is 15.36 by 11.52 units of 100 pixels, and places on a page count from its
        // middle.
        _sources.Write("spread/spread-backdrop.svg", Paper("#fff6e3", 1536, 1152));
        _sources.Write("pop-up/pop-up-backdrop.svg", Paper("#8ccf5a", 1536, 1152));
        _sources.Write("go.svg", BookSources.Drawn("<circle cx=\"60\" cy=\"60\" r=\"60\" fill=\"#f2645a\"/>", 120, 120));
        _sources.Write("banner.svg", Paper("#fff6e3", 1500, 260));
    }

    public void Dispose() => _sources.Dispose();

    [Fact]
    public void Each_word_and_button_of_a_spread_has_its_number_in_a_layer()
    {
        var book = _sources.Make(
            new Spread(page =>
            {
                page.Backdrop();
                page.Put("snail");
                page.Button("go", Does.NextPage, at: (-6, 4));
                page.ReadAloud(at: (-3.8f, -3), width: 6, line: "meadow");
                page.Button("go", Does.Open<PopUp>(), at: (3, -2));
            }),
            new PopUp(page => page.Backdrop()));

        var (spread, popUp) = (Scene(book, "spread"), Scene(book, "pop-up"));
        Assert.Equal("3d", book["type"]);
        Assert.Equal("read_page", spread["type"]);
        // The snail has no node, as it is printed into the paper. The three others are numbered in
        // the order in which the page put them: 1, 2 and 3.
        Assert.Equal(["Camera", "go", "meadow-text", "go"], spread.GetTables("nodes").Select(node => node["name"]));

        var button = spread.GetTables("nodes").Last();
        var (corner, size) = ((Vector3)button["position"]!, (Vector3)button["scale"]!);
        // Nodes are placed by a corner on a page of 1024 by 768, which is 1536 by 1152 divided by
        // 1.5, with y from the top. The button at (3, -2) thus has its middle at (768 + 300, 576 +
        // 200) / 1.5.
        Near((1068 / 1.5f, 776 / 1.5f), (Vector2)(corner + size / 2));
        Assert.InRange(size.X, 80, 110);
        // Does.Open names a page by its type; the built button holds the id of that page's scene.
        Assert.Equal(popUp["id"], button.GetTable("components")!.GetTable("button")!["target_scene"]);

        var pressed = Read((string)spread["active"]!);
        // Red holds the number of the button, and where there is none the layer is clear. Pictures
        // are read from the bottom: (-6, 4) is (768 - 600, 576 + 400) = (168, 976).
        Assert.Equal((1, 0), (pressed[168, 976].R, pressed[10, 10].A));
        Assert.Equal(3, pressed[1068, 376].R);
        var words = Read((string)spread.GetTable("karaoke")!["de"]!);
        // Red is the number of the text and green that of the word in it, here "Hallo,". This
        // layer has half the scale: the text at y = -3 is at (576 - 300) / 2 = 138.
        Assert.Equal(new Color32(2, 1, 0), words[165, 138]);
        Assert.Equal(new Color32(2, 2, 0), words[225, 138]);
    }

    [Fact]
    public void Figures_stand_on_the_paper_and_near_ones_cover_far_ones()
    {
        _sources.Write("pop-up/fly.svg", BookSources.Drawn(
            "<g id=\"wing\"><circle cx=\"50\" cy=\"50\" r=\"50\" fill=\"#f2645a\"/></g>", 99, 99));
        using var book = new TinyBook([.. _sources.Make(new PopUp(page =>
        {
            page.Backdrop();
            page.ReadAloud("meadow");
            page.Carry(page.Put("snail", at: page.OnPaper(0, -2)), to: page.OnPaper(2, 0));
            page.Put("fly", at: page.OnPaper(-5.8f, 4));
        })).GetTables("scenes")]);
        var nodes = book.Project.scenes[0].ChildrenEnumerator.ToDictionary(node => node.SceneObject.Name);

        // At the spine the paper lies low, and its foot is a bridge.
        Near((0, 2.35f, -13.8f), nodes["snail"].Transform.Position);
        // A unit of this paper is about 5.46 in the world, and its middle lies at z = -2.9. So
        // -5.8 gives -31.7, and 4 gives 21.9 - 2.9 = 19.
        Near((-31.7f, 1.9f, 19), nodes["fly"].Transform.Position);
        Near((10.9f, 2.65f, -2.9f), book.Project.scenes[0].allSceneActions.OfType<DragAction>().Single().targetVector);
        // The higher order is drawn later and covers the lower. The snail at y = -2 is nearer than
        // the fly at y = 4, and the text lies over both.
        Assert.True(nodes["snail"].meshComponent!.VirtualRenderOrder > nodes["wing"].meshComponent!.VirtualRenderOrder);
        Assert.True(nodes["meadow-text"].meshComponent!.VirtualRenderOrder > nodes["snail"].meshComponent!.VirtualRenderOrder);
        // It folds up as a whole.
        Assert.True(nodes["fly"].meshComponent!.IsEmpty);
    }

    [Fact]
    public void What_stays_on_the_screen_goes_to_where_a_figure_is_seen()
    {
        using var book = new TinyBook([.. _sources.Make(new PopUp(page =>
        {
            page.Backdrop();
            page.ReadAloud("meadow");
            var snail = page.Put("snail", at: page.OnPaper(3, 2, up: 1));
            page.Move(page.Put("go", inside: page.OnScreen), to: snail, seconds: 0.1f);
        })).GetTables("scenes")]);
        // Longer than the move of 0.1 seconds, so that it has ended when the places are compared.
        book.Host.Play(0.3f);

        var nodes = book.Project.scenes[0].ChildrenEnumerator.ToDictionary(node => node.SceneObject.Name, node => node.Transform);
        // The snail's shapes span 100 to 350 of a drawing 400 wide. Their middle, 225, is 25
        // pixels or 0.25 units to the right of the drawing's middle.
        var (eye, snail) = (nodes["Camera"].Position, nodes["snail"]);
        // It is drawn a little to the right of its point.
        var middle = snail.ToWorld(new Vector3(0.25f, 0, 0) * (29 / 10.8f));
        // The two lie at different distances from the camera, so their directions are compared. At
        // a length of 100, the tolerance of 0.2 is about a tenth of a degree.
        Near((middle - eye).Normalized * 100, (nodes["go"].Position - eye).Normalized * 100);
    }

    [Fact]
    public void The_banner_lies_down_away_from_the_book()
    {
        using var book = new TinyBook([.. _sources.Make(new PopUp(page =>
        {
            page.Backdrop();
            page.ReadAloud("meadow");
        })).GetTables("scenes")]);
        var fold = SceneSwitch.VisibleNodes(book.Project.scenes[0]).Single().node;
        var text = book.Project.scenes[0].ChildrenEnumerator.Single(node => node.SceneObject.Name == "meadow-text").Transform;
        // Taken before the fold is turned; text.Position is read anew afterwards and then gives
        // the place of the banner lying down.
        var (feet, standing) = (fold.Transform.Position, text.Position);
        fold.localRotation = fold.localRotation with { X = -90 };

        Assert.True(standing.Y > feet.Y + 3 && standing.Z > feet.Z);
        Assert.True(text.Position.Z < feet.Z - 3);
        Near(feet.Y * Vector3.Up, text.Position.Y * Vector3.Up);
    }

    [Fact]
    public void A_printed_friend_is_felt_in_its_zone_and_its_swarm_flies_above_it()
    {
        var nodes = Scene(_sources.Make(new Spread(page =>
        {
            page.Backdrop();
            page.Button("go", Does.NextPage, at: (5, 5));
            page.Tap(page.TapZone("Friend", at: (-3, 2), width: 1.8f, height: 3))
                .With(page.Pour(page.PutSwarm("snail", at: (-3, 2), Swarm.Sparks)));
        })), "spread").GetTables("nodes").ToDictionary(node => (string)node["name"]!);

        var (corner, size) = ((Vector3)nodes["Friend"]["position"]!, (Vector3)nodes["Friend"]["scale"]!);
        // The zone at (-3, 2) has its middle at (768 - 300, 576 - 200) / 1.5, with y from the top.
        // Its 1.8 by 3 units become 180 / 1.5 = 120 and 300 / 1.5 = 200.
        Near((468 / 1.5f, 376 / 1.5f), (Vector2)(corner + size / 2));
        Near((120, 200), (Vector2)size);
        // The spread is 66 wide in the world, and lies to the right when all pages are read.
        Near((-10.1f, 4, 5.7f), (Vector3)nodes["snail"]["position"]!);
    }

    [Fact]
    public void The_cover_may_differ_by_language()
    {
        var settings = _sources.Make(new Spread(page => page.Backdrop())).GetTable("settings")!;

        Assert.Equal("table", settings["table"]);
        // A cover that has a drawing for a language becomes a table of names by language, with
        // "default" for the others; a setting without one, such as "table", stays a plain name.
        Assert.Equal("cover-front-de", settings.GetTable("cover-front")!["de"]);
        Assert.Equal("cover-front", settings.GetTable("cover-front")!["default"]);
        Assert.Contains("cover-front-de.jpg", _sources.Files);
    }

    [Theory]
    [InlineData("settings/table.svg", "small-book: a book that lies on a table needs more drawings: settings/table.svg")]
    [InlineData("story.de.txt", "small-book, page \"spread\": \"snail\" is printed on the paper, where nothing moves")]
    public void What_is_missing_or_only_printed_fails_the_build(string missing, string told)
    {
        _sources.Delete(missing);

        Assert.False(_sources.Build(new Spread(page =>
        {
            var snail = page.Put("snail");
            // A book without its German story can still be built, so in that case the tap on the
            // printed snail is the fault that is told.
            if (missing.StartsWith("story", StringComparison.Ordinal))
                page.Tap(snail);
        })));
        Assert.Contains(told, Assert.Single(_sources.Told));
    }

    private static string Paper(string color, int width, int height) =>
        BookSources.Drawn($"<rect width=\"{width}\" height=\"{height}\" fill=\"{color}\"/>", width, height);

    /// <summary>
    /// The value is an object, so it is first taken as a string; otherwise == would compare
    /// references and not the letters.
    /// </summary>
    private static Table Scene(Table book, string name) =>
        book.GetTables("scenes").Single(scene => scene["name"] is string own && own == name);

    private Bitmap Read(string picture) => PictureFile.Read(_sources.ReadFile(picture + ".png"));

    private static void Near(Vector3 expected, Vector3 value) =>
        Assert.True(Vector3.Distance(expected, value) < 0.2f, $"{value} is not {expected}");
}
