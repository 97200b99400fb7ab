namespace Playhouse.Games.Cooking;

/// <summary>Tells in every physics step which collider is in a trigger on its object.</summary>
public sealed class TriggerStayProxy : Component, ITriggerStay
{
    internal readonly SceneEvent<Collider> _stay = new();

    public void OnTriggerStay(Collider other) => _stay.Raise(other);
}
