using System.Text.RegularExpressions;

namespace Bookmaker;

/// <summary>What a book tells in one language: a line of words for each name.</summary>
internal sealed partial class Story
{
    private readonly Dictionary<string, string[]> _lines = [];
    private readonly List<string> _spoken = [];

    private Story(string file)
    {
        File = file;
        foreach (var (number, line) in System.IO.File.ReadLines(file).Index())
        {
            // As the tools read it.
            if (line.Split('#')[0].Trim() is not { Length: > 0 } text)
                continue;
            if (text.StartsWith("language ", StringComparison.Ordinal))
                Language = text[9..].Trim();
            else if (text.IndexOf('=') is > 0 and var end)
            {
                var name = text[..end].Trim();
                _lines[name] = Words(text[(end + 1)..]);
                Title ??= _lines[name];
                if (!text.EndsWith("| unspoken", StringComparison.Ordinal))
                    _spoken.Add(name);
            }
            else
                throw new BookError($"{file}, line {number + 1}: \"{text}\" is no line of a story: write NAME = what is said");
        }
        if (System.IO.Path.GetFileName(file).Split('.')[1] is var language && Language != language)
            throw new BookError($"{file}: write \"language {language}\" above its first line");
    }

    public string File { get; }

    /// <summary>As in "en".</summary>
    public string Language { get; } = "";

    /// <summary>The words of its first line; null for a story without any.</summary>
    public string[]? Title { get; }

    /// <summary>The names of the lines that are read aloud: all that don't end with "| unspoken".</summary>
    public IReadOnlyList<string> SpokenLines => _spoken;

    /// <summary>The words of a line as they are written, or null.</summary>
    public string[]? Find(string name) => _lines.GetValueOrDefault(name);

    /// <summary>The number of the word at which the story's line "refrain" begins in another one; 0 where it doesn't.</summary>
    public int FindRefrain(string name) =>
        Find("refrain") is { } refrain && Find(name) is { } words ? Math.Max(words.AsSpan().IndexOf(refrain), 0) : 0;

    /// <summary>English first.</summary>
    public static IReadOnlyList<Story> ReadAll(string folder) =>
        Directory.Exists(folder)
            // Wine finds no file by a pattern with ".*" in it, unless it is a simple one.
            ? [.. Directory.GetFiles(folder, "story.*.txt", new EnumerationOptions { MatchType = MatchType.Simple })
                .Select(file => new Story(file))
                .OrderBy(story => story.Language != "en").ThenBy(story => story.Language, StringComparer.Ordinal)]
            : [];

    /// <summary>As the narrator counts them: a dash belongs to the word before it, and how a word is spoken is not written.</summary>
    private static string[] Words(string text)
    {
        var words = new List<string>();
        foreach (var word in Word().Matches(text.Split('|')[0]).Select(match => match.Value))
            if (word.Any(char.IsLetterOrDigit))
                words.Add(word);
            else if (words.Count > 0)
                words[^1] += " " + word;
        return [.. words.Select(word => Spoken().Replace(word, ""))];
    }

    [GeneratedRegex(@"(?:\{[^}]*\}|\S)+")]
    private static partial Regex Word();

    [GeneratedRegex(@"\{.*?\}")]
    private static partial Regex Spoken();
}
