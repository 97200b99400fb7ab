namespace Playhouse.Gameplay;

/// <summary>Knows which places are taken.</summary>
public interface IPlaceChecker
{
    void Initialize();

    /// <summary>Whether the place is free. If so, it is taken from now on.</summary>
    bool CanPlacedObjectToPosition(ShapeBorderPositionValues area);
}
