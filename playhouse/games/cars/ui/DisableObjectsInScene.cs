namespace Playhouse.Games.Cars;

/// <summary>Hides things when one scene has opened, until another one has or <see cref="SetActiveObjects"/> shows them.</summary>
public sealed class DisableObjectsInScene : Component
{
    internal string scenesName = "";
    internal SceneObject[] objectsShouldDisable = [];

    protected override void OnEnable() => ListenUntilDisabled(ScenesManager.OnLoadingDone, OnSceneChanged);

    public void OnSceneChanged() => SetActiveObjects(Scenes.Active.Name != scenesName);

    public void SetActiveObjects(bool enable)
    {
        foreach (var thing in objectsShouldDisable)
            thing.Alive()?.Active = enable;
    }
}
