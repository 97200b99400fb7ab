namespace Playhouse.Gameplay;

/// <summary>Lets the contacts through while all of its filters permit.</summary>
public sealed class CollisionExit : Component, ICollisionExitBehaviour
{
    internal IFilterBehaviour[] _filters = [];
    internal readonly SceneEvent<Contact> _exited = new();

    public void Exit(Contact collision)
    {
        if (_filters.Permit())
            _exited.Raise(collision);
    }
}
