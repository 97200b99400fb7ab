/*
 * Builds a swaying tree with a trigger zone and an emitter for its leaves. `Make` creates the
 * emitter first, as the same one goes to `TreeLeafFall`, along with a delay and an offset, and
 * into the scene below the tree. The leaves rustle through a separate sound on the same zone.
 */
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>A golden tree that sheds leaves on the car. It stands behind the road at its origin.</summary>
internal static class MapleTree
{
    private const float Notices = 20;
    private const float Crown = 7;

    private static readonly Clip _sways = new("sways", 3, Turn("crown", ToAndFro(3, 1, -3, 3))) { Loops = true, StaggersStart = true };
    private static readonly AnimatorMachine _machine = new() { States = [new("Sways", _sways)] };

    public static SceneObject Make()
    {
        var leaves = Leaves();
        var tree = RoadFigure.Behind("Maple", RoadFigure.Make("cars/tree-maple", RoadSortingOrders.Scenery, _machine, size: 1.3f),
            CarTriggerZone.Between(-Notices, 6), new TreeLeafFall { delay = 1.2f, leaf = leaves, offset = (0, Crown) },
            new SoundSource { Clip = Content.Sound("cars/leaves") }, new SoundOnTrigger());
        // Added without a place of its own: the height of the crown is in the offset given to
        // `TreeLeafFall`.
        tree.Add("Leaves", leaves);
        return tree;
    }

    /// <summary>
    /// It does not play by itself when enabled. One run gives 14 leaves at once and 30 a second for
    /// 0.6 seconds, about 32 together.
    /// </summary>
    private static ParticleEmitter Leaves() => new()
    {
        Sprites = [Content.Art("cars/leaf-a"), Content.Art("cars/leaf-b")],
        Order = RoadSortingOrders.BeforeCar,
        PlayOnEnable = false,
        Loops = false,
        Burst = 14,
        Rate = 30,
        Duration = 0.6f,
        Shape = new RoundShape { Size = (13, 5) },
        Life = (1.2f, 2),
        Size = (3, 4.6f),
        Turn = (0, 360),
        Spin = (-200, 200),
        Velocity = ((-2, 14), (-9, -4)),
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.75f, 1), (1, 0)] },
    };
}
