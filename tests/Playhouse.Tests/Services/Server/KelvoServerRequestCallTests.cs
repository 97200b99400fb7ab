/*
 * Checks how KelvoServerRequestCall turns requests to a publisher's server into answers, and when
 * it refuses to send at all. The tests give a local PublisherServer a reply or an identity, which
 * has to be set before the request that should meet it, and play the host with Await until the
 * task ends. Then they compare the answer, the log and the paths that the server saw.
 */
using Playhouse.Services;
using StandIn;

namespace Playhouse.Tests.Services;

public sealed class KelvoServerRequestCallTests : IDisposable
{
    private readonly ServerRun _run = new();

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// Status 200 and 226 count as success here, 227 and 299 don't, although their bodies hold data
    /// too. Names match in upper or lower case, and neither an unknown member nor an unreadable
    /// date spoils the ID. An error in the body keeps its own code, while a body without a JSON
    /// object and the statuses 304 and 404 become 503.
    /// </summary>
    [Theory]
    [InlineData(200, """{"data": {"id": 7, "Unknown": 1}}""", "7")]
    [InlineData(226, """{"DATA": {"ID": 7, "CreatedAt": "soon"}}""", "7")]
    [InlineData(200, """{"Error": {"Code": 1202, "Description": "Wrong", "StatusCode": "OK"}}""", "1202 Wrong (OK)")]
    [InlineData(200, "<html>Your room number?</html>", "503 The answer is no JSON (Service Unavailable)")]
    [InlineData(200, "", "503 The answer is no JSON (Service Unavailable)")]
    [InlineData(200, "null", "503 The answer is no JSON (Service Unavailable)")]
    [InlineData(227, """{"Data": {"ID": 7}}""", "227  (227)")]
    [InlineData(299, """{"Data": {"ID": 7}}""", "299  (299)")]
    [InlineData(304, "", "503 The remote server returned an error: (304) Not Modified. (Service Unavailable)")]
    [InlineData(404, "no", "503 The remote server returned an error: (404) Not Found. (Service Unavailable)")]
    public void Whatever_the_server_says_becomes_one_kind_of_answer(int status, string body, string expected)
    {
        _run.Server.On("store/state").Answers(status, body);
        Assert.Equal(expected, Describe(_run.Await(Make().GetRequest<StoreData>("store/state"))));
    }

    [Fact]
    public void Each_look_at_an_error_reports_it()
    {
        List<string> reports = [];
        _run.Server.On("user/info").Answers(500);
        var reply = _run.Await(Make().GetRequest<User>("user/info"));
        Signals.Get<SendErrorSignal>().AddListener(error => reports.Add(error.GetSingleString()));

        // The listener is added after the reply has come, so both reports stem from the two
        // HaveError calls. The second call runs only because the first returns true.
        Assert.True(reply.HaveError() && reply.HaveError());
        Assert.Equal(2, reports.Count);
        Assert.StartsWith("[Playhouse.Services.User] Description: The remote server", reports[0]);
        Assert.EndsWith("Status Code: Service Unavailable Code : 503", reports[0]);
    }

    [Theory]
    [InlineData(Identity.Foreign)]
    [InlineData(Identity.Expired)]
    [InlineData(Identity.Misnamed)]
    public void A_server_that_is_not_the_right_one_gets_no_byte(Identity identity)
    {
        _run.Server.Identity = identity;
        var server = Make();

        // A refused post gives 404 and a refused get 503, so the code alone doesn't tell that the
        // certificate was the cause; the log entry does.
        Assert.Equal(404, _run.Await(server.PostRequest<User>("account/login", new KelvoLogin("a", "b"))).Error!.Code);
        Assert.Equal(503, _run.Await(server.GetRequest<User>("user/info")).Error!.Code);
        Assert.Empty(_run.Asked);
        // It tells a publisher what to mend.
        Assert.Matches("/v1/user/info has failed: .* certificate ", _run.Host.Entries[^1].Text);
    }

    [Fact]
    public void A_redirection_tells_no_other_host_a_password()
    {
        var server = Make();
        Identify(server);
        _run.Server.On("account/signup").LeadsTo($"{_run.Server.Address}/v1/account/restore");
        _run.Server.On("account/login").LeadsTo($"{_run.Server.Address.Replace("127.0.0.1", "localhost")}/v1/account/restore");
        _run.Await(server.PostRequest<User>("account/signup", new SignUp("a", "b")));
        Assert.EndsWith("account/signup account/restore", _run.Asked);

        // For the next connection.
        _run.Server.Identity = Identity.Neighbor;
        Assert.NotNull(_run.Await(server.PostRequest<User>("account/login", new KelvoLogin("a", "b"))).Error);
        Assert.EndsWith("account/login", _run.Asked);
    }

    [Fact]
    public void A_server_that_never_answers_is_given_up()
    {
        _run.Server.On("user/info").NeverAnswers();
        var reply = Make().GetRequest<User>("user/info");
        // The request must have arrived before the clock is moved, or the time could pass before
        // the wait for an answer has begun.
        _run.PlayUntil(() => _run.Asked != "");
        _run.Host.WebTime.Pass(WebRequestSender.Timeout);

        Assert.Equal("503 No answer within 30 s (Service Unavailable)", Describe(_run.Await(reply)));
    }

    [Fact]
    public void The_session_cookie_is_that_of_the_last_successful_identification()
    {
        var server = Make();
        Identify(server);
        _run.Server.On("user/ident").Answers(500);
        Identify(server);
        // This success brings no session cookie, so the earlier one is dropped; the failure before
        // it had left the cookie alone.
        _run.Server.On("user/ident").Answers(200, """{"Data": {"ID": 1}}""");
        Identify(server);

        var cookies = _run.Server.Asked.Where(request => request.Path == "store/state").Select(request => request.Cookie).ToList();
        Assert.Matches("^session=[0-9a-f]{32}$", cookies[0]);
        Assert.Equal([cookies[0], cookies[0], ""], cookies);
    }

    [Theory]
    [InlineData("server", "http://127.0.0.1:1", "http://127.0.0.1:1/v1/ is no https address")]
    [InlineData("client-certificate", "missing.p12", "its client certificate can't be read")]
    [InlineData("client-certificate", "settings.txt", "its client certificate can't be read")]
    [InlineData("client-certificate-password", "wrong", "its client certificate can't be read")]
    public void Without_a_safe_way_the_server_is_left_alone(string setting, string value, string reason)
    {
        var server = _run.Start((setting, value)).Get<KelvoServerRequestCall>()!;
        Assert.Contains(reason, Assert.Single(_run.Host.Errors));

        var reply = server.GetRequest<User>("user/info");
        // Even a request that is never sent is answered later, once the host plays on, and not
        // within the call.
        Assert.False(reply.IsCompleted);
        Assert.Equal(503, _run.Await(reply).Error!.Code);
        // Two retry delays leave room for a repeated identification, which would show up in the
        // server's list.
        _run.Host.Play(2 * KelvoUserIdentification.RetryDelay);
        Assert.Empty(_run.Server.Asked);
    }

    [Fact]
    public void A_post_to_a_pinned_server_needs_a_good_certificate_with_the_same_key()
    {
        Assert.Equal("", _run.Await(Make().SendEnginePost(_run.Server.Address + "/v1/user/ident", "POST", "{}")));
        Assert.Empty(_run.Asked);
        Assert.Matches("^[0-9a-f]{50,}/[0-9a-f]{50,}$", _run.Host.Entries[0].Text);
        Assert.EndsWith(" / 0", _run.Host.Errors.Single());
    }

    /// <summary>
    /// The comma inside the Expires date must not count as the start of another cookie, but the one
    /// before session= must. The value x=y keeps its own equals sign, and null gives an empty text.
    /// </summary>
    [Theory]
    [InlineData(null, "")]
    [InlineData("a=1; Expires=Wed, 21 Oct 2026 07:28:00 GMT; Path=/", "a=1")]
    [InlineData("route=7; Path=/, session=x=y; Secure; HttpOnly", "route=7; session=x=y")]
    public void Cookies_go_back_without_what_is_said_about_them(string? received, string sent) =>
        Assert.Equal(sent, KelvoServerRequestCall.NamesAndValues(received));

    /// <summary>Without the first identification, which would ask too.</summary>
    private KelvoServerRequestCall Make() => _run.Start(("connectivity-check", "")).Get<KelvoServerRequestCall>()!;

    /// <summary>
    /// The request for store/state comes second because its Cookie header shows which session the
    /// identification has left behind.
    /// </summary>
    private void Identify(KelvoServerRequestCall server)
    {
        _run.Await(server.PostRequest<User>("user/ident", new Ident("en")));
        _run.Await(server.GetRequest<StoreData>("store/state"));
    }

    /// <summary>
    /// An error wins over data. An empty description leaves two spaces, as in "227  (227)", and an
    /// answer with neither error nor data gives an empty text.
    /// </summary>
    private static string Describe<T>(GenericResponse<T> reply) where T : BaseModel =>
        reply.Error is { } error ? $"{error.Code} {error.Description} ({error.StatusCode})" : $"{reply.Data?.ID}";
}
