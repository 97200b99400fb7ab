namespace Playhouse.Games.Cars;

/// <summary>
/// Collects garbage after each change of scene, since pictures that nobody refers to any more, such as an old car's paint, give back
/// their memory only then. On the way home, the system gets it back too.
/// </summary>
public sealed class ResourcesManager : Component
{
    protected override void OnStart()
    {
        ListenUntilDisabled(ScenesManager.OnLoadingDone, static () => GarbageCollector.RunInBackground());
        ListenUntilDisabled(ScenesManager.OnMainMenuLoaded, GarbageCollector.ReturnMemory);
    }
}
