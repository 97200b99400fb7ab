namespace Playhouse.Games.Cars;

/// <summary>
/// Collects garbage after each change of scene, since pictures that nobody refers to any more, such as an old car's paint, give back
/// their memory only then.
/// </summary>
public sealed class ResourcesManager : Component
{
    protected override void OnStart() => ScenesManager.OnLoadingDone += CollectUnused;

    protected override void OnDisable() => ScenesManager.OnLoadingDone -= CollectUnused;

    private static void CollectUnused() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
}
