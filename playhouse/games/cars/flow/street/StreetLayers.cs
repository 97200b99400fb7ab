namespace Playhouse.Games.Cars;

/// <summary>Draws the layers of the street along with the row of cars, far ones less than near ones.</summary>
internal sealed class StreetLayers : Component
{
    /// <summary>The row of cars. At x 0, its first car is in the middle of the picture.</summary>
    internal LayoutRect _row = null!;
    internal (Transform Layer, float Share)[] _layers = [];

    public void Follow()
    {
        foreach (var (layer, share) in _layers)
            layer.SetLocalPositionX(_row.AnchoredPosition.X / Screen.PixelsPerUnit * share);
    }
}
