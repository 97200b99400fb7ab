using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>
/// Puts the fair's rides on their rails and into an endless row, which begins with the one that the child chose last. The very first
/// visit begins with a look at all of them; every later one of a run moves on to the next ride by itself.
/// </summary>
public sealed class MainMenuController : SoleComponent<MainMenuController>
{
    // Of the rails, in world units.
    private const float FirstRails = -21.5f;
    private const float RailsDistance = 12;
    private const float RailsHeight = -2;
    private const float RailsScale = 0.8f;

    // A child waits for all of this, so it is short: the fair is seen, goes round, and rests.
    private const float PresentationDelay = 0.4f;

    /// <summary>The share of the row that passes in a second of the presentation: five rides pass in less than two seconds.</summary>
    private const float PresentationSpeed = 0.75f;
    private const float UnblockDelay = CustomInfinityScrollSnap.SnapSeconds;

    /// <summary>With fewer rides there is no presentation.</summary>
    private const int FewestToPresent = 3;

    private static readonly PerRun<SceneEvent> _onSceneReset = new(static () => new());
    private static readonly PerRun<float> _waitTime = new();
    private static readonly PerRun<bool> _isInit = new();

    /// <summary>The rides in the order of the ring.</summary>
    internal Attraction[] menuItems = [];

    /// <summary>Takes the rides: the content of the row.</summary>
    internal SceneObject menuItemsPparent = null!;
    internal CustomInfinityScrollSnap menuScroll = null!;
    internal ScrollView scrollRect = null!;

    /// <summary>Covers the fair, and takes all touches while it is on.</summary>
    internal SceneObject blocker = null!;

    // With an AttractionRails each. They take turns.
    internal Template railwayVariant1 = null!;
    internal Template railwaysVariant2 = null!;

    private Coroutine? _reload;

    /// <summary>The rides are about to be put up.</summary>
    public static IEventSource<Action> OnSceneReset => _onSceneReset.Value;

    /// <summary>Seconds that the ride in the middle runs.</summary>
    public static float waitTime { get => _waitTime.Value; set => _waitTime.Value = value; }

    /// <summary>The fair was open before in this run.</summary>
    public static bool isInit { get => _isInit.Value; private set => _isInit.Value = value; }

    /// <summary>Nothing moves by itself, and no window lies over the fair.</summary>
    internal bool IsWaitingForChild => !blocker.Active && PopupManager.GetBakStackSize() == 0;

    private static UserPreferences Remembered => UserPreferences.Instance;

    private static bool IsLeaving => GlobalSceneManager.IsChangingScenes || ScenesManagerQ2.Instance.IsLoadingScene;

    protected override void OnWake()
    {
        Publish();
        InitMenuItems();
    }

    protected override void OnEnable() => ListenUntilDisabled(Languages.Changed, OnLanguageChange);

    protected override void OnStart()
    {
        if (Remembered.TutorialStepsComplete == FairTutorialSteps.Opened)
            Remembered.TutorialStepsComplete = FairTutorialSteps.Returned;
        if (Remembered.TutorialStepsComplete != 0)
            blocker.Active = false;
        else
            Delay(() => StartCoroutine(Presentation()), PresentationDelay);
    }

    public void InitMenuItems()
    {
        _onSceneReset.Value.Raise();
        foreach (var (i, ride) in menuItems.Index())
        {
            LayRails(ride, i);
            ride.NextAttraction = menuItems[(i + 1) % menuItems.Length];
            ride.PrevAttraction = menuItems[(i + menuItems.Length - 1) % menuItems.Length];
        }
        if (menuItems.Length == 0)
            return;

        foreach (var ride in Arrange())
            ride.SceneObject.SetParent(menuItemsPparent);
        menuScroll.InitScroll(0);
        UIController.Instance?.HideProcessingScreen();
        if (isInit)
            StartCoroutine(AutoScrollNext());
        isInit = true;
    }

    /// <summary>The ring of rides, beginning with the one that was chosen last.</summary>
    public static IReadOnlyList<Attraction> ResettleMenuItems(IReadOnlyList<Attraction> list)
    {
        var first = MainMenuManager.lastPosition;
        if (first < list.Count)
            return [.. list.Skip(first), .. list.Take(first)];
        NDebug.LogError("Invalid attraction index! ", first);
        MainMenuManager.currentAttraction = list[0];
        return list;
    }

    /// <summary>The child has seen all rides.</summary>
    internal static void SkipPresentation() => Remembered.TutorialStepsComplete = FairTutorialSteps.Presented;

    /// <summary>Another language of the app builds the fair anew. That in which a book is read changes nothing here.</summary>
    public void OnLanguageChange() => _reload ??= StartCoroutine(ReloadWithoutPopups());

    /// <summary>Shows all rides, once round.</summary>
    public IEnumerator<Wait> Presentation()
    {
        if (IsLeaving)
            yield break;
        if (menuItems.Length < FewestToPresent || MainMenuManager.currentAttraction == null)
        {
            SkipPresentation();
            blocker.Active = false;
            yield break;
        }
        menuScroll.canMoveToClosest = false;
        for (var way = 0f; way < menuItems.Length * menuScroll.step && !IsLeaving; way += PresentationSpeed * Clock.FrameTime)
        {
            menuScroll.Advance(PresentationSpeed * Clock.FrameTime);
            yield return Wait.NextFrame;
        }
        menuScroll.Settle(Ease.InOutSine);
        Tweens.Call(UnblockDelay, () => blocker.Active = false).InRealTime().BoundTo(this);
        SkipPresentation();
    }

    /// <summary>Moves on to the next ride, unless the child has moved the row by then, or is about to.</summary>
    public IEnumerator<Wait> AutoScrollNext()
    {
        yield return Wait.Seconds(waitTime);
        if (!menuScroll.IsLedByChild && Touches.AreAtRest)
            yield return menuScroll.StartCoroutine(menuScroll.Tween());
    }

    /// <summary>Where the rails lie before the row takes the rides, which must stand there by then.</summary>
    internal static Vector2 RailsPlace(int index) => (FirstRails + RailsDistance * index, RailsHeight);

    private void LayRails(Attraction ride, int i)
    {
        var rails = (i % 2 == 0 ? railwayVariant1 : railwaysVariant2).Make(RailsPlace(i), parent: SceneObject);
        rails.Transform.Scale = (RailsScale, RailsScale, 1);
        rails.Get<AttractionRails>()!.Attraction = ride;
        rails.SetParent(ride.SceneObject);
    }

    private IReadOnlyList<Attraction> Arrange()
    {
        if (MainMenuManager.lastPosition >= 0)
        {
            NDebug.Log("Start from position ", MainMenuManager.lastPosition);
            return ResettleMenuItems(menuItems);
        }
        MainMenuManager.currentAttraction = menuItems[0];
        NDebug.Log("Current menu index set 0 ", menuItems[0].index);
        return menuItems;
    }

    private IEnumerator<Wait> ReloadWithoutPopups()
    {
        while (PopupManager.GetBakStackSize() > 0)
            yield return Wait.NextFrame;
        if (!IsLeaving)
            ScenesManagerQ2.Instance.ReloadMainMenu();
    }
}
