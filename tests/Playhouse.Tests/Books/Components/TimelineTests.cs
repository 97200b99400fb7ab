using Director;
using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;

namespace Playhouse.Tests.Books;

public sealed class TimelineTests
{
    private const string AllExits = "Start>99.start Complete>99.end Stop>99.stop";

    [Theory]
    [InlineData("position.x", "", 0.5f, "3 4 0")]
    [InlineData("position.x", "", 1, "0 4 0")]
    [InlineData("position.x", "", 2, "5 4 0")]
    [InlineData("position.x", "", 9, "10 4 0")]
    [InlineData("position.y", "None", 2.9f, "3 0 0")]
    [InlineData("position.y", "None", 3, "3 10 0")]
    [InlineData("position.x", "Back.easeOut", 2.5f, "10 4 0")]
    [InlineData("nothing", "", 2, "3 4 0")]
    public void Keys_tell_a_property_from_the_first_to_beyond_the_last(string property, string ease, float time, string expected)
    {
        using var book = Keyed((property, Keys(ease, (1, 0), (3, 10))));
        book.Get<Node>(6).Transform.LocalPosition = (3, 4, 0);
        Timeline(book).SetTime(time);
        Assert.Equal(Vector(expected), book.Get<Node>(6).Transform.LocalPosition);
    }

    [Fact]
    public void Played_to_its_end_it_puts_things_back_and_begins_anew_but_not_when_it_is_paused()
    {
        using var book = Keyed(
            ("rotation.z", Keys("", (0, 0), (2, MathF.PI))), ("_opacity", Keys("", (0, 1), (2, 0))), ("scale.x", Keys("", (0, 1), (2, 3))));
        var (timeline, thing) = (Timeline(book), book.Get<Node>(6));
        var ends = 0;

        timeline.Play(-3, () => ends++);
        book.Host.Play(1);
        timeline.Pause();
        Assert.Equal(90, thing.localRotation.Z, 4f);
        Assert.Equal(2, thing.Transform.Scale.X, 0.05f);
        book.Host.Play(3);
        Assert.Equal((0, false), (ends, timeline.IsPlaying()));

        timeline.SetTime(0);
        timeline.Resume(() => ends++);
        book.Host.Play(2.1f);
        Assert.Equal((1, 0, 1), (ends, thing.localRotation.Z, thing.Opacity));
        timeline.Play(timeline.CurrentTime, null);
        book.Host.Play(1);
        Assert.Equal(90, thing.localRotation.Z, 4f);
    }

    [Theory]
    [InlineData("scene2d", -20)]
    [InlineData("scene3d", 7)]
    public void Only_in_space_a_camera_goes_near_and_far(string scene, float depth)
    {
        using var book = Keyed([("position.z", Keys("", (0, 7)))], scene, ("camera", new Table()));
        book.Get<Node>(6).Transform.LocalPosition = (0, 0, -20);
        Timeline(book).SetTime(1);
        Assert.Equal(depth, book.Get<Node>(6).Transform.LocalPosition.Z);
    }

    [Theory]
    [InlineData(0, 0, 1, "0 1 2 3 4 5 6 7 8 9", "start end")]
    [InlineData(6, 2, 1, "6 5 4 3 2", "start end")]
    [InlineData(2, 4, 0.5f, "2 3 4", "start end")]
    [InlineData(3, 20, 500, "3 9", "start end")]
    public void An_action_plays_each_frame_of_a_clip_for_the_same_time(int from, int to, float speed, string frames, string exits)
    {
        using var book = OpenClip(Action(1, "TimeLine", AllExits, ("object", 5), ("from", from), ("to", to), ("speed", speed)));
        var timeline = book.Player.project.Find<Node>(5)!.Get<TimelineComponent>()!;
        var seen = new List<int>();
        book.Player.project.Find<BaseAction>(1)!.Start();
        while (book.Player.project.Find<TimelineAction>(1)!.isPlaying)
        {
            seen.Add(timeline.CurrentFrame);
            book.Host.Frame();
        }
        seen.Add(timeline.CurrentFrame);

        Assert.Equal(frames, string.Join(' ', seen.Distinct()));
        Assert.Equal(exits, book.Heard);
        var each = 60 / 10f / speed;
        Assert.All(speed > 10 ? [] : seen.CountBy(frame => frame), frame => Assert.InRange(frame.Value, each - 2, each + 3));
    }

    [Fact]
    public void The_shapes_of_a_clip_stand_turn_and_lie_as_each_frame_says()
    {
        using var book = OpenClip();
        var timeline = book.Player.project.Find<Node>(5)!.Get<TimelineComponent>()!;
        var (first, second) = (Shape(6), Shape(7));

        timeline.SetFrame(1);
        book.Host.Frame();
        Assert.Equal(new Vector3(2, 1, 0), first.Transform.LocalPosition);
        // A quarter to the left: what was at the right is above.
        Assert.Equal(0, (first.GetMesh()!.Vertices[1].Position - new Vector3(1, 1, 0)).Length, 0.001f);
        Assert.Equal<Color>(new Color32(255, 0, 0), first.meshRenderer!.Color);
        Assert.False(second.Visible);

        timeline.SetFrame(99);
        book.Host.Frame();
        Assert.Equal(new Vector3(2, 3, 0), first.Transform.LocalPosition);
        Assert.True(second.Visible && second.RendererSortingOrder < first.RendererSortingOrder);

        book.Player.project.pages[0].SceneObject.Active = false;
        Assert.Equal(new Vector3(1, -1, 0), first.GetMesh()!.Vertices[1].Position);

        MeshComponent Shape(int id) => book.Player.project.Find<Node>(id)!.meshComponent!;
    }

    [Fact]
    public void Fingers_find_a_shape_where_the_clip_has_it_now()
    {
        using var book = OpenClip();
        var (page, shape) = (book.Player.project.pages[0].SceneObject, book.Player.project.Find<Node>(6)!.meshComponent!);
        shape.ColliderReferenceCount++;
        shape.ColliderReferenceCount--;
        page.Active = false;
        page.Active = true;
        shape.ColliderReferenceCount++;
        Assert.Same(shape.GetMesh(), shape.GetCollider()!.Mesh);
    }

    [Fact]
    public void A_clip_that_plays_makes_no_garbage()
    {
        using var book = OpenClip(Action(1, "TimeLine", "", ("object", 5), ("loop", true), ("autostart", true)));
        book.Host.Play(2);
        Assert.Equal(0, Garbage.Of(() => book.Host.Play(2)));
    }

    [Theory]
    [InlineData("no data at all")]
    [InlineData("frameRate")]
    public void A_damaged_clip_is_told_once_and_costs_only_itself(string fault)
    {
        var clip = Clip();
        clip["frameRate"] = 0;
        using var book = OpenClip(fault == "frameRate" ? BOR.Encode(clip) : "no"u8.ToArray(),
            Action(1, "TimeLine", AllExits, ("object", 5)));
        book.Player.project.Find<BaseAction>(1)!.Start();
        book.Host.Play(1);
        Assert.Equal("start", book.Heard);
        Assert.Single(book.Host.Errors);
    }

    [Fact]
    public void The_bar_plays_a_clip_and_leads_to_any_place_in_it()
    {
        using var book = OpenClip(Action(1, "TimeLinePlayer", "", ("object", 5), ("autostart", true)));
        var timeline = book.Player.project.Find<Node>(5)!.Get<TimelineComponent>()!;
        var camera = book.Player.CurrentScene!.sceneCamera!.renderCamera!;
        var driver = new Driver();
        var handle = Control(15).Transform;
        Assert.Equal((true, false), (Control(11).Visible, Control(12).Visible));

        // Twice, as small children do.
        driver.Tap(At(-9, -5));
        book.Host.Play(0.1f);
        driver.Tap(At(-9, -5));
        book.Host.Play(0.4f);
        Assert.Equal((false, true), (Control(11).Visible, Control(12).Visible));
        Assert.InRange(timeline.CurrentFrame, 5, 6);
        Assert.Equal(timeline.CurrentTime * 10 - 5, handle.Position.X, 0.2f);

        // Beyond the end, and back: it goes on when the finger leaves.
        driver.Press(At(handle.Position.X, 0));
        driver.Move(At(9, 3));
        Assert.Equal((new Vector3(5, 0, 0), 9), (handle.Position, timeline.CurrentFrame));
        driver.Move(At(-2.8f, 3));
        Assert.Equal((-3, 2), (MathF.Round(handle.Position.X), timeline.CurrentFrame));
        book.Host.Play(0.5f);
        Assert.Equal(2, timeline.CurrentFrame);
        driver.Release();
        book.Host.Play(0.3f);
        Assert.InRange(timeline.CurrentFrame, 4, 6);

        driver.Tap(At(-9, -5));
        driver.Tap(At(3.5f, 0));
        book.Host.Play(0.3f);
        Assert.Equal((true, false, 8), (Control(11).Visible, timeline.IsPlaying(), timeline.CurrentFrame));
        driver.Tap(At(9, -5));
        Assert.Equal((0f, new Vector3(-5, 0, 0)), (timeline.CurrentTime, handle.Position));

        Node Control(int id) => book.Player.project.Find<Node>(id)!;

        Vector2 At(float x, float y) => camera.ToScreen((x, y, 0));
    }

    private static List<object?> Keys(string ease, params (float Time, float Value)[] keys) =>
        [.. keys.Select(key => new List<object?> { ease, key.Time, key.Value })];

    private static TinyBook Keyed(params (string Property, List<object?> Keys)[] tracks) => Keyed(tracks, "scene2d");

    private static TinyBook Keyed((string Property, List<object?> Keys)[] tracks, string scene, params (string, object?)[] components)
    {
        var properties = new Table();
        foreach (var (property, keys) in tracks)
            properties[property] = keys;
        var timeline = new Table { ["timeline"] = new Table { [6] = properties, ["six"] = properties, [77] = properties } };
        var page = Page([
            Node(5, ("components", new Table { ["timeline"] = timeline })),
            Node(6, ("components", new Table().AddValues([.. components.SelectMany(one => new[] { one.Item1, one.Item2 })])))]);
        page["type"] = scene;
        return new TinyBook(page);
    }

    private static TimelineComponent Timeline(TinyBook book) => book.Get<Node>(5).Get<TimelineComponent>()!;

    /// <summary>Ten frames in a second. The first shape turns in the second frame, the other one shows in the last.</summary>
    private static Table Clip() => new()
    {
        ["frames"] = 10,
        ["frameRate"] = 10,
        ["maxDepth"] = 2,
        ["characters"] = new List<object?>
        {
            Character(Frame(("depth", 2), ("translateY", 50)),
                Frame(("translateX", 100), ("rotate0", -1f), ("rotate1", 1f), ("scaleX", 0),
                    ("scaleY", 0f), ("colorMulti", new Color32(255, 0, 0))),
                null, Frame(("translateY", 150f)), Frame(), Frame(), Frame(), Frame(), Frame(), Frame()),
            Character(null, Frame(("clipDepth", 3)), null, null, null, null, null, null, null, Frame(("depth", 1))),
        },
    };

    private static Table Character(params object?[] frames) =>
        new() { ["id"] = 7, ["timelines"] = new List<object?> { frames.ToList() } };

    private static Table Frame(params (string Key, object? Value)[] values) =>
        new Table().AddValues([.. values.SelectMany(value => new[] { value.Key, value.Value })]);

    private static OpenBook OpenClip(params Table[] actions) => OpenClip(BOR.Encode(Clip()), actions);

    private static OpenBook OpenClip(byte[] clip, params Table[] actions)
    {
        var book = new OpenBook();
        book.Folder.Add("dance.bor", clip);
        book.Open(Page(
            [
                Node(5, ("components", new Table { ["timeline"] = new Table { ["swf"] = "dance" } }),
                    ("nodes", new List<object?> { Square(6, "7"), Square(7, "7_1") })),
                Node(9, ("position", new Vector3(0, 0, -20)), ("components", new Table { ["camera"] = new Table() })),
                Node(10, ("timeline_controls", true), ("nodes", new List<object?>
                {
                    Square(11, "PlayButton", (-9, -5)), Square(12, "PauseButton", (-9, -5)), Square(13, "StopButton", (9, -5)),
                    Named(Node(16, ("points", new[] { new Vector3(-5, 0, 0), new Vector3(5, 0, 0) })), "ProgressBar"),
                    Named(Node(17,
                        ("nodes", new List<object?> { Square(14, "ProgressHandler", width: 12), Square(15, "ProgressButton", (-5, 0)) })),
                        "ProgressStateMask"),
                })),
            ], actions));
        book.Turn(0);
        book.Host.Play(1);
        return book;
    }

    private static Table Square(int id, string name, Vector2 at = default, float width = 2) => Named(
        Node(id, ("position", (Vector3)at),
            ("components", new Table { ["mesh"] = new Table { ["width"] = width, ["height"] = 2f } })), name);

    private static Table Named(Table node, string name)
    {
        node["name"] = name;
        return node;
    }
}
