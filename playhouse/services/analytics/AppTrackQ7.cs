using static Playhouse.Services.DoruzColumns;

namespace Playhouse.Services;

/// <summary>Knows where in the app the child is, as the menu and the games tell it, and sends their events with that.</summary>
public sealed class AppTrackQ7 : AppTrack
{
    private static readonly PerRun<AppTrackQ7?> _current = new();

    /// <summary>Null where there are no analytics, as in tests and while the app ends.</summary>
    public static AppTrackQ7? Current => _current.Value.Alive();

    public string CurrentGameType { get; set; } = nameof(GamesType.MainMenu);

    public string CurrentMiniGameType { get; set; } = nameof(MiniGamesType.MainMenu);

    public string CurrentGameSceneName { get; set; } = nameof(GamesType.MainMenu);

    /// <summary>What the child pressed last.</summary>
    public string NameOfObject { get; set; } = "";

    public string CurrentAnalyticsSceneName { get; private set; } = "";

    public override void InitComponent(AnalyticCompositor compositor)
    {
        base.InitComponent(compositor);
        _current.Value = this;
    }

    protected override void OnStart() => ListenUntilDestroyed(Signals.Get<CurrentAnalyticsSceneNameSignal>(), NoteSceneName);

    /// <summary>Sends an event with the game.</summary>
    public void SendEventOneParam(string eventName) => Send(eventName, Game(CurrentGameType));

    /// <summary>Sends an event with the game and the sub-game.</summary>
    public void SendEventWithTwoParams(string eventName) => Send(eventName, SubGame(CurrentGameType, CurrentMiniGameType));

    /// <summary>Sends an event with the game, the sub-game and the object that was pressed.</summary>
    public void SendEventWithThreeParams(string eventName) => Send(eventName, PressedObject());

    public void SendEventOutdoorScroll(GamesType gamesType) =>
        Send(ConstantsAnalyticsQ7.OutdoorScroll, new() { ["target_island", param_str_0] = gamesType.ToString() });

    public void SendEventOutdoorTapOnGame() => SendEventOneParam(ConstantsAnalyticsQ7.OutdoorTapOnGame);

    public void SendEventInDoorScroll() => SendEventOneParam(ConstantsAnalyticsQ7.IndoorScroll);

    public void SendEventStartDownloadGame() => SendEventWithTwoParams(ConstantsAnalyticsQ7.StartDownload);

    /// <param name="currentGame">Null for the one that the child is in.</param>
    public void SendEventFinishDownloadedGame(string miniGamesType, string? currentGame = null) =>
        Send(ConstantsAnalyticsQ7.FinishDownload, SubGame(currentGame ?? CurrentGameType, miniGamesType));

    public void SendEventTapOnHomeInMiniGame()
    {
        NDebug.Log(CurrentGameSceneName);
        Send(ConstantsAnalyticsQ7.TapOnHome, Game(CurrentGameSceneName));
    }

    public void SendEventOnTapSettingButton() => DoruzComplex?.SendEvent(ConstantsAnalyticsQ7.TapOnSettingsButton);

    public void SendEventPaintToolClick(string paintTool)
    {
        var properties = PressedObject();
        properties["paint_tool", param_str_3] = paintTool;
        Send(ConstantsAnalyticsQ7.PaintToolClick, properties);
    }

    public void SendEventVehicle(string eventName, string paramName)
    {
        var properties = Game(CurrentGameType);
        properties["scene", param_str_1] = paramName;
        Send(eventName, properties);
    }

    public void SendUserIdEvent(string id)
    {
        var properties = new EventProperties { ["user_id", param_str_0] = id };
        AmplitudeComplex?.SendEvent(ConstantsAnalytics.UserId, properties);
        Send(ConstantsAnalytics.UserId, properties);
    }

    private void NoteSceneName(string name) => CurrentAnalyticsSceneName = name;

    private void Send(string eventName, EventProperties properties) => DoruzComplex?.SendEvent(eventName, properties);

    private static EventProperties Game(string game) => new() { ["game", param_str_0] = game };

    private static EventProperties SubGame(string game, string subGame)
    {
        var properties = Game(game);
        properties["sub_game", param_str_1] = subGame;
        return properties;
    }

    private EventProperties PressedObject()
    {
        var properties = SubGame(CurrentGameType, CurrentMiniGameType);
        properties["name", param_str_2] = NameOfObject;
        return properties;
    }
}
