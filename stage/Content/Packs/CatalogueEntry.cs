namespace Stage;

/// <summary>A pack's name, its size in bytes and the SHA-256 sum of its file, in lower-case hexadecimal digits.</summary>
internal sealed record CatalogueEntry(string Name, long Size, string Sum)
{
    public string FileName => Name + PackFormat.Extension;
}
