/*
 * Checks the core of TweenUI: the order of values and callbacks, the search by target, tag and
 * type, what callbacks may do to running tweens, and the ease functions. Heard hooks a tween up to
 * the list _heard, and the tests compare that list with the expected order. The tweens are held in
 * one static list which the host's frames move on, so a frame is where starting, stopping and
 * closing gaps meet.
 */
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class TweenUITests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _heard = [];

    public void Dispose() => _host.Dispose();

    /// <summary>A frame, written "|", takes half of the tween's second, and a tenth of a real one.</summary>
    [Theory]
    [InlineData("start | | | |", "0 start | 0 | 50 | 100 final stop complete |")]
    [InlineData("instant start |", "100 start 100 final stop complete |")]
    [InlineData("delayed | | | |", "| | 0 start | 0 | 50")]
    [InlineData("short start | |", "0 start | 0 | 100 final stop complete")]
    [InlineData("short real start | | |", "0 start | 0 | 50 | 100 final stop complete")]
    [InlineData("start | pause | | unpause |", "0 start | 0 | | | 50")]
    [InlineData("start | stop stop finish |", "0 start | 0 final stop |")]
    [InlineData("stop finish |", "|")]
    [InlineData("loop start | | | |", "0 start | 0 | 50 | 100 repeat | 0")]
    [InlineData("pingpong start | | | | | |", "0 start | 0 | 50 | 100 reverse | 100 | 50 | 0 final stop complete")]
    [InlineData("short loop pingpong start | | | | | |", "0 start | 0 | 100 reverse | 100 | 0 repeat | 0 | 100 reverse")]
    [InlineData("frozen instant pingpong start | |", "100 start 100 reverse | 100 | 0 final stop complete")]
    [InlineData("start finish", "0 start 100 final stop complete")]
    [InlineData("pingpong start finish", "0 start 100 reverse final stop")]
    [InlineData("short pingpong start | | finish", "0 start | 0 | 100 reverse 0 final stop complete")]
    [InlineData("loop start finish", "0 start 100 repeat final stop")]
    [InlineData("start pause finish", "0 start final stop")]
    [InlineData("delayed finish", "final stop")]
    [InlineData("scrub |", "100 |")]
    [InlineData("start finish start | |", "0 start 100 final stop complete 0 start | 0 | 50")]
    public void Values_and_callbacks_come_in_their_order(string steps, string expected)
    {
        // A frame of 0.1 real seconds counts as 0.5 at this scale, half of the default second.
        // With real time the scale is left out, so a tween of 0.2 needs two frames. The first
        // frame after a start still gives 0, which is why 50 comes only in the second.
        Clock.Scale = 5;
        var tween = Heard(TweenUI.Value().To(100).OnUpdate(value => _heard.Add($"{value:0}")));
        foreach (var step in steps.Split(' '))
        {
            switch (step)
            {
                case "|": _heard.Add("|"); _host.Host.Frame(0.1f); break;
                case "start": tween.Start(); break;
                case "delayed": tween.Start(0.7f); break;
                // A duration below zero is over at once: the start itself gives 100.
                case "instant": tween.Time(-1); break;
                case "short": tween.Time(0.2f); break;
                // Reading the property is what switches the mode on; the value is discarded
                // because C# does not accept a bare property as a statement.
                case "real": _ = tween.RealTime; break;
                case "frozen": Clock.Scale = 0; break;
                case "loop": _ = tween.Loop; break;
                case "pingpong": _ = tween.PingPong; break;
                case "pause": tween.Pause(); break;
                case "unpause": tween.Unpause(); break;
                // Progress is limited to the end, so 3 gives 100. It calls neither start nor stop,
                // and the frame after it is silent.
                case "scrub": tween.SetProgress(3); break;
                case "finish": tween.Finish(); break;
                // Any word not listed above also ends up here, so a misspelt step would act as a
                // stop.
                default: tween.Stop(); break;
            }
        }
        Assert.Equal(expected, string.Join(' ', _heard));
    }

    [Fact]
    public void Tweens_are_found_by_their_very_target_and_exact_tags()
    {
        var thing = _host.Root.Add("thing");
        void Expect(string stopped, Action stop)
        {
            // The tweens of the previous call must go first, and the list is cleared after that,
            // because stopping them writes into it.
            TweenUI.StopAll();
            _heard.Clear();
            TweenUI.Value().Tags("fade").OnStop(() => _heard.Add("a")).Start(thing);
            TweenUI.Move(thing).Tags("Fade", "page").OnStop(() => _heard.Add("b")).Start();
            TweenUI.Value().Tags("fade").OnStop(() => _heard.Add("c")).Start(thing.Transform);
            TweenUI.Value().OnStop(() => _heard.Add("d")).Start();
            stop();
            Assert.Equal(stopped, string.Concat(_heard));
        }

        Expect("abcd", TweenUI.StopAll);
        Expect("ab", () => TweenUI.Stop(thing));
        Expect("a", () => TweenUI.Stop(thing, "fade"));
        // The cast picks the overload for a target. A missing target stops nothing here, while
        // Iterate below takes null for all tweens.
        Expect("", () => TweenUI.Stop((object?)null));
        Expect("", () => TweenUI.Stop([]));
        // The tags are worked through in the order given, so page brings b before fade brings a
        // and c. The tag Fade of b does not match fade.
        Expect("bac", () => TweenUI.Stop(["page", "fade"]));
        Expect("a", () => TweenUI.Stop<TweenUI.TweenValue>(null, thing));
        Expect("b", () => TweenUI.Finish(thing, "page"));
        Expect("abcd", () => TweenUI.Iterate(null, tween => tween.Stop()));
        Expect("c", () => TweenUI.Iterate(thing.Transform, tween => tween.Stop()));
        // Pausing by tag holds a and c, pausing by target holds a and b, and only a is released
        // again. So a and the untouched d run to their end.
        Expect("ad", () =>
        {
            TweenUI.Pause(["fade"]);
            TweenUI.Pause(thing);
            TweenUI.Unpause(thing, "fade");
            _host.Play(2);
        });
    }

    [Fact]
    public void A_stopped_tween_counts_for_its_object_until_the_next_frame_but_not_for_its_tags()
    {
        var thing = _host.Root.Add("thing");
        var tween = TweenUI.Scale(thing).Tags("bounce").Start();
        (bool, bool) Running() => (TweenUI.IsRunning(thing.Transform, "bounce"), TweenUI.IsRunning(["bounce"]));

        Assert.Equal((true, true), Running());
        tween.Stop();
        // The object still finds the stopped tween, since it leaves the list only in the next
        // frame; the search by tags already passes it over.
        Assert.Equal((true, false), Running());
        _host.Frame();
        Assert.Equal((false, false), Running());
    }

    [Fact]
    public void A_tween_that_a_callback_starts_waits_for_the_next_frame_and_keeps_the_order()
    {
        var steps = 0;
        var late = TweenUI.Value().OnUpdate(() => steps++);
        // The delay stands first in the list and starts late while the frame is still going
        // through it. Late must neither be moved on in that same frame nor slip in before the
        // other 99.
        TweenUI.Delay(0.01f, () => late.Start()).Start();
        var others = Enumerable.Range(0, 99).Select(_ => TweenUI.Value().Start()).ToList();

        _host.Frame();
        Assert.Equal(0, steps);
        _host.Frame();
        Assert.Equal(1, steps);
        // The array can be longer than what is in use, so it is cut to count.
        Assert.Equal([.. others, late], TweenUI.GetTweens(out var count)[..count]);
    }

    [Fact]
    public void A_callback_meets_no_tween_twice_while_the_list_closes_up()
    {
        var met = 0;
        TweenUI.Value().Start().Stop();
        TweenUI.Value().Start();
        TweenUI.Value().OnUpdate(() => TweenUI.Iterate(null, _ => met++)).Start();
        _host.Frame();
        // The first of the three was stopped and leaves a gap; 2 means that the other two were met
        // once each, even though the list is being moved together.
        Assert.Equal(2, met);
    }

    [Fact]
    public void An_error_ends_only_its_callback_and_a_tween_that_cannot_run_is_stopped()
    {
        // This OnFinal replaces the one set by Heard, so final is missing below. The exception
        // must not keep stop and complete from being called.
        Heard(TweenUI.Value(0.1f)).OnFinal(() => throw new InvalidOperationException("Oops")).Start();
        TweenUI.Move("no object", delay: 0.3f).OnStop(() => _heard.Add("broken")).Start();
        TweenUI.Delay(0.5f, () => _heard.Add("last")).Start();

        _host.Play(1);

        Assert.Equal("start stop complete broken last", string.Join(' ', _heard));
        // One error is from the callback, the other from the move whose target is no object.
        Assert.Equal(2, _host.Errors.Count());
        Assert.All(TweenUI.GetTweens(out _), Assert.Null);
    }

    [Fact]
    public void Callbacks_may_end_their_own_tween()
    {
        void EndAll()
        {
            TweenUI.Finish(this);
            TweenUI.Stop(this);
        }

        // EndAll is called while the tween is already ending. Stop is heard once, so the calls
        // inside must not start the ending over again.
        Heard(TweenUI.Value()).OnFinal(EndAll).Start(this).Stop();
        Heard(TweenUI.Value()).OnUpdate(EndAll).Start(this);
        _host.Play(2);

        Assert.Equal("start stop start final stop", string.Join(' ', _heard));
        Assert.Empty(_host.Entries);
    }

    [Fact]
    public void Stopping_reaches_what_callbacks_start_meanwhile_but_never_hangs()
    {
        TweenUI.Value().OnStop(() => TweenUI.Value().Tags("next").Start(this)).Start(this);
        // The first OnStop starts another tween on the same target, and this one call must end
        // that too.
        TweenUI.Stop(this);
        Assert.False(TweenUI.IsRunning(["next"]));

        void Again() => TweenUI.Value().OnStop(Again).Start(this);
        Again();
        // Every stop starts a successor here, so the search would never run dry; it gives up and
        // reports one error.
        TweenUI.Stop(this);
        Assert.Single(_host.Errors);
    }

    [Fact]
    public void Tweens_go_on_through_a_change_of_scene()
    {
        TweenUI.Delay(0.5f, () => _heard.Add("done")).Start();
        Scenes.Register<Core.EmptyScene>("Next");
        Scenes.Load("Next");
        _host.Play(1);
        Assert.Single(_heard);
    }

    [Fact]
    public void Running_tweens_make_no_garbage()
    {
        var thing = _host.Root.Add("thing");
        TweenUI.Move(thing, 0.1f).ToX(1).OnUpdate(static _ => { }).Loop.PingPong.Start();
        // The tag none fits no tween. The call is there so that a search from within a callback is
        // measured too.
        TweenUI.Rotate(thing, 0.1f).ToZ(90).Loop.OnRepeat(() => TweenUI.Stop(this, "none")).Start();
        TweenUI.Scale(thing, 0.1f).To(2, 2).Loop.Start();
        TweenUI.Value(0.1f).OnUpdate(static _ => { }).Loop.Start();
        // The tweens last 0.1 seconds and loop, so 0.5 seconds take in several repeats and turns,
        // not just plain steps.
        Assert.Equal(0, Garbage.Of(() => _host.Play(0.5f)));
    }

    /// <summary>
    /// Ease 18 starts at 1 / 1024 and not at 0, and 19 and 20 end just below 1; these gaps are
    /// larger than the tolerance, so rounding them away would fail. Results below 0 and above 1 are
    /// wanted as well. Numbers outside the enum, 99 and -1, fall back to 2 * 0.25 * 0.25 = 0.125.
    /// </summary>
    [Theory]
    [InlineData(2, 0.5f, 1.05102f)]
    [InlineData(18, 0, 1 / 1024f)]
    [InlineData(19, 1, 1 - 1 / 1024f)]
    [InlineData(20, 1, 1 - 1 / 2048f)]
    [InlineData(24, 0.5f, 0.234375f)]
    [InlineData(29, 0.25f, -0.09968f)]
    [InlineData(32, 0.6f, 1.0625f)]
    [InlineData(99, 0.25f, 0.125f)]
    [InlineData(-1, 0.25f, 0.125f)]
    public void Eases_keep_their_numbers_and_shapes(int ease, float t, float expected) =>
        Assert.Equal(expected, TweenUI.GetEaseFunction((TweenUI.EaseType)ease)(t), 0.0001f);

    /// <summary>
    /// Compares names by reflection, so an ease has to be a method named exactly like its enum
    /// value; a lambda or a renamed method fails.
    /// </summary>
    [Fact]
    public void Each_name_of_an_ease_gives_the_function_of_that_name() =>
        Assert.All(Enum.GetValues<TweenUI.EaseType>(), ease => Assert.Equal(ease.ToString(), TweenUI.GetEaseFunction(ease).Method.Name));

    /// <summary>
    /// Sets the callbacks and returns the tween for chaining. Setting one of them again afterwards
    /// replaces the entry made here.
    /// </summary>
    private TweenUI.Base Heard(TweenUI.Base tween) => tween
        .OnStart(() => _heard.Add("start")).OnReverse(() => _heard.Add("reverse")).OnRepeat(() => _heard.Add("repeat"))
        .OnFinal(() => _heard.Add("final")).OnStop(() => _heard.Add("stop")).OnComplete(() => _heard.Add("complete"));
}
