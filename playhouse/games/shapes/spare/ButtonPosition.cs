namespace Playhouse.Games.Shapes;

/// <summary>On very wide displays, gives its button another place and size.</summary>
public sealed class ButtonPosition : Component
{
    private const float VeryWide = 2.15f;

    internal Vector2 rectPositionButton = (215, -150);
    internal Vector2 imageSize = (183, 188);

    protected override void OnStart()
    {
        if (Camera.Main is not { Aspect: >= VeryWide })
            return;
        SceneObject.Rect.AnchoredPosition = rectPositionButton;
        SceneObject.Rect.Size = imageSize;
    }
}
