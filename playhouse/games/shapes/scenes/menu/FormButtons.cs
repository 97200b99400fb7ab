namespace Playhouse.Games.Shapes;

/// <summary>The buttons of the game's forms. What they sound like goes through the game's own switch.</summary>
internal static class FormButtons
{
    /// <summary>The one in the corner that all scenes keep free for it.</summary>
    public static Button AddCornerButton(this SceneObject form, string name, string drawing, Action tapped) =>
        form.AddRoundButton(name, drawing, LayoutRect.At(Alignment.TopLeft, (30, -30), (150, 150))).Taps(tapped);

    /// <summary>It sounds, and then does this.</summary>
    public static Button Taps(this Button button, Action action)
    {
        var sound = Content.Sound("button");
        button.Clicked.Add(() => sound.PlayOnce(group: ShapesMix.Voice));
        button.Clicked.Add(action);
        return button;
    }
}
