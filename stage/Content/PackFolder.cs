namespace Stage;

/// <summary>Where packs lie, with the catalogue that lists them.</summary>
internal sealed class PackFolder(string path)
{
    public override string ToString() => path;

    public Catalogue ReadCatalogue() => Catalogue.Parse(File.ReadAllText(Path.Combine(path, Catalogue.FileName)));

    public byte[] Read(CatalogueEntry pack) => File.ReadAllBytes(Path.Combine(path, pack.FileName));
}
