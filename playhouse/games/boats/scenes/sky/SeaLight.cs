/*
 * Lays rays side by side below the water line and hands them to two components that work on them
 * together: SunRays gets their pictures, and CloudsGenerator gets their transforms, a range and a
 * slow speed. Both arrays keep the order of the table.
 */
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>Rays of the sun, which come and go below the water line.</summary>
internal static class SeaLight
{
    private const float Reach = 13;

    private static readonly (float X, float Width)[] _rays = [(-11, 1), (-6.5f, 1.5f), (-1, 0.8f), (3, 1.3f), (8, 1), (11.5f, 0.7f)];

    public static void AddTo(SceneObject root, Transform camera)
    {
        var sprite = Content.Art("sun-ray");
        var light = root.Add("Light", at: (0, SeaScene.WaterLine), new LinkPositionParallax { target = camera, xValue = 0.5f, yValue = 0 });
        var (rays, pictures) = (new Transform[_rays.Length], new SpriteRenderer[_rays.Length]);
        foreach (var (i, (x, width)) in _rays.Index())
        {
            // The outer object carries place and width, the inner one the picture: a width of 1.5
            // stretches x alone.
            var ray = light.Add("Ray", at: (x, 0));
            ray.Transform.Scale = new Vector3(width, 1, 1);
            pictures[i] = new SpriteRenderer { Sprite = sprite, Order = SeaSortingOrders.Light };
            ray.Add("Light", pictures[i]);
            rays[i] = ray.Transform;
        }
        light.Add(new SunRays { _rays = pictures });
        light.Add(new CloudsGenerator { clouds = rays, cloudsSpawnRangeX = Reach, speed = 0.15f, initializeOnStart = true });
    }
}
