/*
 * Builds the menu: camera, music, the wheel with its islands, sounds, buttons, overlays and the
 * hint. AddWheel pairs the fixed table of islands with the games handed in and returns the
 * MenuScroll, which the sounds, the opening and the hint then share. The list of games must not be
 * empty, since its first entry is where the wheel starts. Whether the opening runs at once or
 * waits for the popup depends on ReadyToPlayScreen.IsAccepted while the scene is built.
 */
using Playhouse.Gameplay;
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>The wheel of islands, above a small round world.</summary>
/// <param name="games">Those that can be played; the very first start presents the first of them.</param>
internal sealed class MenuScene(IReadOnlyList<MenuGame> games) : SceneDefinition
{
    /// <summary>The islands from right to left, in an order in which neighbors differ in color.</summary>
    internal static readonly MenuIsland[] Islands =
    [
        new(GamesType.MagicSchool, "magic", IslandAnimations.Magic),
        new(GamesType.CarsGame, "cars", IslandAnimations.Cars),
        new(GamesType.ColoringGame, "coloring", IslandAnimations.Coloring),
        new(GamesType.DinoGame, "dinos", IslandAnimations.Dinos),
        new(GamesType.Cooking, "cooking", IslandAnimations.Cooking),
        new(GamesType.PlanesGame, "planes", IslandAnimations.Planes),
        new(GamesType.ShapeGame, "shapes", IslandAnimations.Shapes),
        new(GamesType.LullabyGame, "lullaby", IslandAnimations.Lullaby),
        new(GamesType.SortingGame, "sorting", IslandAnimations.Sorting),
        new(GamesType.PuzzleGame, "puzzle", IslandAnimations.Puzzle),
        new(GamesType.DressingGame, "dressing", IslandAnimations.Dressing),
        new(GamesType.DadadadOzizOved, "pip", IslandAnimations.Pip),
        new(GamesType.ColoringByCode, "numbers", IslandAnimations.Numbers),
        new(GamesType.FairyTailsGame, "tales", IslandAnimations.Tales),
        new(GamesType.ZazazAdiv, "boats", IslandAnimations.Boats),
    ];

    /// <summary>Seconds: the wheel turns first, and a child who comes home looks around.</summary>
    private const float HintPause = 6;

    protected override string Pack => "menu";

    protected override void Build(SceneObject root)
    {
        // Kept in a variable because both MenuCamera and the sparkles need this same camera.
        var camera = new Camera { Size = 5 };
        var dive = root.Add("Camera", camera).Add(new MenuCamera { _camera = camera });
        root.Add("Music", new SoundSource { Clip = Sound("menu"), Loops = true, PlayOnEnable = true, Volume = 0.6f, Group = Music.Group });

        // Must come before the sounds, the opening and the hint, which are handed the scroll.
        var scroll = AddWheel(root);
        root.Add("Sounds", new MenuSounds { _scroll = scroll, _camera = dive, _tick = Sound("tap"), _dive = Sound("whoosh") });
        root.Add(Sparkle.Make(camera));

        AddButtons(root.Add("Buttons", new Canvas()));
        root.Add(Overlays.MakeForMenu());
        // Until a parent has accepted, nothing else is asked, and the wheel waits.
        if (ReadyToPlayScreen.IsAccepted)
            root.Add("Opening", new MenuScrollInitiator { _scroll = scroll }, new RateShowSceneProxy(), new ShowStorageFullScreen());
        else
            root.Add(ReadyToPlayPopup.Make(accepted: root.Add(new StartMenuScrollDispatcher()).StartMenuScroll));
        // Added whether or not a parent has accepted, unlike the opening above.
        AddHint(root, scroll);
    }

    /// <summary>
    /// Collects the celebrations from the islands' spokes. An island whose game is shipped and has
    /// no book carries none; OfType drops the null that Get yields there.
    /// </summary>
    private static void AddHint(SceneObject root, MenuScroll scroll)
    {
        var hint = root.Add("Hint");
        hint.Add(new MenuHint
        {
            _hand = root.AddHand(),
            _front = hint.Add("Spot", at: (0.4f, 0)).Transform,
            _celebrations = [.. scroll._platformObjects.Select(island => island.Get<ArrivalCelebration>()).OfType<ArrivalCelebration>()],
            _newcomerPause = HintPause,
        });
    }

    /// <summary>
    /// Joins the table with the games by type. The result keeps the table's order, not that of the
    /// games; an island without a game is left out, and so is a game without an island.
    /// </summary>
    private MenuScroll AddWheel(SceneObject root)
    {
        // A finger takes hold of the wheel anywhere.
        var input = new ScrollInput();
        // The wheel's hub lies 16.25 below this object, so the ground of the island in front, 15.2
        // above the hub, comes to rest at -1.05.
        var world = root.Add("World", input, new BoxCollider { Size = (20, 12), IsTrigger = true });
        var wheel = world.Add("Wheel", at: (0, -MenuIsland.Radius - 1.05f));
        SceneObject[] islands =
            [.. Islands.Join(games, island => island.Type, game => game.Type, (island, game) => wheel.Add(island.Make(game)))];

        // Needs the finished islands: the search below the wheel finds the news that
        // MenuIsland.Make has put on the spokes.
        var scroll = world.Add(new MenuScroll
        {
            _scrollConfiguration = world.Add(Feel(islands.Length)),
            _rootTransform = wheel.Transform,
            _scrollInput = input,
            _platformObjects = islands,
            _initialPlatformGameType = games[0].Type,
            _newContentShowOrder = [.. wheel.GetAllBelow<NewContentGamePlatform>(Search.All)],
        });
        // The backdrop comes after the scroll, because its rings subscribe to the scroll's move
        // handle.
        world.Add(new ArrivalPresenter { _scroll = scroll });
        root.Add(MenuBackdrop.Make(wheel.Transform, scroll._contentMoveHandle));
        return scroll;
    }

    /// <summary>
    /// Spaces the islands evenly: 15 of them stand 24 degrees apart, 12 stand 30. Dividing the
    /// degrees in a radian by the radius turns a distance into the angle that covers it at the
    /// islands' ground, about 3.8 degrees per unit, so a changed radius carries over to drag and
    /// speed.
    /// </summary>
    private static BaseScrollConfiguration Feel(int islands) => new()
    {
        _scrollType = ScrollType.Rounded,
        _distanceObjectsValue = 360f / islands,
        _hideObjectBorderPosition = 46,
        isScrollInfinite = true,
        _clampDragValue = Calc.ToDegrees / MenuIsland.Radius,
        _clampSpeedValue = Calc.ToDegrees / MenuIsland.Radius,
        // The strongest throw turns a third of the wheel in two seconds.
        _inertiaRestriction = 3,
        _clampInertiaDelayValue = 2.2f,
        isScrollSnapping = true,
        _animationCurveEase = Ease.InOutSine,
        _snapAnimationDurationClampValue = 0.05f,
        isScrollShouldResizing = true,
        _objectMinSizeValue = 0.56f,
        _objectMaxSizeValue = 0.69f,
    };

    private static void AddButtons(SceneObject canvas)
    {
        // Offsets count from the anchored corner, so negative values lead inward from the top
        // right.
        var settings = canvas.AddRoundButton("Settings", "button-settings", LayoutRect.At(Alignment.TopRight, (-36, -36), (120, 120)));
        settings.Clicks(settings.SceneObject.Add(new SettingsButton()).TapOnButton).Clicked.Add(ScreenIds.Settings.Show);
        canvas.Add(RateStarButton.Make(LayoutRect.At(Alignment.TopLeft, (36, -30), (140, 140))));
    }
}
