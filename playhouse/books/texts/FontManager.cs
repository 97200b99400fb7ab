namespace Playhouse.Books;

/// <summary>The letters in which books write what isn't a picture.</summary>
public sealed class FontManager : Component
{
    private static readonly PerRun<FontManager?> _instance = new();

    /// <summary>One of <see cref="Fonts"/>.</summary>
    internal string font = "";

    /// <summary>In pixels of a text box.</summary>
    internal int fontSize;

    internal Color32 color;

    /// <summary>The last one that woke; null when there is none.</summary>
    public static FontManager? intstance => _instance.Value.Alive();

    protected override void OnWake() => _instance.Value = this;
}
