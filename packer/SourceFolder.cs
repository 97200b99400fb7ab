using System.Security.Cryptography;
using System.Text;

namespace Packer;

/// <summary>
/// The files of one pack, its own and those that it borrows. Folders inside are no part of a name, but "voice/en" and "texts/en" mark
/// their files: "hello.en".
/// </summary>
internal sealed class SourceFolder
{
    private static readonly string[] _drawn = [".svg", ".png", ".jpg", ".jpeg", ".webp"];

    /// <summary>Recipes, scores and notes, from which others are made.</summary>
    private static readonly string[] _notPacked = [".fx", ".tune", ".md"];

    public SourceFolder(string path)
    {
        Path = path;
        Files = [.. new DirectoryInfo(path).EnumerateFiles("*", SearchOption.AllDirectories)
            .Where(f => f.Name[0] != '.')
            .OrderBy(f => f.FullName, StringComparer.Ordinal)
            .Concat(Borrowed())];
        foreach (var file in Files)
            Sort(file);
    }

    public string Path { get; }
    public string Name => System.IO.Path.GetFileName(Path);
    public IReadOnlyList<FileInfo> Files { get; }

    public SortedDictionary<string, string> Drawings { get; } = new(StringComparer.Ordinal);

    /// <summary>Drawings to color.</summary>
    public SortedDictionary<string, string> Colorings { get; } = new(StringComparer.Ordinal);
    public SortedDictionary<string, string> Sounds { get; } = new(StringComparer.Ordinal);
    public SortedDictionary<string, string> Others { get; } = new(StringComparer.Ordinal);

    /// <summary>Files that would get a name that is taken already.</summary>
    public List<PackError> Faults { get; } = [];

    /// <summary>A key that all folders which give the same pack share, wherever they lie. Reads every file.</summary>
    public string CacheKey()
    {
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        sum.AppendData(Encoding.UTF8.GetBytes(PackerVersion.Sum));
        foreach (var file in Files)
        {
            sum.AppendData(Encoding.UTF8.GetBytes($"{System.IO.Path.GetRelativePath(Path, file.FullName)}\0"));
            sum.AppendData(SHA256.HashData(File.ReadAllBytes(file.FullName)));
        }
        return $"{Name}-{Convert.ToHexStringLower(sum.GetHashAndReset())}";
    }

    /// <summary>Where in the pack a file lies, as in "race/winter"; "" at its top, as for all that is borrowed.</summary>
    public string FolderOf(string file)
    {
        var inside = System.IO.Path.GetDirectoryName(System.IO.Path.GetRelativePath(Path, file))!;
        return inside.StartsWith("..", StringComparison.Ordinal) ? "" : inside.Replace(System.IO.Path.DirectorySeparatorChar, '/');
    }

    private List<FileInfo> Borrowed()
    {
        var borrowed = new List<FileInfo>();
        foreach (var (number, words) in PackSettings.Lines(Path).Where(line => line.Words[0] == PackSettings.Borrow))
            foreach (var name in words.Skip(1))
                if (FindInContent(name) is { } file)
                    borrowed.Add(file);
                else
                    Faults.Add(new PackError(PackError.BadSetting, System.IO.Path.Combine(Path, PackSettings.FileName),
                        $"There is no drawing and no sound \"{name}\" in the content folder to borrow", number, 1));
        return borrowed;
    }

    private FileInfo? FindInContent(string name)
    {
        var file = System.IO.Path.Combine(System.IO.Path.GetDirectoryName(Path)!, name);
        return _drawn.Append(".opus").Select(extension => new FileInfo(file + extension)).FirstOrDefault(found => found.Exists);
    }

    private void Sort(FileInfo file)
    {
        var extension = file.Extension.ToLowerInvariant();
        if (_notPacked.Contains(extension) || file.Name is PackSettings.FileName or "lines.txt")
            return;

        var kind = ColoringSheet.IsSource(file) ? Colorings : _drawn.Contains(extension) ? Drawings : extension == ".opus" ? Sounds
            : Others;
        var name = System.IO.Path.GetFileNameWithoutExtension(file.Name);
        if (file.Directory is { Name: { Length: 2 } language, Parent.Name: "voice" or "texts" })
            name += "." + language;
        if (!kind.TryAdd(name, file.FullName))
            Faults.Add(new PackError(PackError.BadName, file.FullName, $"\"{name}\" is also the name of {kind[name]}"));
    }
}
