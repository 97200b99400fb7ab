using System.Text.RegularExpressions;

namespace Playhouse.Tests;

/// <summary>Follows the links of all pages, and looks for the folders that their tables tell of.</summary>
public sealed partial class PageTests
{
    [Fact]
    public void Every_page_leads_to_what_is_there()
    {
        var root = Path.GetFullPath(Path.Combine(TranslationTests.Sources(), ".."));
        var faults =
            from page in Directory.EnumerateFiles(root, "*.md", SearchOption.AllDirectories)
            let name = Path.GetRelativePath(root, page)
            where !Made().IsMatch(name)
            let text = ReadWithoutSamples(page)
            from place in Links().Matches(text).Concat(ListedFolders().Matches(text)).Select(match => match.Value)
            where !IsThere(page, place)
            select $"{name} names {place}, which isn't there";

        Assert.Empty(faults);
    }

    private static bool IsThere(string page, string place)
    {
        var (path, heading) = place.Split('#') is [var file, var anchor] ? (file, anchor) : (place, "");
        var target = path == "" ? page : Path.Combine(Path.GetDirectoryName(page)!, path);
        return Path.Exists(target)
            && (heading == "" || Headings().Matches(ReadWithoutSamples(target)).Any(line => Anchor(line) == heading));
    }

    private static string Anchor(Match heading) => Punctuation().Replace(heading.Value.ToLowerInvariant(), "").Replace(' ', '-');

    private static string ReadWithoutSamples(string page) => Samples().Replace(File.ReadAllText(page), "");

    [GeneratedRegex(@"(^|[\\/])(bin|obj|artifacts)[\\/]")]
    private static partial Regex Made();

    [GeneratedRegex("^ *```.*?^ *```", RegexOptions.Multiline | RegexOptions.Singleline)]
    private static partial Regex Samples();

    [GeneratedRegex(@"(?<=\]\()(?!https?:)[^)\s]+")]
    private static partial Regex Links();

    /// <summary>In the first column.</summary>
    [GeneratedRegex(@"(?<=^\| [^|–]*`)[\w/]+/(?=`)", RegexOptions.Multiline)]
    private static partial Regex ListedFolders();

    [GeneratedRegex("(?<=^#+ ).+", RegexOptions.Multiline)]
    private static partial Regex Headings();

    [GeneratedRegex(@"[^\w\- ]")]
    private static partial Regex Punctuation();
}
