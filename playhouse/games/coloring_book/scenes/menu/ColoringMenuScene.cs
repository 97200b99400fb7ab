using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringBook;

/// <summary>A row of pop-up books, of which each opens its pages.</summary>
internal sealed class ColoringMenuScene : SceneDefinition
{
    private static readonly Color _wall = Color.Parse("#fdf0d5");

    private static readonly Vector2 _cornerButton = (150, 150);

    /// <summary>The back button grows only to this share of its size.</summary>
    private const float BackButtonScale = 0.85f;

    /// <summary>
    /// Not the whole pack: what is shown at first is taken while the scene is built, and the icons of a section as it opens.
    /// </summary>
    protected override IReadOnlyList<string> ArtFolders => [];

    protected override void Build(SceneObject root)
    {
        Languages.Load($"{ColoringBookGame.Pack}/sections");
        // A page that could not be opened led to the wheel instead.
        if (GlobalSceneManager.Instance.PreviousSceneName == GlobalSceneManager.Menu)
            MainMenuManager.IsFromColoring = false;

        root.Add("Camera", new Camera { Background = _wall });
        root.AddMusic("Music", "menu").PlayOnEnable = true;
        var player = new SoundSource();
        root.Add("Sounds", player, new SoundController { player = player });
        var narrator = AddNarrator(root);

        root.AddBackdrop("menu-room");
        var manager = new MainMenuManager { _mainMenuColor = _wall };
        var hand = root.AddHand();
        manager._coloringMainScroll = AddRow(root, manager, narrator, hand);
        manager._selectionPagesController = AddPages(root, manager, narrator, hand);
        AddCorner(root, manager);
        root.Add("Manager", manager);
    }

    private static Narrator AddNarrator(SceneObject root)
    {
        var narrator = MainMenuManager.IsFromColoring
            ? root.AddNarrator("coloring")
            : root.AddNarrator("coloring", (SpeechType.IntroductionStart, ["say-coloring"]));
        // Before the name of the first section.
        narrator._introductionDelay = 0.3f;
        return narrator;
    }

    private static ColoringMainScroll AddRow(SceneObject root, MainMenuManager manager, Narrator narrator, HintHand hand)
    {
        // A finger takes hold of the row anywhere.
        var input = new ScrollInput();
        var row = root.Add(new SceneObject("Row", input, new BoxCollider { Size = (19.2f, 10.8f), IsTrigger = true }) { Active = false });
        var platforms = row.Add("Platforms");
        var hint = row.Add("Hint");
        hint.Add(new PressHint { _hand = hand, _places = [hint.Add("Spot", at: (0, -0.5f)).Transform] });

        var scroll = new ColoringMainScroll
        {
            _mainMenuManager = manager,
            _rootTransform = platforms.Transform,
            _scrollInput = input,
            _scrollConfiguration = row.Add(MakeScrollConfiguration()),
            eventSystemObject = hint,
            shortSwipeSound = Sound("swipe-short"),
            longSwipeSound = Sound("swipe-long"),
        };
        foreach (var section in BookSection.All)
            platforms.Add(SectionPlatform.Make(section, scroll));
        row.Add(new SectionAnnouncer
        {
            _row = scroll,
            _narrator = narrator,
            _names = [.. BookSection.All.Select(section => $"say-{section.Name}")],
        });
        return row.Add(scroll);
    }

    private static BaseScrollConfiguration MakeScrollConfiguration() => new()
    {
        _scrollType = ScrollType.Horizontal,
        _distanceObjectsValue = 9,
        // With five sections, two on each side: all of them fly in and out.
        _countObjectsCreatedBeforeCurrent = 2,
        _hideObjectBorderPosition = 14,
        isScrollInfinite = true,
        _clampDragValue = 1,
        _clampSpeedValue = 1,
        _inertiaRestriction = 0.8f,
        _clampInertiaDelayValue = 0.5f,
        isScrollSnapping = true,
        _snapAnimationDurationClampValue = 0.07f,
        isScrollShouldResizing = true,
        _objectMinSizeValue = 0.72f,
        _objectMaxSizeValue = 1,
    };

    private static SelectionPagesController AddPages(SceneObject root, MainMenuManager manager, Narrator narrator, HintHand hand)
    {
        var pages = root.Add(new SceneObject("Pages", new Canvas { Order = -1 }) { Active = false });
        var left = MainMenuManager.IsFromColoring ? MainMenuManager.OpenedPage : null;
        var isAnyWhite = Paintings.IsAnyWhite();
        var sections = BookSection.All.Select(section => pages.Add(SectionSheets.Make(section, left, isAnyWhite, narrator, hand)));
        return pages.Add(new SelectionPagesController
        {
            _mainMenuManager = manager,
            _sections = [.. sections.Select(section => section.Get<SectionOfPages>()!)],
        });
    }

    /// <summary>The home button belongs to the row. While pages are shown, the back button stands in its place.</summary>
    private static void AddCorner(SceneObject root, MainMenuManager manager)
    {
        var frame = root.Add(MainMenuManager.IsFromColoring ? GameFrame.MakeInner() : GameFrame.Make());
        var home = frame.GetBelow<HomeButton>()!;
        home.Clicked = new SceneEvent(UIController.PlayClickSound, manager.LoadMainScene);
        manager._coloringUi = root.Add(new ColoringControll { backgrounds = [home.SceneObject] });

        var pages = manager._selectionPagesController;
        var place = new LayoutRect
        {
            LowerAnchor = (0, 1),
            UpperAnchor = (0, 1),
            AnchoredPosition = (30 + _cornerButton.X / 2, -30 - _cornerButton.Y / 2),
            Size = _cornerButton / BackButtonScale,
            // It grows as the pages are shown, which may be at once.
            Scale = Vector3.Zero,
        };
        pages._backButton = GameFrame.AddBack(frame, pages.OnTapBackButton, canGoBack: () => pages.CanGoBack, place).SceneObject;
        foreach (var hint in pages.SceneObject.GetAllBelow<PressHint>(Search.All))
            hint._places = [.. hint._places, pages._backButton.Transform];
    }
}
