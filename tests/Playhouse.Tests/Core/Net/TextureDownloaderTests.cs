/*
 * Checks TextureDownloader.StartLoadPack, which takes a dictionary from target file to address and
 * stores each picture that arrives. Begin must run first in each test, since it builds the host
 * and collects the reports sent through SendErrorSignal. Load then prefixes the names with the
 * server's address and plays frames until the whole pack is done. Failures show in the reports or
 * the log, not as an exception of the task.
 */
using System.Net;
using System.Net.Sockets;

namespace Playhouse.Tests.Core;

public sealed class TextureDownloaderTests : IDisposable
{
    /// <summary>
    /// The largest accepted size: the server's "huge" picture is one pixel wider and is refused.
    /// </summary>
    private static readonly byte[] _large = PictureFile.ToPng(new Bitmap(4096, 4096));

    private readonly SmallServer _server = new(Answer);
    private readonly List<string> _reports = [];
    private TestHost _host = null!;

    public void Dispose()
    {
        _server.Dispose();
        _host.Dispose();
    }

    [Fact]
    public void Pictures_are_fetched_once_and_whatever_is_none_is_reported()
    {
        Begin();
        var folder = Path.Combine(Folders.Data, "Advertising");
        var kept = Path.Combine(folder, "kept.png");
        // A file that exists is not fetched again, so its old content must survive although the
        // server has a bear for it.
        SafeFile.Write(kept, "old");
        // The dots lead out of the data folder; a good picture must still not be written there.
        var outside = Path.Combine(Folders.Data, "..", "outside.png");

        Load(new()
        {
            [kept] = "bear",
            [Path.Combine(folder, "missing.png")] = "missing",
            [Path.Combine(folder, "page.png")] = "page",
            [Path.Combine(folder, "huge.png")] = "huge",
            [outside] = "bear",
            [Path.Combine(folder, "bear.png")] = "bear",
            [Path.Combine(folder, "large.png")] = "large",
        });

        Assert.Equal("old", SafeFile.ReadText(kept));
        Assert.Equal((2, 3), Size(SafeFile.Read(Path.Combine(folder, "bear.png"))!));
        Assert.Equal(_large, SafeFile.Read(Path.Combine(folder, "large.png")));
        // The refused and missing pictures leave no file behind, not even a partial one.
        Assert.Equal(["bear.png", "kept.png", "large.png"], Directory.GetFiles(folder).Select(Path.GetFileName).Order());
        Assert.False(File.Exists(outside));
        // The reports follow the order of the dictionary. Only "missing" fails by its status; the
        // others arrive with 200 and are turned down because of their content, size or target.
        Assert.Equal(
            [
                $"[TextureDownloader] url - {_server.Address}missing\n error: 404 Not Found",
                $"[TextureDownloader] cant save data texture to {Path.Combine(folder, "page.png")}",
                $"[TextureDownloader] cant save data texture to {Path.Combine(folder, "huge.png")}",
                $"[TextureDownloader] cant save data texture to {outside}",
            ],
            _reports);
    }

    [Fact]
    public void A_picture_that_never_comes_keeps_no_other_waiting()
    {
        Begin();
        // Connections to this listener open, but nothing ever replies.
        using var silence = new TcpListener(IPAddress.Loopback, 0);
        silence.Start();
        var bear = Path.Combine(Folders.Data, "bear.png");
        // The silent address stands first, so the bear arrives only if the time-out of one picture
        // lets the pack go on.
        var load = TextureDownloader.StartLoadPack(new()
        {
            [bear + "2"] = $"http://{silence.LocalEndpoint}/",
            [bear] = _server.Address + "bear",
        });
        _host.WebTime.Pass(WebRequestSender.Timeout);
        SmallServer.PlayUntil(_host, () => load.IsCompleted);
        Assert.True(File.Exists(bear));
    }

    [Theory]
    [InlineData(false, "http://example.org")]
    [InlineData(true, "")]
    public void Without_a_network_or_a_connectivity_check_nothing_is_asked_for(bool hasNetwork, string connectivityCheck)
    {
        Begin(hasNetwork, connectivityCheck);
        Load(new() { [Path.Combine(Folders.Data, "a.png")] = "missing", [Path.Combine(Folders.Data, "b.png")] = "bear" });
        // Each picture gives its own log entry, but no report is sent, and not even the data
        // folder is created.
        Assert.Equal(["error network", "error network"], _host.Entries.Select(e => e.Text));
        Assert.Empty(_reports);
        Assert.False(Directory.Exists(Folders.Data));
    }

    private void Begin(bool hasNetwork = true, string connectivityCheck = "http://example.org")
    {
        // Built here and not in the field, because the network setting differs between tests. The
        // fields and _host.Dispose rely on this having run.
        _host = new TestHost(new HostOptions { Device = new() { HasNetwork = hasNetwork } });
        AppSettings.Set("connectivity-check", connectivityCheck);
        Signals.Get<SendErrorSignal>().AddListener(report => _reports.Add(report.GetSingleString()));
    }

    private void Load(Dictionary<string, string> pictures)
    {
        var load = TextureDownloader.StartLoadPack(pictures.ToDictionary(p => p.Key, p => _server.Address + p.Value));
        SmallServer.PlayUntil(_host, () => load.IsCompleted);
        Assert.Null(load.Exception);
    }

    private static (int, int) Size(byte[] file) => PictureFile.Read(file) is var picture ? (picture.Width, picture.Height) : default;

    private static void Answer(HttpListenerContext context)
    {
        var name = context.Request.Url!.AbsolutePath;
        // Unknown names get status 200 with a web page, like a login page in front of a network,
        // so the status alone cannot reveal that no picture came.
        context.Response.StatusCode = name == "/missing" ? 404 : 200;
        context.Response.OutputStream.Write(name switch
        {
            "/bear" => PictureFile.ToPng(new Bitmap(2, 3)),
            "/large" => _large,
            "/huge" => PictureFile.ToPng(new Bitmap(4097, 4096)),
            _ => "<html>Password?</html>"u8,
        });
    }
}
