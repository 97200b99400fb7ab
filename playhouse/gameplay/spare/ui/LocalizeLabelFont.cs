namespace Playhouse.Gameplay;

/// <summary>Gives a label the font and size that its language needs.</summary>
public sealed class LocalizeLabelFont : Component
{
    /// <summary>The label to change; by default the one on its own object.</summary>
    internal Label? text;

    /// <summary>Empty leaves it as it is.</summary>
    internal string defaultFont = "";

    /// <summary>0 leaves it as it is.</summary>
    internal int defaultSize;
    internal LangText[] langTexts = [];

    protected override void OnEnable()
    {
        ListenUntilDisabled(Languages.Changed, CustomLocalization);
        CustomLocalization();
    }

    public void CustomLocalization()
    {
        Set(defaultFont, defaultSize);
        if (Array.Find(langTexts, static entry => entry.code == Languages.Code) is { } own)
            Set(own.font, own.size);
    }

    private void Set(string font, int size)
    {
        text ??= Get<Label>()!;
        if (font != "")
            text.Font = font;
        if (size != 0)
            text.FontSize = size;
    }
}
