namespace Stage;

/// <summary>A scene on its way; completed after its first starts, or soon when there is no such scene.</summary>
public sealed class SceneLoad : AsyncOperation<SceneLoad>
{
    private bool _mayActivate = true;

    internal SceneLoad(string key, SceneEntry? entry)
    {
        Key = key;
        Entry = entry;
    }

    public string Key { get; }

    /// <summary>0 to 1; rests at 0.9 while the new scene is held back.</summary>
    public float Progress => Done ? 1 : 0.9f * (Content?.Progress ?? 0);

    /// <summary>No scene has this key, or its definition threw before anything was loaded; the old one stays.</summary>
    public bool Failed => Content == null;

    /// <summary>The new scene stands, but not whole: one of its packs could not be loaded, or its building failed.</summary>
    public bool IsBroken { get; internal set; }

    /// <summary>Set to false to hold the new scene back until it is set to true, or another scene waits behind it.</summary>
    public bool MayActivate
    {
        get => _mayActivate || Done;
        set => _mayActivate = value;
    }

    /// <summary>The new scene, once it stands.</summary>
    public Scene? Scene { get; internal set; }

    /// <summary>The present scenes stay.</summary>
    internal bool IsAdditive { get; init; }

    /// <summary>The scenes whose place it takes have let go of their drawings.</summary>
    internal bool HasRoom { get; set; }

    internal SceneEntry? Entry { get; }

    internal SceneDefinition? Definition { get; set; }

    internal ContentLoad? Content { get; set; }
}
