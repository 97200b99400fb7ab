/*
 * Sets out the robot's whole-body clips and joins them in the machine Limbs. Each row of a clip
 * goes through Every or Hops, which place its values at even steps in time, and Left and Right
 * mirror the angles for the two sides. In the lower layer the dance can be broken by tricks and
 * then goes on, while waking, giggling and being proud end in idle. The upper layer adds the hover
 * once Flies is set. Some clips also call RobotReactions at fixed times, for sounds and speech.
 */
using static Stage.Clip;

namespace Playhouse.Games.AnimalMixing;

/// <summary>How the whole robot moves. Its clips are tables with a column for each beat, or each half of one.</summary>
internal static class RobotAnimations
{
    /// <summary>The parameter that wings set.</summary>
    public const string Flies = "Flies";

    /// <summary>Seconds for one beat of the tune.</summary>
    private const float Beat = 0.5f;
    /// <summary>
    /// A quarter of a second, the column width of most of the short clips.
    /// </summary>
    private const float Half = Beat / 2;

    /// <summary>
    /// A row fills the clip when its number of values times its step equals the length: here 4
    /// values * 1 second = 4 seconds = 8 beats. Every then adds the first value again at 4, which
    /// closes the loop. The left arm gets 0, -5, 0, -5, 0, as Left negates the angles.
    /// </summary>
    private static readonly Clip _idle = new("idle", 8 * Beat,
        Turn("head", Every(2 * Beat, 0, 2.5f, 0, -2.5f)),
        Left("arm", 2 * Beat, 0, 5, 0, 5),
        Right("arm", 2 * Beat, 0, 5, 0, 5),
        Stretch(Whole, Every(2 * Beat, 1, 1.012f, 1, 1.012f)))
    { Loops = true };

    /// <summary>
    /// Rows may be shorter than the 12 columns: the right arm has 7 values and is back at 0 after
    /// 1.75 seconds, while the left one waves on to the end. The hop peaks in column 3, at 0.75
    /// seconds, together with the greatest stretch. The laugh comes at 1.25 seconds, as the waving
    /// starts, and the request for clothes at 2.25.
    /// </summary>
    private static readonly Clip _wake = new("wake", 12 * Half,
        Call<RobotReactions>(0, robot => robot.Laugh("robot-wake")),
        Stretch(Whole, Every(Half, 1, 0.96f, 0.9f, 1.06f, 0.94f, 1, 1)),
        Lift(Whole, Every(Half, 0, 0, 0, 0.55f, 0, 0)),
        Turn("head", Every(Half, 0, 0, 0, 0, 0, 5, 8, 8, 8, 8, 5, 0)),
        Left("arm", Half, 0, -8, -15, 80, 40, 95, 55, 95, 55, 95, 50, 10),
        Right("arm", Half, 0, -8, -15, 80, 40, 10, 0),
        Call<RobotReactions>(5 * Half, robot => robot.Laugh()),
        Call<RobotReactions>(9 * Half, robot => robot.AskForClothes()));

    /// <summary>
    /// Not tied to the beat: 6 values * 0.12 seconds make 0.72. The arms rise in turn, so that it
    /// shakes from side to side.
    /// </summary>
    private static readonly Clip _giggle = new("giggle", 0.72f,
        Turn("body", Every(0.12f, 0, 4, -4, 4, -3, 2)),
        Left("arm", 0.12f, 0, 25, 10, 25, 10, 15),
        Right("arm", 0.12f, 0, 10, 25, 10, 25, 5));

    private static readonly Clip _proud = new("proud", 4 * Half,
        Stretch(Whole, Every(Half, 1, 0.95f, 1.03f, 1)),
        Turn("head", Every(Half, 0, -6, 6, 0)),
        Left("arm", Half, 0, 45, 55, 20),
        Right("arm", Half, 0, 45, 55, 20));

    // Four bars: it sways, points to the sky, steps aside, and hops with its hands up.
    private static readonly Clip _dance = new("dance", 16 * Beat,
        Move(Whole, Every(Beat, 0, 0, 0, 0, 0, 0, 0, 0, -0.6f, -1.2f, -0.6f, 0, 0.6f, 1.2f, 0.6f, 0)),
        Lift(Whole, Hops(0.1f, 0.1f, 0.1f, 0.1f, 0.15f, 0.15f, 0.15f, 0.15f, 0.2f, 0.2f, 0.2f, 0.2f, 0.35f, 0.35f, 0.35f, 0.5f)),
        Stretch(Whole, [.. Enumerable.Range(0, 33).Select(i => (Key)(i * Half, i % 2 == 0 ? 0.96f : 1.02f))]),
        Turn("body", Every(Beat, 7, -7, 7, -7, -9, 9, -9, 9, 5, 8, -3, -5, -5, -8, 3, 0)),
        Turn("head", Every(Beat, 8, -8, 8, -8, 12, -12, 12, -12, 6, 10, -6, -10, 0, -8, 8, 0)),
        Left("arm", Beat, 45, 0, 45, 0, 95, -15, 95, -15, 50, 65, 10, 0, 95, 55, 95, 30),
        Right("arm", Beat, 0, 45, 0, 45, -15, 95, -15, 95, 10, 0, 50, 65, 95, 55, 95, 30),
        Left("leg", Beat, 0, 12, 0, 12, 20, 0, 20, 0, 22, 0, 0, 0, 0, 0, 18, 0),
        Right("leg", Beat, 12, 0, 12, 0, 0, 20, 0, 20, 0, 0, 22, 0, 22, 0, 0, 0),
        Call<RobotReactions>(4 * Beat, robot => robot.Laugh()),
        Call<RobotReactions>(12 * Beat, robot => robot.Laugh()),
        Call<RobotReactions>(14 * Beat, robot => robot.Laugh()))
    { Loops = true };

    /// <summary>
    /// It winds up by 12 degrees, goes round until 1.25 seconds and rests at -360, which looks the
    /// same as 0, so the way back to the dance shows no jump. The lift is highest at 0.75 seconds,
    /// halfway through the turn, when it also is at its smallest.
    /// </summary>
    private static readonly Clip _cartwheel = new("cartwheel", 6 * Half,
        Call<RobotReactions>(0, robot => robot.Laugh("robot-whee")),
        Turn(Middle, (0, 0), (Half, 12), (5 * Half, -360), (6 * Half, -360)),
        Scale(Middle, Every(Half, 1, 1, 0.85f, 0.8f, 0.85f, 1)),
        Lift(Whole, Every(Half, 0, 0, 0.4f, 0.6f, 0.4f, 0)),
        Left("arm", Half, 0, 40, 90, 90, 90, 60),
        Right("arm", Half, 0, 40, 90, 90, 90, 60),
        Left("leg", Half, 0, 0, 25, 25, 25, 0),
        Right("leg", Half, 0, 0, 25, 25, 25, 0));

    /// <summary>
    /// Hops puts the ground at 0, 0.5, 1 and 1.5 seconds and the peaks at 0.25, 0.75 and 1.25. The
    /// other rows step by half beats, so arms and legs spread at each peak and the body is squashed
    /// at each landing. Changing the number of hops means changing all rows and the length.
    /// </summary>
    private static readonly Clip _jumpingJack = new("jumping-jack", 6 * Half,
        Call<RobotReactions>(0, robot => robot.Laugh("boing")),
        Lift(Whole, Hops(0.5f, 0.5f, 0.5f)),
        Stretch(Whole, Every(Half, 0.88f, 1.04f, 0.88f, 1.04f, 0.88f, 1.04f)),
        Left("arm", Half, -15, 95, -15, 95, -15, 95),
        Right("arm", Half, -15, 95, -15, 95, -15, 95),
        Left("leg", Half, 0, 25, 0, 25, 0, 25),
        Right("leg", Half, 0, 25, 0, 25, 0, 25));

    /// <summary>
    /// The head turns against the body in every column, and arms and legs swap sides with it. The
    /// stretch steps by whole beats and is lowest, 0.84, at 1 second.
    /// </summary>
    private static readonly Clip _twist = new("twist", 8 * Half,
        Call<RobotReactions>(0, robot => robot.Laugh("robot-boogie")),
        Move("body", Every(Half, 0, 0.22f, -0.22f, 0.22f, -0.22f, 0.22f, -0.22f, 0.22f)),
        Lift("body", (0, 0)),
        Stretch(Whole, Every(Beat, 1, 0.9f, 0.84f, 0.92f)),
        Turn("body", Every(Half, 0, 10, -10, 10, -10, 10, -10, 10)),
        Turn("head", Every(Half, 0, -14, 14, -14, 14, -14, 14, -14)),
        Left("arm", Half, 45, 80, 20, 80, 20, 80, 20, 80),
        Right("arm", Half, 45, 20, 80, 20, 80, 20, 80, 20),
        Left("leg", Half, 0, 14, -8, 14, -8, 14, -8, 14),
        Right("leg", Half, 0, -8, 14, -8, 14, -8, 14, -8));

    /// <summary>
    /// It moves Middle, which no other clip here lifts, so it adds to the hops of the layer below
    /// instead of replacing them. The height stays between 0.1 and 0.4.
    /// </summary>
    private static readonly Clip _hover = new("hover", 4 * Beat, Lift(Middle, Every(2 * Beat, 0.1f, 0.4f))) { Loops = true };

    /// <summary>
    /// A clip listed here gets its trigger, its state and its transition in Limbs, all under the
    /// clip's name, so names must be unique. Static initializers run from top to bottom: the array
    /// must stay below its clips and above Limbs, or it would hold nulls.
    /// </summary>
    private static readonly Clip[] _tricks = [_cartwheel, _jumpingJack, _twist];

    /// <summary>The triggers for a touch during the dance.</summary>
    public static string[] Tricks => [.. _tricks.Select(trick => trick.Name)];

    /// <summary>
    /// A trick's trigger works from any state of this layer, so one trick can cut off another. No
    /// transition leads to wake, giggle or proud, which have to be played directly.
    /// </summary>
    public static AnimatorMachine Limbs { get; } = new()
    {
        Parameters = [Parameter.Bool(Flies), .. Tricks.Select(trick => Parameter.Trigger(trick))],
        States =
        [
            new("dance", _dance),
            .. _tricks.Select(trick => Once(trick, then: "dance")),
            new("idle", _idle),
            Once(_wake, then: "idle"),
            Once(_giggle, then: "idle"),
            Once(_proud, then: "idle"),
        ],
        FromAny = [.. Tricks.Select(trick => new Transition(trick, trick) { Blend = 0.2f })],
        Above =
        [
            new("Air",
                new MachineState("stand", Movements.Still) { Transitions = [new("hover", Flies)] },
                new MachineState("hover", _hover)),
        ],
    };

    /// <summary>
    /// The transition has no condition, so it is taken when the clip has played through, with a
    /// blend of 0.2 seconds.
    /// </summary>
    private static MachineState Once(Clip clip, string then) => new(clip.Name, clip) { Transitions = [new(then) { Blend = 0.2f }] };

    /// <summary>The values one after another, and then the first again.</summary>
    private static Key[] Every(float seconds, params float[] values) =>
        [.. values.Append(values[0]).Select((value, i) => (Key)(i * seconds, value))];

    /// <summary>Keys for a hop on each beat, with these heights.</summary>
    private static Key[] Hops(params float[] heights) =>
        [Key.Corner(0, 0), .. heights.SelectMany((height, i) => (Key[])[(i * Beat + Half, height), Key.Corner((i + 1) * Beat, 0)])];

    /// <summary>
    /// Turns the right limb outwards, by degrees. The drawings hold together from -25 to 98 for an arm, and up to 25 for a leg.
    /// </summary>
    private static ClipItem Right(string limb, float seconds, params float[] angles) => Turn($"{limb}-right", Every(seconds, angles));

    /// <inheritdoc cref="Right"/>
    private static ClipItem Left(string limb, float seconds, params float[] angles) =>
        Turn($"{limb}-left", Every(seconds, [.. angles.Select(angle => -angle)]));
}
