using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>Changes the school's rooms behind its curtain. The first hall waits behind the app's loading screen.</summary>
public sealed class MSScenesManager : RoomsManager<MSScenesManager, SceneName>
{
    /// <summary>Seconds for which the app's loading screen stays over the first hall.</summary>
    internal const float FirstHold = 1;

    internal SceneReference[] _sceneReferences = [];

    /// <summary>The first hall's drawings come while the loading screen rests.</summary>
    private ContentLoad? _firstArt;

    /// <summary>The old room is about to go, and <see cref="RoomsManager{TManager, TRoom}.CurrentSceneName"/> still names it.</summary>
    public SceneEvent LoadSceneStarted { get; } = new();

    /// <summary>The new room stands, and all of its objects have started.</summary>
    public SceneEvent LoadSceneCompleted { get; } = new();

    /// <summary>Somebody asks for another room, and will get it.</summary>
    public SceneEvent LoadSceneButtonPressed { get; } = new();

    protected override SceneName MainRoom => SceneName.Menu;

    public SceneReference? GetSceneReference(SceneName sceneName) => Array.Find(_sceneReferences, reference => reference.name == sceneName);

    protected override Template? FindTemplate(SceneName room) => GetSceneReference(room)?.asset;

    protected override Wait? Cover(SceneName next)
    {
        LoadSceneButtonPressed.Raise();
        if (CurrentSceneName != SceneName.Splash)
            return StartCoroutine(CloseCurtain());
        if (next != SceneName.Menu)
            return null;
        Signals.Get<ToggleLoadingScreenSignal>().Dispatch(true);
        _firstArt = Content.Load(FindTemplate(next)!.ArtFolders).BoundTo(SceneObject);
        return Wait.RealSeconds(FirstHold);
    }

    protected override void OnLeave() => LoadSceneStarted.Raise();

    protected override void OnEnter()
    {
        _firstArt?.Release();
        _firstArt = null;
        LoadSceneCompleted.Raise();
        Signals.Get<ToggleLoadingScreenSignal>().Dispatch(false);
        if (PreviousSceneName != SceneName.Splash)
            LoadingScreen.instance?.Hide();
    }

    private static IEnumerator<Wait> CloseCurtain()
    {
        LoadingScreen.instance?.Show();
        yield return Wait.RealSeconds(LoadingScreen.instance?.EffectDuration ?? 0);
        // The curtain's last step comes after the wait is over.
        yield return Wait.NextFrame;
    }
}
