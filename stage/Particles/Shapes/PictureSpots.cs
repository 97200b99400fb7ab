namespace Stage;

/// <summary>The opaque places of a sprite, in the texture's pixels. Copies of an emitter share them.</summary>
internal sealed class PictureSpots : IShared
{
    private readonly List<Vector2> _spots = [];
    private readonly Sprite _sprite;
    private readonly bool _isHollow;

    public PictureSpots(Sprite sprite, bool isHollow)
    {
        (_sprite, _isHollow) = (sprite, isHollow);
        sprite.Texture.KeepShape();
        if (sprite.Texture.Opaque is { } grid)
            Collect(grid);
    }

    public bool Fits(Sprite sprite, bool isHollow) => _sprite == sprite && _isHollow == isHollow;

    /// <summary>Any point near an opaque pixel, from the sprite's pivot in world units; false when all is clear.</summary>
    public bool Pick(out Vector2 spot)
    {
        spot = default;
        if (_spots.Count == 0)
            return false;
        spot = _spots[Chance.Range(0, _spots.Count)] + new Vector2(Chance.Share() - 0.5f, Chance.Share() - 0.5f) * OpaqueGrid.Step;
        spot = (spot - _sprite.Source.Min - _sprite.Pivot) / _sprite.PixelsPerUnit;
        return true;
    }

    private void Collect(OpaqueGrid grid)
    {
        var texture = _sprite.Texture;
        for (var row = 0; row < grid.Rows; row++)
            for (var column = 0; column < grid.Columns; column++)
            {
                var place = new Vector2(OpaqueGrid.PlaceOf(column, texture.Width), OpaqueGrid.PlaceOf(row, texture.Height));
                if (grid[column, row] && _sprite.Source.Contains(place) && !(_isHollow && IsInside(grid, column, row)))
                    _spots.Add(place);
            }
    }

    private static bool IsInside(OpaqueGrid grid, int column, int row) =>
        grid[column - 1, row] && grid[column + 1, row] && grid[column, row - 1] && grid[column, row + 1];
}
