using System.IO.Compression;

namespace Playhouse.Books;

/// <summary>An archive with files of a book that are loaded together.</summary>
internal sealed class Bundle(string key)
{
    private const string Folder = "assets/files/";

    /// <summary>The archive itself.</summary>
    internal readonly AssetsManager.Resource resource = new(key, AssetsManager.Type.Bundle, $"{key}.bundle", bundle: null);

    /// <summary>Begins to read one of its files, once the archive is loaded.</summary>
    public AssetRequest Ask(string filename, Func<byte[], object?> decode)
    {
        var archive = resource.asset as byte[];
        return new AssetRequest($"{filename} of {resource.filename}", () => Read(archive, filename), decode);
    }

    private static byte[] Read(byte[]? archive, string filename)
    {
        if (archive == null)
            throw new FileNotFoundException("the archive is missing");
        using var zip = new ZipArchive(new MemoryStream(archive, writable: false));
        var entry = zip.GetEntry(Folder + filename) ?? throw new FileNotFoundException($"it has no {Folder}{filename}");
        // All of them, since a page may want every one at once.
        var size = zip.Entries.Sum(static file => file.Length);
        if (size > AssetRequest.MaxBytes)
            throw new InvalidDataException($"its files have {size >> 20} MB, where {AssetRequest.MaxBytes >> 20} MB are the most");
        // What the archive tells of their sizes need not be true, and what goes beyond is never unpacked.
        var file = new byte[entry.Length];
        using var content = entry.Open();
        content.ReadExactly(file);
        return file;
    }
}
