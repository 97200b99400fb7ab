namespace Playhouse.Shell;

/// <summary>Page dots with another picture for the current one.</summary>
public sealed class ScrollRectDotsSprite : ScrollDots
{
    internal Sprite spriteActive = null!;
    internal Sprite sprite = null!;

    protected override void Highlight(SceneObject dot, bool isActive) => dot.Get<Image>()!.Sprite = isActive ? spriteActive : sprite;
}
