using Floats = System.Numerics.Vector<float>;
using Vector = System.Numerics.Vector;

namespace Playhouse.Games.ColoringBook;

/// <summary>What a round tip covers on its straight way from one point to another, fading towards its edge.</summary>
internal readonly struct RoundTip
{
    private const int Full = 255;

    private readonly Vector2 _from;
    private readonly Vector2 _way;
    private readonly float _perSquare;
    private readonly float _radius;
    private readonly float _fade;

    /// <param name="width">Across, in pixels, to where it covers half.</param>
    /// <param name="fade">Over how many pixels it goes from covering all to nothing.</param>
    public RoundTip(Vector2 from, Vector2 to, float width, float fade)
    {
        (_from, _way) = (from, to - from);
        _perSquare = 1 / MathF.Max(1e-6f, _way.LengthSquared);
        (_radius, _fade) = ((width + fade) / 2, fade);
    }

    /// <summary>The lowest row that it may reach; the highest lies just below <see cref="Top"/>.</summary>
    public int Bottom => Whole(MathF.Min(_from.Y, _from.Y + _way.Y) - _radius);

    public int Top => Whole(MathF.Max(_from.Y, _from.Y + _way.Y) + _radius) + 1;

    /// <summary>How many numbers <see cref="Cover"/> needs at least for a picture of some width.</summary>
    public static int RowLength(int width) => width + Floats.Count;

    /// <summary>Fills a row with how much is covered of each pixel, from 0 to 255. Answers for how many.</summary>
    /// <param name="width">Width of the picture, which cuts off what lies beyond it.</param>
    /// <param name="left">The pixel with which the row begins.</param>
    public int Cover(int y, int width, Span<int> row, out int left)
    {
        var up = y + 0.5f - _from.Y;
        // Of a steep way only a part comes near this row.
        float first = 0, last = 1;
        if (MathF.Abs(_way.Y) > 1)
        {
            float low = (up - _radius) / _way.Y, high = (up + _radius) / _way.Y;
            (first, last) = (Calc.Clamp01(MathF.Min(low, high)), Calc.Clamp01(MathF.Max(low, high)));
        }
        float start = _from.X + _way.X * first, end = _from.X + _way.X * last;
        left = Math.Max(0, Whole(MathF.Min(start, end) - _radius));
        var length = Math.Min(width, Whole(MathF.Max(start, end) + _radius) + 1) - left;
        for (var i = 0; i < length; i += Floats.Count)
            CoverAt(left + i + 0.5f - _from.X, up).CopyTo(row[i..]);
        return Math.Max(0, length);
    }

    /// <summary>Several pixels side by side: it counts how far each is from the nearest place on the way.</summary>
    private System.Numerics.Vector<int> CoverAt(float right, float up)
    {
        var x = Floats.Indices + new Floats(right);
        var share = Vector.Clamp((x * _way.X + new Floats(up * _way.Y)) * _perSquare, Floats.Zero, Floats.One);
        x -= share * _way.X;
        var y = new Floats(up) - share * _way.Y;
        var inside = (new Floats(_radius) - Vector.SquareRoot(x * x + y * y)) * (Full / _fade);
        return Vector.ConvertToInt32(Vector.Clamp(inside, Floats.Zero, new Floats(Full)));
    }

    /// <summary>Rounds a place down, within limits, since a finger may go far beyond the paper.</summary>
    private static int Whole(float place) => (int)MathF.Floor(Calc.Clamp(place, -1e6f, 1e6f));
}
