namespace Stage;

/// <summary>A scene on its way. Routines and tasks can wait for it.</summary>
public sealed class SceneLoad : Wait
{
    private readonly SceneEvent<SceneLoad> _completed = new();
    private bool _mayActivate = true;

    internal SceneLoad(string key, SceneEntry? entry)
    {
        Key = key;
        Entry = entry;
        Failed = entry == null;
        Done = entry == null;
    }

    public string Key { get; }

    /// <summary>0 to 1; rests at 0.9 while the new scene is held back.</summary>
    public float Progress => Done ? 1 : 0.9f * (Content?.Progress ?? 0);

    public bool Done { get; private set; }

    /// <summary>No scene has this key; the old one stays.</summary>
    public bool Failed { get; }

    /// <summary>Set to false to hold the new scene back until it is set to true.</summary>
    public bool MayActivate
    {
        get => _mayActivate || Done;
        set => _mayActivate = value;
    }

    /// <summary>After the new scene's first starts.</summary>
    public event Action<SceneLoad>? Completed
    {
        add => _completed.Add(value!);
        remove => _completed.Remove(value!);
    }

    internal SceneEntry? Entry { get; }

    internal SceneDefinition? Definition { get; set; }

    internal ContentLoad? Content { get; set; }

    internal override bool IsOverAlready => Done;

    internal override bool IsOver(HostClock clock, double due) => Done;

    internal void Complete()
    {
        Done = true;
        _completed.Raise(this);
    }
}
