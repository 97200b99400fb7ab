namespace Playhouse.Books;

/// <summary>Reads the project file of a book: the compressed one, or else the plain one.</summary>
internal sealed class ProjectRequest(string folder, Action<Table> onComplete, Action onFail)
{
    private const string Plain = "out.data";

    private readonly AssetRequest _compressed = new($"{folder}/{Plain}lzf", static file => BOR.Decode(Lzf.Decompress(file)));
    private AssetRequest? _plain;

    public Action<Table> OnComplete => onComplete;

    public Action OnFail => onFail;

    /// <summary>From 0 to 1.</summary>
    public float Progress => (_plain ?? _compressed).Progress;

    /// <summary>Null when there is none that can be read.</summary>
    public Table? Data => (_plain ?? _compressed).Value as Table;

    /// <summary>To be asked in each frame.</summary>
    public bool IsOver()
    {
        if (_plain == null && !_compressed.IsReady())
            return false;
        if (Data != null)
            return true;
        _plain ??= new AssetRequest($"{folder}/{Plain}", BOR.Decode);
        if (!_plain.IsReady())
            return false;
        if (Data == null)
            Log.Warn($"{folder} has no project file that can be read. {_compressed.Error} {_plain.Error}");
        return true;
    }

    /// <summary>Ends it, and calls nobody.</summary>
    public void Abort()
    {
        _compressed.Unload();
        _plain?.Unload();
    }
}
