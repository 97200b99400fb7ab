namespace Playhouse.Games.Boats;

/// <summary>A finger that is drawn from the pile to the ship wants a block there: the hook follows with one.</summary>
public sealed class PileHandle : HeldTarget
{
    internal ShipContainer _ship = null!;

    private protected override int Priority => 12;

    protected override void LetGo(Vector2 screenPosition)
    {
        var place = ToWorld(screenPosition);
        if (_ship.IsBelow(place))
            _ship.DropToShip(place);
    }
}
