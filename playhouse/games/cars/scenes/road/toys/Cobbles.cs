using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>A stretch of round stones, on which the car rattles. It begins at its origin.</summary>
internal static class Cobbles
{
    /// <summary>The stretch is three drawings long.</summary>
    public const float Length = 36;

    // As drawn.
    private const float StoneLength = 1.8f;
    private const float StoneHeight = 0.15f;

    public static SceneObject Make() => new("Cobbles",
        RoadScenery.Picture("cars/cobbles", (Length / 2, 0), RoadSortingOrders.OnRoad).Repeated(Length),
        new BoxCollider { Size = (Length, 2), Offset = (Length / 2, 1), IsTrigger = true }, new OffRoad(),
        // It counts as road: so the wheels have their drive on it.
        new SceneObject($"{ConstantsCars.Road} of stones",
            new EdgeCollider { Points = Stones(), Friction = 1 },
            new Sound { clips = [Content.Sound("cars/cobble-a"), Content.Sound("cars/cobble-b")] },
            new OffRoadSound { delay = 0.12f }));

    private static Vector2[] Stones()
    {
        const int sections = 6;
        var line = new Vector2[(int)(Length / StoneLength) * sections + 1];
        for (var i = 0; i < line.Length; i++)
            line[i] = (StoneLength * i / sections, StoneHeight * MathF.Abs(MathF.Sin(MathF.PI * i / sections)));
        return line;
    }
}
