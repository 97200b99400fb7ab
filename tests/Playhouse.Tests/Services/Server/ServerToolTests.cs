/*
 * Calls the tools around the publisher's server one by one: a getter for store and custom data,
 * actions with a key, the text of a parent's letter, and the sign-in dispatchers for other
 * providers. Each test starts its ServerRun itself before it touches prefs, languages or signals.
 * The results are read from return values, from the paths that the server saw or from signals that
 * the test listens to.
 */
using Playhouse.Services;

namespace Playhouse.Tests.Services;

/// <summary>What the app offers for the publisher's server, but doesn't use by itself.</summary>
public sealed class ServerToolTests : IDisposable
{
    private readonly ServerRun _run = new();

    public void Dispose() => _run.Dispose();

    [Fact]
    public void A_tool_gets_what_the_app_ships_in_place_of_answers()
    {
        _run.Start(("connectivity-check", ""));
        var configuration = KelvoServerPrefs.Configuration;
        using var getter = new StoreDataGetter(configuration.UrlServer, configuration.CertificateBytes, configuration.CertificatePassword);

        Assert.Equal("Playhouse", getter.GetData()!.Name);
        Assert.Contains("\"Json\":{\"Greeting\":\"Hello\"}", getter.GetCustomData("tips"));
        // GetData identifies itself before it asks for the store, and GetCustomData goes on
        // without a second identification.
        Assert.Equal("user/ident store/state store/getData", _run.Asked);

        _run.Server.On("store/getData").Answers(200, """{"Error": {"Code": 5, "Description": "No such key"}}""");
        Assert.Null(getter.GetCustomData("tips"));
        Assert.Equal("No such key", _run.Host.Errors.Last());
    }

    [Fact]
    public void Actions_are_begun_and_looked_up_by_their_keys()
    {
        var reports = 0;
        var server = _run.Start(("connectivity-check", ""));
        // Listening starts before the first check, so the null for a key that was not begun must
        // come without an error report.
        Signals.Get<SendErrorSignal>().AddListener(_ => reports++);
        var actions = server.Get<IKelvoServerAction>()!;
        Assert.Null(_run.Await(actions.CheckAction("summer")));

        _run.Await(server.Get<KelvoUserIdentification>()!.IdentUser());
        var begun = _run.Await(actions.InitAction("summer"))!.ActionState!;
        Assert.Equal((1, true), (begun.CircleCount, begun.Completed));
        Assert.Equal("summer", _run.Await(actions.CheckAction("summer"))!.Key);
        Assert.Equal(0, reports);
    }

    [Fact]
    public void A_parents_letter_begins_with_the_number_that_the_server_knows()
    {
        _run.Start(("connectivity-check", ""));
        Languages.Add("en", "mail-user = User\nmail-app = App\nmail-version = Version\napp-name = Playhouse");
        // The run begins with a German device, so English is chosen by hand for the terms just
        // added.
        Languages.Code = "en";
        (KelvoServerPrefs.DeviceID, KelvoServerPrefs.UserID) = ("1001", "501");

        Assert.StartsWith("User: 1001\nApp: Playhouse\nVersion: ", new MailConfigurationServer().GetBody());
        // The letter takes the device's number 1001 until somebody is signed in, then the user's
        // number 501.
        KelvoServerPrefs.IsSignedIn = true;
        Assert.StartsWith("User: 501\n", new MailConfigurationServer().GetBody());
    }

    [Fact]
    public void Buttons_ask_other_providers_by_signals()
    {
        _run.Start(("connectivity-check", ""));
        List<string> heard = [];
        // The listeners have to be there before the dispatchers send. Each writes down the name of
        // its signal, so the list also shows the order of the calls.
        Listen<GoogleSignInSignal>();
        Listen<GoogleSignOutSignal>();
        Listen<GoogleSignInSilentlySignal>();
        Listen<GoogleGamesSignInSignal>();
        Listen<GoogleDisconnectSignal>();
        Listen<FacebookSignSignal>();
        Listen<FacebookSignOutSignal>();
        Listen<AppleSingUpSignal>();
        var facebookSignUp = _run.Host.Root.Add(new FacebookSignUp());

        var google = new GoogleSignDispatcher();
        google.SignIn();
        google.SignOut();
        google.SignInSilent();
        google.SignPlayGames();
        google.Disconnect();
        new FacebookSignDispatcher().SignIn();
        new FacebookSignDispatcher().SignOut();
        new AppleSignDispatcher().SignInApple();

        Assert.Equal(
            [
                nameof(GoogleSignInSignal), nameof(GoogleSignOutSignal), nameof(GoogleSignInSilentlySignal),
                nameof(GoogleGamesSignInSignal), nameof(GoogleDisconnectSignal),
                nameof(FacebookSignSignal), nameof(FacebookSignOutSignal), nameof(AppleSingUpSignal),
            ],
            heard);
        // The data is read from the prefs at each access: null before the text is set, Ann right
        // after it, on the same object.
        Assert.Null(facebookSignUp.FacebookUserData);
        Prefs.Set(FacebookSignUp.UserDataKey, """{"name": "Ann", "expirationTime": "2026-05-01T10:00:00Z"}""");
        Assert.Equal(("Ann", 2026), (facebookSignUp.FacebookUserData!.Name, facebookSignUp.FacebookUserData.ExpirationTime.Year));

        void Listen<T>() where T : ASignal, new() => Signals.Get<T>().AddListener(() => heard.Add(typeof(T).Name));
    }
}
