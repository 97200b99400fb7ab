namespace Stage;

/// <summary>Something that scenes show or play and that many can share: a picture, a sound, a font, a configuration.</summary>
public abstract class Asset : IDestroyable
{
    private string _name = "";

    /// <summary>Its resource name, without folder and extension.</summary>
    public string Name { get => _name; init => _name = value; }

    /// <summary>Never 0, never used again in this process.</summary>
    public int StableId { get; } = StableIds.Next();

    /// <summary>True once its data was released for good.</summary>
    public bool IsGone { get; private set; }

    public override string ToString() => $"{GetType().Name} \"{Name}\"";

    /// <summary>Names it after the last part of a path, unless it has a name.</summary>
    private protected void NameAfter(string path)
    {
        if (_name == "")
            _name = path[(path.LastIndexOf('/') + 1)..];
    }

    /// <summary>Gives its data back. Whoever still shows it gets the stand-in.</summary>
    internal void Release()
    {
        if (IsGone)
            return;
        IsGone = true;
        OnRelease();
    }

    protected virtual void OnRelease() { }
}
