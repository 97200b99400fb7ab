/*
 * Drives the analytics components inside a running app and reads the outcome from the queue of
 * unsent events, so no server takes part. The field starts the app and empties the queue, which
 * keeps the events of the start out of the comparisons. Each test then calls a component or
 * dispatches a signal and compares what AnalyticsRun finds in the queue.
 */
using Playhouse.Services;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Services;

public sealed class AnalyticsSenderTests : IDisposable
{
    private readonly AnalyticsRun _run = new AnalyticsRun().Emptied();

    public void Dispose() => _run.Dispose();

    [Fact]
    public void What_was_pressed_goes_with_the_events_that_follow()
    {
        var card = _run.Host.Root.Add("Bears");
        var chosen = card.Add(new AppTrackEventWithThreeParamsNameSaver());
        var pressed = card.Add(new AppTrackPressedNameSaver());
        var back = card.Add(new AppTrackBackInGameEventSender());
        AppTrackQ7.Current!.CurrentGameType = "Sorting";
        _run.Host.Frame();

        chosen.SaveParamsBySceneObjectName(card);
        chosen.SendTapOnMiniGame();
        // "Back" turns up only in the third event, as str_2; the sub-game event between has no
        // such column.
        pressed.SaveAnalyticObjectName(new SceneObject("Back"));
        chosen.SendTapOnSubGame();
        back.SendEventBackToGameMenu();

        // The space before the first name belongs to the name itself, since joining puts a space
        // only between parts.
        Assert.Equal(
            [
                " indoor_taponminigame str_0=Sorting str_1=Bears str_2=Bears",
                "indoor_tapon_subgame str_0=Sorting str_1=Bears",
                "tapon_backingame str_0=Sorting str_1=Bears str_2=Back",
            ],
            _run.Events);
    }

    [Theory]
    [InlineData("41", 41)]
    [InlineData("", 0)]
    [InlineData("9000000000", null)]
    public void The_servers_number_for_a_user_is_sent_once_and_goes_with_every_event(string id, int? number)
    {
        // 9000000000 is beyond the largest int, 2147483647, so the number column stays empty while
        // the text column keeps the id.
        KelvoServerPrefs.DeviceID = id;
        // A null state must neither queue the event nor set the flag, or the real state after it
        // would send nothing.
        Signals.Get<OnGetStoreStateSignal>().Dispatch(null);
        Assert.False(UserPreferences.Instance.IsSendUserId);
        Signals.Get<OnGetStoreStateSignal>().Dispatch(new StoreData());
        Signals.Get<OnGetStoreStateSignal>().Dispatch(new StoreData());
        Assert.Equal("user_id", _run.Names);
        Assert.Equal((id, number), (_run.Records[0]["param_str_0"], _run.Records[0]["param_int_9"]));
    }

    [Theory]
    [InlineData("""{"store": {"campaign": "summer", "day": 3}, "count": 2}""", "campaign str_0=summer, day str_0=3")]
    [InlineData("""{"error": {"campaign": "summer"}}""", "")]
    [InlineData("<html>", "")]
    public void Where_an_installation_came_from_becomes_events(string answer, string events)
    {
        // Only what lies inside "store" becomes events, one for each member; "count" beside it
        // gives none.
        Scenes.Find<AppTrackAttribution>()!.GiveAttributions(answer);
        Assert.Equal(events, string.Join(", ", _run.Events));
        Assert.Equal(events != "", AnalyticCompositor.Instance!.PrefsAnalytics.IsSendAttributions);
    }
}
