namespace Playhouse.Games.Cars;

/// <summary>An endless road with houses, of a few tiles that are laid again before a camera that goes sideways.</summary>
public sealed class StartScreenTilling : Component
{
    internal Camera cam = null!;
    internal SceneObject[] road = [];

    /// <summary>The two tiles with houses.</summary>
    internal SceneObject[] houses = [];

    /// <summary>The length of a tile.</summary>
    internal float roadOffset = 500;

    /// <inheritdoc cref="roadOffset"/>
    internal float housesOffset = 330;
    internal int roadCount = -1;
    internal int currentRoad;
    internal int housesCount;

    protected override void OnFrame()
    {
        var x = cam.Transform.Position.X;
        if (x >= roadOffset * (roadCount + 0.5f))
            LayRoad(roadCount + 1);
        if (x < roadOffset * (roadCount - 0.5f))
            LayRoad(roadCount - 1);
        if (x >= housesOffset * (housesCount + 0.5f))
            LayHouses(housesCount + 1);
        if (x < housesOffset * (housesCount - 0.5f))
            LayHouses(housesCount - 1);
    }

    private void LayRoad(int count)
    {
        roadCount = count;
        road[currentRoad].Transform.Position = (roadOffset * count, 0);
        currentRoad = (currentRoad + 1) % road.Length;
        road[currentRoad].Transform.Position = (roadOffset * (count - 1), 0);
    }

    private void LayHouses(int count)
    {
        housesCount = count;
        for (var i = 0; i < 2; i++)
            houses[i].Transform.Position = (housesOffset * (count - 1 + i), houses[i].Transform.Position.Y, 1);
    }
}
