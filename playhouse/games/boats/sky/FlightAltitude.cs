namespace Playhouse.Games.Boats;

/// <summary>Lets what flies pass high over islands, masts and the corner's button, and low under a boat that flies itself.</summary>
internal sealed class FlightAltitude : Component
{
    /// <summary>So high that it is out of the picture: an island is full of things to see.</summary>
    private const float OverIsland = 5;
    private const float OverMast = 2.6f;
    private const float UnderBoat = -4;
    private const float UnderSun = -0.8f;

    // Half of what is kept free.
    private const float IslandRoom = 8;
    private const float BoatRoom = 5;
    private const float SlingRoom = 4;
    private const float SunRoom = 4;

    /// <summary>The width kept free at the picture's left edge: there is time to rise before the button is reached.</summary>
    private const float CornerRoom = 7;

    /// <summary>The height of a boat that flies.</summary>
    private const float Aloft = 2;
    private const float Seconds = 0.9f;

    private Transform? _sun;
    private float _height;
    private float _speed;

    protected override void OnStart() => _sun = Scenes.Find<Sunset>()?._disc;

    protected override void OnFrame()
    {
        var goal = FindHeight(Transform.Position.X);
        if (goal == 0)
            goal = Sling.IsNear(Transform.Position.X, SlingRoom) ? OverIsland : IsBelowSun() ? UnderSun : 0;
        var height = Calc.Damp(_height, goal, ref _speed, Seconds, Clock.FrameTime);
        Transform.LocalPosition += (0, height - _height, 0);
        _height = height;
    }

    private bool IsBelowSun() => _sun.Alive() is { Position: var sun }
        && MathF.Abs(sun.X - Transform.Position.X) < SunRoom && sun.Y > Transform.Position.Y;

    private static float FindHeight(float x)
    {
        var boat = BoatDrag.instance;
        var isNearBoat = boat != null && MathF.Abs(boat.Transform.Position.X - x) < BoatRoom;
        var isNearCorner = IsNearCorner(x);
        if (boat?.Transform.Position.Y > Aloft && (isNearBoat || isNearCorner))
            return UnderBoat;
        return isNearCorner || IsOverIsland(x) ? OverIsland : isNearBoat ? OverMast : 0;
    }

    private static bool IsNearCorner(float x) =>
        Camera.Main is { } camera && x < camera.Transform.Position.X - camera.HalfWidth + CornerRoom;

    private static bool IsOverIsland(float x)
    {
        if (IslandsPositionsAndSizes.instance is not { } islands)
            return false;
        foreach (var (left, right) in islands.IslandsInfo.Values)
            if (MathF.Abs((left + right) / 2 - x) < IslandRoom)
                return true;
        return false;
    }
}
