namespace Playhouse.Shell;

/// <summary>Gives a text another width in a language with long words. It keeps that width in the next language.</summary>
public sealed class TextLayoutElementResizer : Component
{
    /// <summary>The layout settings to change; by default those on the same object.</summary>
    internal LayoutOverrides? layoutElement;
    internal string languageCode = "de";
    internal float layoutSize = 150;

    protected override void OnWake() => layoutElement ??= Get<LayoutOverrides>();

    protected override void OnEnable()
    {
        Resize();
        ListenUntilDisabled(Languages.Changed, Resize);
    }

    private void Resize()
    {
        if (Languages.Code.Contains(languageCode))
            layoutElement?.PreferredWidth = layoutSize;
    }
}
