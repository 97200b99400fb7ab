/*
 * Builds the pigeon's place: an isle with a loft and its letter box, and the pigeon in the air
 * before the plane. Both a touch and the place's callback end in the same TouchReaction, to which
 * the errand's OnTap is added. When the PigeonController reports a tap by _tapped, the box starts
 * its clip. The pigeon's "delivers" clip and the box's "full" clip share the time Delivered, so
 * that the letter vanishes from the one as it shows in the other.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A pigeon with a letter, which it has to be reminded of. Then it flies a loop, and takes the letter home.</summary>
internal static class PostPigeon
{
    private const float Ground = -4;
    /// <summary>
    /// The state of the box in which it gets the letter. Make sets it by this name.
    /// </summary>
    private const string Post = "post";

    /// <summary>Seconds until the letter drops into its box.</summary>
    private const float Delivered = 1.35f;

    private static readonly Vector2 _loft = (1.5f, Ground);
    private static readonly Vector2 _start = (-1.1f, -1);

    /// <summary>From its start to its perch, where it is smaller.</summary>
    private static readonly Vector2 _home = _loft + (0, 2.3f) - _start;
    /// <summary>
    /// The pigeon's scale on its perch. "delivers" ends with it and "sits" holds it.
    /// </summary>
    private const float AtHome = 0.7f;

    /// <summary>
    /// The way home is relative to the start: (1.5, -4) + (0, 2.3) - (-1.1, -1) = (2.6, -0.7). The
    /// pigeon is there at 1.3 s, just before the letter drops at 1.35.
    /// </summary>
    private static readonly Flyer _pigeon = new("post-pigeon", "pigeon-coo")
    {
        Flight = new Clip("flies", 2.4f,
            Switch("feet", (0, false)), Turn("wing", ToAndFro(2.4f, 6, 10, -62)), Lift(Middle, ToAndFro(2.4f, 6, -0.08f, 0.1f)),
            Turn("head", ToAndFro(2.4f, 2, -7, 7)), Turn("tail", ToAndFro(2.4f, 3, -6, 6)), Scale("eye", Blinks.At(1.1f)))
        { Loops = true, StaggersStart = true },
        Greets = new Clip("greets", 1,
            Turn("head", ToAndFro(0.9f, 3, 0, 16)), Lift("cap", (0, 0), (0.2f, 0.5f), (0.6f, -0.03f), (0.75f, 0))),
        Ways =
        [
            new("Tap", new Clip("delivers", 1.7f,
                Switch("feet", (0, false), (1, true)), Switch("letter", (0, true), (Delivered, false)),
                Turn("wing", ToAndFro(1.5f, 7, 10, -75)),
                Move(Middle, (0, 0), (0.15f, -0.5f, -0.2f), (0.45f, 0.7f, 0.5f), (0.7f, 0.2f, 1), (0.95f, -0.3f, 0.5f),
                    (1.3f, _home.X, _home.Y), (1.45f, _home.X, _home.Y - 0.06f), (1.6f, _home.X, _home.Y)),
                Turn(Middle, (0, 0), (0.2f, -8), (0.45f, 90), (0.7f, 200), (0.95f, 330), (1.3f, 360)),
                Scale(Middle, (0, 1), (0.9f, 1), (1.3f, AtHome))))
            {
                // No blend, since "delivers" ends in the pose in which "sits" begins. Its loop
                // ends at 360 degrees while "sits" doesn't turn the middle, so a blend could spin
                // the bird backward.
                Transitions = [new("sits") { Blend = 0 }],
            },
            new("sits", new Clip("sits", 3,
                Switch("feet", (0, true)), Switch("letter", (0, false)), Move(Middle, (0, _home.X, _home.Y)), Scale(Middle, (0, AtHome)),
                Turn("head", ToAndFro(3, 4, -8, 8)), Turn("tail", ToAndFro(3, 3, -6, 6)), Scale("eye", Blinks.At(1.1f, 2.2f)))
            {
                Loops = true,
            }),
        ],
    };

    /// <summary>
    /// The flag and the mail hold still until Delivered. The clip is 0.6 s longer than that, 1.95
    /// in all, which leaves time for the flag to swing past its upright and for the box to settle.
    /// StaysAtEnd keeps the mail in.
    /// </summary>
    private static readonly AnimatorMachine _box = AnimatorMachine.Reactions(
        new("empty", new Clip("empty", 1, Switch("mail", (0, false)), Turn("flag", (0, -90)))),
        new MachineState(Post, new Clip("full", Delivered + 0.6f,
            Switch("mail", (0, false), (Delivered, true)), Lift("mail", (Delivered, 0.5f), (Delivered + 0.25f, 0)),
            Turn("flag", (Delivered, -90), (Delivered + 0.25f, 12), (Delivered + 0.45f, 0)),
            Stretch(Whole, (0, 1), (Delivered, 1), (Delivered + 0.1f, 0.93f), (Delivered + 0.3f, 1.04f), (Delivered + 0.5f, 1)))
        { StaysAtEnd = true }));

    public static Encounter Friend => new("meet-pigeon", Make) { RoomBelow = -Ground };

    private static SceneObject Make()
    {
        var pigeon = _pigeon.MakeFigure();
        pigeon.WatchPilot(reach: 0.04f);
        var loft = Content.Figure("pigeon-loft");
        var box = loft.Add(new Animator(_box));
        var errand = pigeon.Add(new PigeonController());
        errand._tapped.Add(() => box.Set(Post));
        var answers = pigeon.Get<TouchReaction>()!;
        // Added to the reaction that the figure already has, not put in its place, so that the
        // pigeon still answers a touch as before.
        answers._reaction += errand.OnTap;
        var place = MeetingPlace.Make("Pigeon's place", answers.React);
        place.Add(Isle.Make(), at: (0, Ground));
        place.Add(loft, at: _loft);
        // The pigeon's clips move it within this holder, so the holder has to be at _start for
        // _home to meet the perch.
        place.Add("Before the plane", at: _start, new SortingGroup { Order = SkyThing.Before, SortsAtRoot = true }, pigeon);
        return place;
    }
}
