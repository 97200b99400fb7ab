using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Places things at its own height in loose rows, each from the left of the screen to its right.</summary>
internal sealed class SequentialByScreenWidthPositionsConfigurator : Component, ITransformPositionConfigurable
{
    /// <summary>Units from the left edge of the screen to the left end of a row.</summary>
    internal float _leftOffset;

    /// <summary>Units from the right edge of the screen to the right end of a row; negative within the screen.</summary>
    internal float _rightOffset;

    /// <summary>The least distance of two neighbors.</summary>
    internal float _itemsOffset;

    /// <summary>The greatest distance, as a multiple of the least.</summary>
    internal float _itemsOffsetRangeMultiplier = 2;
    internal int _maxRowItemCount = 4;

    private int _currentItemCount;
    private float _minX = float.MinValue;
    private float _maxX = float.MaxValue;
    private float _lastPosition = float.MaxValue;

    private float GreatestOffset => _itemsOffset * _itemsOffsetRangeMultiplier;

    /// <summary>Measures the screen. Comes before the first thing, and again after <see cref="Dispose"/>.</summary>
    public void Init()
    {
        var screen = new CameraBorders().GetCameraRect();
        _minX = screen.LeftBottom.X + _leftOffset;
        _maxX = screen.RightBottom.X + _rightOffset;
    }

    public void ConfigurePosition(SceneObject item) =>
        item.Transform.Position = (GetNewPosition(), Transform.Position.Y, item.Transform.Position.Z);

    /// <summary>The x of the next thing.</summary>
    public float GetNewPosition()
    {
        var first = Chance.Range(_minX, _minX + GreatestOffset);
        var next = Chance.Range(_lastPosition + _itemsOffset, _lastPosition + GreatestOffset);
        if (_currentItemCount == 0 || next >= _maxX)
        {
            _currentItemCount = 1;
            return _lastPosition = first;
        }
        _currentItemCount = (_currentItemCount + 1) % _maxRowItemCount;
        return _lastPosition = next;
    }

    public void Dispose()
    {
        _currentItemCount = 0;
        _lastPosition = _maxX = float.MaxValue;
        _minX = float.MinValue;
    }
}
