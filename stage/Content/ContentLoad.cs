namespace Stage;

/// <summary>Packs and the drawings of their folders on their way, then in use until they are released.</summary>
public sealed class ContentLoad : AsyncOperation<ContentLoad>
{
    private readonly ContentLoader _loader;
    private readonly string[] _names;
    private PackSlot[] _packs;
    private bool _hasFolders;

    /// <param name="names">The packs, folders and single things whose drawings it brings to the graphics card.</param>
    internal ContentLoad(ContentLoader loader, PackSlot[] packs, string[] names)
    {
        _loader = loader;
        _packs = packs;
        _names = names;
        Folders = new FolderReferences(loader.Pages);
        foreach (var pack in packs)
            pack.Users++;
    }

    /// <summary>The share of its packs that are there, 0 to 1. The drawings count as one more.</summary>
    public float Progress => Done || IsReady ? 1 : _packs.Count(p => p.IsDone) / (_packs.Length + 1f);

    /// <summary>
    /// Whether a pack could not be loaded, or lacks what was asked for; the log tells why, and the next request tries again.
    /// </summary>
    public bool Failed { get; private set; }

    /// <summary>False once it was released.</summary>
    public bool Valid { get; private set; } = true;

    internal FolderReferences Folders { get; }

    internal SceneObject? Owner { get; private set; }

    internal override bool CanEndAtOnce => true;

    internal bool IsReady => HasPacks && (_hasFolders || _names.Length == 0) && Folders.IsThere;

    /// <summary>A pack is missing, or a page of it is damaged; known once it is ready.</summary>
    internal bool IsBroken => Array.Exists(_packs, static p => p.Pack == null) || Folders.IsDamaged;

    private bool HasPacks => Array.TrueForAll(_packs, static p => p.IsDone);

    /// <summary>It is released by itself when this object is destroyed, so at the latest with the object's scene.</summary>
    public ContentLoad BoundTo(SceneObject owner)
    {
        if (Owner == null)
            _loader.Bound.Add(this);
        Owner = owner;
        return this;
    }

    /// <summary>Lets go of the packs and folders. What nobody else holds leaves the graphics card after this frame.</summary>
    public void Release()
    {
        if (!Valid)
            return;
        Valid = false;
        Folders.Clear();
        foreach (var pack in _packs)
            pack.Users--;
        _packs = [];
        _loader.HasUnused = true;
    }

    public override string ToString() => string.Join(", ", _names);

    /// <summary>Holds the folders that its names mean, once its packs are there to tell them.</summary>
    internal void HoldFolders()
    {
        if (_hasFolders || !Valid || !HasPacks)
            return;
        _hasFolders = true;
        foreach (var folder in _names.SelectMany(_loader.Names.FoldersOf))
            Folders.Add(folder);
    }

    internal override bool IsOver(HostClock clock, double due) => Done || !Valid;

    internal override void Complete()
    {
        Failed = IsBroken || !_loader.Names.HaveAll(_names);
        base.Complete();
    }
}
