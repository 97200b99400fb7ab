namespace Playhouse.Gameplay;

/// <summary>Lets nothing be placed with its middle inside the circle around an obstacle, or around what was placed before.</summary>
public sealed class OccupiedPlacesChecker : Component, IPlaceChecker
{
    /// <summary>The obstacles that always stand there.</summary>
    internal IObjectShapeBounds[] _objectShapeBounds = [];

    private readonly List<ShapeBorderPositionValues> _shapeBorderPositionValues = new(10);

    /// <summary>Call it before the first object is placed; again to forget all that were placed.</summary>
    public void Initialize()
    {
        _shapeBorderPositionValues.Clear();
        foreach (var obstacle in _objectShapeBounds)
            _shapeBorderPositionValues.Add(obstacle.GetValue());
    }

    public bool CanPlacedObjectToPosition(ShapeBorderPositionValues area)
    {
        foreach (var occupied in _shapeBorderPositionValues)
            if (Vector2.Distance(area.Center, occupied.Center) < occupied.Offset)
                return false;
        _shapeBorderPositionValues.Add(area);
        return true;
    }
}
