/*
 * Stages the knotted river, whose first frame means that it is still tied. The egg rolls off the
 * bank and bobs in the water until RiverTiles is solved. Then the flow unties the river, ends the
 * fall and sends the egg away, while Ovi runs and the fish leaps. River and egg both lead to the
 * same game, and the frame decides whether solving it still changes anything.
 */
namespace Books.TheEggThatRolledAway;

/// <summary>The egg fell into Brahio's river, which is tied in a bow.</summary>
internal sealed class River : ValleyPage
{
    protected override void Direct()
    {
        Open("valley");
        PutVolcano(at: (-3.4f, 0.62f), scale: 0.72f);
        DirectPalm();
        var brahio = PutBrahio(at: (5.6f, -1.95f), scale: 0.75f).Mirrored();

        var river = PutFrames(["knot"], at: (0.8f, -0.75f));
        var fish = DirectFish();
        var egg = Put("egg", at: (-4.1f, -2.35f), scale: 0.5f);

        var ovi = PutOvi(at: (-6.2f, -2.4f), scale: 0.85f);
        // Kept so that the flow can end it, since its last step bobs forever.
        var fall = FallIn(egg, ovi);
        DirectBank();
        PutButterfly(at: (-5.6f, 2.9f));

        var tip = TipAfterRest();
        // The first move goes to a fixed place, so it works from wherever the fall was broken off.
        var swimAway = OneByOne(
            Move(egg, (0.8f, -1.3f), 0.3f, Ease.InQuad), Together(Play("splash"), Roll(egg, (10.5f, -0.55f), 3.4f, turns: 3)));
        var beckon = Beckon(by: Gesture(0, (0.8f, -0.6f)).With(Resize(river, 1.06f, 0.3f).AndBack()));
        // The fall is turned off ahead of the swimming, because both move the egg and would pull
        // it two ways.
        var flow = Together(
            TellOf("Brahio"), tip.Off, beckon.Off, PlayFrames(river, 1, 2, secondsEach: 0.1f), fall.Off, swimAway, fish,
            Laugh(brahio), Run(ovi), Remark("river-won", at: (-0.8f, 3.9f), after: 1.2f));
        // After the first success the river is no longer on frame 1, so a later game ends without
        // a second flood.
        var untie = Open<RiverTiles>().Then(IsFrame(river, 1).Yes(flow));
        Choose(river, "water", bounce: 0).With(untie);
        // The egg hops whenever it is touched, but opens the game only while the river is tied.
        Choose(egg, "egg-hop", bounce: 0).With(
            MoveBy(egg["egg"], 0, 1.6f, 0.25f, Ease.OutQuad).AndBack().Then(IsFrame(river, 1).Yes(untie)));
    }

    /// <summary>Just when the story says so.</summary>
    private Chain FallIn(Thing egg, Thing ovi)
    {
        Turn(ovi["head"], 12, 1.2f).AndBack();
        // The egg rolls to the edge, slows as it rises to 1.4 and speeds up as it drops to -0.4,
        // like a thing thrown. The bobbing moves its inner part, not its place.
        return OneByOne(
            Wait(1.1f), Roll(egg, (-2.9f, -2.35f), 0.8f, turns: 1),
            Together(Play("egg-hop"), Turn(egg["egg"], -720, 0.9f, Ease.Linear)),
            Move(egg, (-0.9f, 1.4f), 0.45f, Ease.OutQuad),
            Move(egg, (0.8f, -0.4f), 0.45f, Ease.InQuad).Then(
                Play("splash"), Run(ovi), MoveBy(egg["egg"], 0, 0.2f, 0.9f).AndBack().Forever()));
    }

    /// <summary>He stands in the water.</summary>
    private Thing PutBrahio(Spot at, float scale)
    {
        var brahio = Put("brahio", at, scale);
        // What would be under water is hidden, so that only the body and what is above it show.
        foreach (var part in (string[])["leg-near-back", "leg-near-front", "leg-far-back", "leg-far-front", "tail"])
            brahio[part].Hidden();
        brahio["neck"].Sway(2, 2.3f);
        brahio["tuft"].Sway(8, 1.4f);
        Blink(brahio["lids.closed"], every: 4.1f);
        brahio.Answers("brahio-hum",
            Together(Laugh(brahio), Turn(brahio["head"], 8, 0.4f).AndBack()),
            Turn(brahio["neck"], 16, 0.7f).AndBack(),
            Together(Turn(brahio["tuft"], 360, 0.7f), Turn(brahio["head"], -7, 0.35f).AndBack()));
        return brahio;
    }

    /// <summary>A touch of the river makes it leap. When the egg swims by, it waits, and leaps towards it and over it.</summary>
    private Plain DirectFish()
    {
        var leap = Leap(Put("fish", scale: 0.62f).Hidden(), from: 6.3f, width: 1.6f, height: 1.3f, seconds: 0.5f);
        // A second fish, mirrored, because this leap goes left: from X 8.7 by -2.4 to 6.3.
        var over = Leap(Put("fish", scale: 0.62f).Mirrored().Hidden(), from: 8.7f, width: -2.4f, height: 2.8f, seconds: 0.55f);
        var now = Every(9, leap);
        var water = Tap(TapZone("Water", at: (7.4f, -0.6f), size: 1.6f), bounce: 0).With(leap).FromTheStart();
        // Timer and touch are both off while the egg goes by, so no common leap mixes with the
        // great one. After five seconds both are back.
        return Together(now.Off, water.Off, Wait(2.05f).Then(over), Wait(5).Then(now, water));
    }

    private Chain Leap(Thing fish, float from, float width, float height, float seconds)
    {
        // The nose points up at the start and down at the end. A negative width turns the signs
        // round for the mirrored fish.
        var degrees = width > 0 ? 48 : -48;
        // Rise and fall take the given seconds each, the tilt both together. With width 1.6 and
        // height 1.3 the fish goes from (6.3, -1.1) over (7.1, 0.2) to (7.9, -0.8), 0.3 higher
        // than it began.
        return OneByOne(
            Move(fish, (from, -1.1f), 0).With(Play("splash", volume: 0.6f), Show(fish, 0.1f),
                TurnTo(fish, degrees, 0).Then(TurnTo(fish, -degrees, 2 * seconds))),
            MoveBy(fish, width / 2, height, seconds, Ease.OutQuad), MoveBy(fish, width / 2, 0.3f - height, seconds, Ease.InQuad),
            Hide(fish, 0.1f));
    }

    /// <summary>One of the coconuts always wanted to see the world.</summary>
    private void DirectPalm()
    {
        var palm = Put("palm", at: (-8.2f, -0.4f), scale: 0.72f);
        palm["crown"].Sway(3, 2.1f);
        var nut = palm["nut"];
        // Taken before the nut ever moves, as the place it returns to.
        Spot home = nut;
        palm.Answers("coconut", Together(Turn(palm["crown"], 7, 0.12f).AndBack(), OneByOne(
            Move(nut, home.Beside(0.6f, -1.8f), 0.8f, Ease.OutBounce), Wait(1.2f), Move(nut, home, 0.5f, Ease.OutQuad))));
    }

    private void DirectBank()
    {
        var lily = PutFrames(["lily"], at: (-0.9f, -1.85f), scale: 0.6f).Sway(2, 1.7f);
        Tap(lily, "river-frog", bounce: 0.06f).With(Peek(lily, seconds: 2));

        PutStone(at: (3.6f, -2.45f), scale: 0.72f);

        // The place drifts and the dragonfly floats inside it, so a touch can send it off and back
        // without disturbing the drift.
        var air = Place("Air", (8.2f, 1.9f)).Drift(-1, 3);
        var dragonfly = Put("dragonfly", scale: 0.62f, inside: air).Mirrored().Float(0.25f, 0.8f);
        dragonfly["wing-near"].Sway(16, 0.05f);
        dragonfly["wing-far"].Sway(-16, 0.05f);
        dragonfly.Answers("dragonfly-whirr", MoveBy(dragonfly, -1.6f, 0.7f, 0.4f).AndBack(), Turn(dragonfly, 360, 0.6f));
    }
}
