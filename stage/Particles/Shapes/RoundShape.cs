namespace Stage;

/// <summary>Emits particles from anywhere in a disc, outwards. With a depth it is a ball.</summary>
public sealed class RoundShape : EmissionShape
{
    public Vector3 Size { get; set; } = (1, 1);

    /// <summary>Emits only from its edge or surface.</summary>
    public bool IsHollow { get; set; }

    private protected override bool Pick(out Vector3 place, out Vector3 way)
    {
        var isFlat = Size.Z == 0;
        way = AnyWay();
        if (!isFlat)
        {
            var depth = Chance.Range(-1f, 1);
            way = (way * MathF.Sqrt(1 - depth * depth)).WithZ(depth);
        }
        // More room lies farther out.
        var reach = IsHollow ? 1 : isFlat ? MathF.Sqrt(Chance.Share()) : MathF.Cbrt(Chance.Share());
        place = Vector3.Scale(Size, way) * (reach / 2);
        return true;
    }
}
