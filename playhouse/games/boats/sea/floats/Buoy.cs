namespace Playhouse.Games.Boats;

/// <summary>A buoy, or a place on the water like one.</summary>
public sealed class Buoy : KeepsOffIslands
{
    private protected override float Shift => 2;
}
