namespace Playhouse.Games.Shapes;

/// <summary>Collects what a file shall hold. Closed, it replaces the file at its path, as a whole or not at all.</summary>
public sealed class FileReplacement(string path) : MemoryStream
{
    private bool _isOver;

    /// <summary>The file stays as it is; for what breaks off halfway.</summary>
    public void Abandon() => _isOver = true;

    /// <summary>Closes it. False when the file is not replaced; the log tells why.</summary>
    public bool Replace()
    {
        if (_isOver)
            return false;
        _isOver = true;
        return SafeFile.Write(path, GetBuffer().AsSpan(0, (int)Length));
    }

    protected override void Dispose(bool disposing)
    {
        Replace();
        base.Dispose(disposing);
    }
}
