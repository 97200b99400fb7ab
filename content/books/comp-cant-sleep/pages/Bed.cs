namespace Books.CompCantSleep;

/// <summary>Something runs about under Comp's blanket. When it is caught, it is his own tail.</summary>
internal sealed class Bed : BedtimePage
{
    private static readonly (float X, float Y) _bed = (-0.4f, -2.5f);

    protected override void Direct()
    {
        Open("wide-awake");
        var volcano = Put("volcano", at: (6.2f, -0.15f), scale: 0.62f);
        volcano["puff"].Breathe(0.05f, 1.9f);
        volcano.Answers("pahi-snore", Briefly(volcano["eyes.awake"], volcano["eyes.asleep"], 1.8f));
        PutGlowworm(at: (-4.6f, 2.4f), seconds: 6);
        PutGlowworm(at: (3.6f, 3), seconds: 7);
        DirectSleepwalker();

        Thing? tail = null;
        var (comp, blanket) = PutBed(_bed, scale: 1.05f, (at, scale) => tail = Put("tail-tip", at, scale).Hidden());
        var turns = Together(Play("comp-yawn"), Briefly(comp["mouth.open"], comp["mouth.smile"], 0.7f));
        Tap(comp, bounce: 0.05f).With(turns, ByTurns(FlipTo(comp, 180, 0.4f), FlipTo(comp, 0, 0.4f)).Forever());
        DirectTail(comp, tail!, blanket["lump"]);
    }

    /// <summary>It runs away twice.</summary>
    private void DirectTail(Thing comp, Thing tail, Thing lump)
    {
        Spot home = lump, up = tail;
        tail.Sway(7, 0.5f);
        var wriggle = Every(2.4f, For(0.7f, Turn(lump, 7, 0.08f).AndBack()));
        var hand = Gesture(0.4f, home.Beside(0, 0.2f));
        var tip = TipAfterRest();
        var beckon = Beckon(lump, after: 6, by: Together(MoveBy(lump, 0, 0.3f, 0.2f, Ease.OutQuad).AndBack(), hand));
        var back = OneByOne(
            Move(tail, up.Beside(0, -1.5f), 0.4f, Ease.InQuad), Hide(tail, 0),
            Move(lump, home, 0).With(Show(lump, 0.3f), wriggle));
        var caught = Together(
            tip.Off, wriggle.Off, Hide(lump, 0.1f), Play("boing", volume: 0.6f), Laugh(comp), Wait(0.3f).Then(Play("comp-giggle")),
            OneByOne(Move(tail, up.Beside(0, -1.5f), 0).With(Show(tail, 0)), Move(tail, up, 0.5f, Ease.OutBounce)), Wait(7).Then(back));
        Tap(lump, "tail-tickles", bounce: 0).With(hand.Off, ByTurns(
            Together(Move(lump, home.Beside(-1.5f, -0.05f), 0.35f), Laugh(comp)),
            Together(Move(lump, home.Beside(1.5f, 0), 0.5f), MoveBy(comp, 0, 0.25f, 0.2f, Ease.OutQuad).AndBack()),
            caught).Forever());
        tail.Answers("tail-tickles", For(0.8f, Turn(tail, 16, 0.1f).AndBack()), Together(Turn(tail, -24, 0.25f).AndBack(), Laugh(comp)));
    }

    /// <summary>He has never had any trouble.</summary>
    private void DirectSleepwalker()
    {
        var walker = Put("sleepwalker", at: (7.4f, -2.45f), scale: 0.6f);
        for (var leg = 1; leg <= 4; leg++)
            walker[$"leg-{leg}"].Sway(leg % 2 == 0 ? 18 : -18, 1.1f);
        walker["head"].Sway(4, 2.2f);
        walker.Answers("pahi-snore",
            Together(Briefly(walker["lids.open"], walker["lids.closed"], 1.4f), Briefly(walker["mouth.o"], walker["mouth.smile"], 1.4f)),
            Turn(walker["cap"], 16, 0.3f).AndBack());
        Snore(at: (5.85f, -1.5f), scale: 0.5f, seconds: 2.2f);
    }
}
