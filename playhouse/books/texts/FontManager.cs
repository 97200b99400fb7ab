namespace Playhouse.Books;

/// <summary>The font, size and color of the texts that books don't bring as pictures.</summary>
public sealed class FontManager : Component
{
    private static readonly PerRun<FontManager?> _instance = new();

    /// <summary>The name of one of the app's <see cref="Fonts"/>.</summary>
    internal string font = "";

    /// <summary>The size of letters, in pixels of a text box.</summary>
    internal int fontSize;

    internal Color32 color;

    /// <summary>The last one that woke; null when there is none.</summary>
    public static FontManager? intstance => _instance.Value.Alive();

    protected override void OnWake() => _instance.Value = this;
}
