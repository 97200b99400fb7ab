/*
 * Hands out one renderer, be it a slot's target or a part's picture.
 */
namespace Playhouse.Gameplay;

public sealed class SpriteProvider : Component, IProvider<SpriteRenderer>
{
    internal SpriteRenderer _sprite = null!;

    public SpriteRenderer Get() => _sprite;
}
