/*
 * Builds a popup with a button for each language code and gives it pairs of a code and the mark
 * that belongs to it. A tap runs Choose, which tells the popup, stores the language in the
 * preferences and then hides the popup.
 */
namespace Playhouse.Shell;

/// <summary>A flag for each language that has texts. It needs the pack "fair".</summary>
internal static class LanguageWindow
{
    private const float Distance = 340;

    /// <summary>
    /// Each read makes a new array and asks for the art again, which is why AddTo reads it once and
    /// keeps it.
    /// </summary>
    public static (string code, Sprite spr)[] Flags => [.. Languages.Codes.Select(static code => (code, Content.Art($"flag-{code}")))];

    /// <param name="windows">A canvas.</param>
    public static LanguagePopup AddTo(SceneObject windows)
    {
        var popup = new LanguagePopup();
        var flags = Flags;
        // Three flags need 3 * 340 + 200 = 1220; two would need 880 and get the least width, 1140.
        var panel = popup.AddPanel(windows, "language-title", (MathF.Max(1140, flags.Length * Distance + 200), 600));
        // Centres the row whatever its length: three flags stand at -340, 0 and 340, two at -170
        // and 170.
        popup.languages = [.. flags.Select((flag, index) =>
            (flag.code, AddLanguage(panel, popup, flag.code, flag.spr, x: (index - (flags.Length - 1) / 2f) * Distance)))];
        panel.AddCloseButton().Clicks(popup.Hide);
        return popup;
    }

    /// <summary>The mark of the one that is chosen.</summary>
    private static SceneObject AddLanguage(SceneObject panel, LanguagePopup popup, string code, Sprite flag, float x)
    {
        var button = panel.Add($"Language-{code}", LayoutRect.At(Alignment.Bottom, (x, 96), (300, 370)), new PointerArea());
        var cloth = button.Add("Flag", LayoutRect.At(Alignment.Top, (0, -24), (226, 235))).Add(new Image { Sprite = flag });
        var mark = button.Add("Mark", LayoutRect.At(Alignment.Top, default, (280, 280)), new Image { Sprite = Content.Art("flag-chosen") });
        var name = button.Add("Name", LayoutRect.At(Alignment.Bottom, default, (300, 70)))
            .Add(new Label { Text = Languages.Text("language-name", code), MaxFontSize = 50, Color = Panels.Ink });
        // The name has the same colour pressed or not, so only the flag darkens under a finger.
        button.Add(new CustomButtonColor
        {
            images = [new() { image = cloth, colorPressed = Color.Parse("#d9d3d6") },
                new() { text = name, colorNormal = Panels.Ink, colorPressed = Panels.Ink }],
            clickSound = Content.Sound("button"),
            audioTarget = popup,
            onClick = new SceneEvent(() => Choose(popup, code)),
        });
        return mark;
    }

    private static void Choose(LanguagePopup popup, string code)
    {
        popup.SelectLanguage(code);
        Core.UserPreferences.Language = code;
        popup.Hide();
    }
}
