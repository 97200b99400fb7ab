namespace Stage;

public static class AlignmentExtensions
{
    /// <summary>The point in shares of the rectangle, from its lower left corner: <c>(0.5f, 0.5f)</c> is the center.</summary>
    public static Vector2 Share(this Alignment alignment) => ((int)alignment % 3 / 2f, 1 - (int)alignment / 3 / 2f);
}
