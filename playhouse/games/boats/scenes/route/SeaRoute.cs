namespace Playhouse.Games.Boats;

/// <summary>What a trip brings: the sand with its places for islands, the islands, and all that is between them.</summary>
internal static class SeaRoute
{
    private const float FirstThing = 28;
    private const float LastThing = 940;

    /// <summary>From one thing to the next: with all of them the row ends where the way does.</summary>
    private static readonly Vector2 _interval = (7, 13);

    /// <param name="horizon">Islands go up and down with it.</param>
    public static void Add(SceneObject root, Transform camera, Transform horizon, Port port)
    {
        SandBanks.Add(root);
        SurfaceAnimals.Add(root);
        var buttons = IslandButtons.Add(root);
        var islands = new IslandsGeneration
        {
            _templatesLists = IslandLists.Names,
            _islandAssetReferences = [IslandLists.Of(port)],
            _distance = SeaScene.Length,
            _horizont = horizon,
            _waterObjectsGenerator = AddThings(root),
            _frontIslandsGenerator = SeaCoast.AddNearCoast(root, camera, port.World),
            _openButton = buttons.Open,
            _closeButton = buttons.Close,
            _sprayButton = buttons.Spray,
        };
        islands._onOpen.Add(static () => FeelSea(false));
        islands._onClose.Add(static () => FeelSea(true));
        root.Add("Islands", new IslandsPositionsAndSizes(), islands);
    }

    /// <summary>Something that may be on the way to any port.</summary>
    public static GenerablObjects Everywhere(Template[] templates, int count) => To(ConstantsBoat.Ports, templates, count);

    /// <summary>Something that is on the way to some ports alone.</summary>
    public static GenerablObjects To(string[] ports, Template[] templates, int count) => new()
    {
        templates = templates,
        maxCountOnTrack = count,
        isRandomUnique = true,
        _canGenerateOnTrack = [.. ConstantsBoat.Ports.Select(port => new GenerateBool(port, ports.Contains(port)))],
    };

    private static RandomGenerationOffIslands AddThings(SceneObject root)
    {
        var things = new RandomGenerationOffIslands
        {
            _generablObjects = [.. LooseThings.OnTheWay(), .. SurfaceAnimals.OnTheWay(), .. DeepAnimals.OnTheWay()],
            initElapsedDistance = FirstThing,
            _distance = LastThing,
            _intervalMinMax = _interval,
        };
        root.Add("Things on the way", things);
        return things;
    }

    /// <summary>At an open island no finger steers the boat.</summary>
    private static void FeelSea(bool isFelt) => BoatFloat.instance?.Get<Collider>()?.Enabled = isFelt;
}
