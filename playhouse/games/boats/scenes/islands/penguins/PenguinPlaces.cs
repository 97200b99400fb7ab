/*
 * Builds the drum, the sofa, the bath and the swing as props that share one structure and differ
 * in drawing, clips and activity. Make puts a drop area under a seat that the clips can move, and
 * adds an animator, a tune and a PenguinPerformance that holds them all. The animator has one clip
 * for waiting and one for playing, with no transitions between them, so the change must come from
 * outside by state name. The playing clips last as long as the penguins' own, which keeps both in
 * time.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The four places for penguins. Each waits for one, and moves along with it.</summary>
internal static class PenguinPlaces
{
    /// <summary>What the penguin sits on, between the drawing's back and front.</summary>
    private const string Seat = "Seat";

    private const float Round = PenguinAnimations.RoundSeconds;

    /// <summary>The swing's ring, above the feet.</summary>
    private const float Ring = 2.16f;

    /// <summary>
    /// It is enough that a penguin touches this with any part of its body. It is low, for one place lies above another.
    /// </summary>
    private static readonly Vector2 _reach = (0.9f, 0.7f);

    /// <summary>
    /// The wobble takes 0.55 of the 4.5 seconds that Waits sets; the drum stands still for the
    /// rest.
    /// </summary>
    private static readonly Clip _drumWaits = Waits(
        Stretch("front", (0, 1), (0.1f, 0.9f), (0.25f, 1.08f), (0.4f, 0.97f), (0.55f, 1)),
        Lift("back", (0, 0), (0.1f, -0.1f), (0.25f, 0.08f), (0.4f, -0.03f), (0.55f, 0)));

    /// <summary>
    /// Eight rounds in 4 seconds, one each half second, match the eight hops of the penguin's
    /// drumming. Back and seat share the same values, so the seat stays on the skin of the drum.
    /// </summary>
    private static readonly Clip _drumPlays = new("beats", Round,
        Stretch("front", ToAndFro(Round, 8, 0.9f, 1.04f)),
        Lift("back", ToAndFro(Round, 8, -0.1f, 0.04f)),
        Lift(Seat, ToAndFro(Round, 8, -0.1f, 0.04f)))
    { Loops = true };

    private static readonly Clip _sofaWaits = Waits(
        Stretch("back", (0, 1), (0.15f, 1.08f), (0.35f, 0.95f), (0.55f, 1)),
        Stretch("front", (0, 1), (0.15f, 0.93f), (0.35f, 1.06f), (0.55f, 1)));

    /// <summary>
    /// Back, front and seat give way together once in a round, as slowly as the resting penguin
    /// leans.
    /// </summary>
    private static readonly Clip _sofaPlays = new("gives-way", Round,
        Stretch("back", ToAndFro(Round, 1, 0.98f, 1.03f)),
        Stretch("front", ToAndFro(Round, 1, 0.95f, 1.01f)),
        Lift(Seat, ToAndFro(Round, 1, -0.08f, 0)))
    { Loops = true };

    private static readonly Clip _swingWaits = Waits(Swing(0.9f, 2, 0, 7));

    private static readonly Clip _swingPlays = new("swings", Round, Swing(Round, 2, -11, 11)) { Loops = true };

    private static readonly Clip _bathWaits = Waits(
        Turn("back", ToAndFro(0.6f, 2, 0, 5)),
        Turn("front", ToAndFro(0.6f, 2, 0, 5)));

    /// <summary>
    /// Back and front tilt against each other here, 2.5 degrees each way, while in the waiting clip
    /// they tilt together.
    /// </summary>
    private static readonly Clip _bathPlays = new("sloshes", Round,
        Turn("back", ToAndFro(Round, 2, 2.5f, -2.5f)),
        Turn("front", ToAndFro(Round, 2, -2.5f, 2.5f)),
        Lift(Seat, ToAndFro(Round, 4, 0, 0.08f)))
    { Loops = true };

    public static SceneObject MakeDrum() => Make("place-drum", PenguinAnimations.Drums, _drumWaits, _drumPlays);

    public static SceneObject MakeSofa() => Make("place-sofa", PenguinAnimations.Rests, _sofaWaits, _sofaPlays);

    /// <summary>
    /// The only place that hangs its penguin, so the seat's turning point lies at the ring and not
    /// at the feet.
    /// </summary>
    public static SceneObject MakeSwing() => Make("place-swing", PenguinAnimations.Swings, _swingWaits, _swingPlays, hang: Ring);

    public static SceneObject MakeBath() => Make("place-bath", PenguinAnimations.Bathes, _bathWaits, _bathPlays);

    /// <param name="hang">How high above its feet the penguin hangs.</param>
    private static SceneObject Make(string drawing, string activity, Clip waits, Clip plays, float hang = 0)
    {
        var place = IslandProp.Make(drawing, "front");
        var animator = new Animator(new AnimatorMachine
        {
            States = [new(PenguinPerformance.Waits, waits), new(PenguinPerformance.Plays, plays)],
        });
        var drop = new PenguinDrop();
        // The two offsets cancel out: on the swing the seat is at 2.16 and the drop at 0.9 - 2.16
        // = -1.26 below it, so the penguin's middle is 0.9 above the feet as in the other places.
        // Only the point around which it turns differs.
        place.Add(Seat, at: (0, hang)).Add("Place for a penguin", at: (0, IslandPenguin.Foot - hang),
            drop, new BoxCollider { Size = _reach, IsTrigger = true });
        // The drawing's name also finds the sounds: "place-drum" needs "place-drum-tune" here and
        // "place-drum" as its welcome. The tune starts at volume 0, so it is not heard until
        // something raises it.
        var tune = new SoundSource { Clip = Content.Sound($"{drawing}-tune"), Loops = true, Volume = 0, Group = Music.Tunes };
        place.Add(animator);
        place.Add(tune);
        place.Add(new PenguinPerformance
        {
            _place = drop,
            _moves = animator,
            _activity = activity,
            _tune = tune,
            _welcome = Content.Sound(drawing),
        });
        return place;
    }

    /// <summary>Calls for a penguin now and then.</summary>
    private static Clip Waits(params ReadOnlySpan<ClipItem> wobble) => new("waits", 4.5f, wobble) { Loops = true, StaggersStart = true };

    /// <summary>
    /// All three parts get the same angles, or the seat would slide away from the drawn swing.
    /// </summary>
    private static ClipItem[] Swing(float seconds, int rounds, float from, float to) =>
    [
        Turn("back", ToAndFro(seconds, rounds, from, to)),
        Turn("front", ToAndFro(seconds, rounds, from, to)),
        Turn(Seat, ToAndFro(seconds, rounds, from, to)),
    ];
}
