namespace Stage;

/// <summary>Emits all particles from one point, to all sides.</summary>
public sealed class PointShape : EmissionShape
{
    private protected override bool Pick(out Vector3 place, out Vector3 way)
    {
        (place, way) = (Vector3.Zero, AnyWay());
        return true;
    }
}
