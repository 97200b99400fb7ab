namespace Playhouse.Books;

/// <summary>A straight stroke of a round brush, in pixels of the screen.</summary>
internal readonly struct BrushStroke
{
    private const float LeastStrength = 0.2f;

    private readonly Vector2 _from;
    private readonly Vector2 _way;
    private readonly float _squaredLength;
    private readonly float _radius;
    private readonly float _strength;
    private readonly float _softness;
    private readonly Color32 _color;

    /// <param name="hardness">From 0 to 1.</param>
    public BrushStroke(Vector2 from, Vector2 to, float radius, float hardness, Color32 color)
    {
        (_from, _way, _radius, _color) = (from, to - from, radius, color);
        _squaredLength = _way.LengthSquared;
        _strength = MathF.Max(hardness, LeastStrength);
        _softness = 1.1f - hardness;
        Reach = Rect.Between(Vector2.Min(from, to) - new Vector2(radius, radius), Vector2.Max(from, to) + new Vector2(radius, radius));
    }

    /// <summary>Around all that it paints.</summary>
    public Rect Reach { get; }

    /// <summary>Colours a pixel that lies at this point of the screen.</summary>
    public void Paint(ref Color32 pixel, Vector2 point)
    {
        var behind = point - _from;
        var share = _squaredLength > 0 ? Calc.Clamp01(Vector2.Dot(behind, _way) / _squaredLength) : 0;
        var distance = (behind - _way * share).Length;
        if (distance >= _radius)
            return;
        var amount = _strength * Calc.Clamp01((1 - distance / _radius) / _softness);
        pixel.R = Mix(pixel.R, _color.R, amount);
        pixel.G = Mix(pixel.G, _color.G, amount);
        pixel.B = Mix(pixel.B, _color.B, amount);
        pixel.A = Mix(pixel.A, _color.A, amount);
    }

    private static byte Mix(byte from, byte to, float amount) => (byte)(from + (to - from) * amount + 0.5f);
}
