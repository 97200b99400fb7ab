/*
 * Holds the table of limits, measures those whose names match and prints a line for each. AllHold
 * picks the limits, BestOf takes the lowest figure from a limit's rounds, and Tell compares it
 * with the maximum and prints the verdict. A limit that isn't in the table is not measured here,
 * so a new one has to be added to it.
 */
using Playhouse.Games.Boats;
using Playhouse.Games.Cars;
using Playhouse.Games.Planes;

namespace Bench.Limits;

/// <summary>Measures every limit and prints its figure.</summary>
internal static class LimitCheck
{
    /// <summary>
    /// The table is built once, when the class is first used. Scenes are passed as functions, so
    /// that listing a limit doesn't yet open its scene.
    /// </summary>
    private static readonly ILimit[] _all =
    [
        new MovingSprites(), new RunningTweens(), new AnimatedFigures(), new LivingParticles(), new PileOfCircles(), new PaintedStrokes(),
        new CanvasStrokes(), new CanvasFills(), new PooledDrifters(), new DraggableAnswers(), new BuiltPicture(), new PictureParty(),
        new RunningUiTweens(), new SignalHits(), new StoredEvent(), new SavedPainting(), new TakenPhoto(),
        new RacedFrames("a frame of the cars' race", max: 2, static () => new RacingScene()),
        new RacedFrames("a frame near the end of the snow race", max: 3, RacingScene.AtEndOfSnow),
        new SailedFrames(), new NightAtSea(), .. OfIslands(), new SeaTextures(), new MadeRoute(),
        new SkyFrames(), new SiteFrames(), new SwitchedBlock(), new FlightPhoto(), new SkyPhoto(), new SkyTextures(),
        new SnowGarbage(), .. OfRoads(), new RacePhoto(), new LandingPhoto(),
        new RubbedVehicle("the cars' garage", max: 4, static () => new CarsScene(ConstantsCars.GarageStandardScene)),
        new RubbedVehicle("the boathouse", max: 2, static () => new BoatsScene(ConstantsBoat.GarageScene)),
        new RubbedVehicle("the planes' hangar", max: 2, static () => new PlanesScene(ConstantsPlanes.garageScene)),
        new MagicInHall(), new OpenedPanel(), new TracedShape(), new FlownFrames(), new BuiltDressingGame(), new DressedHeroes(),
        new ShownPopup(), new FlyingShapes(), new ReadLevels(), new EnteredRooms(), new CarriedTower(),
        new DownloadFrames("a frame of the menu while 20 MB come in", static () => new DownloadingMenu()),
        new DownloadFrames("a frame of the menu while a book of 20 MB comes in and unpacks", static () => new MenuWithBook()),
        new ReadPage(), new SwumSea(), new LedThroughMaze(), new TurnedPage(), new CurledFrames(), new BrushedPicture(), new StarryNight(),
        new ScrolledText(), new FlippedPage(), new BookTextures(), new FlungFair(),
        new BookFromShelf("a book", id: 1, max: 2.5), new BookFromShelf("the wrapped book on its table", id: 4, max: 3.9),
        new BookFromShelf("a book", id: 1, max: 1, isWayBack: true),
        new SteadyGarbage(), new FirstFrame(),
    ];

    /// <summary>
    /// Each island with a game adds two limits, one for its frames and one for its opening.
    /// </summary>
    private static IEnumerable<ILimit> OfIslands() =>
        Islands.WithGame.SelectMany(island => (ILimit[])[new IslandFrames(island), new IslandOpening(island)]);

    /// <summary>
    /// Two races with two figures each make four limits. The function passed last picks which
    /// figure of the road is compared with the maximum.
    /// </summary>
    private static IEnumerable<ILimit> OfRoads()
    {
        foreach (var race in (RaceKind[])[RaceKind.Day, RaceKind.Night])
        {
            yield return new RoadLimit(race, "a frame on the busiest piece", 3, static road => road.BusiestPiece);
            yield return new RoadLimit(race, "the frame that switches a piece", 8, static road => road.LongestSwitch);
        }
    }

    /// <param name="part">Of the names of those to measure.</param>
    /// <exception cref="ArgumentException">No name has it.</exception>
    public static bool AllHold(string part = "")
    {
        // The match is case-sensitive and may hit several names. The empty default is part of
        // every name, so it selects the whole table.
        var limits = Array.FindAll(_all, limit => limit.Name.Contains(part));
        if (limits is [])
            throw new ArgumentException(
                $"No limit has \"{part}\" in its name. There are:\n{string.Join('\n', _all.Select(limit => limit.Name))}");
        // Count goes through all the chosen limits, so each is measured and printed even after a
        // miss. All would stop at the first one that fails.
        return limits.Count(limit => !Tell(limit.Name, BestOf(limit), limit.Max, limit.Unit)) == 0;
    }

    /// <summary>Prints a limit's line; true when it holds.</summary>
    public static bool Tell(string name, double figure, double max, string unit)
    {
        // A figure equal to the maximum still holds. The comparison uses the full value but the
        // line shows three decimals, so 1.0004 against 1 prints as 1 and is missed.
        var holds = figure <= max;
        Console.WriteLine($"{(holds ? "held  " : "MISSED")} {name}: {figure:0.###} {unit}, at most {max:0.###}");
        return holds;
    }

    /// <summary>
    /// Rounds that give 1.3, 0.9 and 1.1 count as 0.9. Rounds must be at least 1, because Min
    /// throws on an empty sequence.
    /// </summary>
    private static double BestOf(ILimit limit) => Enumerable.Range(0, limit.Rounds).Min(_ => limit.Measure());
}
