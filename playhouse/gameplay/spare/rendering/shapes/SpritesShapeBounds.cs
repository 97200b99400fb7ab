namespace Playhouse.Gameplay;

public sealed class SpritesShapeBounds : ShapeBounds
{
    /// <summary>The sprite to measure; by default that of its own object.</summary>
    internal SpriteRenderer? _spriteRenderer;

    protected override Bounds Measure() => (_spriteRenderer ?? Get<SpriteRenderer>()!).WorldBounds;
}
