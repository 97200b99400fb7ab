namespace Playhouse.Gameplay;

/// <summary>Tries places for an object until one is free. Without a checker or a configurator it takes those of its own object.</summary>
public sealed class PlacedObjectsToFreePosition : Component
{
    internal int _positionCount;
    internal IPlaceChecker? _occupiedPlacesChecker;
    internal ITransformPositionConfigurable? _transformPositionConfigurable;

    /// <summary>It stays at the last place that was tried.</summary>
    internal readonly SceneEvent<SceneObject> _notFindPlaceForObject = new();

    public void OnPlacedObject(SceneObject placed)
    {
        _occupiedPlacesChecker ??= Get<IPlaceChecker>()!;
        _transformPositionConfigurable ??= Get<ITransformPositionConfigurable>()!;
        for (var i = 0; i < _positionCount; i++)
        {
            _transformPositionConfigurable.ConfigurePosition(placed);
            if (_occupiedPlacesChecker.CanPlacedObjectToPosition(Measure(placed)))
                return;
        }
        _notFindPlaceForObject.Raise(placed);
    }

    private static ShapeBorderPositionValues Measure(SceneObject placed)
    {
        var shape = placed.Get<IObjectShapeBounds>()!;
        shape.InitializeShapeBounds();
        return shape.GetValue();
    }
}
