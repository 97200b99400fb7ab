using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Brings one file after another. A <see cref="DownloadManager"/> hands it out, polls it and takes it back at the end.</summary>
public class DownLoader : IResettable
{
    /// <summary>What a server is told about who asks.</summary>
    private const string ClientName = "Playhouse";

    public string Url { get; private set; } = "";
    public string FilePath { get; private set; } = "";
    public string FileName => Path.GetFileName(FilePath);
    public WebRequest? Request { get; private set; }
    public float Progress { get; private set; }

    /// <summary>Ended, well or not. Stays true until it is handed out again, like <see cref="IsFail"/>.</summary>
    public virtual bool IsDone { get; private set; }

    /// <summary>It ended without an answer, with an error, or beyond its limits.</summary>
    public bool IsFail { get; private set; }

    public virtual bool IsComplete => IsDone && !IsFail;

    public EventHandlers<DownLoader> ProgressEvent { get; } = new();
    public EventHandlers<DownLoader> DoneEvent { get; } = new();

    /// <summary>The request once it is on its way.</summary>
    protected WebRequest? Sent { get; private set; }

    /// <summary>The packings that a server may use.</summary>
    protected virtual string Encodings => "deflate";

    /// <param name="url">The address of the file on its server.</param>
    /// <param name="filePath">The file is replaced once all of it has come.</param>
    /// <param name="limits">Beyond them it fails.</param>
    public void Create(string url, string filePath, DownloadLimits limits = default)
    {
        Url = url;
        FilePath = filePath;
        Request = new WebRequest(url)
        {
            File = filePath,
            Timeout = limits.Seconds,
            SizeLimit = limits.Bytes,
            Headers =
            {
                ["Accept"] = "*/*",
                ["Accept-Language"] = "en-US",
                ["Content-Language"] = "en-US",
                ["Accept-Encoding"] = Encodings,
                ["User-Agent"] = ClientName,
            },
        };
    }

    /// <summary>False when there is nothing to ask for.</summary>
    public bool SendRequest()
    {
        Sent = Url == "" ? null : Request?.Send();
        return Sent != null;
    }

    public void Update(float delta)
    {
        if (Sent == null)
            return;
        if (Progress != Sent.Progress)
        {
            Progress = Sent.Progress;
            ProgressEvent.Raise(this);
        }
        if (!Sent.Done)
            return;
        IsDone = true;
        IsFail = Sent.Error != null;
        if (IsFail)
            Log.Warn($"Url={Url} Error={Sent.Error}");
        DoneEvent.Raise(this);
    }

    /// <summary>Lets it fail soon. False when there is no request.</summary>
    public bool Abort()
    {
        Request?.Abort();
        return Request != null;
    }

    /// <summary>A routine for the <see cref="RoutineManager"/>.</summary>
    public IEnumerator<object?> WaitWhenDone()
    {
        while (!IsDone)
            yield return null;
    }

    public void Expose()
    {
        Url = FilePath = "";
        Progress = 0;
        IsDone = IsFail = false;
    }

    public void Dispose()
    {
        Request = Sent = null;
        ProgressEvent.Clear();
        DoneEvent.Clear();
    }
}
