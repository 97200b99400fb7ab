using System.Globalization;
using System.Text;

namespace Packer;

/// <summary>Kept beside each pack: the packer and the source files that it was made from, and its line in the catalogue.</summary>
internal sealed class Stamp(SourceFolder folder, string packFile)
{
    private readonly string _file = Path.ChangeExtension(packFile, ".stamp");
    private readonly string _sources = Describe(folder);

    /// <summary>The pack's entry, or null when it has to be made anew.</summary>
    public CatalogueEntry? Unchanged()
    {
        if (!File.Exists(_file) || !File.Exists(packFile))
            return null;
        var text = File.ReadAllText(_file);
        var end = text.IndexOf('\n');
        if (end < 0 || !text.AsSpan(end + 1).SequenceEqual(_sources))
            return null;
        try
        {
            var entry = Catalogue.Parse(text[..end]).Find(folder.Name);
            return entry?.Size == new FileInfo(packFile).Length ? entry : null;
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }

    public void Save(CatalogueEntry entry) =>
        WholeFile.Write(_file, Encoding.UTF8.GetBytes($"{entry}\n{_sources}"));

    private static string Describe(SourceFolder folder)
    {
        var text = new StringBuilder();
        text.Append(PackerVersion.Sum).Append('\n');
        foreach (var file in folder.Files)
            text.Append(CultureInfo.InvariantCulture,
                $"{file.Length} {file.LastWriteTimeUtc.Ticks} {Path.GetRelativePath(folder.Path, file.FullName)}\n");
        return text.ToString();
    }
}
