using Playhouse.Gameplay;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Changes a game's rooms, of which one stands at a time. Its heirs say what the child sees meanwhile. What lives outside of the
/// rooms, such as the camera and the heroes, follows their events.
/// </summary>
/// <typeparam name="TRoom">Names the rooms.</typeparam>
public abstract class RoomsManager<TManager, TRoom> : SoleComponent<TManager>
    where TManager : RoomsManager<TManager, TRoom>
    where TRoom : struct, Enum
{
    private TemplateInstance? _room;
    private Coroutine? _loadRoutine;

    public TRoom CurrentSceneName { get; private set; }

    public TRoom PreviousSceneName { get; private set; }

    /// <summary>Another room is on its way.</summary>
    public bool IsLoading => _loadRoutine is { IsRunning: true };

    /// <summary>The room to which all others lead back.</summary>
    protected abstract TRoom MainRoom { get; }

    protected override void OnWake()
    {
        Publish();
        GlobalSceneManager.Instance.SelfInitializeScreen = true;
        UserPreferences.Instance.IsFromMainMenu = false;
    }

    /// <summary>
    /// Refused while another load runs, and on the way home. A room that can't be made leads to the main one, and when that can't be
    /// made, home.
    /// </summary>
    public void LoadScene(TRoom sceneName)
    {
        if (IsLoading)
        {
            Log.Warn("Scene load is already in progress!");
            return;
        }
        // It would lift the loading screen from the scene that is on its way.
        if (_room != null && GlobalSceneManager.Instance.IsLoading)
            return;
        if (FindTemplate(sceneName) == null)
        {
            Log.Error($"There is no room \"{sceneName}\": name its template among the scene's rooms");
            if (_room == null)
                GiveUp();
            return;
        }
        _loadRoutine = StartCoroutine(LoadSceneAsync(sceneName));
    }

    protected abstract Template? FindTemplate(TRoom room);

    /// <summary>Covers the present room, if there is one. The wait is over when it may go.</summary>
    protected abstract Wait? Cover(TRoom next);

    /// <summary>The present room is about to go.</summary>
    protected abstract void OnLeave();

    /// <summary>The new room stands, and all of its objects have started.</summary>
    protected abstract void OnEnter();

    private IEnumerator<Wait> LoadSceneAsync(TRoom next)
    {
        if (Cover(next) is { } covered)
            yield return covered;
        while (true)
        {
            Leave();
            var name = next;
            var room = Templates.Request(FindTemplate(name)!);
            // Not after the wait: that may end a frame later, when the room's objects have started.
            room.Completed += made => Enter(name, made);
            yield return room;
            if (room.Succeeded)
            {
                // By then the room's objects have started, and listen.
                yield return Wait.NextFrame;
                OnEnter();
                yield break;
            }
            if (name.Equals(MainRoom) || FindTemplate(MainRoom) == null)
                break;
            Log.Error($"The room \"{name}\" could not be made: back to \"{MainRoom}\"");
            next = MainRoom;
        }
        GiveUp();
    }

    private void Leave()
    {
        Tweens.KillAll();
        Gestures.Enabled = Gestures.UiBlocksGestures = true;
        Signals.Get<EnableScreenControllerSignal>().Dispatch(false);
        Signals.Get<HideAllScreensSignal>().Dispatch();
        UIController.Instance?.ResetScreenCount();
        OnLeave();
        _room?.Release();
        _room = null;
        GarbageCollector.RunInBackground();
    }

    private void Enter(TRoom name, TemplateInstance room)
    {
        if (!room.Succeeded)
            return;
        Signals.Get<EnableScreenControllerSignal>().Dispatch(true);
        _room = room;
        (PreviousSceneName, CurrentSceneName) = (CurrentSceneName, name);
    }

    private void GiveUp()
    {
        Log.Error($"The room \"{MainRoom}\" could not be made: back to the menu");
        GlobalSceneManager.Instance.LoadScene(GlobalSceneManager.Menu);
    }
}
