namespace Playhouse.Gameplay;

/// <summary>Lets the contacts through while all of its filters permit.</summary>
public sealed class CollisionEnter : Component, ICollisionEnterBehaviour
{
    internal IFilterBehaviour[] _filters = [];
    internal readonly SceneEvent<Contact> _entered = new();

    public void Enter(Contact collision)
    {
        if (_filters.Permit())
            _entered.Raise(collision);
    }
}
