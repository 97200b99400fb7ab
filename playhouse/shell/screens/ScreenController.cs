using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>
/// Makes a scene's screens, and stacks them as signals ask for them: behind the parental gate and a look at the connection,
/// where a screen wants that. The back key closes the one on top.
/// </summary>
public sealed class ScreenController : Component
{
    internal ScreenInternalID _parentalGateScreenID = ScreenIds.ParentGate;
    internal ScreenInternalID _rateParentalGateScreenID = ScreenIds.RateGate;
    internal ScreenInternalID _connectionAlertScreenID = ScreenIds.ConnectionAlert;
    internal ScreenInternalID _exitScreenID = ScreenIds.Exit;
    internal ScreenInternalID _processingScreenID = ScreenIds.Processing;
    internal bool _processBackButtonPress = true;
    internal bool _initilizeSelf;

    /// <summary>A set that this scene has beside the screens of all scenes; "" for none.</summary>
    internal string _ownSet = "";

    /// <summary>The art folders that its screens need. If any are named, the screens are made only when the first is to be shown.</summary>
    internal string[] _lateFolders = [];

    /// <summary>In this scene the back key asks whether to leave, unless a screen is open.</summary>
    internal bool _isOnMainScene;

    /// <summary>Makes a canvas.</summary>
    internal Template _screensLayerTemplate = null!;

    /// <summary>The camera that draws the screens. Without one, they lie over what all cameras see.</summary>
    internal Camera? _renderingCamera;

    private readonly Dictionary<int, BaseScreen> _screens = [];
    private readonly Dictionary<string, SceneObject> _screensLayers = [];

    /// <summary>The last one lies on top.</summary>
    private readonly List<BaseScreen> _activeScreens = [];
    private readonly Queue<int> _screensToShowQueue = [];
    private readonly List<BaseScreen> _screensToHideQueue = [];
    private ScreenConfiguration? _config;
    private Coroutine? _screenShowRoutine;

    /// <summary>The screen that waits behind the gate; 0 for none.</summary>
    private int _currentScreenType;
    private bool _canShowScreens = true;
    private bool _enableBackButtonProcessing = true;

    /// <summary>Nothing lies over the scene, not even the dots that ask for patience.</summary>
    public bool IsClear => _activeScreens.Count == 0 && _enableBackButtonProcessing;

    private BaseScreen? ParentalGate => Find(_parentalGateScreenID.ID);

    protected override void OnWake()
    {
        _config = Configurations.Get<ScreenConfiguration>(nameof(ScreenConfiguration));
        if (!_initilizeSelf)
            return;
        SetScreenSetName("");
        if (_ownSet != "")
            SetScreenSetName(_ownSet);
    }

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<ShowScreenSignal>(), Show);
        ListenUntilDisabled(Signals.Get<ParentalGatePassedSignal>(), OnGateAnswered);
        ListenUntilDisabled(Signals.Get<ParentGateCloseSignal>(), OnGateClosed);
        ListenUntilDisabled(Signals.Get<ShowRateSignal>(), ShowRate);
        ListenUntilDisabled(Signals.Get<HideActiveScreenSignal>(), HideLastActive);
        ListenUntilDisabled(Signals.Get<HideAllScreensSignal>(), HideAllScreens);
        ListenUntilDisabled(Signals.Get<EnableScreenControllerSignal>(), AllowScreens);
        ListenUntilDisabled(Signals.Get<ShowProcessingSignal>(), ShowProcessing);
    }

    protected override void OnStart() => StartCoroutine(HideAndShow());

    protected override void OnFrame()
    {
        if (!Touches.BackWentDown || !_processBackButtonPress || !_enableBackButtonProcessing)
            return;
        // While pointers are off the scene is about to go, and no button would answer.
        if (!Pointers.Enabled || GlobalSceneManager.IsChangingScenes)
            return;
        if (_activeScreens.Count > 0)
            _activeScreens[^1].OnBack();
        else if (_isOnMainScene && SceneObject.GetAbove<TapGuard>()?.AllowsBackKey != false)
            ShowScreen(Find(_exitScreenID.ID));
    }

    protected override void OnDestroy()
    {
        foreach (var screen in _screens.Values)
            screen.OnDestroyScreenByScreenController();
    }

    /// <summary>Makes all screens of that set. Of two with one id, the first counts.</summary>
    public void SetScreenSetName(string screenSetName)
    {
        foreach (var data in _config?.GetScreenSet(screenSetName)._screenDatas ?? [])
        {
            var screen = data.ScreenTemplate.Make(Layer(data.SortingLayer)).Get<BaseScreen>()!;
            if (_screens.TryAdd(data.ID, screen))
                screen.OnInstantiatedScreen();
        }
    }

    public int GetActiveScreensCount() => _activeScreens.Count;

    private SceneObject Layer(string sortingLayer)
    {
        if (_screensLayers.TryGetValue(sortingLayer, out var layer))
            return layer;
        layer = _screensLayerTemplate.Make(SceneObject);
        layer.Name = sortingLayer;
        var canvas = layer.Get<Canvas>()!;
        (canvas.Camera, canvas.SortingLayer) = (_renderingCamera, sortingLayer);
        return _screensLayers[sortingLayer] = layer;
    }

    private IEnumerator<Wait> HideAndShow()
    {
        while (true)
        {
            while (_screensToHideQueue is [var leaving, ..])
            {
                _screensToHideQueue.RemoveAt(0);
                leaving.Hide();
                // What still waits for the connection was asked for from the screen that has just gone.
                _screenShowRoutine?.Stop();
                _screenShowRoutine = null;
            }
            yield return Wait.NextFrame;

            if (_lateFolders.Length > 0 && _screens.Count == 0 && _screensToShowQueue.Count > 0)
            {
                yield return Content.Load(_lateFolders).BoundTo(SceneObject);
                SetScreenSetName("");
            }
            while (_screensToShowQueue.TryDequeue(out var id))
                _screenShowRoutine = StartCoroutine(CheckAndShow(id));
            yield return Wait.NextFrame;
        }
    }

    private IEnumerator<Wait> CheckAndShow(int id)
    {
        var screen = Find(id);
        bool? isConnected = true;
        if (screen is { NeedConnectionCheckout: true } && InternetChecker.Instance is { } checker)
        {
            isConnected = null;
            checker.CheckConnection(answer => isConnected = answer);
            yield return Wait.Until(() => isConnected != null);
        }

        if (isConnected == false)
        {
            ShowScreen(Find(_connectionAlertScreenID.ID));
        }
        else if (screen is ParentGateScreen or { IsThroughParentGate: true } && !GateLock.TryPass())
        {
            yield break;
        }
        else if (screen is { IsThroughParentGate: true })
        {
            ShowScreen(ParentalGate);
            _currentScreenType = id;
        }
        else
        {
            ShowScreen(screen);
        }
    }

    private BaseScreen? Find(int id) => _screens.GetValueOrDefault(id);

    private void ShowScreen(BaseScreen? screen)
    {
        if (screen == null)
        {
            Log.Error("Screen is null");
            return;
        }
        // One that is open already only comes to the top.
        if (!_activeScreens.Remove(screen))
            Signals.Get<ScreenShowedSignal>().Dispatch();
        _screensToHideQueue.Remove(screen);
        _activeScreens.Add(screen);
        RestartGuard();
        CoverScreens();
        ShowOnTop(screen);
    }

    private static void ShowOnTop(BaseScreen screen)
    {
        screen.SceneObject.Active = true;
        screen.Transform.MoveToFront();
        screen.Show();
    }

    private void Show(int id)
    {
        if (_canShowScreens)
            _screensToShowQueue.Enqueue(id);
    }

    private void OnGateAnswered(bool isPassed)
    {
        if (_currentScreenType == 0 || ParentGateScreen.IsOtherReporting(ParentalGate))
            return;
        if (isPassed)
            ShowScreen(Find(_currentScreenType));
        // A gate may stay after a wrong answer, and ask again.
        if (isPassed || ParentalGate is not { IsOpen: true })
            _currentScreenType = 0;
    }

    private void OnGateClosed()
    {
        if (!ParentGateScreen.IsOtherReporting(ParentalGate))
            _currentScreenType = 0;
    }

    private void ShowRate() => ShowScreen(Find(_rateParentalGateScreenID.ID));

    private void HideLastActive()
    {
        if (_activeScreens.Count == 0)
            return;
        DismissTop();
        if (_activeScreens.Count == 0)
            Signals.Get<LastActiveScreenHidedSignal>().Dispatch();
    }

    private void HideAllScreens()
    {
        _screensToShowQueue.Clear();
        while (_activeScreens.Count > 0)
            DismissTop();
        Signals.Get<LastActiveScreenHidedSignal>().Dispatch();
    }

    private void DismissTop()
    {
        var top = _activeScreens[^1];
        _activeScreens.Remove(top);
        _screensToHideQueue.Add(top);
        top.Dismiss();
        // Only grown-ups have several. They close one page right after the other, but may answer a question with one click too many.
        if (_activeScreens.Count == 0 || !top._isPage)
            RestartGuard();
        CoverScreens();
    }

    /// <summary>Something else lies under the finger now.</summary>
    private void RestartGuard() => SceneObject.GetAbove<TapGuard>()?.Restart();

    /// <summary>A page hides those below it.</summary>
    private void CoverScreens()
    {
        var page = _activeScreens.FindLastIndex(static screen => screen._isPage);
        foreach (var (index, screen) in _activeScreens.Index())
            screen.SetCovered(index < page);
    }

    private void AllowScreens(bool isAllowed) => _canShowScreens = isAllowed;

    private void ShowProcessing(bool show)
    {
        _enableBackButtonProcessing = !show;
        if (Find(_processingScreenID.ID) is not { } dots)
            Log.Error("ProcessingScreen is null");
        else if (show)
            ShowOnTop(dots);
        else
            dots.Hide();
    }
}
