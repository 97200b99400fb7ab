namespace Playhouse.Games.Cars;

/// <summary>A piece of the race's road.</summary>
/// <param name="Name">Of its object.</param>
/// <param name="Tops">Where its hills are highest and its valleys lowest: x and height. It begins and ends level, at height 0.</param>
internal sealed record RoadPiece(string Name, params CurveKey[] Tops)
{
    public const float Length = 175;

    /// <summary>So that wheels roll level over the seam.</summary>
    private const float LevelEnd = 8;

    /// <summary>What may stand behind the road, from left to right. An empty name is a gap.</summary>
    public required string[][] Sceneries { get; init; }

    /// <summary>What may happen on the way: in each case some things.</summary>
    public RoadToy[][] Toys { get; init; } = [];

    /// <summary>How deep wheels sink into the snow, from 0 to 1 at each x; null for deep snow everywhere.</summary>
    public Curve? Snow { get; init; }

    public Curve Heights { get; } = new([(0, 0), (LevelEnd, 0), .. Tops, (Length - LevelEnd, 0), (Length, 0)]);

    /// <summary>Switched off: whoever lays the road switches it on.</summary>
    public SceneObject Make(RoadDress dress)
    {
        SceneObject[] sceneries = [.. Sceneries.Select(drawings => Asleep("Scenery", RoadScenery.Row(Heights, Length, drawings)))];
        SceneObject[] toys = [.. Toys.Select(things => Asleep("Toys", [.. things.Select(toy => toy.Make(dress, Heights))]))];
        return new SceneObject(Name, [
            RoadGround.Make(dress, Heights, Length, snow: Snow), RoadScenery.Underground(Heights, Length), .. sceneries, .. toys,
            new TrackPiece { environmentObjects = sceneries, entertainmentObjects = toys },
        ])
        {
            Active = false,
        };
    }

    private static SceneObject Asleep(string name, params ReadOnlySpan<SceneItem> parts) => new(name, parts) { Active = false };
}
