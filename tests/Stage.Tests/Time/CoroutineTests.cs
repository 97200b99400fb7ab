/*
 * Checks coroutines, delays and awaited waits against the frames of a TestHost. Most tests start
 * routines on a Walker component, play some time, and compare what the routines wrote into the
 * shared list, which Told joins into one string. The order of the words and the frame numbers in
 * them show when each step ran. Errors and warnings are not thrown at the test but read from the
 * host's lists.
 */
namespace Stage.Tests;

public sealed class CoroutineTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _told = [];
    private readonly Walker _walker;

    public CoroutineTests() => _walker = _host.Root.Add("Walker").Add<Walker>();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_first_step_runs_at_once_and_the_others_in_their_time()
    {
        _walker.StartCoroutine(Steps());
        Assert.Equal("begin", Told());
        _host.Frame();
        Assert.Equal("begin, frame 1", Told());
        _host.Play(0.5f);
        Assert.Equal("begin, frame 1, half a second", Told());

        IEnumerator<Wait> Steps()
        {
            _told.Add("begin");
            yield return Wait.NextFrame;
            _told.Add("frame " + Clock.FrameCount);
            yield return Wait.Seconds(0.5f);
            _told.Add("half a second");
        }
    }

    [Fact]
    public void Empty_waits_never_hold_up_a_frame()
    {
        var rounds = 0;
        _walker.StartCoroutine(Steps());
        for (var i = 0; i < 10; i++)
            _host.Frame();
        // One round runs at the start and one in each of the 10 frames. A wait that is over at
        // once still gives way to the next frame, or this endless loop would never return.
        Assert.Equal(11, rounds);

        IEnumerator<Wait> Steps()
        {
            while (true)
            {
                rounds++;
                yield return Wait.Seconds(-1);
            }
        }
    }

    [Fact]
    public void A_routine_ends_with_its_object_but_not_with_its_component()
    {
        _walker.StartCoroutine(Steps());
        // Switching off the component leaves the routine running, so "2" still comes. Switching
        // off the object ends it and runs its finally block, and switching the object on again
        // does not revive it.
        _walker.Enabled = false;
        _host.Frame();
        _walker.SceneObject.Active = false;
        _host.Frame();
        _walker.SceneObject.Active = true;
        _host.Frame();
        Assert.Equal("1, 2, end", Told());

        _walker.SceneObject.Active = false;
        // On an inactive object the caller still gets a coroutine back, one that is not running,
        // and an entry tells why.
        Assert.False(_walker.StartCoroutine(Steps()).IsRunning);
        Assert.Contains("inactive", Assert.Single(_host.Entries).Text);

        IEnumerator<Wait> Steps()
        {
            try
            {
                for (var i = 1; ; i++)
                {
                    _told.Add(i.ToString());
                    yield return Wait.NextFrame;
                }
            }
            finally
            {
                _told.Add("end");
            }
        }
    }

    [Fact]
    public void Routines_are_stopped_by_method_or_from_inside()
    {
        _walker.StartCoroutine(_walker.Hop());
        var other = _walker.StartCoroutine(_walker.StopsItself());
        // Only routines started from Hop end here. StopsItself goes on to the next frame, where it
        // stops everything on the walker, itself included.
        _walker.StopCoroutines(_walker.Hop);
        _host.Frame();
        _host.Frame();
        Assert.False(other.IsRunning);
        Assert.Equal(0, _walker.Hops);
    }

    [Theory]
    [InlineData("step", "Walker:Walker failed in Stumble: no step")]
    [InlineData("wait", "Walker:Walker failed in a wait of Stumble: no wait")]
    [InlineData("end", "Walker:Walker failed in the end of Stumble: no end")]
    public void An_error_ends_its_coroutine_and_names_the_method(string where, string error)
    {
        var coroutine = _walker.StartCoroutine(_walker.Stumble(where));
        _host.Play(0.1f);
        // Only the case "end" is still waiting by now, as its error comes from the finally block
        // that Stop runs. For the other two Stop comes too late to matter and must add no second
        // error.
        Assert.Equal(where == "end", coroutine.IsRunning);
        coroutine.Stop();
        Assert.Equal(error, Assert.Single(_host.Errors));
    }

    [Fact]
    public void Delays_survive_switching_off_and_repeat()
    {
        _walker.Delay(() => _told.Add("once"), 0.1f);
        var again = _walker.Delay(() => _told.Add("again"), 0.2f, 0.1f);
        _walker.SceneObject.Active = false;
        // Within 0.42 seconds the repeating delay is due at 0.2, 0.3 and 0.4, so it tells three
        // times before it is cancelled.
        _host.Play(0.42f);
        again.Cancel();
        _host.Play(1);
        Assert.Equal("once, again, again, again", Told());

        _walker.Delay(() => _told.Add("never"), 0.1f);
        // Unlike switching off, destroying the object drops the delay that is pending, and one
        // asked for afterwards does not run either.
        _walker.SceneObject.DestroyNow();
        _walker.Delay(() => _told.Add("never"), 0.1f);
        _host.Play(1);
        Assert.DoesNotContain("never", _told);
    }

    [Fact]
    public void Tasks_go_on_inside_the_frame_and_errors_end_only_them()
    {
        Task();
        // Nobody awaits this task, so Forget is what brings its error to the host. The other task
        // must go on unharmed.
        Broken().Forget();
        _host.Play(0.2f);
        Assert.Equal("frame, seconds, at once", Told());
        Assert.Equal("A task failed: no", Assert.Single(_host.Errors));

        async void Task()
        {
            await Wait.NextFrame;
            _told.Add("frame");
            await Wait.Seconds(0.05f);
            _told.Add("seconds");
            // A finished task goes on without waiting for a frame. The full name is needed because
            // the local function Task hides the type here.
            await System.Threading.Tasks.Task.CompletedTask;
            _told.Add("at once");
        }

        static async Task Broken()
        {
            await Wait.NextFrame;
            throw new InvalidOperationException("no");
        }
    }

    [Theory]
    [InlineData(OnCancel.Throw, "cancelled")]
    [InlineData(OnCancel.Continue, "went on")]
    public void A_cancelled_wait_ends_as_its_caller_chose(OnCancel then, string told)
    {
        using var source = new CancellationTokenSource();
        Task();
        _host.Frame();
        source.Cancel();
        _host.Frame();
        Assert.Equal(told, Told());

        async void Task()
        {
            try
            {
                // The wait is far longer than the test, so only the cancelling can end it. By the
                // next frame it either throws or goes on as if the time were over.
                await Wait.Seconds(100).Or(source.Token, then);
                _told.Add("went on");
            }
            catch (OperationCanceledException)
            {
                _told.Add("cancelled");
            }
        }
    }

    [Fact]
    public void Game_time_can_stand_still_while_real_time_goes_on()
    {
        Clock.Scale = 0;
        _walker.StartCoroutine(TellAfter(Wait.Seconds(0.1f), "game"));
        _walker.StartCoroutine(TellAfter(Wait.RealSeconds(0.1f), "real"));
        _host.Play(1);
        // At scale 0 the game's seconds do not pass, so "game" is not told at all. Frames still
        // count, and a tenth of a real second is over in the sixth.
        Assert.Equal("real 6", Told());
    }

    [Fact]
    public void Every_wait_ends_in_its_own_frame()
    {
        _walker.StartCoroutine(TellAfter(Wait.EndOfFrame, "end"));
        _walker.StartCoroutine(TellAfter(Wait.NextStep, "step"));
        _walker.StartCoroutine(TellAfter(Wait.Until(() => Clock.FrameCount == 3), "until"));
        _walker.StartCoroutine(TellAfter(Wait.While(() => Clock.FrameCount < 5), "while"));
        // The second condition holds in frame 4 only and the first in frame 8 only. The pair can
        // end in 8 just because a part that is done stays done.
        var both = Wait.All(Wait.Until(() => Clock.FrameCount == 8), Wait.Until(() => Clock.FrameCount == 4));
        _walker.StartCoroutine(TellAfter(both, "all"));
        _host.Play(0.5f);
        Assert.Equal("end 1, step 2, until 3, while 5, all 8", Told());
    }

    [Fact]
    public void A_wait_that_can_be_cancelled_ends_no_later()
    {
        // The routine starts in the middle of a frame and has to end with that same frame. The
        // default token cannot be cancelled, so adding it must not cost a frame.
        _walker.AtFrame = () => _walker.StartCoroutine(TellAfter(Wait.EndOfFrame.Or(default), "end"));
        _host.Frame();
        Assert.Equal("end 1", Told());
    }

    private IEnumerator<Wait> TellAfter(Wait wait, string name)
    {
        yield return wait;
        _told.Add($"{name} {Clock.FrameCount}");
    }

    private string Told() => string.Join(", ", _told);

    private sealed class Walker : Component
    {
        public int Hops { get; private set; }

        public Action? AtFrame { get; set; }

        protected internal override void OnFrame() => AtFrame?.Invoke();

        public IEnumerator<Wait> Hop()
        {
            yield return Wait.NextFrame;
            Hops++;
        }

        public IEnumerator<Wait> Stumble(string where)
        {
            try
            {
                yield return Wait.NextFrame;
                if (where == "step")
                    throw new InvalidOperationException("no step");
                // A false condition keeps the routine here until it is stopped; in the case "wait"
                // the condition itself throws, outside the routine's own code.
                yield return Wait.Until(() => where == "wait" ? throw new InvalidOperationException("no wait") : false);
            }
            finally
            {
                if (where == "end")
                    throw new InvalidOperationException("no end");
            }
        }

        public IEnumerator<Wait> StopsItself()
        {
            yield return Wait.NextFrame;
            // The code after this still runs up to the next yield. Hops would only count if the
            // routine were resumed once more.
            StopCoroutines();
            yield return Wait.NextFrame;
            Hops++;
        }
    }
}
