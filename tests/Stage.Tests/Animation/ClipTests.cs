/*
 * Checks clips and the ClipPlayer that plays them without a state machine: how keys lead to
 * values, when events are called, which parts a track finds and what is put back after Stop. Most
 * tests use _player, which sits on the bear that the constructor adds to the host; the tests on
 * buttons, framed figures and trees build objects and players of their own. A test plays a clip,
 * runs the host for some seconds or a frame and reads the parts. Times and values are chosen so
 * that the expected number can be worked out by hand.
 */
namespace Stage.Tests;

public sealed class ClipTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly ClipPlayer _player = new();
    private readonly SceneObject _bear;

    /// <summary>
    /// xUnit calls this before each test, so each begins with a fresh bear in its drawn pose and a
    /// player that has not played yet.
    /// </summary>
    public ClipTests() => _bear = _host.Root.Add(Figures.Bear(_player));

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The first key decides how the way from 0 to 10 is taken. At a quarter, Linear gives 2.5 and
    /// Smooth gives 10 * 0.25² * (3 - 2 * 0.25) = 1.5625; Stepped holds 0 almost up to the next
    /// key. At 1.5 both neighbouring keys are 10, so the result is 10.
    /// </summary>
    [Theory]
    [InlineData(Interpolation.Linear, 0.25f, 2.5f)]
    [InlineData(Interpolation.Stepped, 0.99f, 0)]
    [InlineData(Interpolation.Smooth, 0.25f, 1.5625f)]
    [InlineData(Interpolation.Smooth, 1.5f, 10)]
    [InlineData(Interpolation.Corner, 0.5f, 7.5f)]
    public void Keys_lead_to_each_other_in_their_own_way(Interpolation interpolation, float time, float value)
    {
        var track = new NumberTrack("part", PoseChannel.X,
            [(0, 0, interpolation), (1, 10, Interpolation.Smooth), (2, 10, Interpolation.Smooth)]);
        var piece = 0;
        Assert.Equal(value, track.At(time, ref piece), 0.001f);
    }

    [Fact]
    public void A_clip_calls_its_events_at_their_times_in_every_round()
    {
        var calls = new List<string>();
        var clip = new Clip("ring", 0.5f,
            Clip.Call<Bell>(0, b => b.Ring(calls, 1)), Clip.Call<Bell>(0.3f, b => b.Ring(calls, 2)),
            Clip.Call(0.4f, () => throw new InvalidOperationException("oops")))
        { Loops = true };
        _bear.Add(new Bell());
        _player.Play(clip);
        // Rounds begin at 0, 0.5 and 1, which makes three times "ring 1". The second call falls at
        // 0.3 and 0.8, as 1.3 is too late, and the throwing one at 0.4 and 0.9, which makes two
        // errors. A throwing event does not stop the clip.
        _host.Play(1.15f);

        Assert.Equal(["ring 1", "ring 2", "ring 1", "ring 2", "ring 1"], calls);
        Assert.Equal(2, _host.Errors.Count());
    }

    /// <summary>
    /// One part that is found is enough, as in the last row. Hat and rim do exist, but under a
    /// player of their own, so the bear's player does not reach them.
    /// </summary>
    [Theory]
    [InlineData("tail", "paw", true)]
    [InlineData("hat", "rim", true)]
    [InlineData("tail", "head", false)]
    public void A_clip_that_finds_none_of_its_parts_is_an_error(string one, string other, bool isError)
    {
        _bear.Find("head")!.Add(new SceneObject("hat", new ClipPlayer(), new SceneObject("rim")));

        _player.Play(new Clip("wag", 1, Clip.Turn(one, (0, 20)), Clip.Switch(other, (0, false))));
        _host.Play(0.1f);

        Assert.Equal(isError, _host.Errors.Any());
    }

    [Fact]
    public void Clips_that_only_wait_and_ready_movements_may_find_nothing()
    {
        var stone = new ClipPlayer();
        _host.Root.Add("Stone", stone);
        // The stone has no parts. A clip that only calls an event needs none, and the ready
        // movements are let off although they name some.
        foreach (var clip in Movements.All.Prepend(new Clip("wait", 1, Clip.Call(0, static () => { }))))
        {
            stone.Play(clip, blend: 0);
            _host.Play(0.1f);
        }

        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void A_player_plays_by_name_stops_and_lets_go()
    {
        _player.Clips = [new("lean", 0.5f, Clip.Turn("head", (0, 20)), Clip.Show("mouth", (0, "open")))];
        Assert.True(_player.Play("lean"));
        _host.Play(0.3f);
        Assert.True(_player.IsPlaying);
        Assert.Equal(20, _bear.Part("head").Angle, 0.01f);
        // Show turns on the picture it names and turns off the others of the group: the bear is
        // drawn with a smile.
        Assert.Equal((true, false), (_bear.Find("mouth.open")!.Active, _bear.Find("mouth.smile")!.Active));

        // 0.6 seconds in all, past the clip's 0.5.
        _host.Play(0.3f);
        Assert.False(_player.IsPlaying);
        _player.Stop();
        // Stop leads back over a short blend, so the drawn pose is checked only after some time.
        _host.Play(0.2f);
        Assert.Equal(0, _bear.Part("head").Angle, 0.01f);
        Assert.True(_bear.Find("mouth.smile")!.Active);
        Assert.False(_player.Play("leen"));
    }

    [Fact]
    public void After_a_full_turn_nothing_turns_back()
    {
        // At -360 the head looks as it does at 0. A blend back by the plain number would spin it
        // once around.
        _player.Play(new("round", 0.2f, Clip.Turn("head", (0, 0), (0.2f, -360))), 0);
        _host.Play(0.3f);
        _player.Stop();
        for (var i = 0; i < 10; i++)
        {
            // A spin would show only on the way, so each frame is checked, not just the last.
            _host.Frame();
            Assert.Equal(0, Calc.AngleBetween(0, _bear.Part("head").Angle), 0.01f);
        }
    }

    [Fact]
    public void Parts_are_found_by_name_path_or_beginning()
    {
        // The star takes both arms by the beginning of their name, and the path finds the eye
        // under the head. The other eye does not hang on the body, so its track finds nothing and
        // it stays at 0.
        var clip = new Clip("all", 1, Clip.Turn("arm*", (0, 10)), Clip.Turn("head/eye-left", (0, 20)),
            Clip.Turn("body/eye-right", (0, 30)));
        _player.Play(clip, 0);
        _host.Frame();

        Assert.Equal("10 10 20 0",
            string.Join(' ', new[] { "arm-left", "arm-right", "eye-left", "eye-right" }.Select(p => MathF.Round(_bear.Part(p).Angle))));
    }

    [Fact]
    public void A_whole_figure_hops_while_code_moves_it()
    {
        _player.Play(new("up", 1, Clip.Lift(Clip.Whole, (0, 3)), Clip.Scale(Clip.Whole, (0, 2))), 0);
        for (var i = 0; i < 10; i++)
        {
            // Code moves the bear while the clip lifts and scales it. The position must read back
            // as written, 10 and 0, with nothing of the hop in it.
            _bear.Transform.Position += (1, 0);
            _host.Frame();
        }

        Assert.Equal((10, 0), _bear.Transform.Position);
        // The head rests at height 2; doubled and lifted by 3 it is at 7.
        Assert.Equal((10, 7), _bear.Part("head").Position);
        // Going to world space and back must cancel out, so both directions have to count the hop
        // and the scale.
        Assert.Equal((1, 2), _bear.Transform.ToLocal(_bear.Transform.ToWorld((1, 2))));
    }

    [Fact]
    public void A_button_hops_by_its_own_height_and_keeps_its_anchored_place()
    {
        var player = new ClipPlayer();
        var canvas = _host.Root.Add("Canvas", new Canvas());
        var button = canvas.Add("Button", LayoutRect.At(Alignment.Center, (10, 20), (100, 200)), new Image(), player);
        _host.Frame();
        var middle = button.Rect.WorldBounds.Center;
        // With ForFigures a lift is a share of the height, so 0.5 raises the button by half of its
        // own bounds.
        player.Play(new("up", 1, Clip.Lift(Clip.Whole, (0, 0.5f))) { ForFigures = true }, 0);
        _host.Frame();

        Assert.Equal((10, 20), button.Rect.AnchoredPosition);
        Assert.Equal(button.Rect.WorldBounds.Size.Y / 2, button.Rect.WorldBounds.Center.Y - middle.Y, 0.01f);
    }

    [Fact]
    public void A_figure_in_a_frame_hops_by_its_own_height()
    {
        var player = new ClipPlayer();
        var figure = Figure.Make(new FigureData([new FigurePart("star", -1, default, new Sprite(new Texture(100, 200)))])
        {
            Size = (100, 200),
        });
        figure.Add(player);
        _host.Root.Add("Canvas", new Canvas()).Add("Star", LayoutRect.At(Alignment.Center), new FigureFrame { Figure = figure });
        _host.Frame();
        // Read after a first frame and before the clip, so that the difference holds the hop
        // alone: half of the height of 200.
        var rest = figure.Transform.ToWorld(default).Y;
        player.Play(new("up", 1, Clip.Lift(Clip.Whole, (0, 0.5f))) { ForFigures = true }, 0);
        _host.Frame();

        Assert.Equal(100, figure.Transform.ToWorld(default).Y - rest, 0.01f);
    }

    [Fact]
    public void A_drawn_figure_hops_by_the_height_that_is_seen_of_it()
    {
        var player = new ClipPlayer();
        var tree = new SceneObject("Tree", new Figure(), new SpriteRenderer { Sprite = new Sprite(new Texture(100, 200)) }, player);
        var crown = tree.Add("Crown", at: (0, 50), new SpriteRenderer { Sprite = new Sprite(new Texture(100, 100)) });
        // The hidden crown sits 50 units up and would make the tree far taller if it counted. The
        // hop of 1 is half of a height of 2, that of the trunk's picture alone.
        crown.Active = false;
        _host.Root.Add(tree);
        player.Play(new("up", 1, Clip.Lift(Clip.Whole, (0, 0.5f))) { ForFigures = true }, 0);
        _host.Frame();

        Assert.Equal(1, crown.Transform.Position.Y - 50, 0.01f);
    }

    [Fact]
    public void A_part_fades_with_all_that_hangs_on_it()
    {
        // The eye hangs on the head and has an alpha of its own. The fade multiplies it, 0.8 * 0.5
        // = 0.4, and leaves the other channels; after Stop it returns to 0.8, not to 1.
        var eye = _bear.Find("eye-left")!.Add(new SpriteRenderer { Color = new Color(1, 0.5f, 0, 0.8f) });
        _player.Play(new("fade", 1, Clip.Fade("head", (0, 0.5f))), 0);
        _host.Frame();
        Assert.Equal(new Color(1, 0.5f, 0, 0.4f), eye.Color);

        _player.Stop();
        _host.Play(0.3f);
        Assert.Equal(new Color(1, 0.5f, 0, 0.8f), eye.Color);
    }

    private sealed class Bell : Component
    {
        public void Ring(List<string> calls, int times) => calls.Add("ring " + times);
    }
}
