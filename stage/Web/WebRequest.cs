using System.Diagnostics.CodeAnalysis;
using System.Security.Cryptography.X509Certificates;

namespace Stage;

/// <summary>
/// A request to a web address, or to a local file by its "file:" address. It never throws for what happens on the way:
/// <see cref="Error"/> tells.
/// </summary>
public sealed class WebRequest(string address, string method = "GET") : AsyncOperation<WebRequest>
{
    private static readonly PerRun<WebClients> _clients = new(static () => new WebClients());

    private readonly CancellationTokenSource _abort = new(System.Threading.Timeout.InfiniteTimeSpan, Host.Current.Options.WebTime);
    private WebTransfer? _transfer;

    public string Address => address;

    public string Method => method;

    public Dictionary<string, string> Headers { get; } = new(StringComparer.OrdinalIgnoreCase);

    public byte[]? Body { get; init; }

    /// <summary>In seconds, for the whole answer; 0 waits as long as it takes.</summary>
    public float Timeout { get; init; }

    /// <summary>How many unpacked bytes the answer may have; a longer one is an error. 0 takes whatever comes.</summary>
    public long SizeLimit { get; init; }

    /// <summary>For long answers, in place of <see cref="Timeout"/>: as many seconds may pass without anything new.</summary>
    public float IdleTimeout { get; init; }

    /// <summary>Takes the answer instead of <see cref="Bytes"/>. It is there as a whole or, after an error, as it was before.</summary>
    public string? File { get; init; }

    /// <summary>Looks through what came for <see cref="File"/>, on a worker, and tells what is wrong with it; null takes it.</summary>
    internal Func<Stream, string?>? Check { get; init; }

    /// <summary>Shown to servers that ask who is calling.</summary>
    public X509Certificate2? Certificate { get; init; }

    /// <summary>For headers and bodies that no other host may learn: a redirection that leads to one is an error.</summary>
    public bool StaysAtHost { get; init; }

    /// <summary>
    /// For questions to which anybody in a network may answer: of the answer only its head is read, and no redirection is followed.
    /// </summary>
    public bool StatusOnly { get; init; }

    /// <summary>0 to 1; stays 0 while the length of the answer is unknown.</summary>
    public float Progress => Done ? 1 : _transfer?.Progress ?? 0;

    /// <summary>Bytes of the answer so far, unpacked.</summary>
    internal long Received => _transfer?.Received ?? 0;

    /// <summary>Null when all went well. A status of 400 and above is an error too.</summary>
    public string? Error { get; private set; }

    /// <summary>No connection came about, or it was not safe: nothing was sent.</summary>
    public bool IsUnreachable => _transfer is { IsUnreachable: true };

    internal bool IsAborted { get; private set; }

    /// <summary>Such as 200; 0 without an answer.</summary>
    public int Status => _transfer?.Status ?? 0;

    /// <summary>Such as "OK".</summary>
    public string StatusText => _transfer?.StatusText ?? "";

    public byte[] Bytes => Done && _transfer != null ? _transfer.Bytes : [];

    public string Text => System.Text.Encoding.UTF8.GetString(Bytes);

    /// <summary>A header of the answer; null when there is none of this name.</summary>
    public string? Header(string name) => Done ? _transfer?.Headers.GetValueOrDefault(name) : null;

    public WebRequest Send()
    {
        if (_transfer != null)
            throw new InvalidOperationException($"The request to {address} was sent already");
        _transfer = new WebTransfer(this, _clients.Value);
        Run(_transfer);
        return this;
    }

    /// <summary>Ends it with an error, unless it is over.</summary>
    public void Abort()
    {
        if (Done)
            return;
        IsAborted = true;
        _abort.Cancel();
    }

    /// <summary>Something came.</summary>
    [SuppressMessage("ApiDesign", "RS0030", Justification = "Its timer runs on HostOptions.WebTime")]
    internal void RestartIdleTimeout()
    {
        if (IdleTimeout > 0)
            _abort.CancelAfter(TimeSpan.FromSeconds(IdleTimeout));
    }

    [SuppressMessage("ApiDesign", "RS0030", Justification = "Its timer runs on HostOptions.WebTime")]
    private async void Run(WebTransfer transfer)
    {
        if (Timeout > 0)
            _abort.CancelAfter(TimeSpan.FromSeconds(Timeout));
        RestartIdleTimeout();
        var work = Task.Run(() => transfer.Run(_abort.Token));
        // A file of this device is content like any other.
        if (Host.Current.Options.WaitForContent && address.StartsWith("file:", StringComparison.OrdinalIgnoreCase))
            Task.WaitAny(work);
        Error = await work.ConfigureAwait(ConfigureAwaitOptions.ContinueOnCapturedContext | ConfigureAwaitOptions.ForceYielding);
        // With its timer, which would hold the request until the time is over.
        _abort.Dispose();
        Complete();
    }
}
