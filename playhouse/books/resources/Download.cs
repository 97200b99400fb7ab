namespace Playhouse.Books;

/// <summary>Fetches a file of a book from the web. When it fails or stops for a while, it tries again.</summary>
internal sealed class Download(string address)
{
    private const float TIMEOUT = 10;
    private const int MostRetries = 4;

    private WebRequest _request = Ask(address);
    private int _triesCount;

    public float Progress => _request.Progress;

    public string? Error => _request.Error;

    public byte[] Bytes => _request.Bytes;

    /// <summary>To be asked in each frame, since it also begins the next try.</summary>
    public bool IsOver()
    {
        if (!_request.Done)
            return false;
        if (Error == null || _triesCount == MostRetries)
            return true;
        _triesCount++;
        Log.Info($"Retry downloading: {address}");
        _request = Ask(address);
        return false;
    }

    public void Abort()
    {
        _triesCount = MostRetries;
        _request.Abort();
    }

    private static WebRequest Ask(string address) => new WebRequest(address) { IdleTimeOut = TIMEOUT }.Send();
}
