namespace Stage;

/// <summary>One number of a part over the time of a clip, as pieces of cubic curves.</summary>
internal sealed class NumberTrack : ClipItem
{
    // Each piece: its start, then the factors of t³, t², t and 1 with t counted from the start.
    private const int Size = 5;

    private readonly float[] _pieces;

    public NumberTrack(string part, PoseChannel channel, ReadOnlySpan<(float Time, float Value, Interpolation Interpolation)> keys)
    {
        Part = part;
        Channel = channel;
        _pieces = new float[keys.Length * Size];
        for (var i = 0; i < keys.Length; i++)
            Fill(_pieces.AsSpan(i * Size, Size), keys, i);
    }

    public string Part { get; }
    public PoseChannel Channel { get; }

    /// <param name="piece">Where the last look found its answer; the next one begins there.</param>
    public float At(float time, ref int piece)
    {
        var pieces = _pieces;
        var at = piece;
        while (at > 0 && time < pieces[at])
            at -= Size;
        while (at + Size < pieces.Length && time >= pieces[at + Size])
            at += Size;
        piece = at;
        var t = MathF.Max(0, time - pieces[at]);
        return ((pieces[at + 1] * t + pieces[at + 2]) * t + pieces[at + 3]) * t + pieces[at + 4];
    }

    private static void Fill(Span<float> piece, ReadOnlySpan<(float Time, float Value, Interpolation Interpolation)> keys, int i)
    {
        var (time, value, interpolation) = keys[i];
        (piece[0], piece[4]) = (time, value);
        if (i == keys.Length - 1 || interpolation == Interpolation.Stepped)
            return;
        var length = keys[i + 1].Time - time;
        if (length <= 0)
            throw new ArgumentException($"The key at {keys[i + 1].Time} s doesn't come after the one at {time} s");
        var slope = (keys[i + 1].Value - value) / length;
        var (from, to) = interpolation == Interpolation.Linear ? (slope, slope) : (Bend(keys, i), Bend(keys, i + 1));
        if (float.IsNaN(from))
            from = float.IsNaN(to) ? slope : 2 * slope - to;
        if (float.IsNaN(to))
            to = 2 * slope - from;
        piece[1] = (from + to - 2 * slope) / (length * length);
        piece[2] = (3 * slope - 2 * from - to) / length;
        piece[3] = from;
    }

    /// <summary>How steep the curve passes a key; NaN for a corner, which takes what its piece gives.</summary>
    private static float Bend(ReadOnlySpan<(float Time, float Value, Interpolation Interpolation)> keys, int i)
    {
        if (keys[i].Interpolation == Interpolation.Corner)
            return float.NaN;
        if (i == 0 || i == keys.Length - 1)
            return 0;
        var before = (keys[i].Value - keys[i - 1].Value) / (keys[i].Time - keys[i - 1].Time);
        var after = (keys[i + 1].Value - keys[i].Value) / (keys[i + 1].Time - keys[i].Time);
        if (before * after <= 0)
            return 0;
        var middle = (keys[i + 1].Value - keys[i - 1].Value) / (keys[i + 1].Time - keys[i - 1].Time);
        // Steeper, it would swing beyond a key.
        var limit = 3 * MathF.Min(MathF.Abs(before), MathF.Abs(after));
        return Calc.Clamp(middle, -limit, limit);
    }
}
