namespace Playhouse.Games.Boats;

/// <summary>A cake is wider than a buoy, and lies farther from an island.</summary>
public sealed class CakeOnCollisionPosition : IslandAvoider
{
    internal float _shiftPositionXValue = 5;

    private protected override float Shift => _shiftPositionXValue;
}
