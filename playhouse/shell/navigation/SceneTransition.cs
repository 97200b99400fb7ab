namespace Playhouse.Shell;

/// <summary>Tells vehicles when their scene is about to go, and when some scenes of the boats have come.</summary>
public static class SceneTransition
{
    /// <summary>The keys of the boats' scenes begin with it.</summary>
    public const string BoatsFolder = "Scenes/Boats/";

    private static readonly PerRun<Dictionary<string, SceneEvent>> _events = new(() => []);

    /// <summary>Raised before any tween is killed, and while the old scene still stands.</summary>
    public static IEventSource<Action> OnSceneLoadStart => Event(nameof(OnSceneLoadStart));

    public static IEventSource<Action> OnMainMenuLoadStart => Event(nameof(OnMainMenuLoadStart));

    /// <summary>Raised when the way leads into the boats' garage.</summary>
    public static IEventSource<Action> OnMiniGameLoadStart => Event(nameof(OnMiniGameLoadStart));

    public static IEventSource<Action> OnBoatsLoaded => Event(nameof(OnBoatsLoaded));

    public static IEventSource<Action> OnBoatSelectionLoaded => Event(nameof(OnBoatSelectionLoaded));

    public static void OnSceneLoadBegin(string nameScene)
    {
        Event(nameof(OnSceneLoadStart)).Raise();
        if (nameScene == GlobalSceneManager.Menu)
            Event(nameof(OnMainMenuLoadStart)).Raise();
        else if (nameScene == BoatsFolder + "GarageBoats")
            Event(nameof(OnMiniGameLoadStart)).Raise();
    }

    public static void OnSceneLoadEnd(string sceneToLoad)
    {
        if (sceneToLoad == BoatsFolder + "Boats")
            Event(nameof(OnBoatsLoaded)).Raise();
        else if (sceneToLoad == BoatsFolder + "BoatsSelectionMenu")
            Event(nameof(OnBoatSelectionLoaded)).Raise();
    }

    private static SceneEvent Event(string name) => _events.Value.TryGetValue(name, out var known) ? known : _events.Value[name] = new();
}
