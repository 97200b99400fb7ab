using Director;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

/// <summary>The publisher's other apps as a parent meets them, in the connected app.</summary>
public sealed class MoreAppsTests : IDisposable
{
    private readonly PublisherSetup _publisher = new();
    private readonly RunningApp _app;

    public MoreAppsTests()
    {
        _app = new RunningApp { Publisher = _publisher };
        // Events stay in the queue until they are taken.
        _publisher.Server.On("api/events").Waits(seconds: 60);
    }

    private static ParentGateScreen Gate => Scenes.Find<ParentGateScreen>()!;

    private IEnumerable<string> Opened =>
        _app.Host.Entries.Select(entry => entry.Text).Where(text => text.StartsWith("Nothing here opens"));

    private static IEnumerable<object> Events =>
        Prefs.Load("user-prefs-sync").Select(entry => ((Table)entry.Value!)["event"]).Where(name => $"{name}".StartsWith("tap_on_ads"))!;

    public void Dispose()
    {
        _app.Dispose();
        _publisher.Dispose();
    }

    [Fact]
    public void From_the_settings_a_parent_finds_the_apps_and_behind_a_second_sum_their_pages()
    {
        _app.Start().Play(2.5f);
        Tap("Settings");
        Answer(isRight: true);
        _app.PlayUntil(() => Scenes.Find<AdButton>()!.ADContainer != null);
        _app.Play(1.2f);
        Tap("Promoted app");
        Answer(isRight: true);
        Assert.EndsWith(Scenes.Find<AdButton>()!.ADContainer!.URLGoogleStore!, Assert.Single(Opened));
        Assert.Equal([ConstantsAnalytics.TapOnAds, ConstantsAnalytics.TapOnAdsParentGateTrue], Events);

        Tap("MoreApps");
        Tap("App");
        Answer(isRight: true);
        Assert.StartsWith("Nothing here opens https://example.org/apps/", Opened.Last());
        Assert.Equal(2, Opened.Count());
        Back();
        Back();
        _app.Enter(GamesType.SortingGame);
        var faults = _app.Host.Entries.Where(entry => entry.Level != LogLevel.Info).Select(entry => entry.Text);
        Assert.Empty(faults.Except(Opened));
    }

    [Theory]
    [InlineData("wrong")]
    [InlineData("left")]
    [InlineData("page closed")]
    public void A_gate_that_is_passed_for_another_reason_opens_no_page(string first)
    {
        _app.Start().Play(2.5f);
        ScreenIds.MoreApps.Show();
        _app.PlayUntil(() => Scenes.Find<AdPanelIcon>() != null);
        _app.Play(0.6f);
        if (first == "page closed")
        {
            _app.Tap("App");
            _app.Back();
            _app.Play(1.5f);
            Assert.Null(Scenes.Find<ParentGateScreen>());
        }
        else
        {
            Tap("App");
            if (first == "wrong")
                Answer(isRight: false);
            else
                Back();
            Back();
        }
        _app.PlayUntil(() => !GateLock.IsShut);
        Tap("Settings");
        Answer(isRight: true);
        Assert.NotNull(Scenes.Find<SettingsPopup>());
        Assert.Empty(Opened);
        Assert.Empty(Events);
    }

    [Fact]
    public void Without_internet_a_tap_says_so_and_without_an_address_there_is_nothing_to_tap()
    {
        _app.Start().Play(2.5f);
        ScreenIds.MoreApps.Show();
        _app.PlayUntil(() => Scenes.Find<AdPanelIcon>() != null);
        _publisher.Server.On("generate_204").Answers(500, "");
        _app.Play(0.6f);
        _app.Tap("App");
        _app.PlayUntil(() => Scenes.Find<ConnectionAlertScreen>() != null);
        Assert.Null(Scenes.Find<ParentGateScreen>());

        _app.Publisher = null;
        _app.Start().Play(2.5f);
        Assert.Empty(Scenes.Active.Root.GetAllBelow<AdComponentBase>(Search.All));
        Assert.Null(Scenes.Active.Root.Find("MoreApps"));
    }

    [Theory]
    [InlineData("promotions.json", "more-apps-later")]
    [InlineData("", "more-apps-none")]
    public void Before_a_note_says_that_there_are_no_apps_it_asks_for_patience(string broken, string told)
    {
        _publisher.Server.On(broken).Answers(500, "");
        _app.Start().Play(2.5f);
        ScreenIds.MoreApps.Show();
        _app.Play(0.1f);
        var note = Scenes.Find<MoreAppsNote>()!;
        Assert.Equal(("more-apps-wait", true, false), (note._text.Term, note._waitingText.Active, note._failureText.Active));
        _app.PlayUntil(() => note._failureText.Active, seconds: 60);
        Assert.Equal((told, false), (note._text.Term, note._waitingText.Active));
    }

    private void Tap(string name)
    {
        _app.Tap(name);
        _app.Play(1);
    }

    private void Back()
    {
        _app.Back();
        _app.Play(0.6f);
    }

    private void Answer(bool isRight)
    {
        _app.PlayUntil(() => Scenes.Find<ParentGateScreen>() != null);
        _app.Play(0.6f);
        Tap((isRight ? ScreenRig.RightAnswer(Gate) : ScreenRig.WrongAnswer(Gate)).SceneObject.Parent!.Parent!.Name);
    }
}
