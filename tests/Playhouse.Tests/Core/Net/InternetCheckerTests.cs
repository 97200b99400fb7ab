/*
 * Checks the two ways of asking InternetChecker: CheckConnection answers yes or no once, while
 * InvokeOnConnection holds an action until a probe succeeds. A small server plays the probed
 * service; the tests choose its answer through _status and count requests in _probes. Callbacks
 * write to _heard, whose order is then compared. Frames have to be played for anything to arrive,
 * which PlayUntil does.
 */
using System.Net;

namespace Playhouse.Tests.Core;

public sealed class InternetCheckerTests : IDisposable
{
    /// <summary>
    /// No HTTP status, but the sign for Answer to hold the request open without replying.
    /// </summary>
    private const int Silence = 0;

    private readonly TestHost _host = new();
    private readonly SmallServer _server;
    private readonly InternetChecker _checker = InternetChecker.Instance!;
    private readonly List<string> _heard = [];
    private readonly ManualResetEventSlim _isOver = new();
    /// <summary>
    /// Written by the test while the server's handler reads it on another thread, hence volatile
    /// here and Interlocked for the count.
    /// </summary>
    private volatile int _status = 204;
    private int _probes;

    public InternetCheckerTests()
    {
        _server = new SmallServer(Answer);
        AppSettings.Set("connectivity-check", _server.Address);
    }

    public void Dispose()
    {
        // Releases a handler that still blocks in Answer before the server is closed.
        _isOver.Set();
        _server.Dispose();
        _host.Dispose();
    }

    [Theory]
    [InlineData(204, true)]
    [InlineData(200, false)]
    [InlineData(302, false)]
    [InlineData(500, false)]
    [InlineData(Silence, false)]
    public void Callers_of_the_same_moment_share_a_probe_that_only_an_empty_answer_passes(int status, bool isThere)
    {
        _status = status;
        _checker.CheckConnection(there => _heard.Add($"first {there}"));
        _host.Frame();
        // Asked one frame later, while the first probe is still open, so it joins that probe and
        // the count stays at 1.
        _checker.CheckConnection(there => _heard.Add($"second {there}"));
        Assert.Empty(_heard);
        if (status == Silence)
        {
            // The probe must have reached the server before web time jumps, so that the time-out
            // strikes a request under way.
            PlayUntil(() => _probes > 0);
            _host.WebTime.Pass(InternetChecker.TimeOut);
        }
        PlayUntil(() => _heard.Count > 0);
        Assert.Equal([$"first {isThere}", $"second {isThere}"], _heard);
        Assert.Equal(1, _probes);
    }

    [Fact]
    public void A_caller_who_asks_again_when_answered_is_answered_again()
    {
        _checker.CheckConnection(_ => throw new InvalidOperationException("Oh"));
        _checker.CheckConnection(_ => _checker.CheckConnection(_ => _heard.Add("check")));
        _checker.InvokeOnConnection(() => throw new InvalidOperationException("Oh"));
        // An action added from within a running action must neither get lost nor disturb the list
        // being worked through. The two that throw are logged as errors and do not stop the
        // others.
        _checker.InvokeOnConnection(() => _checker.InvokeOnConnection(() => _heard.Add("wait")));
        PlayUntil(() => _heard.Count == 2);
        Assert.Equal(2, _host.Errors.Count());
    }

    [Fact]
    public void Waiting_actions_run_once_in_their_order_when_the_internet_is_back()
    {
        _status = 503;
        // Kept in a variable because withdrawing needs the same delegate that was added.
        Action withdrawn = () => _heard.Add("withdrawn");
        _checker.InvokeOnConnection(() => _heard.Add("first"));
        _checker.InvokeOnConnection(withdrawn);
        _checker.InvokeOnConnection(() => _heard.Add("second"));
        _checker.UnsubscribeWaitAction(withdrawn);
        // Two failed probes show that the checker repeats its attempts by itself. The third one
        // succeeds, and the extra play time below proves that neither probes nor actions come
        // again.
        PlayUntil(() => _probes == 2);
        Assert.Empty(_heard);
        _status = 204;
        PlayUntil(() => _heard.Count > 0);
        _host.Play(2 * InternetChecker.DelayForWaiter);
        Assert.Equal(["first", "second"], _heard);
        Assert.Equal(3, _probes);
    }

    [Fact]
    public void Switched_off_it_waits_for_nothing_and_the_next_call_goes_on_for_all()
    {
        _checker.Enabled = false;
        _checker.InvokeOnConnection(() => _heard.Add("early"));
        _host.Play(1);
        Assert.Equal(0, _probes);
        _checker.Enabled = true;
        // The early action was kept while the checker was off; this call sets the waiting going
        // again for both.
        _checker.InvokeOnConnection(() => _heard.Add("late"));
        PlayUntil(() => _heard.Count > 0);
        Assert.Equal(["early", "late"], _heard);
    }

    [Fact]
    public void Without_an_address_nothing_is_sent_and_the_answer_is_no()
    {
        AppSettings.Set("connectivity-check", "");
        _checker.CheckConnection(there => _heard.Add($"{there}"));
        _checker.InvokeOnConnection(() => _heard.Add("waited"));
        // The check is answered with False, but the waiting action is held back and runs once an
        // address is set.
        _host.Play(InternetChecker.DelayOnInvoke + 0.05f);
        Assert.Equal(["False"], _heard);
        AppSettings.Set("connectivity-check", _server.Address);
        PlayUntil(() => _heard.Count == 2);
        Assert.Empty(_host.Entries);
    }

    private void Answer(HttpListenerContext context)
    {
        var status = context.Request.RawUrl switch
        {
            "/generate_204" => _status,
            "/elsewhere" => 204,
            _ => 404,
        };
        Interlocked.Increment(ref _probes);
        if (status == Silence)
            _isOver.Wait();
        else
            (context.Response.StatusCode, context.Response.RedirectLocation) = (status, status == 302 ? "/elsewhere" : null);
    }

    private void PlayUntil(Func<bool> happened) => SmallServer.PlayUntil(_host, happened);
}
