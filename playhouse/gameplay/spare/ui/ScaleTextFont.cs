namespace Playhouse.Gameplay;

/// <summary>
/// Gives a label another font size and line spacing in languages whose letters look small. It never touches the words: a label
/// writes from right to left by itself.
/// </summary>
public sealed class ScaleTextFont : Component
{
    /// <summary>False leaves it to whoever calls <see cref="ForceScaleFontSize"/>.</summary>
    internal bool isSelfExecute = true;

    /// <summary>The first that fits counts. Without a list, Korean, Hebrew, Arabic and Japanese are written larger.</summary>
    internal List<LanguagesForScale>? languagesForScale;

    /// <summary>The label to change; by default the one on its own object.</summary>
    internal Label? text;

    // The label's own, read once. Not private: the copy of an enlarged label must know them too.
    internal float? startFontSize;
    internal float? startLineSpacing;

    private const int LargestDefaultSize = 300;

    private bool _hasStarted;

    protected override void OnWake() => TakeText();

    protected override void OnEnable()
    {
        ListenUntilDisabled(Languages.Changed, ScaleFontSize);
        // The language may have changed while it was hidden.
        if (_hasStarted)
            ScaleFontSize();
    }

    protected override void OnStart()
    {
        _hasStarted = true;
        ScaleFontSize();
    }

    public void ScaleFontSize()
    {
        if (isSelfExecute)
            ForceScaleFontSize();
    }

    public void ForceScaleFontSize()
    {
        if (TakeText() is not { } label)
            return;
        var entry = languagesForScale!.Find(static entry => entry.languageCode.Contains(Languages.Code));
        label.FontSize = entry?.fontScale ?? startFontSize!.Value;
        label.LineSpacing = entry?.lineSpacing ?? startLineSpacing!.Value;
    }

    private Label? TakeText()
    {
        text ??= Get<Label>();
        if (text.Alive() is not { } label)
            return null;
        startFontSize ??= label.FontSize;
        startLineSpacing ??= label.LineSpacing;
        languagesForScale ??= Defaults(startFontSize.Value, startLineSpacing.Value);
        return label;
    }

    private static List<LanguagesForScale> Defaults(float size, float spacing) =>
    [
        new("ko", FixFontSize(size * 1.35f), spacing),
        new("he", FixFontSize(size * 1.5f), spacing),
        new("ar", FixFontSize(size * 1.5f), spacing),
        new("ja", FixFontSize(size * 1.25f), spacing),
    ];

    private static int FixFontSize(float size) => Math.Min((int)size, LargestDefaultSize);
}
