/*
 * Has three cups carried to a table, and celebrates when all are in place. Direct puts the hand,
 * the mice, the table and the hidden cake first, because the feast is made of them, and then gives
 * each cup its place, its hint and its sounds. The cups share one counter and one tip. DirectHand
 * returns the same wave that a touch plays, so that it can join the feast.
 */
namespace Books.TheGiantsButton;

/// <summary>The mice lay their new table. Behind the hedge, somebody looks for it.</summary>
internal sealed class Table : StandingPage
{
    /// <summary>
    /// X and Z say where a cup waits on the paper, Seat how far beside the table's middle it
    /// belongs. The seats are at least 1.05 apart.
    /// </summary>
    private static readonly (string Color, float X, float Z, float Seat)[] _cups =
        [("red", -3.9f, -1.5f, -1.1f), ("blue", 3.3f, -1.7f, 1.1f), ("violet", 4.4f, -1.2f, 0.05f)];

    protected override void Direct()
    {
        Open("tiptoe");
        var hand = DirectHand();
        DirectHouse();
        var mushrooms = Put("mushrooms", at: OnPaper(-4.7f, 0.6f), scale: 0.85f);
        mushrooms.Answers("boing", Resize(mushrooms, 0.86f, 0.15f).AndBack(), Turn(mushrooms, 9, 0.2f).AndBack());

        Thing[] mice =
            [PutMouse("grey", OnPaper(-2.5f, -0.5f)), PutMouse("fawn", OnPaper(0.3f, 1.2f)), PutMouse("brown", OnPaper(2.5f, -0.5f))];
        var table = Put("button-table", at: OnPaper(0, -1.2f));
        table.Answers("spoons", Turn(table, 4, 0.1f).AndBack(), MoveBy(table, 0, 0.2f, 0.15f).AndBack());

        // In its place from the start, but unseen until the feast shows it.
        var cake = Put("cake", at: (0, 1.8f), scale: 0.66f, inside: table).Hidden();
        cake.Answers("bubble", Resize(cake, 0.7f, 0.15f).AndBack());
        var feast = Together(
            Play("mice-cheer"), Cheer(mice), Show(cake, 0), Play("sparkle"), MoveBy(cake, 0, 0.8f, 0.3f, Ease.OutQuad).AndBack(), hand);

        var tip = TipAfterRest();
        var laid = Counter();
        // One for each entry in _cups: the two numbers must agree, or the feast comes too early or
        // not at all.
        laid.Reaches(3, Wait(0.5f).Then(feast));
        Spot top = table;
        foreach (var (color, x, z, seat) in _cups)
        {
            var cup = Put("cup-" + color, at: OnPaper(x, z));
            cup["steam"].Float(0.05f, 0.8f);
            // Measured from the table: the red cup belongs 1.1 to the left of its middle and 1.05
            // up.
            var place = top.Beside(seat, 1.05f);
            var hop = MoveBy(cup, 0, 0.3f, 0.2f, Ease.OutQuad).AndBack();
            Beckon(cup, after: 6, by: Together(hop, Gesture(1.4f, ((Spot)cup).Beside(0, 0.4f), place.Beside(0, 0.4f))));
            // Only a cup that reaches its place counts; a missed one just makes its sound.
            Carry(cup, to: place).With(tip.Off, Play("pick-up")).Then(Play("cup-down"), laid)
                .IfMissed(Play("slide-back"));
        }
    }

    /// <summary>It gropes along behind the hedge. Returns how it greets the others.</summary>
    private Plain DirectHand()
    {
        var hand = Put("giants-hand", at: OnPaper(3.9f, 3.6f)).Sway(4, 1.7f);
        var wave = Together(Play("giant-hm"), MoveBy(hand, 0, 0.8f, 0.5f).AndBack(), For(1, Turn(hand, 14, 0.25f).AndBack()));
        // No bounce, because the wave moves the hand already.
        Tap(hand, bounce: 0).With(wave);
        return wave;
    }

    private void DirectHouse()
    {
        var house = Put("house", at: OnPaper(0, 3));
        house["washing"].Sway(1.5f, 1.6f);
        var visitor = Together(Play("mouse-peep"), Briefly(house["door.open"], house["door.closed"], seconds: 2.5f));
        Tap(house, bounce: 0.03f).With(visitor);
    }
}
