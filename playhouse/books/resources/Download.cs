namespace Playhouse.Books;

/// <summary>Fetches a file of a book from the web. When it fails or stops for a while, it tries again.</summary>
internal sealed class Download
{
    private const float TIMEOUT = 10;
    private const int MaxRetries = 4;

    private readonly string _address;
    private readonly string? _file;
    private WebRequest _request;
    private int _triesCount;

    /// <param name="file">Takes what comes, instead of <see cref="Bytes"/>.</param>
    public Download(string address, string? file = null)
    {
        (_address, _file) = (address, file);
        _request = Ask();
    }

    public float Progress => _request.Progress;

    public string? Error => _request.Error;

    public byte[] Bytes => _request.Bytes;

    /// <summary>To be asked in each frame, since it also begins the next try.</summary>
    public bool IsOver()
    {
        if (!_request.Done)
            return false;
        if (Error == null || _triesCount == MaxRetries)
            return true;
        _triesCount++;
        Log.Info($"Retry downloading: {_address}");
        _request = Ask();
        return false;
    }

    public void Abort()
    {
        _triesCount = MaxRetries;
        _request.Abort();
    }

    private WebRequest Ask() => new WebRequest(_address)
    {
        IdleTimeout = TIMEOUT,
        SizeLimit = AssetRequest.MaxBytes,
        File = _file,
    }.Send();
}
