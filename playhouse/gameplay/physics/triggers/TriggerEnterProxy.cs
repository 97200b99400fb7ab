namespace Playhouse.Gameplay;

/// <summary>Tells which collider enters a trigger on its object.</summary>
public sealed class TriggerEnterProxy : Component, ITriggerEnter
{
    internal readonly SceneEvent<Collider> _entered = new();

    public void OnTriggerEnter(Collider other) => _entered.Raise(other);
}
