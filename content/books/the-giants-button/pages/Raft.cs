/*
 * Leads from the basket to the jigsaw in Sail and back to the raft, which then hoists its sail and
 * goes round the pond. Direct puts the raft and Frog first, because DirectSail needs both for the
 * hoisting. Frog is inside the raft and travels with it. The legs and the neighbors stand apart
 * and only answer a touch.
 */
namespace Books.TheGiantsButton;

/// <summary>Frog's raft gets a sail, which shows the captain.</summary>
internal sealed class Raft : StandingPage
{
    /// <summary>Of the middle of the raft above the paper, which rises on both sides of it.</summary>
    private const float Height = 0.3f;

    protected override void Direct()
    {
        Open("tiptoe");
        Put("shore", at: OnPaper(0, 3.4f));
        DirectLegs();
        DirectNeighbors();

        // The height is the same as that of the path in DirectSail; if they differed, the raft
        // would jump when it sets out.
        var raft = Put("raft", at: OnPaper(0, -0.6f, up: Height), scale: 0.9f).Float(0.08f, 1.3f);
        raft["sail"].Hidden();
        raft["flag"].Sway(9, 0.7f);
        var frog = Put("frog", at: (-0.95f, 0.5f), scale: 0.85f, inside: raft);
        Blink(frog["lids.closed"], every: 3.3f);
        frog.Answers("frog-croak",
            Laugh(frog),
            Together(Laugh(frog), MoveBy(frog, 0, 1.1f, 0.3f, Ease.OutQuad).AndBack(), Turn(raft, 5, 0.3f).AndBack()),
            Together(Laugh(frog), Turn(frog["arm-right"], -140, 0.3f).AndBack()));
        raft.Answers("splash", Turn(raft, -6, 0.25f).AndBack(), MoveBy(raft, 0, 0.5f, 0.25f, Ease.OutQuad).AndBack());
        DirectSail(raft, frog);
    }

    private void DirectSail(Thing raft, Thing frog)
    {
        var basket = Put("basket", at: OnPaper(4.3f, -1.6f), scale: 0.9f);
        basket["cloth"].Sway(3, 1.4f);
        // A closed round: it begins and ends at (0, -0.6), where the raft lies. Whoever moves the
        // raft must move both ends.
        var round = PathOnPaper("Round", [(0, -0.6f), (0.8f, -0.4f), (1, 0), (0.5f, 0.2f), (0.2f, -0.1f), (0, -0.6f)], up: Height);
        // The sail is up after half a second, and the raft leaves after a whole one, so it never
        // sets out bare. All in all this takes 10 seconds.
        var hoist = Together(Play("sail-up"), Show(raft["sail"], 0.5f), Laugh(frog), Wait(1).Then(Travel(raft, round, seconds: 9)));
        var tip = TipAfterRest();
        var beckon = Beckon(by: Gesture(0.4f, basket), after: 6);
        // The tip goes off with the touch, but the basket's beckoning only when Sail has come to
        // its end, together with the hoisting.
        Choose(basket, "rustle").With(tip.Off, Open<Sail>().Then(beckon.Off, hoist));
    }

    /// <summary>He wades on tiptoe; a cloud hides the rest of him.</summary>
    private void DirectLegs()
    {
        var legs = Put("legs", at: OnPaper(3, 2.8f), scale: 0.85f);
        legs["cloud"].Sway(1.5f, 2.3f);
        // The legs rock for 1.6 seconds, exactly as long as the walk of 0.8 there and 0.8 back.
        legs.Answers("giant-steps",
            MoveBy(legs, 0, 0.5f, 0.4f).AndBack(),
            Together(MoveBy(legs, -0.8f, 0, 0.8f).AndBack(), For(1.6f, Turn(legs, 2, 0.2f).AndBack())));
    }

    private void DirectNeighbors()
    {
        var duck = Put("duck", at: OnPaper(-2.9f, 1), scale: 0.9f).Float(0.05f, 1.1f);
        duck.Answers("duck",
            Together(Turn(duck["head"], 10, 0.2f).AndBack(), MoveBy(duck["duckling"], 0, 0.4f, 0.25f).AndBack()),
            MoveBy(duck, -1, 0, 0.9f).AndBack());

        var fish = Put("fish", at: OnPaper(-2.7f, -1.6f), scale: 0.8f);
        fish.Answers("splash", MoveBy(fish, 0, 1, 0.3f, Ease.OutQuad).AndBack(), Turn(fish, -30, 0.3f).AndBack());

        var reeds = Put("reeds", at: OnPaper(-4.8f, -1.3f), scale: 0.9f);
        reeds["dragonfly"].Sway(7, 0.4f);
        // The dragonfly is a part of the reeds' drawing, so it answers for them while they stand
        // still.
        reeds.Answers("dragonfly", MoveBy(reeds["dragonfly"], 0.8f, 0.8f, 0.6f).AndBack(), Turn(reeds["dragonfly"], 360, 0.8f));
    }
}
