/*
 * Sets a holder's sprite; Restore writes back what Remember stored, or null if it never ran.
 */
namespace Stage;

internal sealed class SpriteProperty(ISpriteHolder part) : DiscreteProperty
{
    private Sprite? _rest;

    protected override void Remember() => _rest = part.Sprite;
    protected override void Set(object value) => part.Sprite = (Sprite)value;
    protected override void Restore() => part.Sprite = _rest;
}
