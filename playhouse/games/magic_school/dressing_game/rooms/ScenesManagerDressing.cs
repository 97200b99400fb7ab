using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>Changes the game's two rooms, of which one stands at a time.</summary>
public sealed class ScenesManagerDressing : SoleComponent<ScenesManagerDressing>
{
    internal SceneReference[] sceneReferences = [];

    /// <summary>The old room is about to go, and <see cref="CurrentSceneName"/> still names it.</summary>
    public SceneEvent LoadSceneStart { get; } = new();

    /// <summary>The new room stands, and all of its objects have started.</summary>
    public SceneEvent LoadSceneComplete { get; } = new();

    /// <summary>Another room is on its way.</summary>
    public bool IsLoading => false;

    public SceneName CurrentSceneName { get; private set; }

    /// <summary>Something has been put on: there is something to photograph.</summary>
    public bool CanShowButtons { get; private set; }

    public bool NotFirstShowButtons { get; private set; }

    protected override void OnWake() => Publish();

    public void LoadScene(SceneName sceneName) => CurrentSceneName = sceneName;

    public SceneReference? GetSceneReference(SceneName sceneName) => Array.Find(sceneReferences, reference => reference.name == sceneName);

    public void SetCanShowButton(bool state) => CanShowButtons = state;

    public void SetNotFirstShowButtons(bool state) => NotFirstShowButtons = state;
}
