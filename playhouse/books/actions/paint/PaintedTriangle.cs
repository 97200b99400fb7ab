namespace Playhouse.Books;

/// <summary>A triangle of a mesh: where its corners lie on the picture, in pixels of that, and where on the screen.</summary>
internal readonly struct PaintedTriangle
{
    private readonly Vector2 _a;
    private readonly Vector2 _b;
    private readonly Vector2 _c;

    /// <summary>Where the lower left corner of the picture would be seen.</summary>
    private readonly Vector2 _origin;

    /// <summary>How far apart two pixels beside each other are seen, and two above each other.</summary>
    private readonly Vector2 _right;

    private readonly Vector2 _up;

    public PaintedTriangle((Vector2 Picture, Vector2 Screen) a, (Vector2 Picture, Vector2 Screen) b, (Vector2 Picture, Vector2 Screen) c)
    {
        _a = a.Picture;
        _b = b.Picture;
        _c = c.Picture;
        var (first, second) = (b.Picture - a.Picture, c.Picture - a.Picture);
        var (firstSeen, secondSeen) = (b.Screen - a.Screen, c.Screen - a.Screen);
        var area = Vector2.Cross(first, second);
        if (area == 0)
            return;
        _right = (firstSeen * second.Y - secondSeen * first.Y) / area;
        _up = (secondSeen * first.X - firstSeen * second.X) / area;
        _origin = a.Screen - _right * a.Picture.X - _up * a.Picture.Y;
    }

    public void Paint(Bitmap picture, in BrushStroke stroke)
    {
        var first = Math.Max(PixelFrom(MathF.Min(_a.Y, MathF.Min(_b.Y, _c.Y))), 0);
        var end = Math.Min(PixelFrom(MathF.Max(_a.Y, MathF.Max(_b.Y, _c.Y))), picture.Height);
        for (var y = first; y < end; y++)
        {
            var (left, right) = CrossingsAt(y + 0.5f);
            var start = _origin + _up * (y + 0.5f);
            Narrow(ref left, ref right, start.X, _right.X, stroke.Reach.X, stroke.Reach.Right);
            Narrow(ref left, ref right, start.Y, _right.Y, stroke.Reach.Y, stroke.Reach.Top);
            var (from, to) = (PixelFrom(MathF.Max(left, 0)), PixelFrom(MathF.Min(right, picture.Width)));
            if (from >= to)
                continue;
            var row = picture.Edit(from, y, to - from);
            for (var i = 0; i < row.Length; i++)
                stroke.Paint(ref row[i], start + _right * (from + i + 0.5f));
        }
    }

    /// <summary>The first pixel whose middle lies at or behind a place, so that neighbors share none.</summary>
    private static int PixelFrom(float place) => (int)MathF.Ceiling(place - 0.5f);

    /// <summary>Where a row enters and leaves the triangle.</summary>
    private (float Left, float Right) CrossingsAt(float y)
    {
        var (left, right) = (float.PositiveInfinity, float.NegativeInfinity);
        Cross(_a, _b);
        Cross(_b, _c);
        Cross(_c, _a);
        return (left, right);

        void Cross(Vector2 from, Vector2 to)
        {
            if (from.Y <= y == to.Y <= y)
                return;
            // Always upwards: a neighbor must find the very same place.
            if (from.Y > to.Y)
                (from, to) = (to, from);
            var x = from.X + (to.X - from.X) * ((y - from.Y) / (to.Y - from.Y));
            (left, right) = (MathF.Min(left, x), MathF.Max(right, x));
        }
    }

    /// <summary>Leaves out the pixels that are seen outside of two borders.</summary>
    private static void Narrow(ref float left, ref float right, float start, float step, float low, float high)
    {
        if (step == 0)
        {
            if (start < low || start > high)
                right = left;
            return;
        }
        var (first, last) = ((low - start) / step, (high - start) / step);
        left = MathF.Max(left, MathF.Min(first, last) - 1);
        right = MathF.Min(right, MathF.Max(first, last) + 1);
    }
}
