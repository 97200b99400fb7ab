using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>Builds the ports on the map, each with something that moves.</summary>
internal static class MapIslands
{
    private static readonly (string Port, string Part, Func<OnSelectionSceneAnimation> Life)[] _lives =
    [
        ("seaport", "boat", static () => Rocks(degrees: 7, seconds: 1.3f)),
        ("norway", "cloud", static () => Drifts((0.55f, 0), seconds: 5)),
        ("wizard", "moon", static () => Rocks(degrees: 9, seconds: 1.9f)),
        ("dino", "smoke", static () => Drifts((0.06f, 0.14f), seconds: 1.1f)),
        ("pirate", "flag", static () => Rocks(degrees: 4, seconds: 0.8f)),
    ];

    public static SceneObject Make(Port port)
    {
        var island = Content.Figure($"boats/map-{port.Drawings}");
        var (_, part, life) = _lives.Single(island => island.Port == port.Drawings);
        island.Get<Figure>()!.Part(part).Add(life());
        return island;
    }

    private static OnSelectionSceneAnimation Rocks(float degrees, float seconds) =>
        new() { _rotation = (0, 0, degrees), _rotationTime = seconds, _rotationEaseType = Ease.InOutSine };

    private static OnSelectionSceneAnimation Drifts(Vector2 way, float seconds) =>
        new() { _moveOffset = way, _moveTime = seconds, _moveEaseType = Ease.InOutSine };
}
