using Stage;

namespace Director.Trials;

/// <summary>Paints round soft dabs, close enough together to be one stroke. Its colour covers; what is clear stays clear.</summary>
internal sealed class SoftBrush
{
    private readonly int _width;
    private readonly float _step;

    /// <summary>How much a dab covers, from 0 to 256, row by row.</summary>
    private readonly short[] _strengths;

    /// <param name="width">In pixels of what is painted on.</param>
    public SoftBrush(int width)
    {
        _width = width;
        _step = width / 10f;
        _strengths = new short[width * width];
        for (var i = 0; i < _strengths.Length; i++)
        {
            var fromMiddle = (new Vector2(i % width, i / width) + Vector2.One / 2) * 2 / width - Vector2.One;
            var inside = Calc.Clamp01((1 - fromMiddle.Length) * 2.5f);
            _strengths[i] = (short)(256 * inside * inside);
        }
    }

    /// <summary>Answers where its last dab is: the next stroke goes on from there.</summary>
    public Vector2 Stroke(Bitmap picture, Vector2 from, Vector2 to, Color32 color)
    {
        var step = (to - from).Normalized * _step;
        for (var dabs = (int)(Vector2.Distance(from, to) / _step); dabs > 0; dabs--)
            Dab(picture, from += step, color);
        return from;
    }

    public void Dab(Bitmap picture, Vector2 middle, Color32 color)
    {
        var corner = middle - Vector2.One * (_width / 2f);
        int left = (int)MathF.Round(corner.X), bottom = (int)MathF.Round(corner.Y);
        int first = Math.Max(0, -left), end = Math.Min(_width, picture.Width - left);
        if (first >= end)
            return;
        for (var y = Math.Max(0, -bottom); y < Math.Min(_width, picture.Height - bottom); y++)
            Cover(picture.Edit(left + first, bottom + y, end - first), _strengths.AsSpan(y * _width + first), color);
    }

    private static void Cover(Span<Color32> pixels, ReadOnlySpan<short> strengths, Color32 color)
    {
        for (var x = 0; x < pixels.Length; x++)
        {
            ref var pixel = ref pixels[x];
            int strength = strengths[x];
            pixel.R += (byte)((color.R - pixel.R) * strength + 128 >> 8);
            pixel.G += (byte)((color.G - pixel.G) * strength + 128 >> 8);
            pixel.B += (byte)((color.B - pixel.B) * strength + 128 >> 8);
        }
    }
}
