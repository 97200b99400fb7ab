using System.Net;
using System.Security.Cryptography.X509Certificates;

namespace Stage;

/// <summary>Connections that are kept between requests. Cookies are the callers' own matter.</summary>
internal sealed class WebClients
{
    private readonly Dictionary<string, HttpClient> _certified = [];
    private readonly Dictionary<DecompressionMethods, HttpClient> _unpacking = [];
    private HttpClient? _statusOnly;

    /// <summary>Unpacks answers that come packed.</summary>
    public HttpClient Usual => For(DecompressionMethods.All);

    /// <summary>For pieces of files, whose bytes must be counted as they lie on the server.</summary>
    public HttpClient Exact => For(DecompressionMethods.None);

    /// <summary>Follows no redirection, and hangs up on an answer that has more than a head.</summary>
    public HttpClient StatusOnly => _statusOnly ??= MakeStatusOnly();

    /// <summary>Tells apart the requests of this run.</summary>
    public int LastNumber { get; set; }

    /// <summary>Asks for these packings and no others.</summary>
    /// <param name="encodings">Such as "gzip, deflate".</param>
    public HttpClient For(string encodings) =>
        Enum.TryParse<DecompressionMethods>(encodings, ignoreCase: true, out var unpacks) ? For(unpacks) : Usual;

    public HttpClient For(X509Certificate2 certificate)
    {
        if (!_certified.TryGetValue(certificate.Thumbprint, out var client))
            _certified.Add(certificate.Thumbprint, client = Make(WebHandler.Make(certificate)));
        return client;
    }

    private HttpClient For(DecompressionMethods unpacks)
    {
        if (!_unpacking.TryGetValue(unpacks, out var client))
            _unpacking.Add(unpacks, client = Make(unpacks));
        return client;
    }

    private static HttpClient Make(DecompressionMethods unpacks)
    {
        var handler = WebHandler.Make();
        handler.AutomaticDecompression = unpacks;
        return Make(handler);
    }

    private static HttpClient MakeStatusOnly()
    {
        var handler = WebHandler.Make();
        handler.AutomaticDecompression = DecompressionMethods.None;
        handler.AllowAutoRedirect = false;
        // Else the rest of an answer is read after all, to keep its connection.
        handler.MaxResponseDrainSize = 0;
        return Make(handler);
    }

    private static HttpClient Make(SocketsHttpHandler handler) => new(handler) { Timeout = Timeout.InfiniteTimeSpan };
}
