namespace Stage;

/// <summary>Colors that blend into each other from 0 to 1, held at both ends.</summary>
public sealed class Gradient
{
    private ColorKey[] _colors = [];
    private AlphaKey[] _alphas = [];

    /// <summary>White, until it gets keys.</summary>
    public Gradient() { }

    public Gradient(params ColorKey[] colors) => Colors = colors;

    public Gradient(Color from, Color to) : this((0, from), (1, to)) { }

    /// <summary>Read and written as a whole; the keys may come in any order.</summary>
    public ColorKey[] Colors
    {
        get => [.. _colors];
        set
        {
            _colors = [.. value.OrderBy(static k => k.Time)];
            Version++;
        }
    }

    /// <summary>When there are any, they count instead of the alpha of <see cref="Colors"/>.</summary>
    public AlphaKey[] Alphas
    {
        get => [.. _alphas];
        set
        {
            _alphas = [.. value.OrderBy(static k => k.Time)];
            Version++;
        }
    }

    /// <summary>Each color holds up to the next key, in place of blending into it.</summary>
    public bool IsStepped { get; init; }

    /// <summary>Counts the changes of its keys.</summary>
    internal int Version { get; private set; }

    public Color At(float time)
    {
        var color = Color.White;
        if (_colors.Length > 0)
        {
            var (before, behind, share) = Place(_colors, time);
            color = Color.Lerp(_colors[before].Color, _colors[behind].Color, IsStepped ? 0 : share);
        }
        if (_alphas.Length > 0)
        {
            var (before, behind, share) = Place(_alphas, time);
            color.A = Calc.Lerp(_alphas[before].Alpha, _alphas[behind].Alpha, share);
        }
        return color;
    }

    /// <summary>The keys around a time, and how far it lies between them.</summary>
    private static (int Before, int Behind, float Share) Place<TKey>(TKey[] keys, float time) where TKey : struct, IGradientKey
    {
        var behind = 0;
        while (behind < keys.Length && keys[behind].Time <= time)
            behind++;
        if (behind == 0 || behind == keys.Length)
        {
            var end = Math.Max(0, behind - 1);
            return (end, end, 0);
        }
        var from = keys[behind - 1].Time;
        return (behind - 1, behind, (time - from) / (keys[behind].Time - from));
    }
}
