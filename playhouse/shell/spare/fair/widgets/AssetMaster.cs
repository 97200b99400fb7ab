namespace Playhouse.Shell;

/// <summary>Lets go of drawings as the next scene begins to load, for those who have listed their loads here.</summary>
public sealed class AssetMaster : Component
{
    private static readonly PerRun<List<ContentLoad>> _handleTextures = new(static () => []);
    private static readonly PerRun<List<ContentLoad>> _handleSprites = new(static () => []);

    /// <summary>Loads of single pictures.</summary>
    public static List<ContentLoad> HandleTextures => _handleTextures.Value;

    /// <summary>Loads of whole folders.</summary>
    public static List<ContentLoad> HandleSprites => _handleSprites.Value;

    protected override void OnEnable() => ListenUntilDisabled(GlobalSceneManager.Instance?.AnySceneLoadStarted, ReleaseAll);

    private static void ReleaseAll()
    {
        Release(HandleTextures);
        Release(HandleSprites);
    }

    private static void Release(List<ContentLoad> handles)
    {
        foreach (var handle in handles)
        {
            Log.Info($"{handle}");
            handle.Release();
        }
        handles.Clear();
    }
}
