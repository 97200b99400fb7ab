namespace Playhouse.Games.Cars;

/// <summary>What lies far behind the road at one of the map's places, and the colours of its sky.</summary>
public sealed class BackgroundPiece : Component
{
    internal float length;

    /// <summary>How many of it make the row: it has to be as long as the road, and a screen longer.</summary>
    internal int onSceneCount;
    internal float positionY;
    internal Color botColor;
    internal Color topColor;

    protected override void OnStart() => Transform.Position = Transform.Position with { Y = positionY };
}
