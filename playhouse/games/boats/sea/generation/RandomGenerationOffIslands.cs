namespace Playhouse.Games.Boats;

/// <summary>Places things of several kinds between the islands.</summary>
public sealed class RandomGenerationOffIslands : PlacingAlongWay
{
    internal GenerablObjects[] _generablObjects = [];

    /// <summary>From the end of a shallow to what needs depth: there a boat dips its bow.</summary>
    private const float DepthMargin = 12;

    private IslandEdges[] _islandEdges = [];
    private Bounds[] _shallows = [];

    /// <summary>Of the island behind which the last thing was placed.</summary>
    private int _index = 1;

    /// <summary>Once the islands lie where they belong.</summary>
    public void GenerateOffIslands()
    {
        InitializeGeneration();
        RemoveElementsBasedOnPortNameBool();
        var kinds = new URandom(0, _generablObjects.Length - 1);
        while (Array.Exists(_generablObjects, static kind => !kind._done))
        {
            GoToOpenSea();
            if (!Array.Exists(_generablObjects, HasRoom))
                GoOn();
            else if (_generablObjects[kinds.Next()] is var kind && HasRoom(kind))
                GenerateFromObj(kind.Next());
        }
    }

    public void InitializeGeneration()
    {
        if (IslandsPositionsAndSizes.instance is { } islands)
            _islandEdges = [.. islands.IslandsInfo.Values];
        _shallows = [.. Scenes.FindAll<SandScrape>(Search.All).Select(static sand => sand.Get<Collider>()!.WorldBounds)];
        foreach (var kind in _generablObjects)
            if (kind.templates.Length == 0)
                kind.LeaveOut();
    }

    /// <summary>Leaves out what isn't seen on the way to this port.</summary>
    public void RemoveElementsBasedOnPortNameBool()
    {
        var port = BoatsManager.instance?.PortName ?? "";
        foreach (var kind in _generablObjects)
            if (kind.IsForbiddenAt(port))
                kind.LeaveOut();
    }

    /// <summary>Places one at the next free place, if there is any left.</summary>
    public void GenerateFromObj(Template template)
    {
        var isPlaced = false;
        for (; !isPlaced && _elapsed < _distance; GoOn())
        {
            isPlaced = CheckPosition(Transform.Position.X + _elapsed);
            if (isPlaced)
                CreateObject(template);
        }
    }

    /// <summary>There is open sea. Asked from the left to the right.</summary>
    public bool CheckPosition(float x)
    {
        if (_islandEdges.Length == 0 || x < _islandEdges[0].xLeft || x > _islandEdges[^1].xRight)
            return true;
        for (var i = _index; i < _islandEdges.Length; i++)
            if (x > _islandEdges[i - 1].xRight && x < _islandEdges[i].xLeft)
            {
                _index = i;
                return true;
            }
        return false;
    }

    private void GoToOpenSea()
    {
        while (_elapsed < _distance && !CheckPosition(Transform.Position.X + _elapsed))
            GoOn();
    }

    /// <summary>One is left, and may be at the next place.</summary>
    private bool HasRoom(GenerablObjects kind) => !kind._done && !(kind.NeedsDepth && IsShallow(Transform.Position.X + _elapsed));

    private bool IsShallow(float x) =>
        Array.Exists(_shallows, sand => x > sand.Min.X - DepthMargin && x < sand.Max.X + DepthMargin);

    public void CreateObject(Template template)
    {
        var copy = template.Make(SceneObject);
        Place(copy, copy.Transform.Position.Y);
    }
}
