namespace Stage;

/// <summary>A point of a <see cref="Curve"/> with its slopes; <c>(0.5f, 1)</c> is one that lies flat.</summary>
/// <param name="In">The slope with which the curve arrives; an infinite one makes it wait and jump.</param>
/// <param name="Out">The slope with which it leaves; an infinite one makes it stay until the next key.</param>
public readonly record struct CurveKey(float Time, float Value, float In = 0, float Out = 0)
{
    public static implicit operator CurveKey((float Time, float Value) point) => new(point.Time, point.Value);
}
