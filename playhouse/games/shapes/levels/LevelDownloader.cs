namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class LevelDownloader(RoutineManager routineManager, DownloadManager downloadManager, Config config)
{
    public const string LevelsDir = "levels";

    public LevelDownloader DownloadFiles() => this;

    public LevelDownloader OnDone(Action action) => this;

    public override string ToString() => $"{routineManager} {downloadManager} {config}";
}
