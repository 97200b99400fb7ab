/*
 * Applies the defaults and then the current language's entry to a label, whenever it is enabled
 * and at each language change between waking and destruction.
 */
namespace Playhouse.Shell;

/// <summary>Gives a label another font, or another size, in some languages.</summary>
public sealed class LocalizeLabelFont : Component
{
    internal Label text = null!;
    internal string? defaultFont;

    /// <summary>0 keeps what the label has.</summary>
    internal int defaultSize;
    internal (string? font, int size, string code)[] langTexts = [];

    protected override void OnWake() => Languages.Changed += Apply;

    protected override void OnEnable() => Apply();

    protected override void OnDestroy() => Languages.Changed -= Apply;

    private void Apply()
    {
        Set(defaultFont, defaultSize);
        // Without an entry for the language, Find gives a tuple of null and 0, which Set skips, so
        // the defaults just applied stay.
        var (font, size, _) = Array.Find(langTexts, entry => entry.code == Languages.Code);
        Set(font, size);
    }

    private void Set(string? font, int size)
    {
        if (font != null)
            text.Font = font;
        if (size != 0)
            text.FontSize = size;
    }
}
