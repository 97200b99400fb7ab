namespace Stage;

/// <summary>Where packs lie, with the catalogue that lists them.</summary>
internal sealed class PackFolder(string path)
{
    public override string ToString() => path;

    /// <summary>An empty one when the folder has none.</summary>
    public Catalogue ReadCatalogue()
    {
        var file = Path.Combine(path, Catalogue.FileName);
        return File.Exists(file) ? Catalogue.Parse(File.ReadAllText(file)) : new Catalogue();
    }

    public byte[] Read(CatalogueEntry pack) => File.ReadAllBytes(Path.Combine(path, pack.FileName));
}
