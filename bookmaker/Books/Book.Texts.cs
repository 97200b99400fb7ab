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

    private List<object?> TimesIn(Page page, Story story, string line) =>
        [.. VoiceIn(page, story, line).Words.Select(word => new Table { ["from"] = word.From, ["to"] = word.To })];
}
