/*
 * Plays hide and seek with Frog in four flowerpots while it rains. Each pot has two listeners, one
 * for when he is inside and one for the guest who lives there, and hiding him switches them over.
 * Finding him makes the signposts wave and beckon, and a signpost leads to one page and leaves out
 * the other. The signs are therefore made before the pots. Shed, clouds, puddle and watering can
 * work by themselves.
 */
namespace Books.PostForMole;

/// <summary>Frog sings in another flowerpot each time, and a signpost chooses the way: over the log or through the strawberries.</summary>
internal sealed class Rain : GardenPage
{
    /// <summary>
    /// The height at which the pots stand and at which Frog and the guests wait, hidden.
    /// </summary>
    private const float Rim = -0.94f;
    /// <summary>
    /// How far they come up: from -0.94 to 0.44. Frog goes down by the same amount, so the two ways
    /// must match.
    /// </summary>
    private const float Height = 1.38f;

    /// <summary>
    /// The index ties a pot to its guest, its listeners and its hiding place, so the lists made
    /// from this one must keep its order.
    /// </summary>
    private static readonly (string Pot, float X, string Guest, string Sound)[] _pots =
    [
        ("pot-orange", -1.8f, "pot-worm", "pot-hollow"), ("pot-cream", -0.22f, "pot-mouse", "mouse-peep"),
        ("pot-yellow", 1.36f, "pot-sprout", "flower-giggle"), ("pot-violet", 2.94f, "pot-beetle", "beetle-steps"),
    ];

    /// <summary>What is painted on them.</summary>
    private static readonly (float X, float Y)[] _signs = [(5, 0), (7.9f, 0)];

    protected override void Direct()
    {
        Open();
        Play("rain-falling", volume: 0.3f).Forever();
        DirectShed();
        PutRain();
        DirectWeather();
        var signs = DirectSigns();
        DirectPots(signs);
        DirectPuddle();

        var umbrella = Put("leaf-umbrella", at: (-4.9f, -1.16f)).Sway(2, 2.3f);
        var snail = PutSnail(at: (-5.7f, -2.2f));
        umbrella.Answers("leaf-drips", MoveBy(umbrella, 0, 0.4f, 0.15f).AndBack(), Toss(umbrella, snail));
    }

    /// <summary>Up it goes, turning a little, and drops fly off its rim. Snail finds it funny.</summary>
    private Plain Toss(Thing umbrella, Thing snail)
    {
        (float X, float Way)[] drops = [(-7.8f, -1.1f), (-7.2f, -0.5f), (-3.4f, 0.6f), (-2.9f, 1.2f)];
        // The drops are put here once, hidden, and fly again at each toss. The second number
        // pushes them outward, so the first goes from -7.8 to -8.9 while it falls.
        var flying = drops.Select(Order (drop) =>
            Fly(Put("drop", at: (drop.X, 1)).Hidden(), (drop.X, 1.4f), (drop.X + drop.Way, -1), 0.6f, Ease.InQuad));
        return Together([
            MoveBy(umbrella, 0, 1.3f, 0.4f, Ease.OutQuad).AndBack(), Turn(umbrella, 14, 0.4f).AndBack(), Laugh(snail), .. flying]);
    }

    /// <summary>Only above the rims can anybody be seen.</summary>
    private void DirectPots(Thing[] signs)
    {
        var window = Window("Above-the-rims", at: (0.6f, 1.3f), width: 7.4f, height: 3.2f);
        // Takes back the place of the window, so that what is inside can use the same coordinates
        // as the pots outside.
        var above = Place("Behind-the-pots", at: (-0.6f, -1.3f), inside: window);
        // The seat bobs with the croaking while Frog himself moves up and down inside it, so
        // neither movement spoils the other.
        var seat = Place("Seat", inside: above);
        var frog = Put("pot-frog", at: (_pots[0].X, Rim), scale: 0.68f, inside: seat).Clipped();
        Blink(frog["lids.closed"], every: 3.3f);
        var guests = Array.ConvertAll(_pots, pot => Put(pot.Guest, at: (pot.X, Rim), inside: above).Clipped());

        var tip = TipAfterRest();
        var pots = Array.ConvertAll(_pots, pot => Put(pot.Pot, at: (pot.X, Rim)));
        // Keeps only the way to stop each beckoning. The pots ask after 6, 6.2, 6.4 and 6.6
        // seconds, from left to right.
        var seeking = pots.Select(Order (pot, i) => Beckon(pot, after: 6 + 0.2f * i,
            by: Together(MoveBy(pot, 0, 0.45f, 0.2f, Ease.OutQuad).AndBack(), Gesture(0, (_pots[i].X, 0.9f + Rim)))).Off).ToArray();
        var waving = Together([.. signs.Select(Order (sign) => Turn(sign["board"], 10, 0.2f).AndBack())]);
        var choose = Beckon(by: AnyOf([.. _signs.Select(Order (sign) => Gesture(0, sign).With(waving))]), after: 5);
        // What follows when Frog is found: the signs wave, the tip and the asking pots stop, and
        // the signs begin to beckon instead.
        var signal = Together([waving, tip.Off, choose, .. seeking]);
        var withFrog = Array.ConvertAll(_pots, pot => Listener(Appear(frog, pot.X, signal)));
        // The guest's answer, which must be off in the pot where Frog sits, or both would come up
        // together.
        var withoutFrog = _pots.Select((pot, i) => Listener(Play(pot.Sound), Peep(guests[i], pot.X))).ToArray();

        // He sits in one pot at a time: the others answer with what else lives there.
        var leave = Together([.. withFrog.Select(pot => pot.Off), .. withoutFrog.Select(Order (pot) => pot)]);
        // Leaving comes first, because it resets the listeners of all four pots; the chosen pot is
        // switched over after that. For the third pot, Frog answers there, and the worm, the mouse
        // and the beetle answer in theirs.
        var hidings = _pots.Select(Order (pot, i) => Together(leave, Move(frog, (pot.X, Rim), 0), withFrog[i], withoutFrog[i].Off));
        // Runs once from the start, so Frog is hidden before the first tap, and doesn't pick the
        // same pot twice in a row.
        var hide = AnyOf([.. hidings]).WithoutRepeats().FromTheStart();

        foreach (var (i, pot) in pots.Index())
            Tap(pot, bounce: 0.06f).With(Call(withFrog[i], withoutFrog[i]));
        // He must be down behind the rim before he changes pots, or he would be seen jumping
        // across.
        Tap(frog, "croak-b").With(Change(frog["mouth.sing"]))
            .Then(Change(frog["mouth.smile"]), MoveBy(frog, 0, -Height, 0.3f, Ease.InQuad).Then(hide));
        Every(4.6f, Play("croak-a", volume: 0.25f), MoveBy(seat, 0, 0.14f, 0.25f).AndBack());
    }

    /// <summary>
    /// The signal waits 1.2 seconds, so that Frog can come up and sing before the signs ask for
    /// attention.
    /// </summary>
    private Plain Appear(Thing frog, float x, Plain signal) => Together(
        Play("croak-a"), Change(frog["mouth.sing"]), Move(frog, (x, Rim + Height), 0.35f, Ease.OutQuad),
        Wait(1.2f).Then(Change(frog["mouth.smile"]), signal));

    /// <summary>
    /// Up, a look around and down again take 1.7 seconds. The goals are fixed places and not
    /// distances, so the guest ends at the rim however often the pot is tapped.
    /// </summary>
    private Motion Peep(Thing guest, float x) =>
        Move(guest, (x, Rim + Height), 0.4f, Ease.OutQuad).Then(Wait(0.9f).Then(Move(guest, (x, Rim), 0.4f)));

    private Thing[] DirectSigns()
    {
        var log = Put("signpost-log", at: (5.2f, -2.1f));
        var strawberries = Put("signpost-strawberries", at: (8, -2.06f));
        log["board"].Sway(3, 2.2f);
        strawberries["board"].Sway(-3, 2.5f);
        // Leaves out the page of the other way before going, so that the story doesn't pass
        // through both.
        Choose(log, "right", bounce: 0.08f).With(LeaveOut<Strawberries>().With(GoTo<Log>()));
        Choose(strawberries, "right", bounce: 0.08f).With(LeaveOut<Log>().With(GoTo<Strawberries>()));
        return [log, strawberries];
    }

    private void DirectShed()
    {
        // Opens and closes by the frame it shows: from 3 back to 1, otherwise from 1 to 3.
        var window = PutFrames(["window"], at: (0.2f, 2.74f));
        Tap(window).With(IsFrame(window, 3)
            .Yes(Play("pick-up"), PlayFrames(window, 3, 1, secondsEach: 0.12f))
            .No(Play("put-down"), PlayFrames(window, 1, 3, secondsEach: 0.12f)));

        var lantern = Put("shed-lantern", at: (2.5f, 3.4f), scale: 0.95f);
        lantern.Answers("lantern-glow",
            Together(Change(lantern["light.high"]), Turn(lantern, 14, 0.4f).AndBack()),
            Together(Change(lantern["light.low"]), Turn(lantern, -14, 0.4f).AndBack()));
    }

    private void DirectWeather()
    {
        var cloud = Put("cloud", at: (4.02f, 4.3f), scale: 0.85f).Drift(-0.5f, 5);
        Blink(cloud["eyes.closed"], every: 3.9f);
        cloud.Answers("leaf-drips",
            Together(Briefly(cloud["eyes.happy"], cloud["eyes.open"]), Briefly(cloud["mouth.open"], cloud["mouth.smile"])),
            MoveBy(cloud, -1.2f, -0.3f, 0.6f).AndBack());
    }

    private void DirectPuddle()
    {
        var puddle = Put("puddle", at: (1.3f, -2.08f));
        var splash = PutFrames(["splash"], at: (2.2f, -2.16f)).Hidden();
        puddle.Answers("splash", Together(Show(splash, 0), PlayFrames(splash, 1, 3, secondsEach: 0.16f).Then(Hide(splash))));
        // The pauses differ, so the rings don't appear in step. A ring shrinks back to 0.5 only
        // when it is hidden.
        foreach (var (x, y, pause) in ((float, float, float)[])[(0, -2.1f, 1.1f), (1.2f, -2.02f, 1.7f), (2.7f, -2.12f, 1.4f)])
        {
            var ring = Put("ring", at: (x, y), scale: 0.5f).Hidden();
            Every(pause, Show(ring, 0), Resize(ring, 1.1f, 0.6f, Ease.OutQuad).Then(Hide(ring, 0.2f).Then(Resize(ring, 0.5f, 0))));
        }

        DirectWateringCan();
    }

    private void DirectWateringCan()
    {
        // The can rises from here and comes back to it, so moving the can takes one change. The
        // water has its own place and must be moved along.
        Spot home = (-2.08f, -2.4f);
        var can = Put("watering-can", home, scale: 0.82f);
        var water = PutFrames(["pour"], at: (-0.58f, -0.92f)).Hidden();
        var pour = PlayFrames(water).Forever(pause: 0);
        Blink(can["eyes.closed"], every: 4.4f);
        // Lift, pour and set down run one by one. The pouring has no end of its own, so the last
        // step must stop it and hide the water.
        Tap(can).With(Change(can["eyes.happy"]), OneByOne(
            AllOf(Move(can, home.Beside(0, 1.25f), 0.35f), TurnTo(can, -38, 0.35f)),
            Wait(1.1f).With(Play("can-pour"), Show(water, 0), pour),
            AllOf(Move(can, home, 0.35f), TurnTo(can, 0, 0.35f)).With(pour.Off, Hide(water, 0), Change(can["eyes.open"]))));
    }

    /// <summary>Sheets of drops that fall by their own height and begin again. Below the umbrella it is dry.</summary>
    private void PutRain()
    {
        // Both the size of a tile and the way it falls. After 4.8 each tile is where the one below
        // it began, so the start over can't be seen.
        const float Sheet = 4.8f;
        const float Umbrella = -5.4f;
        var open = Place("Rain");
        // As wide as one sheet, so it covers just the column above Snail and cuts the drops off
        // before they reach her.
        var aboveUmbrella = Place("Rain", inside: Window("Above-the-umbrella", at: (Umbrella, 3.7f), width: Sheet, height: 5));
        for (var column = -1; column < 4; column++)
            for (var row = 0; row < 3; row++)
            {
                // Columns run from -10.2 to 9 and rows start at -1, 3.8 and 8.6. The upper rows
                // refill the page while the lower ones fall out of it.
                Spot at = (Umbrella + Sheet * column, Sheet * row - 1);
                // The umbrella's column lies in the window, so the window's place is taken off:
                // (-5.4, -1) becomes (0, -4.7).
                if (column == 0)
                    Put("rain-tile", at.Beside(-Umbrella, -3.7f), inside: aboveUmbrella).Clipped();
                else
                    Put("rain-tile", at, inside: open);
            }
        // One movement for both places keeps the rain above the umbrella in step with the rest.
        MoveBy([open, aboveUmbrella], 0, -Sheet, 0.9f, Ease.Linear).Forever();
    }
}
