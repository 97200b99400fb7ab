namespace Playhouse.Tests.Core;

public sealed class ChannelTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Every_channel_gives_the_same_signal()
    {
        var signal = Bus.GetChannel<Kitchen>().GetSignal<Kitchen.Served>();
        Assert.Same(Bus.GetChannel<Kitchen>(), Bus.GetChannel<Kitchen>());
        Assert.Same(signal, Bus.GetChannel<Garden>().GetSignal<Kitchen.Served>());
        Assert.Same(signal, Bus.GetChannel<Garden>().GetSignal(typeof(Kitchen.Served)));
        Assert.Throws<InvalidCastException>(() => Bus.GetChannel<Garden>().GetSignal(typeof(Garden)));
    }

    [Fact]
    public void A_signal_without_arguments_can_be_heard_by_its_hash()
    {
        var (garden, rings) = (Bus.GetChannel<Garden>(), 0);
        var bell = Bus.GetChannel<Kitchen>().GetSignal<Kitchen.Bell>();
        Action ring = () => rings++;
        garden.AddListenerToHash(bell.Hash, ring);
        bell.Dispatch();
        garden.RemoveListenerFromHash(bell.Hash, ring);
        bell.Dispatch();
        Assert.Equal(1, rings);
    }

    [Fact]
    public void Finding_and_dispatching_makes_no_garbage()
    {
        var plates = 0;
        Bus.GetChannel<Kitchen>().GetSignal<Kitchen.Served>().AddListener(count => plates += count);
        Assert.Equal(0, Garbage.Of(() => Bus.GetChannel<Kitchen>().GetSignal<Kitchen.Served>().Dispatch(2)));
        Assert.NotEqual(0, plates);
    }

    [Fact]
    public void A_dispatch_waits_for_one_task_after_the_other()
    {
        var signal = new BaseChannel.AsyncSignal();
        var (slow, later) = (new TaskCompletionSource(), new TaskCompletionSource());
        signal.AddListener(slow.Task);
        signal.AddListener(null);
        var never = new TaskCompletionSource().Task;
        signal.AddListener(never);
        signal.RemoveListener(never);

        var dispatch = signal.Dispatch();
        signal.AddListener(later.Task);
        slow.SetResult();
        _host.Frame();
        Assert.False(dispatch.IsCompleted);
        later.SetResult();
        _host.Frame();
        Assert.True(dispatch.IsCompletedSuccessfully);
    }

    [Fact]
    public void A_failed_task_ends_the_dispatch()
    {
        var signal = new BaseChannel.AsyncSignal();
        signal.AddListener(Task.FromException(new InvalidOperationException("burnt")));
        signal.AddListener(new TaskCompletionSource().Task);
        Assert.Equal("burnt", signal.Dispatch().Exception!.InnerException!.Message);
    }

    [Fact]
    public void An_answering_signal_has_room_for_one_task()
    {
        var signal = new BaseChannel.AsyncSignal<int>();
        Assert.Equal(0, Now(signal.Dispatch()));
        signal.AddListener(Task.FromResult(1));
        signal.AddListener(Task.FromResult(2));
        Assert.Equal(2, Now(signal.Dispatch()));
        signal.RemoveListener(Task.FromResult(3));
        Assert.Equal(0, Now(signal.Dispatch()));
    }

    private static T Now<T>(Task<T> task)
    {
        Assert.True(task.IsCompletedSuccessfully);
        return task.GetAwaiter().GetResult();
    }

    private sealed class Kitchen : BaseChannel
    {
        public sealed class Served : ASignal<int>;

        public sealed class Bell : ASignal;
    }

    private sealed class Garden : BaseChannel;
}
