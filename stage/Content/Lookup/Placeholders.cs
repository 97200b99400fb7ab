namespace Stage;

/// <summary>What shows or sounds in place of something missing: a soft box with a cross, and silence.</summary>
internal sealed class Placeholders
{
    private const int Side = 100;

    public Sprite Sprite => field ??= new Sprite(new Texture(Side, Side, Draw()) { Name = "missing" }) { Name = "missing" };

    public FigureData Figure => field ??= new FigureData([new FigurePart("missing", -1, default, Sprite)])
    {
        Name = "missing",
        Size = (Side, Side),
    };

    public SoundClip Silence => field ??= SoundClip.FromSamples("missing", new float[480]);

    private static byte[] Draw()
    {
        ReadOnlySpan<byte> line = [0xE0, 0x6C, 0x8B, 0xFF];
        ReadOnlySpan<byte> ground = [0xFF, 0xD0, 0xDB, 0xFF];
        var pixels = new byte[Side * Side * 4];
        for (var i = 0; i < Side * Side; i++)
        {
            var (x, y) = (i % Side, i / Side);
            var fromEdge = Math.Min(Math.Min(x, y), Side - 1 - Math.Max(x, y));
            var isLine = fromEdge < 6 || Math.Abs(x - y) < 5 || Math.Abs(x + y - Side) < 5;
            (isLine ? line : ground).CopyTo(pixels.AsSpan(i * 4));
        }
        return pixels;
    }
}
