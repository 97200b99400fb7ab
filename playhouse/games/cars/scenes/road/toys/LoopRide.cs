using Playhouse.Games.Garage;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>A loop that any car drives round, pushed on by a strip before it. Its lowest point is its origin.</summary>
internal static class LoopRide
{
    /// <summary>The radius of the line on which the wheels roll.</summary>
    private const float Radius = 396 * RoadScenery.Scale / Screen.PixelsPerUnit;

    /// <summary>How far to both sides it has the car: beyond the ring, or the car would meet the ends in mid-loop.</summary>
    private const float HalfArea = 16;

    /// <summary>Takes each car round, also from a standstill.</summary>
    private const float Force = 45000;

    // In degrees, beginning at the right. Around the top both halves carry the car, and what it pulls.
    private static readonly (float From, float To) _first = (-90, 180);
    private static readonly (float From, float To) _second = (0, 270);

    private const float WideBefore = 70;

    private const float BlinkSeconds = 0.7f;

    /// <summary>How much faster the lamps blink while a car is in.</summary>
    private const float RideBlinks = 3;

    private static readonly Clip _blinks = new("blinks", BlinkSeconds,
        Switch("lamps-a", (0, true), (BlinkSeconds / 2, false)),
        Switch("lamps-b", (0, false), (BlinkSeconds / 2, true)))
    { Loops = true };

    private static readonly AnimatorMachine _machine = new() { States = [new("Blinks", _blinks)] };

    public static SceneObject Make() => Make("cars/loop", _machine);

    /// <param name="drawing">A drawing of the same measures as "cars/loop".</param>
    /// <param name="machine">What its lamps do, if it has any.</param>
    public static SceneObject Make(string drawing, AnimatorMachine? machine = null)
    {
        var ring = RoadFigure.Make(drawing, RoadSortingOrders.OnRoad);
        var lamps = machine == null ? null : ring.Add(new Animator(machine));
        ring.Transform.LocalPosition = (0, Radius);
        var loop = new LoopScript { firstPc = Half(_first), secondPc = Half(_second) };
        var place = new SceneObject("Loop", ring, loop,
            new SceneObject("First half", loop.firstPc), new SceneObject("Second half", loop.secondPc),
            new Sound { clips = [Content.Sound("garage/raccoon-joy-1"), Content.Sound("garage/raccoon-joy-3")] });
        AddRelays(place, loop, lamps);

        place.Add(SpeedStrip.Make(Force), at: (-HalfArea - SpeedStrip.Length / 2, 0));
        place.Add(RoadScenery.Picture("cars/loop-arrow", (-HalfArea - SpeedStrip.Length, RoadGround.Foot), RoadSortingOrders.Scenery));
        place.Add(WideView.Make(WideBefore + HalfArea), at: (-WideBefore, 0));
        return place;
    }

    private static void AddRelays(SceneObject place, LoopScript loop, Animator? lamps)
    {
        var whirl = place.Add(new SoundSource { Clip = Content.Sound("cars/loop-whirl") });
        AddRelay((0, 20), (HalfArea * 2, 60), Enter, left: () =>
        {
            loop.ExitLoop();
            lamps?.Speed = 1;
        });
        AddRelay((0, Radius * 2), (3, 6), loop.ChangeCollider);
        AddRelay((Radius, Radius), (6, 3), loop.PlayHeroSound);

        void Enter()
        {
            loop.EnterLoop();
            if (!loop._inLoop)
                return;
            whirl.Play();
            lamps?.Speed = RideBlinks;
        }

        void AddRelay(Vector2 at, Vector2 size, Action entered, Action? left = null) =>
            place.Add("Relay", at, new BoxCollider { Size = size, IsTrigger = true }, TriggerEventController.OfFrontWheel(entered, left));
    }

    private static EdgeCollider Half((float From, float To) arc)
    {
        // Any corner that could be felt would take speed away.
        const int sides = 120;
        var points = new Vector2[sides + 1];
        for (var i = 0; i <= sides; i++)
        {
            var angle = Calc.Lerp(arc.From, arc.To, (float)i / sides) * Calc.ToRadians;
            points[i] = (MathF.Cos(angle) * Radius, (1 + MathF.Sin(angle)) * Radius);
        }
        return new EdgeCollider { Points = points, Friction = 1 };
    }
}
