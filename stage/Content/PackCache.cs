namespace Stage;

/// <summary>Packs that were fetched, in the cache folder with a catalogue of their own.</summary>
internal sealed class PackCache
{
    private readonly Catalogue _catalogue;

    public PackCache() => _catalogue = ReadCatalogue();

    private static string Folder => Path.Combine(Folders.Cache, "packs");
    private static string CatalogueFile => Path.Combine(Folder, Catalogue.FileName);

    public CatalogueEntry? Find(string pack) => _catalogue.Find(pack);

    public string PathOf(CatalogueEntry pack) => Path.Combine(Folder, pack.FileName);

    /// <summary>Its file is there, whole and checked.</summary>
    public void Keep(CatalogueEntry pack)
    {
        _catalogue.Add(pack);
        SafeFile.Write(CatalogueFile, _catalogue.ToString());
    }

    /// <summary>False when its file can't be deleted.</summary>
    public bool Remove(string name)
    {
        if (Find(name) is not { } pack)
            return true;
        _catalogue.Remove(name);
        return SafeFile.Write(CatalogueFile, _catalogue.ToString()) && SafeFile.Delete(PathOf(pack));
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
