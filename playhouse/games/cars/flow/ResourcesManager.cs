namespace Playhouse.Games.Cars;

/// <summary>
/// After each change of scene has the pictures collected that nobody refers to any more, such as an old car's paint. Only then do
/// they give back their memory.
/// </summary>
public sealed class ResourcesManager : Component
{
    protected override void OnStart() => ScenesManager.OnLoadingDone += CollectUnused;

    protected override void OnDisable() => ScenesManager.OnLoadingDone -= CollectUnused;

    private static void CollectUnused() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
}
