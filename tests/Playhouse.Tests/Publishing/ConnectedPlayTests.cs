/*
 * Plays a family's dealings with the publisher's server: consent, downloading the cooking game,
 * signing up, deleting, and what happens when the server fails, stays silent or is hidden behind a
 * hotel's login page. On picks requests by the start of their path, with "" for the whole server,
 * and a later call for the same path replaces the behavior. The app is driven by taps, while
 * ContentPackDownloader and KelvoServerPrefs tell how far it has come. Calling Start again
 * restarts the app with what it has stored.
 */
using Director;
using Playhouse.Games.Cooking;
using Playhouse.Services;
using Playhouse.Shell;
using Playhouse.Tests.Shell;

namespace Playhouse.Tests.Publishing;

public sealed class ConnectedPlayTests : IDisposable
{
    private const string Pack = "cooking";

    private readonly PublisherSetup _publisher = new(GamesType.Cooking);
    private readonly RunningApp _app;

    public ConnectedPlayTests() => _app = new RunningApp { Publisher = _publisher };

    /// <summary>Without those of pictures.</summary>
    private IEnumerable<string> AskedPaths =>
        _publisher.Server.Asked.Select(request => request.Path).Where(path => !path.EndsWith(".png", StringComparison.Ordinal)).Distinct()
            .Order();

    private static IslandGameButtons Island => Scenes.Find($"{GamesType.Cooking}")!.Get<IslandGameButtons>()!;

    public void Dispose()
    {
        _app.Dispose();
        _publisher.Dispose();
    }

    [Fact]
    public void A_family_downloads_a_game_signs_up_plays_offline_and_deletes_it()
    {
        _app.Start(isAccepted: false);
        // Waits beyond the delay of the first sync, so that the empty list means the app held back
        // until consent and wasn't merely early.
        _app.Play(Doruz.SyncDelay + 2);
        Assert.Empty(_publisher.Server.Asked);
        _app.Tap("Accept");
        AwaitServer();

        Download();
        _app.Enter(GamesType.Cooking);
        _app.GoHome();

        OpenSettings();
        SignUp("anna@example.org");
        Assert.Equal(
        [
            "account/signup", "api/device_groups", "api/events", "generate_204", $"packs/{Pack}.pack", "promotions.json",
            "store/addressableAssets", "store/state", "user/checkVersion", "user/ident", "user/info",
        ], AskedPaths);

        // From here the server fails, yet the downloaded game must open, and nothing but the
        // connection check may be asked for.
        _publisher.Server.On("").Answers(500);
        _app.Start();
        // A request of the run before may still have been on its way.
        var before = _publisher.Server.Asked.Count;
        _app.Enter(GamesType.Cooking);
        _app.GoHome();
        Assert.All(_publisher.Server.Asked.Skip(before), request => Assert.Equal("generate_204", request.Path));

        OpenSettings();
        Delete();
        Assert.False(ContentPacks.AreHere(Pack));
        // Deleting a game must not sign the family out.
        Assert.True(KelvoServerPrefs.IsSignedIn);
        Assert.Empty(_app.Host.Errors);

        _publisher.Server.On("").AnswersWell();
        _app.Start();
        // The deleted pack can be fetched again.
        Download();
    }

    [Theory]
    [InlineData("")]
    [InlineData("user/ident")]
    public void The_menu_waits_for_no_server(string silent)
    {
        _publisher.Server.On(silent).NeverAnswers();

        // Compares the frames until the wheel shows, first without a publisher and then with a
        // silent server. Equal numbers mean that the menu lost no frame waiting.
        Assert.Equal(FramesToMenu(null), FramesToMenu(_publisher));
        // Makes sure that the second run did ask, since otherwise the comparison would prove
        // nothing.
        Assert.NotEmpty(_publisher.Server.Asked);
    }

    [Fact]
    public void Behind_a_hotel_the_game_comes_once_somebody_has_paid()
    {
        _publisher.Server.On("").AnswersAsHotel();
        _app.Start();
        _app.TurnWheelTo(GamesType.Cooking);
        _app.Tap($"{GamesType.Cooking}");
        _app.PlayUntil(() => Scenes.FindAll<ConnectionAlertScreen>().Any());
        _app.Play(0.5f);
        _app.Tap("Okay");

        _publisher.Server.On("").AnswersWell();
        AwaitServer();
        Download();
    }

    [Theory]
    [InlineData("user/ident")]
    [InlineData("store/state")]
    [InlineData("store/addressableAssets")]
    public void A_tap_asks_for_what_a_failed_answer_has_left_open(string path)
    {
        // The request is answered three times: with an error at the start, with a held-back error
        // after the first tap, and well at the end. The count of requests must go 1, 2, 3 with
        // them.
        _publisher.Server.On(path).Answers(500);
        // On a wheel of all games the way there may take so long that the app asks again by itself.
        _app.Games = [CookingGame.Module];
        _app.Start();
        _app.TurnWheelTo(GamesType.Cooking);
        _app.PlayUntil(() => CountAsked(path) == 1);
        // The answer has yet to arrive.
        _app.Play(1);
        // Holds the second answer back, so that the test can look at the island and tap again
        // while the request is under way.
        var release = new TaskCompletionSource();
        _publisher.Server.On(path).Answers(500).WaitsFor(release.Task);
        _app.Tap($"{GamesType.Cooking}");
        _app.Play(0);
        Assert.True(Island.HasRing);
        _app.PlayUntil(() => CountAsked(path) == 2);
        // A tap during the wait must not ask again; the count is still 2 after the release.
        _app.Tap($"{GamesType.Cooking}");
        Assert.Equal(GameState.Processing, ContentPackDownloader.Instance!.GetItemState(Pack));
        release.SetResult();
        _app.PlayUntil(() => Scenes.FindAll<ConnectionAlertScreen>().Any());
        // The ring must go once the answer has failed, or the island would seem busy for good.
        Assert.Equal((false, 2), (Island.HasRing, CountAsked(path)));
        _app.Play(1);
        _app.Tap("Okay");
        _app.Play(1);

        _publisher.Server.On(path).AnswersWell();
        Download();
        Assert.Equal(3, CountAsked(path));
        Assert.Empty(Scenes.FindAll<ConnectionAlertScreen>());
    }

    [Fact]
    public void Who_quits_half_way_begins_again_with_the_next_tap()
    {
        // The pack breaks off after 1,000,000 bytes, so the restart finds a download half done.
        _publisher.Server.On("packs").StopsAfter(1_000_000);
        _app.Start();
        AwaitServer();
        _app.TurnWheelTo(GamesType.Cooking);
        _app.Tap($"{GamesType.Cooking}");
        _app.PlayUntil(() => _publisher.Server.Asked.Any(request => request.Path == $"packs/{Pack}.pack"));
        _app.Play(1);

        _publisher.Server.On("packs").AnswersWell();
        _app.Start();
        // The state must be CanDownload, neither Processing nor Complete, for a tap to start the
        // download anew.
        Assert.Equal(GameState.CanDownload, ContentPackDownloader.Instance!.GetItemState(Pack));
        Download();
        _app.Enter(GamesType.Cooking);
    }

    private int CountAsked(string path) => _publisher.Server.Asked.Count(request => request.Path == path);

    /// <summary>
    /// Uses an app of its own for each measurement. The count is read before that app is disposed.
    /// </summary>
    private int FramesToMenu(PublisherSetup? publisher)
    {
        using var app = new RunningApp { Publisher = publisher };
        app.Start();
        app.WaitForWheel();
        return Clock.FrameCount;
    }

    /// <summary>
    /// The path is empty until the server has told it, so a filled one shows that the app has heard
    /// from the store.
    /// </summary>
    private void AwaitServer() => _app.PlayUntil(() => KelvoServerPrefs.ContentAssetsStoragePath != "");

    private void Download()
    {
        _app.TurnWheelTo(GamesType.Cooking);
        _app.Tap($"{GamesType.Cooking}");
        _app.PlayUntil(() => ContentPackDownloader.Instance!.GetItemState(Pack) == GameState.Complete, seconds: 60);
        // The tap that starts a download must not enter the game as well.
        Assert.True(_app.IsIn(GlobalSceneManager.Menu));
    }

    private void OpenSettings()
    {
        _app.WaitForWheel();
        TapAndWait("Settings");
        var gate = Scenes.FindAll<ParentGateScreen>().Single();
        // The way to the settings leads through the parent gate, which is passed by tapping its
        // right answer.
        TapAndWait(Place.Of(ScreenRig.RightAnswer(gate).SceneObject)!.Value);
    }

    private void SignUp(string email)
    {
        TapAndWait("Account");
        TapAndWait("account-new");
        _app.Tap("Email");
        // Doubled braces stand for single ones in an interpolated string, so this types the
        // address, {Tab}, the password and {Enter}.
        _app.Type($"{email}{{Tab}}secret{{Enter}}");
        _app.PlayUntil(() => KelvoServerPrefs.UserEmail == email);
    }

    /// <summary>
    /// The trash is tapped twice: before the pack is chosen and again after it, which leads to the
    /// button that confirms.
    /// </summary>
    private void Delete()
    {
        TapAndWait("downloads-title");
        TapAndWait("Trash");
        TapAndWait(Pack);
        TapAndWait("Trash");
        TapAndWait("Delete");
    }

    private void TapAndWait(Place place)
    {
        _app.Tap(place);
        // The gate's right answer may lie where the next button comes: any sooner, it would take the tap for a child's second one.
        _app.Play(1);
    }
}
