using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>Lays out the islands of a trip, and then whatever floats between them.</summary>
[HookOrder(1)] // The sand has its places by then, and the port its name.
public sealed partial class IslandsGeneration : Component
{
    internal IslandGeneratorTemplate[] _templatesLists = [];

    /// <summary>The lists of islands, found by their names.</summary>
    internal Template[] _islandAssetReferences = [];

    /// <summary>Nothing is laid out unless it is greater than 0.</summary>
    internal float _distance = 100;

    /// <summary>The islands go up and down with it.</summary>
    internal Transform _horizont = null!;
    internal RandomGenerationOffIslands? _waterObjectsGenerator;
    internal RandomGenerationOffIslands? _frontIslandsGenerator;

    private const float MinDistance = 35;
    private const float MoveRight = 15;
    private const float Depth = 0.5f;

    private static readonly PerRun<IslandsGenerationList?> _lastIslandTemplatesList = new();

    private readonly Dictionary<IslandGenerationParameters, Vector3> _spawnPointsDictionary = [];
    private List<IslandGenerationParameters> _generables = [];
    private IslandsPositionsAndSizes _islandsPosAndSize = null!;
    private IslandsGenerationList? _port;
    private float _lastIslandPositionX;

    /// <summary>A large island lies at the place before.</summary>
    private bool _isBigIsland;

    /// <summary>A large island has left the place before its own empty.</summary>
    private bool _skipped;

    /// <summary>The list of the trip that was laid out last.</summary>
    public static IslandsGenerationList? lastIslandTemplatesList
    {
        get => _lastIslandTemplatesList.Value.Alive();
        private set => _lastIslandTemplatesList.Value = value;
    }

    protected override void OnWake()
    {
        _closeButton?.Clicked.Add(Island.CloseIsland);
        _islandsPosAndSize = Get<IslandsPositionsAndSizes>()!;
    }

    protected override void OnEnable() => ListenUntilDisabled(SceneTransition.OnBoatsLoaded, Init);

    public void Init()
    {
        SceneTransition.OnBoatsLoaded.Remove(Init);
        GetPort();
        Generate();
        if (BoatData.instance is { } holder)
            holder.islandDictionary = _spawnPointsDictionary;
        _waterObjectsGenerator?.GenerateOffIslands();
        _frontIslandsGenerator?.GenerateOffIslands();
    }

    /// <summary>Makes the list of the chosen port. Without one there are no islands, and the trip goes on.</summary>
    public void GetPort()
    {
        lastIslandTemplatesList?.SceneObject.Destroy();
        lastIslandTemplatesList = null;
        var port = BoatsManager.instance?.CurrentPort ?? "";
        var name = Array.Find(_templatesLists, list => port.Contains(list.portName.ToString())).templateName;
        if (Array.Find(_islandAssetReferences, template => template.Name == name) is not { } reference)
        {
            Log.Error($"No list of islands for \"{port}\": its sea has none");
            return;
        }
        _port = lastIslandTemplatesList = reference.Make(SceneObject.Scene!.Root).Get<IslandsGenerationList>();
        if (_port == null)
            Log.Error("IslandsGenerationList is null");
    }

    /// <summary>The islands that keep their order, and then the others, shuffled.</summary>
    public List<IslandGenerationParameters> GetGenerablesList()
    {
        var all = _port?.templates ?? [];
        var islands = all.Where(static island => island.obj != null).ToLookup(static island => island.isConsistently);
        var missing = all.Count(static island => island.obj == null);
        if (missing > 0)
            Log.Error($"\"{_port!.SceneObject.Name}\" lists {missing} islands without a template: the trip goes on without them");
        return [.. islands[true], .. islands[false].ToArray().Shuffle()];
    }

    public void Generate()
    {
        if (_templatesLists.Length == 0 || _distance <= 0 || RandomSandGenerator.instance is not { } sand)
            return;
        _generables = GetGenerablesList();
        foreach (var spawn in sand.islandSpawns)
            if (GetNextTemplate(spawn) is not { } entry)
                _isBigIsland = false;
            else if (!TrySkipPlace(MadeOf(entry)))
                Place(entry, spawn);
    }

    public IslandGenerationParameters? GetNextTemplate(Transform spawn) =>
        _generables.Find(island => island.MayLieAt(spawn.Position.X));

    /// <summary>Asleep until it has its place.</summary>
    private static SceneObject MadeOf(IslandGenerationParameters entry) => entry.Island ??= entry.obj!.MakeAsleep();

    /// <summary>A large island has an empty place before and behind it.</summary>
    private bool TrySkipPlace(SceneObject island)
    {
        if (!_skipped && island.Get<BigIsland>() is { isBigIsland: true })
        {
            _isBigIsland = false;
            return _skipped = true;
        }
        if (_isBigIsland)
        {
            _isBigIsland = false;
            return true;
        }
        _skipped = false;
        return false;
    }

    private void Place(IslandGenerationParameters entry, Transform spawn)
    {
        var island = entry.Island!;
        if (spawn.Position.X - _lastIslandPositionX < MinDistance)
            spawn.Position += (MoveRight, 0, 0);
        _lastIslandPositionX = spawn.Position.X;
        island.Transform.Position = (spawn.Position.X, island.Transform.Position.Y, Depth);
        SceneObject.Add(island);
        entry.IsPasted = true;
        _islandsPosAndSize.AddIslandInfo(island);
        _spawnPointsDictionary[entry] = spawn.Position;
        HandleIsland(island);
    }
}
