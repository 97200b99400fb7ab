namespace Playhouse.Books;

/// <summary>
/// The way of a round brush between two frames, in pixels of the screen. Where it overlaps the way before, it only adds what that has left
/// out: so a line is even, however fast it is drawn, and rubbing makes it stronger.
/// </summary>
internal readonly struct BrushStroke
{
    private const float MinStrength = 0.2f;

    private readonly Vector2? _before;
    private readonly Vector2 _from;
    private readonly Vector2 _to;
    private readonly float _radius;
    private readonly float _strength;
    private readonly float _softness;
    private readonly Color32 _color;

    /// <param name="before">Where the way before began; null for the first touch.</param>
    /// <param name="hardness">From 0 to 1.</param>
    public BrushStroke(Vector2? before, Vector2 from, Vector2 to, float radius, float hardness, Color32 color)
    {
        _before = before;
        _from = from;
        _to = to;
        (_radius, _color) = (radius, color);
        _strength = MathF.Max(hardness, MinStrength);
        _softness = 1.1f - hardness;
        var around = new Vector2(radius, radius);
        Reach = Rect.Between(Vector2.Min(from, to) - around, Vector2.Max(from, to) + around);
    }

    /// <summary>Around all that it paints.</summary>
    public Rect Reach { get; }

    /// <summary>Colors a pixel that lies at this point of the screen.</summary>
    public void Paint(ref Color32 pixel, Vector2 point)
    {
        var amount = AmountAt(point, _from, _to);
        if (amount <= 0)
            return;
        if (_before is { } before)
        {
            var there = AmountAt(point, before, _from);
            if (there >= amount)
                return;
            amount = (amount - there) / (1 - there);
        }
        pixel.R = Mix(pixel.R, _color.R, amount);
        pixel.G = Mix(pixel.G, _color.G, amount);
        pixel.B = Mix(pixel.B, _color.B, amount);
        pixel.A = Mix(pixel.A, _color.A, amount);
    }

    private float AmountAt(Vector2 point, Vector2 from, Vector2 to)
    {
        var (way, behind) = (to - from, point - from);
        var share = way == Vector2.Zero ? 0 : Calc.Clamp01(Vector2.Dot(behind, way) / way.LengthSquared);
        var distance = (behind - way * share).Length;
        return distance < _radius ? _strength * Calc.Clamp01((1 - distance / _radius) / _softness) : 0;
    }

    private static byte Mix(byte from, byte to, float amount) => (byte)(from + (to - from) * amount + 0.5f);
}
