namespace Playhouse.Gameplay;

/// <summary>The places of a grid, from the lower left cell at the origin.</summary>
public sealed class CellGrid(int rows, int columns, float cellSize)
{
    private readonly Vector2[,] _cellPoints = new Vector2[rows, columns];

    public CellGrid Build()
    {
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
                _cellPoints[row, column] = (column * cellSize, row * cellSize);
        return this;
    }

    /// <summary>The cells' places, indexed by row and column.</summary>
    public Vector2[,] GetCellPositions() => _cellPoints;
}
