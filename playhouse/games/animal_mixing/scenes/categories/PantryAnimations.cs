/*
 * Clips and state machines that PantryGame hands to the Animators of its vegetables, clothes,
 * furniture and animals, or to the touch reactions of the room. The private clips and the Dangle
 * and Flap builders supply movements, and the machines give them the state names by which they are
 * played. Everything is built once and then shared. Static initializers run from top to bottom, so
 * a clip has to stand above the machine that uses it, or the machine would receive null.
 */
using static Playhouse.Games.AnimalMixing.CategoryClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.AnimalMixing;

/// <summary>How everything in the kitchen and the bedroom moves.</summary>
internal static class PantryAnimations
{
    /// <summary>Seconds of an ending, which is over when the celebration begins.</summary>
    private const float Ending = 2.6f;

    /// <summary>
    /// Sets both switches, so that a place which returns here from "fill" hides its thing and shows
    /// its shadow again.
    /// </summary>
    private static readonly Clip _empty = new("empty", 0.1f,
        Switch("Thing", (0, false)),
        Switch("Shadow", (0, true)))
    { SkipsBlend = true };

    // It grows as its twin shrinks in flight, and is at its largest when that lands.
    private static readonly Clip _fill = new("fill", 0.6f,
        Switch("Thing", (0, true)),
        Scale("Thing", (0.08f, 0), (DragToZone.TimeTween, 1.22f), (0.45f, 0.95f), (0.6f, 1)),
        Switch("Shadow", (0, true), (0.24f, false)))
    { SkipsBlend = true };

    /// <summary>
    /// Falls for 0.44 s, rebounds to 0.14 and lies still from 0.68 s. The leaves swing on until 1.3
    /// s, which is why the clip outlasts the fall.
    /// </summary>
    private static readonly Clip _dropIn = new("drop-in", 1.3f,
        Lift(Whole, (0, 1), (0.26f, 0.9f), Key.Corner(0.44f, 0), (0.56f, 0.14f), Key.Corner(0.68f, 0)),
        Turn("leaf*", DyingSwings(1.3f, 6, 20)));

    /// <summary>
    /// Lift and stretch share four rounds of 0.65 s, so it is tallest at the top of a hop. The
    /// leaves swing at twice that count.
    /// </summary>
    private static readonly Clip _hops = new("hops", Ending,
        Lift(Whole, ToAndFro(Ending, 4, 0, 0.75f)),
        Stretch(Whole, ToAndFro(Ending, 4, 1, 1.1f)),
        Turn(Middle, DyingSwings(Ending, 4, 12)),
        Turn("leaf*", DyingSwings(Ending, 8, 18)));

    /// <summary>
    /// Pupils, head and mouth are back in their first pose by 1.4 s, so the next clip can take over
    /// without a jump.
    /// </summary>
    private static readonly Clip _lick = new("lick", 1.4f,
        Show("mouth", (0.1f, "lick"), (1.2f, null)),
        Move("pupil*", (0, 0, 0), (0.2f, 0.07f, -0.03f), (1.2f, 0.07f, -0.03f), (1.4f, 0, 0)),
        Turn("head", (0, 0), (0.3f, -6), (1.1f, -4), (1.4f, 0)),
        Turn("ear*", DyingSwings(1.4f, 5, 9)));

    public static Clip Beam { get; } = new("beam", 1.2f, Scale(Middle, ToAndFro(1.2f, 2, 1, 1.15f)));

    public static Clip OnItsNail { get; } = Dangle(seconds: 1.8f, length: 0.8f, degrees: 16);

    public static Clip Rattle { get; } = new("rattle", 0.7f,
        Lift(Whole, ToAndFro(0.7f, 3, 0, 0.13f)),
        Turn(Middle, DyingSwings(0.7f, 5, 9)));

    public static AnimatorMachine OnOffer { get; } = new() { States = [new(Default, Movements.Float)] };

    /// <summary>
    /// Relies on children named "Thing" and "Shadow", which PantryGame.AddThing creates with the
    /// thing switched off, as in the default state.
    /// </summary>
    public static AnimatorMachine Place { get; } = new() { States = [new(Default, _empty), new("Play", _fill)] };

    public static AnimatorMachine Vegetable { get; } = new()
    {
        States =
        [
            Once("Arrive", _dropIn),
            new(Default, new Clip("rest", 3, Turn("leaf*", ToAndFro(3, 1, -3, 3))) { Loops = true }),
            Once(Touched, Movements.Bounce),
            Once("End", _hops),
        ],
    };

    public static AnimatorMachine Garment { get; } = new()
    {
        States =
        [
            Once("Arrive", Dangle(seconds: 1.8f, length: 1.1f, degrees: 9)),
            new(Default, new Clip("rest", 4, Turn(Middle, ToAndFro(4, 1, -0.7f, 0.7f))) { Loops = true }),
            Once(Touched, Dangle(seconds: 1.4f, length: 1.1f, degrees: 9)),
            Once("Wear", Dangle(Ending, length: 1.1f, degrees: 13)),
        ],
    };

    /// <summary>
    /// Plays for a touch, and also when a vegetable lands, since PantryGame runs the basket's touch
    /// reaction then.
    /// </summary>
    public static AnimatorMachine Basket { get; } = new()
    {
        States =
        [
            new(Default, Movements.Still),
            Once(Touched, new Clip("give", 0.5f, Stretch(Whole, (0, 1), (0.12f, 0.95f), (0.3f, 1.02f), (0.5f, 1)))),
        ],
    };

    public static AnimatorMachine Wardrobe { get; } = new()
    {
        States = [new(Default, Movements.Still), Once(Touched, Flap(seconds: 0.7f, rounds: 2)), Once("Swing", Flap(Ending, rounds: 5))],
    };

    /// <summary>
    /// The two endings name each other as successor, so jumping and eating alternate until another
    /// state is played.
    /// </summary>
    public static AnimatorMachine Rabbit { get; } = Animal(
        wish: _lick, thanks: Movements.Eat,
        Once("Jump", Movements.Cheer, then: "Feast"), Once("Feast", Movements.Eat, then: "Jump"));

    public static AnimatorMachine Tiger { get; } = Animal(
        wish: Movements.Hop, thanks: Movements.Clap, new MachineState("Swing", Movements.Dance));

    /// <summary>
    /// PantryGame.React plays "Wish", "Thank", "Wave" and "Decline" by name, so a renamed state
    /// must be renamed there too. Untouched, the animal idles three rounds and then shows its wish
    /// by itself.
    /// </summary>
    private static AnimatorMachine Animal(Clip wish, Clip thanks, params MachineState[] ending) => new()
    {
        States =
        [
            Once(Default, Movements.Idle, then: "Wish", rounds: 3),
            Once("Wish", wish),
            Once("Thank", thanks),
            Once("Wave", Movements.Wave),
            Once("Decline", Movements.Shake),
            Once(Touched, Movements.Laugh),
            .. ending,
        ],
    };

    /// <summary>Swings from a point this far above its middle, and all that is loose on it flutters.</summary>
    private static Clip Dangle(float seconds, float length, float degrees)
    {
        // Kept in a variable because the turn and the sideways shift must use the same times and
        // angles.
        var swings = DyingSwings(seconds, 5, degrees);
        // The figure turns about its own middle, so the shift moves that middle as if it hung from
        // a point above. Arc length stands in for the true path: length 1.1 at 13 degrees gives
        // 1.1 × 0.227, about 0.25 sideways, and the rise of about 0.03 is left out.
        return new("dangle", seconds,
            Turn(Middle, swings),
            Move(Middle, [.. swings.Select(swing => new Key(swing.Time, length * float.DegreesToRadians(swing.X), 0))]),
            Turn("sleeve-left", DyingSwings(seconds, 7, -15)),
            Turn("sleeve-right", DyingSwings(seconds, 7, 15)),
            Turn("skirt", DyingSwings(seconds, 5, -8)),
            Turn("pompom", DyingSwings(seconds, 7, 15)),
            Scale("bow", ToAndFro(seconds, 3, 1, 1.2f)));
    }

    /// <summary>
    /// Doors narrow to 0.55 of their width at full height, which looks like opening. Two rounds in
    /// 0.7 s take 0.35 s each, five in the ending 0.52 s.
    /// </summary>
    private static Clip Flap(float seconds, int rounds) => new("flap", seconds,
        Scale("door*", ToAndFro(seconds, rounds, (1, 1), (0.55f, 1))),
        Scale("heart", ToAndFro(seconds, rounds, 1, 1.35f)));
}
