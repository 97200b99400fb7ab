/*
 * Builds a pool as two sorting groups, one drawn behind the car and one before it. Each group
 * masks its own water surface with the outline from PoolBed. The near surface is the one that
 * wheels, splashes and taps act on, while the far one completes the picture. The pools built on
 * this find the two groups by the names Far and Near to add their own things, so the names must
 * stay on the objects.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>A pool in a <see cref="PoolBed"/>: the water behind the car, and that before it, through which its wheels are seen.</summary>
internal static class PoolBasin
{
    // The parts in which a pool keeps what lives behind the car and before it.
    public const string Far = "Far";
    public const string Near = "Near";

    private const float PokeSpeed = 14;

    private static readonly Vector2 _size = (PoolBed.Reach * 2, PoolBed.FarShore - RoadGround.LaneBottom);

    public static SceneObject Make(string name, PoolFill fill) => new(name, Behind(fill), Before(fill));

    private static SceneObject Behind(PoolFill fill)
    {
        var shore = PoolBed.Shore();
        var far = new SceneObject(Far, new SortingGroup { Order = RoadSortingOrders.OnRoad });
        // The first point is repeated at the end to close the line around the pool.
        far.Add("Bank", new LineRenderer { Points = [.. shore, shore[0]], Width = 0.6f, Color = fill.Bank });
        far.Add("Shore", new PolygonRenderer { Points = shore, Masking = Masking.Mask });
        far.Add("Surface", at: (0, PoolBed.FarShore), new WaterSurface
        {
            Size = _size,
            Buoyancy = 0,
            Color = fill.Far,
            DeepColor = fill.Far,
            LineColor = fill.Crest,
            Masking = Masking.Inside,
        });
        return far;
    }

    private static SceneObject Before(PoolFill fill)
    {
        // This one instance is the surface in the scene, the water of the wading wheels and the
        // target of the taps, so that they all stir the same waves.
        var water = new WaterSurfaceSimulationCars
        {
            isMud = fill.IsMud,
            delay = 0.2f,
            Size = _size,
            // Wheels that floated would lose their hold on the road.
            MaxFloatingMass = 1,
            SplashSpeed = 0.4f,
            Splash = PoolSpray.Splash(fill),
            SplashSound = fill.Splash,
            Color = fill.Near,
            DeepColor = fill.Deep,
            LineColor = fill.Crest,
            Masking = Masking.Inside,
        };
        // The drops don't play by themselves. WadingWheels must get the same emitter that is added
        // to the scene, or it would steer one that nobody sees.
        var drops = PoolSpray.Drops(fill);
        var near = new SceneObject(Near, new SortingGroup { Order = RoadSortingOrders.BeforeCar });
        near.Add("Shore", new PolygonRenderer { Points = PoolBed.Shore(), Masking = Masking.Mask });
        near.Add("Surface", at: (0, PoolBed.Surface), water, new WadingWheels { _water = water, _drops = drops });
        near.Add("Drops", drops);
        near.Add("Touch", new BoxCollider { Size = _size, IsTrigger = true }).OnTap(finger => Poke(water, finger.X));
        return near;
    }

    /// <summary>
    /// Only the finger's x counts. The height comes from the water's line, so a tap deep in the
    /// pool still makes its wave at the surface.
    /// </summary>
    private static void Poke(WaterSurface water, float x)
    {
        var at = new Vector3(x, water.Line);
        water.Wave(at, width: 2.5f, speed: -4);
        water.SplashAt(at, PokeSpeed);
        water.SplashSound?.PlayOnce();
    }
}
