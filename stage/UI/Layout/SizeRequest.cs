namespace Stage;

/// <summary>How much room something wants on one axis.</summary>
/// <param name="Min">Below this it is never squeezed.</param>
/// <param name="Flexible">Its share of room that is left over; 0 takes none.</param>
public readonly record struct SizeRequest(float Min, float Preferred, float Flexible = 0)
{
    /// <summary>Room for both, one over the other.</summary>
    public SizeRequest Or(SizeRequest other) =>
        new(MathF.Max(Min, other.Min), MathF.Max(Preferred, other.Preferred), MathF.Max(Flexible, other.Flexible));
}
