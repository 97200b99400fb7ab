namespace Playhouse.Gameplay;

/// <summary>Names a place on its object, such as a character's hand.</summary>
public sealed class TransformProvider : Component, IProvider<Transform>
{
    internal Transform _target = null!;

    public Transform Get() => _target;
}
