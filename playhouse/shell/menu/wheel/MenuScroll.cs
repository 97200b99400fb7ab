using Playhouse.Gameplay;
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>
/// The wheel of games. Once a run it presents itself, by turning onto a chosen island; later it opens on the island that the
/// child comes from.
/// </summary>
public sealed class MenuScroll : RoundScroll
{
    // Islands and seconds of the opening turn: long at the very first start, short ever after.
    private const int ScrollMaxDistance = 10;
    private const int ScrollMinDistance = 5;
    private const float ScrollMaxDuration = 2;
    private const float ScrollMinDuration = 1;

    /// <summary>The game whose island the very first start presents.</summary>
    internal GamesType _initialPlatformGameType;

    /// <summary>The islands in the wheel's order: the index is an island's id.</summary>
    internal SceneObject[] _platformObjects = [];

    /// <summary>Later starts present those of them that are new, by turns.</summary>
    internal BaseNewContentItem[] _newContentShowOrder = [];
    internal readonly SceneEvent _contentMoveHandle = new();

    private readonly ScrollBehaviourQ7 _scrollBehaviourQ7 = new();
    private bool _isOpening;
    private bool _isPaused;

    private static UserPreferences Preferences => UserPreferences.Instance;

    private static bool IsFirstSession => Preferences.Session == 1;

    private static int ScrollDistance => IsFirstSession ? ScrollMaxDistance : ScrollMinDistance;

    private static float ScrollDuration => IsFirstSession ? ScrollMaxDuration : ScrollMinDuration;

    protected override void OnAwake() => ScrollBehaviour = _scrollBehaviourQ7;

    protected override void OnInitScrollBehaviour()
    {
        if (!Preferences.IsInitialScrollItemSet)
            UserPreferences.Q7MenuScrollCurrentId = Wrap(ChoosePlatformToPresent() + ScrollDistance);
        Preferences.IsInitialScrollItemSet = true;
        _scrollBehaviourQ7.SetCurrentIdOfObject(Wrap(UserPreferences.Q7MenuScrollCurrentId));
        base.OnInitScrollBehaviour();
        _scrollBehaviourQ7.SubscribeToUpdateContent(_contentMoveHandle.Raise);
    }

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<MenuScrollStartSignal>(), StartInitialScroll);

    protected override void OnStart()
    {
        AppTrackQ7.Current?.CurrentGameSceneName = nameof(GamesType.MainMenu);
        if (Preferences.IsFromMainMenu)
            return;
        Preferences.IsFromMainMenu = true;
        Signals.Get<MenuCameraZoomOutSignal>().Dispatch(() => SetInputState(false), () => SetInputState(true));
    }

    protected override void OnFocus(bool focused)
    {
        // A window that opens gains the focus without having lost it; and with pointers off, an island is on its way to the camera.
        if (focused == _isPaused && Pointers.Enabled)
            PauseScroll(!focused);
    }

    /// <summary>Lets the wheel present itself, only once a run.</summary>
    public void StartInitialScroll()
    {
        if (!Preferences.IsInitialScrollNeed)
            return;
        (Preferences.IsInitialScrollNeed, _isOpening) = (false, true);
        SetInputState(false);
        var target = ScrollConfiguration.DistanceObjectsValue * ScrollDistance;
        _scrollBehaviourQ7.ScrollContentToTarget(target, ScrollDuration, Ease.InOutQuad, EndInitialScroll);
    }

    public void SetInputState(bool state) => ScrollInput.Enabled = state;

    /// <summary>Stops the wheel where it is; it snaps when the pause ends. The opening turn is finished instead.</summary>
    public void PauseScroll(bool pause)
    {
        _isPaused = pause;
        if (_isOpening)
            _scrollBehaviourQ7.FinishMove();
        _scrollBehaviourQ7.OnPauseScroll(pause);
        SetInputState(!pause);
    }

    private int ChoosePlatformToPresent()
    {
        if ((!IsFirstSession || Core.UserPreferences.IsOldUser) && NewPlatforms() is [_, ..] news)
        {
            var last = NewContentPreferences.LastNewContentPlatformIndex;
            var next = last >= 0 && last + 1 < news.Length ? last + 1 : 0;
            NewContentPreferences.LastNewContentPlatformIndex = next;
            return news[next];
        }
        if (!IsFirstSession && PlatformsWith<BaseMenuGamePlatform>(_ => true).ToArray() is [_, ..] playable)
            return Chance.Pick(playable);

        foreach (var id in PlatformsWith<BaseGameItem>(item => item.GameType == _initialPlatformGameType))
            return id;
        Log.Error($"[MenuScroll] Platform of type {_initialPlatformGameType} not found!");
        return 0;
    }

    private int[] NewPlatforms()
    {
        foreach (var platform in _platformObjects)
            if (platform.Get<NewContentGamePlatform>() is { IsInitialized: false } mark)
                mark.Initialize();
        return
        [
            .. _newContentShowOrder.SelectMany(entry =>
                PlatformsWith<NewContentGamePlatform>(mark => mark.IsNew && mark.GameType == entry.GameType).Take(1)),
        ];
    }

    private IEnumerable<int> PlatformsWith<T>(Predicate<T> fits) where T : Component =>
        Enumerable.Range(0, _platformObjects.Length).Where(id => _platformObjects[id].Get<T>() is { } part && fits(part));

    private void EndInitialScroll()
    {
        _isOpening = false;
        SetInputState(true);
        Signals.Get<MenuScrollFinishSignal>().Dispatch();
        UserPreferences.Q7MenuScrollCurrentId = Wrap(UserPreferences.Q7MenuScrollCurrentId - ScrollDistance);
    }

    private int Wrap(int id) => Calc.Wrap(id, _platformObjects.Length);
}
