/*
 * Checks how one screen is loaded in place of another, with waiting, cancelling, failing and going
 * back. A load tells that it begins, makes a copy of the named template, waits for the registered
 * tasks and then tells that it is complete or has failed. The constructor records these events in
 * one list, which Told joins in order, while Shown lists the copies under the root. Loads are
 * started by direct calls or by signals on the load channel, and the host's clock carries them on.
 */
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class LoadContentTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly TaskOperationHolder _waiter;
    private readonly LoadContentScene _loader;
    private readonly List<string> _events = [];

    public LoadContentTests()
    {
        foreach (var key in (string[])["Strip", "Picture"])
            Templates.Register(key, () => new SceneObject(key));
        // This template exists but throws when it is made, unlike "Nowhere" below, which is never
        // registered.
        Templates.Register("Broken", () => throw new InvalidOperationException("torn"));
        var scene = _host.Root.Add("Scene");
        _waiter = scene.Add(new TaskOperationHolder { _delay = 0.2f });
        _loader = scene.Add(new LoadContentScene { _taskWaiter = _waiter });
        _loader._beginLoading.Add(() => _events.Add("begin"));
        _loader._completeLoading.Add(made => _events.Add(made.Name));
        _loader._failLoading.Add(() => _events.Add("fail"));
    }

    private string Told => string.Join(' ', _events);

    /// <summary>
    /// The ending keeps the helper objects of the tests out, since just the screens made from
    /// templates are copies.
    /// </summary>
    private string Shown => string.Join(' ', _host.Root.Transform.Children
        .Select(child => child.SceneObject.Name)
        .Where(name => name.EndsWith("(copy)", StringComparison.Ordinal)));

    public void Dispose() => _host.Dispose();

    [Fact]
    public void One_screen_takes_the_place_of_another_and_the_way_back_swaps_the_last_two()
    {
        // With nothing loaded or loading, going back and cancelling must both do nothing.
        _loader.LoadPrevious();
        _loader.CancelLoading();
        Assert.Equal("", Told);

        Signal<LoadChannel.LoadContentSignal>().Dispatch("Strip");
        _host.Play(0.1f);
        // The copy is there at once, but completion is not told before the waiter's 0.2 s delay
        // has passed.
        Assert.Equal(("begin", "Strip(copy)"), (Told, Shown));
        _host.Play(0.5f);
        Assert.Equal("begin Strip(copy)", Told);

        foreach (var next in (string[])["Picture(copy)", "Strip(copy)", "Picture(copy)"])
        {
            // Two events mean that just the first load is done, so this round loads a new screen
            // and the later rounds go back.
            if (_events.Count == 2)
                _loader.Load("Picture");
            else
                Signal<LoadChannel.LoadPreviousContentSceneSignal>().Dispatch();
            _host.Play(0.5f);
            Assert.Equal((next, next), (_events[^1], Shown));
        }
    }

    [Fact]
    public void A_second_load_is_refused_while_the_first_one_runs()
    {
        _loader.Load("Strip");
        // The refused load tells no "begin" and is not queued; it leaves a log entry.
        _loader.Load("Picture");
        _host.Play(0.5f);
        Assert.Equal("begin Strip(copy)", Told);
        Assert.Equal("[LoadContentScene] Loading is in progress!", Assert.Single(_host.Entries).Text);
    }

    [Fact]
    public void A_screen_is_shown_once_its_registered_tasks_have_ended()
    {
        var status = _host.Root.Add("Pictures").Add(new LoadStatusTaskHolder());
        var gone = _host.Root.Add("Gone").Add(new LoadStatusTaskHolder());
        _loader.Load("Strip");
        status.AddTask();
        gone.AddTask();
        _host.Play(1);
        Assert.Equal("begin", Told);

        // Too late: nobody waits for it, not even the next screen.
        _waiter.Add(new TaskCompletionSource().Task);
        // A task ends either when its holder is destroyed or when its status is set to true, and
        // the load needs both tasks to end.
        gone.SceneObject.Destroy();
        status.SetLoadStatus(true);
        _host.Play(0.1f);
        Assert.Equal("begin Strip(copy)", Told);

        _loader.Load("Picture");
        _host.Play(0.5f);
        Assert.Equal("begin Strip(copy) begin Picture(copy)", Told);
    }

    [Theory]
    [InlineData(0, "")]
    [InlineData(0.1f, "Strip(copy)")]
    public void After_a_cancelled_load_nothing_follows_and_the_next_one_works(float seconds, string left)
    {
        _loader.Load("Strip");
        _host.Play(seconds);
        Signal<LoadChannel.CancelLoading>().Dispatch();
        _host.Play(0.5f);
        Assert.Equal(("begin", left), (Told, Shown));

        _loader.Load("Strip");
        _host.Play(0.1f);
        _loader.CancelLoading();
        // Loading right after a cancel must not be refused as still in progress, and the copy left
        // by the cancelled load must be gone in the end.
        _loader.Load("Picture");
        _host.Play(0.5f);
        Assert.Equal(("begin begin begin Picture(copy)", "Picture(copy)"), (Told, Shown));
        Assert.Empty(_host.Entries);
    }

    [Theory]
    [InlineData("Broken")]
    [InlineData("Nowhere")]
    [InlineData("Picture")]
    public void A_load_that_fails_can_lead_back_at_once(string key)
    {
        _loader.Load("Strip");
        _host.Play(0.5f);
        // Going back from inside the failure event works just if the loader has already left its
        // loading state. The handler is added after the first load, so it leads back to "Strip".
        _loader._failLoading.Add(_loader.LoadPrevious);

        _loader.Load(key);
        if (key == "Picture")
            _waiter.Add(Task.FromException(new InvalidOperationException("torn")));
        _host.Play(1);

        Assert.Equal(("begin Strip(copy) begin fail begin Strip(copy)", "Strip(copy)"), (Told, Shown));
        Assert.Single(_host.Errors);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.1f)]
    public void A_scene_that_is_left_during_a_load_hears_nothing_more(float seconds)
    {
        _loader.Load("Strip");
        _host.Play(seconds);
        // Destroying the scene ends the load silently, with neither a completion nor a failure
        // told.
        _loader.SceneObject.Destroy();
        _host.Play(1);
        Assert.Equal("begin", Told);
        Assert.Empty(_host.Entries);
    }

    [Fact]
    public void Waiting_for_tasks_and_loading_exclude_each_other()
    {
        // Both components share the loader's loading flag, and this is how one refuses to start
        // while the other runs.
        var visualization = _loader.SceneObject.Add(new TaskAwaitVisualization { _isLoading = _loader._isLoading, _taskWaiter = _waiter });
        visualization._beginLoading.Add(() => _events.Add("wait"));
        visualization._completeLoading.Add(() => _events.Add("done"));

        Signal<LoadChannel.AssetsLoadWaitSignal>().Dispatch();
        _loader.Load("Strip");
        _host.Play(0.5f);
        _loader.Load("Strip");
        visualization.WaitTasks();
        _host.Play(0.5f);

        Assert.Equal("wait done begin Strip(copy)", Told);
        // One entry comes from the load refused during the wait, the other from the wait refused
        // during the load.
        Assert.Equal(2, _host.Entries.Count);

        _waiter.Add(Task.FromException(new InvalidOperationException("torn")));
        // The failed task keeps "done" from being told, but the flag must be released, for the
        // next wait has to run to its end.
        visualization.WaitTasks();
        _host.Play(0.5f);
        visualization.WaitTasks();
        _host.Play(0.5f);
        Assert.EndsWith("wait wait done", Told, StringComparison.Ordinal);
    }

    /// <summary>
    /// Fetches the signal from the shared bus, so a test can reach the loader without calling it.
    /// </summary>
    private static S Signal<S>() where S : class, BaseChannel.ISignal, new() => Bus.GetChannel<LoadChannel>().GetSignal<S>();
}
