/*
 * Plays a book whose node 5 gives off particles, and checks when they start, end, fade, turn with
 * the node and outlive a removed copy. Open puts the settings into the record of node 5 and adds
 * action 1, which runs the particles, and action 2, which makes copies of the node. Events of
 * action 1 are collected by the book and read through Heard, while Emitter gives the live
 * particles to count and measure. Host.Play moves the time on, so the expected numbers follow from
 * rate, life and seconds played.
 */
using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;

namespace Playhouse.Tests.Books;

public sealed class ParticlesTests : IDisposable
{
    private TinyBook _book = null!;

    private ParticlesComponent Snow => _book.Get<Node>(5).particlesComponent!;

    private ParticleEmitter Emitter => Snow.particleSystem!;

    public void Dispose() => _book.Dispose();

    /// <summary>
    /// Without a time the rate is the number of bursts. With one, the time decides: in 1.5 seconds
    /// there is room for bursts at 0 and 1, whatever the rate of 9 says.
    /// </summary>
    [Theory]
    [InlineData(3, 0f, 3)]
    [InlineData(9, 1.5f, 2)]
    [InlineData(0, 0.7f, 1)]
    public void Shots_come_in_bursts_and_complete_a_step_after_the_last(int rate, float time, int bursts)
    {
        Open(time, ("shots", true), ("rate", (float)rate), ("count", 20), ("life_time", new Vector2(0.7f, 1.1f)));
        _book.Call("1.Start");
        Assert.Equal(20, Emitter.Count);
        // A burst each 0.7 + 0.75 * (1.1 - 0.7) seconds.
        _book.Host.Play(bursts - 0.5f);
        // The first burst comes with the start, so half a step before the end the last one is out.
        // Three bursts of 20 make the newest particle number 60.
        Assert.Equal(bursts * 20, Emitter.Particles[^1].Number);
        Assert.Equal("start", _book.Heard);
        // This passes the end of the last step by 0.1 seconds; "end" must not come earlier, with
        // the last burst itself.
        _book.Host.Play(0.6f);
        Assert.Equal("end", _book.Heard);
    }

    [Theory]
    [InlineData("", "start end")]
    [InlineData("1.Stop", "start stop")]
    [InlineData("1.Pause", "start end")]
    public void A_shower_ends_after_its_time_or_when_it_is_stopped_and_what_flies_finishes(string entry, string heard)
    {
        Open(2, ("rate", 10f), ("life_time", new Vector2(1, 1)));
        // Hidden on purpose, since starting the action has to show the node again.
        _book.Get<Node>(5).Visible = false;
        _book.Call("1.Start");
        Assert.True(_book.Get<Node>(5).Visible);
        _book.Host.Play(1.5f);
        // A rate of 10 and a life of one second keep about 10 in the air.
        Assert.InRange(Emitter.Count, 9, 11);
        if (entry != "")
            _book.Call(entry);
        // Now 2.1 seconds have gone, just over the time of 2. Stopping reports "stop" in place of
        // "end", and pausing changes nothing in what is heard. In all cases some particles still
        // fly and are gone a lifetime later.
        _book.Host.Play(0.6f);
        Assert.Equal(heard, _book.Heard);
        Assert.InRange(Emitter.Count, 1, 10);
        _book.Host.Play(1.1f);
        Assert.Equal(0, Emitter.Count);
    }

    [Fact]
    public void Snow_that_fell_before_the_page_opened_is_there_and_goes_on_without_a_jump()
    {
        Open(0, ("prewarm", true), ("rate", 10f), ("life_time", new Vector2(4, 4)), ("velocity", new Vector3(0, -1, 0)));
        _book.Host.Play(0.1f);
        // Ten a second for a life of 4 seconds make 40 at once. The oldest, at index 0, has fallen
        // nearly 4 units at speed 1.
        Assert.InRange(Emitter.Count, 38, 41);
        Assert.InRange(Emitter.Particles[0].Position.Y, -4, -3.8f);
        // Hidden, it goes on snowing.
        _book.Get<Node>(5).Opacity = 0;
        _book.Host.Play(0.5f);
        Assert.InRange(Emitter.Count, 38, 41);
        Assert.Equal(0, Emitter.Color.A);

        // The page opens again, after something has turned the cloud.
        _book.Get<Node>(5).localRotation = (0, 0, 90);
        _book.Host.Play(0.1f);
        // Closing and showing the page puts the node's turn back. Were it still turned by 90
        // degrees, the snow would drift sideways and Y would stay near 0.
        _book.Player.CurrentScene!.SceneObject.Active = false;
        _book.Show(_book.Player.CurrentScene);
        Assert.InRange(Emitter.Particles[0].Position.Y, -4, -3.8f);
    }

    /// <summary>
    /// Warming up would have to go through a billion seconds in one case and a billion particles in
    /// the other; the count stays within 10,000 in both.
    /// </summary>
    [Theory]
    [InlineData(10, 1e9f)]
    [InlineData(int.MaxValue, 1f)]
    public void A_damaged_record_neither_hangs_nor_fills_the_memory(int count, float life)
    {
        Open(0, ("prewarm", true), ("rate", 1e9f), ("count", count), ("life_time", new Vector2(life, life)));
        _book.Host.Play(0.1f);
        Assert.InRange(Emitter.Count, 1, 10_000);
    }

    [Fact]
    public void Ways_turn_with_the_node_and_stay_as_long_as_they_are_when_it_grows()
    {
        Open(0, ("rate", 1f), ("velocity", new Vector3(0, 2, 0)), ("emitter_type", "CubeZone"), ("box_size", new Vector3(1, 0, 0)));
        var node = _book.Get<Node>(5);
        (node.localRotation, node.Transform.Scale) = ((0, 0, 90), (3, 3, 1));
        _book.Host.Play(0.5f);
        var flake = Emitter.Particles[0];
        // The velocity (0, 2) turned by 90 degrees is (-2, 0), which gives -1 after half a second.
        // Scaled by 3 it would be -3.
        Assert.InRange(flake.Position.X, -1.2f, -0.8f);
        // The zone does grow with the node: its width of 1 now lies along Y and reaches 1.5 to
        // either side.
        Assert.InRange(flake.Position.Y, -1.5f, 1.5f);
    }

    /// <summary>
    /// Keys are written as time:alpha. When the shares overlap, as 0.7 and 0.6 do, the curve is
    /// sampled at sevenths and both fades are multiplied: at 3/7 this is 0.61 * 0.95 = 0.58.
    /// </summary>
    [Theory]
    [InlineData(0.3f, 0.2f, "0:0 0.3:1 0.8:1 1:0")]
    [InlineData(0f, 0.5f, "0:1 0.5:1 1:0")]
    [InlineData(0f, 0f, "0:1 1:1")]
    [InlineData(0.7f, 0.6f, "0:0 0.14:0.2 0.29:0.41 0.43:0.58 0.57:0.58 0.71:0.48 0.86:0.24 1:0")]
    public void Particles_come_and_go_in_their_shares_of_a_life(float fadeIn, float fadeOut, string expected)
    {
        Open(0, ("life_opacity", new Vector2(fadeIn, fadeOut)),
            ("life_color", new List<object?> { new Color32(255, 0, 0), new Color32(0, 0, 255) }));
        var colors = Emitter.ColorOverLife!;
        var keys = colors.Alphas.Select(key => FormattableString.Invariant($"{key.Time:0.##}:{key.Alpha:0.##}"));
        Assert.Equal(expected, string.Join(' ', keys));
        Assert.Equal((1, 1), (colors.At(0).R, colors.At(1).B));
    }

    [Fact]
    public void A_copy_flies_like_its_node_and_what_flies_outlives_it()
    {
        Open(0, ("rate", 20f), ("count", 33), ("life_time", new Vector2(2, 2)), ("blending", "additive"));
        _book.Call("2.Start");
        var copy = _book.Get<InstantiateAction>(2).Instantiate((3, 0, 0))!;
        _book.Host.Play(1);
        var sparks = copy.node.particlesComponent!.particleSystem!;
        Assert.Equal((33, 20, 2), (sparks.MaxCount, sparks.Rate, sparks.Life.To));
        Assert.Equal("BookPlayer/ParticlesAdditive", sparks.Material!.Shader.Name);
        // Rate times life would be 40, so the limit of 33 is what holds the number down.
        Assert.InRange(sparks.Count, 30, 33);

        copy.Remove();
        _book.Host.Play(0.5f);
        Assert.Null(copy.Alive());
        // The emitter was fetched before the removal, as it can no longer be reached through the
        // copy. It lives on until its last particle has finished, at most 2 seconds later, and
        // then goes too.
        Assert.InRange(sparks.Count, 1, 33);
        _book.Host.Play(2);
        Assert.Null(sparks.Alive());

        var brief = _book.Get<InstantiateAction>(2).Instantiate((3, 0, 0))!;
        sparks = brief.node.particlesComponent!.particleSystem!;
        brief.Remove();
        _book.Host.Play(0.1f);
        Assert.Null(brief.Alive());
        // A copy removed at once still leaves 20 or more, though a rate of 20 brings only 2 in a
        // tenth of a second.
        Assert.InRange(sparks.Count, 20, 33);
    }

    private void Open(float time, params (string Key, object? Value)[] settings)
    {
        var particles = new Table();
        foreach (var (key, value) in settings)
            particles[key] = value;
        // The particles start by themselves only without a time and without shots; the other tests
        // call "1.Start".
        _book = new TinyBook(Page([Node(5, ("components", new Table { ["particles"] = particles }))],
            Action(1, "Particle", "Start>99.start Complete>99.end Stop>99.stop",
                ("object", 5), ("time", time), ("autostart", time == 0 && !particles.ContainsKey("shots"))),
            Action(2, "Instantiate", "", ("object", 5))));
    }
}
