/*
 * Directs a sea of two screens side by side, through which Pip is led by taps on the water.
 * Meeting a fish makes it react and move aside, and its gift shows a stripe on Pip's cap, sends
 * out a shoal and advances a counter, which sets off the feast when all colors are found. The
 * stripes are also the page's memory: the hint reads from them which fish to show next. After each
 * swim, the camera settles on one of three views, chosen by where Pip is.
 */
namespace Books.PipFetchesTheColors;

/// <summary>A sea two pages wide. Pip swims to where the water is tapped, and fish that he meets give him some of their colors.</summary>
internal sealed class Sea : PolarPage
{
    /// <summary>
    /// The order matters to the hint, which shows the first missing color from the top. The first
    /// three live on the left screen, below x 9.6, and the others on the right one. Each name must
    /// also be a stripe on Pip's cap and have a fish and a minnow drawing.
    /// </summary>
    private static readonly (string Color, float X, float Y, float Scale, float Pitch)[] _fish =
    [
        ("red", 1.9f, 2.6f, 0.85f, 0.8f), ("green", -0.6f, -0.4f, 0.8f, 1), ("yellow", 6.2f, 0.1f, 0.8f, 1.3f),
        ("orange", 16.7f, 0.1f, 0.85f, 1.1f), ("violet", 19.9f, 2.2f, 0.85f, 1.2f), ("blue", 22.9f, 0.2f, 0.9f, 0.7f),
    ];

    /// <summary>Small ones that belong together.</summary>
    private static readonly (float X, float Y)[] _shoal = [(0.9f, 0.5f), (0, 0.1f), (-0.9f, 0.6f), (0.5f, -0.6f), (-0.6f, -0.5f)];

    /// <summary>
    /// Two screens of 19.2. The first is centered on 0, so the sea reaches from -9.6 to 28.8 and
    /// its middle lies at 9.6.
    /// </summary>
    protected internal override float PictureWidth => 38.4f;

    protected override void Direct()
    {
        Open("polar-sea");
        var water = TapZone("Water", at: (9.6f, 0), width: PictureWidth, height: 10.8f);
        // The water goes on below the paper, where nobody swims.
        Choose(Box("Ground", at: (0, -4.05f), width: 19.2f, height: 2.7f, "#ffffff", inside: OnScreen).SeeThrough(0).InLayer(1), bounce: 0)
            .With(Narrator!.FromTheStart());
        // Higher up his cap would leave the picture.
        var ice = Box("Ice", at: (0, 4.25f), width: 19.2f, height: 2.3f, "#ffffff", inside: OnScreen).SeeThrough(0).InLayer(1);
        // The ice covers the screen from 3.1 upwards. Like the ground, it is fixed to the screen
        // and lies a layer above the water, so it goes along with the camera and a tap there
        // doesn't call Pip.
        Tap(ice, "knock", bounce: 0);
        Pan(water);
        DirectNeighbors();
        // In the same order as _fish, so that one index finds both the fish and its data below.
        var fish = Array.ConvertAll(_fish, fish => PutFish(fish.Color, (fish.X, fish.Y), fish.Scale));
        // Shoals swim away behind Pip.
        var depth = Place("Depth");
        var pip = PutSwimmer(at: (-6, 2));

        var tip = TipAfterRest();
        // Takes one step per gift, and every step also ends the tip and reports progress.
        var found = Counter().With(tip.Off, Progress);
        foreach (var (i, (color, x, y, _, pitch)) in _fish.Index())
        {
            // All that a fish gives: its stripe, the sound, a step of the counter and its shoal.
            var give = Together(
                Show(pip["stripe-" + color], 0.5f), Play("color-found"), Laugh(pip), found, SwimOut(color, (x, y), depth));
            // It makes room for him, and comes back when he has gone.
            var patience = Wait(3);
            // The wait leads back into itself: every three seconds it looks whether Pip is more
            // than 4 away from the fish's home, and only then does the fish return; otherwise it
            // waits again. The distance is taken from the home and not from the fish, which has
            // moved away by then. The target (0, 0) is that home, since the fish lies inside its
            // own place.
            patience.Then(IsApart(pip, Place("Home-" + color, (x, y)), 4).More(Move(fish[i], (0, 0), 1.2f)).Less(patience));
            // Also counted from its home: the red fish, at 1.9, moves over to 5.1.
            var aside = Move(fish[i], (3.2f, 0.3f), 0.8f, Ease.OutQuad).Then(patience);
            // The gift goes through ByTurns apart from the rest, because each run of it advances
            // the counter, and the goal is exactly one step per color.
            WhenMeets(pip, fish[i], Play("fish-blub", pitch: pitch), Laugh(fish[i]), Turn(fish[i], 360, 0.9f), aside, ByTurns(give));
        }
        var beckon = Beckon(by: ShowNextFish(pip), after: 5);
        // The sparkles are put inside Pip, so that they burst from wherever he is when he finds
        // the last color.
        found.Reaches(_fish.Length, beckon.Off, Raise(Toys), Play("pip-hurray"), Turn(pip["bobble"], 360, 0.8f),
            Feast((0, 1), inside: pip));

        // The camera comes after him, half a screen at a time.
        var follow = IsAcross(pip, 14.4f)
            .More(LookAt((19.2f, 0), zoom: 1, seconds: 1.6f))
            .Less(IsAcross(pip, 4.8f).More(LookAt((9.6f, 0), zoom: 1, seconds: 1.6f)).Less(LookAt((0, 0), zoom: 1, seconds: 1.6f)));
        // Where he reached for something at the end of the sea, he comes back to where he is seen.
        var back = IsAcross(pip, -7).Less(MoveBy(pip, 2, 0, 0.7f, Ease.InOutSine))
            .More(IsAcross(pip, 26.2f).More(MoveBy(pip, -2, 0, 0.7f, Ease.InOutSine)));
        // The camera's borders lie halfway between its three views: below 4.8 it looks at 0, up to
        // 14.4 at 9.6, and beyond that at 19.2. With Pip at the yellow fish, at 6.2, it shows the
        // sea from 0 to 19.2. He is brought back by 2 when he is within 2.6 of either end, left of
        // -7 or right of 26.2, which never carries him over one of the camera's borders.
        Lead(pip, over: water, speed: 4.5f).With(Play("swim", volume: 0.6f)).Then(back, follow);
    }

    /// <summary>The hand taps the first fish whose color is missing, or where the sea goes on to it.</summary>
    private Order ShowNextFish(Thing pip)
    {
        // Stays empty when all stripes are there, so that nothing is shown any more.
        Order next = Together();
        var (onward, back) = (Gesture(OnScreen, 0, (6.6f, 1.3f)), Gesture(OnScreen, 0, (-6.6f, 1.3f)));
        // Built from the last fish to the first, each wrapped around those after it, so the first
        // in the list is asked first. With red and green found, both pass the question on, and
        // yellow is shown.
        foreach (var (color, x, y, _, _) in _fish.Reverse())
        {
            var tap = Gesture(0, (x, y));
            // Pip's place tells where the camera is, by the same borders of 4.8 and 14.4 as in
            // Direct; they have to change together. For the yellow fish the hand taps it while Pip
            // is left of 4.8, and otherwise points back to the left.
            var show = x < 9.6f ? IsAcross(pip, 4.8f).Less(tap).More(back) : IsAcross(pip, 14.4f).More(tap).Less(onward);
            next = IsVisible(pip["stripe-" + color]).Yes(next).No(show);
        }
        return next;
    }

    /// <summary>
    /// The place drifts and the fish floats inside it, so that Direct can move the fish aside and
    /// home again without disturbing the drift. Height sets the tempo: red, at 2.6, drifts at 3.52
    /// and blinks every 3.98 seconds, green, at -0.4, at 2.92 and every 3.08.
    /// </summary>
    private Thing PutFish(string color, (float X, float Y) at, float scale)
    {
        var water = Place("Water", at).Drift(0.8f, 3 + at.Y * 0.2f);
        var fish = Put("fish-" + color, scale: scale, inside: water).Float(0.2f, 1.6f + at.Y * 0.1f);
        fish["tail"].Sway(12, 0.35f);
        fish["fin"].Sway(16, 0.5f);
        Blink(fish["lids.closed"], every: 3.2f + at.Y * 0.3f);
        return fish;
    }

    /// <summary>Small ones of the same color come out from behind it, and swim away together.</summary>
    private CopiesOf SwimOut(string color, (float X, float Y) at, Thing depth)
    {
        // The shoal moves as one, since its minnows lie inside this place, which is hidden until
        // the fish gives its color.
        var shoal = Place("Shoal", at, inside: depth).Hidden();
        foreach (var (x, y) in _shoal)
            Put("minnow-" + color, at: (x, y), scale: 0.75f, inside: shoal);
        // The two swims add up to 12 to the right and 0.2 up in 4.5 seconds, first in a rise and
        // then, ever faster, down again.
        return CopiesOf(OneByOne(
            Show(shoal, 0.3f), MoveBy(shoal, 5, 1.2f, 2, Ease.InOutQuad), MoveBy(shoal, 7, -1, 2.5f, Ease.InQuad), Hide(shoal, 0.4f)));
    }

    /// <summary>
    /// PutPip doesn't serve here, as the swimming Pip has other parts, near and far ones. All
    /// stripes start hidden, which both the gifts and the hint rely on.
    /// </summary>
    private Thing PutSwimmer(Spot at)
    {
        var pip = Put("pip-swimming", at, scale: 0.5f).Float(0.15f, 1.3f);
        foreach (var color in Colors)
            pip["stripe-" + color].Hidden();
        pip["arm-near"].Sway(22, 0.6f);
        pip["arm-far"].Sway(-16, 0.6f);
        pip["foot-near"].Sway(14, 0.25f);
        pip["foot-far"].Sway(-14, 0.25f);
        pip["scarf"].Sway(6, 0.9f);
        Blink(pip["lids.closed"], every: 3.6f);
        pip.Answers("pip-giggle", Laugh(pip), Together(Laugh(pip), Turn(pip["bobble"], 360, 0.7f)));
        return pip;
    }

    /// <summary>
    /// These only answer touches and count for nothing. They are put before the fish and Pip, who
    /// swim in front of them.
    /// </summary>
    private void DirectNeighbors()
    {
        var jellyfish = Put("jellyfish", at: (27, 2.7f), scale: 0.66f).Float(0.35f, 2.1f);
        // Neighboring threads sway in opposite directions, each slower than the one before, from
        // 1.15 to 1.75.
        for (var i = 1; i <= 5; i++)
            jellyfish[$"thread-{i}"].Sway(i % 2 == 0 ? 7 : -7, 1 + 0.15f * i);
        jellyfish["bell"].Breathe(0.04f, 1);
        Blink(jellyfish["lids.closed"], every: 4.1f);
        jellyfish.Answers("jelly-glow", Laugh(jellyfish), MoveBy(jellyfish, 0, 0.8f, 0.5f).AndBack());

        var clam = Put("clam", at: (-7.3f, -2.35f), scale: 0.72f);
        var (lid, pearl) = (clam["lid"], clam["pearl"]);
        lid.Breathe(0.02f, 1.6f);
        // The lid and the pearl rise together, stay for 1.4 seconds and go back to where they were
        // put, for a thing moved to itself returns to its own place.
        Tap(clam, "clam-open", bounce: 0.04f).With(
            OneByOne(AllOf(MoveBy(lid, 0, 1, 0.3f), MoveBy(pearl, 0, 0.26f, 0.35f)).With(Change(pearl["lids.open"])),
                Wait(1.4f), AllOf(Move(lid, lid, 0.3f), Move(pearl, pearl, 0.25f)).With(Change(pearl["lids.closed"]))));

        var teapot = Put("teapot", at: (3.9f, -2.4f), scale: 0.74f);
        var crab = teapot["crab"];
        Blink(crab["lids.closed"], every: 3.8f);
        var wave = Together(
            For(1, Turn(crab["claw-left"], 16, 0.12f).AndBack()), For(1, Turn(crab["claw-right"], -16, 0.12f).AndBack()));
        // The claws wave for one second within the wait of 1.3, so they are still again before the
        // crab sinks back.
        var peep = OneByOne(MoveBy(crab, 0, 0.75f, 0.25f, Ease.OutQuad), Wait(1.3f).With(wave), Move(crab, crab, 0.3f));
        Tap(teapot, "crab-clack", bounce: 0.04f).With(peep);

        var octopus = Put("octopus", at: (13.3f, -2.3f), scale: 0.86f);
        octopus["head"].Breathe(0.015f, 1.8f);
        for (var i = 1; i <= 6; i++)
            octopus[$"arm-{i}"].Sway(i % 2 == 0 ? 5 : -5, 1.1f + 0.2f * i);
        Blink(octopus["lids.closed"], every: 3.4f);
        // The two arms keep slightly different time, 0.09 against 0.11, so that the needles don't
        // move as one.
        var knit = Together(
            For(1.2f, Turn(octopus["arm-left"], 12, 0.09f).AndBack()), For(1.2f, Turn(octopus["arm-right"], -12, 0.11f).AndBack()));
        octopus.Answers("octopus-knit", Together(knit, Laugh(octopus)), MoveBy(octopus["knitting"], 0, 0.5f, 0.4f).AndBack());

        var starfish = Put("starfish", at: (22.9f, -1.75f), scale: 0.7f, turn: 12).Sway(4, 1.7f);
        starfish.Answers("star-clap", Turn(starfish, 360, 0.9f), MoveBy(starfish, 0, 0.7f, 0.3f).AndBack());

        var bottle = Put("bottle", at: (18.2f, -2.45f), scale: 0.9f, turn: 4);
        // First the bottle inside the drawing tips, then only the letter in it slides.
        bottle.Answers("bottle-clink", Turn(bottle["bottle"], 12, 0.25f).AndBack(), MoveBy(bottle["letter"], 0.2f, 0, 0.25f).AndBack());
    }
}
