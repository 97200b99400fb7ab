namespace Stage;

/// <summary>Lies over everything, for what developers want to see while the game runs.</summary>
public static class DeveloperOverlay
{
    private static readonly PerRun<SceneObject> _canvas = new(static () =>
        Scenes.Permanent.Root.Add("Developer overlay", new Canvas { SortingLayerId = short.MaxValue, Order = int.MaxValue }));

    /// <summary>A text that fingers go through. It stays until it is destroyed.</summary>
    /// <param name="place">Of its upper left corner, in pixels to the right and down from that of the screen.</param>
    public static Label AddLabel(Vector2 place, float fontSize, Color color)
    {
        var label = new Label { FontSize = fontSize, Color = color, Alignment = Alignment.TopLeft, TakesPointers = false };
        _canvas.Value.Add("Label", LayoutRect.At(Alignment.TopLeft, (place.X, -place.Y)), label);
        return label;
    }
}
