using System.IO.Compression;

namespace Playhouse.Books;

/// <summary>An archive with files of a book that are loaded together.</summary>
internal sealed class Bundle(string key)
{
    private const string Folder = "assets/files/";

    /// <summary>The archive itself.</summary>
    internal readonly AssetsManager.Resource resource = new(key, AssetsManager.Type.Bundle, $"{key}.bundle", bundle: null);

    /// <summary>Works on any thread, also on several at once.</summary>
    public static byte[] Read(byte[] archive, string filename)
    {
        using var zip = new ZipArchive(new MemoryStream(archive, writable: false));
        var entry = zip.GetEntry(Folder + filename) ?? throw new FileNotFoundException($"There is no {Folder}{filename} in it");
        using var content = entry.Open();
        using var bytes = new MemoryStream();
        content.CopyTo(bytes);
        return bytes.ToArray();
    }
}
