namespace Playhouse.Games.ColoringBook;

/// <summary>The roughness of the paper: how deep each pixel lies, from 0 to 255. It goes on seamlessly in all directions.</summary>
internal sealed class PaperGrain
{
    private const int Side = 256;

    /// <summary>Number of levels to which values are rounded before they are ranked.</summary>
    private const int Levels = 4096;

    private readonly byte[] _depths = new byte[Side * Side];

    public PaperGrain()
    {
        var rough = new float[Side * Side];
        for (var i = 0; i < rough.Length; i++)
            rough[i] = ChanceAt(i);
        for (var i = 0; i < 2; i++)
        {
            Soften(rough, 1);
            Soften(rough, Side);
        }

        // Soft values gather in the middle: by its rank among them, each depth becomes as frequent as any other.
        var ranks = new int[Levels];
        foreach (var value in rough)
            ranks[LevelOf(value)]++;
        for (var i = 1; i < Levels; i++)
            ranks[i] += ranks[i - 1];
        for (var i = 0; i < rough.Length; i++)
            _depths[i] = (byte)(ranks[LevelOf(rough[i])] * 255L / rough.Length);
    }

    /// <summary>A row of the tile that repeats, whose length is a power of two.</summary>
    public ReadOnlySpan<byte> Row(int y) => _depths.AsSpan(y % Side * Side, Side);

    private static int LevelOf(float value) => (int)(value * (Levels - 1));

    /// <summary>A random number for a place, always the same: the paper doesn't change between two visits.</summary>
    private static float ChanceAt(int place)
    {
        var hash = (uint)place * 0x9e3779b1;
        hash = (hash ^ hash >> 15) * 0x2c1b3c6d;
        hash = (hash ^ hash >> 12) * 0x297a2d39;
        return (hash ^ hash >> 15) / (float)uint.MaxValue;
    }

    /// <summary>Mixes each value with its neighbors at a distance, round and round.</summary>
    private static void Soften(float[] values, int step)
    {
        var old = (float[])values.Clone();
        for (var i = 0; i < old.Length; i++)
            values[i] = (old[i - step & old.Length - 1] + old[i] + old[i + step & old.Length - 1]) / 3;
    }
}
