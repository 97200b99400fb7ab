using Stage;

namespace Director;

/// <summary>The upper left of the picture, which every game keeps for the button that leads back, whatever that is called.</summary>
public static class Corner
{
    private const float Size = 240;

    /// <summary>The middle of the button.</summary>
    public static Vector2 Button => (105, Screen.Height - 105);

    public static bool Contains(Vector2 point) => point.X < Size && point.Y > Screen.Height - Size;
}
