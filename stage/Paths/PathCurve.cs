namespace Stage;

/// <summary>A way of cubic curves, measured so that equal shares of it are equally long.</summary>
internal sealed class PathCurve
{
    private const int SamplesPerPiece = 10;

    private Vector3[] _points = [];
    private Vector3[] _samples = [];
    private float[] _lengths = [];

    public float Length { get; private set; }

    /// <param name="points">A start, then for each piece two handles and its end.</param>
    public void Lay(ReadOnlySpan<Vector3> points, in Matrix space)
    {
        var pieces = points.Length / 3;
        if (points.Length != _points.Length)
        {
            _points = new Vector3[points.Length];
            _samples = new Vector3[pieces * SamplesPerPiece + 1];
            _lengths = new float[_samples.Length];
        }
        for (var i = 0; i < points.Length; i++)
            _points[i] = space.Point(points[i]);

        Length = 0;
        for (var i = 0; i < _samples.Length; i++)
        {
            _samples[i] = PointOf(i);
            if (i > 0)
                Length += Vector3.Distance(_samples[i - 1], _samples[i]);
            _lengths[i] = Length;
        }
    }

    /// <summary>Shares beyond the ends are held there.</summary>
    public Vector3 At(float share)
    {
        var way = Calc.Clamp01(share) * Length;
        var next = Array.BinarySearch(_lengths, way);
        if (next < 0)
            next = ~next;
        if (next == 0 || next == _lengths.Length)
            return _samples[next == 0 ? 0 : ^1];
        return PointOf(next - 1 + Calc.InverseLerp(_lengths[next - 1], _lengths[next], way));
    }

    /// <summary>Where the way comes nearest to a place.</summary>
    public float ShareNear(Vector3 place)
    {
        if (Length == 0)
            return 0;
        var last = _samples.Length - 1;
        var step = NearestStep(place);
        var sample = Narrow(place, Math.Max(0, step - 2), Math.Min(last, step + 1));
        // A way that returns to its start goes on there.
        if (_samples[0] == _samples[last] && (step == 1 || step == last))
        {
            var beyond = step == 1 ? Narrow(place, last - 1, last) : Narrow(place, 0, 1);
            if (DistanceTo(place, beyond) < DistanceTo(place, sample))
                sample = beyond;
        }
        var before = Math.Min((int)sample, last - 1);
        return Calc.Lerp(_lengths[before], _lengths[before + 1], sample - before) / Length;
    }

    /// <summary>The straight step between two samples that is nearest, by the number of its end.</summary>
    private int NearestStep(Vector3 place)
    {
        var (nearest, least) = (1, float.PositiveInfinity);
        for (var i = 1; i < _samples.Length; i++)
        {
            Vector3 from = _samples[i - 1], step = _samples[i] - from;
            var share = step == Vector3.Zero ? 0 : Calc.Clamp01(Vector3.Dot(place - from, step) / step.LengthSquared);
            var distance = (from + step * share - place).LengthSquared;
            if (distance < least)
                (nearest, least) = (i, distance);
        }
        return nearest;
    }

    /// <summary>The nearest point of the curve itself between two samples.</summary>
    private float Narrow(Vector3 place, float from, float to)
    {
        while (to - from > 0.001f)
        {
            var third = (to - from) / 3;
            if (DistanceTo(place, from + third) < DistanceTo(place, to - third))
                to -= third;
            else
                from += third;
        }
        return (from + to) / 2;
    }

    private float DistanceTo(Vector3 place, float sample) => (PointOf(sample) - place).LengthSquared;

    /// <param name="sample">Counted from the start, with its fraction.</param>
    private Vector3 PointOf(float sample)
    {
        var piece = Math.Min((int)(sample / SamplesPerPiece), _points.Length / 3 - 1);
        if (piece < 0)
            return _points[0];
        var t = sample / SamplesPerPiece - piece;
        var rest = 1 - t;
        var points = _points.AsSpan(piece * 3, 4);
        return points[0] * (rest * rest * rest) + points[1] * (3 * rest * rest * t) + points[2] * (3 * rest * t * t)
            + points[3] * (t * t * t);
    }
}
