/*
 * Builds the state machines that MixingGame gives to animals, shadows, the whale's wave, the
 * bubbles' jelly and the veil. ForAnimal joins an animal's own clips with the shared ones for
 * waiting, being held and being puzzled. Puzzled and Greet lead on by themselves, while Play,
 * Default and Held stay until another state is asked for. Shadow makes a machine for the two
 * colors of a side.
 */
using static Playhouse.Games.AnimalMixing.AnimalClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The states of animals, shadows and props in the mixing games.</summary>
internal static class MixingStateMachines
{
    /// <summary>Seconds of the veil, longer than the loading screen takes to fade.</summary>
    public const float VeilTime = 0.6f;

    private static readonly Clip _aglow = new("aglow", 0.9f,
        Tint(Middle, (0, Color.White), (0.45f, Color.Parse("#ffae42")), (0.9f, Color.White)))
    { Loops = true };

    /// <summary>
    /// All parts start and end alike within the 3.6 seconds, so the loop has no seam. Patterns that
    /// a drawing lacks are expected, as the same clip serves legs, arms, wings and fins.
    /// </summary>
    private static readonly Clip _waiting = new("waiting", 3.6f,
        Lift(Middle, ToAndFro(3.6f, 2, -0.04f, 0.05f)),
        Rock(Middle, -2, 2, 3.6f),
        Rock("leg*", -3, 3, 3.6f, times: 3),
        Rock("arm*", 3, -3, 3.6f, times: 3),
        Rock("wing-*", 0, -10, 3.6f, times: 4),
        Rock("fin*", -6, 6, 3.6f, times: 4),
        Rock("tail", -4, 4, 3.6f, times: 3),
        Show("lids", (1.4f, "closed"), (1.53f, null)))
    { Loops = true };

    /// <summary>
    /// Quicker and wider than waiting. The mouth has a single key, so it stays open for as long as
    /// the animal is held.
    /// </summary>
    private static readonly Clip _held = new("held", 0.9f,
        Rock(Middle, -4, 4, 0.9f),
        Rock("leg*", -7, 7, 0.9f, times: 2),
        Rock("arm*", -10, 10, 0.9f, times: 2),
        Rock("wing-*", 0, -25, 0.9f, times: 3),
        Rock("tail", -8, 8, 0.9f, times: 2),
        Show("mouth", (0, "open")))
    { Loops = true };

    private static readonly Clip _puzzled = new("puzzled", CallTime, [Wag(Middle, 6), .. FlapBoth("ear", -12), Mouth("o")]);

    public static Clip Jelly { get; } = new("jelly", 0.5f,
        Stretch(Whole, (0, 1), (0.08f, 0.88f), (0.22f, 1.08f), (0.36f, 0.97f), (0.5f, 1)));

    /// <summary>
    /// The foam gets 5 percent wider while it gets 8 percent lower, and is back at 1 when the loop
    /// starts anew.
    /// </summary>
    public static AnimatorMachine Wave { get; } = new()
    {
        States = [new("Foam", new Clip("foam", 1.2f, Scale(Middle, (0, 1, 1), (0.6f, 1.05f, 0.92f), (1.2f, 1, 1))) { Loops = true })],
    };

    /// <summary>
    /// Fades the light from 0.85 to 0 and then switches it off. The controller gets the same
    /// VeilTime as its veiled time, so change the constant rather than the clip.
    /// </summary>
    public static AnimatorMachine Veil { get; } = new()
    {
        States =
        [
            new("Play", new Clip("lift", VeilTime, Fade("Light", (0, 0.85f), (VeilTime, 0))))
            {
                // No blend is needed, as the light has already faded to 0.
                Transitions = [new("Lifted") { Blend = 0 }],
            },
            new("Lifted", new Clip("lifted", 1, Switch("Light", (0, false)))),
        ],
    };

    /// <summary>States of an animal. Joy has a layer of its own, so that a touch never throws one part of a creature out of step.</summary>
    public static AnimatorMachine ForAnimal(Animal animal, Clip joy) => new()
    {
        States =
        [
            new("Play", animal.Living),
            new("Default", _waiting),
            new("Held", _held),
            new("Puzzled", _puzzled) { Transitions = [new("Default")] },
            new("Greet", animal.Greeting) { Transitions = [new("Play")] },
        ],
        Above = [new("Joy", new MachineState("Calm", Movements.Still), new MachineState("Rejoice", joy) { Transitions = [new("Calm")] })],
    };

    /// <summary>States of a shadow, which is drawn in white and tinted.</summary>
    public static AnimatorMachine Shadow((Color Faint, Color Plain) colors) => new()
    {
        States =
        [
            Tinted("Gone", colors.Faint.WithAlpha(0)),
            Tinted("Faint", colors.Faint),
            Tinted("Plain", colors.Plain),
            new("Aglow", _aglow),
        ],
    };

    /// <summary>
    /// With a single key the color stands still for the whole clip, and it changes only with the
    /// state. Gone is Faint with alpha 0, so the two differ in opacity alone.
    /// </summary>
    private static MachineState Tinted(string name, Color color) => new(name, new Clip(name, 1, Tint(Middle, (0, color))));
}
