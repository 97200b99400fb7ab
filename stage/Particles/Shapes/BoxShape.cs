namespace Stage;

/// <summary>Emits particles from anywhere in a box, upwards or away from its middle.</summary>
public sealed class BoxShape : EmissionShape
{
    public Vector3 Size { get; set; } = (1, 1);

    public bool LeadsOutwards { get; set; }

    private protected override bool Pick(out Vector3 place, out Vector3 way)
    {
        place = Vector3.Scale(Size, (Chance.Share() - 0.5f, Chance.Share() - 0.5f, Size.Z == 0 ? 0 : Chance.Share() - 0.5f));
        way = LeadsOutwards ? place.Normalized : Vector3.Up;
        return true;
    }
}
