using System.Text;
using Playhouse.Services;
using StandIn;

namespace Playhouse.Tests.Services;

public sealed class AccountTests : IDisposable
{
    private readonly ServerRun _run = new();
    private readonly List<string> _outcomes = [];
    private readonly KelvoSignDispatcher _buttons = new() { _email = new Label(), _password = new InputField() };

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Whoever_signs_in_is_known_by_the_account_until_signing_out()
    {
        Start();
        Do(() => _buttons.Login("Parent@example.org", PublisherServer.KnownPassword), "SignIn");
        Assert.Equal(("501", "Parent@example.org"), (KelvoServerPrefs.GetUserId(), KelvoServerPrefs.UserEmail));
        Assert.True(KelvoServerPrefs.IsSignedIn);
        // Three parts mean two requests: one from the start and one for the account.
        _run.PlayUntil(() => _run.Asked.Split("user/info").Length == 3);

        Do(_buttons.Logout, "SignOut");
        // Signing out leaves UserID at 501, yet GetUserId goes back to the number of the device.
        Assert.Equal(("1001", "501"), (KelvoServerPrefs.GetUserId(), KelvoServerPrefs.UserID));
        _run.PlayUntil(() => _run.Asked.Split("user/ident").Length == 3);

        // Signing out again, with nobody signed in, still asks the server and is told as a
        // success.
        Do(_buttons.Logout, "SignOut");
        Assert.Equal(2, _run.Asked.Split("account/logout").Length - 1);
    }

    [Theory]
    [InlineData("store/state")]
    [InlineData("user/info")]
    public void Whoever_signs_in_gets_no_answer_that_is_on_its_way_to_somebody_else(string path)
    {
        // Holds the first answer back for a second, so that it is still on its way when somebody
        // signs in.
        _run.Server.On(path).Waits(seconds: 1);
        // The run is started directly, because Start would wait for the user info, which may be
        // the very answer held back.
        _run.Start();
        Listen<User>();
        _run.PlayUntil(() => _run.Asked.Contains(path));
        _run.Server.On(path).AnswersWell();
        Do(() => _buttons.Login(PublisherServer.KnownEmail, PublisherServer.KnownPassword), "SignIn");
        // The path has to be asked a second time, and the info that stays has to be that of
        // account 501, not of the device.
        _run.PlayUntil(() => _run.Asked.Split(path).Length == 3 && $"{KelvoServerPrefs.LastUserInfo?.Members!["ID"]}" == "501");
    }

    [Fact]
    public void Each_outcome_is_told_with_the_code_that_explains_it()
    {
        Start();
        Do(() => _buttons.Login("nobody@example.org", "sunflower"), "SignIn 1201");
        Do(() => _buttons.Login(PublisherServer.KnownEmail, "rose"), "SignIn 1202");
        Do(() => _buttons.SignUp(PublisherServer.KnownEmail, "rose"), "SignUp 1203");
        Do(() => _buttons.UpdateEmail("new@example.org"), "UpdateEmail 1201");
        // A reply of 200 without any data is no success: it is told as 503 and signs nobody in.
        _run.Server.On("account/login").Answers(200, "{}");
        Do(() => _buttons.Login(PublisherServer.KnownEmail, PublisherServer.KnownPassword), "SignIn 503");
        Assert.Equal(("", "", false), (KelvoServerPrefs.UserID, KelvoServerPrefs.UserEmail, KelvoServerPrefs.IsSignedIn));

        (_buttons._email.Text, _buttons._password.Text) = ("new@example.org", "rose");
        // Without arguments the address and the password come from the two fields filled just
        // before.
        Do(_buttons.SignUp, "SignUp");
        Do(_buttons.Forget, "ForgotPassword");
        Assert.Equal("502", KelvoServerPrefs.GetUserId());

        // The server answers but declines. The outcome carries no code, and the user stays signed
        // in.
        _run.Server.On("account/logout").Answers(200, """{"Data": {"Logout": false}}""");
        Do(_buttons.Logout, "SignOut");
        Assert.True(KelvoServerPrefs.IsSignedIn);
    }

    [Fact]
    public void No_log_and_no_store_has_a_password_a_cookie_or_a_token()
    {
        // The name in this answer may be kept, but the password next to it may not.
        _run.Server.On("user/info").Answers(200, """{"Data": {"Name": "Ann", "Account": [{"EncryptedPassword": "scrambled-egg"}]}}""");
        Start();
        Scenes.Permanent.Root.Add(AnalyticsObject.Make());
        // However long it takes, what is noted stays to be looked through.
        Doruz.IsHeldBack = true;
        Do(() => _buttons.Login("new@example.org", "rose-bush"), "SignIn 1201");
        Do(() => _buttons.SignUp("new@example.org", "rose-garden"), "SignUp");
        var appleUser = new AppleUserData { IdentityToken = "token-5" };
        Do(() => Signals.Get<KelvoSocialSignSignal>().Dispatch("apple", "a@example.org", appleUser), "SignIn");
        // Four parts mean three requests: after the start, the sign-up and the social sign-in.
        _run.PlayUntil(() => _run.Asked.Split("user/info").Length >= 4);
        var cookie = _run.Server.Asked.Last(request => request.Path == "user/info").Cookie["session=".Length..];
        // Taken before the next start, so that it covers the session with the sign-ins.
        var log = _run.Host.Entries;
        _run.Start(("connectivity-check", ""));

        // Latin1 turns each byte into one character, so binary files can be searched for plain
        // text too.
        var kept = Directory.GetFiles(Folders.Data, "*", SearchOption.AllDirectories)
            .Select(path => Encoding.Latin1.GetString(File.ReadAllBytes(path)))
            .Concat(log.Select(entry => $"{entry}"))
            .ToList();
        // These checks show that the token was really sent and that the searched texts hold what
        // they should; without them, finding no secret would prove nothing.
        Assert.Contains("\"token-5\"", _run.Server.Asked.Single(request => request.Path == "account/social").Body);
        Assert.Contains(kept, text => text.Contains("a@example.org"));
        Assert.Contains(kept, text => text.Contains("Ann"));
        Assert.Contains(kept, text => text.Contains("Post Request to account/social"));
        // Two lines of the log, and an event.
        Assert.Equal(3, kept.Count(text => text.Contains("AccountNotFound")));
        foreach (var secret in (string[])["scrambled-egg", "rose-bush", "rose-garden", "token-5", cookie])
            Assert.DoesNotContain(kept, text => text.Contains(secret));
    }

    private void Start()
    {
        _run.Start();
        KelvoServerPrefs.Configuration._enableLog = true;
        Listen<User>();
        Listen<Social>();
        Listen<LogoutResponse>();
        Listen<ChangeAccountResponse>();
        // Waits for the first user info, so that tests can count later requests from a known
        // point.
        _run.PlayUntil(() => KelvoServerPrefs.LastUserInfo != null);
    }

    /// <summary>
    /// Without an error the code is empty and Trim takes the space away: "SignIn" against "SignIn
    /// 1201".
    /// </summary>
    private void Listen<T>() =>
        Signals.Get<AccountActionSignal<T>>().AddListener((action, reply) => _outcomes.Add($"{action} {reply.Error?.Code}".Trim()));

    /// <summary>
    /// Old outcomes are cleared first, and Single fails if one action is told twice.
    /// </summary>
    private void Do(Action action, string outcome)
    {
        _outcomes.Clear();
        action();
        _run.PlayUntil(() => _outcomes.Count > 0);
        Assert.Equal(outcome, Assert.Single(_outcomes));
    }
}
