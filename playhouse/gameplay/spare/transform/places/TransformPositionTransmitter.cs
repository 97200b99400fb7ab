namespace Playhouse.Gameplay;

/// <summary>Tells where something is that it is handed.</summary>
public sealed class TransformPositionTransmitter : Component
{
    internal readonly SceneEvent<Vector2> _positionTransmitted = new();

    public void Transmit(Transform transform) => _positionTransmitted.Raise(transform.Position);

    public void TransmitSelf() => Transmit(Transform);
}
