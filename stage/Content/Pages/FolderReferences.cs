namespace Stage;

/// <summary>The folders that one scene or one load keeps on the graphics card.</summary>
internal sealed class FolderReferences(PageStreamer streamer)
{
    private readonly List<ArtFolder> _folders = [];

    public bool IsThere => _folders.TrueForAll(static folder => folder.IsThere);

    public bool IsDamaged => _folders.Exists(static folder => folder.IsDamaged);

    public void Add(ArtFolder folder)
    {
        if (_folders.Contains(folder))
            return;
        _folders.Add(folder);
        streamer.Hold(folder);
    }

    /// <summary>Lets go of all but the shared drawings, which the next scene most likely needs too.</summary>
    public void MakeRoom()
    {
        for (var i = _folders.Count - 1; i >= 0; i--)
        {
            if (_folders[i].LiesIn(ContentLookup.Shared))
                continue;
            streamer.Release(_folders[i]);
            _folders.RemoveAt(i);
        }
    }

    public void Clear()
    {
        foreach (var folder in _folders)
            streamer.Release(folder);
        _folders.Clear();
    }
}
