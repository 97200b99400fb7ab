namespace Playhouse.Gameplay;

/// <summary>Tells its listeners a fixed value whenever it is asked to.</summary>
public sealed class Vector2Transmitter : Component
{
    internal Vector2 _value;
    internal readonly SceneEvent<Vector2> _transmitted = new();

    public void Transmit() => _transmitted.Raise(_value);
}
