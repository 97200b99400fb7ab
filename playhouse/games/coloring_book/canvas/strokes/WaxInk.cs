namespace Playhouse.Games.ColoringBook;

/// <summary>Sticks to what stands up from the paper, and leaves only a thin film where the paper lies deeper.</summary>
internal sealed class WaxInk(Color32 color, PaperGrain paper) : Ink(color)
{
    private const int Full = 255;

    /// <summary>How much the wax covers, and how much its film.</summary>
    private const int Wax = 245;
    private const int Film = 160;

    /// <summary>How many of 255 pixels it doesn't stick to even under full pressure.</summary>
    private const int Gaps = 45;

    /// <summary>How hard the tip must press to leave a film on the highest pixels, and how much harder on the deepest.</summary>
    private const int FilmPressure = 140;
    private const int DeepPressure = 64;

    /// <summary>How sharply wax, film and bare paper are parted.</summary>
    private const int Bite = 6;

    public override void Soak(int x, int y, Span<int> pressure)
    {
        var depths = paper.Row(y);
        for (var i = 0; i < pressure.Length; i++)
        {
            // At its rim the tip presses lightly, and only meets what stands up.
            var depth = depths[x + i & depths.Length - 1];
            var wax = Math.Clamp((pressure[i] - Gaps - depth) * Bite, 0, Full);
            var film = Math.Clamp((pressure[i] - FilmPressure - depth * DeepPressure / Full) * Bite, wax, Full);
            pressure[i] = (film * Film + wax * (Wax - Film)) / Full;
        }
    }
}
