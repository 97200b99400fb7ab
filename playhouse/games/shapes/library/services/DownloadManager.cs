namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class DownloadManager
{
    public DownLoader? Download(string url, string filePath) => null;

    public void Update(float delta) { }

    public void AbortAll() { }
}
