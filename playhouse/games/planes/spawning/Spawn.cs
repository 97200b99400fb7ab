namespace Playhouse.Games.Planes;

/// <summary>Scatters things over a grid when its scene opens, another picture each time.</summary>
public sealed class Spawn : Component
{
    /// <summary>Width and height of the area, which begins at its object.</summary>
    internal Vector2 _spawnSquare;

    /// <summary>The side of a cell.</summary>
    internal float _sectorSize;
    internal Template[] _objects = [];

    /// <summary>About every second cell stays empty.</summary>
    internal bool _generateRandomly;

    /// <summary>How far a thing may stand from the middle of its cell.</summary>
    internal float _positionOffset;

    private readonly List<Vector2> _sectorPositions = [];

    protected override void OnWake()
    {
        ListSectors();
        foreach (var middle in _sectorPositions)
            if (!_generateRandomly || Chance.Half())
                Chance.Pick(_objects).Make(at: (Vector3)(middle + Offset()), parent: Transform.Parent?.SceneObject);
    }

    private void ListSectors()
    {
        var side = MathF.Abs(_sectorSize);
        var from = (Vector2)Transform.LocalPosition + (side / 2, side / 2);
        for (var row = 0; row < (int)(_spawnSquare.Y / side); row++)
            for (var column = 0; column < (int)(_spawnSquare.X / side); column++)
                _sectorPositions.Add(from + (column * side, row * side));
    }

    private Vector2 Offset()
    {
        var offset = new Vector2(Chance.Range(0, _positionOffset), Chance.Range(0, _positionOffset));
        return Chance.Half() ? offset : -offset;
    }
}
