/*
 * Checks that a PerRun slot holds its value only as long as its host, refuses other threads and
 * lets go of destroyed scene objects. The slots are static, so the two tests that read them open a
 * TestHost first and rely on it to start them afresh. A last test searches the host's assembly for
 * static state beyond a short list of allowed fields.
 */
namespace Stage.Tests;

public sealed class PerRunTests
{
    private static readonly PerRun<List<int>> _numbers = new(() => [1]);
    private static readonly PerRun<SceneObject?> _one = new();
    private static readonly PerRun<SceneObject> _made = new(() => Scenes.Active.Root.Add("Made"));
    private static readonly PerRun<List<SceneObject>> _list = new(() => []);
    private static readonly PerRun<SceneObject?[]> _array = new();

    [Fact]
    public void Every_host_starts_clean_and_workers_are_told_to_keep_out()
    {
        using (new TestHost())
        {
            _numbers.Value.Add(2);
            Assert.Equal([1, 2], _numbers.Value);
            Exception? refused = null;
            // The exception is caught on the worker itself, and Join makes sure it is stored
            // before the assertion reads it.
            var worker = new Thread(() => refused = Record.Exception(() => _numbers.Value));
            worker.Start();
            worker.Join();
            Assert.Contains("game's own thread", refused?.Message);
        }
        using (new TestHost())
            Assert.Equal([1], _numbers.Value);
    }

    [Fact]
    public void What_was_destroyed_is_let_go_of_once_its_OnDestroy_has_run()
    {
        using var host = new TestHost();
        var stays = host.Root.Add("Stays");
        var goes = _one.Value = _made.Value;
        var last = goes.Add(new LastLook());
        _list.Value = [goes, stays];
        _array.Value = [goes, stays];

        goes.Destroy();
        host.Frame();

        // OnDestroy ran while the slot still held the object; only afterwards was it emptied.
        Assert.Same(goes, last.Seen);
        Assert.Null(_one.Value);
        // A slot with a factory makes a new object instead of turning null.
        Assert.False(_made.Value.IsGone);
        Assert.Equal([stays], _list.Value);
        Assert.Equal([null, stays], _array.Value);
    }

    // Counters of ids, and the thread's own host or queue.
    private static readonly string[] _allowed = ["StableIds._last", "PerRunSlots._count", "Host._current", "FileQueue._ofWorker"];

    [Fact]
    public void Static_fields_of_the_stage_hold_constants_only() =>
        Assert.Empty(StaticState.In(typeof(Host).Assembly).Except(_allowed));

    private sealed class LastLook : Component
    {
        public SceneObject? Seen { get; private set; }

        protected internal override void OnDestroy() => Seen = _one.Value;
    }
}
