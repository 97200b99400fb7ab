/*
 * Builds a port's figure for the map and adds the port's own movement to one of its parts; Rocks
 * and Drifts make such movements.
 */
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>Builds the ports on the map, each with something that moves.</summary>
internal static class MapIslands
{
    public static SceneObject Make(Port port)
    {
        var island = Content.Figure($"boats/map-{port.Drawings}");
        var (part, movement) = port.LifeOnMap;
        // The port holds a function and not a finished component, so every island built gets a
        // movement of its own.
        island.Get<Figure>()!.Part(part).Add(movement());
        return island;
    }

    public static OnSelectionSceneAnimation Rocks(float degrees, float seconds) =>
        new() { _rotation = (0, 0, degrees), _rotationTime = seconds, _rotationEaseType = Ease.InOutSine };

    public static OnSelectionSceneAnimation Drifts(Vector2 way, float seconds) =>
        new() { _moveOffset = way, _moveTime = seconds, _moveEaseType = Ease.InOutSine };
}
