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

    /// <summary>Its line in the catalogue.</summary>
    public override string ToString() => $"{Name} {Size} {Checksum}";
}
