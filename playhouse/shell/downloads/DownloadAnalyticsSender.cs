/*
 * Turns signals into tracker events and saved notes, listening only while enabled.
 * ContentPackDownloader dispatches the start once the size fits the disk, and the success after
 * the packs are marked as downloaded. A failed download therefore leaves a start without a
 * success, and a game whose packs are already here gives neither.
 */
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>Sends events for downloads and for the choice of a sub-game, and notes which games were fetched.</summary>
public sealed class DownloadAnalyticsSender : Component
{
    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<DownloadStartedSignal>(), OnDownloadStartedSignal);
        ListenUntilDisabled(Signals.Get<DownloadSucceededSignal>(), OnDownloadSucceededSignal);
        ListenUntilDisabled(Signals.Get<SendSubGameTapEventSignal>(), SendSubGameTap);
    }

    private void OnDownloadStartedSignal(DownloadableGame game)
    {
        NDebug.Log($"[DownloadAnalyticsSender] OnDownloadStartedSignal {game.Key} {game.GamesType} {game.MiniGamesType}");
        if (AppTrackQ7.Current is { } track)
        {
            // The event takes no arguments, so both types are set on the tracker first.
            track.CurrentGameType = game.GamesType.ToString();
            track.CurrentMiniGameType = game.MiniGamesType.ToString();
            track.SendEventStartDownloadGame();
        }
        // Noted even without a tracker, and by GamesType rather than Key, so games of one type
        // share the note.
        UserPreferences.Instance.SetStartDownloadCurrentGame(game.GamesType.ToString(), true);
    }

    private void OnDownloadSucceededSignal(DownloadableGame game)
    {
        NDebug.Log($"[DownloadAnalyticsSender] OnDownloadSucceededSignal {game.Key} {game.GamesType} {game.MiniGamesType}");
        // The mini-game comes first; both are strings, so a swap would compile unnoticed.
        AppTrackQ7.Current?.SendEventFinishDownloadedGame(game.MiniGamesType.ToString(), game.GamesType.ToString());
        UserPreferences.Instance.SetIsDownloadCurrentGame(game.GamesType.ToString(), true);
    }

    private void SendSubGameTap(string miniGameName, string objectName)
    {
        if (AppTrackQ7.Current is not { } track)
            return;
        // CurrentGameType stays as it was.
        track.CurrentMiniGameType = miniGameName;
        track.NameOfObject = objectName;
        track.SendEventWithTwoParams(ConstantsAnalyticsQ7.IndoorTapOnSubGame);
    }
}
