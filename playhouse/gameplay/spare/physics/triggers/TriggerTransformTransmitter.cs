namespace Playhouse.Gameplay;

/// <summary>Makes of a collider the transform of its object.</summary>
public sealed class TriggerTransformTransmitter : Component
{
    internal readonly SceneEvent<Transform> _transmittedTransform = new();

    public void Transmit(Collider other) => _transmittedTransform.Raise(other.Transform);
}
