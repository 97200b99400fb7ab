/*
 * Checks how a Sequence plays tweens one after another and side by side, as a whole that can loop,
 * ease, wait and end. Most tests move one shared Transform, play a stretch of time and compare
 * Place, its rounded position, with a value worked out by hand. Tell notes callbacks in a shared
 * list, which shows whether they ran and in what order. Path builds the three-second sequence that
 * several tests share.
 */
namespace Stage.Tests;

public sealed class SequenceTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Transform _thing;
    private readonly List<string> _calls = [];

    public SequenceTests() => _thing = _host.Root.Add("Thing").Transform;

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The move to 4 takes the first second and the rest the second one. At 2.5 both last moves are
    /// halfway, from 4 to 8 and from 0 to 4, which gives "6 2".
    /// </summary>
    [Theory]
    [InlineData(0.5f, "2 0", "")]
    [InlineData(1.5f, "4 0", "moved")]
    [InlineData(2.5f, "6 2", "moved")]
    [InlineData(3f, "8 4", "moved both done")]
    public void Parts_run_behind_and_beside_each_other(float seconds, string place, string calls)
    {
        Path().OnDone(Tell("done"));

        _host.Play(seconds);

        Assert.Equal(place, Place);
        Assert.Equal(calls, string.Join(" ", _calls));
    }

    /// <summary>
    /// One pass takes 3 seconds, so 3.5 is half a second into the second one. Restart gives 2
    /// again, going back gives the place of second 2.5, and Incremental adds the 8 and 4 of the
    /// first pass.
    /// </summary>
    [Theory]
    [InlineData(Loop.Restart, 3.5f, "2 0")]
    [InlineData(Loop.Restart, 6f, "8 4")]
    [InlineData(Loop.BackAndForth, 3.5f, "6 2")]
    [InlineData(Loop.BackAndForth, 5.5f, "2 0")]
    [InlineData(Loop.BackAndForth, 6f, "0 0")]
    [InlineData(Loop.Incremental, 3.5f, "10 4")]
    [InlineData(Loop.Incremental, 6f, "16 8")]
    public void Loops_count_for_the_whole(Loop loop, float seconds, string place)
    {
        Path().Loops(2, loop);

        _host.Play(seconds);

        Assert.Equal(place, Place);
    }

    [Fact]
    public void Finishing_runs_all_callbacks_and_killing_none()
    {
        Path().Append(new Sequence().Append(_thing.ScaleTo(2, 1).OnDone(Tell("inner")))).Finish();
        Assert.Equal("8 4", Place);
        Assert.Equal(2, _thing.Scale.X);
        Assert.Equal(["moved", "both", "inner"], _calls);

        var killed = Path();
        // This path starts at 8 and goes to 4 first, so half a second brings it to 6. It is killed
        // before "moved" is due, and the count of calls stays at 3.
        _host.Play(0.5f);
        killed.Kill();
        _host.Play(4);

        Assert.Equal("6 4", Place);
        Assert.Equal(3, _calls.Count);
    }

    [Fact]
    public void In_the_physics_steps_the_parts_move_there_too()
    {
        new Sequence().Append(_thing.MoveXTo(50, 1).Ease(Ease.Linear)).Append(_thing.Shake((1, 0), 0.5f)).InSteps();
        // The first frame is too short for a physics step. The second one brings a single step,
        // which at 50 a second moves the thing by 1.
        _host.Frame();
        Assert.Equal("0 0", Place);
        _host.Frame();
        Assert.Equal("1 0", Place);
        _host.Play(2);
        Assert.Equal("50 0", Place);
    }

    [Fact]
    public void An_inner_sequence_runs_back_through_its_own_loops()
    {
        var inner = new Sequence().Append(_thing.MoveXTo(4, 1).Ease(Ease.Linear)).Call(Tell("call")).Loops(2);
        new Sequence().Append(inner).Loops(2, Loop.BackAndForth);

        // The inner sequence lasts 2 seconds, so 2.5 is half a second into the way back: its time
        // is 1.5, halfway through its second loop. At 3.25 its time is 0.75, in the first loop.
        // The calls run on the way forward only.
        _host.Play(2.5f);
        Assert.Equal("2 0", Place);
        _host.Play(0.75f);
        Assert.Equal("3 0", Place);
        _host.Play(1);
        Assert.Equal("0 0", Place);
        Assert.Equal(["call", "call"], _calls);
    }

    [Fact]
    public void The_whole_can_be_eased_relative_delayed_and_run_in_real_time()
    {
        _thing.Position = (1, 0);
        Clock.Scale = 0;
        new Sequence()
            .Append(_thing.MoveXTo(2, 1).Ease(Ease.Linear))
            .Append(_thing.MoveXTo(2, 1).Ease(Ease.Linear))
            .Ease(Ease.InQuad).Relative().Delay(1).InRealTime();

        // After the delay one of two seconds has passed. Half the time eases to a quarter, which
        // is half of the first move: 1 + 1 = 2. At the end both moves have added their 2.
        _host.Play(2);
        Assert.Equal("2 0", Place);
        _host.Play(1);
        Assert.Equal("5 0", Place);
    }

    [Fact]
    public void A_gone_target_or_an_error_ends_only_its_part()
    {
        var other = _host.Root.Add("Other").Transform;
        new Sequence()
            .Append(_thing.MoveXTo(4, 1))
            .Join(other.MoveXTo(4, 1))
            .Call(() => throw new InvalidOperationException("no sound"))
            .Append(_thing.MoveYTo(4, 1))
            .OnDone(Tell("done"));
        _host.Play(0.5f);

        other.SceneObject.Destroy();
        _host.Play(2);

        Assert.Equal("4 4", Place);
        Assert.Equal(["done"], _calls);
        // The callback's error is the only one: a target that is gone ends its move silently, and
        // the parts behind them still run.
        Assert.Contains("no sound", Assert.Single(_host.Errors));
    }

    [Fact]
    public void An_endless_one_ends_with_the_last_thing_that_it_moved()
    {
        var calls = 0;
        var thing = _host.Root.Add("Hand");
        var sequence = new Sequence().Append(thing.Transform.MoveXTo(1, 0.1f)).Call(() => calls++).Endless();

        // With its only target gone the sequence has to stop by itself, or it would go round and
        // call back for ever.
        thing.DestroyNow();
        _host.Play(1);

        Assert.Equal(0, calls);
        Assert.False(sequence.IsRunning);
    }

    private string Place => $"{MathF.Round(_thing.Position.X, 2)} {MathF.Round(_thing.Position.Y, 2)}";

    /// <summary>Right, a rest, then up and right at once.</summary>
    private Sequence Path() => new Sequence()
        .Append(_thing.MoveXTo(4, 1).Ease(Ease.Linear))
        .Call(Tell("moved"))
        .Interval(1)
        .Append(_thing.MoveXTo(8, 1).Ease(Ease.Linear))
        .Join(_thing.MoveYTo(4, 1).Ease(Ease.Linear).OnDone(Tell("both")));

    /// <summary>
    /// Returns the action instead of adding the word, so that it is noted when the sequence calls
    /// and not while it is built.
    /// </summary>
    private Action Tell(string word) => () => _calls.Add(word);
}
