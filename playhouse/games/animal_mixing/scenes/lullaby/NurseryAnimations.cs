/*
 * Supplies the movements of the nursery's lamp, hints and toys, as complete machines or as single
 * clips. The machines are built once from the private clips, which must stay above them because
 * static initialisers run in textual order. OnTouch makes a layer that plays one answer and falls
 * back to stillness; the lamp uses it here and the tiger's machine uses it for its giggle.
 */
namespace Playhouse.Games.AnimalMixing;

/// <summary>How the lamp, the glowing hints and the things in the room move.</summary>
internal static class NurseryAnimations
{
    public const string Touched = "Touched";

    private static readonly Clip _shine = new("shine", 3,
        Clip.Turn("cord", (0, -5), (1.5f, 5), (3, -5)),
        Clip.Scale("light-*", (0, 1, 1), (1.5f, 1.05f, 1), (3, 1, 1)))
    { Loops = true };

    /// <summary>
    /// Starts with the cord already stretched to 1.25 and the lamp squashed to 0.92, so a blend
    /// would soften the pull.
    /// </summary>
    private static readonly Clip _tug = new("tug", 0.9f,
        Clip.Scale("cord", (0, 1, 1.25f), (0.25f, 1, 0.94f), (0.45f, 1, 1)),
        Clip.Turn("cord", (0, 0), (0.2f, -15), (0.45f, 12), (0.7f, -6), (0.9f, 0)),
        Clip.Stretch("lamp", (0, 0.92f), (0.2f, 1.04f), (0.4f, 0.98f), (0.6f, 1)))
    { SkipsBlend = true };

    private static readonly Clip _unseen = new("unseen", 1, Clip.Fade(Clip.Middle, (0, 0)));
    /// <summary>
    /// Sets only the size, from 0.9 to 1.08; the hint becomes visible by blending out of the unseen
    /// clip's zero alpha.
    /// </summary>
    private static readonly Clip _glow = new("glow", 1.4f,
        Clip.Scale(Clip.Middle, (0, 0.9f), (0.7f, 1.08f), (1.4f, 0.9f)))
    { Loops = true };

    public static AnimatorMachine Lamp { get; } = new()
    {
        States = [new("Shine", _shine)],
        Above = [OnTouch(_tug)],
    };

    public static AnimatorMachine Hint { get; } = new()
    {
        Parameters = [Parameter.Trigger("Show"), Parameter.Trigger("Hide")],
        States =
        [
            new("Unseen", _unseen) { Transitions = [new("Glow", "Show") { Blend = 0.4f }] },
            new("Glow", _glow) { Transitions = [new("Unseen", "Hide") { Blend = 0.25f }] },
        ],
    };

    public static Clip Twinkle { get; } = new("twinkle", 0.9f, Clip.Scale(Clip.Middle, (0, 1), (0.3f, 1.5f), (0.9f, 1)));

    /// <summary>
    /// Each swing is smaller than the last (10, -8, 4, 0 degrees), so it ends at rest.
    /// </summary>
    public static Clip Rock { get; } = new("rock", 2.4f, Clip.Turn(Clip.Middle, (0, 0), (0.3f, 10), (1, -8), (1.7f, 4), (2.4f, 0)));

    /// <summary>Swings the mobile about its hook in the ceiling.</summary>
    public static Clip Swing(float degrees) =>
        new("swing", 3.2f, Clip.Turn("hanger", (0, 0), (0.35f, degrees), (1.2f, -0.8f * degrees), (2.2f, 0.4f * degrees), (3.2f, 0)));

    /// <summary>A layer whose state <see cref="Touched"/> plays a movement over all the others.</summary>
    public static MachineLayer OnTouch(Clip answer) => new("Touch",
        new MachineState("Untouched", Movements.Still),
        new MachineState(Touched, answer) { Transitions = [new("Untouched")] });
}
