namespace Stage;

/// <summary>How much room something wants on one axis.</summary>
/// <param name="Least">Below this it is never squeezed.</param>
/// <param name="Flexible">Its share of room that is left over; 0 takes none.</param>
public readonly record struct SizeWish(float Least, float Preferred, float Flexible = 0)
{
    /// <summary>Room for both, one over the other.</summary>
    public SizeWish Or(SizeWish other) =>
        new(MathF.Max(Least, other.Least), MathF.Max(Preferred, other.Preferred), MathF.Max(Flexible, other.Flexible));
}
