using Playhouse.Books;
using Playhouse.Core;
using Stage;

namespace Director.Books;

/// <summary>A picture book that comes with the program.</summary>
/// <param name="Id">Its number, as in "1".</param>
/// <param name="Name">Of the folder from which it was made, as in "post-for-mole".</param>
public sealed record ShippedBook(string Id, string Name, string Folder)
{
    private const string Ending = "-en";

    public static IReadOnlyList<ShippedBook> All
    {
        get
        {
            var files = Path.Combine(Folders.Shipped, "files");
            return Directory.Exists(files)
                ? [.. Directory.GetDirectories(files, $"*{Ending}").Order().Select(Read).OfType<ShippedBook>()]
                : [];
        }
    }

    private static ShippedBook? Read(string folder) =>
        SafeFile.Read(Path.Combine(folder, "out.datalzf")) is { } file && BOR.Decode(Lzf.Decompress(file)) is Table project
            ? new ShippedBook(Path.GetFileName(folder)[..^Ending.Length], project.Get("uuid", ""), folder)
            : null;
}
