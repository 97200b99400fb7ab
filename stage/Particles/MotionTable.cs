namespace Stage;

/// <summary>Lookup tables for the three axes of a <see cref="MotionOverLife"/>, quick enough for thousands of particles.</summary>
internal sealed class MotionTable(float salt)
{
    private readonly LifeTable _x = new(salt);
    private readonly LifeTable _y = new(salt + 3.1f);
    private readonly LifeTable _z = new(salt + 7.7f);

    public bool IsNothing { get; private set; }

    public void Follow(MotionOverLife source)
    {
        _x.Follow(source.X);
        _y.Follow(source.Y);
        _z.Follow(source.Z);
        IsNothing = _x.IsNothing && _y.IsNothing && _z.IsNothing;
    }

    public Vector3 At(float share, float lot) => new(_x.At(share, lot), _y.At(share, lot), _z.At(share, lot));
}
