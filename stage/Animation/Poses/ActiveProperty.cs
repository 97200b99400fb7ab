/*
 * Lets clips switch a part on or off, and keeps the part's own state to give back afterwards.
 */
namespace Stage;

internal sealed class ActiveProperty(SceneObject part) : DiscreteProperty
{
    private bool _rest;

    protected override void Remember() => _rest = part.Active;
    protected override void Set(object value) => part.Active = (bool)value;
    protected override void Restore() => part.Active = _rest;
}
