using System.Net.Http.Headers;

namespace Stage;

/// <summary>The part of a request that runs on a worker.</summary>
internal sealed class WebTransfer
{
    /// <summary>How errors begin that come from the server, the network or the address.</summary>
    public const string NotReceived = "Failed to receive data";

    /// <summary>How errors begin that come from the disk.</summary>
    public const string NotWritten = "Unable to write data";

    private readonly WebRequest _request;
    private readonly HttpClient _client;
    private readonly int _number;
    private long _length;
    private long _received;

    public WebTransfer(WebRequest request, WebClients clients)
    {
        _request = request;
        _number = ++clients.LastNumber;
        _client = request.StatusOnly ? clients.StatusOnly
            : request.Certificate != null ? clients.For(request.Certificate)
            : request.Headers.ContainsKey("Range") ? clients.Exact
            : request.Headers.TryGetValue("Accept-Encoding", out var encodings) ? clients.For(encodings)
            : clients.Usual;
    }

    public float Progress => Volatile.Read(ref _length) is > 0 and var length ? Math.Min(1, (float)Received / length) : 0;

    public long Received => Volatile.Read(ref _received);

    public bool IsUnreachable { get; private set; }
    public int Status { get; private set; }
    public string StatusText { get; private set; } = "";
    public byte[] Bytes { get; private set; } = [];
    public Dictionary<string, string> Headers { get; } = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Returns what went wrong, or null.</summary>
    public async Task<string?> Run(CancellationToken token)
    {
        try
        {
            if (!Uri.TryCreate(_request.Address, UriKind.Absolute, out var address) || address.Scheme is not ("http" or "https" or "file"))
                return $"\"{_request.Address}\" is no web address";
            return address.IsFile ? await TakeFile(PathOf(address), token) : await Ask(address, token);
        }
        catch (OperationCanceledException)
        {
            return _request.IsAborted ? "Aborted" : $"No answer within {Math.Max(_request.Timeout, _request.IdleTimeout)} s";
        }
        catch (Exception error)
        {
            // Whatever a server or the network comes up with is an answer, not a fault of the game.
            IsUnreachable = error is HttpRequestException { HttpRequestError: var kind }
                && kind is HttpRequestError.NameResolutionError
                    or HttpRequestError.ConnectionError
                    or HttpRequestError.SecureConnectionError;
            // Of a certificate that isn't trusted, only the inner error tells.
            var isUnsafe = error is HttpRequestException { HttpRequestError: HttpRequestError.SecureConnectionError };
            return $"{NotReceived}: {((isUnsafe ? error.InnerException : null) ?? error).Message}";
        }
    }

    /// <summary>Code often just puts "file://" before a path, in which "#" and "%" are letters like others.</summary>
    private static string PathOf(Uri file)
    {
        var path = file.OriginalString.Replace("file://", "", StringComparison.OrdinalIgnoreCase);
        return File.Exists(path) ? path : file.LocalPath;
    }

    private async Task<string?> TakeFile(string path, CancellationToken token)
    {
        await using var file = new FileStream(path, FileMode.Open, FileAccess.Read);
        (Status, StatusText) = (200, "OK");
        return await Take(file, file.Length, token);
    }

    private async Task<string?> Ask(Uri address, CancellationToken token)
    {
        using var message = new HttpRequestMessage(new HttpMethod(_request.Method), address);
        if (_request.Body != null)
            message.Content = new ByteArrayContent(_request.Body);
        foreach (var (name, value) in _request.Headers)
            if (!message.Headers.TryAddWithoutValidation(name, value))
                (message.Content ??= new ByteArrayContent([])).Headers.TryAddWithoutValidation(name, value);

        // Redirections keep this header, and whoever they lead to must have a certificate for its name.
        if (_request.StaysAtHost)
            message.Headers.Host = new UriBuilder(address.Scheme, address.IdnHost, address.Port).Uri.Authority;

        using var answer = await _client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, token);
        (Status, StatusText) = ((int)answer.StatusCode, answer.ReasonPhrase ?? "");
        Note(answer.Headers);
        Note(answer.Content.Headers);
        var error = Status < 400 ? null : $"{Status} {StatusText}";
        if (_request.StatusOnly)
            return error;
        await using var content = await answer.Content.ReadAsStreamAsync(token);
        if (error == null)
            return await Take(content, answer.Content.Headers.ContentLength ?? 0, token);
        // Servers explain errors in their answers, which are no content for a file.
        Bytes = await Collect(content, token);
        return error;
    }

    private void Note(HttpHeaders headers)
    {
        foreach (var (name, values) in headers)
            Headers[name] = string.Join(", ", values);
    }

    private async Task<string?> Take(Stream content, long length, CancellationToken token)
    {
        Volatile.Write(ref _length, length);
        if (_request.File != null)
            return await Save(content, _request.File, token);
        Bytes = await Collect(content, token);
        return null;
    }

    private async Task<byte[]> Collect(Stream content, CancellationToken token)
    {
        using var memory = new MemoryStream();
        await Copy(content, memory, token);
        return memory.ToArray();
    }

    private async Task<string?> Save(Stream content, string path, CancellationToken token)
    {
        // Another request for the same file may still be on its way.
        var beside = $"{path}.{_number}.new";
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            await using (var file = new FileStream(beside, FileMode.Create))
            {
                await Copy(content, file, token);
                // Without it a renamed file may be found empty after a power cut.
                file.Flush(flushToDisk: true);
                file.Position = 0;
                if (_request.Check?.Invoke(file) is { } fault)
                    return fault;
            }
            FileRetry.Run(() => File.Move(beside, path, overwrite: true));
            return null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return $"{NotWritten} to {path}: {error.Message}";
        }
        finally
        {
            if (File.Exists(beside))
                File.Delete(beside);
        }
    }

    private async Task Copy(Stream from, Stream to, CancellationToken token)
    {
        var buffer = new byte[1 << 16];
        while (await Read(from, buffer, token) is > 0 and var count)
        {
            if (_request.SizeLimit > 0 && _received + count > _request.SizeLimit)
                throw new InvalidDataException($"it has more than {_request.SizeLimit} bytes");
            await to.WriteAsync(buffer.AsMemory(0, count), token);
            _request.RestartIdleTimeout();
            Volatile.Write(ref _received, _received + count);
        }
    }

    /// <summary>A broken connection must not look like a full disk.</summary>
    private static async Task<int> Read(Stream from, byte[] buffer, CancellationToken token)
    {
        try
        {
            return await from.ReadAsync(buffer, token);
        }
        catch (IOException error)
        {
            throw new HttpRequestException(error.Message, error);
        }
    }
}
