/*
 * Builds small books from drawings, sounds, texts and directed pages, then checks the tables that
 * come out or plays them. BookSources holds the sources: Make returns the finished book, while
 * Build returns whether it succeeded and leaves its messages in Told. A Meadow runs the given
 * lambda as the direction of its page. The helpers at the end find nodes and actions in the tables
 * by name or type, and tests about time hand the scenes to a TinyBook or OpenBook and let its Host
 * play.
 */
extern alias maker;

using maker::Bookmaker;
using Playhouse.Books;

namespace Playhouse.Tests.Books.Bookmaking;

public sealed class BookBuilderTests : IDisposable
{
    /// <summary>
    /// Turns the units in which pages are directed, 100 pixels each, into those of the book's
    /// tables: a thing at (1, 2) stands at about (2.69, 5.37).
    /// </summary>
    private const float Unit = 29 / 10.8f;

    private readonly BookSources _sources = new();

    public void Dispose() => _sources.Dispose();

    [Fact]
    public void Parts_of_a_drawing_become_nodes_at_their_pivots_and_later_variants_are_hidden()
    {
        var snail = Node(_sources.Make(new Meadow(page => page.Put("snail", at: (1, 2)))), "snail");
        var head = Child(snail, "head");

        Near(new Vector3(1, 2, 0) * Unit, snail["position"]);
        Near(new Vector3(1, 0, 0) * Unit, head["position"]);
        // The first variant carries no "visible" at all; only later ones are marked false.
        Assert.Null(Child(head, "mouth.smile")["visible"]);
        Assert.Equal(false, Child(head, "mouth.open")["visible"]);
    }

    [Fact]
    public void A_mesh_follows_the_outline_and_leaves_out_no_speck()
    {
        // The drawing's centre is the mesh's origin and y points up, so pixel (x, y) lies at (x /
        // 100 - 2, 2 - y / 100). The points below are pixel (10, 10) in the triangle, (380, 380)
        // in the speck, and (250, 250), which is beyond the slanted edge because 250 + 250 is more
        // than 400.
        _sources.Write("meadow/comet.svg", BookSources.Drawn(
            "<path d=\"M0 0 H400 L0 400 Z\" fill=\"#ffd34e\"/><circle cx=\"380\" cy=\"380\" r=\"2\" fill=\"#ffd34e\"/>", 400, 400));

        var mesh = Mesh(Node(_sources.Make(new Meadow(page => page.Put("comet"))), "comet"));

        Assert.True(Covers(mesh, (-1.9f, 1.9f)));
        Assert.True(Covers(mesh, (1.8f, -1.8f)));
        Assert.False(Covers(mesh, (0.5f, -0.5f)));
    }

    [Fact]
    public void A_figure_with_parts_is_touched_as_one_and_nothing_is_too_small_to_hit()
    {
        _sources.Write("meadow/bug.svg", BookSources.Drawn("<circle cx=\"20\" cy=\"20\" r=\"20\" fill=\"#f2645a\"/>", 40, 40));

        var book = _sources.Make(new Meadow(page => page.Tap([page.Put("snail"), page.Put("bug")])));
        var (snail, bug) = (Mesh(Node(book, "snail")), Mesh(Node(book, "bug")));

        // This mesh has no materials because it only takes touches. It covers the head as well,
        // which begins to the right of the body.
        Assert.Null(snail["materials"]);
        Assert.True(Covers(snail, (0, -0.5f)) && Covers(snail, (1.25f, 0.5f)));
        // The bug reaches only 0.2 from its centre, yet a touch at 0.55 to the side and above
        // still hits it.
        Assert.True(Covers(bug, (0.55f, 0.55f)));
        var objects = Action(book, "TapTween").GetArray<int>("objects");
        Assert.Equal([Node(book, "snail")["id"], Node(book, "bug")["id"]], objects!.Cast<object>());
    }

    [Fact]
    public void Small_parts_side_by_side_leave_each_other_what_is_seen_of_them()
    {
        // The centres of the two squares are 50 pixels apart, less than the reach that small
        // things get for touches. From the sock's centre, (0.5, 0) is the middle of the scarf and
        // must be left to it, while (0.5, 0.5) is above the scarf, which ends at 0.2, and still
        // belongs to the sock.
        _sources.Write("meadow/line.svg", BookSources.Drawn(
            "<g id=\"sock\"><path d=\"M0 0H40V40H0Z\"/></g><g id=\"scarf\"><path d=\"M50 0H90V40H50Z\"/></g>", 90, 40));
        var book = _sources.Make(new Meadow(page =>
        {
            var line = page.Put("line");
            page.Tap([line["sock"], line["scarf"]]);
        }));
        var (sock, scarf) = (Mesh(Node(book, "sock")), Mesh(Node(book, "scarf")));

        Assert.True(Covers(sock, (0, 0)) && Covers(sock, (-0.55f, 0.55f)) && Covers(sock, (0.5f, 0.5f)));
        Assert.False(Covers(sock, (0.5f, 0)) || Covers(scarf, (-0.5f, 0)));
    }

    [Fact]
    public void A_drawing_is_seen_by_the_first_part_that_shows_something()
    {
        _sources.Write("meadow/fly.svg", BookSources.Drawn(
            "<g id=\"wing\"><circle cx=\"50\" cy=\"50\" r=\"50\" fill=\"#f2645a\"/></g>", 99, 99));
        var book = _sources.Make(new Meadow(page => page.Wait(1).Then(page.IsVisible(page.Put("fly")).Yes(page.Play("pop")))));
        // The drawing's own node shows nothing, since all of it is in the group. The condition
        // therefore has to ask the wing.
        Assert.Equal(Node(book, "wing")["id"], Action(book, "Condition")["object"]);
    }

    [Fact]
    public void Each_language_has_its_own_text_with_a_number_for_each_word()
    {
        var text = Node(_sources.Make(new Meadow(page => page.ReadAloud())), "meadow-text");
        var components = text.GetTable("components")!;
        var german = components.GetTable("mesh")!.GetTable("de")!;

        Assert.Equal("meadow-text-de", ((Table)german.GetTables("materials").First())["key"]);
        // The whole part of uv1.X is the number of the word, counted from 0. The German line has
        // two words with four vertices each.
        Assert.Equal([0, 0, 0, 0, 1, 1, 1, 1], german.GetArray<Vector2>("uv1")!.Select(place => (int)place.X));
        Assert.Equal(3, components.GetTable("karaoke")!.GetTable("timings")!.GetTables("en").Count());
        Assert.Equal("meadow-de", components.GetTable("audio")!.GetTable("de")!["key"]);
    }

    [Fact]
    public void What_no_cue_starts_begins_with_the_page()
    {
        var actions = Actions(_sources.Make(new Meadow(page =>
        {
            var counter = page.Counter();
            page.Tap(page.Put("snail")).With(counter);
            page.Wait(1).Then(page.Play("pop"));
        })));

        // The tap and the timer have no cue before them and start with the page. The counter is
        // left out as it hangs on the tap, whose relations must name it.
        Assert.Equal(["TapTween", "Timer"], actions.Where(action => action["autostart"] is true).Select(action => action["type"]));
        Assert.Contains(actions.First(action => action["type"] is "Counter")["id"],
            actions.Single(action => action["type"] is "TapTween").GetTables("relations").Select(relation => relation["action"]));
    }

    [Fact]
    public void Cues_wait_for_each_other_when_they_are_played()
    {
        var made = _sources.Make(new Meadow(page =>
        {
            var flag = page.Place("flag").Hidden();
            // One second, then the longer of 0.5 s and 1 s, makes 2 s: hidden at 1.8 s, visible at
            // 2.2 s. If AllOf went by its shorter cue, the flag would show at 1.5 s and the first
            // assert would fail.
            page.OneByOne(page.Wait(1), page.AllOf(page.Wait(0.5f), page.Wait(1))).Then(page.Show(flag));
        }));
        var id = (int)Node(made, "flag")["id"]!;

        using var book = new TinyBook([.. made.GetTables("scenes")]);
        book.Host.Play(1.8f);
        Assert.False(book.Get<Node>(id).Visible);
        book.Host.Play(0.4f);
        Assert.True(book.Get<Node>(id).Visible);
    }

    [Fact]
    public void Motions_that_come_back_neither_drift_nor_get_lost_when_they_are_started_anew()
    {
        var made = _sources.Make(new Meadow(page =>
        {
            var snail = page.Put("snail", at: (1, 1), scale: 2).Mirrored();
            var flag = page.Place("flag").Hidden();
            var hop = page.MoveBy(snail, 0, 1, 0.3f).AndBack();
            var nod = page.Turn(snail, 90, 0.4f).AndBack().Then(page.Show(flag));
            // The same motions begin five times, 0.19 s apart, while those of earlier rounds still
            // run. A motion that took its start from wherever the snail is at that moment would
            // leave it displaced.
            for (var times = 1; times <= 5; times++)
                page.Wait(0.19f * times).Then(hop, nod, page.MoveBy(snail, 1, 0, 0.2f).AndBack(), page.Turn(snail, -360, 0.3f),
                    page.Resize(snail, 3, 0.25f).AndBack());
        }));
        using var book = new TinyBook([.. made.GetTables("scenes")]);
        // The head sits beside the snail's pivot, so its position gives away a leftover move, turn
        // or change of size alike.
        var head = book.Get<Node>((int)Node(made, "head")["id"]!).Transform;
        var atRest = head.Position;

        book.Host.Play(0.9f);
        Assert.True(Vector3.Distance(atRest, head.Position) > 1);
        book.Host.Play(2);
        Assert.True(Vector3.Distance(atRest, head.Position) < 0.01f, $"{head.Position} is not {atRest}");
        // The cue after the nod must come through although the nod was started anew before it was
        // over.
        Assert.True(book.Get<Node>((int)Node(made, "flag")["id"]!).Visible);
    }

    [Fact]
    public void A_tune_is_as_loud_as_its_page_says()
    {
        var made = _sources.Make(new Meadow(page => page.Music("pop", volume: 0.4f)));
        using var book = new TinyBook([.. made.GetTables("scenes")]);
        Assert.Equal(0.4f, book.Player.CurrentScene!.allSceneActions.OfType<AudioAction>().Single().Volume, 0.001f);
    }

    [Fact]
    public void What_can_be_touched_beckons_while_a_child_rests_until_it_was_touched()
    {
        var made = _sources.Make(new Meadow(page =>
        {
            // Two things with the same drawing: the first beckons, the second is there to be
            // touched in its place. Without a bounce, a touch itself moves neither.
            var (snail, bush) = (page.Put("snail"), page.Put("snail"));
            page.Tap(snail, bounce: 0);
            page.Tap(bush, bounce: 0);
            page.Beckon(snail, after: 2);
        }));
        using var book = new TinyBook([.. made.GetTables("scenes")]);
        // Both nodes have the same name, which rules out Node, so the things are reached through
        // their taps in the order of direction.
        var taps = Actions(made).Where(action => action["type"] is "TapTween")
            .Select(action => book.Get<TapAction>((int)action["id"]!)).ToArray();
        var snail = taps[0].targetNodes[0].Transform;
        var rest = snail.Position;

        book.Host.Play(1.5f);
        // A touch elsewhere starts the rest anew. At 3 s in all, only 1.5 s have passed since
        // then, so the snail is still; 0.7 s later it is past 2 s and moves.
        taps[1].InvokeRelations("MouseDown");
        book.Host.Play(1.5f);
        Assert.Equal(rest, snail.Position);
        book.Host.Play(0.7f);
        Assert.NotEqual(rest, snail.Position);
        book.Host.Play(1);
        // Once the snail itself was touched it no longer beckons, though the 2.2 s that follow are
        // longer than the rest of 2 s.
        taps[0].InvokeRelations("MouseDown");
        book.Host.Play(2.2f);
        Assert.Equal(rest, snail.Position);
    }

    [Fact]
    public void What_is_painted_has_a_texture_of_its_own()
    {
        var book = _sources.Make(new Meadow(page => page.Paint(page.Put("snail")["head"])));
        var head = Mesh(Node(book, "head"));

        Assert.Equal("meadow-paint-1", head.GetTables("materials").Single()["key"]);
        Assert.Contains("meadow-paint-1.webp", _sources.Files);
        // The head reaches about the full width of this texture, so it shares the width with no
        // other drawing.
        Assert.InRange(head.GetArray<Vector2>("uv0")!.Max(place => place.X), 0.95f, 1.1f);
        Assert.Equal([Node(book, "head")["id"]], Action(book, "Coloring").GetArray<int>("objects")!.Cast<object>());
    }

    [Fact]
    public void What_was_put_into_another_thing_is_back_when_the_page_opens_again()
    {
        var made = _sources.Make(new Meadow(page =>
        {
            var sledge = page.Place("sledge");
            var parcel = page.Place("parcel", at: (1, 2));
            // The parcel keeps its place on the page when it goes into the sledge and then moves
            // along: from (1, 2) by 3 to (4, 2).
            page.Wait(1).Then(page.PutInto(parcel, sledge), page.MoveBy(sledge, 3, 0, 0.5f));
        }));
        using var book = new TinyBook([.. made.GetTables("scenes")]);
        var parcel = book.Get<Node>((int)Node(made, "parcel")["id"]!).Transform;

        for (var visit = 0; visit < 2; visit++)
        {
            book.Host.Play(0.5f);
            Near(new Vector3(1, 2, 0) * Unit, parcel.Position);
            // The parent is checked too, because the right place alone wouldn't show that the
            // parcel is out of the sledge again.
            Assert.Equal("meadow (Scene2D)", parcel.Parent!.SceneObject.Name);
            book.Host.Play(1.2f);
            Near(new Vector3(4, 2, 0) * Unit, parcel.Position);
            // Opens the same page anew for the next round, which must start from the first state.
            book.Show(book.Player.CurrentScene!);
        }
    }

    [Fact]
    public void A_score_counts_on_from_page_to_page()
    {
        var made = _sources.Make(
            new Scores(),
            new Meadow(page => page.Wait(0.1f).Then(page.Raise("toys"), page.Raise("toys"), page.Wait(0.1f).Then(page.GoTo<Hill>()))),
            new Hill(page =>
            {
                var flag = page.Place("flag").Hidden();
                page.Wait(0.1f).Then(page.Is("toys", 2).Yes(page.Show(flag)));
            }));
        using var book = new TinyBook([.. made.GetTables("scenes")]);
        book.Host.Play(4);
        Assert.True(book.Get<Node>((int)Node(made, "flag")["id"]!).Visible);
    }

    [Fact]
    public void Only_a_changed_book_is_made_again()
    {
        var page = new Meadow(page => page.Tap(page.Put("snail"), "pop"));

        Assert.True(_sources.Build(page));
        Assert.Contains("pop.opus", _sources.Files);
        Assert.True(_sources.Build(page));
        // A build that finds the book unchanged succeeds and tells nothing; one that makes it
        // tells a single line.
        Assert.Empty(_sources.Told);
        _sources.Write("meadow/snail.svg", BookSources.Drawn("<rect width=\"90\" height=\"90\" fill=\"#8ccf5a\"/>", 90, 90));
        Assert.True(_sources.Build(new Meadow(page => page.Put("snail"))));
        Assert.Single(_sources.Told);
        // The new direction plays no sound, so the file of the earlier build must be gone from the
        // output.
        Assert.DoesNotContain("pop.opus", _sources.Files);
    }

    [Fact]
    public void Builds_at_once_wait_for_each_other()
    {
        var areMade = new bool[4];

        // The builds share sources and output, and each writes only its own element of the array.
        Parallel.For(0, areMade.Length, i => areMade[i] = _sources.Build(new Meadow(page => page.Put("snail"))));

        Assert.DoesNotContain(false, areMade);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void A_book_is_kept_for_other_clones_unless_its_sources_were_saved_meanwhile(bool isSaved, int kept)
    {
        var cache = Directory.CreateTempSubdirectory("cache");
        _sources.Cache = cache.FullName;

        // The direction runs in the middle of the build, so saving the drawing there changes a
        // source that the build has already begun with. The result must then not go into the
        // cache.
        Assert.True(_sources.Build(new Meadow(page =>
        {
            page.Put("snail");
            if (isSaved)
                _sources.Write("meadow/snail.svg", BookSources.Drawn("<rect width=\"90\" height=\"90\"/>", 90, 90));
        })));

        Assert.Equal(kept, cache.GetFiles().Length);
        cache.Delete(recursive: true);
    }

    /// <summary>
    /// Each row pairs the start of the message with a direction for the page "meadow" that causes
    /// just that one fault.
    /// </summary>
    public static TheoryData<string, Action<Page>> Faults => new()
    {
        { "there is no drawing snial.svg", page => page.Put("snial") },
        { "\"snail\" has no part \"hat\": it has \"head\"", page => _ = page.Put("snail")["hat"] },
        { "there is no sound pip.opus", page => page.Play("pip") },
        { "\"ChangeScene\" never reaches \"Complete\"", page => page.TurnPage().Then(page.Wait(1)) },
        { "\"Audio\" never reaches \"Complete\"", page => page.Play("pop").Forever().Then(page.Wait(1)) },
        { "nobody ever starts this \"Counter\"", page => page.Counter() },
        { "story.en.txt has no line \"tale\"", page => page.Say("tale") },
        { "Hill is no page of this book", page => page.GoTo<Hill>() },
        { "no button turns to Letter, which opens over a page", page => page.Button("snail", Does.Open<Letter>(), at: (0, 0)) },
        { "\"snail\" has no frames", page => page.NextFrame(page.Put("snail")) },
        { "\"snail\" can't be painted", page => page.Paint(page.PutFrames(["snail"])) },
        { "\"parcel\" shows nothing", page => page.IsVisible(page.Place("parcel")) },
        { "\"snail\" is no swarm", page => page.Pour(page.Put("snail")) },
        { "\"snail\" can take nothing in", page => page.PutInto(page.Place("parcel"), page.Put("snail", at: (1, 0))) },
        { "copies can't do what \"Counter\" does", page => page.CopiesOf(page.OneByOne(page.AllOf(page.Wait(1)))) },
        { "the HUD keeps no score \"toys\"", page => page.Wait(1).Then(page.Raise("toys")) },
        { "the book doesn't speak \"fr\"", page => page.Speak("fr") },
    };

    /// <summary>
    /// A delegate can't be serialized by xUnit, so the rows are listed when the test runs and not
    /// at discovery.
    /// </summary>
    [Theory]
    [MemberData(nameof(Faults), DisableDiscoveryEnumeration = true)]
    public void A_fault_fails_the_build_and_names_book_and_page(string told, Action<Page> direct)
    {
        Assert.False(_sources.Build(new Meadow(direct)));
        // Single also checks that one mistake brings no further messages after it.
        Assert.StartsWith("bookmaker : error BOOK001: small-book, page \"meadow\": " + told, Assert.Single(_sources.Told));
    }

    [Theory]
    [InlineData(false, false, "nothing closes it: add new PopupHud() to SmallBook.Pages, or give it a Button that Does.ClosePopup")]
    [InlineData(false, true, null)]
    [InlineData(true, true, "nothing closes it: give it a Button that Does.ClosePopup")]
    public void A_popup_that_nothing_closes_is_a_fault(bool isFullscreen, bool hasHud, string? fault)
    {
        // The closing button of a popup HUD counts for a popup that leaves room for it, but not
        // for a fullscreen one. That one needs its own button, and the advice in its message
        // leaves the HUD out.
        Page[] pages = hasHud ? [new Letter(isFullscreen), new Around()] : [new Letter(isFullscreen)];
        Assert.Equal(fault is null, _sources.Build(pages));
        if (fault != null)
            Assert.EndsWith(fault, Assert.Single(_sources.Told));
    }

    /// <summary>Whether there is no recording, or one of other words.</summary>
    [Theory]
    [InlineData("Hello there, snail!", true)]
    [InlineData("Hello there, mole!", false)]
    public void A_line_that_nobody_has_spoken_yet_is_read_in_silence(string line, bool isLost)
    {
        // Only the English line is written here. In the first row its recording is deleted; in the
        // second the recording stays but the words no longer fit it.
        _sources.Write("story.en.txt", $"language en\nmeadow = {line}\n");
        if (isLost)
            _sources.Delete("voice/en/meadow.opus");

        var made = _sources.Make(new Meadow(page => page.Say("meadow").Then(page.Show(page.Place("flag").Hidden()))));
        Assert.StartsWith("bookmaker : warning BOOK002: small-book: nobody has spoken meadow as story.en.txt has it", _sources.Told[0]);
        // Told by each build, although the book is made only once.
        Assert.True(_sources.Build());
        Assert.Single(_sources.Told);

        using var book = new OpenBook();
        // An OpenBook plays from files, so it gets the sound the build made for the silent line.
        // That sound has to last between 0.8 s and 2 s, as the flag waits for its end.
        book.Folder.Add("meadow-en.opus", _sources.ReadFile("meadow-en.opus"));
        book.Open(made.GetTables("scenes").Single());
        book.Turn(to: 0);
        var flag = book.Player.project.Find<Node>((int)Node(made, "flag")["id"]!)!;
        book.Host.Play(0.8f);
        Assert.False(flag.Visible);
        book.Host.Play(1.2f);
        Assert.True(flag.Visible);
        Assert.Empty(book.Host.Errors);
    }

    [Fact]
    public void Cues_reach_nothing_on_other_pages()
    {
        // Carries a thing out of the direction of one page into that of another, where it doesn't
        // belong.
        Thing? snail = null;

        _sources.Build(new Meadow(page => snail = page.Put("snail")));
        // An unchanged book isn't made again; the missing sound makes the sources differ from
        // those of the first build.
        _sources.Delete("sounds/pop.opus");

        Assert.False(_sources.Build(new Hill(page => page.Show(snail!))));
        Assert.Contains("page \"hill\": \"snail\" stands on the page \"meadow\"", Assert.Single(_sources.Told));
    }

    private sealed class Letter(bool isFullscreen) : PopupPage
    {
        protected internal override bool IsFullscreen => isFullscreen;

        protected override void Direct() => Put("snail");
    }

    private sealed class Around : PopupHudPage
    {
        protected override void Direct() => Button("snail", Does.ClosePopup, at: (0, 0));
    }

    private sealed class Scores : HudPage
    {
        protected override void Direct() => Score("toys");
    }

    private static IEnumerable<Table> Actions(Table book) => book.GetTables("scenes").SelectMany(scene => scene.GetTables("actions"));

    /// <summary>
    /// Looks through all pages and throws unless exactly one action has this type.
    /// </summary>
    private static Table Action(Table book, string type) => Actions(book).Single(action => action["type"] is string kind && kind == type);

    /// <summary>
    /// Searches nodes at any depth on all pages. The name must occur once in the whole book, or
    /// Single throws.
    /// </summary>
    private static Table Node(Table book, string name) =>
        book.GetTables("scenes").SelectMany(scene => scene.GetTables("nodes")).SelectMany(WithChildren)
            .Single(node => node["name"] is string own && own == name);

    /// <summary>
    /// Looks only at direct children, which also proves where in the tree a part hangs.
    /// </summary>
    private static Table Child(Table node, string name) =>
        node.GetTables("nodes").Single(child => child["name"] is string own && own == name);

    /// <summary>
    /// Depth first, each node before its children.
    /// </summary>
    private static IEnumerable<Table> WithChildren(Table node) => node.GetTables("nodes").SelectMany(WithChildren).Prepend(node);

    private static Table Mesh(Table node) => node.GetTable("components")!.GetTable("mesh")!;

    private static void Near(Vector3 expected, object? value) =>
        Assert.True(Vector3.Distance(expected, (Vector3)value!) < 0.01f, $"{value} is not {expected}");

    /// <param name="point">In units of 100 pixels.</param>
    private static bool Covers(Table mesh, Vector2 point)
    {
        var points = Array.ConvertAll(mesh.GetArray<Vector3>("vertices")!, vertex => (Vector2)vertex / Unit);
        // Only the first list of indices is read, three to a triangle.
        var triangles = (int[])((List<object?>)mesh["indices"]!)[0]!;
        // A point is inside when it lies on the same side of all three edges, and a point on an
        // edge counts too. For (0, 0), (1, 0), (0, 1) and the point (0.2, 0.2) the products are
        // 0.2, 0.6 and 0.2. Triangles that run the other way round would give negative ones and
        // cover nothing.
        return triangles.Chunk(3).Any(triangle => Enumerable.Range(0, 3).All(i =>
            Vector2.Cross(points[triangle[(i + 1) % 3]] - points[triangle[i]], point - points[triangle[i]]) >= 0));
    }
}
