namespace Playhouse.Core;

/// <summary>
/// Changes scenes behind a scene of its own, "TransitionScene". The next one stands still at 90 % until a listener lets it in.
/// </summary>
public sealed class SceneTransition : SceneSingleton<SceneTransition>
{
    private const float Held = 0.9f;

    private SceneLoad? _operation;
    private Coroutine? _sceneLoadRoutine;
    private string _lastLoadedSceneName = "";

    public SceneEvent SceneLoadStart { get; } = new();

    /// <summary>Raised in every frame of a load, with its progress from 0 to 1.</summary>
    public SceneEvent<float> SceneLoadProgress { get; } = new();

    /// <summary>Raised when everything is loaded, and waits for <see cref="AllowSceneActivation"/>.</summary>
    public SceneEvent SceneLoadDone90 { get; } = new();

    public SceneEvent SceneLoadDone100 { get; } = new();

    protected override void OnAwakened() => _lastLoadedSceneName = Scenes.Active.Name;

    /// <summary>An unknown name is logged and changes nothing.</summary>
    /// <param name="delayTime">In seconds of game time.</param>
    public void LoadScene(string sceneName, float delayTime) => LoadScene(GetSceneBuildIndexFromName(sceneName), delayTime);

    /// <summary>The one before the active scene in the app's list. The first of the list is never the previous one.</summary>
    public void LoadPreviousScene()
    {
        if (Scenes.Active.Entry.Index > 1)
            LoadScene(Scenes.Active.Entry.Index - 1, 0);
    }

    public void AllowSceneActivation()
    {
        if (_operation != null)
            _operation.MayActivate = true;
    }

    /// <summary>-1, and a line in the log, when there is none.</summary>
    public int GetSceneBuildIndexFromName(string sceneName)
    {
        foreach (var entry in Scenes.Registered)
            if (entry.Name == sceneName)
                return entry.Index;
        Log.Error($"Scene with name: {sceneName} not found in the scene list");
        return -1;
    }

    public string GetSceneNameFromBuildIndex(int index) => Path.GetFileNameWithoutExtension(Scenes.Registered[index].Path);

    public void SceneLoadStarted(string sceneName) => SceneLoadStart.Raise();

    public void SceneLoadComplete(string sceneName)
    {
        SceneLoadDone100.Raise();
        _operation = null;
        _sceneLoadRoutine = null;
    }

    private void LoadScene(int index, float delayTime)
    {
        if (_sceneLoadRoutine is { IsRunning: true })
            Log.Warn("Scene load already in progress. Will not load.");
        else if (index >= 0 && GetSceneBuildIndexFromName(ConstantScenes.TransitionScene) is >= 0 and var between)
            _sceneLoadRoutine = StartCoroutine(Load(Scenes.Registered[index], Scenes.Registered[between], delayTime));
    }

    private IEnumerator<Wait> Load(SceneEntry next, SceneEntry between, float delayTime)
    {
        yield return Wait.Seconds(delayTime);
        if (Find(between.Name) == null)
            yield return Scenes.Load(between.Key);
        SceneLoadStarted(next.Name);

        var transition = Find(between.Name);
        if (Find(_lastLoadedSceneName) is { } last && last != transition)
            yield return Scenes.Unload(last);
        // Nobody plays now: a good moment to clear up what the old scene left.
        GarbageCollector.RunInBackground();

        var operation = _operation = Scenes.LoadAdditive(next.Key);
        operation.MayActivate = false;
        operation.Completed += load => Scenes.Active = load.Scene!;
        _lastLoadedSceneName = next.Name;
        for (var isHeld = false; !operation.Done;)
        {
            SceneLoadProgress.Raise(operation.Progress);
            if (!isHeld && operation.Progress >= Held)
            {
                isHeld = true;
                SceneLoadDone90.Raise();
            }
            // Another load took the place of the scene between, and with it of whoever lets the next one in.
            if (transition is not { Root.IsGone: false })
                AllowSceneActivation();
            yield return Wait.NextFrame;
        }

        SceneLoadComplete(next.Name);
        foreach (var other in Scenes.Present)
            if (other != operation.Scene)
                Scenes.Unload(other);
    }

    private static Scene? Find(string name) => Scenes.Present.FirstOrDefault(s => s.Name == name);
}
