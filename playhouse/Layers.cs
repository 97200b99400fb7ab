namespace Playhouse;

/// <summary>The layers that all games share.</summary>
internal static class Layers
{
    private static readonly string[] _sorting =
        ["BackgroundTouch", "Default", "Middle_1", "Middle_2", "Vehicle", "OverVehicle", "ForegroundObjects", "Popup"];

    private static readonly (int Layer, string Name)[] _objects =
    [
        (9, "Popup"), (10, "HUD"), (11, "HUDPopup"),
        (12, "Ground"), (13, "Water"), (14, "Cars"), (15, "Upgrades"), (16, "BackgroundTouch"), (17, "Photo"),
    ];

    public static void Define()
    {
        SortingLayers.Define(_sorting);
        foreach (var (layer, name) in _objects)
            ObjectLayers.Name(layer, name);
    }
}
