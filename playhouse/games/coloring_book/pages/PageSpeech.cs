using Playhouse.Shell;

namespace Playhouse.Games.ColoringBook;

/// <summary>What a page has to say: its name. The menu remembers its key for the scene that opens the page.</summary>
internal static class PageSpeech
{
    public static string KeyOf(PageConfig page) => $"coloring-{page.Name}";

    /// <summary>The recording of its name. All blank sheets are called alike.</summary>
    public static string NameOf(PageConfig? page) => page is ColoringPageConfig ? $"say-{page.Name}" : "say-blank";

    public static SpeechData Of(PageConfig page) => SpeechData.Of(KeyOf(page), (SpeechType.MiniGameName, [NameOf(page)]));
}
