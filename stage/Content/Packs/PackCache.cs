namespace Stage;

/// <summary>
/// Packs that were fetched, in the cache folder with a catalogue of their own. Systems clean such folders as they like, so
/// only what is really there counts.
/// </summary>
internal sealed class PackCache
{
    private readonly Catalogue _catalogue = ReadCatalogue();

    /// <param name="isOutdated">Tells of a pack that this version of the game has no use for.</param>
    public PackCache(Func<CatalogueEntry, bool> isOutdated)
    {
        _catalogue.RemoveAll(isOutdated);
        RemoveLeftovers();
    }

    private static string Folder => Path.Combine(Folders.Cache, "packs");
    private static string CatalogueFile => Path.Combine(Folder, Catalogue.FileName);

    public CatalogueEntry? Find(string pack) => _catalogue.Find(pack) is { } entry && entry.IsWholeIn(Folder) ? entry : null;

    public string PathOf(CatalogueEntry pack) => Path.Combine(Folder, pack.FileName);

    /// <summary>Adds a pack whose file is there, whole and checked, to the catalogue. False when the catalogue can't be saved.</summary>
    public Task<bool> Keep(CatalogueEntry pack)
    {
        _catalogue.Add(pack);
        return Save();
    }

    /// <summary>False when its file can't be deleted.</summary>
    public bool Remove(string name)
    {
        if (_catalogue.Find(name) is not { } pack)
            return true;
        // The file first: on a full disk there is no room for the new list before.
        if (!SafeFile.Delete(PathOf(pack)))
            return false;
        _catalogue.Remove(name);
        Save();
        return true;
    }

    /// <summary>Always in the background, so that no earlier list is written over a later one.</summary>
    private Task<bool> Save()
    {
        var (file, list) = (CatalogueFile, _catalogue.ToString());
        return SafeFile.InBackground(() => SafeFile.Write(file, list));
    }

    /// <summary>Downloads that the end of the app cut off, and packs that no list knows any more.</summary>
    private void RemoveLeftovers()
    {
        if (!Directory.Exists(Folder))
            return;
        foreach (var file in Directory.GetFiles(Folder, $"*{PackFormat.Extension}*", new EnumerationOptions()))
            if (_catalogue.Find(Path.GetFileNameWithoutExtension(file))?.FileName != Path.GetFileName(file))
                SafeFile.Delete(file);
    }

    private static Catalogue ReadCatalogue()
    {
        var text = SafeFile.ReadText(CatalogueFile) ?? "";
        try
        {
            return Catalogue.Parse(text);
        }
        catch (InvalidDataException error)
        {
            // What it listed is fetched again.
            SafeFile.SetAside(CatalogueFile, error.Message);
            return new Catalogue();
        }
    }
}
