namespace Playhouse.Games.Boats;

/// <summary>Places things of several kinds between the islands.</summary>
public sealed class RandomGenerationOffIslands : RoutePlacer
{
    internal GenerablObjects[] _generablObjects = [];

    /// <summary>The middles of large things on the ground.</summary>
    internal float[] _reefs = [];

    /// <summary>The least distance from the end of a shallow, where a boat dips its bow, to what needs room.</summary>
    private const float ShallowMargin = 12;

    /// <summary>The least distance from a reef, or from where boats come down, to what needs room: a boat fits in between.</summary>
    private const float Margin = 10;

    private readonly List<(float Left, float Right)> _taken = [];

    /// <summary>Kinds whose turn came where they had no room.</summary>
    private readonly List<GenerablObjects> _passedOver = [];

    private IslandEdges[] _islandEdges = [];

    /// <summary>The index of the island before which the last thing was placed.</summary>
    private int _index = 1;

    private float NextX => Transform.Position.X + _elapsed;

    /// <summary>Places all things, once the islands lie where they belong.</summary>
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
            else if (NextKind(kinds) is { } kind)
                Generate(kind);
        }
    }

    public void InitializeGeneration()
    {
        if (IslandsPositionsAndSizes.instance is { } islands)
            _islandEdges = [.. islands.IslandsInfo.Values];
        foreach (var sand in Scenes.FindAll<SandScrape>(Search.All))
            if (sand.Get<Collider>()!.WorldBounds is var shallow)
                _taken.Add((shallow.Min.X - ShallowMargin, shallow.Max.X + ShallowMargin));
        foreach (var reef in _reefs)
            _taken.Add((reef - Margin, reef + Margin));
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
        GoToOpenSea();
        if (_elapsed >= _distance)
            return;
        CreateObject(template);
        GoOn();
    }

    /// <summary>Whether there is open sea. Ask from the left to the right.</summary>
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

    public void CreateObject(Template template)
    {
        var copy = template.Make(SceneObject);
        Place(copy, copy.Transform.Position.Y);
    }

    private void GoToOpenSea()
    {
        while (_elapsed < _distance && !CheckPosition(NextX))
            GoOn();
    }

    /// <returns>Null for a kind that has no room here. It comes as soon as there is some.</returns>
    private GenerablObjects? NextKind(URandom kinds)
    {
        var next = _passedOver.Find(HasRoom);
        if (next != null)
        {
            _passedOver.Remove(next);
            return next;
        }
        next = _generablObjects[kinds.Next()];
        if (HasRoom(next))
            return next;
        if (!next._done)
            _passedOver.Add(next);
        return null;
    }

    private void Generate(GenerablObjects kind)
    {
        if (kind.Landing is var (nearest, farthest))
            _taken.Add((NextX + nearest - Margin, NextX + farthest + Margin));
        GenerateFromObj(kind.Next());
    }

    /// <summary>One is left, and may be at the next place.</summary>
    private bool HasRoom(GenerablObjects kind) => !kind._done && !(kind.NeedsRoom && IsTaken(NextX));

    private bool IsTaken(float x) => _taken.Exists(room => x > room.Left && x < room.Right);
}
