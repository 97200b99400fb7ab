namespace Playhouse.Games.Boats;

/// <summary>Finds where a falling block comes to lie.</summary>
internal static class BlockStack
{
    /// <summary>The side of a block.</summary>
    public const float Side = 1.12f;

    /// <summary>Left out at each side of a column, so that the neighboring blocks don't count.</summary>
    private const float Gap = 0.03f;

    // Heights in the world: below all ground, and above all stacks.
    private const float Deepest = -3;
    private const float Highest = 6.5f;

    private static readonly PerRun<Collider[]> _buffer = new(static () => new Collider[32]);

    /// <summary>The height of the block's middle when it lies at x, on top of all that is solid there.</summary>
    /// <param name="except">The falling block itself.</param>
    public static float HeightAt(float x, Collider? except)
    {
        const float Width = Side - 2 * Gap;
        Span<Collider> found = _buffer.Value;
        var column = new Rect(x - Width / 2, Deepest, Width, Highest - Deepest);
        var top = Deepest;
        foreach (var ground in found[..ColliderQuery.Overlap(column, found, layers: 1 << Layers.Default | 1 << Layers.Draggables)])
            if (!ground.IsTrigger && ground != except)
                top = MathF.Max(top, ground.WorldBounds.Max.Y);
        return top + Side / 2;
    }
}
