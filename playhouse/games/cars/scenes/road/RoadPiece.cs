namespace Playhouse.Games.Cars;

/// <summary>A piece of the race's road.</summary>
/// <param name="Name">The name of its object.</param>
/// <param name="Tops">Where its hills are highest and its valleys lowest: x and height. It begins and ends level, at height 0.</param>
internal sealed record RoadPiece(string Name, params CurveKey[] Tops)
{
    public const float Length = 175;

    /// <summary>How long both ends are level, so that wheels roll smoothly over the seam.</summary>
    private const float LevelEnd = 8;

    /// <summary>What may stand behind the road, from left to right. An empty name is a gap.</summary>
    public required string[][] Sceneries { get; init; }

    /// <summary>What may happen on the way: in each case some things.</summary>
    public RoadToy[][] Toys { get; init; } = [];

    /// <summary>How deep wheels sink into the snow, from 0 to 1 at each x; null for deep snow everywhere.</summary>
    public Curve? Snow { get; init; }

    /// <summary>The piece is laid in each race.</summary>
    public bool IsInEachRace { get; init; }

    public Curve Heights { get; } = new([(0, 0), (LevelEnd, 0), .. Tops, (Length - LevelEnd, 0), (Length, 0)]);

    public Template AsTemplate(RoadStyle style) => new(Name, () => Make(style));

    private SceneObject Make(RoadStyle style) => new(Name,
        RoadGround.Make(style, Heights, Length, snow: Snow),
        RoadScenery.Underground(Heights, Length),
        new TrackPiece
        {
            environmentObjects =
            [
                .. Sceneries.Select(drawings => new Template("Scenery", () => RoadScenery.Row(Heights, Length, drawings))),
            ],
            entertainmentObjects = [.. Toys.Select(toys => new Template("Toys", () => MakeToys(toys, style)))],
        });

    private SceneObject MakeToys(RoadToy[] toys, RoadStyle style) => new("Toys", [.. toys.Select(toy => toy.Make(style, Heights))]);
}
