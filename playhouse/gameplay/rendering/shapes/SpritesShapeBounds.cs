namespace Playhouse.Gameplay;

public sealed class SpritesShapeBounds : ShapeBounds
{
    /// <summary>That of its own object when none is set.</summary>
    internal SpriteRenderer? _spriteRenderer;

    protected override Bounds Measure() => (_spriteRenderer ?? Get<SpriteRenderer>()!).WorldBounds;
}
