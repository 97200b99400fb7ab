/*
 * Sends a train across the menu with two motions laid over each other. A clip player on the
 * railway carries the object named Train from side to side, while an animator on the figure inside
 * it turns the wheels, puffs and toots. As they sit on different objects, a toot does not
 * interrupt the journey.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Passes the menu's houses again and again, with a load of building blocks.</summary>
internal static class ToyTrain
{
    private const string Steams = "steams";
    private const string Toots = "toots";

    /// <summary>How far it is from the middle to where the train is out of sight.</summary>
    private const float Way = 12.8f;

    /// <summary>
    /// The train covers 25.6 units in 21 seconds at an even pace, then waits out of sight until 26,
    /// so its leap back to the start is not seen.
    /// </summary>
    private static readonly Clip _passes = new("passes", 26,
        Clip.Move("Train", new(0, -Way, 0, Interpolation.Linear), new(21, Way, 0, Interpolation.Linear), (26, Way, 0)))
    { Loops = true };

    /// <summary>
    /// Toots runs once and passes back to Steams. Rolls and Puffs have their last keys at 2.4
    /// seconds, so the length of both clips is tied to them.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        States =
        [
            new(Steams, new Clip(Steams, 2.4f, [Rolls, .. Puffs(size: 0.85f)]) { Loops = true }),
            new(Toots, new Clip(Toots, 2.4f,
            [
                Rolls, .. Puffs(size: 1.4f),
                Clip.Lift("engine", Clip.ToAndFro(0.8f, 2, from: 0, to: 0.1f)),
                Clip.Lift("wagon*", Clip.ToAndFro(0.8f, 2, from: 0, to: 0.08f, at: 0.2f)),
                Clip.Stretch("chimney", (0, 1), (0.1f, 0.7f), (0.25f, 1.4f), (0.45f, 0.9f), (0.6f, 1)),
                Clip.Show("eyes", (0, "closed"), (0.9f, "open")),
            ])) { Transitions = [new(Steams)] },
        ],
    };

    /// <summary>
    /// Three full turns end where they began, so the loop does not jerk. Being a property, it can
    /// be read while _machine, declared above, is initialized.
    /// </summary>
    private static ClipItem Rolls => Clip.Turn("wheel*", Key.Linear(0, 0), Key.Linear(2.4f, -1080));

    public static void AddTrain(this SceneObject root)
    {
        var railway = root.Add("Railway");
        var train = railway.Add("Train", at: (0, -4.12f)).Add(Content.Figure("toy-train", scale: 0.85f));
        train.Add(new Animator(_machine));
        train.WithTouchReaction(Toots, "horn");
        railway.Add(new ClipPlayer { First = _passes });
    }

    /// <summary>One cloud rises while the other one fades.</summary>
    private static ClipItem[] Puffs(float size) =>
    [
        Clip.Move("puff-1", (0, 0, 0), (2.4f, -1.4f, 0.16f)),
        Clip.Scale("puff-1", (0, 0), (0.9f, size), (2.4f, 0)),
        Clip.Move("puff-2", (0, -0.7f, 0.08f), (1.19f, -1.4f, 0.16f), (1.2f, 0, 0), (2.4f, -0.7f, 0.08f)),
        Clip.Scale("puff-2", (0, size * 0.95f), (1.19f, 0), (1.2f, 0), (2.1f, size), (2.4f, size * 0.95f)),
    ];
}
