namespace Playhouse.Games.ColoringBook;

/// <summary>
/// Measures how much of a color is mixed into the edges of what lies beside it, so that another color can take its place
/// without leaving a rim.
/// </summary>
internal sealed class SoftEdges
{
    private const byte Full = 255;

    /// <summary>How far it looks into what has less than half of the color, in pixels. The thinnest line is wider.</summary>
    private const int Depth = 4;

    /// <summary>The widest edge from one pure color to another, in pixels.</summary>
    private const int WidestEdge = 5;

    /// <summary>A difference that nobody sees, summed over red, green and blue.</summary>
    private const int Trace = 14;

    /// <summary>A speck that differs less is only the rim of a grain.</summary>
    private const int Faint = 100;

    /// <summary>How far a mixture may lie beside the straight way between its colors, summed like the others.</summary>
    private const int Likeness = 24;

    private readonly List<int> _met = [];

    /// <summary>Marks a pixel of another color, which lies beside one of the pure color.</summary>
    public void Meet(byte[] map, int place) => Meet(map, place, 1);

    /// <param name="map">255 where the color is pure. It gets the shares of the edges that were met.</param>
    public void Measure(Bitmap paint, Color32 color, byte[] map)
    {
        var meter = new EdgeMeter(paint, color);
        int width = paint.Width, height = paint.Height;
        for (var i = 0; i < _met.Count; i++)
        {
            var place = _met[i];
            var (y, x) = Math.DivRem(place, width);
            var share = meter.ShareAt(place, x, y);
            // What is still mostly the color leads on, as in the gap between two strokes, but not along the edge of a sticker.
            var depth = share > Full / 2 && paint.Pixels[place].A == Full ? 1 : map[place] + 1;
            map[place] = (byte)Math.Max(1, share);
            if (depth > Depth)
                continue;
            if (x > 0)
                Meet(map, place - 1, depth);
            if (x < width - 1)
                Meet(map, place + 1, depth);
            if (y > 0)
                Meet(map, place - width, depth);
            if (y < height - 1)
                Meet(map, place + width, depth);
        }
        _met.Clear();
    }

    /// <summary>Notes how many pixels away from the pure color this one is. The map holds that until the share is known.</summary>
    private void Meet(byte[] map, int place, int depth)
    {
        if (map[place] != 0)
            return;
        map[place] = (byte)depth;
        _met.Add(place);
    }

    /// <summary>Looks at the pixels around one to tell what it is mixed of.</summary>
    private readonly ref struct EdgeMeter(Bitmap paint, Color32 color)
    {
        private readonly ReadOnlySpan<Color32> _pixels = paint.Pixels;
        private readonly int _width = paint.Width;
        private readonly int _height = paint.Height;

        public int ShareAt(int place, int x, int y)
        {
            if (_pixels[place].A < Full)
                return _pixels[place].A;
            var own = DifferenceAt(place);
            if (own <= Trace)
                return Full;
            var pure = Math.Max(
                PureBeside(place, own, 1, x, _width - 1 - x),
                PureBeside(place, own, _width, y, _height - 1 - y));
            return pure > 0 ? Full - own * Full / pure : own < Faint ? Full : 0;
        }

        /// <summary>
        /// How much the other color differs that is mixed into a pixel: as much as the pixel itself where the paint is flat, and 0 in a
        /// speck, which shows no pure color.
        /// </summary>
        /// <param name="before">How many pixels there are towards one side, and <paramref name="after"/> towards the other.</param>
        private int PureBeside(int place, int own, int step, int before, int after)
        {
            var back = before > 0 ? DifferenceAt(place - step) : own;
            var on = after > 0 ? DifferenceAt(place + step) : own;
            if (back == own && (on == own || before < 2 || DifferenceAt(place - 2 * step) == own))
                return own;
            if (on == own && (after < 2 || DifferenceAt(place + 2 * step) == own))
                return own;
            return Math.Max(back > own ? Climb(place, own, -step, before) : 0, on > own ? Climb(place, own, step, after) : 0);
        }

        private int Climb(int place, int own, int step, int room)
        {
            var (top, most) = (place, own);
            for (var i = Math.Min(room, WidestEdge); i > 0; i--)
            {
                var next = DifferenceAt(top + step);
                if (next < most && most < Faint)
                    return 0;
                if (next <= most)
                    break;
                (top, most) = (top + step, next);
            }
            return IsMixedOf(_pixels[top], _pixels[place], own, most) ? most : own;
        }

        /// <summary>Whether a pixel lies on the way from the color to another one, and isn't simply something else.</summary>
        private bool IsMixedOf(Color32 other, Color32 pixel, int own, int most) =>
            Math.Abs((pixel.R - color.R) * most - (other.R - color.R) * own)
            + Math.Abs((pixel.G - color.G) * most - (other.G - color.G) * own)
            + Math.Abs((pixel.B - color.B) * most - (other.B - color.B) * own) < Likeness * most;

        private int DifferenceAt(int place)
        {
            var pixel = _pixels[place];
            return Math.Abs(pixel.R - color.R) + Math.Abs(pixel.G - color.G) + Math.Abs(pixel.B - color.B);
        }
    }
}
