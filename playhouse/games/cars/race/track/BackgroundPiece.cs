namespace Playhouse.Games.Cars;

/// <summary>What lies far behind the road at one of the map's places, and the colors of its sky.</summary>
public sealed class BackgroundPiece : Component
{
    internal float length;

    /// <summary>How many of it make the row: it has to be as long as the road, and a screen longer.</summary>
    internal int onSceneCount;
    internal float positionY;
    internal Color botColor;
    internal Color topColor;

    // Of the camera's way up and down: on a hill too, houses show above the road, not their roofs only.
    private const float Rise = 0.6f;

    // Of the camera above a level road.
    private const float UsualHeight = 5.5f;

    protected override void OnLateFrame()
    {
        if (Camera.Main is { } camera)
            Transform.Position = Transform.Position with { Y = positionY + (camera.Transform.Position.Y - UsualHeight) * Rise };
    }
}
