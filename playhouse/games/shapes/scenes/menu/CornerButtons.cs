namespace Playhouse.Games.Shapes;

internal static class CornerButtons
{
    /// <summary>The one button in the corner that all scenes keep free for it.</summary>
    public static Button AddCornerButton(this SceneObject form, string name, string drawing, Action tapped) =>
        form.AddRoundButton(name, drawing, LayoutRect.At(Alignment.TopLeft, (30, -30), (150, 150))).Calls(tapped);
}
