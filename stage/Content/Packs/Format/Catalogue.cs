using System.Globalization;
using System.Text;

namespace Stage;

/// <summary>The list of all packs of a location, with their sizes and sums: a line for each, "name size sum".</summary>
internal sealed class Catalogue
{
    public const string FileName = "catalogue.txt";

    private readonly SortedDictionary<string, CatalogueEntry> _packs = new(StringComparer.Ordinal);

    public CatalogueEntry? Find(string name) => _packs.GetValueOrDefault(name);

    public void Add(CatalogueEntry pack) => _packs[pack.Name] = pack;

    public void Remove(string name) => _packs.Remove(name);

    public void RemoveAll(Func<CatalogueEntry, bool> isUnwanted)
    {
        foreach (var pack in _packs.Values.Where(isUnwanted).ToArray())
            _packs.Remove(pack.Name);
    }

    public override string ToString() => string.Concat(_packs.Values.Select(p => $"{p}\n"));

    public static Catalogue Read(string folder) =>
        Parse(Encoding.UTF8.GetString(FileRetry.Run(() => SharedFile.ReadAllBytes(Path.Combine(folder, FileName)))));

    /// <summary>Fails as a whole on a damaged line: half a catalogue would only look as if games were missing.</summary>
    public static Catalogue Parse(string text)
    {
        var catalogue = new Catalogue();
        var number = 0;
        foreach (var line in text.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            number++;
            if (line.TrimEnd('\r').Split(' ') is not [var name, var size, { Length: 64 } sum]
                || !IsPackName(name)
                || !long.TryParse(size, NumberStyles.None, CultureInfo.InvariantCulture, out var bytes))
                throw new InvalidDataException($"line {number} of {FileName} is damaged");
            catalogue.Add(new CatalogueEntry(name, bytes, sum));
        }
        return catalogue;
    }

    /// <summary>Names become file names, so only letters, digits, "-" and "_" will do.</summary>
    public static bool IsPackName(string name) =>
        name.Length is > 0 and <= 64 && name.All(c => char.IsAsciiLetterOrDigit(c) || c is '-' or '_');
}
