/*
 * Provides two animator machines for gulls, both made by Make from the same clips for flying and
 * landing. They differ in the resting clip and in what a boat means: one gull comes down for it,
 * the other takes off. A second layer above holds the voice, so a gull can cry in whatever state
 * it is. The clips must stay above the two properties, because static initialisers run in the
 * order of the text.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>How gulls fly, come down, sit and swim.</summary>
internal static class GullAnimations
{
    public const string Cry = "Cry";

    /// <summary>
    /// The conditions are put together from this name, plain for a boat and with "!" in front for
    /// none.
    /// </summary>
    private const string IsBoatDetected = "IsBoatDetected";

    /// <summary>Three strokes, and a glide.</summary>
    private static readonly Clip _flies = new("flies", 2.2f,
        Show("wings", (0, "flying")),
        Turn("wing-near", [.. ToAndFro(1.35f, 3, 18, -62), (1.5f, 8), (2.1f, 12), (2.2f, 18)]),
        Turn("wing-far", [.. ToAndFro(1.35f, 3, 18, -62), (1.5f, 8), (2.1f, 12), (2.2f, 18)]),
        Lift(Middle, [.. ToAndFro(1.35f, 3, 0, 0.14f), (1.9f, -0.06f), (2.2f, 0)]),
        Turn("feet", (0, 70)),
        Turn("tail", ToAndFro(2.2f, 2, -4, 5)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// Takes over from flying without a jump: the feet start at 70, where that clip holds them,
    /// swing forward to -25 and end at 0.
    /// </summary>
    private static readonly Clip _lands = new("lands", 1.2f,
        Show("wings", (0, "flying")),
        Turn("wing-near", ToAndFro(1.2f, 5, 20, -48)),
        Turn("wing-far", ToAndFro(1.2f, 5, 20, -48)),
        Turn(Middle, (0, 0), (0.3f, 16), (0.9f, 14), (1.2f, 0)),
        Turn("feet", (0, 70), (0.4f, -25), (1.2f, 0)),
        Turn("tail", (0, 0), (0.4f, -18), (1.2f, 0)));

    /// <summary>
    /// Breathing fills the first 5.5 seconds; then body and tail shake together until 6.2. Head and
    /// body end at 7 as they began, so that the loop has no seam.
    /// </summary>
    private static readonly Clip _sits = new("sits", 7,
        Show("wings", (0, "folded")),
        Turn("head", (0, 0), (0.9f, 0), (1.05f, 10), (2.1f, 10), (2.25f, -6), (3.2f, -6), (3.35f, 0),
            // It preens, and shakes itself.
            (4.2f, 0), (4.5f, -34), (4.7f, -26), (4.85f, -36), (5, -26), (5.15f, -36), (5.5f, 0), (7, 0)),
        Turn("tail", (0, 0), (5.6f, 0), (5.7f, 14), (5.8f, -10), (5.9f, 12), (6, -6), (6.2f, 0)),
        Lift("head", (0, 0), (1.05f, 0.04f), (2.2f, 0), (4.5f, -0.05f), (5.5f, 0)),
        Scale("eyes", Blinks.At(1.5f, 2.9f, 4.55f, 6.4f)),
        Stretch(Whole, [.. ToAndFro(5.5f, 4, 1, 1.025f), (5.7f, 0.94f), (5.95f, 1.05f), (6.2f, 1), (7, 1)]))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// The feet paddle for 2.4 seconds and are then held at -20 until the loop begins anew. For the
    /// dip, head and body tip together at about 3.5.
    /// </summary>
    private static readonly Clip _swims = new("swims", 6,
        Show("wings", (0, "folded")),
        // It paddles now and then, and dips its beak.
        Turn("feet", [.. ToAndFro(2.4f, 4, -20, 30), (6, -20)]),
        Turn("head", (0, 0), (1, 8), (2.2f, -5), (3.1f, 0), (3.5f, -42), (3.75f, -36), (3.95f, -44), (4.4f, 8), (4.8f, 0), (6, 0)),
        Turn(Middle, (0, -2), (1.5f, 2.5f), (3.1f, -2), (3.55f, -9), (4.4f, 4), (6, -2)),
        Turn("tail", (0, 0), (4.6f, 0), (4.7f, 14), (4.8f, -10), (4.9f, 10), (5.1f, 0)),
        Scale("eyes", Blinks.At(0.8f, 2.6f, 5.3f)))
    { Loops = true, StaggersStart = true };

    private static readonly Clip _cries = new("cries", 0.95f,
        Turn("beak", (0, 0), (0.05f, 24), (0.3f, 6), (0.38f, 24), (0.75f, 20), (0.95f, 0)),
        Turn("head", (0, 0), (0.07f, 16), (0.3f, 8), (0.4f, 18), (0.95f, 0)),
        Scale("eyes", (0, 1, 1), (0.05f, 1.12f, 1.2f), (0.8f, 1.1f, 1.15f), (0.95f, 1, 1)));

    /// <summary>
    /// Has no tracks, so that the voice layer moves nothing while the gull is silent.
    /// </summary>
    private static readonly Clip _quiet = new("quiet", 1);

    /// <summary>
    /// Lands once a boat is detected and sits while it stays; without one it takes off, even
    /// halfway through landing.
    /// </summary>
    public static AnimatorMachine Sitting { get; } = Make("Gull_Idle", _sits, rests: IsBoatDetected, flies: "!" + IsBoatDetected);

    /// <summary>
    /// The conditions are swapped: it swims as long as no boat is detected, and flies up from one.
    /// </summary>
    public static AnimatorMachine Swimming { get; } = Make("Swims", _swims, rests: "!" + IsBoatDetected, flies: IsBoatDetected);

    /// <param name="rest">The state in which it rests.</param>
    /// <param name="rests">The condition under which it comes down and rests.</param>
    /// <param name="flies">The condition under which it flies.</param>
    private static AnimatorMachine Make(string rest, Clip clip, string rests, string flies) => new()
    {
        Parameters = [Parameter.Bool(IsBoatDetected), Parameter.Trigger(Cry)],
        States =
        [
            new("Flies", _flies) { Transitions = [new("Lands", rests) { Blend = 0.2f }] },
            new("Lands", _lands) { Transitions = [new("Flies", flies), new(rest) { Blend = 0.15f }] },
            new(rest, clip) { Transitions = [new("Flies", flies) { Blend = 0.08f }] },
        ],
        Above =
        [
            new("Voice", new("Quiet", _quiet), new("Cries", _cries) { Transitions = [new("Quiet")] })
            {
                // The blend is over before the beak is fully open for the first time, at 0.05.
                FromAny = [new("Cries", Cry) { Blend = 0.04f }],
            },
        ],
    };
}
