/*
 * Runs the app against a small HTTP server whose handler, Answer, plays both the connectivity
 * check and the analytics service. The handler works on another thread than the test, so the two
 * share only volatile fields, a concurrent queue, an interlocked counter and a gate. A test sets
 * the reply through _status and _answer, may hold it back with _mayAnswer, and plays the app's
 * time on until the batches or the queue look as expected.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Text;
using System.Text.Json.Nodes;
using Playhouse.Services;

namespace Playhouse.Tests.Services;

public sealed class AnalyticsUploadTests : IDisposable
{
    private const string Taken = """{"Result": true}""";

    private readonly SmallServer _server;
    /// <summary>
    /// A batch is noted on arrival, before its answer, so refused and unanswered ones count too.
    /// </summary>
    private readonly ConcurrentQueue<JsonNode> _batches = [];
    private readonly ManualResetEventSlim _mayAnswer = new(true);
    private volatile int _status = 200;
    private volatile string _answer = Taken;
    /// <summary>
    /// Counts the requests that are not uploads, which here means connectivity checks.
    /// </summary>
    private int _probes;

    public AnalyticsUploadTests() => _server = new SmallServer(Answer);

    private IEnumerable<int> BatchSizes => _batches.Select(batch => batch["events"]!.AsArray().Count);

    public void Dispose()
    {
        // The gate opens first, so that a handler still waiting at it can finish when the server
        // is disposed.
        _mayAnswer.Set();
        _server.Dispose();
    }

    [Fact]
    public void Without_an_address_nothing_is_noted_asked_or_logged()
    {
        using var run = Online(service: "");
        AppTrackQ7.Current!.SendEventOutdoorTapOnGame();
        AnalyticCompositor.Instance!.SetUserProperty("age", 3);

        // Idle play past the time of an upload must allocate nothing at all.
        Assert.Equal(0, Garbage.Of(() => run.Host.Play(Doruz.SyncDelay + 1)));
        Assert.Empty(run.Host.Entries);
        Assert.Null(Scenes.Find<InternetChecker>());
        // A start with another version is tried as well, and it too must leave no queue on the
        // disk.
        run.Restart("1.1");
        Assert.False(File.Exists(Prefs.GetPath("user-prefs-sync")));
        Assert.Empty(AnalyticCompositor.Instance.PrefsAnalytics.UserOptionalPropertyKeys);
        Assert.Equal(0, _probes);
    }

    [Fact]
    public void A_long_queue_leaves_in_batches_and_an_empty_one_asks_nobody()
    {
        using var run = Online().Emptied();
        // 149 fillers and the odd event make 150, which leave as 101 and 49. The odd one is the
        // last, at index 48 of the second batch, and its NaN must not stop the upload.
        Fill(149);
        Doruz.Sender!.SendEvent("odd", new() { ["share", DoruzColumns.param_float_0] = float.NaN });
        Scenes.Find<HashDataCollector>()!.LinkData(() => new Table { ["moods"] = new[] { "a" } });
        // Up to just before the delay has passed, not even the connectivity is checked.
        run.Host.Play(Doruz.SyncDelay - 1);
        Assert.Equal(0, _probes);

        SmallServer.PlayUntil(run.Host, () => run.Records.Count == 0);
        Assert.Equal([101, 49], BatchSizes);
        var batch = _batches.Last().AsObject();
        Assert.Equal(
            "timestamp platform deviceid session application version groups moods events",
            string.Join(' ', batch.Select(member => member.Key)));
        Assert.Equal("android org.example.test odd", $"{batch["platform"]} {batch["application"]} {batch["events"]![48]!["event"]}");

        // One step passes before the measuring, so that the end of the upload isn't counted.
        run.Host.Play(1);
        Assert.Equal(0, Garbage.Of(() => run.Host.Play(1)));
        run.Restart();
        Assert.Equal("app_pause quit_app start_session", run.Names);
        AppSettings.Set("connectivity-check", _server.Address);
        // With the queue emptied, three whole delays pass without an InternetChecker, although an
        // address for the check is set.
        run.Emptied().Host.Play(3 * Doruz.SyncDelay);
        Assert.Null(Scenes.Find<InternetChecker>());
    }

    [Fact]
    public void What_happens_while_a_batch_is_on_its_way_goes_with_the_next()
    {
        // The first start queues five events, which make up the first batch.
        using var run = Online();
        _mayAnswer.Reset();
        SmallServer.PlayUntil(run.Host, () => !_batches.IsEmpty);
        // Queued while the five are held at the gate. Had the answer cleared the whole queue, this
        // event would be lost and no batch of one would follow.
        Doruz.Sender!.SendEvent("late");
        _mayAnswer.Set();

        SmallServer.PlayUntil(run.Host, () => run.Records.Count == 0);
        Assert.Equal([5, 1], BatchSizes);
    }

    [Fact]
    public void A_service_that_never_answers_is_asked_again()
    {
        using var run = Online();
        _mayAnswer.Reset();
        SmallServer.PlayUntil(run.Host, () => !_batches.IsEmpty);
        // Moves the clock of the web requests past the timeout without real waiting; the frame
        // after it lets the app notice. The first handler is still held at the gate then.
        run.Host.WebTime.Pass(WebRequestSender.Timeout);
        run.Host.Frame();
        _mayAnswer.Set();
        SmallServer.PlayUntil(run.Host, () => _batches.Count == 2);
    }

    [Theory]
    [InlineData(500, "Sorry")]
    [InlineData(200, "")]
    [InlineData(200, "<html>")]
    [InlineData(200, """{"Error": {"Code": 3, "Message": "Full"}}""")]
    public void Events_wait_until_they_are_taken_and_failures_add_none(int status, string answer)
    {
        using var run = Online();
        (_status, _answer) = (status, answer);
        // Two batches prove a repeat after a failure, since the first alone could be the only try.
        SmallServer.PlayUntil(run.Host, () => _batches.Count >= 2);
        (_status, _answer) = (200, Taken);

        SmallServer.PlayUntil(run.Host, () => run.Records.Count == 0);
        // A lost event or one added by a failure would change the size of some batch.
        Assert.All(BatchSizes, size => Assert.Equal(5, size));
    }

    [Fact]
    public void An_upload_that_throws_is_tried_again()
    {
        using var run = Online();
        var tries = 0;
        // Throws on the first call only, while the batch is being put together, so the server sees
        // just the second try.
        Scenes.Find<HashDataCollector>()!.LinkData(() => tries++ == 0 ? throw new InvalidOperationException() : []);

        SmallServer.PlayUntil(run.Host, () => run.Records.Count == 0);
        Assert.Equal([5], BatchSizes);
    }

    [Fact]
    public void Offline_the_queue_grows_to_its_limit_and_the_oldest_go()
    {
        using var run = new AnalyticsRun(_server.Address);
        // With the five of the start this fills the queue exactly. The restart adds three,
        // app_pause, quit_app and start_session, so the three oldest go and two of the first five
        // stay in front of the fillers.
        Fill(Doruz.MaxQueuedEvents - 5);
        run.Host.Play(2 * Doruz.SyncDelay);
        run.Restart();

        Assert.Equal(Doruz.MaxQueuedEvents, run.Records.Count);
        Assert.StartsWith("launch_first_time start_session filler", run.Names);
        Assert.Empty(_batches);
    }

    [Fact]
    public void However_many_events_wait_another_one_holds_no_frame()
    {
        using var run = new AnalyticsRun(_server.Address);
        // Comes on top of the events of the start, so the late event meets a queue that is already
        // full.
        Fill(Doruz.MaxQueuedEvents);

        var bytes = Garbage.Of(() =>
        {
            Doruz.Sender!.SendEvent("late");
            run.Host.Frame();
        });

        // The list of the events, but no copy of them: encoding them takes longer than a frame.
        Assert.InRange(bytes, 0, 150_000);
    }

    /// <summary>
    /// A null service means the test's own server, while an empty one is passed on as it is. The
    /// connectivity address is set after the start, and a restart needs it set again.
    /// </summary>
    private AnalyticsRun Online(string? service = null)
    {
        var run = new AnalyticsRun(service ?? _server.Address);
        AppSettings.Set("connectivity-check", _server.Address);
        return run;
    }

    /// <summary>Without a write to the disk for each.</summary>
    private static void Fill(int count)
    {
        // The keys count from 0, so a second call on the same queue would use the same keys again.
        for (var i = 0; i < count; i++)
            Prefs.Load("user-prefs-sync").Set($"{i}", new Table { ["event"] = "filler" });
    }

    private void Answer(HttpListenerContext context)
    {
        if (context.Request is not { HttpMethod: "POST", RawUrl: "/api/events" })
        {
            Interlocked.Increment(ref _probes);
            context.Response.StatusCode = 204;
            return;
        }
        // Read before the wait, so a reply changed while a batch is held applies only to later
        // batches.
        var (status, answer) = (_status, _answer);
        _batches.Enqueue(JsonNode.Parse(context.Request.InputStream)!["Params"]!);
        _mayAnswer.Wait();
        context.Response.StatusCode = status;
        context.Response.OutputStream.Write(Encoding.UTF8.GetBytes(answer));
    }
}
