namespace Playhouse.Games.Boats;

/// <summary>While nobody plays at the boatyard, half a boat stands there, and the woodpecker works on it.</summary>
public sealed class IdleBoatyard : Component
{
    internal Island _island = null!;
    internal SceneObject _boat = null!;
    internal Transform _woodpecker = null!;

    /// <summary>His place on the boat, from the yard's middle.</summary>
    internal Vector2 _perch;

    /// <summary>Seen from afar he is a little larger than the yard.</summary>
    internal float _size;

    private Vector3 _home;

    protected override void OnWake()
    {
        _home = _woodpecker.LocalPosition;
        _island.onOpen.Add(() => Rest(false));
        _island.onClose.Add(() => Rest(true));
        Rest(true);
    }

    private void Rest(bool isAtRest)
    {
        _boat.Active = isAtRest;
        _woodpecker.LocalPosition = isAtRest ? _perch : _home;
        _woodpecker.Scale = Vector3.One * (isAtRest ? _size : 1);
    }
}
