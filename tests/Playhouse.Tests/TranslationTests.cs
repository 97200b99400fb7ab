/*
 * Compares the text files, recordings and flags in the content folder across languages and fails
 * with a list of what is missing. The languages are the folder names in shared/texts. Files and
 * Listed describe one place each as a set of names, Gaps compares the places of a folder with each
 * other, and AssertNoGaps joins the findings into one message. Missing files and folders count as
 * empty places, so they appear as gaps and don't throw. Sources finds the content folder from
 * wherever the tests run.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Playhouse.Tests;

/// <summary>Reads the sources of all packs, since the app hides a gap: it falls back on English.</summary>
public sealed partial class TranslationTests
{
    /// <summary>
    /// A new folder here is enough to make the tests demand that language everywhere.
    /// </summary>
    private static readonly string[] _languages =
        [.. Directory.GetDirectories(Path.Combine(Sources(), "shared/texts")).Select(folder => Path.GetFileName(folder)!)];

    [Fact]
    public void Every_line_is_written_and_recorded_in_every_language()
    {
        // Lists and recordings are compared as one group, so the check works both ways: a line
        // without an .opus file is a gap, and so is a recording without a line, in whichever
        // language it occurs.
        AssertNoGaps(FoldersCalled("voice").SelectMany(voice => Gaps(voice,
            [.. _languages.Select(language => Listed(voice, $"{language}/lines.txt")),
             .. _languages.Select(language => Files(voice, language, "*.opus"))])));
    }

    [Fact]
    public void Every_list_of_lines_asks_for_the_voice_of_its_folder()
    {
        foreach (var list in Directory.EnumerateFiles(Sources(), "lines.txt", SearchOption.AllDirectories))
        {
            // The folder's name is the language code, so the list in a folder "de" needs the line
            // "language de".
            var heading = $"language {Directory.GetParent(list)!.Name}";
            Assert.True(File.ReadLines(list).Contains(heading), $"{list} lacks \"{heading}\"");
        }
    }

    [Fact]
    public void Every_text_is_in_every_language()
    {
        // Two levels are compared: first which tables each language has, then which names each
        // table holds. A table that one language lacks is thus reported as a file and again for
        // each of its names.
        AssertNoGaps(
            from texts in FoldersCalled("texts")
            let files = _languages.Select(language => Files(texts, language, "*")).ToArray()
            let terms = files.SelectMany(place => place.Names).Distinct()
                .SelectMany(table => Gaps(texts, [.. _languages.Select(language => Listed(texts, $"{language}/{table}.txt"))]))
            from gap in Gaps(texts, files).Concat(terms)
            select gap);
    }

    [Fact]
    public void Every_language_has_its_flags()
    {
        string[] flags =
        [
            "fair/flags/flag-{0}.svg", "shapes/forms/flag-{1}.svg",
            "books/shared/title/flag-{0}.svg", "books/shared/title/flag-{0}-chosen.svg",
        ];
        // {0} is the language code and {1} its English name in small letters: "de" asks for
        // flag-de.svg and flag-german.svg.
        AssertNoGaps(
            from flag in flags
            from language in _languages
            let file = string.Format(flag, language, new CultureInfo(language).EnglishName.ToLowerInvariant())
            where !File.Exists(Path.Combine(Sources(), file))
            select $"There is no content/{file}");
    }

    /// <summary>It offers an app no language that its bundle doesn't name.</summary>
    [Fact]
    public void A_Mac_knows_of_every_language()
    {
        var bundle = File.ReadAllText(Path.Combine(Sources(), "../playhouse/Info.plist"));
        Assert.All(_languages, language => Assert.Contains($"<string>{language}</string>", bundle));
    }

    /// <summary>The titles of islands and books stand beside each other.</summary>
    [Fact]
    public void English_is_American()
    {
        string[] tables = [.. Directory.GetFiles(Sources(), "*.txt", SearchOption.AllDirectories)
            .Where(file => file.EndsWith(".en.txt") || Directory.GetParent(file)!.Name == "en")];

        // Without any table the check below would pass without having read a line.
        Assert.NotEmpty(tables);
        // Only what follows the first "=" is checked, so names may be spelled in any way. A line
        // without "=" is checked whole.
        Assert.All(tables.SelectMany(File.ReadLines), line => Assert.DoesNotMatch(British, line.Split('=', 2)[^1]));
    }

    /// <summary>
    /// Matches regardless of case. The last alternative finds a period or comma after a closing
    /// quotation mark, where American usage puts it before.
    /// </summary>
    [GeneratedRegex("(?i)(colo|favo|harbo|neighbo|hono|humo)ur|centre|metres?\\b|theatre|grey|cosy|pyjama|aeroplane"
        + "|(recogni|organi|reali)se|sledge|spotty|chilli|sailing boat|[”\"][.,]")]
    private static partial Regex British { get; }

    /// <summary>A child who can't read yet hears the word that stands below the book.</summary>
    [Fact]
    public void The_coloring_book_says_its_captions()
    {
        foreach (var language in _languages)
        {
            var captions = Texts(Path.Combine(Sources(), $"coloring_book/texts/{language}/sections.txt"));
            var said = Texts(Path.Combine(Sources(), $"coloring_book/voice/{language}/lines.txt"));
            // A missing file reads as an empty table, which would satisfy the check below; the
            // fixed count rules that out.
            Assert.Equal(5, captions.Count);
            // A caption named "section1" is looked up as "say1" among the spoken lines. The spoken
            // line may say more than the caption but must contain it, and a missing line fails the
            // test through the failed lookup.
            Assert.All(captions, caption =>
                Assert.Contains(caption.Value, said[caption.Key.Replace("section", "say")], StringComparison.OrdinalIgnoreCase));
        }
    }

    private static void AssertNoGaps(IEnumerable<string> gaps)
    {
        // Joins all gaps before asserting, so that one run shows the whole list and not just the
        // first.
        var told = string.Join('\n', gaps);
        Assert.True(told == "", told);
    }

    /// <summary>Each name that one of the places has and another lacks.</summary>
    private static IEnumerable<string> Gaps(string folder, Place[] places) =>
        from place in places
        from name in places.SelectMany(other => other.Names).Except(place.Names)
        select $"{Path.GetRelativePath(Sources(), folder)}/{place.Path} lacks \"{name}\"";

    private static Place Listed(string folder, string file) => new(file, [.. Texts(Path.Combine(folder, file)).Keys]);

    /// <summary>A file's lines of "name = text".</summary>
    private static Dictionary<string, string> Texts(string path) => (File.Exists(path) ? File.ReadAllLines(path) : [])
        .Select(line => line.Split('=', 2, StringSplitOptions.TrimEntries))
        .Where(sides => sides is [[not '#', ..], not ""])
        .ToDictionary(sides => sides[0], sides => sides[1]);

    /// <summary>
    /// A name is the file's name without its extension, so recordings can be compared with the
    /// names in lines.txt.
    /// </summary>
    private static Place Files(string folder, string language, string pattern)
    {
        var path = Path.Combine(folder, language);
        var files = Directory.Exists(path) ? Directory.GetFiles(path, pattern) : [];
        return new($"{language}/{pattern}", [.. files.Select(file => Path.GetFileNameWithoutExtension(file))]);
    }

    /// <summary>All folders of this name but those of books: what these lack fails the build.</summary>
    private static string[] FoldersCalled(string name)
    {
        var books = Path.Combine(Sources(), "books");
        string[] folders = [.. Directory.GetDirectories(Sources(), name,
            SearchOption.AllDirectories).Where(folder => !folder.StartsWith(books))];
        // A misspelled or moved folder would otherwise leave nothing to compare, and the tests
        // would pass.
        Assert.NotEmpty(folders);
        return folders;
    }

    /// <summary>
    /// Climbs from the folder of the test program until it finds the one with Playhouse.slnx; at
    /// the root of the drive there is no parent left and it throws.
    /// </summary>
    internal static string Sources()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Playhouse.slnx")))
            folder = folder.Parent ?? throw new DirectoryNotFoundException("These tests run only inside the repository");
        return Path.Combine(folder.FullName, "content");
    }

    /// <summary>
    /// Path only labels the place in messages. If one place has the names a and b and another only
    /// a, Gaps reports that the second lacks b.
    /// </summary>
    private sealed record Place(string Path, string[] Names);
}
