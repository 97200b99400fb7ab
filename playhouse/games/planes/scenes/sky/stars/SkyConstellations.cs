using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>Constellations far behind the plane, one at a time. They wake when the plane or a finger comes by.</summary>
internal static class SkyConstellations
{
    /// <summary>The depth at which they stand.</summary>
    private const float Depth = 90;

    private const float Scale = 9;

    /// <summary>The lowest height of the camera at which one may come.</summary>
    private const float Lowest = 62;

    /// <summary>The constellations, with their stars in the order in which the line goes through them.</summary>
    private static readonly (string Name, string Stars)[] _all =
        [("bear", "iabcdefghi"), ("swan", "abcdefghid"), ("rabbit", "aedbdchgifc")];

    private static readonly ConstellationLook _look = new()
    {
        Alpha = 0.8f,
        LineWidth = 0.06f,
        Rests =
        [
            Stretch("figure", ToAndFro(Constellation.RestSeconds, 3, 0.98f, 1.03f)),
            Scale("eyes*", Blinks.At(1.5f, 4.2f, 7)),
        ],
        Reactions =
        [
            Show("eyes", (0.1f, "awake"), (4.6f, null)),
            Turn("figure", (0, 0), (0.4f, 5), (0.9f, -4), (1.4f, 3), (2, 0)),
            Stretch("figure", (0, 1), (0.25f, 0.88f), (0.7f, 1.16f), (1.1f, 0.96f), (1.5f, 1.04f), (2, 1)),
        ],
    };

    public static void AddTo(SceneObject root, SceneObject camera)
    {
        var place = root.Add("Constellations", at: (0, 0, Depth));
        place.Add(new ConstellarSpawner
        {
            _camera = camera,
            _spawnContainer = place,
            _templates = [.. _all.Select(static one => new Template(one.Name, () => Make(one.Name, one.Stars)))],
            _awayDistance = 190,
            cameraYMin = Lowest,
        });
    }

    private static SceneObject Make(string name, string stars)
    {
        var group = new UiGroup();
        var fade = new ConstellarFade { _lowest = Lowest - 6, _group = group, shownAlpha = 0.6f };
        var constellation = Constellation.Make(name, stars, Scale, FlightSky.CloudOrder, "constellation-twinkles", fade, _look);
        constellation.Add(group);
        constellation.Add(new ConstellationSpawnedObject());
        constellation.Add(new LowerViewAnchor());
        constellation.Add(new DistantGreeter());
        return constellation;
    }
}
