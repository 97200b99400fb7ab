namespace Books.TheEggThatRolledAway;

/// <summary>The egg has rolled through Igua's picture, which lies in pieces, and on through his paint.</summary>
internal sealed class Picture : ValleyPage
{
    // What the canvas shows.
    private const int PortraitBroken = 1;
    private const int PortraitWhole = 2;
    private const int FamilyBroken = 3;
    private const int FamilyWhole = 4;

    private static readonly (string Color, float X)[] _pots = [("red", 6.3f), ("yellow", 7.55f), ("blue", 8.8f)];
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
        PutButterfly(at: (2.7f, 2.75f), scale: 0.55f);
        DirectPots();
        DirectTrilobite();

        var ovi = PutOvi(at: (-5.9f, -2.5f), scale: 0.8f);
        DirectCanvas(canvas, egg, Together(Laugh(igua), Laugh(ovi), Play("igua-laugh")));
    }

    /// <summary>As soon as one picture is whole, Igua has the next one ready. So has the egg.</summary>
    private void DirectCanvas(Thing canvas, Thing egg, Plain joy)
    {
        var hole = TapZone("Hole", at: (-0.55f, 1.3f), size: 2.4f);
        var portrait = PutPieces(first: 1);
        var family = Array.ConvertAll(PutPieces(first: 4), piece => piece.Hidden());
        var visitor = Put("egg", at: (11, -1.9f), scale: 0.9f);

        var breaks = Together(
            Play("boing"), PlayFrames(canvas, FamilyBroken, FamilyBroken), Show(family, 0.2f), Turn(canvas, 4, 0.1f).AndBack());
        var visit = OneByOne(
            Move(visitor, (3.2f, -1.6f), 1.5f, Ease.Linear).With(Play("egg-tumble"), Turn(visitor["egg"], 1080, 4, Ease.Linear)),
            Move(visitor, (-0.3f, 0), 0.5f, Ease.OutQuad), Move(visitor, (-3.4f, -1.9f), 0.5f, Ease.InQuad).With(breaks),
            Move(visitor, (-11, -1.9f), 1.5f, Ease.Linear));
        var next = OneByOne(
            FlipTo(canvas, 90, 0.25f), FlipTo(canvas, 0, 0.25f).With(PlayFrames(canvas, FamilyWhole, FamilyWhole), Play("swish")),
            Wait(1.5f)).Then(visit);

        var mendPortrait = Open<MendPortrait>().Then(IsFrame(canvas, PortraitBroken).Yes(
            PlayFrames(canvas, PortraitWhole, PortraitWhole), Hide(portrait), joy,
            Wait(0.8f).Then(Remark("picture-won", at: (6.75f, 2.35f), isToTheRight: true)), Wait(7.5f).Then(next, Hide(egg))));
        var mendFamily = Open<MendFamily>().Then(IsFrame(canvas, FamilyBroken).Yes(
            PlayFrames(canvas, FamilyWhole, FamilyWhole), Hide(family), joy, TellOf("Igua")));
        var tip = TipAfterRest();
        Choose([canvas, hole, .. portrait, .. family], "rustle", bounce: 0).With(tip.Off,
            IsFrame(canvas, PortraitBroken).Yes(mendPortrait), IsFrame(canvas, PortraitWhole).More(mendFamily));
        Beckon(portrait);
    }

    private Thing[] PutPieces(int first) =>
        [.. _pieces.Select((spot, i) => Put($"piece-{first + i}", at: (spot.X, spot.Y), turn: spot.Turn))];

    /// <summary>The cloud has been painted a moment ago.</summary>
    private void DirectCloud()
    {
        var cloud = PutFrames(["wet-cloud"], at: (-4.6f, 3.5f)).Drift(0.8f, 7);
        Tap(cloud, "paint-drip").With(NextFrame(cloud, 1, 4).Forever());
    }

    /// <summary>Far away already, and in no hurry.</summary>
    private Thing DirectEgg()
    {
        var egg = Put("egg", at: (6.75f, -1.45f), scale: 0.32f);
        egg["egg"].Sway(14, 0.8f);
        egg.Answers("egg-tumble", Together(Turn(egg, -360, 0.9f), MoveBy(egg, 0.9f, 0.1f, 0.9f).AndBack()));
        return egg;
    }

    private void DirectPots()
    {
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
