namespace Stage;

/// <summary>Emits particles upwards out of an opening, like the water of a fountain.</summary>
public sealed class ConeShape : EmissionShape
{
    /// <summary>The angle between its sides, in degrees.</summary>
    public float Opening { get; set; } = 40;

    /// <summary>The width of the mouth; what comes from its side also leaves to that side.</summary>
    public float Width { get; set; }

    private protected override bool Pick(out Vector3 place, out Vector3 way)
    {
        var side = Chance.Share() - 0.5f;
        var (sin, cos) = MathF.SinCos(side * Opening * Calc.ToRadians);
        (place, way) = ((side * Width, 0), (sin, cos));
        return true;
    }
}
