/*
 * Builds a box that springs open for a car or a finger, dances while it is open and folds up
 * again. Make wires touch and zone to one PlayRandomAnimation, which drives the machine by the
 * names Open and Head. The base layer runs from Closed through Pops to Nods or Sways, then Closes;
 * the layer above it swaps the head on its own.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>A jack-in-the-box, with another head each time. It stands behind the road at its origin.</summary>
internal static class SurpriseBox
{
    private const float Notices = 30;
    private const float Stays = 14;

    // How small the spring is in the closed box.
    private static readonly Vector3 _folded = (0.8f, 0.32f, 1);
    /// <summary>
    /// A name's place here is its value of Head, and the name is also the drawing shown: Head 0
    /// shows the frog, 2 the star.
    /// </summary>
    private static readonly string[] _heads = ["frog", "bear", "star"];

    /// <summary>
    /// Lid and spring overshoot and settle at 108 degrees and full height, where both dances take
    /// over.
    /// </summary>
    private static readonly Clip _pops = new("pops", 0.6f,
        Turn("lid", (0, 0), (0.1f, 115), (0.25f, 100), (0.6f, 108)),
        Scale("spring", (0.05f, 1), Drawn(0.2f, 1.25f), Drawn(0.35f, 0.9f), Drawn(0.6f)));

    private static readonly Clip _nods = Dances("nods", Turn("heads", ToAndFro(0.8f, 1, -12, 12)), 0.9f);
    private static readonly Clip _sways = Dances("sways", Turn("spring", ToAndFro(0.8f, 1, -9, 9)), 0.96f);

    /// <summary>
    /// The spring is down at 0.3, before the lid shuts at 0.4, so the lid doesn't close through it.
    /// </summary>
    private static readonly Clip _closes = new("closes", 0.4f,
        Scale("spring", Drawn(0), (0.3f, 1)),
        Turn("lid", (0.1f, 108), (0.4f, 0)));

    /// <summary>
    /// Pops has no way out on !Open: if the car leaves early, the box still finishes popping and
    /// enters a dance before it closes.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool("Open"), Parameter.Int("Head"), Parameter.Int("RandomIndex", 1)],
        States =
        [
            new("Closed", Movements.Still) { Transitions = [new("Pops", "Open") { Blend = 0 }] },
            new("Pops", _pops)
            {
                Behaviours = [new RandomAnimationPlay { _animationCount = 3 }],
                Transitions = [new("Nods", "RandomIndex == 1") { ExitTime = 1 }, new("Sways", "RandomIndex == 2") { ExitTime = 1 }],
            },
            new("Nods", _nods) { Transitions = [new("Closes", "!Open")] },
            new("Sways", _sways) { Transitions = [new("Closes", "!Open")] },
            new("Closes", _closes) { Transitions = [new("Closed")] },
        ],
        Above =
        [
            new("Heads", [.. _heads.Select(static head => new MachineState(head, new Clip(head, 1, Show("head", (0, head)))))])
            {
                FromAny = [.. _heads.Select(static (head, i) => new Transition(head, $"Head == {i}"))],
            },
        ],
    };

    public static SceneObject Make()
    {
        var box = RoadFigure.Make("cars/surprise-box", RoadSortingOrders.Scenery, size: 1.2f);
        // The clips scale from this folded size, so Drawn divides by it: full height is 1 / 0.32 =
        // 3.125 times the folded one.
        box.Get<Figure>()!.Part("spring").Transform.Scale = _folded;
        var choice = new PlayRandomAnimation { parametrBool = "Open", parametrInt = "Head", maxRandomValue = _heads.Length };
        box.Add(new TouchReaction { _sound = Content.Sound("cars/surprise"), _reaction = choice.PlayAnimation });
        var zone = new CarTriggerZone();
        // Entering does the same as a touch, but ResetAnimation hangs on leaving the zone alone.
        zone._entered.Add(choice.PlayAnimation);
        zone._left.Add(choice.ResetAnimation);
        return RoadFigure.Behind("Surprise", box,
            CarTriggerZone.Between(-Notices, Stays), zone, new Animator(_machine), choice,
            new SoundSource { Clip = Content.Sound("cars/surprise") }, new SoundOnTrigger());
    }

    /// <summary>
    /// The spring dips to low twice a round and starts and ends at full height, so the loop doesn't
    /// jump.
    /// </summary>
    private static Clip Dances(string name, ClipItem dance, float low) => new(name, 0.8f,
        dance, Scale("spring", Drawn(0), Drawn(0.2f, low), Drawn(0.4f), Drawn(0.6f, low), Drawn(0.8f)), Turn("lid", (0, 108)))
    { Loops = true };

    /// <summary>The spring out of the box, as high as it was drawn or a share of it.</summary>
    private static Key Drawn(float time, float height = 1) => (time, 1 / _folded.X, height / _folded.Y);
}
