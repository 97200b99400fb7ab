namespace Playhouse.Games.Shapes;

/// <summary>
/// Collects what a file shall hold. Closed, it replaces the file at its path, as a whole or not at all. No frame waits for the disk.
/// </summary>
public sealed class FileReplacement(string path) : MemoryStream
{
    private bool _isOver;

    /// <summary>The file stays as it is; for what breaks off halfway.</summary>
    public void Abandon() => _isOver = true;

    /// <summary>Closes it. False when it was closed or abandoned before. What the disk refuses, the log tells.</summary>
    public bool Replace()
    {
        if (_isOver)
            return false;
        _isOver = true;
        SafeFile.Save(path, () => ToArray);
        return true;
    }

    protected override void Dispose(bool disposing)
    {
        Replace();
        base.Dispose(disposing);
    }
}
