using Playhouse.Gameplay;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Big living pictures, of which each opens a game.</summary>
internal sealed class PictureMenuScene(PictureMenu menu) : SceneDefinition
{
    /// <summary>Seconds until the loading screen has nearly faded.</summary>
    private const float Unveiled = LoadingFade.Rest + 0.05f;

    private const float Pixels = Screen.PixelsPerUnit;
    private const float PlayButtonScale = 1.3f;

    /// <summary>How much the soft edge of the halo reaches beyond a card, in pixels.</summary>
    private const float HaloMargin = 48;

    /// <summary>Empty, since the drawings that are taken while the scene is built are all that it shows.</summary>
    protected override IReadOnlyList<string> ArtFolders => [];

    protected override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera(), new DragController());
        root.AddMusic("Music", menu.Tune).PlayOnEnable = true;
        AddVoice(root);

        menu.AddWorld(root);
        AddCards(root.Add("Cards", new Canvas { IsInWorld = true }));
        AddHint(root);
        root.Add(FingerGlow.Make(new PointerParticle()));
        root.Add(GameFrame.Make());
    }

    private void AddVoice(SceneObject root)
    {
        var voice = root.Add(VoiceOver.Make(SpeechData.Of(menu.Scene, (SpeechType.MiniGameName, [menu.Name]))));
        voice.Add(new GameTypeSpeech { speechPlayer = voice.Get<SingleSpeechPlayer>()!, _initialDelay = Unveiled + 0.3f });
        voice.Add(new IsPreviousSceneMenuSetter { _isOnMenu = false });
    }

    private void AddCards(SceneObject canvas)
    {
        // Out of sight until a card takes it.
        var waiting = canvas.Add(new SceneObject("Unmarked") { Active = false });
        var selector = canvas.Add(new SelecterMove { selecter = waiting.Add(Selector()).Rect });
        Transform[] cards = [.. menu.Cards.Select(card => AddCard(canvas, card, selector).Transform)];

        canvas.Add(new ScalingObjectsInMenu
        {
            movingTransforms = cards,
            _showingDelay = Unveiled,
            _arrayLengthConvertValue = 0.4f,
            _showingObjectDuration = 0.4f,
        });
        // One level further in, since popping in ends all other tweens of a card.
        canvas.Add(new FlyingObjectsInMenu
        {
            movingTransforms = [.. cards.Select(card => card.Children[0])],
            movingDuration = (1.8f, 2.6f),
            _offsetVector2 = (8, 12),
        });
    }

    private SceneObject AddCard(SceneObject canvas, MenuCard card, SelecterMove selector)
    {
        // The place takes the finger: it keeps its size while the picture dips.
        var place = canvas.Add(card.Name, LayoutRect.At(Alignment.Center, card.At * Pixels, menu.CardSize * Pixels), new PointerArea());
        var dipped = place.Add("Dipped", LayoutRect.Fill());
        var id = selector.transformButtons.Length;
        selector.transformButtons = [.. selector.transformButtons, AddPicture(dipped, card).Rect];

        var press = place.Add(new CardPress
        {
            _dipped = dipped.Transform,
            _touchSound = Sound("pop"),
            _joySound = Sound("sparkle"),
            _stars = AddStars(canvas.Parent!, card.At),
        });
        place.Add(new ItemClickHandler()).ItemClicked.Add(press.Choose);
        press._marked.Add(() => selector.MoveSelecter(id));
        var pressed = place.Add(new AppTrackPressedNameSaver());
        press._marked.Add(() => pressed.SaveAnalyticObjectName(place));
        var chosen = place.Add(new AppTrackEventWithThreeParamsNameSaver());
        press._opened.Add(() => chosen.SaveParamsBySceneObjectName(place));
        press._opened.Add(chosen.SendTapOnMiniGame);
        press._opened.Add(place.Add(Platform(card)).OnClick);
        return place;
    }

    private SceneObject AddPicture(SceneObject parent, MenuCard card)
    {
        var lifted = parent.Add("Lifted", LayoutRect.Fill());
        lifted.Add(InPixels(new Actor(card.Drawing, 0, 0, Loop: card.Story).Make()));
        if (menu.Cards is [_])
            lifted.Add("Play", LayoutRect.At(Alignment.Center, (0, -menu.CardSize.Y / 2 * Pixels), (210, 210)), new PointerArea(),
                InPixels(new Actor("button-play", 0, 0, PlayButtonScale, Movements.Pulse).Make()));
        return lifted;
    }

    private GamePlatformWithLoadableAsset Platform(MenuCard card)
    {
        var platform = menu.Island == GamesType.SortingGame
            ? new SortingGamePlatformWithLoadableAsset()
            : new GamePlatformWithLoadableAsset();
        platform.game = new DownloadableGame(AnimalGames.Pack, menu.Island, card.Type);
        platform._isLocal = ContentPacks.AreShipped(AnimalGames.Pack);
        (platform._sceneToLoad, platform._assetToLoad) = (card.Game.Scene, Templates.Find(card.Game.Key));
        return platform;
    }

    private ParticleEmitter AddStars(SceneObject root, Vector2 at)
    {
        var stars = Sparkle.Stars();
        stars.Loops = false;
        stars.Burst = 40;
        stars.Speed = (5, 11);
        stars.Size = (0.8f, 1.5f);
        stars.Order = SortingOrders.Bursts;
        stars.Shape = new RoundShape { Size = menu.CardSize * 0.8f };
        return root.Add("Stars", at).Add(stars);
    }

    private void AddHint(SceneObject root)
    {
        // On the play button of a single card; else within the picture, so that it is plain which one is meant.
        Vector2 spot = menu.Cards is [_] ? (0, -menu.CardSize.Y / 2) : (0.3f, -0.6f);
        var hint = root.Add("Hint");
        hint.Add(new PressHint
        {
            _hand = root.AddHand(angle: 25),
            _places = [.. menu.Cards.Select(card => hint.Add("Spot", card.At + spot).Transform)],
        });
    }

    /// <summary>Makes the highlight, which lies behind all cards, whichever it hangs on.</summary>
    private static SceneObject Selector() => new("Selector", LayoutRect.Fill(-HaloMargin),
        new Image { Sprite = Art("card-halo"), Color = Color.Parse("#fff6c8"), Order = -1, TakesPointers = false });

    private static SceneObject InPixels(SceneObject thing)
    {
        thing.Transform.Scale = (Pixels, Pixels, 1);
        return thing;
    }
}
