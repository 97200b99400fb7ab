namespace Playhouse.Painting;

/// <summary>
/// Six bright colors, which pass into each other along a stroke and then begin again. Each is next to its neighbors in the rainbow, so
/// that no gray lies between them.
/// </summary>
internal struct RainbowCycle
{
    /// <summary>Pixels of the painting from one color to the next.</summary>
    private const float Band = 60;

    /// <summary>The most pixels that count between two stamps, however far apart they are.</summary>
    private const float LongestStep = 5;

    private static readonly Color32[] _colors =
        [new(244, 67, 62), new(254, 148, 50), new(254, 216, 60), new(92, 205, 92), new(50, 150, 240), new(170, 80, 225)];

    private float _place;
    private Vector2 _last;

    /// <param name="chosen">It begins at the color that is most like it.</param>
    public RainbowCycle(Color32 chosen) => _place = Array.IndexOf(_colors, _colors.MinBy(color => Difference(color, chosen)));

    /// <summary>The color of the next stamp.</summary>
    public Color32 Advance(Vector2 at)
    {
        _place = (_place + MathF.Min(Vector2.Distance(_last, at), LongestStep) / Band) % _colors.Length;
        _last = at;
        var (from, to) = (_colors[(int)_place], _colors[((int)_place + 1) % _colors.Length]);
        var share = _place % 1;
        return new Color32(Mix(from.R, to.R), Mix(from.G, to.G), Mix(from.B, to.B));

        byte Mix(byte from, byte to) => (byte)MathF.Round(from + (to - from) * share);
    }

    private static int Difference(Color32 a, Color32 b) =>
        (a.R - b.R) * (a.R - b.R) + (a.G - b.G) * (a.G - b.G) + (a.B - b.B) * (a.B - b.B);
}
