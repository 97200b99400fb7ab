using Playhouse.Gameplay;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Changes the school's rooms, of which one stands at a time. What lives outside of them, such as the camera and the raccoon,
/// follows its events.
/// </summary>
public sealed class MSScenesManager : SoleComponent<MSScenesManager>
{
    /// <summary>Seconds for which the app's loading screen stays over the first hall.</summary>
    internal const float FirstHold = 1;

    internal SceneReference[] _sceneReferences = [];

    /// <summary>Holds only the room on show.</summary>
    private readonly Dictionary<SceneName, TemplateInstance> _instantiatedAssets = [];
    private SceneName _loadingSceneName;
    private Routine? _loadRoutine;

    /// <summary>The old room is about to go, and <see cref="CurrentSceneName"/> still names it.</summary>
    public SceneEvent LoadSceneStarted { get; } = new();

    /// <summary>The new room stands, and all of its objects have started.</summary>
    public SceneEvent LoadSceneCompleted { get; } = new();

    /// <summary>Somebody asks for another room, and will get it.</summary>
    public SceneEvent LoadSceneButtonPressed { get; } = new();

    public SceneName CurrentSceneName { get; private set; }

    public SceneName PreviousSceneName { get; private set; }

    /// <summary>Another room is on its way.</summary>
    public bool IsLoading => _loadRoutine is { IsRunning: true };

    protected override void OnWake()
    {
        Publish();
        GlobalSceneManager.Instance.SelfInitializeScreen = true;
        UserPreferences.Instance.IsFromMainMenu = false;
    }

    /// <summary>Refused while another load runs. A room that can't be made leads to the hall, a hall that can't to the menu.</summary>
    public void LoadScene(SceneName sceneName)
    {
        if (IsLoading)
        {
            Log.Warn("Scene load is already in progress!");
            return;
        }
        if (GetSceneReference(sceneName) is not { } reference)
        {
            Log.Error($"The school has no room \"{sceneName}\": name its template among the scene's rooms");
            if (CurrentSceneName == SceneName.Splash)
                GiveUp();
            return;
        }
        LoadSceneButtonPressed.Raise();
        _loadRoutine = StartRoutine(LoadSceneAsync(reference));
    }

    public SceneReference? GetSceneReference(SceneName sceneName) => Array.Find(_sceneReferences, reference => reference.name == sceneName);

    private IEnumerator<Wait> LoadSceneAsync(SceneReference reference)
    {
        ContentLoad? art = null;
        if (CurrentSceneName != SceneName.Splash)
        {
            LoadingScreen.instance?.Show();
            yield return Wait.RealSeconds(LoadingScreen.instance?.EffectDuration ?? 0);
            // The curtain's last step comes after the wait is over.
            yield return Wait.NextFrame;
        }
        else if (reference.name == SceneName.Menu)
        {
            Signals.Get<ToggleLoadingScreenSignal>().Dispatch(true);
            art = Content.Load(reference.asset.ArtFolders).BoundTo(SceneObject);
            yield return Wait.RealSeconds(FirstHold);
        }

        while (true)
        {
            Leave(reference.name);
            var room = Templates.Request(reference.asset);
            // Not after the wait: that may end a frame later, when the room's objects have started.
            room.Completed += Enter;
            yield return room;
            art?.Release();
            if (room.Succeeded)
            {
                yield return StartRoutine(Open());
                yield break;
            }
            if (reference.name == SceneName.Menu || GetSceneReference(SceneName.Menu) is not { } hall)
                break;
            Log.Error($"The room \"{reference.name}\" could not be made: back to the hall");
            reference = hall;
        }
        GiveUp();
    }

    private void Leave(SceneName next)
    {
        Tweens.KillAll();
        Gestures.Enabled = Gestures.SeeInterface = true;
        Signals.Get<EnableScreenControllerSignal>().Dispatch(false);
        Signals.Get<HideAllScreensSignal>().Dispatch();
        UIController.Instance?.ResetScreenCount();
        _loadingSceneName = next;
        LoadSceneStarted.Raise();
        if (_instantiatedAssets.Remove(CurrentSceneName, out var old))
            old.Release();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

    private void Enter(TemplateInstance room)
    {
        if (!room.Succeeded)
            return;
        Signals.Get<EnableScreenControllerSignal>().Dispatch(true);
        _instantiatedAssets.Add(_loadingSceneName, room);
        (PreviousSceneName, CurrentSceneName) = (CurrentSceneName, _loadingSceneName);
    }

    private IEnumerator<Wait> Open()
    {
        // By then the room's objects have started, and listen.
        yield return Wait.NextFrame;
        LoadSceneCompleted.Raise();
        Signals.Get<ToggleLoadingScreenSignal>().Dispatch(false);
        if (PreviousSceneName != SceneName.Splash)
            LoadingScreen.instance?.Hide();
    }

    private static void GiveUp()
    {
        Log.Error("The hall of the magic school could not be made: back to the menu");
        GlobalSceneManager.Instance.LoadScene(GlobalSceneManager.Menu);
    }
}
