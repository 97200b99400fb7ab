namespace Stage;

public static class AlignmentExtensions
{
    /// <summary>In shares of the rectangle from its lower left corner.</summary>
    public static Vector2 Share(this Alignment alignment) => ((int)alignment % 3 / 2f, 1 - (int)alignment / 3 / 2f);
}
