/*
 * Dresses the shared basin as a pond, with clumps of reeds in the far part, behind the car, and
 * glitter in the near part, before it. All the clumps share one machine with a single looping
 * state.
 */
namespace Playhouse.Games.Cars;

/// <summary>A shallow pool with reeds, in a <see cref="PoolBed"/>.</summary>
internal static class ReedPool
{
    private const float SwaySeconds = 3.4f;

    private static readonly float[] _reeds = [-15, 8, 12.5f];

    /// <summary>
    /// The staggered start keeps the clumps from swaying in step.
    /// </summary>
    private static readonly Clip _sways = new("sways", SwaySeconds, Clip.Turn(Clip.Whole, Clip.ToAndFro(SwaySeconds, 1, -3, 3)))
    {
        Loops = true,
        StaggersStart = true,
    };

    private static readonly AnimatorMachine _machine = new() { States = [new("Sways", _sways)] };

    public static SceneObject Make(RoadStyle style)
    {
        var fill = PoolFill.Water(style);
        var pool = PoolBasin.Make("Pool", fill);
        // Each place gets a figure of its own. The places must lie within PoolBed.Reach of the
        // middle, or the reeds would stand on dry land.
        foreach (var x in _reeds)
            pool.Child(PoolBasin.Far)!.Add(Reeds(fill), at: (x, PoolBed.FarShore - 0.2f));
        // The 2 seconds of prewarming outlast the longest life of 1.5, so the glitter is complete
        // from the start.
        pool.Child(PoolBasin.Near)!.Add("Glitter", at: (0, PoolBed.Surface - 0.6f), Glitter());
        return pool;
    }

    private static SceneObject Reeds(PoolFill fill)
    {
        // The figure may consist of several sprites, so the light is set on each of them.
        var reeds = RoadFigure.Make("cars/reeds", 0, _machine).Swells("rustle", by: 0.15f);
        foreach (var part in reeds.GetAllBelow<SpriteRenderer>())
            part.Color = fill.Light;
        return reeds;
    }

    /// <summary>The sun on the water, or the moon.</summary>
    private static ParticleEmitter Glitter() => new()
    {
        Sprites = [Content.Art("twinkle")],
        Shape = new BoxShape { Size = (PoolBed.Reach * 1.7f, 1.6f) },
        Rate = 7,
        PrewarmTime = 2,
        Life = (0.8f, 1.5f),
        Size = (0.7f, 1.5f),
        SizeOverLife = Curve.Through((0, 0), (0.5f, 1), (1, 0)),
    };
}
