/*
 * Hangs five balloons over the road, each with its own trigger box, animator and pop sound. `Make`
 * sets places and colours, and `Balloon` builds a single one. They share the static clips and the
 * machine, which sways them until the trigger "Boom" starts the pop. The pop ends by calling
 * `DestroyBalloon`.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>Toy balloons that pop one after the other as the car drives through. The middle one is above the road at its origin.</summary>
internal static class BalloonRow
{
    private const int Count = 5;
    private const float Gap = 5.5f;
    /// <summary>
    /// The trigger box reaches 6 below its balloon: to -0.4 for one at 5.6, and to 0.6 for one at
    /// 6.6. A greater height lifts the boxes away from low cars.
    /// </summary>
    private const float Height = 5.6f;
    private const float Size = 2;

    private static readonly Clip _sways = new("sways", 2.2f,
        Turn("toy-balloon", ToAndFro(2.2f, 1, -6, 6)), Lift("toy-balloon", ToAndFro(2.2f, 1, -0.3f, 0.3f)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// `DestroyBalloon` must stay last: the fades end at 0.3, and the balloon goes at 0.35.
    /// </summary>
    private static readonly Clip _pops = new("pops", 0.35f,
        Call<SoundSource>(0, static bang => bang.Play()),
        Show("skin", (0.02f, "burst")),
        Scale("balloon", (0, 1.1f), (0.3f, 2)),
        Fade("balloon", (0.12f, 1), (0.3f, 0)),
        Lift("string", (0, 0), (0.3f, -1)),
        Fade("string", (0.1f, 1), (0.3f, 0)),
        Call<BalloonExplode>(0.35f, static balloon => balloon.DestroyBalloon()))
    { SkipsBlend = true };

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Trigger("Boom")],
        States = [new("Sways", _sways) { Transitions = [new("Boom", "Boom") { Blend = 0 }] }, new("Boom", _pops)],
    };

    public static SceneObject Make()
    {
        var row = new SceneObject("Balloons");
        // Gives x = -11, -5.5, 0, 5.5, 11 and heights 5.6 and 6.6 by turns. `PartyColors` needs at
        // least `Count` entries.
        for (var i = 0; i < Count; i++)
            row.Add(Balloon(Bursts.PartyColors[i]), at: ((i - Count / 2) * Gap, Height + i % 2));
        return row;
    }

    private static SceneObject Balloon(Color color)
    {
        var balloon = Content.Figure("toy-balloon", Size);
        Balloons.Paint(balloon, color);
        balloon.Add(new SortingGroup { Order = RoadSortingOrders.BeforeCar });
        // Down to the road, for the lowest of cars.
        return new SceneObject("Balloon", new BoxCollider { Size = (3, 8), Offset = (0, -2), IsTrigger = true },
            new Animator(_machine), new BalloonExplode(), new SoundSource { Clip = Content.Sound("balloon-pop") }, balloon);
    }
}
