using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>Sends events for downloads and for the choice of a sub-game, and notes which games were fetched.</summary>
public sealed class DownloadAnalyticsSender : Component
{
    protected override void OnEnable()
    {
        Signals.Get<DownloadStartedSignal>().AddListener(OnDownloadStartedSignal);
        Signals.Get<DownloadSucceededSignal>().AddListener(OnDownloadSucceededSignal);
        Signals.Get<SendSubGameTapEventSignal>().AddListener(SendSubGameTap);
    }

    protected override void OnDisable()
    {
        Signals.Get<DownloadStartedSignal>().RemoveListener(OnDownloadStartedSignal);
        Signals.Get<DownloadSucceededSignal>().RemoveListener(OnDownloadSucceededSignal);
        Signals.Get<SendSubGameTapEventSignal>().RemoveListener(SendSubGameTap);
    }

    private void OnDownloadStartedSignal(DownloadableGame game)
    {
        NDebug.Log($"[DownloadAnalyticsSender] OnDownloadStartedSignal {game.Key} {game.GamesType} {game.MiniGamesType}");
        if (AppTrackQ7.Current is { } track)
        {
            track.CurrentGameType = game.GamesType.ToString();
            track.CurrentMiniGameType = game.MiniGamesType.ToString();
            track.SendEventStartDownloadGame();
        }
        UserPreferences.Instance.SetStartDownloadCurrentGame(game.GamesType.ToString(), true);
    }

    private void OnDownloadSucceededSignal(DownloadableGame game)
    {
        NDebug.Log($"[DownloadAnalyticsSender] OnDownloadSucceededSignal {game.Key} {game.GamesType} {game.MiniGamesType}");
        AppTrackQ7.Current?.SendEventFinishDownloadedGame(game.MiniGamesType.ToString(), game.GamesType.ToString());
        UserPreferences.Instance.SetIsDownloadCurrentGame(game.GamesType.ToString(), true);
    }

    private void SendSubGameTap(string miniGameName, string objectName)
    {
        if (AppTrackQ7.Current is not { } track)
            return;
        track.CurrentMiniGameType = miniGameName;
        track.NameOfObject = objectName;
        track.SendEventWithTwoParams(ConstantsAnalyticsQ7.IndoorTapOnSubGame);
    }
}
