namespace Playhouse.Gameplay;

/// <summary>Places objects below it on the cells of a grid, one after the other, and then again from the first.</summary>
public sealed class ConfigureGridPositions : Component, ITransformPositionConfigurable
{
    internal GridData _gridData = null!;

    private readonly List<Vector2> _listCell = [];
    private int _currentIndex;

    /// <summary>
    /// Makes the cells, and moves itself so that their middle is the world's origin. Call it before the first object is placed.
    /// </summary>
    public void Setup()
    {
        Dispose();
        var (rows, columns) = _gridData.GetDimension();
        var size = _gridData.CellSize;
        foreach (var cell in new CellGrid(rows, columns, size).Build().GetCellPositions())
            _listCell.Add(cell);
        Transform.Position = new Vector2(columns - 1, rows - 1) * (-size / 2);
    }

    public void ShuffleListPositions() => Chance.Shuffle(_listCell);

    public void ConfigurePosition(SceneObject item)
    {
        if (_listCell.Count == 0)
            throw new InvalidOperationException($"{this} has no cells: call {nameof(Setup)} first");
        item.Transform.LocalPosition = _listCell[_currentIndex];
        _currentIndex = (_currentIndex + 1) % _listCell.Count;
    }

    /// <summary>Forgets the cells, until the next <see cref="Setup"/>.</summary>
    public void Dispose()
    {
        _listCell.Clear();
        _currentIndex = 0;
    }
}
