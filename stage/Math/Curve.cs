namespace Stage;

/// <summary>A value over time that runs smoothly through its keys and is held at both ends.</summary>
public sealed class Curve
{
    private CurveKey[] _keys;

    /// <summary>Counts the changes of its keys.</summary>
    internal int Version { get; private set; }

    /// <summary>The keys may come in any order.</summary>
    public Curve(params CurveKey[] keys) => _keys = Sorted(keys);

    public int Count => _keys.Length;

    /// <summary>The time of its last key.</summary>
    public float Length => _keys.Length == 0 ? 0 : _keys[^1].Time;

    /// <summary>The keys in the order of time. One that is set to another time moves to its place.</summary>
    public CurveKey this[int index]
    {
        get => _keys[index];
        set
        {
            _keys[index] = value;
            Version++;
            if ((index > 0 && _keys[index - 1].Time > value.Time) || (index + 1 < _keys.Length && value.Time > _keys[index + 1].Time))
                _keys = Sorted(_keys);
        }
    }

    /// <summary>A straight line.</summary>
    public static Curve Line(CurveKey start, CurveKey end)
    {
        var slope = Slope(start, end);
        return new(start with { Out = slope }, end with { In = slope });
    }

    /// <summary>Through all points without a corner.</summary>
    public static Curve Through(params CurveKey[] points)
    {
        var curve = new Curve(points);
        curve.Smooth();
        return curve;
    }

    /// <summary>Gives each key the mean slope of the ways to its neighbors.</summary>
    public void Smooth()
    {
        for (var i = 0; i < _keys.Length; i++)
        {
            var before = i > 0 ? Slope(_keys[i - 1], _keys[i]) : (float?)null;
            var behind = i + 1 < _keys.Length ? Slope(_keys[i], _keys[i + 1]) : (float?)null;
            var slope = ((before ?? behind ?? 0) + (behind ?? before ?? 0)) / 2;
            _keys[i] = _keys[i] with { In = slope, Out = slope };
        }
        Version++;
    }

    public float At(float time)
    {
        var keys = _keys;
        if (keys.Length == 0)
            return 0;
        if (!(time > keys[0].Time))
            return keys[0].Value;
        if (time >= keys[^1].Time)
            return keys[^1].Value;
        var next = 1;
        while (keys[next].Time <= time)
            next++;
        return Between(keys[next - 1], keys[next], time);
    }

    private static float Between(in CurveKey a, in CurveKey b, float time)
    {
        if (!float.IsFinite(a.Out) || !float.IsFinite(b.In))
            return a.Value;
        var length = b.Time - a.Time;
        var t = (time - a.Time) / length;
        var rest = 1 - t;
        return (1 + 2 * t) * rest * rest * a.Value + t * rest * rest * length * a.Out
            + t * t * (3 - 2 * t) * b.Value - t * t * rest * length * b.In;
    }

    private static float Slope(in CurveKey a, in CurveKey b) => a.Time == b.Time ? 0 : (b.Value - a.Value) / (b.Time - a.Time);

    /// <summary>Keys of the same time keep their order.</summary>
    private static CurveKey[] Sorted(CurveKey[] keys) => [.. keys.OrderBy(static k => k.Time)];
}
