using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Constellations far behind the plane, one at a time. A touch shows who they are.</summary>
internal static class SkyConstellations
{
    /// <summary>Their z.</summary>
    private const float Depth = 90;

    private const float Scale = 9;

    /// <summary>Of the camera, at which the first one may come.</summary>
    private const float Lowest = 62;

    /// <summary>With the stars in the order in which the line goes through them.</summary>
    private static readonly (string Name, string Stars)[] _all =
        [("bear", "iabcdefghi"), ("swan", "abcdefghid"), ("rabbit", "aedbdchgifc")];

    public static void Add(SceneObject root, SceneObject camera)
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
        var constellation = Constellation.Make(
            name, stars, Scale, FlightSky.CloudOrder, "constellation-twinkles", new ConstellarFade { _lowest = Lowest - 6 });
        constellation.Add(new ConstellationSpawnedObject());
        return constellation;
    }
}
