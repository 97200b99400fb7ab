using Stage;

namespace Director;

/// <summary>The upper left of the picture, which every game keeps for the button that leads back, whatever that is called.</summary>
public static class Corner
{
    private const float Size = 240;

    /// <summary>Half the width of a button beside it, and some room.</summary>
    private const float Reach = 90;

    /// <summary>The middle of the button.</summary>
    public static Vector2 Button => (105, Screen.Height - 105);

    /// <summary>Also the way home that some scenes have beside the button.</summary>
    public static IEnumerable<Vector2> Buttons =>
        Scenes.Find("Home") is { } home && Place.Of(home) is { } beside ? [Button, beside] : [Button];

    public static bool Contains(Vector2 point) =>
        point.Y > Screen.Height - Size && (point.X < Size || Buttons.Any(button => Vector2.Distance(button, point) < Reach));
}
