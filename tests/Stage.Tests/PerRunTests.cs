namespace Stage.Tests;

public sealed class PerRunTests
{
    private static readonly PerRun<List<int>> _numbers = new(() => [1]);

    [Fact]
    public void Every_host_starts_clean_and_workers_are_told_to_keep_out()
    {
        using (new TestHost())
        {
            _numbers.Value.Add(2);
            Assert.Equal([1, 2], _numbers.Value);
            Exception? refused = null;
            var worker = new Thread(() => refused = Record.Exception(() => _numbers.Value));
            worker.Start();
            worker.Join();
            Assert.Contains("game's own thread", refused?.Message);
        }
        using (new TestHost())
            Assert.Equal([1], _numbers.Value);
    }

    // Counters of ids, and the thread's own host.
    private static readonly string[] _allowed = ["StableIds._last", "PerRunSlots._count", "Host._current"];

    [Fact]
    public void Static_fields_of_the_stage_hold_constants_only() =>
        Assert.Empty(StaticState.In(typeof(Host).Assembly).Except(_allowed));
}
