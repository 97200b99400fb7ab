using System.Globalization;

namespace Bookmaker;

// The texts that light up while they are read.
public abstract partial class Book
{
    /// <summary>A line as a picture in every language, or in one alone.</summary>
    internal InEachLanguage<SetText> Set(Page page, string line, TextBox box, string? language = null)
    {
        if (page.IsPrinted)
            box = box with { Sharpness = SpreadWriter.TextSharpness };
        var typesetter = new Typesetter();
        var stories = StoriesIn(page, language);
        var texts = stories.ToDictionary(story => story.Language, story =>
        {
            var text = typesetter.Set(WordsOf(page, story, line), box, story.FindRefrain(line))
                ?? throw page.Fault($"\"{line}\" in {Path.GetFileName(story.File)} is too long for its place: make it shorter");
            return text with { Shape = text.Shape with { Texture = $"{line}-text-{story.Language}" } };
        });
        return new(texts[stories[0].Language], language is null ? texts : new Dictionary<string, SetText>());
    }

    /// <summary>When each word of a line is spoken.</summary>
    internal Table Times(Page page, string line, string? language = null)
    {
        var times = StoriesIn(page, language).Select(story => (story.Language, (object?)TimesIn(page, story, line))).ToArray();
        return new Table { ["timings"] = TableOf(times.Append(("default", times[0].Item2))) };
    }

    private List<object?> TimesIn(Page page, Story story, string line)
    {
        var file = Path.ChangeExtension(Folder.FindVoice(line, story.Language), ".times")!;
        if (!File.Exists(file))
            throw page.Fault($"voice/{story.Language}/{line}.times is missing, which tells when each word is spoken: run tools/narrate");
        var spoken = File.ReadLines(file).Where(time => time.Length > 0).Select(time => time.Split(' ', 3)).ToArray();
        var written = WordsOf(page, story, line);
        for (var i = 0; i < Math.Max(spoken.Length, written.Length); i++)
            if (i >= spoken.Length || i >= written.Length || spoken[i] is not [_, _, var word] || word != written[i])
                throw page.Fault(
                    $"word {i + 1} is \"{written.ElementAtOrDefault(i)}\" in the story, but \"{spoken.ElementAtOrDefault(i)?[^1]}\" in " +
                    $"voice/{story.Language}/{line}.times: run tools/narrate, which speaks what has changed");
        return [.. spoken.Select(time => new Table { ["from"] = Seconds(time[0]), ["to"] = Seconds(time[1]) })];

        float Seconds(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out var seconds) ? seconds
            : throw page.Fault($"\"{text}\" in voice/{story.Language}/{line}.times is no number of seconds");
    }
}
