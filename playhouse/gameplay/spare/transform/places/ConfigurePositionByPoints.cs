namespace Playhouse.Gameplay;

/// <summary>Places objects at given points, one after the other, and then again from the first.</summary>
public sealed class ConfigurePositionByPoints : Component, ITransformPositionConfigurable
{
    /// <summary>The points are relative to the parent of each object.</summary>
    internal bool _isLocal;
    internal Vector3[] _positionPoints = [];

    private int _currentPointId;

    public void ShuffleListPositions()
    {
        // Scenes may keep the array as a table that the next visit finds in order.
        _positionPoints = [.. _positionPoints];
        Chance.Shuffle(_positionPoints);
    }

    public void ConfigurePosition(SceneObject item)
    {
        if (_currentPointId >= _positionPoints.Length)
            _currentPointId = 0;
        var point = _positionPoints[_currentPointId];
        if (_isLocal)
            item.Transform.LocalPosition = point;
        else
            item.Transform.Position = point;
        _currentPointId++;
    }

    public void Dispose() => _currentPointId = 0;
}
