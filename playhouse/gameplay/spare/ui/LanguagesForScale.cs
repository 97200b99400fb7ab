namespace Playhouse.Gameplay;

/// <summary>How large a text is written in one language.</summary>
public sealed class LanguagesForScale(string language, int fontSize, float lineheight)
{
    /// <summary>May name a region too: "ja-JP" serves "ja".</summary>
    internal string languageCode = language;

    /// <summary>The font size in pixels. Despite the name it is no factor.</summary>
    internal int fontScale = fontSize;
    internal float lineSpacing = lineheight;
}
