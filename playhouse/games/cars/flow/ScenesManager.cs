using System.Runtime.CompilerServices;
using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>Tells all parts of a car, and all else that outlives a scene, which of the cars' scenes comes and has come.</summary>
public sealed class ScenesManager : SoleComponent<ScenesManager>
{
    /// <summary>Seconds for which the loading screen stays over a scene that <see cref="SwitchScene"/> has brought.</summary>
    private const float SettlingTime = 1;

    private static readonly PerRun<Dictionary<string, SceneEvent>> _events = new(() => []);

    public static IEventSource<Action> OnMainMenuLoaded => Event();

    /// <summary>A switch by <see cref="SwitchScene"/> begins.</summary>
    public static IEventSource<Action> OnBeginLoadScene => Event();

    /// <summary>The way back to the garage begins.</summary>
    public static IEventSource<Action> OnGarageLoad => Event();

    /// <summary>A switch leads from a race to anything but a garage.</summary>
    public static IEventSource<Action> OnTrackLoad => Event();

    /// <summary>Any scene has loaded. Raised before the event for its kind.</summary>
    public static IEventSource<Action> OnLoadingDone => Event();

    public static IEventSource<Action> OnCarsListLoaded => Event();

    public static IEventSource<Action> OnMapLoaded => Event();

    public static IEventSource<Action> OnGarageLoaded => Event();

    public static IEventSource<Action> OnTrackLoaded => Event();

    public string CurrentSceneName => Scenes.Active.Name;

    public bool IsChristmasScene => CurrentSceneName == ConstantsCars.XmasScene;

    /// <summary>A race is on.</summary>
    public bool IsTrack => CurrentSceneName.StartsWith(ConstantsCars.CityScene, StringComparison.Ordinal);

    protected override void OnWake()
    {
        Publish();
        Clock.TargetRate = 60;
    }

    protected override void OnStart()
    {
        ListenUntilDisabled(GlobalSceneManager.Instance.AnySceneLoadCompleted, ExecuteOnSceneLoadedAction);
        ListenUntilDisabled(GlobalSceneManager.Instance.MainMenuLoadCompleted, CallOnMainMenuLoaded);
    }

    /// <summary>
    /// Leads back from a race, of which the car hears before it begins. While another scene is on its way already, it changes nothing.
    /// </summary>
    public void SwitchScene(string key)
    {
        if (!GlobalSceneManager.Instance.IsLoading)
            GlobalSceneManager.Instance.LoadSceneWithSceneTransition(
                key, onLoadStarted: () => ExecuteOnSceneLoadBegin(key), delayToHideLoadingScreen: SettlingTime);
    }

    /// <summary>Switches to the cars' scene that was registered before this one; the app's first two scenes have none.</summary>
    public void LoadPreviousScene()
    {
        var index = Scenes.Active.Entry.Index;
        if (index >= 2)
            SwitchScene(ConstantsCars.GetScenePathByName(GetSceneNameByBuildIndex(index - 1)));
    }

    public void CallOnMainMenuLoaded() => Raise(nameof(OnMainMenuLoaded));

    public void ExecuteOnSceneLoadBegin(string key)
    {
        Raise(nameof(OnBeginLoadScene));
        if (key.Contains(ConstantsCars.GarageScenePrefix))
            Raise(nameof(OnGarageLoad));
        else if (IsTrack)
            Raise(nameof(OnTrackLoad));
    }

    /// <summary>Tells which kind of scene has loaded, once for each load, whoever began it.</summary>
    public void ExecuteOnSceneLoadedAction()
    {
        var name = CurrentSceneName;
        Raise(nameof(OnLoadingDone));
        if (name.Contains(ConstantsCars.OutDoorScene))
        {
            CarManager.instance?.DestroyCarInMemory();
            Raise(nameof(OnCarsListLoaded));
        }
        else if (name == ConstantsCars.MapScene)
        {
            Raise(nameof(OnMapLoaded));
        }
        else if (name.Contains(ConstantsCars.GarageScenePrefix))
        {
            Raise(nameof(OnGarageLoaded));
        }
        else if (IsTrack)
        {
            Raise(nameof(OnTrackLoaded));
        }
    }

    private static string GetSceneNameByBuildIndex(int index) => GetSceneNameFromScenePath(Scenes.Registered[index].Path);

    private static string GetSceneNameFromScenePath(string path) => Path.GetFileNameWithoutExtension(path);

    private static void Raise(string name) => Event(name).Raise();

    private static SceneEvent Event([CallerMemberName] string name = "") =>
        _events.Value.TryGetValue(name, out var known) ? known : _events.Value[name] = new();
}
