/*
 * Sets up a mud pool on the shared basin, with a piglet behind the car and bubbles before it. Make
 * hangs the piglet in the basin's far part and the bubbles in its near part. A car in the trigger
 * zone and a finger on the piglet both go through its one TouchReaction, which leads the machine
 * from Rests to Rejoices.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>A pool of bubbling mud in a <see cref="PoolBed"/>, with a piglet that loves to be splashed.</summary>
internal static class MudPool
{
    private const float Piglet = 7;
    private const float Notices = 30;

    private static readonly Clip _rests = new("rests", 4,
        Turn("ear-left", [.. ToAndFro(0.6f, 2, 0, 12, at: 0.5f), .. ToAndFro(0.3f, 1, 0, 12, at: 2.7f)]),
        Turn("ear-right", ToAndFro(0.6f, 2, 0, -12, at: 1.6f)),
        Show("lids", (1, "closed"), (1.15f, null), (3, "closed"), (3.15f, null), (3.3f, "closed"), (3.45f, null)))
    { Loops = true };

    /// <summary>
    /// Shape and lids are back to normal by 1.5 of the 1.8 seconds, so that the return to the
    /// resting clip shows no jump.
    /// </summary>
    private static readonly Clip _rejoices = new("rejoices", 1.8f,
        Stretch(Whole, (0, 1), (0.15f, 0.82f), (0.35f, 1.18f), (0.6f, 0.9f), (0.85f, 1.12f), (1.1f, 0.95f), (1.4f, 1)),
        Turn("ear-left", ToAndFro(1.8f, 6, 0, 16)),
        Turn("ear-right", ToAndFro(1.8f, 6, 0, -16)),
        Show("lids", (0.7f, "closed"), (1.5f, null)));

    private static readonly AnimatorMachine _machine =
        AnimatorMachine.Reactions(new("Rests", _rests), new MachineState("Rejoices", _rejoices));

    public static SceneObject Make(RoadStyle style)
    {
        var fill = PoolFill.Mud(style);
        var pool = PoolBasin.Make("Mud pool", fill);
        var piglet = RoadFigure.Make("cars/mud-pig", 0, _machine, size: 1.25f);
        pool.Child(PoolBasin.Far)!.Add(piglet.WithTouchReaction("Rejoices", "bubble"), at: (Piglet, PoolBed.FarShore - 0.3f));
        // The zone reaches from -23 to 7, and so ends where the piglet stands.
        pool.Add(CarTriggerZone.Make(Piglet - Notices, Piglet, () => piglet.Get<TouchReaction>()!.React()));
        // Prewarming for 3 seconds, longer than the longest life of 2, fills the pool before it is
        // seen. In the last 8% of its life a bubble grows from 1 to 1.4 and fades out, which looks
        // like bursting.
        pool.Child(PoolBasin.Near)!.Add("Bubbles", at: (0, PoolBed.Surface - 1), Bubbles(fill));
        return pool;
    }

    /// <summary>Bubbles that swell and burst.</summary>
    private static ParticleEmitter Bubbles(PoolFill fill) => new()
    {
        Sprites = [fill.Foam],
        Shape = new BoxShape { Size = (PoolBed.Reach * 1.7f, 1.2f) },
        Rate = 6,
        PrewarmTime = 3,
        Life = (1, 2),
        Size = (1, 2.4f),
        Turn = (0, 360),
        StartColor = fill.Light,
        SizeOverLife = Curve.Through((0, 0), (0.7f, 0.8f), (0.92f, 1), (1, 1.4f)),
        ColorOverLife = new Gradient { Alphas = [(0.92f, 1), (1, 0)] },
    };
}
