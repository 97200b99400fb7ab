namespace Stage.Tests;

public sealed class TweenTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Transform _thing;
    private readonly List<string> _calls = [];

    public TweenTests() => _thing = _host.Root.Add("Thing").Transform;

    private float X => MathF.Round(_thing.Position.X, 3);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_tween_ends_slowly_on_exactly_its_end()
    {
        _thing.MoveTo((0.1f, 0.3f), 1);

        _host.Play(0.5f);
        Assert.Equal(0.075f, _thing.Position.X, 0.0001f);
        _host.Play(0.5f);
        Assert.Equal(new Vector3(0.1f, 0.3f), _thing.Position);
    }

    [Fact]
    public void Start_values_are_read_when_it_really_begins()
    {
        _thing.MoveXTo(10, 1).Ease(Ease.Linear).Delay(0.5f);
        _thing.Position = (4, 1);

        _host.Play(1);

        Assert.Equal(7, X);
        Assert.Equal(1, _thing.Position.Y);
    }

    [Theory]
    [InlineData(Loop.Restart, 1.5f, 2f)]
    [InlineData(Loop.BackAndForth, 1.25f, 3f)]
    [InlineData(Loop.BackAndForth, 9f, 0f)]
    [InlineData(Loop.AddUp, 1.5f, 6f)]
    [InlineData(Loop.AddUp, 9f, 16f)]
    public void Loops_repeat_turn_or_go_on(Loop loop, float seconds, float expected)
    {
        _thing.MoveXTo(4, 1).Ease(Ease.Linear).Loops(4, loop);

        _host.Play(seconds);

        Assert.Equal(expected, X);
    }

    [Fact]
    public void Callbacks_come_in_order_and_each_behind_those_already_set()
    {
        var tween = _thing.MoveXTo(4, 1 / 60f).Loops(2)
            .OnStart(Tell("start")).OnLoop(Tell("loop")).OnUpdate(Tell("step")).OnDone(Tell("done")).OnKill(Tell("kill"));
        tween.OnDone(Tell("too"));
        Assert.Empty(_calls);

        _host.Play(1);

        Assert.Equal("start, loop, step, step, loop, done, too, kill", string.Join(", ", _calls));
        Assert.False(tween.IsRunning);
    }

    [Fact]
    public void One_without_length_ends_at_its_first_update_and_not_before()
    {
        _thing.MoveXTo(4, 0).OnDone(() => _thing.MoveXTo(5, 0));
        Assert.Equal(0, X);

        _host.Frame();
        Assert.Equal(4, X);
        _host.Frame();
        Assert.Equal(5, X);
    }

    [Fact]
    public void The_latest_of_several_on_one_value_wins()
    {
        _thing.MoveXTo(10, 1);
        _thing.MoveXTo(-10, 1);

        _host.Play(1);

        Assert.Equal(-10, X);
    }

    [Fact]
    public void Kill_leaves_the_values_and_finish_takes_them_to_the_end()
    {
        var other = _host.Root.Add("Other").Transform;
        _thing.MoveXTo(10, 1).Ease(Ease.Linear).OnDone(Tell("killed one done")).OnKill(Tell("kill"));
        other.MoveXTo(10, 1).Delay(5).Loops(3).OnStart(Tell("start")).OnLoop(Tell("loop")).OnDone(Tell("done"));
        other.TurnBy(360, 1).Endless().Id("spin");
        _host.Play(0.5f);

        Tweens.Kill(_thing);
        Tweens.Kill("spin");
        Tweens.Finish(other);
        _host.Play(1);

        Assert.Equal("kill, start, loop, loop, loop, done", string.Join(", ", _calls));
        Assert.Equal((5, 10, 270), (X, other.Position.X, MathF.Round(other.Angle)));
    }

    [Fact]
    public void Its_own_callbacks_may_finish_it()
    {
        Tween tween = null!;
        tween = _thing.MoveXTo(4, 1).Loops(2).OnUpdate(() => tween.Finish()).OnLoop(() => tween.Finish()).OnDone(Tell("done"));

        _host.Frame();

        Assert.Equal((4, false), (X, tween.IsRunning));
        Assert.Equal(["done"], _calls);
    }

    [Fact]
    public void Callbacks_may_kill_and_start_tweens_of_the_same_target()
    {
        _thing.MoveXTo(1, 0.1f).OnDone(() =>
        {
            Tweens.Kill(_thing);
            _thing.MoveXTo(2, 0.1f);
        });
        _thing.MoveYTo(9, 5).OnKill(Tell("kill"));

        _host.Play(0.3f);

        Assert.Equal(2, X);
        Assert.Equal(["kill"], _calls);
    }

    [Fact]
    public void An_error_ends_only_its_tween_and_is_logged_once()
    {
        var failing = _thing.MoveXTo(4, 1).OnUpdate(() => throw new InvalidOperationException("no pop"));
        _thing.MoveYTo(4, 1);

        _host.Play(1);

        Assert.False(failing.IsRunning);
        Assert.Equal(4, _thing.Position.Y);
        Assert.Contains("no pop", Assert.Single(_host.Errors));
    }

    [Fact]
    public void It_runs_on_an_inactive_object_and_ends_silently_with_a_destroyed_one()
    {
        var tween = _thing.MoveXTo(4, 1).OnDone(Tell("done")).OnKill(Tell("kill"));
        var call = Tweens.Call(1, Tell("called")).BoundTo(_thing);
        var path = new Sequence().Append(Tweens.Call(1, Tell("part")).OnKill(Tell("part killed"))).BoundTo(_thing);
        _thing.SceneObject.Active = false;
        _host.Play(0.5f);
        Assert.Equal(3, X);

        _thing.SceneObject.Destroy();
        _host.Play(1);

        Assert.False(tween.IsRunning || call.IsRunning || path.IsRunning);
        Assert.Empty(_calls);
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void A_call_comes_again_with_each_loop()
    {
        Tweens.Call(0.5f, Tell("beat")).Endless();

        _host.Play(1.6f);

        Assert.Equal(["beat", "beat", "beat"], _calls);
    }

    [Fact]
    public void Stopped_game_time_holds_all_but_those_in_real_time()
    {
        Clock.Scale = 0;
        _thing.MoveXTo(4, 0);
        _thing.MoveYTo(4, 1).InRealTime();
        Tweens.Call(0.5f, Tell("real")).InRealTime();
        Tweens.Call(0.5f, Tell("game"));

        _host.Play(1);

        Assert.Equal(new Vector3(0, 4), _thing.Position);
        Assert.Equal(["real"], _calls);
    }

    [Fact]
    public void One_in_the_physics_steps_moves_with_them()
    {
        var tween = _thing.MoveXTo(50, 1).Ease(Ease.Linear).InSteps();
        _host.Frame();
        Assert.Equal(0, X);
        _host.Frame();
        Assert.Equal(1, X);

        tween.Restart();
        _host.Play(0.5f);

        Assert.Equal(25, X, 1f);
    }

    [Fact]
    public void A_restarted_one_runs_again_from_its_first_start()
    {
        var tween = _thing.MoveXTo(4, 1).Ease(Ease.Linear).OnDone(Tell("done"));
        _host.Play(2);
        _thing.Position = (9, 0);

        tween.Restart();
        Assert.Equal(0, X);
        _host.Play(0.5f);
        Assert.Equal(2, X);
        tween.Pause();
        _host.Play(1);
        Assert.Equal(2, X);
        Tweens.Resume(_thing);
        _host.Play(0.5f);

        Assert.Equal(4, X);
        Assert.Equal(["done", "done"], _calls);
    }

    [Fact]
    public void Options_change_the_way_and_its_course()
    {
        _thing.Position = (1, 1);
        _thing.MoveXTo(3, 1).Relative().Ease(Curve.Line((0, 0), (1, 1)));
        _thing.MoveYTo(5, 1).Ease(Ease.OutBack, 10);

        _host.Play(0.6f);
        Assert.Equal(2.8f, X, 0.001f);
        Assert.True(_thing.Position.Y > 6);
        _host.Play(0.4f);
        Assert.Equal(new Vector3(4, 5), _thing.Position);
    }

    [Theory]
    [InlineData("end")]
    [InlineData("kill")]
    [InlineData("cancel")]
    public void Who_waits_goes_on_however_it_ends(string how)
    {
        using var source = new CancellationTokenSource();
        var tween = _thing.MoveXTo(4, 1).KilledBy(source.Token);
        Wait(tween).Forget();
        _host.Play(0.5f);
        Assert.Empty(_calls);

        if (how == "kill")
            tween.Kill();
        else if (how == "cancel")
            source.Cancel();
        _host.Play(how == "end" ? 0.6f : 1 / 60f);

        Assert.Equal(["went on"], _calls);
        Assert.Equal(how == "end" ? 4 : 3, X);
        Assert.Empty(_host.Errors);
    }

    private async Task Wait(Tween tween)
    {
        await tween;
        _calls.Add("went on");
    }

    private Action Tell(string word) => () => _calls.Add(word);
}
