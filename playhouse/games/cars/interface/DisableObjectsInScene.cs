namespace Playhouse.Games.Cars;

/// <summary>Hides things as soon as one scene has opened, and shows them in every other. Whoever wants them sooner shows them.</summary>
public sealed class DisableObjectsInScene : Component
{
    internal string scenesName = "";
    internal SceneObject[] objectsShouldDisable = [];

    protected override void OnEnable() => ScenesManager.OnLoadingDone += OnSceneChanged;

    protected override void OnDisable() => ScenesManager.OnLoadingDone -= OnSceneChanged;

    public void OnSceneChanged() => SetActiveObjects(Scenes.Active.Name != scenesName);

    public void SetActiveObjects(bool enable)
    {
        foreach (var thing in objectsShouldDisable)
            thing.Alive()?.Active = enable;
    }
}
