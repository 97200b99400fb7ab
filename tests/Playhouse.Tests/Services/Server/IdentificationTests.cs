using Playhouse.Services;

namespace Playhouse.Tests.Services;

public sealed class IdentificationTests : IDisposable
{
    private const string Beginning = "user/ident user/checkVersion";
    /// <summary>
    /// Compared sorted or by number, as the order after the beginning isn't fixed.
    /// </summary>
    private const string Everything = $"{Beginning} store/state user/info store/addressableAssets";

    private readonly ServerRun _run = new();

    public void Dispose() => _run.Dispose();

    [Fact]
    public void A_device_is_known_as_soon_as_the_internet_is_there_and_learns_where_its_packs_lie()
    {
        // With the connectivity check failing, the app counts as offline. Two checks go by without
        // a single request to the publisher.
        _run.Server.On("generate_204").Answers(503);
        _run.Start();
        _run.PlayUntil(() => _run.Server.Asked.Count >= 2);
        Assert.Equal("", _run.Asked);

        _run.Server.On("generate_204").AnswersWell();
        _run.PlayUntil(() => KelvoServerPrefs.ContentAssetsStoragePath != "" && KelvoServerPrefs.LastUserInfo != null);

        Assert.Equal(Everything.Split(' ').Order(), _run.Asked.Split(' ').Order());
        Assert.Equal("1001", KelvoServerPrefs.GetUserId());
        Assert.Equal("Playhouse", KelvoServerPrefs.LastStoreData!.Name);
        Assert.Matches(
            """^{"locale":"de","storeKey":"playhouse","idfa":"","vendorId":"","androidId":"[0-9a-f-]{36}"}$""",
            Question("user/ident"));
        Assert.Equal("""{"version":"1"}""", Question("user/checkVersion"));
        Assert.Equal($"{_run.Server.Address}/packs/bear.pack", ContentPacks.Redirect!("{content}/bear.pack"));

        // This start has no connectivity check, so the place of the packs, the user and the store
        // must come from what was kept.
        _run.Start(("connectivity-check", ""));
        Assert.Equal($"{_run.Server.Address}/packs/bear.pack", ContentPacks.Redirect!("{content}/bear.pack"));
        Assert.Equal(("1001", "Playhouse"), (KelvoServerPrefs.GetUserId(), KelvoServerPrefs.LastStoreData!.Name));
    }

    [Fact]
    public void An_unknown_device_tries_again_and_a_version_that_is_no_longer_served_asks_for_nothing_more()
    {
        var updates = 0;
        _run.Server.On("user/ident").Answers(500);
        _run.Server.On("user/checkVersion").Answers(200, """{"Data": {"NeedUpdate": true}}""");
        _run.Start();
        Signals.Get<RequireUpdateSignal>().AddListener(() => updates++);
        // The exact text shows that the version isn't asked for before the device is known.
        _run.PlayUntil(() => _run.Asked == "user/ident user/ident");
        _run.Server.On("user/ident").AnswersWell();
        _run.PlayUntil(() => updates == 1);
        var server = Scenes.Find<KelvoUserIdentification>()!;
        Assert.False(server.CanAsk);
        // Neither a direct call nor two further delays may lead to a request once an update is
        // required.
        _run.Await(server.AskForPacks());
        _run.Host.Play(2 * KelvoUserIdentification.RetryDelay);
        // A failed version check must not lift the block that the earlier answer set.
        _run.Server.On("user/checkVersion").Answers(500);
        _run.Await(server.IdentUser());

        // The end of the text shows that IdentUser did ask both questions again.
        Assert.EndsWith(Beginning, _run.Asked);
        Assert.DoesNotContain("store", _run.Asked);
        Assert.Equal("1001", KelvoServerPrefs.DeviceID);
    }

    [Theory]
    [InlineData("store/state")]
    [InlineData("store/addressableAssets")]
    public void What_leads_to_the_packs_is_asked_again_until_it_is_answered(string path)
    {
        _run.Server.On(path).Answers(500);
        _run.Start();
        // The first request and two repeats.
        _run.PlayUntil(() => CountAsked(path) == 3);
        // Waiting for the next try must allocate nothing.
        Assert.Equal(0, Garbage.Of(() => _run.Host.Play(KelvoUserIdentification.RetryDelay / 2)));
        _run.Server.On(path).AnswersWell();
        _run.PlayUntil(() => KelvoServerPrefs.ContentAssetsStoragePath != "");
        _run.Host.Play(2 * KelvoUserIdentification.RetryDelay);

        // The fourth request is the one answered well. The device is identified only once, so a
        // repeat takes up the failed step and not the whole chain.
        Assert.Equal((1, 4), (CountAsked("user/ident"), CountAsked(path)));
        // Four for the path and one for each of the other four make eight, so nothing was asked
        // again after the success.
        Assert.Equal(4 + Everything.Split(' ').Length - 1, _run.Asked.Split(' ').Length);
    }

    [Fact]
    public void A_tap_that_asks_at_the_time_of_the_next_try_doesnt_end_the_tries()
    {
        const string packs = "store/addressableAssets";
        _run.Server.On(packs).Answers(500);
        _run.Start();
        _run.PlayUntil(() => Scenes.Find<KelvoServerGetContentLink>()!.HasFailed && KelvoServerPrefs.LastUserInfo != null);
        _run.Host.Frame();
        // The tap's request takes two seconds and fails, so that the next try falls due while it
        // is on its way.
        _run.Server.On(packs).Answers(500).Waits(seconds: 2);
        _run.Await(Scenes.Find<KelvoUserIdentification>()!.AskForPacks());
        _run.Server.On(packs).AnswersWell();

        // Only a further try can still set the path, so the tap's failure must not have ended
        // them.
        _run.PlayUntil(() => KelvoServerPrefs.ContentAssetsStoragePath != "");
    }

    [Theory]
    [InlineData("user/checkVersion", 500, "")]
    [InlineData("user/checkVersion", 200, "{}")]
    [InlineData("store/getData", 500, "")]
    [InlineData("store/state", 200, "<html>")]
    [InlineData("store/state", 200, """{"Data": {"Meta": "\ud800"}}""")]
    [InlineData("store/getData", 200, """{"Data": {"Json": "\ud800"}}""")]
    public void What_fails_holds_up_nothing_else(string path, int status, string answer)
    {
        _run.Server.On(path).Answers(status, answer);
        _run.Start();
        // Two keys mean two requests to store/getData, so the second shows that a failure of the
        // first didn't stop the rest.
        KelvoServerPrefs.Configuration._customDataKeys = ["tips", "news"];
        _run.PlayUntil(() => KelvoServerPrefs.LastUserInfo != null && CountAsked("store/getData") == 2);
        Assert.NotNull(KelvoServerPrefs.LastStoreData);
    }

    [Theory]
    [InlineData("http://packs.example.org")]
    [InlineData("file:///etc")]
    [InlineData("")]
    public void A_place_of_packs_that_is_not_safe_changes_nothing(string location)
    {
        // The space between the closing braces is needed, because two in a row would end an
        // interpolation in this kind of string.
        _run.Server.On("store/addressableAssets").Answers(200, $$"""{"Data": {"GoogleAddressable": {"Location": "{{location}}"} } }""");
        _run.Start();
        // A good place is set beforehand, so that the test can see it survive.
        KelvoServerPrefs.ContentAssetsStoragePath = "https://packs.example.org/3";
        var heard = false;
        Signals.Get<OnGetContentLinkSignal>().AddListener(_ => heard = true);
        // The signal comes for a refused place too, and it is the only thing to wait for, as the
        // path must stay the same.
        _run.PlayUntil(() => heard);

        Assert.Equal("https://packs.example.org/3", KelvoServerPrefs.ContentAssetsStoragePath);
        Assert.Equal("https://packs.example.org/3/a", ContentPacks.Redirect!("{content}/a"));
    }

    [Fact]
    public void Who_asks_at_the_same_time_shares_the_answer()
    {
        var announced = 0;
        // Without a connectivity check the app asks nothing by itself, so the counts below are
        // those of the test's own calls.
        var data = _run.Start(("connectivity-check", "")).Get<KelvoServerUserData>()!;
        Signals.Get<OnGetStoreStateSignal>().AddListener(_ => announced++);
        _run.Server.On("store/state").Answers(200, """{"Data": {"Name": "New"}}""");
        // Both calls come before any time is played, so the second finds the first still open.
        var (first, second) = (data.GetStoreData(), data.GetStoreData());

        Assert.Same(_run.Await(first), _run.Await(second));
        Assert.Equal(("store/state", 1), (_run.Asked, announced));

        // Sharing ends with the answer: a later call asks and announces anew.
        _run.Await(data.GetStoreData());
        Assert.Equal(2, announced);

        _run.Server.On("store/state").AnswersWell();
        var server = Scenes.Find<KelvoUserIdentification>()!;
        _run.Await(Task.WhenAll(server.AskForPacks(), server.AskForPacks()));
        // Two requests for the state were made above; the pair of calls adds just one to each
        // path.
        Assert.Equal((1, 3, 1), (CountAsked("user/ident"), CountAsked("store/state"), CountAsked("store/addressableAssets")));
    }

    private int CountAsked(string path) => _run.Asked.Split(' ').Count(asked => asked == path);

    /// <summary>
    /// The body of the first request to the path; it throws if there was none.
    /// </summary>
    private string Question(string path) => _run.Server.Asked.First(request => request.Path == path).Body;
}
