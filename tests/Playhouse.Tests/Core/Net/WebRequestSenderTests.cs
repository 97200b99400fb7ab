/*
 * Checks how WebRequestSender writes requests and reads JSON answers into typed records. Tests set
 * _status and _answer, send through Post or GetRequest, and look at the record, at _heard for what
 * reached the server, and at _reports for what was signalled as an error. Three outcomes are kept
 * apart: a record whose bad members keep their defaults, a silent null for text that is no such
 * record, and null with one report when no usable answer came.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Playhouse.Tests.Core;

public sealed class WebRequestSenderTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SmallServer _server;
    private readonly List<ErrorMessage> _reports = [];
    private string _heard = "";
    private int _status = 200;
    private string _answer = "";

    public WebRequestSenderTests()
    {
        // Created in the constructor because a field initializer cannot refer to the instance
        // method Answer.
        _server = new SmallServer(Answer);
        Signals.Get<SendErrorSignal>().AddListener(_reports.Add);
    }

    public void Dispose()
    {
        _server.Dispose();
        _host.Dispose();
    }

    [Fact]
    public void A_request_is_written_with_its_members_in_order()
    {
        var request = new RequestData(new Table
        {
            ["session"] = 3,
            ["country"] = null,
            ["events"] = new List<object?> { new Table { ["name"] = "tap", ["at"] = 1.5f }, new Table(), true, 7L },
            ["groups"] = new[] { "a", "b" },
        });
        var now = DateTime.UtcNow.UnixTime();
        Assert.InRange(request.Id, now, now + 60);
        // The ten digits of the Id depend on the clock and are set to 0 before comparing. Null
        // values and empty tables are written, not skipped.
        Assert.Equal(
            """{"JsonRpc":"2.0","Id":0,"Params":{"session":3,"country":null,"events":"""
                + """[{"name":"tap","at":1.5},{},true,7],"groups":["a","b"]}}""",
            Regex.Replace(JsonSerializer.Serialize(request), "\"Id\":[0-9]{10}", "\"Id\":0"));
        Assert.EndsWith("\"Params\":null}", JsonSerializer.Serialize(new RequestData(null)));
    }

    [Fact]
    public void An_answer_comes_back_as_the_record_that_was_asked_for()
    {
        // Member names match whatever their case, the unknown "extra" is passed over, and the
        // absent result stays null.
        _answer = """{"id": 7, "jsonrpc": "2.0", "extra": [1], "error": {"code": 5, "message": "m", "data": null}}""";
        var reply = Post<ResponseData<Prize>>("""{"a":"é"}""")!;
        // The content type carries no charset, yet the body has to arrive as UTF-8, which the é
        // proves.
        Assert.Equal("""POST application/json {"a":"é"}""", _heard);
        Assert.Equal((7, "2.0", null), (reply.Id, reply.JsonRpc, reply.Result));
        Assert.Equal((5, "m", null), (reply.Error!.Code, reply.Error.Message, reply.Error.Data));

        _answer = """{"name": "crown"}""";
        Assert.Equal("crown", Finish(new WebRequestSender().GetRequest<Prize>(_server.Address))!.Name);
        // A GET has neither content type nor body, so only the two separating blanks remain.
        Assert.Equal("GET  ", _heard);
    }

    /// <summary>
    /// The expected text is that of Prize.ToString. The "2" in quotes is converted to 2, and a null
    /// replaces the name but not the weight, which cannot hold it. In the nested cases only the
    /// faulty member falls back: the pearl keeps its name and gets weight 1.
    /// </summary>
    [Theory]
    [InlineData("""{"name": {"en": "crown"}, "weight": 2}""", "? 2")]
    [InlineData("""{"weight": "heavy", "name": "crown"}""", "crown 1")]
    [InlineData("""{"weight": null, "name": "crown"}""", "crown 1")]
    [InlineData("""{"weight": "2", "name": null}""", " 2")]
    [InlineData("""{"inside": {"weight": [], "name": "pearl"}, "weight": 2}""", "? 2 (pearl 1)")]
    [InlineData("""{"inside": 5, "weight": 2}""", "? 2")]
    [InlineData("""{"more": [{"weight": {}, "name": "pearl"}, {"name": "ruby", "weight": 3}]}""", "? 1 (pearl 1) (ruby 3)")]
    public void A_member_that_cannot_be_converted_keeps_its_default(string result, string expected)
    {
        // The Id stands after the result, so reading it as 7 shows that a bad member does not end
        // the reading.
        _answer = $$"""{"Result": {{result}}, "Id": 7}""";
        var reply = Post<ResponseData<Prize>>()!;
        Assert.Equal((expected, 7), ($"{reply.Result}", reply.Id));
        Assert.Empty(_reports);
        Assert.Empty(_host.Entries);
    }

    /// <summary>
    /// The last text breaks off in the middle: what was read up to there is dropped, and no
    /// half-filled record is returned.
    /// </summary>
    [Theory]
    [InlineData("<html>")]
    [InlineData("null")]
    [InlineData("[1, 2]")]
    [InlineData("""{"Id": 7, "Result": {"name": "cro""")]
    public void An_answer_that_is_no_such_record_gives_null(string answer)
    {
        _answer = answer;
        Assert.Null(Post<ResponseData<Prize>>());
        Assert.Empty(_reports);
    }

    /// <summary>
    /// An empty body decides the message before the status does: 500 without text is reported just
    /// like 200 without text. With a text, the failing status is reported along with it.
    /// </summary>
    [Theory]
    [InlineData(404, "Nobody", "Error While Sending to {0}: \nError: 404 Not Found \nText Nobody")]
    [InlineData(200, "", "Data from {0} is Null")]
    [InlineData(500, "", "Data from {0} is Null")]
    public void No_answer_gives_null_and_one_report(int status, string answer, string message)
    {
        (_status, _answer) = (status, answer);
        Assert.Null(Post<Prize>());
        // ErrorMessage is compared by value, so address, sender, record type and code must all
        // match.
        Assert.Equal([new ErrorMessage(string.Format(message, _server.Address), "WebRequestSender", "Prize", 0)], _reports);
    }

    [Fact]
    public void A_service_that_never_answers_is_given_up()
    {
        using var silence = new TcpListener(IPAddress.Loopback, 0);
        silence.Start();
        var reply = new WebRequestSender().GetRequest<Prize>($"http://{silence.LocalEndpoint}/");
        // Moves only the web clock, which spares the test the real waiting time.
        _host.WebTime.Pass(WebRequestSender.Timeout);
        Assert.Null(Finish(reply));
        Assert.Single(_reports);
    }

    [Fact]
    public void The_log_names_requests_and_left_out_members_but_not_what_they_carry()
    {
        // The word "secret" is in both the answer and the request body; the exact list below would
        // show it if either were logged. The 5 is no Prize, so it is left out and named by its
        // path more[1].
        _answer = """{"name": "secret", "more": [{}, 5]}""";
        Post<Prize>("\"secret\"", enableLog: true);
        Assert.Equal(
            [
                $"Post Request to {_server.Address}",
                $"Received from {_server.Address}\nPrize",
                "Warning Object: Prize\nPath: more[1]\nMember: more",
            ],
            _host.Entries.Select(e => e.Text));
    }

    private T? Post<T>(string json = "{}", bool enableLog = false) where T : class =>
        Finish(new WebRequestSender(enableLog).PostRequest<T>(_server.Address, json));

    private T Finish<T>(Task<T> task)
    {
        SmallServer.PlayUntil(_host, () => task.IsCompleted);
        // Read only once the task is complete, so it does not block the thread that plays the
        // frames.
        return task.Result;
    }

    private void Answer(HttpListenerContext context)
    {
        var request = context.Request;
        // Noted before the answer is written, so it is set by the time the test sees the reply.
        _heard = $"{request.HttpMethod} {request.ContentType} {new StreamReader(request.InputStream).ReadToEnd()}";
        context.Response.StatusCode = _status;
        context.Response.OutputStream.Write(Encoding.UTF8.GetBytes(_answer));
    }

    /// <summary>
    /// The defaults "?" and 1 make it visible in the text whether a member was set or left alone.
    /// </summary>
    private sealed class Prize
    {
        public string? Name { get; set; } = "?";
        public int Weight { get; set; } = 1;
        public Prize? Inside { get; set; }
        public List<Prize> More { get; set; } = [];

        /// <summary>
        /// Nested prizes follow in brackets, those of More before Inside; OfType drops an Inside
        /// that is null. For example, "? 1 (pearl 1) (ruby 3)".
        /// </summary>
        public override string ToString() =>
            string.Join(' ', [$"{Name} {Weight}", .. More.Append(Inside).OfType<Prize>().Select(prize => $"({prize})")]);
    }
}
