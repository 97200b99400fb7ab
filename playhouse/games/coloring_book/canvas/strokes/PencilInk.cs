namespace Playhouse.Games.ColoringBook;

/// <summary>Covers with an even edge, and more thinly where the paper lies deep.</summary>
internal sealed class PencilInk(Color32 color, PaperGrain paper) : Ink(color)
{
    private const int Full = 255;

    /// <summary>How deep a pixel must lie to shine through.</summary>
    private const int Reach = 150;

    public override void Soak(int x, int y, Span<int> pressure)
    {
        var depths = paper.Row(y);
        for (var i = 0; i < pressure.Length; i++)
            pressure[i] = pressure[i] * (Full - Math.Max(0, depths[x + i & depths.Length - 1] - Reach)) / Full;
    }
}
