/*
 * Taps a node through a simulated pointer, or calls the action directly, and checks what TapTween
 * and Url actions tell, show and play. Open builds a page with a camera and node 5 in the middle
 * of the screen, and plays a frame; each test calls it first, because Node, Texts and Dispose
 * depend on _book. Reading Heard empties it, so each check covers what came since the last.
 */
using Director;
using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;

namespace Playhouse.Tests.Books;

public sealed class TapActionTests : IDisposable
{
    private const string AllExits = "MouseDown>99.down Start>99.start Complete>99.end Stop>99.stop";

    private static readonly Vector2 _middle = new(Screen.Width / 2, Screen.Height / 2);

    private readonly Driver _driver = new();
    private TinyBook _book = null!;

    private Node Node => _book.Get<Node>(5);

    public void Dispose() => _book.Dispose();

    /// <summary>
    /// A slide of 24 pixels is still a tap and one of 25 is not; MouseDown goes out at the press,
    /// so it is heard in both cases.
    /// </summary>
    [Theory]
    [InlineData(24, "down start end")]
    [InlineData(25, "down")]
    public void A_press_that_slides_too_far_is_no_tap(int pixels, string expected)
    {
        Open(Action(1, "TapTween", AllExits, _target));
        _driver.Drag(_middle, _middle + new Vector2(pixels, 0));
        Assert.Equal(expected, _book.Heard);
    }

    [Fact]
    public void A_bouncing_node_ignores_taps_until_it_rests_and_goes_on_with_its_own_scaling()
    {
        Open(
            Action(1, "TapTween", AllExits, _target, ("animate", true), ("time", 0.5f), ("scale", new Vector2(2, 0.5f))),
            Action(2, "Transform", "Complete>99.grown", _target,
                ("transform_type", "scale"), ("target_vector", new Vector3(3, 3, 1)), ("time", 2f)));
        _book.Call("2.Start");
        _book.Host.Play(1);
        // Taken 1 second into a scaling of 2 seconds; the bounce is measured against this size,
        // not against the node's first one.
        var rest = Node.Transform.Scale;
        _driver.Tap(_middle);
        _book.Host.Play(0.5f);
        Assert.InRange(Node.Transform.Scale.X / rest.X, 1.8f, 2.1f);
        _driver.Tap(_middle);
        // The second tap falls into the bounce: it tells of the press but starts nothing.
        Assert.Equal("down start down", _book.Heard);

        _book.Call("1.Stop");
        _book.Host.Play(0.6f);
        // Stop doesn't cut the bounce short, and its end is still told. The scaling waited
        // meanwhile: 1 + 0.5 + 0.6 = 2.1 seconds have been played since its start, yet its own 2
        // seconds aren't over and "grown" comes only later.
        Assert.Equal("stop end", _book.Heard);
        Assert.InRange(Node.Transform.Scale.X, rest.X, rest.X * 1.2f);
        _book.Host.Play(1.2f);
        Assert.Equal("grown", _book.Heard);
        _driver.Tap(_middle);
        Assert.Equal("", _book.Heard);
    }

    [Fact]
    public void A_copy_does_the_same_but_is_silent_and_one_of_another_kind_only_learns_whom_to_call()
    {
        Open(Action(1, "TapTween", AllExits, _target,
            ("animate", true), ("time", 0.5f), ("text", "Boing"), ("audio", new Table { ["key"] = "boing" })));
        var original = _book.Get<TapAction>(1);
        var copy = new TapAction { player = _book.Player, project = _book.Project, scene = original.scene };
        copy.Initialize(original);
        // The sound stays with the original: Initialize takes over the settings and the text, but
        // leaves the sound of the copy null.
        Assert.NotNull(original.sound);
        Assert.Equal((true, 0.5f, "Boing", null), (copy.animate, copy.time, copy.text?.text, copy.sound));

        var timer = new TimerAction { player = _book.Player, project = _book.Project, scene = original.scene };
        timer.Initialize(original);
        // Complete leads to 99.end only because Initialize handed the relations of the tap action
        // to the timer.
        timer.InvokeRelations("Complete");
        Assert.Equal("end", _book.Heard);
    }

    [Fact]
    public void Leaving_the_page_in_mid_bounce_tells_nobody_and_leaves_nothing()
    {
        Open(Action(1, "TapTween", AllExits, _target, ("animate", true), ("time", 1f), ("text", "Boing")));
        _driver.Tap(_middle);
        _book.Host.Play(0.5f);
        Assert.Single(Texts());
        _book.Player.CurrentScene!.StopPlaying();
        _book.Host.Frame();
        // The page stops in mid bounce: neither Complete nor Stop is told, and the node is back at
        // its own size.
        Assert.Equal("down start", _book.Heard);
        Assert.Equal(Vector3.One, Node.Transform.Scale);
        Assert.Empty(Texts());
    }

    /// <summary>
    /// x and y are parts of the screen's width and height. At 0.9 of the height the word goes down
    /// instead of up; near the right edge it drifts to the left, near the left edge to the right,
    /// and in the middle it stays within 0.01 of a straight line.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 0.5f, "0", 1)]
    [InlineData(0.5f, 0.9f, "0", -1)]
    [InlineData(0.95f, 0.5f, "left", 1)]
    [InlineData(0.05f, 0.5f, "right", 1)]
    public void A_word_flies_away_from_its_thing_and_from_the_edges_and_takes_the_place_of_the_last(float x, float y, string side, int up)
    {
        Open(Action(1, "TapTween", "", _target,
            ("locales", new Table { ["default"] = new Table { ["text"] = "Boing" } }), ("stroke_size", 1f)));
        var point = _book.Player.CurrentScene!.sceneCamera!.renderCamera!.ToWorld(new Vector2(Screen.Width * x, Screen.Height * y));
        Node.Transform.Position = point;
        // Both taps make a word, but Single below may find only one, so the second has to replace
        // the first.
        _book.Get<TapAction>(1).Tap(Node, point);
        _book.Get<TapAction>(1).Tap(Node, point);
        _book.Host.Frame();
        var text = Texts().Single();
        Assert.Equal("Boing", text.Text);
        Assert.True(text.Order > 32000);
        var begin = text.Transform.Position;
        Assert.True((begin.Y - point.Y) * up > Node.meshComponent!.GetMesh()!.Bounds.Extents.Y);
        _book.Host.Play(0.8f);
        var way = text.Transform.Position - begin;
        Assert.Equal(up, MathF.Sign(way.Y));
        Assert.InRange(way.X, side == "right" ? 1 : side == "left" ? -7 : -0.01f, side == "right" ? 7 : side == "left" ? -1 : 0.01f);
        _book.Host.Play(1.4f);
        Assert.Empty(Texts());
    }

    [Fact]
    public void The_sound_of_a_tap_follows_the_reader_s_switch_and_the_pause_of_its_page()
    {
        Open(Action(1, "TapTween", "", _target, ("audio", new Table { ["key"] = "giggle" }), ("tag", "SoundFX"), ("volume", 0.5f)));
        var sound = _book.Get<TapAction>(1).sound!;
        sound.audioClip = SoundClip.FromSamples("giggle", new float[Mixer.Rate]);
        _driver.Tap(_middle);
        var source = sound.audioSource!;
        Assert.Equal((true, 0.5f, false), (source.IsPlaying, source.Volume, source.Mute));

        _book.Player.audioManager.Set("SoundFX", false);
        Assert.True(source.Mute);
        // The switch and the pause each mute the source by themselves: turning the effects on
        // during the pause leaves it mute, and only the end of the pause lets it sound.
        _book.Player.CurrentScene!.IsPaused = true;
        _book.Player.audioManager.Set("SoundFX", true);
        Assert.True(source.Mute);
        _book.Player.CurrentScene.IsPaused = false;
        Assert.False(source.Mute);

        _book.Player.CurrentScene.StopPlaying();
        _book.Host.Frame();
        Assert.True(source.SceneObject.IsGone);
    }

    [Fact]
    public void A_link_goes_at_each_tap_to_whoever_opened_the_book_and_nowhere_else()
    {
        Open(Action(1, "Url", AllExits, ("object", 5), ("url", " https://example.org ")));
        // Two starts count as one: the three taps give three pairs of start and end, the first of
        // them although nobody takes the address yet.
        _book.Call("1.Start 1.Start");
        _driver.Tap(_middle);
        Assert.DoesNotContain(_book.Host.Entries, entry => entry.Text.Contains("example.org"));

        var opened = new List<string>();
        _book.Player.playerStoreBinding.onOpenUrl = opened.Add;
        _driver.Tap(_middle);
        _driver.Tap(_middle);
        Assert.Equal("start end start end start end", _book.Heard);
        _book.Call("1.Stop");
        _driver.Tap(_middle);
        Assert.Equal("stop", _book.Heard);
        // Only the two taps made after onOpenUrl was set arrive, with the spaces around the
        // address cut off.
        Assert.Equal(["https://example.org", "https://example.org"], opened);
    }

    private static readonly (string, object?) _target = ("objects", new[] { 5 });

    private void Open(params Table[] actions)
    {
        // Sets autostart over whatever the test gave: a TapTween begins with the page, while
        // Transform and Url wait for Call.
        foreach (var action in actions)
            action["autostart"] = action["type"] is "TapTween";
        _book = new TinyBook(Page(
            [
                TinyBook.Node(90, ("position", new Vector3(0, 0, -20)), ("components", new Table { ["camera"] = new Table() })),
                TinyBook.Node(5, ("components", new Table { ["mesh"] = new Table { ["width"] = 10f, ["height"] = 10f } })),
            ],
            actions));
        _book.Host.Frame();
    }

    private IEnumerable<Label> Texts() => _book.Player.CurrentScene!.SceneObject.GetAllBelow<Label>();
}
