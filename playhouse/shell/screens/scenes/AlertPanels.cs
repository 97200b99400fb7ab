namespace Playhouse.Shell;

/// <summary>
/// Fills panels with one sentence beside a picture, and a button or two, which do nothing yet: for the shell's alerts, and for games that
/// have windows of their own.
/// </summary>
internal static class AlertPanels
{
    public static Vector2 NoticeSize => (1160, 660);
    public static Vector2 ExitSize => (1160, 710);

    /// <param name="panel">1160 px wide.</param>
    /// <param name="text">A term.</param>
    /// <param name="drawing">A drawing of the pack "shared": a game may have a snail of its own.</param>
    /// <param name="motion">How the drawing moves; by default it breathes.</param>
    public static Label AddAlert(this SceneObject panel, string text, string drawing, MachineState? motion = null)
    {
        panel.AddPicture(drawing, LayoutRect.At(Alignment.TopLeft, (120, -116), (320, 280)), motion);
        var label = panel.AddText(text, LayoutRect.At(Alignment.TopRight, (-115, -136), (570, 240)));
        label.MaxFontSize = 42;
        return label;
    }

    /// <summary>Adds an alert that one can only agree to, by the button that it returns.</summary>
    /// <param name="topic">Its text is the term with "-text" behind this.</param>
    /// <inheritdoc cref="AddAlert"/>
    public static Button AddNotice(this SceneObject panel, string topic, string drawing)
    {
        panel.AddAlert($"{topic}-text", drawing);
        return panel.AddMainButton("Okay", "alert-okay", LayoutRect.At(Alignment.Bottom, (0, 112), (460, 130)));
    }

    /// <summary>Adds the question whether to leave. Children see it too: what they will tap keeps them in the game.</summary>
    public static (Button Quit, Button Stay) AddExit(this SceneObject panel)
    {
        panel.AddAlert("exit-text", "waving-teddy", Waving());
        var quit = panel.AddButton("Quit", "exit-quit", LayoutRect.At(Alignment.Bottom, (-350, 140), (230, 120)));
        var stay = panel.AddMainButton("Stay", "exit-stay", LayoutRect.At(Alignment.Bottom, (135, 112), (660, 176)));
        stay.AddIcon("icon-play");
        return (quit, stay);
    }

    /// <summary>Adds an icon before the text of a large main button.</summary>
    public static void AddIcon(this Button button, string drawing)
    {
        var face = button.SceneObject.Child("face")!;
        face.Child("Text")!.Rect.LowerOffset += (118, 0);
        face.Child("Text")!.Rect.UpperOffset -= (16, 0);
        face.Add("Icon", LayoutRect.At(Alignment.Left, (52, -2)), new Image { Sprite = Content.Art(drawing) });
    }

    /// <summary>Adds a drawing that moves.</summary>
    /// <param name="panel">A panel, or anything else on a canvas.</param>
    /// <param name="drawing">A drawing of the pack "shared", or of the pack that stands before its "/".</param>
    /// <param name="place">The place in the panel.</param>
    /// <param name="motion">How the drawing moves; by default it breathes.</param>
    public static void AddPicture(this SceneObject panel, string drawing, LayoutRect place, MachineState? motion = null)
    {
        var picture = Content.Figure(drawing.Contains('/') ? drawing : $"shared/{drawing}");
        picture.Add(new Animator(AnimatorMachine.Reactions(motion ?? "idle")));
        panel.Add("Picture", place, new FigureFrame { Figure = picture });
    }

    private static MachineState Waving() => new("wave", new Clip("wave", 2.4f,
        Clip.Turn("paw", (0, 0), (0.25f, 14), (0.5f, -4), (0.75f, 14), (1, -4), (1.25f, 12), (1.6f, 0)),
        Clip.Turn("head", (0, 0), (0.5f, 4), (1.3f, 4), (2, 0)))
    { Loops = true });
}
