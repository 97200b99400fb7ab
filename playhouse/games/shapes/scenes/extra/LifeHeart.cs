using static Stage.Clip;

namespace Playhouse.Games.Shapes;

/// <summary>One of the lives: it looks on, and goes to bed with the shape that is lost.</summary>
internal static class LifeHeart
{
    public const string NodsOff = "nods off";
    public const string WakesUp = "wakes up";

    public static AnimatorMachine Machine { get; } = new()
    {
        States =
        [
            new("awake", new Clip("awake", 4.6f,
                Scale(Middle, (0, 1), (0.15f, 1.07f), (0.35f, 1), (2.3f, 1), (2.45f, 1.07f), (2.65f, 1)),
                Show("eyes", (1.4f, "closed"), (1.54f, "open"), (3.7f, "closed"), (3.84f, "open"))) { Loops = true, StaggersStart = true }),
            new(NodsOff, new Clip(NodsOff, 1.9f,
                Turn(Middle, (0, 0), (0.15f, -10), (0.35f, 8), (0.55f, 0), (1.2f, -6), (1.5f, 0)),
                Scale(Middle, (0, 1), (0.3f, 1), (0.8f, 1.08f, 1.12f), (1.2f, 1), (1.3f, 1.15f, 0.8f), (1.45f, 0.95f, 1.08f), (1.6f, 1)),
                Show("eyes", (0, "open"), (0.35f, "closed")),
                Show("mouth", (0, "smile"), (0.35f, "yawn")),
                Show("look", (0, "awake"), (1.3f, "asleep")),
                Lift("cap", (0, 1), (1.3f, 1), (1.45f, 0), (1.55f, 0.12f), (1.65f, 0)))) { Transitions = [new("asleep")] },
            new("asleep", new Clip("asleep", 3.4f,
                Show("look", (0, "asleep")),
                Stretch(Middle, (0, 0.96f), (1.5f, 1.02f), (3.4f, 0.96f)),
                Scale("snore", (0, 0.7f), (1.5f, 1.3f), (3.4f, 0.7f)),
                Turn("bobble", ToAndFro(3.4f, 1, -8, 12))) { Loops = true }),
            new(WakesUp, new Clip(WakesUp, 0.8f,
                Scale(Middle, (0, 0.8f), (0.2f, 1.25f), (0.4f, 0.95f), (0.6f, 1)),
                Show("eyes", (0, "happy")),
                Show("mouth", (0, "open")))) { Transitions = [new("awake")] },
        ],
    };
}
