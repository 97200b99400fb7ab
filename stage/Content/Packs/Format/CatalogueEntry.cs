using System.Security.Cryptography;

namespace Stage;

/// <summary>A pack's name, its size in bytes and the SHA-256 sum of its file, in lower-case hexadecimal digits.</summary>
internal sealed record CatalogueEntry(string Name, long Size, string Checksum)
{
    public string FileName => Name + PackFormat.Extension;

    public static CatalogueEntry Of(string name, ReadOnlySpan<byte> pack) =>
        new(name, pack.Length, Convert.ToHexStringLower(SHA256.HashData(pack)));

    /// <summary>True for exactly the file that it was made of.</summary>
    public bool Fits(Stream file) => file.Length == Size && Convert.ToHexStringLower(SHA256.HashData(file)) == Checksum;

    /// <summary>False when the file is missing or was cut short. Links are trusted, as they have a length of their own.</summary>
    public bool IsWholeIn(string folder) =>
        new FileInfo(Path.Combine(folder, FileName)) is { Exists: true } file && (file.Length == Size || file.LinkTarget != null);

    /// <summary>Its line in the catalogue.</summary>
    public override string ToString() => $"{Name} {Size} {Checksum}";
}
