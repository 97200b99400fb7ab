namespace Bookmaker;

// Longer texts, which nobody reads aloud. In the story, " / " begins a new line, and " // " leaves one empty.
public abstract partial class Book
{
    /// <summary>A longer text from the story, in each language of the book.</summary>
    internal (string Language, string Text)[] Passage(Page page, string line) =>
    [
        .. Folder.Stories.Select(story => (story.Language, string.Join(' ', Array.ConvertAll(WordsOf(page, story, line), KeepTogether))
            .Replace("\u00a0// ", "\n\n", StringComparison.Ordinal)
            .Replace("\u00a0/ ", "\n", StringComparison.Ordinal))),
    ];

    /// <summary>A passage as a picture of this width, as high as the longest of all languages.</summary>
    internal InEachLanguage<Shape> SetPassage(Page page, string line, float width, float size, Color color)
    {
        var setter = new PassageSetter(width, size, color);
        var texts = Passage(page, line).Select(passage => (passage.Language, Lines: setter.Set(passage.Text) ?? throw page.Fault(
            $"\"{line}\" in story.{passage.Language}.txt has a word that is too long for its place"))).ToArray();
        var height = texts.Max(text => setter.HeightOf(text.Lines));
        var pictures = texts.ToDictionary(text => text.Language, text =>
            setter.Draw(text.Lines, height) with { Texture = $"{line}-scroll-{text.Language}" });
        return new(pictures[texts[0].Language], pictures);
    }

    /// <summary>A dash stays behind the word that it follows.</summary>
    private static string KeepTogether(string word) => word.Replace(' ', '\u00a0');
}
