using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>The little world of one game.</summary>
/// <param name="Name">Its drawing is "island-" and this, and so is the term of its caption.</param>
/// <param name="Clip">What moves on it.</param>
internal sealed record MenuIsland(GamesType Type, string Name, Clip Clip)
{
    /// <summary>The distance from the middle of an island's ground to the hub.</summary>
    public const float Radius = 15.2f;

    /// <summary>The island in front is this much larger than the wheel makes it.</summary>
    private const float Prominence = 1.25f;

    /// <summary>A spoke of the wheel, with the island at its end.</summary>
    public SceneObject Make(MenuGame game)
    {
        var spoke = new SceneObject($"{Type}");
        var view = spoke.Add(new MenuContentView { gamesType = Type });
        var tap = spoke.Add(new ItemClickHandler());
        // The wheel sizes the first child.
        var body = AddBody(spoke.Add("Place", at: (0, Radius)));
        tap.ItemClicked.Add(body.Add(new IslandBob()).Dip);

        if (game.Book != null)
            AddBook(spoke, body, view, game);
        else
            AddGame(spoke, body, view, game);
        return spoke;
    }

    private SceneObject AddBody(SceneObject place)
    {
        var body = place.Add("Body", new BoxCollider { Size = (8.4f, 8), Offset = (0, 1), IsTrigger = true });
        body.Add(Content.Figure("rock"));
        body.Add(Content.Figure($"island-{Name}")).Add(new ClipPlayer { First = Clip });

        var caption = new UiGroup();
        body.Add("Caption", at: (0, -1.85f), caption, new SpriteRenderer { Sprite = Content.Art("name-ribbon") })
            .Add(Text($"island-{Name}", size: (440, 70)), at: (0, 0.03f));
        place.Add(new CanvasGroupAlphaModifier { TargetTransform = place.Transform, _canvasGroupProperties = [new(caption, 0, 1)] });
        place.Add(new SizeModifier
        {
            TargetTransform = place.Transform,
            _vectorProperties = [new(body.Transform, (1, 1), (Prominence, Prominence))],
        });
        return body;
    }

    private void AddGame(SceneObject spoke, SceneObject body, MenuContentView view, MenuGame game)
    {
        var platform = game.PlainScene == null
            ? new GamePlatform()
            : new QualityBasedGamePlatform { _lowQualitySceneToLoad = game.PlainScene };
        platform.game = new DownloadableGame(game.Pack, Type);
        platform.contentPlatform = view;
        platform.isLocal = ContentPacks.AreShipped(game.Pack);
        platform.sceneToLoad = game.Via ?? game.Scene;
        platform.transitionScreenHideDelay = LoadingFade.Rest;
        var badge = body.Add("Badges");
        var celebration = platform.isLocal ? null : AddCloud(spoke, body, platform.game, badge);
        spoke.Add(platform);
        spoke.Get<ItemClickHandler>()!.ItemClicked.Add(platform.OnClick);

        var news = AddNews(spoke, badge, view);
        WhenEntered(platform, news.OnEntered);
        if (celebration == null)
            return;
        celebration._celebrated.Add(news.Animate);
        WhenEntered(platform, AddInvitation(body, celebration).End);
    }

    private void AddBook(SceneObject spoke, SceneObject body, MenuContentView view, MenuGame game)
    {
        var celebration = spoke.Add(new ArrivalCelebration { _game = Type, _confetti = body.Add("Confetti").Add(IslandCloud.Confetti()) });
        celebration._celebrated.Add(body.Get<IslandBob>()!.Dip);
        var (news, invitation) = (AddNews(spoke, body, view), AddInvitation(body, celebration));
        var platform = BookIsland.AddTo(body, view, game, celebration, [news.OnEntered, invitation.End]);
        spoke.Get<ItemClickHandler>()!.ItemClicked.Add(platform.OnClick);
    }

    /// <param name="badge">Holds it.</param>
    private NewContentGamePlatform AddNews(SceneObject spoke, SceneObject badge, MenuContentView view)
    {
        var news = view.newContentGamePlatform = spoke.Add(new NewContentGamePlatform
        {
            newContentData = { _gameType = Type },
            _projectId = (int)Type,
            view = spoke.Add(NewBadge.View(badge, at: (3.4f, -2.35f), scale: 0.7f)),
        });
        // Not by a version's number: a family may skip the update that brought the game.
        news.isNewForCurrentVersion = !news.WasEverShown();
        return news;
    }

    private ArrivalCelebration AddCloud(SceneObject spoke, SceneObject body, DownloadableGame game, SceneObject badge)
    {
        var animation = body.GetBelow<ClipPlayer>()!;
        var mist = body.Add(new IslandMist { _animation = animation, _pictures = [body.Child(0), animation.SceneObject] });
        var celebration = spoke.Add(new ArrivalCelebration
        {
            _game = Type,
            _hasCome = () => ContentPackDownloader.Instance!.IsAssetDownloaded(game.Key),
        });
        celebration._celebrated.Add(body.Get<IslandBob>()!.Dip);
        var buttons = spoke.Add(IslandCloud.Over(body, game, mist, badge, celebration));
        spoke.Add(new GameItemButtonsAdditiveFader { _buttons = buttons, _maxAlpha = 0.5f });
        // Before the platform is asked: it may be refused within the same call.
        spoke.Get<ItemClickHandler>()!.ItemClicked.Add(buttons.Answer);
        return celebration;
    }

    /// <summary>Adds what invites the child to the island once the game or the book has come.</summary>
    private IslandInvitation AddInvitation(SceneObject body, ArrivalCelebration celebration)
    {
        var sparkles = Sparkle.Stars();
        sparkles.Loops = sparkles.InWorld = false;
        sparkles.Burst = 20;
        // Around the hero, whose face stays free.
        sparkles.Shape = new RoundShape { Size = (7, 6), IsHollow = true };
        sparkles.Speed = (0.3f, 1.2f);
        sparkles.Size = (0.8f, 1.6f);
        body.Add("Sparkles", at: (0, 2), sparkles);
        var invitation = body.Add(new IslandInvitation
        {
            _game = Type,
            _celebration = celebration,
            _island = body.Get<IslandBob>()!,
            _sparkles = sparkles,
        });
        celebration._celebrated.Add(invitation.Begin);
        return invitation;
    }

    /// <summary>Runs the action when the game opens, whichever of its scenes is chosen.</summary>
    private static void WhenEntered(GamePlatform platform, Action entered)
    {
        platform.SceneLoadInvoked.Add(entered);
        (platform as QualityBasedGamePlatform)?._chosenSceneInvoked.Add(entered);
    }

    private static SceneObject Text(string term, Vector2 size) => new("Text",
        LayoutRect.At(Alignment.Center, default, size),
        new Canvas { IsInWorld = true },
        new Label { MaxFontSize = 50, Color = Panels.Ink, TakesPointers = false },
        new LocalizedLabel { Term = term });
}
