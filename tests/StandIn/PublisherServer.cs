using System.Net;
using System.Security.Cryptography.X509Certificates;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.AspNetCore.Server.Kestrel.Https;
using Microsoft.Extensions.DependencyInjection;

namespace StandIn;

/// <summary>
/// Stands in for all servers of a publisher, on this machine's loopback. It answers well and at once, until a test wants something else
/// with <see cref="On"/>.
/// </summary>
public sealed class PublisherServer : IDisposable
{
    public const string KnownEmail = Accounts.KnownEmail;
    public const string KnownPassword = Accounts.KnownPassword;

    private const string Version = "v1";
    private const string ClientPassword = "walnut";

    private readonly Certificates _certificates = new();
    private readonly string _files = Directory.CreateTempSubdirectory("stand-in-").FullName;
    private readonly WebApplication _app;
    private readonly StoreInterface _store;
    private readonly OpenInterface _open;
    private readonly Lock _lock = new();
    private readonly List<AskedRequest> _asked = [];
    private readonly Dictionary<string, Behaviour> _behaviours = [];

    /// <param name="packs">The folder of the content packs that it has.</param>
    public PublisherServer(string? packs = null)
    {
        ClientCertificate = Path.Combine(_files, "client.p12");
        File.WriteAllBytes(ClientCertificate, _certificates.MakeClientFile(ClientPassword));
        _app = Start();
        Probe = _app.Urls.Single(address => address.StartsWith("http:", StringComparison.Ordinal));
        Address = _app.Urls.Single(address => address.StartsWith("https:", StringComparison.Ordinal));
        var catalogue = new ServedCatalogue(Address);
        Books = catalogue.Books;
        _store = new StoreInterface($"{Address}/packs", catalogue);
        _open = new OpenInterface(Address, packs, catalogue);
    }

    /// <summary>The address of everything but the probe, as in "https://127.0.0.1:4000".</summary>
    public string Address { get; }

    /// <summary>Where plain HTTP tells that the internet is there.</summary>
    public string Probe { get; }

    /// <summary>For <c>HostOptions.TrustedRoot</c>.</summary>
    public X509Certificate2 Root => _certificates.Root;

    /// <summary>What new connections are shown.</summary>
    public Identity Identity { get; set; }

    /// <summary>The path of the file that the app needs.</summary>
    public string ClientCertificate { get; }

    /// <summary>What "settings.txt" would say to connect the app.</summary>
    public IReadOnlyDictionary<string, string> Settings => new Dictionary<string, string>
    {
        ["connectivity-check"] = Probe,
        ["analytics-service"] = Address,
        ["server"] = Address,
        ["server-version"] = Version,
        ["store-key"] = "playhouse",
        ["store-version"] = "1",
        ["client-certificate"] = ClientCertificate,
        ["client-certificate-password"] = ClientPassword,
        ["promotions"] = $"{Address}/promotions.json",
    };

    /// <summary>The books that the app can download, by their numbers: 11 to 16, of which 16 speaks only English.</summary>
    public IReadOnlyDictionary<int, ServedBook> Books { get; }

    /// <summary>All requests so far, the probe's too. Callers who don't trust our certificate never get that far.</summary>
    public IReadOnlyList<AskedRequest> Asked
    {
        get
        {
            lock (_lock)
                return [.. _asked];
        }
    }

    /// <summary>Changes how a path is answered, and all below it.</summary>
    /// <param name="path">
    /// Such as "store/state", "packs", "packs/cars.pack", "api/events" or "generate_204"; "" for all. With a query only that question, as
    /// in "books/11-en.zip?index=1048576".
    /// </param>
    public Behaviour On(string path)
    {
        lock (_lock)
            return _behaviours.TryGetValue(path, out var known) ? known : _behaviours[path] = new Behaviour();
    }

    /// <summary>Opens the link in the letter that went to an account's new address.</summary>
    public void Confirm(string email) => _store.Confirm(email);

    public void Dispose()
    {
        // Requests that are never answered must not hold it up.
        using (var now = new CancellationTokenSource(TimeSpan.Zero))
            Task.Run(() => _app.StopAsync(now.Token)).Wait();
        ((IDisposable)_app).Dispose();
        _certificates.Dispose();
        Directory.Delete(_files, recursive: true);
    }

    private WebApplication Start()
    {
        // The usual builder reads settings and watches files.
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().UseKestrelHttpsConfiguration().ConfigureKestrel(options =>
        {
            options.Listen(IPAddress.Loopback, 0);
            options.Listen(IPAddress.Loopback, 0, Secure);
        });
        var app = builder.Build();
        app.Run(Answer);
        // Outside of the caller's synchronization context, which a test may hold up.
        Task.Run(() => app.StartAsync()).Wait();
        return app;
    }

    private void Secure(ListenOptions options)
    {
        options.Protocols = HttpProtocols.Http1;
        options.UseHttps(new HttpsConnectionAdapterOptions
        {
            ServerCertificateSelector = (_, _) => _certificates.For(Identity),
            ClientCertificateMode = ClientCertificateMode.AllowCertificate,
            ClientCertificateValidation = (certificate, _, _) => _certificates.IsClient(certificate),
        });
    }

    private async Task Answer(HttpContext context)
    {
        using var reader = new StreamReader(context.Request.Body);
        var path = context.Request.Path.Value!.TrimStart('/');
        var isForStore = path.StartsWith($"{Version}/", StringComparison.Ordinal);
        var request = new AskedRequest(
            context.Request.Method,
            isForStore ? path[(Version.Length + 1)..] : path,
            await reader.ReadToEndAsync(context.RequestAborted),
            context.Request.Headers.Cookie.ToString(),
            HasCertificate: context.Connection.ClientCertificate != null,
            Query: context.Request.QueryString.ToString(),
            Range: context.Request.Headers.Range.ToString());
        var behaviour = Note(request);
        try
        {
            await Task.Delay(behaviour?.Delay ?? TimeSpan.Zero, context.RequestAborted);
            await (behaviour?.Release ?? Task.CompletedTask).WaitAsync(context.RequestAborted);
            if (behaviour is { ChangesFlow: true })
                context.Response.Body = new FlowStream(context, context.Response.Body, behaviour);
            if (behaviour?.MisreadsRange is { } misread && context.Request.GetTypedHeaders() is { Range: { } range } headers)
                headers.Range = misread(range);
            var answer = behaviour?.Status is { } status ? Results.Text(behaviour.Body, statusCode: status)
                : behaviour?.Redirection is { } place ? Results.Redirect(place, preserveMethod: true)
                : isForStore ? _store.Answer(request, context.Response)
                : _open.Answer(request);
            await answer.ExecuteAsync(context);
        }
        catch (Exception error) when (error is OperationCanceledException or IOException)
        {
            // The caller hung up, or a test is over.
        }
    }

    private Behaviour? Note(AskedRequest request)
    {
        lock (_lock)
        {
            _asked.Add(request);
            for (var path = request.Path + request.Query; ; path = path[..Math.Max(0, path.LastIndexOfAny(['/', '?']))])
            {
                if (_behaviours.TryGetValue(path, out var behaviour))
                    return behaviour;
                if (path == "")
                    return null;
            }
        }
    }
}
