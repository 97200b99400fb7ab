namespace Stage;

/// <summary>Settings that many components share: one object a run. Changes last until the app ends.</summary>
public abstract class Configuration : Asset
{
    /// <summary>Runs once, when the configuration is first asked for.</summary>
    protected internal virtual void OnLoad() { }

    internal void Load(string path)
    {
        NameAfter(path);
        OnLoad();
    }
}
