namespace Playhouse.Games.Shapes;

/// <summary>Fetches new levels when the game starts. What a server does wrong costs no level that is there, and little time.</summary>
public sealed class LevelDownloader(RoutineManager routineManager, DownloadManager downloadManager, Config config)
{
    public const string LevelsDir = "levels";

    private int _downloadingFileCount;
    private Action? _doneAction;

    public string LevelsPath => LevelFiles.Folder;

    /// <summary>The child waits for the menu meanwhile. A level file has some ten thousand bytes.</summary>
    private static DownloadLimits Limits => new(Seconds: 2, Bytes: 1_000_000);

    /// <summary>Fetches the three level files, beginning in the next frame.</summary>
    public LevelDownloader DownloadFiles()
    {
        IEnumerator<object?>[] downloads =
        [
            Download(config.ColorGameUrl, LevelFiles.Stored("colors")),
            Download(config.SizeGameUrl, LevelFiles.Stored("sizes")),
            Download(config.NameGameUrl, LevelFiles.Stored("names")),
        ];
        _downloadingFileCount = downloads.Length;
        foreach (var download in downloads)
            routineManager.Start(download);
        return this;
    }

    /// <summary>Runs the action once, when each file is there or has failed.</summary>
    public LevelDownloader OnDone(Action action)
    {
        _doneAction = action;
        return this;
    }

    private IEnumerator<object?> Download(string url, string file)
    {
        yield return null;
        var temporary = Path.ChangeExtension(file, ".tmp");
        if (downloadManager.Download(url, temporary, Limits) is { } download)
        {
            yield return download.WaitWhenDone();
            if (!download.IsFail)
                Install(temporary, file);
            // The menu's numbers are read from it next.
            while (!SafeFile.IsSettled(file))
                yield return null;
        }
        if (--_downloadingFileCount == 0)
            Finish();
    }

    private static void Install(string temporary, string file)
    {
        if (LevelFiles.IsPlayable(temporary))
            FileEx.Copy(temporary, file);
        else
            Log.Warn($"What was fetched for {file} holds no levels: the file stays as it was");
        SafeFile.Delete(temporary);
    }

    private void Finish()
    {
        var done = _doneAction;
        _doneAction = null;
        done?.Invoke();
    }
}
