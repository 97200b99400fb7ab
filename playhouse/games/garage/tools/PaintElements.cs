namespace Playhouse.Games.Garage;

/// <summary>Shows the chosen color on all tools that paint in it.</summary>
public sealed class PaintElements : Component
{
    internal ColoringObjects[] objetcs = [];

    private static readonly Color _gray = new(0.7058824f, 0.7058824f, 0.7058824f);

    public void Show(Color color)
    {
        foreach (var (coloringObject, pattern) in objetcs)
        {
            coloringObject.Color = color;
            pattern?.Color = color == Color.White ? _gray : Color.White;
        }
    }
}
