/*
 * Checks what an island of the menu shows while its game is fetched, from the first tap to the
 * celebration. Most tests call OpenMenu, which offers a missing pack and switches the downloader
 * off, so that Send, Enqueue and SetHere alone play its part. The celebration test uses a
 * PublisherSetup and a real run of the downloader instead. Look sums up cloud, arrow and ring in
 * one string, and it is empty once the cloud is gone.
 */
using Director;
using Playhouse.Gameplay;
using Playhouse.Services;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Shell;

public sealed class IslandDownloadTests : IDisposable
{
    private const string Pack = "test-kitchen";

    private readonly RunningApp _app = new();

    private static IslandGameButtons Buttons => Scenes.Find($"{GamesType.Cooking}")!.Get<IslandGameButtons>()!;

    private static ProgressVisualizer Ring => Buttons.progressVisualizer!;

    private static HintHand Hand => Scenes.Find<HintHand>()!;

    private static ContentPackDownloader Downloader => ContentPackDownloader.Instance!;

    /// <summary>What the island wears: its cloud's mood, the arrow, the ring.</summary>
    private static string Look => !Buttons._cloud.Active ? "" : string.Join(" ", new[]
    {
        Buttons._mood.Current.StateName,
        Buttons.downloadButton!.Active ? "arrow" : "",
        Ring.SceneObject.Active ? "ring" : "",
    }.Where(part => part != ""));

    /// <summary>
    /// One child exactly, so a badge added twice would fail too.
    /// </summary>
    private static bool HasBadge => Buttons._badge is { Active: true, Transform.Children.Count: 1 };

    public void Dispose() => _app.Dispose();

    [Fact]
    public void A_tap_shows_a_ring_before_anything_is_known_and_a_refusal_takes_it_back()
    {
        OpenMenu();
        Assert.Equal("inviting arrow", Look);

        _app.Tap("Cooking");
        _app.Play(0.3f);
        // Nothing has been sent yet, so the ring answers the tap itself and has nearly grown to
        // full size.
        Assert.Equal(("working ring", true), (Look, Ring.Transform.Scale.X > 0.9f));

        // Going back to CanDownload after a tap means that the download was refused. The cloud is
        // sorry for a moment, with the ring still there, and within two seconds the offer returns.
        Send(GameState.CanDownload);
        _app.Play(0.1f);
        Assert.Equal("sorry ring", Look);
        _app.Play(2);
        Assert.Equal("inviting arrow", Look);

        // A refusal must not leave the island deaf to the next tap.
        _app.Tap("Cooking");
        _app.Play(0.3f);
        Assert.Equal("working ring", Look);
    }

    [Fact]
    public void The_ring_fills_evenly_whatever_is_reported_and_never_runs_back()
    {
        OpenMenu();
        Enqueue(Pack);
        Send(GameState.IsLoading);
        var shares = new List<float>();
        // Falls from 0.5 to 0.3 on purpose; the ring has to hold its place there instead of
        // following.
        foreach (var reported in (float[])[0.05f, 0.5f, 0.3f, 0.31f, 0.9f])
        {
            Signals.Get<UpdateDownloadSignal>().Dispatch(Pack, reported);
            for (var frame = 0; frame < 30; frame++)
            {
                _app.Play(1 / 60f);
                shares.Add(Ring._roundFillImage!.FillAmount);
            }
            // Another tap does no harm.
            _app.Tap("Cooking");
        }
        // Compares neighbouring frames: a step below 0 would be running back, one above 0.05 a
        // jump. The last share may trail the reported 0.9 but not pass it.
        Assert.All(shares.Zip(shares.Skip(1)), pair => Assert.InRange(pair.Second - pair.First, 0, 0.05f));
        Assert.InRange(shares[^1], 0.8f, 0.9f);
    }

    [Fact]
    public void A_game_that_waits_for_another_one_naps()
    {
        OpenMenu();
        // The other pack goes in first, so this island's pack is second and has to wait.
        Enqueue("other");
        Enqueue(Pack);
        Send(GameState.Processing);
        _app.Play(3);
        Assert.Equal("asleep ring", Look);

        // Taking out the other pack puts this one at the head before its loading is announced.
        Downloader._downloadQueue.Dequeue();
        Send(GameState.IsLoading);
        _app.Play(0.5f);
        Assert.Equal("working ring", Look);
        Assert.Equal(0, Garbage.Of(() => _app.Play(1)));
    }

    [Fact]
    public void The_hand_points_at_a_game_to_fetch_but_not_at_one_on_its_way()
    {
        OpenMenu();
        _app.PlayUntil(() => Hand.Alpha == 1, seconds: 7);
        Send(GameState.IsLoading);
        _app.PlayUntil(() => Hand.Alpha == 0, seconds: 1);
        // Seven seconds were enough for the hand to appear before, so its absence now is due to
        // the download.
        _app.Play(7);
        Assert.Equal(0, Hand.Alpha);
    }

    [Fact]
    public void A_deleted_game_is_offered_again()
    {
        OpenMenu();
        Send(GameState.IsLoading);
        // The pack is marked as here before Complete is sent, so the island finds it in place when
        // it hears of the end.
        SetHere(true);
        Send(GameState.Complete);
        _app.Play(3);
        Assert.Equal("", Look);

        SetHere(false);
        Signals.Get<DeleteGameSignal>().Dispatch();
        _app.Play(0.5f);
        Assert.Equal("inviting arrow", Look);
    }

    [Fact]
    public void The_wheel_follows_the_next_tap_while_it_turns_to_the_one_before()
    {
        OpenMenu(MenuScene.Islands.Select(island => island.Type));
        var (inFront, beside) = ($"{MenuScene.Islands[0].Type}", $"{MenuScene.Islands[1].Type}");
        _app.Tap(beside);
        _app.Play(0.1f);
        // Comes 0.1 seconds after the first tap, while the wheel is still turning. It must win,
        // and its island must stand upright 0.7 seconds later.
        _app.Tap(inFront);
        _app.Play(0.7f);
        Assert.Equal(0, Calc.AngleBetween(0, Scenes.Find(inFront)!.Transform.Angles.Z), 0.01f);
    }

    [Theory]
    [InlineData("in the menu")]
    [InlineData("in a game")]
    public void The_end_is_celebrated_once_where_the_child_sees_it(string where)
    {
        using var publisher = new PublisherSetup(GamesType.Cooking);
        _app.Publisher = publisher;
        _app.Start();
        _app.PlayUntil(() => KelvoServerPrefs.ContentAssetsStoragePath != "");
        _app.TurnWheelTo(GamesType.Cooking);
        _app.Tap("Cooking");
        // Leaves the menu while the pack is being fetched, so the download ends where the island
        // cannot be seen.
        if (where == "in a game")
            Load("Room A");
        _app.PlayUntil(() => Downloader.GetItemState("cooking") == GameState.Complete, seconds: 60);
        if (where == "in a game")
        {
            Load("Menu");
            _app.PlayUntil(() => Scenes.Find("Cooking") != null);
            _app.Play(0.05f);
            // On return the island still looks busy, with a full ring, so that the child sees the
            // end of the download and not just its result.
            Assert.Equal(("working ring", 1), (Look, Ring.Shown));
        }
        // The badge belongs to the end of the celebration and must not be there before the
        // confetti.
        Assert.False(HasBadge);
        _app.PlayUntil(() => Buttons._celebration._confetti.Count > 0, seconds: 1.5f);
        _app.Play(3);
        Assert.Equal(("", true), (Look, HasBadge));
        Assert.True(CountHops(seconds: 10) > 1);

        Load("Room A");
        Load("Menu");
        _app.TurnWheelTo(GamesType.Cooking);
        // Two seconds are longer than the 1.5 in which the confetti had to come the first time, so
        // a repeat would be noticed.
        for (var frame = 0; frame < 120; frame++)
        {
            _app.Play(1 / 60f);
            Assert.Equal(("", 0), (Look, Buttons._celebration._confetti.Count));
        }

        // Opening the game once ends the invitations; the badge alone did not.
        _app.Enter(GamesType.Cooking);
        _app.GoHome();
        Assert.Equal(0, CountHops(seconds: 10));
    }

    /// <summary>Counts how often the island invites the child to open it.</summary>
    private int CountHops(float seconds)
    {
        var sparkles = Scenes.Find("Cooking")!.Find("Sparkles")!.Get<ParticleEmitter>()!;
        var (hops, sparkled) = (0, false);
        for (var time = 0f; time < seconds; time += 0.1f)
        {
            _app.Play(0.1f);
            // Counts the moment sparkles appear, not the steps they last. Sparkles seen in three
            // steps running are one hop, and the next counts after a step without any.
            if (sparkles.Count > 0 && !sparkled)
                hops++;
            sparkled = sparkles.Count > 0;
        }
        return hops;
    }

    /// <summary>Opens a menu whose games must be fetched, and where nobody fetches them.</summary>
    private void OpenMenu(IEnumerable<GamesType>? games = null)
    {
        _app.Start("Room A");
        // The pack is labelled with content that is left out, which makes the game one to be
        // fetched.
        ContentPacks.Label(Pack, ["left-out"]);
        // From here on the queue and the states change through the test alone.
        Downloader.Enabled = false;
        MenuGame[] offered = [.. (games ?? [GamesType.Cooking]).Select(type => new MenuGame(type, "Room B", Pack))];
        Scenes.Register("Kitchen menu", () => new MenuScene(offered));
        Load("Kitchen menu", seconds: 2.5f);
    }

    private void Load(string scene, float seconds = 0.3f)
    {
        GlobalSceneManager.Instance.LoadScene(scene);
        _app.Play(seconds);
    }

    private static void Enqueue(string pack) => Downloader._downloadQueue.Enqueue(new DownloadableGame(pack, GamesType.Cooking));

    /// <summary>
    /// Changes both what the pack consists of and its stored status, so the two agree. It sends no
    /// signal; the caller does that afterwards.
    /// </summary>
    private static void SetHere(bool isHere)
    {
        ContentPacks.Label(Pack, [isHere ? "shared" : "left-out"]);
        UserPreferences.Instance.SetStatusOfContentPack(Pack, isHere);
    }

    private static void Send(GameState state) => Signals.Get<DownloadStateChangedSignal>().Dispatch(Pack, state);
}
