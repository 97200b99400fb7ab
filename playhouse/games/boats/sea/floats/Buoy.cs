namespace Playhouse.Games.Boats;

/// <summary>A buoy, or a place on the water like one.</summary>
public sealed class Buoy : IslandAvoider
{
    private protected override float Shift => 2;
}
