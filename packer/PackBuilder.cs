using System.Collections.Concurrent;
using System.Text;

namespace Packer;

/// <summary>Brings the packs of an output folder up to date with the folders of a content folder.</summary>
public static class PackBuilder
{
    /// <summary>The bookmaker's, which makes no packs.</summary>
    private const string Books = "books";

    /// <summary>Tells faults and news a line each; false when a pack could not be made.</summary>
    public static bool Build(string content, string output, BuildCache? cache, Action<string> tell)
    {
        using var turn = FolderLock.Take(output);

        var folders = Directory.GetDirectories(content)
            .Where(folder => Path.GetFileName(folder) is var name && name[0] != '.' && name != Books)
            .Order(StringComparer.Ordinal)
            .ToArray();
        var faults = new ConcurrentBag<string>();
        // One after the other: a pack has all of its pictures in memory while it is made, and keeps every core busy by itself.
        var entries = Array.ConvertAll(folders, folder => BringUpToDate(folder, output, cache, tell, faults));

        foreach (var fault in faults.Distinct().Order(StringComparer.Ordinal))
            tell(fault);
        if (!faults.IsEmpty)
            return false;

        RemoveOthers(output, entries.Select(e => e!.Name).ToHashSet());
        WriteCatalogue(output, entries!);
        return true;
    }

    private static CatalogueEntry? BringUpToDate(
        string path, string output, BuildCache? cache, Action<string> tell, ConcurrentBag<string> faults)
    {
        try
        {
            if (!Catalogue.IsPackName(Path.GetFileName(path)))
                throw new PackError(PackError.BadName, path, "A pack's name has only letters, digits, \"-\" and \"_\"");
            var folder = new SourceFolder(path);
            var file = Path.Combine(output, folder.Name + PackFormat.Extension);
            var stamp = new Stamp(folder, file);
            if (stamp.Unchanged() is { } entry)
                return entry;

            var key = folder.CacheKey();
            if (cache?.Find(key) is not { } pack)
            {
                if (Make(folder, tell, faults) is not { } made)
                    return null;
                pack = made;
                // A file that was saved meanwhile would leave a pack under the key of other sources.
                if (folder.CacheKey() == key)
                    cache?.Add(key, pack);
            }
            WholeFile.Write(file, pack);
            entry = CatalogueEntry.Of(folder.Name, pack);
            stamp.Save(entry);
            return entry;
        }
        catch (Exception e)
        {
            faults.Add(Describe(e, path));
            return null;
        }
    }

    private static byte[]? Make(SourceFolder folder, Action<string> tell, ConcurrentBag<string> faults)
    {
        // The pictures of the pack before: left alone, the collector would let them pile up as long as the machine has room.
        GC.Collect();

        foreach (var fault in folder.Faults)
            faults.Add(fault.ToString());
        var settings = PackSettings.Load(folder);
        var drawings = MakeAll(folder.Drawings, (name, file) => DrawingMaker.Make(name, file, folder.FolderOf(file), settings), faults);
        var colorings = MakeAll(folder.Colorings, (name, file) => ColoringSheet.Make(name, file, folder.FolderOf(file)), faults);
        if (drawings is null || colorings is null || folder.Faults.Count > 0 || !HaveOwnNames(colorings, folder, faults))
            return null;
        var pack = new PackWriter().Write(folder, drawings, colorings);
        var (sounds, others) = (folder.Sounds.Count, folder.Others.Count);
        tell($"{folder.Name}: {drawings.Length + colorings.Length} drawings, {sounds} sounds, {others} other files, " +
            $"{pack.Length / 1024} KB");
        return pack;
    }

    /// <summary>Null when one could not be made.</summary>
    private static T[]? MakeAll<T>(IEnumerable<KeyValuePair<string, string>> files, Func<string, string, T> make,
        ConcurrentBag<string> faults)
        where T : class
    {
        var sources = files.ToArray();
        var made = new T?[sources.Length];
        Parallel.For(0, sources.Length, i =>
        {
            var (name, file) = sources[i];
            try
            {
                made[i] = make(name, file);
            }
            catch (Exception e)
            {
                faults.Add(Describe(e, file));
            }
        });
        return made.Contains(null) ? null : [.. made.OfType<T>()];
    }

    private static bool HaveOwnNames(ColoringSheet[] colorings, SourceFolder folder, ConcurrentBag<string> faults)
    {
        var taken = colorings
            .SelectMany(c => c.Drawings.Select(d => (c.Source, d.Name)))
            .Where(made => folder.Drawings.ContainsKey(made.Name))
            .Select(made => new PackError(PackError.BadName, made.Source,
                $"\"{made.Name}\" is made from this drawing, and is also the name of {folder.Drawings[made.Name]}"))
            .ToArray();
        foreach (var fault in taken)
            faults.Add(fault.ToString());
        return taken.Length == 0;
    }

    private static string Describe(Exception e, string file) =>
        (e as PackError ?? new PackError(PackError.Failed, file, $"{e.GetType().Name}: {e.Message}".ReplaceLineEndings(" "))).ToString();

    private static void RemoveOthers(string output, HashSet<string> names)
    {
        foreach (var file in Directory.GetFiles(output))
            if (Path.GetExtension(file) is PackFormat.Extension or ".stamp" && !names.Contains(Path.GetFileNameWithoutExtension(file)))
                File.Delete(file);
    }

    /// <summary>Left alone when it says the same, so that nothing is copied again.</summary>
    private static void WriteCatalogue(string output, CatalogueEntry[] entries)
    {
        var catalogue = new Catalogue();
        foreach (var entry in entries)
            catalogue.Add(entry);
        var file = Path.Combine(output, Catalogue.FileName);
        if (!File.Exists(file) || File.ReadAllText(file) != catalogue.ToString())
            WholeFile.Write(file, Encoding.UTF8.GetBytes(catalogue.ToString()));
    }
}
