/*
 * Checks WebRequest against a small server on this machine, whose thread runs Answer and picks the
 * reply by the path. Send starts a request and plays frames until it is done, and the tests then
 * read its status, text, error or file. Two things are held still on purpose: /drops sends a byte
 * only when _goOn is released, and time limits run only when the host's WebTime is passed on.
 */
using System.IO.Compression;
using System.Net;
using System.Text;

namespace Stage.Tests;

public sealed class WebRequestTests : IDisposable
{
    private readonly TestHost _host = new();
    /// <summary>
    /// Each release lets /drops send one byte; at 0 it sends nothing.
    /// </summary>
    private readonly SemaphoreSlim _goOn = new(0);
    private readonly SmallServer _server;
    /// <summary>
    /// In a folder of its own that does not exist yet, so a test can see everything that a request
    /// leaves there.
    /// </summary>
    private readonly string _file = Path.Combine(Path.GetTempPath(), $"web-{Guid.NewGuid():N}", "answer.txt");

    public WebRequestTests() => _server = new SmallServer(Answer);

    public void Dispose()
    {
        // Comes first, as the server's thread may still wait in /drops, which takes up to four
        // releases, and closing the listener would not wake it.
        _goOn.Release(9);
        _server.Dispose();
        _host.Dispose();
        if (Directory.Exists(Path.GetDirectoryName(_file)))
            Directory.Delete(Path.GetDirectoryName(_file)!, recursive: true);
    }

    [Fact]
    public void Headers_and_body_go_there_and_come_back()
    {
        var completed = 0;
        var request = new WebRequest(_server.Address + "echo", "POST")
        {
            Body = "ahoy"u8.ToArray(),
            Headers = { ["Content-Type"] = "text/plain", ["Cookie"] = "a=1" },
        };
        request.Completed += _ => completed++;
        Send(request);

        Assert.Equal((200, "OK", null, 1f, 1), (request.Status, request.StatusText, request.Error, request.Progress, completed));
        Assert.Equal("POST text/plain a=1 ahoy", request.Text);
        Assert.Equal("yes", request.Header("X-Heard"));
        Assert.Null(request.Header("X-Other"));
        // Without cookie and body only the blanks around them remain, hence the two at the end.
        Assert.Equal("GET text/plain  ",
            Send(new WebRequest(_server.Address + "echo") { Headers = { ["Content-Type"] = "text/plain" } }).Text);
    }

    /// <summary>
    /// Send also checks that the request is not done at once, so even a useless address is told
    /// later, through Error, and not thrown by the call.
    /// </summary>
    [Theory]
    [InlineData("", "\"\" is no web address")]
    [InlineData("ftp://example.org/a", "is no web address")]
    [InlineData("file:///no/such/file", "Failed to receive data")]
    [InlineData("http://127.0.0.1:1/", "Failed to receive data")]
    [InlineData("missing", "404 Not Found")]
    public void Whatever_goes_wrong_is_told_and_never_thrown(string address, string error)
    {
        // The server's port is known only when the test runs, so the row can't hold the whole
        // address.
        if (address == "missing")
            address = _server.Address + address;
        Assert.Contains(error, Send(new WebRequest(address)).Error);
    }

    [Fact]
    public void Packed_answers_are_unpacked_but_pieces_come_as_they_are()
    {
        Assert.Equal("hello hello", Send(new WebRequest(_server.Address + "packed")).Text);
        // Bytes 2 to 5 of the 11 in \"hello hello\" are \"llo \". The server answers 206 only if
        // no packing was asked for, and otherwise 500, so the status shows that a request for a
        // piece leaves that header out.
        var piece = Send(new WebRequest(_server.Address + "packed") { Headers = { ["Range"] = "bytes=2-5" } });
        Assert.Equal((206, "bytes 2-5/11", "llo "), (piece.Status, piece.Header("Content-Range"), piece.Text));
    }

    [Theory]
    [InlineData(null, "gzip, deflate, br")]
    [InlineData("deflate", "deflate")]
    [InlineData("gzip, deflate", "gzip, deflate")]
    public void A_request_may_choose_the_packings_that_it_takes(string? chosen, string asked)
    {
        var request = new WebRequest(_server.Address + "packings");
        if (chosen != null)
            request.Headers["Accept-Encoding"] = chosen;
        Assert.Equal(asked, Send(request).Text);
    }

    [Fact]
    public void An_answer_fills_a_file_only_as_a_whole()
    {
        Assert.Null(Send(new WebRequest(_server.Address + "packed") { File = _file }).Error);
        Assert.Equal("hello hello", File.ReadAllText(_file));

        // The broken answer stops after 4 of 1000 bytes and the missing one is a 404. Neither may
        // touch the old file or leave a half-written one beside it.
        Assert.NotNull(Send(new WebRequest(_server.Address + "broken") { File = _file }).Error);
        Assert.NotNull(Send(new WebRequest(_server.Address + "missing") { File = _file }).Error);
        Assert.Equal(["answer.txt"], new DirectoryInfo(Path.GetDirectoryName(_file)!).GetFiles().Select(f => f.Name));
        Assert.Equal("hello hello", File.ReadAllText(_file));

        // A file can't serve as a folder, so writing below it has to fail.
        Assert.Contains("Unable to write data", Send(new WebRequest(_server.Address + "packed") { File = _file + "/below/a/file" }).Error);
    }

    /// <summary>
    /// The unpacked text has 11 bytes: a limit of 11 just lets it through, 10 does not, and then
    /// the old file stays.
    /// </summary>
    [Theory]
    [InlineData(11, null)]
    [InlineData(10, "Failed to receive data: it has more than 10 bytes")]
    public void An_answer_beyond_its_size_limit_is_refused_however_small_it_was_packed(int limit, string? error)
    {
        SafeFile.Write(_file, "old");
        Assert.Equal(error, Send(new WebRequest(_server.Address + "packed") { File = _file, SizeLimit = limit }).Error);
        Assert.Equal(error == null ? "hello hello" : "old", File.ReadAllText(_file));
    }

    /// <summary>
    /// The endless answer would never be done if its body were read, and 302 shows that the
    /// redirect is not followed.
    /// </summary>
    [Theory]
    [InlineData("packed", 200, null)]
    [InlineData("endless", 200, null)]
    [InlineData("moved", 302, null)]
    [InlineData("missing", 404, "404 Not Found")]
    public void Who_wants_only_the_status_reads_nothing_else_and_is_led_nowhere(string path, int status, string? error)
    {
        var request = Send(new WebRequest(_server.Address + path) { StatusOnly = true });
        Assert.Equal((status, error, 0L), (request.Status, request.Error, request.Received));
    }

    [Fact]
    public void Who_waits_too_long_for_an_answer_hears_so()
    {
        var request = new WebRequest(_server.Address + "drops") { Timeout = 2 }.Send();
        // Only after Send, since Pass reaches just the timers that exist by then.
        _host.WebTime.Pass(2);
        SmallServer.Finish(_host, request);
        Assert.Equal("No answer within 2 s", request.Error);
    }

    [Fact]
    public void A_long_answer_may_take_its_time_but_not_fall_silent()
    {
        var request = new WebRequest(_server.Address + "drops") { IdleTimeout = 1 }.Send();
        for (var drops = 1; drops <= 3; drops++)
        {
            _goOn.Release();
            // Waits until the byte has really arrived before time moves on. Three pauses of 0.8
            // make 2.4 seconds, more than the limit of 1, yet no silence reaches it; the further
            // 0.8 below makes 1.6 without a byte.
            SmallServer.PlayUntil(_host, () => request.Progress == drops / 4f);
            _host.WebTime.Pass(0.8f);
        }
        _host.WebTime.Pass(0.8f);
        SmallServer.Finish(_host, request);
        Assert.Equal("No answer within 1 s", request.Error);
    }

    [Fact]
    public void A_local_file_comes_by_the_same_door()
    {
        // Blank, # and % have a meaning in addresses. The bare path must be taken literally, and
        // its escaped form must lead to the same file.
        var file = _file + " #1 %20";
        SafeFile.Write(file, "a page");
        Assert.Equal("a page", Send(new WebRequest("file://" + file)).Text);
        Assert.Equal("a page", Send(new WebRequest(new Uri(file).AbsoluteUri)).Text);
    }

    [Fact]
    public void An_aborted_request_ends_soon()
    {
        var request = new WebRequest(_server.Address + "drops").Send();
        request.Abort();
        SmallServer.Finish(_host, request);
        Assert.Equal("Aborted", request.Error);
    }

    /// <summary>
    /// Returns the same request once it is done, so that a test can read the result in one
    /// expression.
    /// </summary>
    private WebRequest Send(WebRequest request)
    {
        request.Send();
        Assert.False(request.Done);
        SmallServer.Finish(_host, request);
        return request;
    }

    /// <summary>
    /// Runs on the server's thread, one request after another; the server closes the response
    /// afterwards. Headers and status have to be set before the first write, which sends them off.
    /// </summary>
    private void Answer(HttpListenerContext context)
    {
        var (asked, answer) = (context.Request, context.Response);
        switch (asked.Url!.AbsolutePath)
        {
            case "/echo":
                answer.AddHeader("X-Heard", "yes");
                Write(answer,
                    $"{asked.HttpMethod} {asked.ContentType} {asked.Headers["Cookie"]} {new StreamReader(asked.InputStream).ReadToEnd()}");
                break;
            case "/packings":
                Write(answer, asked.Headers["Accept-Encoding"]!);
                break;
            // Has to stand before the plain /packed, which would take these requests too.
            case "/packed" when asked.Headers["Range"] != null:
                answer.StatusCode = asked.Headers["Accept-Encoding"] == null ? 206 : 500;
                answer.AddHeader("Content-Range", "bytes 2-5/11");
                Write(answer, "llo ");
                break;
            case "/packed":
                answer.AddHeader("Content-Encoding", "deflate");
                // In HTTP, deflate means the zlib format, hence ZLibStream. Disposing it writes
                // the end of the packed data.
                using (var packer = new ZLibStream(answer.OutputStream, CompressionMode.Compress))
                    packer.Write("hello hello"u8);
                break;
            case "/endless":
                // Until the caller hangs up.
                for (answer.SendChunked = true; ;)
                    answer.OutputStream.Write(new byte[1 << 16]);
            case "/moved":
                answer.Redirect(_server.Address + "packings");
                break;
            case "/broken":
                answer.ContentLength64 = 1000;
                answer.OutputStream.Write("half"u8);
                answer.Abort();
                break;
            case "/drops":
                // The known length makes each byte a quarter of the progress, and the flush sends
                // it off at once instead of with the next ones.
                answer.ContentLength64 = 4;
                for (var i = 0; i < 4; i++)
                {
                    _goOn.Wait();
                    answer.OutputStream.Write("."u8);
                    answer.OutputStream.Flush();
                }
                break;
            default:
                answer.StatusCode = 404;
                break;
        }
    }

    private static void Write(HttpListenerResponse answer, string text) => answer.OutputStream.Write(Encoding.UTF8.GetBytes(text));
}
