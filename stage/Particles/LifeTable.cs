namespace Stage;

/// <summary>A lookup table for an <see cref="OverLife"/>, quick enough for thousands of particles.</summary>
/// <param name="salt">Another one for each table, so that a particle's ranges don't go together.</param>
internal sealed class LifeTable(float salt)
{
    private const int Steps = 64;

    private readonly float[] _values = new float[Steps + 2];
    private OverLife _source;
    private int _version;
    private float _range;

    /// <summary>True when it is 0 for all.</summary>
    public bool IsNothing => Greatest == 0;

    /// <summary>The greatest value without its sign.</summary>
    public float Greatest { get; private set; }

    /// <summary>Looks whether the setting or its curve has changed.</summary>
    public void Follow(in OverLife source)
    {
        var version = source.Curve?.Version ?? 0;
        if (_version == version && _source == source)
            return;
        (_source, _version) = (source, version);

        _range = source.Curve == null ? (source.To - source.From) * source.Factor : 0;
        Greatest = 0;
        for (var i = 0; i < _values.Length; i++)
        {
            _values[i] = (source.Curve?.At(i / (float)Steps) ?? source.From) * source.Factor;
            Greatest = MathF.Max(Greatest, MathF.Max(MathF.Abs(_values[i]), MathF.Abs(_values[i] + _range)));
        }
    }

    public float At(float share, float lot)
    {
        var place = share * Steps;
        var step = (int)place;
        var value = _values[step];
        value += (_values[step + 1] - value) * (place - step);
        if (_range == 0)
            return value;
        lot *= salt;
        return value + _range * (lot - (int)lot);
    }
}
