namespace Playhouse.Games.Cars;

/// <summary>Knows whether its wheel stands on the road.</summary>
public sealed class GetOnRoad : Component, IContactEnter, IContactExit
{
    // At a seam the wheel meets the next piece before it leaves the last.
    private int _pieces;

    public bool onRoad => _pieces > 0;

    /// <summary>A hidden car doesn't hear that its road goes.</summary>
    protected override void OnDisable() => _pieces = 0;

    public void OnContactEnter(Contact contact) => _pieces += IsRoad(contact.Other) ? 1 : 0;

    public void OnContactExit(Contact contact) => _pieces = Math.Max(0, _pieces - (IsRoad(contact.Other) ? 1 : 0));

    internal static bool IsRoad(Collider collider) => collider.SceneObject.Name.Contains(ConstantsCars.Road, StringComparison.Ordinal);
}
