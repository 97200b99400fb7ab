/*
 * Describes how a penguin moves as a set of clips and the one state machine that picks between
 * them. Three flags and a trigger, set from outside, drive the machine: dragging interrupts any
 * state, water leads to swimming, and standing is where the other states return to. The four
 * pastimes have no transition leading into them, so they must be started by the name of their
 * state; PenguinPlaces passes these names on. Raise mirrors one set of wing keys onto both wings,
 * and Calls adds the singing to a pastime.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>What every penguin does, on the ice, in the water and in each of the four places.</summary>
internal static class PenguinAnimations
{
    /// <summary>
    /// Names of states in Machine, which PenguinPlaces hands to each place as its activity. A name
    /// that is not a state there could not be played.
    /// </summary>
    public const string Bathes = "Bathes";
    public const string Drums = "Drums";
    public const string Rests = "Rests";
    public const string Swings = "Swings";

    /// <summary>A trigger, for one that stands at home.</summary>
    public const string Laughs = "Laughs";

    /// <summary>
    /// Flags, not triggers: whoever sets one must also clear it, for the states they hold end on
    /// the negated flag, such as "!IsDragging".
    /// </summary>
    public const string IsDragging = "IsDragging";
    public const string IsSwimming = "IsSwimming";
    public const string IsInPlace = "IsInPlace";

    /// <summary>How long all clips in the places are: two bars of the tune, each of four beats.</summary>
    public const float RoundSeconds = 4;

    /// <summary>
    /// How long the mouth stays open. The latest call starts at 3 seconds and closes at 3.7, still
    /// within the round of 4; a call after 3.3 would run past the end of its clip.
    /// </summary>
    private const float CallSeconds = 0.7f;

    /// <summary>Softer than when it is touched.</summary>
    private const float CallVolume = 0.45f;

    private const string Dragged = "Dragged";

    private const string Left = "wing-left";
    private const string Right = "wing-right";
    private const string Eyes = "eyes";
    private const string OpenEyes = "eyes.open";
    private const string Mouth = "mouth";

    /// <summary>
    /// The habits take turns within the 6 seconds: a waddle from 2.2 to 3.2, with the feet lifted
    /// alternately, then two flaps from 4 to 4.7. The tracks return to zero in between, so the loop
    /// closes without a jump.
    /// </summary>
    private static readonly Clip _stands = new("stands", 6,
    [
        Stretch(Whole, ToAndFro(6, 3, 1, 1.025f)),
        Turn(Whole, (0, 0), (2.2f, 0), (2.4f, 5), (2.6f, -5), (2.8f, 5), (3, -5), (3.2f, 0)),
        .. Raise((0, 0), (4, 0), (4.15f, 40), (4.3f, 8), (4.45f, 40), (4.7f, 0)),
        Turn("foot-left", (0, 0), (2.3f, 0), (2.5f, 16), (2.7f, 0), (2.9f, 16), (3.1f, 0)),
        Turn("foot-right", (0, 0), (2.2f, 0), (2.4f, -16), (2.6f, 0), (2.8f, -16), (3, 0)),
        Scale(OpenEyes, Blinks.At(1.2f, 3.7f, 4.9f)),
    ])
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// Tracks with a single key hold one value for the whole clip, here the wide eyes and the open
    /// mouth.
    /// </summary>
    private static readonly Clip _dragged = new("dragged", 0.4f,
    [
        .. Raise(ToAndFro(0.4f, 2, 105, 60)),
        Turn("foot-left", ToAndFro(0.4f, 1, -24, 30)),
        Turn("foot-right", ToAndFro(0.4f, 1, -30, 24)),
        Scale(OpenEyes, (0, 1.12f, 1.12f)),
        Show(Mouth, (0, "open")),
    ])
    { Loops = true };

    /// <summary>Up to the chin in the water.</summary>
    private static readonly Clip _swims = new("swims", 0.8f,
        Lift(Whole, ToAndFro(0.8f, 2, -0.28f, -0.2f)),
        Turn(Whole, ToAndFro(0.8f, 1, -9, 9)),
        Turn(Left, ToAndFro(0.8f, 1, -95, -15)),
        Turn(Right, ToAndFro(0.8f, 1, 15, 95)),
        Scale("feet", (0, 0, 0)),
        Show("dip", (0, "water")),
        Show("eyewear", (0, "goggles")))
    { Loops = true };

    /// <summary>
    /// Three hops, each lower than the last: 0.35, 0.25, 0.12. It does not loop, and its state has
    /// an unconditional way back to "Stands".
    /// </summary>
    private static readonly Clip _laughs = new("laughs", 0.9f,
    [
        Lift(Whole, (0, 0), (0.14f, 0.35f), (0.28f, 0), (0.42f, 0.25f), (0.56f, 0), (0.68f, 0.12f), (0.8f, 0)),
        .. Raise((0, 0), (0.1f, 110), (0.25f, 70), (0.4f, 110), (0.55f, 70), (0.7f, 100), (0.9f, 0)),
        Show(Eyes, (0, "laugh"), (0.8f, null)),
        Show(Mouth, (0, "open"), (0.75f, null)),
    ]);

    // In their places they keep time with the tune. Each calls at another moment, in its own voice.

    /// <summary>Sings, and splashes with both wings.</summary>
    private static readonly Clip _bathes = new("bathes", RoundSeconds,
    [
        Turn(Whole, ToAndFro(4, 2, -7, 7)),
        Lift(Whole, ToAndFro(4, 8, 0, 0.06f)),
        .. Raise([.. ToAndFro(2, 1, 95, 115), .. ToAndFro(1, 2, 95, 50, at: 2.01f), (4, 95)]),
        Show(Eyes, (0, "laugh"), (1, "open"), (3, "laugh")),
        .. Calls(0),
    ])
    { Loops = true };

    /// <summary>Lands on the drum with each beat.</summary>
    private static readonly Clip _drums = new("drums", RoundSeconds,
    [
        Lift(Whole, ToAndFro(RoundSeconds, 8, 0, 0.5f)),
        Stretch(Whole, ToAndFro(RoundSeconds, 8, 0.88f, 1.05f)),
        Turn(Whole, (0, 0), (0.25f, 9), (0.75f, -9), (1.25f, 9), (1.75f, -9), (2.25f, 9), (2.75f, -9), (3.25f, 9), (3.75f, -9), (4, 0)),
        .. Raise(ToAndFro(RoundSeconds, 8, 10, 105)),
        .. Calls(3),
    ])
    { Loops = true };

    /// <summary>Leans back, and sighs from time to time.</summary>
    private static readonly Clip _rests = new("rests", RoundSeconds,
    [
        Stretch(Whole, (0, 0.9f), (0.2f, 0.97f), (1.6f, 1.04f), (2.2f, 0.94f), (4, 0.97f)),
        Turn(Whole, ToAndFro(4, 1, -8, -4)),
        .. Raise(ToAndFro(4, 1, 42, 54)),
        Turn("foot-left", ToAndFro(4, 4, -14, 10)),
        Turn("foot-right", ToAndFro(4, 4, 14, -10)),
        Show(Eyes, (0, "asleep"), (2, "laugh"), (2.8f, "asleep")),
        .. Calls(2),
    ])
    { Loops = true };

    /// <summary>
    /// The body as a whole has no track here, unlike in the other pastimes, because the place turns
    /// the seat itself. The feet make two rounds in the same 4 seconds as the swing, so they kick
    /// in time with it.
    /// </summary>
    private static readonly Clip _swings = new("swings", RoundSeconds,
    [
        .. Raise(ToAndFro(RoundSeconds, 4, 70, 110)),
        Turn("foot-left", ToAndFro(RoundSeconds, 2, -30, 30)),
        Turn("foot-right", ToAndFro(RoundSeconds, 2, -30, 30)),
        .. Calls(1),
    ])
    { Loops = true };

    /// <summary>
    /// Must stay below the clips, since static members are set from top to bottom and the states
    /// would otherwise get null. Only "Stands" listens for water and laughter. A penguin dropped
    /// into the water therefore goes from "Dragged" through "Stands" to "Swims", and one asked to
    /// laugh during a pastime does not leave it for that.
    /// </summary>
    public static AnimatorMachine Machine { get; } = new()
    {
        Parameters = [Parameter.Bool(IsDragging), Parameter.Bool(IsSwimming), Parameter.Bool(IsInPlace), Parameter.Trigger(Laughs)],
        States =
        [
            new("Stands", _stands) { Transitions = [new("Swims", IsSwimming), new(Laughs, Laughs)] },
            new(Dragged, _dragged) { Transitions = [new("Stands", $"!{IsDragging}")] },
            new("Swims", _swims) { Transitions = [new("Stands", $"!{IsSwimming}")] },
            new(Laughs, _laughs) { Transitions = [new("Stands")] },
            Pastime(Bathes, _bathes), Pastime(Drums, _drums), Pastime(Rests, _rests), Pastime(Swings, _swings),
        ],
        FromAny = [new(Dragged, IsDragging) { Blend = 0.06f }],
    };

    /// <summary>Ends when the penguin leaves its place.</summary>
    private static MachineState Pastime(string name, Clip clip) => new(name, clip) { Transitions = [new("Stands", $"!{IsInPlace}")] };

    /// <summary>Both wings, in degrees from where they hang.</summary>
    private static ClipItem[] Raise(params ReadOnlySpan<Key> keys) => [Turn(Left, Times(keys, -1)), Turn(Right, keys)];

    /// <summary>
    /// Opens the mouth at the given second and plays the penguin's own voice at that moment, so one
    /// clip serves four voices. The pastimes call at 0, 1, 2 and 3 seconds; with 0.7 seconds a
    /// call, these do not overlap when the rounds start together.
    /// </summary>
    private static ClipItem[] Calls(float time) =>
    [
        Show(Mouth, (0, "smile"), (time, "open"), (time + CallSeconds, "smile")),
        Call<SoundSource>(time, static voice => voice.PlayOnce(voice.Clip, CallVolume)),
    ];
}
