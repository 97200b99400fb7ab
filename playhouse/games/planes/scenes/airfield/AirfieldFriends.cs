/*
 * Makes the owl, the mole and the snail, each a figure with a looping clip at rest and a short one
 * as its answer. The private Make builds the animator for all three and ties the answer to a touch
 * and to a SetBoolTrigger. AirfieldScene finds those triggers in the finished row and fires them
 * when a gate moves, so a finger and a gate call up the same answer.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>Who works between the hangars.</summary>
internal static class AirfieldFriends
{
    /// <summary>
    /// Names the state, its clip and the animator parameter alike; the touch reaction and
    /// SetBoolTrigger both rely on it.
    /// </summary>
    private const string Answers = "answers";

    /// <summary>Makes the owl in its tower, which can be clicked.</summary>
    public static SceneObject Owl()
    {
        // The head's keys start and end at 0, the last at 6 seconds, which is the round, so the
        // loop closes without a jump.
        var owl = Make("tower-owl", 0.57f, round: 6,
            [
                Turn("wing-left", ToAndFro(6, 2, 0, 12)),
                Turn("wing-right", ToAndFro(6, 3, 0, -12)),
                Turn("head", (0, 0), (1.5f, 0), (1.8f, 11), (2.8f, 11), (3.1f, -11), (4.1f, -11), (4.4f, 0), (6, 0)),
                Turn("dish", ToAndFro(6, 1, -14, 14)),
                Scale("lamp", ToAndFro(6, 6, 1, 1.14f)),
                .. Blink(1.6f, 4.3f),
            ],
            [
                Turn("wing-left", ToAndFro(1.6f, 4, 0, -38)),
                Turn("wing-right", ToAndFro(1.6f, 4, 0, 38)),
                Lift("head", (0, 0), (0.12f, 0.16f), (1.2f, 0.12f), (1.5f, 0)),
                Turn("head", ToAndFro(1.5f, 3, -9, 9)),
                Scale("lamp", ToAndFro(1.6f, 5, 1, 1.4f)),
                Turn("dish", (0, 0), (0.8f, 180), (1.6f, 360)),
            ]);
        // AirfieldScene.AddWork looks for an ObjectClick below the row and gives it
        // HangarRow.OpenMiddle, so without this one the owl could open nothing.
        owl.Add(new ObjectClick());
        return owl;
    }

    /// <summary>
    /// Its eyes are a single part, so they are scaled directly and not through Blink, which wants a
    /// left and a right one.
    /// </summary>
    public static SceneObject Mole() => Make("luggage-mole", 0.64f, round: 5,
        [
            Turn("luggage", ToAndFro(5, 2, -1, 1)),
            Turn("top-bag", ToAndFro(5, 2, -3, 3)),
            Turn("head", (0, 0), (1, 0), (1.3f, -6), (2.6f, -6), (2.9f, 5), (4, 5), (4.3f, 0), (5, 0)),
            Turn("arm", ToAndFro(5, 2, -3, 3)),
            Scale("eyes", Blinks.At(1.2f, 2.8f, 4.2f)),
        ],
        [
            Turn("luggage", (0, 0), (0.15f, 7), (0.45f, -6), (0.75f, 4), (1.05f, -2), (1.3f, 0)),
            Lift("top-bag", (0, 0), (0.2f, 0.75f), Key.Corner(0.45f, 0), (0.6f, 0.2f), Key.Corner(0.75f, 0)),
            Turn("top-bag", (0, 0), (0.2f, 24), (0.45f, -8), (0.75f, 0)),
            Lift("head", ToAndFro(1.2f, 3, 0, 0.08f)),
            Turn("arm", ToAndFro(1.2f, 3, 0, 22)),
            Turn("wheel*", (0, 0), (0.3f, 70), (0.9f, -40), (1.3f, 0)),
        ]);

    /// <summary>
    /// At rest the eyes swing against each other: the left starts at -5 while the right starts at
    /// 5.
    /// </summary>
    public static SceneObject Snail() => Make("fuel-snail", 0.72f, round: 5,
        [
            Stretch("shell", ToAndFro(5, 2, 1, 1.02f)),
            Turn("eye-left", ToAndFro(5, 2, -5, 5)),
            Turn("eye-right", ToAndFro(5, 2, 5, -4)),
            Turn("nozzle", ToAndFro(5, 1, -3, 3)),
            .. Blink(1.9f, 4.1f),
        ],
        [
            Turn("nozzle", (0, 0), (0.12f, -34), (0.4f, 16), (0.7f, -10), (1, 0)),
            Stretch("shell", (0, 1), (0.12f, 0.88f), (0.3f, 1.1f), (0.5f, 0.95f), (0.7f, 1.03f), (0.9f, 1)),
            Scale("eye*", (0, 1), (0.15f, 1.25f), (0.9f, 1.2f), (1.1f, 1)),
            Lift("eye*", (0, 0), (0.15f, 0.14f), (0.9f, 0.1f), (1.1f, 0)),
        ]);

    /// <param name="drawing">Also names what is heard.</param>
    /// <param name="round">Seconds until all that moves at rest begins anew.</param>
    private static SceneObject Make(string drawing, float size, float round, ClipItem[] rests, ClipItem[] answers)
    {
        var friend = Content.Figure(drawing, size);
        // Each answer has 1.6 seconds, so its keys must end by then: the owl uses them all, the
        // mole is still after 1.3 and the snail after 1.1.
        var animator = friend.Add(new Animator(AnimatorMachine.Reactions(
            new("rests", new Clip("rests", round, rests) { Loops = true, StaggersStart = true }),
            new MachineState(Answers, new Clip(Answers, 1.6f, answers)))));
        friend.Add(new SetBoolTrigger { _animator = animator, _parameter = Answers });
        return friend.WithTouchReaction(Answers, drawing);
    }

    /// <summary>
    /// Both eyes get the same times, so they close together. The times have to lie within the
    /// round.
    /// </summary>
    private static ClipItem[] Blink(params ReadOnlySpan<float> times) =>
        [Scale("eye-left", Blinks.At(times)), Scale("eye-right", Blinks.At(times))];
}
