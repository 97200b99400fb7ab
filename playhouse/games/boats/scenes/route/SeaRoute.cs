namespace Playhouse.Games.Boats;

/// <summary>What a trip brings: the sand with its places for islands, the islands, and all that is between them.</summary>
internal static class SeaRoute
{
    private const float FirstThing = 28;
    private const float LastThing = 940;

    /// <summary>The share of that way that islands leave free.</summary>
    private const float OpenShare = 0.82f;

    /// <summary>The least and greatest distance from one thing to the next, in shares of the mean one.</summary>
    private static readonly Vector2 _spread = (0.7f, 1.3f);

    /// <param name="horizon">Islands go up and down with it.</param>
    public static void AddTo(SceneObject root, Transform camera, Transform horizon, Port port, IslandButtons buttons)
    {
        SandBanks.AddTo(root);
        SurfaceAnimals.AddTo(root);
        TubFriend.AddTo(root);
        var list = IslandLists.Of(port);
        var islands = new IslandsGeneration
        {
            _templatesLists = [new(port.Id, list.Name)],
            _islandAssetReferences = [list],
            _distance = SeaScene.Length,
            _horizont = horizon,
            _waterObjectsGenerator = AddThings(root, port),
            _frontIslandsGenerator = SeaCoast.AddNearCoast(root, camera, port.Coast),
            _openButton = buttons.Open,
            _closeButton = buttons.Close,
            _sprayButton = buttons.Spray,
        };
        islands._onOpen.Add(static () => LetSteer(false));
        islands._onClose.Add(static () => LetSteer(true));
        root.Add("Islands", new IslandsPositionsAndSizes(), islands);
    }

    /// <summary>Something that may be on the way to any port.</summary>
    /// <param name="landing">From one that throws boats, the nearest and the farthest place at which they come down.</param>
    public static GenerablObjects Everywhere(Template[] templates, int count, bool needsRoom = false, Vector2? landing = null) =>
        To(ConstantsBoat.Ports, templates, count, needsRoom, landing);

    /// <summary>A guest, on the way to the ports that name it.</summary>
    public static GenerablObjects With(SeaGuest guest, Template template, int count) =>
        To([.. Ports.All.Where(port => port.Guests.Contains(guest)).Select(port => port.Name)], [template], count);

    /// <summary>Something that is on the way to some ports alone.</summary>
    public static GenerablObjects To(string[] ports, Template[] things, int count, bool needsRoom = false, Vector2? landing = null) => new()
    {
        templates = things,
        maxCountOnTrack = count,
        isRandomUnique = true,
        NeedsRoom = needsRoom,
        Landing = landing,
        _canGenerateOnTrack = [.. ConstantsBoat.Ports.Select(port => new GenerateBool(port, ports.Contains(port)))],
    };

    /// <summary>Spreads all things evenly over the way, however many there are.</summary>
    private static RandomGenerationOffIslands AddThings(SceneObject root, Port port)
    {
        GenerablObjects[] kinds =
            [.. LooseThings.OnTheWay(), .. SurfaceAnimals.OnTheWay(), .. DeepAnimals.OnTheWay(), .. Slings.OnTheWay()];
        var count = kinds.Where(kind => !kind.IsForbiddenAt(port.Name)).Sum(kind => kind.maxCountOnTrack);
        var things = new RandomGenerationOffIslands
        {
            _generablObjects = kinds,
            _reefs = [.. SandBanks.ReefPlaces],
            initElapsedDistance = FirstThing,
            _distance = LastThing,
            _intervalMinMax = (LastThing - FirstThing) * OpenShare / count * _spread,
        };
        root.Add("Things on the way", things);
        return things;
    }

    /// <summary>At an open island no finger on the sea steers the boat.</summary>
    private static void LetSteer(bool isOn) => BoatFloat.instance?.Get<Collider>()?.Enabled = isOn;
}
