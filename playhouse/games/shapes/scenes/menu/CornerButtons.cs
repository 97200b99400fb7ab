using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

internal static class CornerButtons
{
    /// <summary>Home in the menu, pause in the games.</summary>
    public static Button AddCornerButton(this SceneObject form, string name, string drawing, Action tapped) =>
        form.AddRoundButton(name, drawing, GameFrame.CornerPlace).Calls(tapped);
}
