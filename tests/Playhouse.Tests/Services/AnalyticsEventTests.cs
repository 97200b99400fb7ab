/*
 * Checks which analytics events the app sends, in which order and with which columns. AnalyticsRun
 * starts an app and collects its records: Names gives the event names, Events adds the filled
 * parameters, and Records holds the full columns. Most tests call Emptied first, so that the
 * events of the start don't count, and then act through signals, the track object or the host.
 * Restart ends the app and starts it again on the same stored data, which shows what lasts from
 * run to run.
 */
using Playhouse.Services;
using Playhouse.Shell;
using static Playhouse.Services.DoruzColumns;

namespace Playhouse.Tests.Services;

public sealed class AnalyticsEventTests
{
    [Fact]
    public void Starts_pauses_and_updates_are_told_in_their_order()
    {
        using var run = new AnalyticsRun();
        Assert.Equal("app_install cohort start_version launch_first_time start_session", run.Names);
        var firstLaunch = AnalyticCompositor.Instance!.PrefsAnalytics.LaunchFirstTime;

        // A restart first ends the old run, which gives app_pause and quit_app, before
        // start_session opens the new one.
        run.Emptied().Host.Host.Pause(true);
        run.Host.Host.Pause(false);
        run.Restart();
        Assert.Equal("app_pause app_resume app_pause quit_app start_session", run.Names);
        // The session number goes up to 2 and the index begins again at 1, while the date of the
        // first launch stays.
        Assert.Equal((2, 1, firstLaunch), (run.Records[^1]["session"], run.Records[^1]["index"], run.Records[^1]["first_launch_date"]));

        run.Emptied().Restart("1.1");
        // The two events skipped are the pause and the quitting of the old run. It is the third
        // session, and the new version adds an event of its own.
        Assert.Equal(["start_session int_0=3", "current_version str_0=1.1 str_1=0"], run.Events.Skip(2));
        Assert.Equal(("1.1", "0, 1.0, 1.1"), (run.Records[^1]["version"], run.Records[^1]["all_app_versions"]));
        Assert.Empty(run.Host.Entries);
    }

    [Fact]
    public void Every_record_carries_the_device_and_the_user_properties_of_all_runs()
    {
        using var run = new AnalyticsRun();
        AnalyticCompositor.Instance!.SetUserProperty("age", 3);
        // A dictionary is taken apart: its entries become the properties and the name "unused"
        // appears nowhere. The age of 4 replaces the 3 set before.
        AnalyticCompositor.Instance.SetUserProperty("unused", new Dictionary<string, object> { ["hat"] = "red", ["age"] = 4 });
        // The properties must come back from storage, as nothing sets them again after this.
        run.Restart();
        AnalyticCompositor.Instance.SendEvent("plain");

        // The keys are compared in order, so a new or moved column fails here. User properties
        // come last.
        var record = run.Records[^1];
        Assert.Equal(
            "app_language country device_model device_type os_version first_launch_date min_app_version current_app_version "
            + "all_app_versions event session timestamp param_time_4 index age hat",
            string.Join(' ', record.Keys));
        Assert.Equal((4, "red", "United Kingdom"), (record["age"], record["hat"], record["country"]));
    }

    [Fact]
    public void A_country_that_the_system_does_not_tell_is_null()
    {
        using var run = new AnalyticsRun(prepare: () => DeviceProperties.DeviceCountry = null);
        run.Restart();
        // The column stays in the record, with null as its value.
        Assert.All(run.Records, record => Assert.Null(record["country"]));
    }

    [Fact]
    public void Game_events_tell_where_the_child_is()
    {
        using var run = new AnalyticsRun().Emptied();
        // These values fill the columns of the events below, which mostly get no such names
        // themselves. Where a finished download names no game, null takes the current one, "Cars",
        // but an empty text stays empty.
        var track = AppTrackQ7.Current!;
        track.CurrentGameType = "Cars";
        track.CurrentMiniGameType = "Zoo";
        track.NameOfObject = "Bus";
        track.CurrentGameSceneName = "Map";
        (Action Send, string Record)[] events =
        [
            (() => track.SendEventOutdoorScroll(GamesType.Cooking), "outdoor_scroll str_0=Cooking"),
            (track.SendEventOutdoorTapOnGame, "outdoor_tapon_game str_0=Cars"),
            (track.SendEventInDoorScroll, "indoor_scroll str_0=Cars"),
            (track.SendEventStartDownloadGame, "start_download str_0=Cars str_1=Zoo"),
            (() => track.SendEventFinishDownloadedGame("City", null), "finish_download str_0=Cars str_1=City"),
            (() => track.SendEventFinishDownloadedGame("City", ""), "finish_download str_0= str_1=City"),
            (track.SendEventTapOnHomeInMiniGame, "tapon_home str_0=Map"),
            (() => track.SendEventWithThreeParams(ConstantsAnalyticsQ7.IndoorTapOnMiniGame),
                " indoor_taponminigame str_0=Cars str_1=Zoo str_2=Bus"),
            (() => track.SendEventPaintToolClick("spray"), "paintTool_click str_0=Cars str_1=Zoo str_2=Bus str_3=spray"),
            (() => track.SendEventVehicle("open", "Road"), "open str_0=Cars str_1=Road"),
            (() => track.SendUserIdEvent("7"), "user_id str_0=7"),
            (() => Signals.Get<InvokeSendStartVersion>().Dispatch(), "start_version str_0=1.0"),
            (() => Signals.Get<SendSubGameTapEventSignal>().Dispatch("Ocean", "Crab"), "indoor_tapon_subgame str_0=Cars str_1=Ocean"),
        ];
        // The order matters: the last event changes NameOfObject from "Bus" to "Crab", and earlier
        // ones still expect "Bus".
        foreach (var (send, _) in events)
            send();
        // Changes the track without an event, so the list of records below must not grow.
        Signals.Get<CurrentAnalyticsSceneNameSignal>().Dispatch("Garage");

        Assert.Equal(events.Select(e => e.Record), run.Events);
        Assert.Equal(("Crab", "Garage"), (track.NameOfObject, track.CurrentAnalyticsSceneName));
    }

    [Fact]
    public void A_gate_tells_its_answers_and_that_the_settings_button_opened_it()
    {
        using var run = new AnalyticsRun().Emptied();
        // The tap is what makes both later events say "settings"; the signals themselves don't
        // tell who opened the gate.
        run.Host.Root.Add<SettingsButton>().TapOnButton();
        Signals.Get<ParentalGatePassedSignal>().Dispatch(false);
        Signals.Get<ParentGateCloseSignal>().Dispatch();

        Assert.Equal(
            ["tap_on_settings_button", "parent_gate_popup str_0=false str_1=settings", "parent_gate_popup str_0=close str_1=settings"],
            run.Events);
    }

    [Fact]
    public void A_download_is_told_and_noted_at_its_start_and_at_its_end()
    {
        using var run = new AnalyticsRun().Emptied();
        // The notes are kept under the name of the game type, "SortingGame", not under "sizes".
        var game = new DownloadableGame("sizes", GamesType.SortingGame, MiniGamesType.SortingSizes);
        var prefs = Playhouse.Shell.UserPreferences.Instance;

        Signals.Get<DownloadStartedSignal>().Dispatch(game);
        Assert.Equal((true, false), (prefs.GetIsStartDownloadCurrentGame("SortingGame"), prefs.GetIsDownloadCurrentGame("SortingGame")));
        // The child moves on to another game during the download. The end must still be told for
        // SortingGame, so it has to come from the download and not from the current game.
        AppTrackQ7.Current!.CurrentGameType = "Cooking";
        Signals.Get<DownloadSucceededSignal>().Dispatch(game);

        Assert.True(prefs.GetIsDownloadCurrentGame("SortingGame"));
        Assert.Equal(
            ["start_download str_0=SortingGame str_1=SortingSizes", "finish_download str_0=SortingGame str_1=SortingSizes"],
            run.Events);
    }

    [Fact]
    public void Only_the_first_scroll_of_a_menu_is_told()
    {
        using var run = new AnalyticsRun().Emptied();
        var scroll = run.Host.Root.Add("Scroll", new MiniGameScrollAnalytics());
        // Two drags on the same object, of which the second must stay silent.
        for (var drag = 0; drag < 2; drag++)
            Pointers.Tell<IBeginDrag>(scroll, new PointerEvent(Vector2.Zero), (handler, pointer) => handler.OnBeginDrag(pointer));

        Assert.Equal("indoor_scroll", run.Names);
    }

    [Fact]
    public void Reported_errors_and_exceptions_of_any_thread_become_events()
    {
        using var run = new AnalyticsRun().Emptied();
        // Four of the calls below become events: this signal, and the errors that carry an
        // exception. An error without one and a warning with one send nothing.
        Signals.Get<SendErrorSignal>().Dispatch(new ErrorMessage("No picture", "TextureDownloader", "Texture", 4));
        Log.Error("No exception");
        Log.Warn("No error", new IOException());
        Log.Error("Here", new IOException());
        var worker = new Thread(() => run.Host.Host.Log.Write(new(LogLevel.Error, "There", new IOException())));
        worker.Start();
        // The worker has ended before the next frame and the last error, which fixes "There" as
        // the third record.
        worker.Join();
        run.Host.Frame();
        // The folders of the user, the pictures and the app each become "~", so that no record
        // tells the user's name.
        var ofUser = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        Log.Error($"{ofUser}/paintings is lost, as is {Folders.Pictures}/bear.png, and {AppContext.BaseDirectory}packs", new IOException());

        Assert.Equal("error exception exception exception", run.Names);
        // The app's folder ends with a separator, which is kept, so this part differs between
        // systems: "~/packs" or "~\\packs".
        var redacted = $"~/paintings is lost, as is ~/bear.png, and ~{Path.DirectorySeparatorChar}packs";
        Assert.Equal(redacted, run.Records[^1]["param_str_4"]);
        // Just the start is compared, as the fifth text follows and is checked on its own.
        Assert.StartsWith("error str_0=Texture str_1=TextureDownloader str_2=No picture", run.Events.First());
        Assert.StartsWith("[Script] - Playhouse.Services.ErrorLogger [Method] - ", (string)run.Records[0]["param_str_4"]!);
        Assert.Equal((4, "Here", "There"), (run.Records[0]["param_int_0"], run.Records[1]["param_str_4"], run.Records[2]["param_str_4"]));
    }

    [Fact]
    public void A_record_with_a_column_twice_is_refused_and_that_failure_ends_there()
    {
        using var run = new AnalyticsRun().Emptied();
        // The property takes the name of a column that each record may have itself, so the two
        // clash.
        AnalyticCompositor.Instance!.SetUserProperty(nameof(param_str_0), "taken");
        run.Host.Host.Pause(true);
        run.Host.Host.Pause(false);
        run.Host.Play(1);

        Assert.Empty(run.Records);
        // One error each for the pause and the resume. Logged exceptions normally become events;
        // these must not, or each would be refused in turn and cause the next.
        Assert.Equal(2, run.Host.Errors.Count());
    }

    /// <summary>
    /// The first week may be short: in 2026 the second begins on January 3, a Saturday. The last
    /// day of the leap year 2024 falls into week 53.
    /// </summary>
    [Theory]
    [InlineData("2026-01-01", 1)]
    [InlineData("2026-01-02", 1)]
    [InlineData("2026-01-03", 2)]
    [InlineData("2024-12-31", 53)]
    public void Cohort_weeks_count_from_the_start_of_the_year(DateTime day, int week) => Assert.Equal(week, EventParams.CohortWeek(day));

    [Fact]
    public void There_is_one_analytics_object_a_run_and_none_is_no_harm()
    {
        // A host without an analytics object gives null for both instead of throwing. It is
        // disposed before the real run starts.
        using (var bare = new TestHost())
            Assert.Equal((null, null), (AppTrackQ7.Current, Doruz.Sender));

        using var run = new AnalyticsRun();
        var second = run.Host.Root.Add(AnalyticsObject.Make());
        // The second object removes itself, and the first stays the sender.
        Assert.True(second.IsGone);
        Assert.Same(Assert.Single(Scenes.FindAll<Doruz>()), Doruz.Sender);
        // No sender of this type is there, so the result is null and the log gets one warning-like
        // line, the single entry of the whole run.
        Assert.Null(AnalyticCompositor.Instance!.ReceiveComponent<ISender>(sender => sender.TypeAnalytics == AnalyticsType.Ajust));
        Assert.Equal("Component ISender not exist", Assert.Single(run.Host.Entries).Text);
    }
}
