using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using HttpStatusCode = System.Net.HttpStatusCode;

namespace Playhouse.Services;

/// <summary>Asks the publisher's server. Whatever goes wrong on the way comes back as the error of its answer.</summary>
public sealed partial class KelvoServerRequestCall : Component
{
    private const string JsonType = "application/json";

    /// <summary>HTTP has no success with a higher number than 226.</summary>
    private const int FirstStatusOfErrors = 227;

    private readonly KelvoServerConfiguration _configuration = KelvoServerPrefs.Configuration;
    private X509Certificate2? _certificate;
    private string? _obstacle;
    private string _cookie = "";

    /// <summary>False when the settings give no safe way to the server: then it is left alone, and every answer is an error.</summary>
    public bool CanAsk => _obstacle == null;

    protected override void OnWake()
    {
        _obstacle = FindObstacle();
        if (_obstacle != null)
            Log.Error($"The publisher's server is left alone: {_obstacle}");
    }

    /// <param name="path">One of <see cref="Constants"/>.</param>
    public Task<GenericResponse<T>> GetRequest<T>(string path) => Ask<T>("GET", path);

    /// <inheritdoc cref="GetRequest"/>
    public Task<GenericResponse<T>> PostRequest<T>(string path, BaseRequest data) => Ask<T>("POST", path, data);

    private async Task<GenericResponse<T>> Ask<T>(string method, string path, BaseRequest? data = null)
    {
        var reply = await Exchange<T>(method, path, data);
        if (reply.Error is { } error)
            Log.Info($"{_configuration.UrlServer}{path} has failed: {error.Description}");
        return reply;
    }

    private async Task<GenericResponse<T>> Exchange<T>(string method, string path, BaseRequest? data)
    {
        // Records take many milliseconds when they are first written or read, and a catalogue may be long: none of that in a frame.
        var json = await SafeFile.InBackground(() => data?.ToJson());
        // Only now: no caller is answered while it still asks.
        if (_obstacle != null)
            return new() { Error = ServerErrorResponse.Unavailable(_obstacle) };
        if (_configuration.EnableLog)
            Log.Info(json == null ? $"Get Request to {path}" : $"Post Request to {path}\nJson: {Loggable(path, json)}");

        var request = new WebRequest(_configuration.UrlServer + path, method)
        {
            Body = json == null ? null : Encoding.UTF8.GetBytes(json),
            Headers = { ["Content-Type"] = JsonType, ["Cookie"] = _cookie },
            Certificate = _certificate,
            StaysAtHost = true,
            Timeout = WebRequestSender.Timeout,
            SizeLimit = WebRequestSender.MaxBytes,
        };
        await request.Send();
        if (FindError(request) is { } error)
            return new() { Error = error };
        if (path == Constants.Ident)
            _cookie = NamesAndValues(request.Header("Set-Cookie"));
        if (_configuration.EnableLog)
            Log.Info($"Received from {request.Address}\n{typeof(T).Name}: {Loggable(path, request.Text)}");
        return await SafeFile.InBackground(() => GenericResponse<T>.Read(request.Text, _configuration.EnableLog));
    }

    private string? FindObstacle()
    {
        if (!TrustedLocations.IsSecure(_configuration.UrlServer))
            return $"{_configuration.UrlServer} is no https address";
        try
        {
            if (_configuration.CertificateBytes is { } file)
                _certificate = X509CertificateLoader.LoadPkcs12(file, _configuration.CertificatePassword);
            return null;
        }
        catch (Exception error) when (error is CryptographicException or IOException or UnauthorizedAccessException)
        {
            return $"its client certificate can't be read: {error.Message}";
        }
    }

    private static ServerErrorResponse? FindError(WebRequest request) => request switch
    {
        { IsUnreachable: true, Method: "POST" } => new() { Code = 404, Description = request.Error, StatusCode = "Not Found" },
        { Status: 304 or >= 400 } =>
            ServerErrorResponse.Unavailable($"The remote server returned an error: ({request.Status}) {request.StatusText}."),
        { Error: { } error } => ServerErrorResponse.Unavailable(error),
        { Status: >= FirstStatusOfErrors and var status } =>
            new() { Code = status, Description = request.StatusText, StatusCode = $"{(HttpStatusCode)status}" },
        _ => null,
    };

    /// <summary>The session's cookies without what the server tells about their use.</summary>
    /// <param name="cookies">With commas between them, as in their dates.</param>
    internal static string NamesAndValues(string? cookies) =>
        string.Join("; ", (cookies ?? "").Split(',').Select(cookie => cookie.Split(';')[0].Trim()).Where(cookie => cookie.Contains('=')));

    /// <summary>What is said about a person, with passwords among it, stays out of the log.</summary>
    private static string Loggable(string path, string body)
    {
        var isPersonal = path.StartsWith("account/", StringComparison.Ordinal) || path.StartsWith("user/", StringComparison.Ordinal);
        return isPersonal ? $"{body.Length} letters" : body;
    }
}
