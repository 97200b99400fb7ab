/*
 * Stages Igua at his easel, where the canvas frame tells how far the story is. Mending the
 * portrait brings the family picture, then the egg bursts through it, and mending that ends the
 * story. DirectCanvas ties the two jigsaw games to these steps, and Visit builds the egg's way
 * through the canvas. Direct makes the egg, its double, Igua and Ovi first, because DirectCanvas
 * takes them as arguments.
 */
namespace Books.TheEggThatRolledAway;

/// <summary>The egg has rolled through Igua's picture, which lies in pieces, and on through his paint.</summary>
internal sealed class Picture : ValleyPage
{
    // What the canvas shows.
    private const int PortraitBroken = 1;
    private const int PortraitWhole = 2;
    private const int FamilyBroken = 3;
    /// <summary>
    /// Shown twice, before the egg comes and after the mending: the frames run 1, 2, 4, 3, 4. The
    /// frame alone can't tell these two apart, which is why there is a counter as well.
    /// </summary>
    private const int FamilyWhole = 4;

    /// <summary>
    /// Where the egg behind the canvas stops and its double in front of it begins. Both use this
    /// one value, so the change is not a jump.
    /// </summary>
    private static readonly (float X, float Y) _hole = (-0.45f, 0.6f);
    private static readonly (string Color, float X)[] _pots = [("red", 6.3f), ("yellow", 7.55f), ("blue", 8.8f)];
    /// <summary>
    /// Both pictures use these three spots in turn, pieces 1 to 3 for the portrait and 4 to 6 for
    /// the family.
    /// </summary>
    private static readonly (float X, float Y, float Turn)[] _pieces = [(-3, -2.3f, 14), (-1.15f, -2.4f, -10), (1.5f, -2.35f, 24)];

    protected override void Direct()
    {
        Open("valley");
        PutVolcano(at: (5.9f, -0.1f), scale: 0.9f);
        DirectCloud();
        Put("land");
        Put("egg-trail", at: (3.9f, -1.6f));
        var egg = DirectEgg();

        var portrait = Put("small-portrait", at: (-7.9f, 1.6f)).Sway(3, 1.8f);
        portrait.Answers("frame-swing", Turn(portrait, 24, 0.3f).AndBack());

        Put("easel", at: (-0.3f, -2.5f));
        var canvas = PutFrames(["canvas"], at: (-0.3f, -1.05f));
        PutFlapper(at: (-0.3f, 3.05f), scale: 0.72f);
        var igua = PutIgua(at: (3.9f, -2.5f), scale: 0.76f);
        // The egg's double, put after canvas and Igua, while the egg itself is put before them.
        // One rolls behind the picture, the other comes out in front.
        var visitor = Put("egg", at: _hole, scale: 0.4f).Hidden();
        PutButterfly(at: (2.7f, 2.75f), scale: 0.55f);
        DirectPots();
        DirectTrilobite();

        var ovi = PutOvi(at: (-5.9f, -2.5f), scale: 0.8f);
        DirectCanvas(canvas, egg, visitor, igua, ovi);
    }

    /// <summary>As soon as one picture is whole, Igua has the next one ready. So has the egg.</summary>
    private void DirectCanvas(Thing canvas, Thing egg, Thing visitor, Thing igua, Thing ovi)
    {
        var hole = TapZone("Hole", at: (-0.55f, 1.3f), size: 2.4f);
        var portrait = PutPieces(first: 1);
        // Hidden until the egg tears the picture, since they lie where the portrait's pieces lie.
        var family = Array.ConvertAll(PutPieces(first: 4), piece => piece.Hidden());
        var joy = Together(Laugh(igua), Laugh(ovi), Play("igua-laugh"));

        var pointAtPortrait = PointAt(canvas, portrait).FromTheStart();
        var pointAtFamily = PointAt(canvas, family);
        // Zero until the egg has come through. It keeps the second game shut while the family
        // picture is still whole for the first time.
        var torn = Counter();
        var breaks = Together(
            torn, Play("boing"), PlayFrames(canvas, FamilyBroken, FamilyBroken), Show(family, 0.2f), Turn(canvas, 4, 0.1f).AndBack(),
            pointAtFamily);
        // At 90 degrees the canvas is seen edge-on, and there its picture is changed, so nobody
        // sees one replace the other.
        var next = OneByOne(
            FlipTo(canvas, 90, 0.25f), FlipTo(canvas, 0, 0.25f).With(PlayFrames(canvas, FamilyWhole, FamilyWhole), Play("swish")),
            Wait(1.5f)).Then(Visit(egg, visitor, igua, ovi, breaks));

        // If the game is left unfinished, the pointing takes up again. If it is won, the frame is
        // tested first, so the story moves on just once. The 7.5 seconds leave room for joy and
        // remark before the next picture.
        var mendPortrait = Open<MendPortrait>().IfStopped(pointAtPortrait).Then(IsFrame(canvas, PortraitBroken).Yes(
            PlayFrames(canvas, PortraitWhole, PortraitWhole), Hide(portrait), joy,
            Remark("picture-won", at: (7.1f, 2.55f), after: 0.8f, isToTheRight: true, scale: 0.82f), Wait(7.5f).Then(next)));
        // The frame is tested on both ways out. Once the family is whole the game can be played
        // again, but it brings neither pointing nor another telling.
        var mendFamily = Open<MendFamily>().IfStopped(IsFrame(canvas, FamilyBroken).Yes(pointAtFamily)).Then(
            IsFrame(canvas, FamilyBroken).Yes(PlayFrames(canvas, FamilyWhole, FamilyWhole), Hide(family), joy, TellOf("Igua")));
        var tip = TipAfterRest();
        // With the portrait whole, or the family not yet torn, neither game opens and a touch only
        // rustles.
        Choose([canvas, hole, .. portrait, .. family], "rustle", bounce: 0).With(tip.Off,
            IsFrame(canvas, PortraitBroken).Yes(mendPortrait), Is(torn, 0).No(mendFamily));
    }

    /// <summary>Behind Igua's back the egg returns from afar, bursts through the canvas, and is gone below Ovi's feet.</summary>
    private Chain Visit(Thing egg, Thing visitor, Thing igua, Thing ovi, Plain breaks)
    {
        // The egg grows from 0.3 to 0.52 as it comes nearer. After 0.9 of the 2.6 seconds it is at
        // about X 3.57, just past Igua at 3.9, and he hops.
        var comes = Together(Play("egg-roll"), Resize(egg, 0.52f, 2.6f), Turn(egg["egg"], 1080, 2.6f, Ease.Linear),
            Wait(0.9f).Then(MoveBy(igua, 0, 0.9f, 0.3f, Ease.OutQuad).AndBack(), Laugh(igua)));
        // Runs along with the double's first move. Its turning lasts 2.6 seconds and both its
        // moves 2.45, so it doesn't stop spinning on the way out.
        var bursts = Together(breaks, Hide(egg, 0), Show(visitor, 0), Resize(visitor, 0.7f, 0.3f),
            Turn(visitor["egg"], 1080, 2.6f, Ease.Linear), MoveBy(visitor, 0, 0.9f, 0.25f, Ease.OutQuad).AndBack());
        // Ovi is at the top of her hop after 0.55 seconds, and the egg passes under her X of -5.9
        // at about 0.69, while she is still high up.
        var leaves = Together(Play("egg-tumble"), Wait(0.1f).Then(MoveBy(ovi, 0, 2.3f, 0.45f, Ease.OutQuad).AndBack(), Laugh(ovi)));
        return OneByOne(
            Move(egg, (0.1f, -1.8f), 2.6f, Ease.Linear).With(comes), Move(egg, _hole, 0.35f, Ease.OutQuad),
            Move(visitor, (-3, -2.1f), 0.55f, Ease.InQuad).With(bursts), Move(visitor, (-11, -2.1f), 1.9f, Ease.Linear).With(leaves),
            Hide(visitor, 0));
    }

    /// <summary>
    /// The finger points at the canvas while the loose pieces hop, which shows that they belong
    /// together.
    /// </summary>
    private Beckon PointAt(Thing canvas, Thing[] pieces) =>
        Beckon(canvas, after: 5, by: Gesture(0.4f, (-0.3f, 0.9f)).With(MoveBy(pieces, 0, 0.45f, 0.2f, Ease.OutQuad).AndBack()));

    /// <summary>
    /// Numbers follow on from the first: 4 gives piece-4, piece-5 and piece-6.
    /// </summary>
    private Thing[] PutPieces(int first) =>
        [.. _pieces.Select((spot, i) => Put($"piece-{first + i}", at: (spot.X, spot.Y), turn: spot.Turn))];

    /// <summary>The cloud has been painted a moment ago.</summary>
    private void DirectCloud()
    {
        var cloud = PutFrames(["wet-cloud"], at: (-4.6f, 3.5f)).Drift(0.8f, 7);
        Tap(cloud, "paint-drip").With(NextFrame(cloud, 1, 4).Forever());
    }

    /// <summary>Far away already, at the end of its trail, and in no hurry.</summary>
    private Thing DirectEgg()
    {
        var egg = Put("egg", at: (5.4f, -1.6f), scale: 0.3f);
        egg["egg"].Sway(14, 0.8f);
        // Small as it is, and between Igua and his tail, it needs a place of its own for fingers.
        TapZone("Far-egg", at: (0, 1), size: 4, inside: egg).InLayer(1)
            .Answers("egg-tumble", Together(Turn(egg["egg"], -360, 0.6f), MoveBy(egg, 0, 0.5f, 0.3f, Ease.OutQuad).AndBack()));
        // Put after the egg, so it covers its foot, and not inside it, so it stays when the egg
        // rolls off.
        Put("egg-grass", at: (5.4f, -1.6f), scale: 0.6f);
        return egg;
    }

    private void DirectPots()
    {
        // The index picks the drawing and the pace of the bubble, 0.9, 1.1 and 1.3 seconds. The
        // color picks only the sound.
        foreach (var (i, (color, x)) in _pots.Index())
        {
            var pot = Put($"paint-pot-{i + 1}", at: (x, -2.55f), scale: 0.84f);
            pot["bubble"].Breathe(0.12f, 0.9f + 0.2f * i);
            pot.Answers("pot-" + color, MoveBy(pot["bubble"], 0, 0.9f, 0.22f, Ease.OutQuad).AndBack());
        }
    }

    /// <summary>When it is frightened, it rolls up. It learned that from the egg.</summary>
    private void DirectTrilobite()
    {
        var trilobite = Put("trilobite", at: (-7.9f, -2.5f), scale: 0.8f);
        trilobite["head"].Sway(5, 1.3f);
        Blink(trilobite["lids.closed"], every: 4.3f);
        trilobite.Answers("trilobite", Together(Turn(trilobite, 360, 0.8f), MoveBy(trilobite, -0.6f, 0, 0.8f).AndBack()));
    }
}
