/*
 * Hangs six rays below the water line, under one parent that goes along with half of the camera's
 * way. Each ray is two objects: the outer one has the place and the width and is handed to the
 * generator that lets it drift, the inner one has the sprite, which the clip fades and turns. So
 * drifting and swaying never write to the same transform.
 */
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>Rays of the sun, which come and go below the water line.</summary>
internal static class SeaLight
{
    private const float Reach = 13;

    private static readonly (float X, float Width)[] _rays = [(-11, 1), (-6.5f, 1.5f), (-1, 0.8f), (3, 1.3f), (8, 1), (11.5f, 0.7f)];

    /// <summary>
    /// Whole counts within 9 seconds, two fades and one sway, bring both back to their start when
    /// the clip loops.
    /// </summary>
    private static readonly Clip _glimmers = new("glimmers", 9,
        Clip.Fade("Light", Clip.ToAndFro(9, 2, 0.25f, 1)),
        Clip.Turn("Light", Clip.ToAndFro(9, 1, -3, 3)))
    { Loops = true, Spreads = true };

    public static void Add(SceneObject root, Transform camera)
    {
        var sprite = Content.Art("sun-ray");
        var light = root.Add("Light", at: (0, SeaScene.WaterLine), new LinkPositionParallax { target = camera, xValue = 0.5f, yValue = 0 });
        var rays = new Transform[_rays.Length];
        foreach (var (i, (x, width)) in _rays.Index())
        {
            var ray = light.Add("Ray", at: (x, 0));
            ray.Add("Light", new SpriteRenderer { Sprite = sprite, Order = SeaOrders.Light });
            ray.Transform.Scale = new Vector3(width, 1, 1);
            ray.Add(new ClipPlayer { Clips = [_glimmers], First = _glimmers.Name });
            rays[i] = ray.Transform;
        }
        light.Add(new CloudsGenerator { clouds = rays, cloudsSpawnRangeX = Reach, speed = 0.15f, initializeOnStart = true });
    }
}
