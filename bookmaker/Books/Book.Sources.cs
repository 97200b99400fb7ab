/*
 * Ties a book to its source folder and answers what its pages ask for: words, sounds, voices,
 * languages and the ids of other pages. Direct has to run first, since it sets the folder and the
 * page list that the other methods read. Pages are directed in parallel, so these methods may run
 * at the same time; the sounds they gather in Sounds are written under a lock. A sound is kept as
 * a function, and its bytes are made only when that is called. A request that the sources can't
 * meet throws a fault of the asking page.
 */
using Packer;

namespace Bookmaker;

// What its pages take from its folder.
public abstract partial class Book
{
    private BookFolder? _folder;

    internal BookFolder Folder => _folder ?? throw new InvalidOperationException($"{GetType().Name} has no folder yet");

    internal IReadOnlyList<Page> AllPages { get; private set; } = [];

    /// <summary>In the order of its stories, English first.</summary>
    internal string[] Languages => [.. Folder.Stories.Select(story => story.Language)];

    /// <summary>By the names under which the finished book has them.</summary>
    internal SortedDictionary<string, Func<byte[]>> Sounds { get; } = new(StringComparer.Ordinal);

    internal void Direct(BookFolder folder)
    {
        // Folder and page list are set before any page is directed, because pages reach both while
        // they are directed. Pages makes new objects, so it is read once and AllPages is used from
        // then on.
        _folder = folder;
        AllPages = [.. Pages];
        // All at once, so that one build tells the faults of every page.
        AllPages.AsParallel().ForAll(page => page.DirectFor(this));
        // Reached only if no page failed, since ForAll throws the gathered faults when it ends.
        AllPages.OfType<PopupPage>().AsParallel().ForAll(popup => popup.CheckItCloses());
    }

    /// <summary>
    /// Compares exact types, so a page derived from the wanted one is not found.
    /// </summary>
    internal int IdOf(Page from, Type page) =>
        AllPages.FirstOrDefault(other => other.GetType() == page)?.Id
        ?? throw from.Fault($"{page.Name} is no page of this book: add it to {GetType().Name}.Pages");

    /// <summary>
    /// Looking the page up first makes an unknown one a fault, where a plain filter would quietly
    /// return every id. Of pages 1, 2 and 3, without 2, it gives 1 and 3.
    /// </summary>
    internal int[] IdsWithout(Page from, Type page)
    {
        var left = IdOf(from, page);
        return [.. AllPages.Select(other => other.Id).Where(id => id != left)];
    }

    internal string Language(Page page, string language) =>
        Languages.Contains(language) ? language
            : throw page.Fault($"the book doesn't speak \"{language}\": write story.{language}.txt");

    /// <summary>Gives a cue the words of a line in every language.</summary>
    internal void Words(Cue cue, string line)
    {
        // Each story must have the line, or this throws. The first story's text also serves as the
        // plain "text" beside the locales.
        var texts = Folder.Stories.Select(story => (story.Language, Text: string.Join(' ', WordsOf(cue.Page, story, line)))).ToArray();
        var locales = TableOf(texts.Select(text => (text.Language, (object?)new Table { ["text"] = text.Text })));
        cue.Set("text", texts[0].Text).Set("locales", locales);
    }

    /// <summary>The table that names a sound.</summary>
    internal Table Sound(Page page, string name)
    {
        var file = Folder.FindSound(name) ?? throw page.Fault(
            $"there is no sound {name}.opus: make it in content/books/{Name}/sounds, or mend its name");
        return new Table { ["key"] = Keep(name, () => SoundFile.Read(file)) };
    }

    /// <summary>The table that names a spoken line in every language.</summary>
    /// <param name="isForAction">Actions keep their languages in a table of their own, components beside the key.</param>
    internal Table Voice(Page page, string line, bool isForAction = false, string? language = null)
    {
        // The words are dropped; the call is there for its fault. A line missing in any language
        // is told even when the voice of just one is asked for.
        foreach (var story in Folder.Stories)
            WordsOf(page, story, line);
        var voices = StoriesIn(page, language)
            .Select(story => (story.Language, Key: (object?)new Table
            {
                ["key"] = Keep($"{line}-{story.Language}", VoiceIn(page, story, line).Sound),
            }))
            .ToArray();
        // The first story's key stands at the top in both forms. For "hello" in en and de, an
        // action gets key "hello-en" and locales with en and de; a component gets en, de and
        // default directly beside the key.
        var table = new Table { ["key"] = ((Table)voices[0].Key!)["key"] };
        if (isForAction)
            table["locales"] = TableOf(voices);
        else
            foreach (var (code, key) in voices.Append(("default", voices[0].Key)))
                table[code] = key;
        return table;
    }

    /// <summary>
    /// Never empty: without a language it gives all stories, of which a folder has at least one,
    /// and an unknown language throws. Callers rely on that when they take the first.
    /// </summary>
    private Story[] StoriesIn(Page page, string? language) =>
        [.. Folder.Stories.Where(story => language is null || story.Language == Language(page, language))];

    /// <summary>
    /// A line marked as unspoken is a fault, but one that merely lacks a fitting recording gets
    /// silence, timed by word length: "mole" lasts 0.2 + 4 * 0.05 = 0.4 s.
    /// </summary>
    private Recording VoiceIn(Page page, Story story, string line)
    {
        var words = WordsOf(page, story, line);
        if (!story.SpokenLines.Contains(line))
            throw page.Fault($"{Path.GetFileName(story.File)} says that \"{line}\" is unspoken: take that mark away");
        return Folder.FindVoice(story, line) ?? Recording.InSilence(words);
    }

    /// <summary>
    /// Files the sound under its name in the finished book and returns the key without ".opus". A
    /// key that is used again replaces the function kept before.
    /// </summary>
    private string Keep(string key, Func<byte[]> sound)
    {
        // Pages directed in parallel end up here together, and a SortedDictionary can't take
        // writes from several threads.
        lock (Sounds)
            Sounds[key + ".opus"] = sound;
        return key;
    }

    private static string[] WordsOf(Page page, Story story, string line) =>
        story.Find(line) ?? throw page.Fault($"{Path.GetFileName(story.File)} has no line \"{line}\": write {line} = ...");

    private static Table TableOf(IEnumerable<(string Key, object? Value)> entries)
    {
        var table = new Table();
        foreach (var (key, value) in entries)
            table[key] = value;
        return table;
    }
}
