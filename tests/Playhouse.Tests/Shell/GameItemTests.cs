/*
 * Checks how an item of the menu shows the state of its content pack and what a tap on it does.
 * The constructor builds one item with a ring, a button and two groups to switch, but leaves it
 * outside the scene. A test gives it a platform through Place, which attaches it and lets it
 * start. From then on signals and the download queue drive it, and the results are read from
 * Shown, from the ring and from the requests gathered in _heard.
 */
using Playhouse.Services;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Shell;

public sealed class GameItemTests : IDisposable
{
    private static readonly DownloadableGame _game = new("bears", GamesType.SortingGame, MiniGamesType.SortingSizes);

    private readonly RunningApp _app = new RunningApp().Start("Room A");
    private readonly SceneObject _item = new("Bears");
    private readonly List<string> _heard = [];
    private readonly ProgressVisualizer _progress;

    public GameItemTests()
    {
        KelvoServerPrefs.ContentAssetsStoragePath = "https://example.org/packs";
        // Once it is noted as downloaded, nothing is missing.
        ContentPacks.Label("bears", []);
        // The item's own transform serves as the edge of the ring, so a test can read the edge's
        // turn from the item's angle.
        _progress = _item.Add("progress")
            .Add(new ProgressVisualizer { _text = new Label(), _roundFillImage = new Image(), _roundFillImageEdge = _item.Transform });
        _item.Add(new GameItemSpriteButtons
        {
            progressVisualizer = _progress,
            downloadButton = _item.Add("button"),
            _objectsToEnableOnDownload = [_item.Add("colors")],
            _objectsToDisableOnDownload = [_item.Add("mist")],
        });
        // Requests to fetch and reports of taps go into one list, so their order is checked along
        // with their text.
        Signals.Get<TryDownloadStartSignal>().AddListener(game => _heard.Add($"fetch {game.Key}"));
        Signals.Get<SendSubGameTapEventSignal>().AddListener((game, name) => _heard.Add($"{game} {name}"));
    }

    /// <summary>
    /// Names come in the order in which the children were added: progress, button, colors, mist.
    /// </summary>
    private string Shown =>
        string.Join(" ", _item.Transform.Children.Where(child => child.SceneObject.Active).Select(child => child.SceneObject.Name));

    public void Dispose() => _app.Dispose();

    [Theory]
    [InlineData("", "button mist", "fetch bears, to the front")]
    [InlineData("wolves bears", "progress colors", "fetch bears, to the front")]
    [InlineData("bears wolves", "progress colors", "")]
    public void An_island_whose_pack_is_not_there_shows_its_place_in_the_queue_and_opens_nothing(string queue, string shown, string heard)
    {
        foreach (var pack in queue.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            ContentPackDownloader.Instance!._downloadQueue.Enqueue(_game with { LabelReference = pack });
        var view = _item.Add(new MenuContentView());
        view.SubscribeToTap((_, _, _, _) => _heard.Add("to the front"));
        Place(new GamePlatform { game = _game, contentPlatform = view, sceneToLoad = "Room B" }).OnClick();
        // The last value makes sure that a tap which opens nothing leaves the pointers enabled.
        Assert.Equal((shown, heard, true), (Shown, string.Join(", ", _heard), Pointers.Enabled));
    }

    [Fact]
    public void An_item_follows_its_own_pack_from_the_download_to_the_deletion()
    {
        Place(new GamePlatformWithLoadableAsset { game = _game });
        var (state, progress) = (Signals.Get<DownloadStateChangedSignal>(), Signals.Get<UpdateDownloadSignal>());
        // Neither signal may change the item: the first names another pack, and the second reports
        // progress before the item's own loading has begun.
        state.Dispatch("wolves", GameState.IsLoading);
        progress.Dispatch("bears", 0.9f);
        Assert.Equal(("button mist", ""), (Shown, _progress._text!.Text));

        state.Dispatch("bears", GameState.IsLoading);
        progress.Dispatch("bears", 0.257f);
        progress.Dispatch("wolves", 0.5f);
        // The text cuts 25.7 down to 25 percent, while the fill keeps the exact share. The edge
        // turns clockwise by 0.257 * 360 = 92.52 degrees. The 0.5 of wolves leaves no trace.
        Assert.Equal(("progress colors", "25%", 0.257f), (Shown, _progress._text.Text, _progress._roundFillImage!.FillAmount));
        Assert.Equal(-92.52f, Calc.AngleBetween(0, _item.Transform.Angle), 0.01f);

        UserPreferences.Instance.SetStatusOfContentPack("bears", true);
        state.Dispatch("bears", GameState.Complete);
        Assert.Equal(("colors", true), (Shown, _item.Get<GameItemButtons>()!.IsDownloaded));

        // The delete signal names no pack, so the stored status has to be changed before it is
        // sent.
        UserPreferences.Instance.SetStatusOfContentPack("bears", false);
        Signals.Get<DeleteGameSignal>().Dispatch();
        Assert.Equal("button mist", Shown);
    }

    [Theory]
    [InlineData(false, "SortingSizes Bears_Game")]
    [InlineData(true, "SortingSizes_Bears Bears")]
    public void A_card_whose_pack_comes_with_the_program_hands_its_scene_what_to_play(bool isSorting, string heard)
    {
        var toys = new Template("toys", () => new SceneObject("Toys"));
        var card = isSorting ? new SortingGamePlatformWithLoadableAsset() : new GamePlatformWithLoadableAsset();
        card.game = _game;
        card._isLocal = true;
        card._sceneToLoad = "Room B";
        card._assetToLoad = toys;
        Place(card).OnClick();
        Assert.Equal("colors", Shown);
        _app.Play(2);
        // The card leaves the loading screen up, so two seconds later Room B is active but still
        // covered.
        Assert.Equal((heard, "Room B", toys, true),
            (Assert.Single(_heard), Scenes.Active.Name, GlobalSceneManager.Instance.LoadableAsset, _app.IsCovered));
    }

    /// <summary>
    /// Adds the component while the item is still detached, so it starts with its fields set and
    /// its siblings in place. The short play lets it start before a test taps or sends signals.
    /// </summary>
    private T Place<T>(T item) where T : BaseGameItem
    {
        _item.Add(item);
        _app.Host.Root.Add(_item);
        _app.Play(0.1f);
        return item;
    }
}
