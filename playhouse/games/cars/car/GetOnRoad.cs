namespace Playhouse.Games.Cars;

/// <summary>Knows whether its wheel stands on the road.</summary>
public sealed class GetOnRoad : Component
{
    public bool onRoad { get; internal set; }
}
