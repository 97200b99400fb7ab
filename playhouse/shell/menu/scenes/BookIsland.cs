namespace Playhouse.Shell;

/// <summary>What the penguin's island has in place of a game: a shelf with his book, which a tap opens.</summary>
internal static class BookIsland
{
    /// <summary>How much higher the mark of a download stands while the island is in front.</summary>
    private const float MarkRise = 0.3f;

    /// <param name="body">Stands in the place that the wheel sizes.</param>
    /// <param name="celebration">For when the book has been fetched.</param>
    /// <param name="entered">Called when the book opens.</param>
    public static LegacyGamePlatform AddTo(SceneObject body, MenuContentView view, MenuGame game, ArrivalCelebration celebration,
        Action[] entered)
    {
        var store = new RuzzikBookStore
        {
            item = body.Add("Book"),
            _projectId = game.Book!.Value,
            bookTemplate = new Template("Penguin's book", () => MakeBook(entered)),
        };
        var attraction = new RuzzikAttraction { index = PictureBooks.PenguinsRide, store = store };
        var platform = new LegacyGamePlatform
        {
            game = new DownloadableGame(game.Pack, game.Type),
            contentPlatform = view,
            attraction = attraction,
        };
        celebration._hasCome = () => store.ProductsList is [{ IsReadable: true }, ..];
        body.Parent!.Add("Shelf", store, attraction, new BookArrivalWatcher { _shelf = store, _celebration = celebration });
        body.Parent.Add(new GameItemSpriteButtons());
        body.Parent.Add(new RuzzikButtonsInitializer());
        body.Parent.Add(new GameItemButtonsAdditiveFader { _maxAlpha = 0.5f });
        return body.Parent.Add(platform);
    }

    private static SceneObject MakeBook(Action[] entered)
    {
        var mark = new SceneObject("Mark");
        var rise = new LocalPositionModifier { _vectorProperties = [new(mark.Transform, (0, 0), (0, MarkRise))] };
        var book = new RuzzikMainMenuGame { _decorations = new ObjectPropertyModifierTargetSetter { _modifiers = [rise] } };
        foreach (var listener in entered)
            book.LoadSceneInvoked.Add(listener);
        mark.AddDownloadMark(book, cloud: (default, 1), ring: (default, 0.64f));
        var working = new Animator(CloudAnimations.Machine) { KeepsState = true };
        var cloud = book.downloadProgressBar!.Add(Content.Figure("island-cloud"));
        cloud.Get<Figure>()!.Part("arrow").Active = false;
        cloud.Add(working).Play(CloudAnimations.Working);
        var view = new SceneObject("Book", book, book._decorations, rise);
        view.Add(mark);
        return view;
    }
}
