namespace Playhouse.Games.Cars;

/// <summary>
/// Collects garbage after each change of scene, since pictures that nobody refers to any more, such as an old car's paint, give back
/// their memory only then. On the way home, the system gets it back too.
/// </summary>
public sealed class ResourcesManager : Component
{
    protected override void OnStart()
    {
        ListenUntilDisabled(ScenesManager.OnLoadingDone, CollectUnused);
        ListenUntilDisabled(ScenesManager.OnMainMenuLoaded, ReturnMemory);
    }

    private static void CollectUnused() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);

    // It takes some frames, which the loading screen hides.
    private static void ReturnMemory() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
}
