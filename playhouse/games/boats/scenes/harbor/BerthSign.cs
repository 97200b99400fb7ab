/*
 * Makes the signs at the berths, one kind for each static property. A kind is a drawing, a sound
 * and two clips, one for resting and one as the answer to a touch; Still and _hops serve where
 * none is named. Make builds a new figure with its own animator at each call, lets its swing part
 * sway and starts the answer when touched.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The sign of a berth, which shows to whose world its boat belongs. What hangs from it sways in the wind.</summary>
internal sealed record BerthSign(string Drawing, string Sound)
{
    private const float Size = 0.85f;
    private const string Answers = "Answers";

    /// <summary>
    /// A full turn at even speed ends where it began, so the loop has no seam.
    /// </summary>
    private static readonly Clip _turns = new("turns", 12, Turn("gear", Key.Linear(0, 0), Key.Linear(12, -360))) { Loops = true };

    private static readonly Clip _blinks = new("blinks", 4.5f,
        Turn("shell", (0, 0), (2, 0), (2.2f, -9), (2.5f, -9), (2.8f, 0)),
        Show("lids", (0.8f, "closed"), (0.95f, null), (3.3f, "closed"), (3.45f, null)))
    { Loops = true, StaggersStart = true };

    private static readonly Clip _hops = new("hops", 0.9f,
        Lift("sign", Key.Corner(0.06f, 0), (0.24f, 0.4f), Key.Corner(0.42f, 0), (0.54f, 0.12f), Key.Corner(0.66f, 0)),
        Turn("sign", (0, 0), (0.2f, 9), (0.42f, -6), (0.6f, 3), (0.9f, 0)));

    /// <summary>
    /// The gear overshoots by 30 degrees and settles at -360, which looks the same as 0.
    /// </summary>
    private static readonly Clip _spins = new("spins", 1.2f, Turn("gear", (0, 0), (0.9f, -390), (1.2f, -360)));

    /// <summary>
    /// The swaying starts at 0.2 and lasts 1.2, so it is over at 1.4, before the shell falls shut
    /// from 1.5 to 1.75.
    /// </summary>
    private static readonly Clip _hatches = new("hatches", 2,
        Turn("shell", (0, 0), (0.18f, -62), (0.3f, -52), (1.5f, -55), (1.75f, 3), (1.9f, 0)),
        Lift("shell", (0, 0), (0.18f, 0.3f), (1.5f, 0.25f), (1.75f, 0)),
        Turn("sign", [.. ToAndFro(1.2f, 3, 0, 4, at: 0.2f)]),
        Show("lids", (0.5f, "closed"), (0.65f, null), (1, "closed"), (1.15f, null)));

    private Clip Rests { get; init; } = Movements.Still;

    private Clip Answer { get; init; } = _hops;

    /// <summary>
    /// The signs have to stay below the clips: static members are set in the order they are
    /// written, and a sign made earlier would get null for its clips.
    /// </summary>
    public static BerthSign Anchor { get; } = new("berth-standart", "rope-creak");

    public static BerthSign Gear { get; } = new("berth-industrial", "rope-creak") { Rests = _turns, Answer = _spins };

    public static BerthSign Coin { get; } = new("berth-pirate", "coin");

    public static BerthSign Egg { get; } = new("berth-morphing", "chirp") { Rests = _blinks, Answer = _hatches };

    public static BerthSign Star { get; } = new("berth-superhero", "star");

    public SceneObject Make()
    {
        var animator = new Animator(AnimatorMachine.Reactions(new("Rests", Rests), new MachineState(Answers, Answer)));
        var figure = Content.Figure(Drawing, Size);
        figure.Add(animator);
        // No clip here moves the part swing, so the swaying goes on undisturbed during an answer.
        // Each drawing needs a part of that name.
        figure.Get<Figure>()!.Part("swing").Add(new OnSelectionSceneAnimation
        {
            _rotation = (0, 0, 5),
            _rotationTime = 1.5f,
            _rotationEaseType = Ease.InOutSine,
        });
        // Another touch starts the answer again from 0, even in the middle of it.
        return new SceneObject("Sign", figure, new SortingGroup { Order = HarborSortingOrders.OnPier },
            new TouchReaction { _reaction = () => animator.PlayFrom(Answers, 0, blend: 0.06f), _sound = Content.Sound(Sound) });
    }
}
