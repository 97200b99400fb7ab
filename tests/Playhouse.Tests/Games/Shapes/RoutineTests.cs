using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

public sealed class RoutineTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly RoutineManager _manager = new();
    private readonly List<string> _log = [];
    private int _pass;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_routine_goes_on_in_the_pass_in_which_the_one_it_waits_for_ends()
    {
        _manager.Start(Outer());
        Pass(5);
        Assert.Equal(["inner 2", "inner 3", "outer 4"], _log);

        IEnumerator<object?> Outer()
        {
            yield return Steps("inner", 2);
            Note("outer");
        }
    }

    [Fact]
    public void Actions_come_after_their_time_and_never_at_once()
    {
        _manager.StartAction(() => Note("soon"));
        _manager.StartAction(0, () => Note("after nothing"));
        _manager.StartAction(2, () => Note("after 2 s"));
        Pass(3);
        _host.Play(1.9f);
        Pass();
        _host.Play(0.2f);
        Pass();
        Assert.Equal(["soon 2", "after nothing 3", "after 2 s 5"], _log);
    }

    [Fact]
    public void What_a_step_starts_is_reached_in_the_same_pass_unless_that_step_was_the_last()
    {
        _manager.Start(Starter("early"));
        _manager.Start(Steps("other", 1));
        Pass(2);
        _manager.Start(Starter("late"));
        Pass(2);
        Assert.Equal(["other 1", "early 1", "late 4"], _log);

        IEnumerator<object?> Starter(string name)
        {
            _manager.Start(Steps(name, 1));
            yield break;
        }
    }

    [Fact]
    public void A_step_may_stop_its_own_routine_and_the_next()
    {
        var next = Steps("next", 9);
        IEnumerator<object?> self = null!;
        self = Stopper();
        _manager.Start(self);
        _manager.Start(next);
        _manager.Start(Steps("last", 9));
        Pass(2);
        _manager.StopAll();
        Pass();
        Assert.Equal(["last 1", "new 1", "last 2", "new 2"], _log);

        IEnumerator<object?> Stopper()
        {
            Assert.True(_manager.Stop(self));
            Assert.False(_manager.Stop(self));
            Assert.True(_manager.Stop(next));
            _manager.Start(Steps("new", 9));
            yield break;
        }
    }

    [Fact]
    public void A_routine_that_fails_is_over_and_the_others_go_on()
    {
        _manager.Start(Failing());
        _manager.Start(Steps("other", 1));
        Assert.Throws<InvalidOperationException>(() => Pass());
        Pass();
        Assert.Equal(["other 2"], _log);

        static IEnumerator<object?> Failing()
        {
            yield return Enumerable.Empty<object>().First();
        }
    }

    [Fact]
    public void A_queue_runs_its_routines_in_turn_tells_its_end_once_and_is_used_again()
    {
        var queue = _manager.StartQueue().Add(Steps("first", 1)).AddAction(() => Note("second")).OnDone(() => Note("done"));
        // The same queue must not lose what is added to it for its next use.
        queue.DoneEvent.Add(_ => Assert.Same(queue, _manager.StartQueue().OnDone(() => Note("done again"))));
        Pass(7);
        Assert.Equal(["first 2", "second 5", "done 5", "done again 6"], _log);
        Assert.Null(queue.Manager);
        Assert.False(_manager.FreeQueue(queue));
    }

    [Fact]
    public void An_async_queue_takes_more_while_it_runs_and_can_start_again()
    {
        var queue = new AsyncQueue(_manager);
        queue.Add(Adder());
        Assert.True(queue.Start(() => Note("complete")));
        Assert.False(queue.Start());
        Pass(4);
        Assert.Equal(["added 3", "complete 4"], _log);
        Assert.True(queue.Start(() => Note("empty")));
        Pass();
        Assert.Equal("empty 5", _log[^1]);

        IEnumerator<object?> Adder()
        {
            queue.Add(Steps("added", 1));
            yield break;
        }
    }

    private void Pass(int count = 1)
    {
        while (count-- > 0)
        {
            _pass++;
            _manager.Update(1 / 60f);
        }
    }

    private void Note(string what) => _log.Add($"{what} {_pass}");

    private IEnumerator<object?> Steps(string name, int count)
    {
        while (count-- > 0)
        {
            Note(name);
            yield return null;
        }
    }
}
