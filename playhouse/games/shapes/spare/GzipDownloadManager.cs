namespace Playhouse.Games.Shapes;

/// <summary>Uses first the <see cref="GzipDownLoader"/> that came back last.</summary>
public sealed class GzipDownloadManager : DownloadManager
{
    protected override Index NextInPool => ^1;

    protected override DownLoader Make() => new GzipDownLoader();
}
