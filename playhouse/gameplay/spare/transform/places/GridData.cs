/*
 * Carries the measures of a grid as an asset, without checking or computing anything.
 */
namespace Playhouse.Gameplay;

public class GridData : Asset
{
    internal int _rows;
    internal int _columns;
    internal float _cellSize;

    public float CellSize => _cellSize;

    public (int Rows, int Columns) GetDimension() => (_rows, _columns);
}
