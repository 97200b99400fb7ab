/*
 * Sets up three dandelions that let go of their seeds as the car comes near. `Make` places them
 * and adds one zone with one puff sound for the whole patch. `Flower` gives each its own zone, its
 * own emitter from `Seeds` and a `Dandelion` that holds the fluff and the seeds. The nodding clip
 * and its machine are shared.
 */
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>Three dandelions whose seeds fly along with the car. The middle one stands behind the road at its origin.</summary>
internal static class DandelionPatch
{
    private const float Notices = 26;
    private const float Gap = 4.5f;

    // Of the head above the foot.
    private const float Height = 5;
    /// <summary>
    /// Width of the area the seeds start from. It does not follow a flower's size, unlike the
    /// height.
    /// </summary>
    private const float HeadSize = 3;

    private static readonly Clip _nods = new("nods", 2.4f, Turn("head", ToAndFro(2.4f, 1, -6, 6))) { Loops = true, StaggersStart = true };
    private static readonly AnimatorMachine _machine = new() { States = [new("Nods", _nods)] };

    public static SceneObject Make()
    {
        var patch = new SceneObject("Dandelions",
            CarTriggerZone.Between(-Notices, 0), new SoundSource { Clip = Content.Sound("cars/dandelion-puff") }, new SoundOnTrigger());
        // The outer flowers get size 0.85 and stand 4.5 to either side. Their zones move with
        // them, so they begin at -30.5, -26 and -21.5 from the middle.
        for (var i = -1; i <= 1; i++)
            patch.Add(Flower(size: 1 - 0.15f * MathF.Abs(i)), at: (i * Gap, 0));
        return patch;
    }

    private static SceneObject Flower(float size)
    {
        // The drawing needs the parts "head", which the clip turns, and "fluff", which is handed
        // to `Dandelion` below.
        var flower = RoadFigure.Make("cars/dandelion", RoadSortingOrders.Scenery, _machine, size).Swells("cars/dandelion-puff", by: 0.15f);
        var seeds = Seeds();
        var place = RoadFigure.Behind("Dandelion", flower,
            CarTriggerZone.Between(-Notices, 0),
            new Dandelion { head = flower.Get<Figure>()!.Part("fluff"), dandelionParticle = seeds });
        // The height is multiplied by the size to keep the seeds at the head: 5 above the foot for
        // the middle flower, 4.25 for the others.
        place.Add("Seeds", at: (0, RoadGround.Foot + Height * size), seeds);
        return place;
    }

    private static ParticleEmitter Seeds() => new ParticleEmitter
    {
        Sprites = [Content.Art("cars/dandelion-seed")],
        Order = RoadSortingOrders.OnRoad,
        Shape = new RoundShape { Size = (HeadSize, HeadSize) },
        Life = (1.4f, 2.4f),
        Speed = (3, 9),
        Size = (2, 3.4f),
        Turn = (-25, 25),
        Spin = (-15, 15),
        Force = (0, 2),
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.7f, 1), (1, 0)] },
    }.BurstsOnce(12);
}
