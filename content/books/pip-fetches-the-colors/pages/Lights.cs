/*
 * Directs the last page of the book: lights rise outside the window, the friends look on, and a
 * clip of Pip dancing plays on the music box. What the child did on earlier pages is read back
 * from scores when the page opens, so its stars, painted curtains and quilt appear here. Direct
 * builds the scene from back to front, so the order of its calls is also the order of depth.
 * DirectSky and DirectGrandma collect the friends' movements in _swaying, and DirectDance, which
 * hands them to the clip's controls, has to run after both.
 */
namespace Books.PipFetchesTheColors;

/// <summary>The real lights come right up to the window. Grandma Seal looks on, and Pip dances on her music box.</summary>
internal sealed class Lights : Bedroom
{
    /// <summary>From back to front: where each ribbon hangs, and how far and how slowly it sways.</summary>
    private static readonly (string Color, float X, float Y, float Way, float Seconds)[] _ribbons =
    [
        ("red", -2.2f, 3.7f, 0.9f, 7), ("violet", -2.6f, 3.1f, -1, 5.6f),
        ("blue", -2.1f, 2.5f, 0.8f, 6.3f), ("green", -2.4f, 1.9f, -0.7f, 4.9f),
    ];

    /// <summary>Where the child's own stars stand in the window, the first ones first.</summary>
    private static readonly (float X, float Y, float Scale)[] _stars =
        [(-4.6f, 3.9f, 0.34f), (-0.2f, 4, 0.4f), (-3.5f, 3, 0.28f), (0.2f, 2.8f, 0.3f), (-1.4f, 3.4f, 0.24f), (-4.9f, 2.4f, 0.26f)];

    /// <summary>How the friends sway while Pip dances.</summary>
    private readonly List<Order> _swaying = [];

    /// <summary>
    /// Night and this page share this setting, the background and the tune at the same volume, so a
    /// change to one of them belongs on both pages.
    /// </summary>
    protected internal override bool IsNight => true;

    protected internal override string Background => "#272a54";

    /// <summary>
    /// The sky goes first, for the room's backdrop with its window lies in front of it. Swiping is
    /// given only the way back, since no page follows this one; onward leads the button to the
    /// igloo. That button has to exist before DirectDance, which receives the invitation to press
    /// it.
    /// </summary>
    protected override void Direct()
    {
        DirectSky();
        Backdrop("lights-room");
        ReadAndRepeat(ReadAloud());
        WhenAnyOpened(Music("polar-night", volume: 0.4f));
        WhenSwiped(right: TurnBack());
        DirectWindow();
        DirectRoom();
        DirectGrandma();
        var home = Button("to-igloo", Does.Open<Igloo>(), at: (8.55f, -4.2f), active: "to-igloo-pressed", anchored: true).InLayer(11);
        DirectDance(goHome: InviteToLeaveBy(home));
    }

    /// <summary>Pip is the dancer on Grandma's music box, which has a button for everything.</summary>
    private void DirectDance(Order goHome)
    {
        // The box is put before Pip, so that he stands in front of it.
        Put("music-box", at: (WindowX, -1.04f), scale: 0.94f);
        // Each pose is a time in seconds and the parts that differ from the drawing at rest: a
        // turn, then optionally a shift in x and y, then a scale in x and y. The first and the
        // last pose are both empty, so the dance ends as it began. A scale of -1 mirrors him, and
        // frames 79 and 80 lie next to each other at 24 per second, which leaves no frame between
        // for a width near zero.
        var pip = PutClip("pip-dancing", at: (WindowX, -1.02f), scale: 0.42f, framesPerSecond: 24, poses:
        [
            (0, []),
            (0.3f, [("whole", 0, 0, 0, 1.06f, 0.92f), ("arm-left", 8), ("arm-right", -8)]),
            (0.65f, [("whole", 0, 0, 0.7f, 0.97f, 1.04f), ("arm-left", -80), ("arm-right", 80), ("leg-left", -20), ("leg-right", 20)]),
            (1, [("whole", 0, 0, 0, 1.06f, 0.92f), ("arm-left", -30), ("arm-right", 30)]),
            (1.45f, [("body", 8), ("head", 12), ("arm-left", -85), ("arm-right", 15), ("leg-left", 0, -0.1f, 0.25f)]),
            (1.9f, [("body", -8), ("head", -12), ("arm-left", -15), ("arm-right", 85), ("leg-right", 0, 0.1f, 0.25f)]),
            (2.35f, [("body", 8), ("head", 12), ("arm-left", -85), ("arm-right", 15), ("leg-left", 0, -0.1f, 0.25f)]),
            (2.8f, [("body", -8), ("head", -12), ("arm-left", -15), ("arm-right", 85), ("leg-right", 0, 0.1f, 0.25f)]),
            // He turns round from one frame to the next, so that nobody sees him thin.
            (79 / 24f, [("arm-left", -60), ("arm-right", 60)]),
            (80 / 24f, [("whole", 0, 0, 0, -1, 1), ("arm-left", -60), ("arm-right", 60)]),
            (89 / 24f, [("whole", 0, 0, 0.2f, -1, 1), ("arm-left", -80), ("arm-right", 80)]),
            (90 / 24f, [("whole", 0, 0, 0.2f, 1, 1), ("arm-left", -80), ("arm-right", 80)]),
            (4.3f, [("whole", 0, 0, 0, 1.06f, 0.92f), ("arm-left", 8), ("arm-right", -8)]),
            (4.75f, [("body", -10), ("head", -8), ("arm-left", 20), ("arm-right", 95), ("leg-left", -18)]),
            (5.2f, [("body", 10), ("head", 8), ("arm-left", -95), ("arm-right", -20), ("leg-right", 18)]),
            (5.65f, [("body", -10), ("head", -8), ("arm-left", 20), ("arm-right", 95), ("leg-left", -18)]),
            (6.1f, [("body", 10), ("head", 8), ("arm-left", -95), ("arm-right", -20), ("leg-right", 18)]),
            (6.5f, [("whole", 0, 0, 0, 1.08f, 0.9f), ("arm-left", 8), ("arm-right", -8)]),
            (6.9f, [("whole", 0, 0, 0.8f, 0.97f, 1.04f), ("arm-left", -85), ("arm-right", 85), ("leg-left", -25), ("leg-right", 25)]),
            (7.3f, [("whole", 0, 0, 0, 1.06f, 0.92f), ("arm-left", -30), ("arm-right", 30)]),
            (7.7f, [("whole", 0, 0, 0.8f, 0.97f, 1.04f), ("arm-left", -85), ("arm-right", 85), ("leg-left", -25), ("leg-right", 25)]),
            (8.1f, [("whole", 0, 0, 0, 1.06f, 0.92f), ("arm-left", -30), ("arm-right", 30)]),
            (8.6f, [("arm-left", -60), ("arm-right", 60)]),
            (9.2f, [("body", 0), ("head", 0, 0, -0.15f), ("arm-left", 25), ("arm-right", -25), ("whole", 0, 0, 0, 1.04f, 0.94f)]),
            (9.6f, [("body", 0), ("head", 0, 0, -0.15f), ("arm-left", 25), ("arm-right", -25), ("whole", 0, 0, 0, 1.04f, 0.94f)]),
            (10, []),
        ]);
        // The zone lies over the dancer and has no bounce of its own; instead Pip himself hops
        // 0.35 up and comes down again.
        Tap(TapZone("Dancer", at: (WindowX, 0.4f), width: 1.8f, height: 2.8f), "pip-giggle", bounce: 0).With(
            MoveBy(pip, 0, 0.35f, 0.14f, Ease.OutQuad).AndBack());
        // The hint and the tap below both hang on these controls, so they are made first.
        var play = ClipControls(pip, at: (WindowX, -1.97f), width: 2.7f);
        var show = Gesture(0, (WindowX - 2.6f, -1.97f));
        Beckon(play, after: 5, by: show);
        // The spread takes the contents of _swaying at this moment; a movement added later would
        // be missing. The invitation home waits six seconds, and so falls into the ten-second
        // dance and not on its first step.
        Tap(play, bounce: 0).With([TipAfterRest().Off, ByTurns(Wait(6).Then(goHome)), .. _swaying]);
    }

    /// <summary>
    /// Builds everything beyond the glass: stars, then ribbons, then the land with walrus and owl
    /// in front of them.
    /// </summary>
    private void DirectSky()
    {
        // The sky and the land further down share one spot and enclose the stars and ribbons
        // between them.
        Put("outside", at: (WindowX, 1.95f));
        foreach (var (i, (x, y, scale)) in _stars.Index())
        {
            // Turn and tempo come from the index, so that no two stars look alike: the first is
            // turned by 9 and breathes at 0.9, the second by 3 at 1.07, the last by -21 at 1.75.
            var star = Put("drawn-star", at: (x, y), scale: scale, turn: 9 - 6 * i).Breathe(0.12f, 0.9f + 0.17f * i).Hidden();
            // Star i needs a score above i. One touch of the night sky shows only the first star,
            // three touches show three, and from six on all are there.
            WhenAnyOpened(Is(Night.Stars, i).More(Show(star, 0)));
        }
        // Two things are gathered in the loop: the clip in which the ribbons arrive, and the
        // answer to a touch of the lights. Both are used only after the loop has filled them.
        var coming = Tracks("Coming");
        var shine = Together();
        foreach (var (i, (color, x, y, way, seconds)) in _ribbons.Index())
        {
            // The outer place drifts, fades and rises, while the ribbon inside it breathes and
            // answers touches, so the movements add up and don't overwrite each other.
            var drift = Place("Drift", at: (x, y)).Drift(way, seconds);
            var ribbon = Put("ribbon-" + color, inside: drift).Breathe(0.06f, seconds * 0.4f);
            // The front ribbon comes first and the rearmost last: green starts at 1.4 seconds,
            // blue at 2.6, violet at 3.8 and red at 5.
            var start = 0.2f + 1.2f * (_ribbons.Length - i);
            // Until its start each ribbon is held invisible 1.6 below its place. It is fully
            // visible after three seconds and in place after four, so red, the last, arrives at 9
            // seconds.
            coming.Fade(drift, (0, 0), (start, 0), (start + 3, 1)).Up(drift, (0, y - 1.6f), (start, y - 1.6f), (start + 4, y));
            // The wait follows each ribbon's own tempo, from 0.49 seconds for green to 0.7 for
            // red, so that a touch ripples through them.
            shine.With(Wait(0.1f * seconds).Then(MoveBy(ribbon, 0, 0.45f, 0.7f).AndBack()), Resize(ribbon, 1.15f, 0.9f).AndBack());
        }
        PlayClip(coming);
        // Put after the ribbons, so that they rise from behind the land.
        Put("outside-land", at: (WindowX, 1.95f));
        var walrus = Put("walrus", at: (-4.5f, -1.55f), scale: 0.62f);
        Blink(walrus["lids.closed"], every: 3.8f);
        walrus.Answers("tooth-brush", For(1, MoveBy(walrus["brush"], 0.12f, 0, 0.08f).AndBack()), MoveBy(walrus, 0, 0.5f, 0.3f).AndBack());
        var owl = PutOwl(at: (0.3f, -1.15f), scale: 0.5f);
        // PutOwl leaves her eyes closed, but here it is night already and she is awake from the
        // start.
        WhenAnyOpened(Change(owl["lids.open"]));
        // Ten seconds is also the length of Pip's dance; if one changes, the other has to follow.
        _swaying.AddRange([For(10, Turn(walrus, 6, 0.45f).AndBack()), For(10, Turn(owl["owl"], -9, 0.45f).AndBack())]);
        Tap(TapZone("Lights", at: (WindowX, 2.9f), size: 4.6f), "light-sing", bounce: 0).With(shine);
    }

    private void DirectWindow()
    {
        // One drawing style serves both sides: the right curtain, at a positive x, is mirrored.
        // Each curtain skips the areas of the other side, and the star belongs to the left one,
        // the moon to the right. An area's score is the place of its color counted from 1, so 2
        // picks the second color, and 0 matches none and leaves the area unpainted.
        foreach (var (name, x, turn) in ((string, float, float)[])[("curtain-left", -6.5f, 5), ("curtain-right", 1.8f, -5)])
        {
            var curtain = Put(name, at: (x, 4.75f)).Sway(1.2f, 2.6f);
            if (x > 0)
                curtain.Mirrored();
            curtain.Answers("swish", Turn(curtain, turn, 0.4f).AndBack());
            foreach (var area in Areas.Where(area => !area.EndsWith(x > 0 ? "left" : "right") && area != (x > 0 ? "star" : "moon")))
                WhenAnyOpened([.. Colors.Select(Order (color, i) => Is(area, i + 1).Yes(Change(curtain[$"{area}.{color}"])))]);
        }
        // Last, so that the rod lies over the tops of both curtains.
        Put("rod", at: (WindowX, 4.82f), scale: 1.06f);
    }

    private void DirectRoom()
    {
        DirectWall();
        var slippers = Put("slippers", at: (-7.3f, -2.5f), scale: 0.8f);
        slippers.Answers("slipper",
            MoveBy(slippers["slipper-1"], 0, 0.4f, 0.2f).AndBack(), MoveBy(slippers["slipper-2"], 0, 0.4f, 0.2f).AndBack());
    }

    private void DirectGrandma()
    {
        // The bed comes before Grandma and the blanket and quilt after her, which tucks her in
        // between.
        PutBed();
        var grandma = Put("grandma-seal", at: (6.5f, -2.35f), scale: 0.47f);
        grandma["head"].Sway(2, 2.4f);
        Blink(grandma["lids.closed"], every: 4.2f);
        // Only her head sways to the music, as the rest of her is under the covers.
        _swaying.Add(For(10, Turn(grandma["head"], 7, 0.45f).AndBack()));
        grandma.Answers("seal-chuckle", Laugh(grandma), Turn(grandma["head"], 8, 0.4f).AndBack());
        PutBlanket(x: 4.6f);
        // The extra patches of a color start hidden and show only for a score above 3, that is
        // from 4 on. If the whole quilt's score is 0, no color is hidden and the quilt keeps them
        // all.
        var quilt = PutQuilt("quilt-painted");
        foreach (var color in Colors)
            WhenAnyOpened(Is(Quilt + color, 3).More(Show(quilt[color + "-more"].Hidden(), 0)));
        // Without those that the child didn't take, if it has painted at all.
        WhenAnyOpened(Is(Quilt, 0).More([.. Colors.Select(Order (color) => Is(Quilt + color, 0).Yes(Hide(quilt[color], 0)))]));
    }
}
