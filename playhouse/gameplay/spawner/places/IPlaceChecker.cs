namespace Playhouse.Gameplay;

/// <summary>Knows which places are taken.</summary>
public interface IPlaceChecker
{
    void Initialize();

    /// <summary>Takes the place, unless it is taken.</summary>
    bool CanPlacedObjectToPosition(ShapeBorderPositionValues area);
}
