/*
 * Sets up Comp's bed with a volcano, glowworms and a sleepwalker around it, then hands the hidden
 * tail and the lump in the blanket to DirectTail. There, touches on the lump lead through two
 * escapes to the catch, after which everything returns to its start and the game can begin again.
 */
namespace Books.CompCantSleep;

/// <summary>Something runs about under Comp's blanket. When it is caught, it is his own tail.</summary>
internal sealed class Bed : BedtimePage
{
    protected override void Direct()
    {
        Open("wide-awake");
        var volcano = Put("volcano", at: (6.2f, -0.15f), scale: 0.62f);
        volcano["puff"].Breathe(0.05f, 1.9f);
        volcano.Answers("pahi-snore", Briefly(volcano["eyes.awake"], volcano["eyes.asleep"], 1.8f));
        PutGlowworm(at: (-5.4f, 2.4f), seconds: 6);
        PutGlowworm(at: (3.6f, 3), seconds: 7);
        PutSleepwalker(at: (7.4f, -2.45f), scale: 0.6f);

        var (comp, tail, blanket) = PutBed(at: (-0.5f, -2.5f), scale: 1.16f);
        Tap(comp, "comp-yawn", bounce: 0.05f).With(
            Briefly(comp["mouth.open"], comp["mouth.smile"], 0.7f), ByTurns(FlipTo(comp, 180, 0.4f), FlipTo(comp, 0, 0.4f)).Forever());
        DirectTail(comp, tail.Hidden(), blanket["lump"]);
    }

    /// <summary>It runs away twice.</summary>
    private void DirectTail(Thing comp, Thing tail, Thing lump)
    {
        // The starting places, from which all later moves are measured, so that repeated rounds
        // don't drift.
        Spot home = lump, up = tail;
        var wriggle = Every(2.4f, For(0.7f, Turn(lump, 7, 0.08f).AndBack()));
        var hops = MoveBy(lump, 0, 0.3f, 0.2f, Ease.OutQuad).AndBack();
        Beckon(lump, after: 6, by: Together(hops, Gesture(0.4f, home.Beside(0, 0.2f))));
        var tip = TipAfterRest();
        // The lump goes home in no time while it is still hidden, so the jump isn't seen; the
        // wriggle that the catch stopped starts again as it appears.
        var hides = OneByOne(
            Move(tail, up.Beside(0, -1.5f), 0.4f, Ease.InQuad), Hide(tail, 0), Move(lump, home, 0), Show(lump, 0.3f).With(wriggle));
        var caught = Together(
            tip.Off, wriggle.Off, Hide(lump, 0.1f), PopUp(tail), Play("boing", volume: 0.6f), Laugh(comp),
            Wait(0.3f).Then(Play("comp-giggle")), Wait(7).Then(hides));
        // The first touch sends the lump 1.1 to the right of home, the second back to 0.15, and
        // the third catches it.
        Tap(lump, "tail-tickles", bounce: 0).With(ByTurns(
            Together(Move(lump, home.Beside(1.1f, 0), 0.4f), Laugh(comp)),
            Together(Move(lump, home.Beside(0.15f, 0), 0.5f), MoveBy(comp, 0, 0.25f, 0.2f, Ease.OutQuad).AndBack()),
            caught).Forever());
        tail.Answers("tail-tickles", For(0.8f, Turn(tail, 16, 0.1f).AndBack()), Together(Turn(tail, -24, 0.25f).AndBack(), Laugh(comp)));
    }
}
