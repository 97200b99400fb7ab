namespace Playhouse.Shell;

/// <summary>Page dots with another color for the current one.</summary>
public sealed class ScrollRectDots : ScrollDots
{
    internal Color colorActive = Color.White;
    internal Color color = new(0.7f, 0.7f, 0.7f, 0.7f);

    protected override void Highlight(SceneObject dot, bool isActive) =>
        dot.Get<UiElement>()!.Color = isActive ? colorActive : color;
}
