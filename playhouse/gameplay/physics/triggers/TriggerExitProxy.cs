namespace Playhouse.Gameplay;

/// <summary>Tells which collider leaves a trigger on its object. It may be gone already.</summary>
public sealed class TriggerExitProxy : Component, ITriggerExit
{
    internal readonly SceneEvent<Collider> _exited = new();

    public void OnTriggerExit(Collider other) => _exited.Raise(other);
}
