namespace Playhouse.Games.Cars;

/// <summary>Knows whether its object touches the road.</summary>
public sealed class SleighOnGround : Component, IContactEnter, IContactExit
{
    // At a seam it meets the next piece before it leaves the last.
    private int _pieces;

    public bool IsOnGround() => _pieces > 0;

    public void OnContactEnter(Contact contact) => _pieces += IsRoad(contact.Other) ? 1 : 0;

    public void OnContactExit(Contact contact) => _pieces -= IsRoad(contact.Other) ? 1 : 0;

    private static bool IsRoad(Collider collider) => collider.SceneObject.Tag.Contains(ConstantsCars.Road, StringComparison.Ordinal);
}
