/*
 * Tests when the app asks for a rating and when it offers the star button. Start sets up a host
 * for one session with an optional lack or mark, and the tests then dispatch scene signals or set
 * preferences and look at the result. A run over several sessions passes the same home folder to
 * each host, so that what one session stored is found by the next.
 */
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

public sealed class RateUsTests
{
    private const string Store = "https://example.org/rate";

    /// <param name="runs">Each is a session, the games entered in it, and what it lacks: the network, the store or open gates.</param>
    [Theory]
    [InlineData("1:3", "")]
    [InlineData("1:1 2:1 3:1 8:1 9:1 16:1 17:1", "2:first_time 8:in_the_game 16:in_the_game")]
    [InlineData("2:1 3:0 4:1", "4:first_time")]
    [InlineData("1:2 2:0 3:1", "3:first_time")]
    [InlineData("2:0 9:1 10:1", "9:in_the_game")]
    [InlineData("2:0 8:0 9:2 10:1 11:1", "9:first_time 10:in_the_game")]
    [InlineData("2:2:offline 3:1", "3:first_time")]
    [InlineData("2:2:guessed 3:1", "3:first_time")]
    [InlineData("2:2:storeless 8:1:storeless 9:1 10:1", "9:first_time 10:in_the_game")]
    [InlineData("2:0:settings 3:0:settings 8:0:settings", "3:in_settings")]
    public void Each_stage_comes_once_for_a_ticket(string runs, string popups)
    {
        var home = Directory.CreateTempSubdirectory("rate-").FullName;
        List<string> shown = [];
        // "2:2:offline" is split into session 2, two games and a missing network; without a third
        // part the mark is null.
        foreach (var run in runs.Split(' ').Select(run => run.Split(':')))
        {
            using var host = Start(int.Parse(run[0]), run.ElementAtOrDefault(2), home);
            Signals.Get<ShowRateSignal>().AddListener(() => shown.Add($"{run[0]}:{RatePopupAnalytics.TypeShow}"));
            // The app is asked once before the games and twice after them, so a stage that came
            // twice in one session would show up in the list.
            Signals.Get<RateShowSceneSignals>().Dispatch();
            for (var game = 0; game < int.Parse(run[1]); game++)
                RateUs.Instance!.EnterGame();
            Signals.Get<RateShowSceneSignals>().Dispatch();
            Signals.Get<RateShowSceneSignals>().Dispatch();
        }
        Directory.Delete(home, recursive: true);
        Assert.Equal(popups, string.Join(' ', shown));
    }

    /// <summary>
    /// One game is needed unless the star was shown before, as the fourth case has it. A discarded
    /// star, no network or no store address each withhold it, although session and games would do.
    /// </summary>
    [Theory]
    [InlineData(2, 1, null, true)]
    [InlineData(1, 1, null, false)]
    [InlineData(2, 0, null, false)]
    [InlineData(2, 0, "shown", true)]
    [InlineData(2, 1, "discarded", false)]
    [InlineData(2, 1, "offline", false)]
    [InlineData(2, 1, "storeless", false)]
    public void The_star_is_due_from_the_second_session_on(int session, int games, string? mark, bool isDue)
    {
        using var host = Start(session, mark);
        RatePrefs.GameEnterCount = games;
        RatePrefs.IsStarShown = mark == "shown";
        RatePrefs.IsStarDiscarded = mark == "discarded";
        Assert.Equal(isDue, RateUs.Instance!.CanShowRateStarButton());
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void Scenes_count_and_ask_shortly_after_their_start(bool isKilled, int asks)
    {
        using var host = Start(1, null);
        var asked = 0;
        Signals.Get<RateShowSceneSignals>().AddListener(() => asked++);
        // With the clock's scale at zero, the delay must still run out. Nothing has happened at
        // 0.15 seconds; by 0.35 the game is counted and the question asked. Killing the tween
        // stops only the question.
        Clock.Scale = 0;
        var proxy = host.Root.Add("Game", new SessionIncrementProxy()).Add(new RateShowSceneProxy());
        host.Play(0.15f);
        Assert.Equal((0, 0), (asked, RatePrefs.GameEnterCount));
        if (isKilled)
            proxy.KillTween();
        host.Play(0.2f);
        Assert.Equal((asks, 1), (asked, RatePrefs.GameEnterCount));
    }

    private static TestHost Start(int session, string? mark, string? home = null)
    {
        var host = new TestHost(new HostOptions { Device = new DeviceOptions { HomeFolder = home, HasNetwork = mark != "offline" } });
        AppSettings.Set("store-page", mark == "storeless" ? "" : Store);
        Configurations.Register(nameof(RateConfigurationQ7), () => new RateConfigurationQ7());
        Playhouse.Core.UserPreferences.Session = session;
        // Assigned on every start, because a static value would otherwise carry over from an
        // earlier host.
        RateUsQ7.IsRateFromSettings = mark == "settings";
        host.Root.Add("Rate", new RateUsQ7());
        // A wrong answer shuts the gates, which makes this session one without open gates.
        if (mark == "guessed")
            GateLock.NoteAnswer(isRight: false);
        return host;
    }
}
