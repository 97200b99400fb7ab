/*
 * Runs a game of hide-and-seek in which each twin has a bush, a search page of its own and a place
 * beside Stego. Direct puts Stego first, because both twins make her laugh, and sets the shared
 * counter before PutTwin, which hands it on. A touch leads to the search; when that ends for the
 * first time, the twin joins Stego and the counter goes up. At 2 the app is told and a remark
 * follows. The egg, the flyer and the plants run apart from all this.
 */
namespace Books.TheEggThatRolledAway;

/// <summary>Stego looks for her twins, who are better at hide-and-seek than she is. Behind everybody's back the egg rolls by.</summary>
internal sealed class Twins : ValleyPage
{
    /// <summary>
    /// Counts twins, not searches: each twin adds to it once. PutTwin relies on it being set and
    /// doesn't check for null.
    /// </summary>
    private Counter? _found;

    protected override void Direct()
    {
        Open("valley");
        DirectFlyer();
        DirectPlants();
        var stego = PutStego(at: (1.7f, -1.75f), scale: 0.86f);
        DirectEgg();
        var tip = TipAfterRest();
        _found = Counter().With(tip.Off);
        _found.Reaches(2, TellOf("Stego"), Remark("twins-won", at: (6.3f, 2.2f), after: 1, isToTheRight: true));
        PutTwin("twin-pink", "bush-red", x: -3.1f, beside: -0.4f, stego, Open<FindPink>());
        PutTwin("twin-blue", "bush-violet", x: 6.5f, beside: 3.3f, stego, Open<FindBlue>());
        PutOvi(at: (-7.1f, -2.4f), scale: 0.85f);
        PutButterfly(at: (0.7f, 2.3f));
    }

    /// <summary>Her plates sound like a marimba.</summary>
    private Thing PutStego(Spot at, float scale)
    {
        var stego = Put("stego", at, scale);
        stego["tail"].Sway(5, 1.6f);
        Blink(stego["lids.closed"], every: 3.9f);
        // The plates swell in a wave: plate 1 starts after 0.07 seconds, plate 6 after 0.42.
        var plates = Together([.. Enumerable.Range(1, 6).Select(Order (i) =>
            Wait(0.07f * i).Then(Resize(stego[$"plate-{i}"], 1.18f, 0.12f).AndBack()))]);
        stego.Answers("stego-plates",
            Together(plates, Laugh(stego)),
            OneByOne(Turn(stego["head"], 9, 0.4f).AndBack(), Turn(stego["head"], -7, 0.4f).AndBack()),
            Together(plates, MoveBy(stego["glasses"], 0.08f, -0.16f, 0.3f).AndBack()));
        return stego;
    }

    /// <summary>Peeps over its bush, and is gone before Stego turns her head. Once it was found, it stays with her.</summary>
    private void PutTwin(string name, string bushes, float x, float beside, Thing stego, Plain search)
    {
        // Its tail always sticks out.
        Spot hidden = (x - 0.85f, -2.35f);
        var twin = Put(name, at: hidden, scale: 0.9f);
        twin["tail"].Sway(9, 0.5f);
        var bush = Put(bushes, at: (x, -2.5f));
        // The same drawing a second time. It waits unseen while the first one hides and peeps, and
        // takes over when the twin is found.
        var found = Put(name, at: (beside, -2.45f), scale: 0.9f).Hidden();
        found["tail"].Sway(7, 0.7f);
        Blink(found["lids.closed"], every: 3.1f);
        found.Answers("twin-giggle", MoveBy(found, 0, 0.7f, 0.25f, Ease.OutQuad).AndBack(), Laugh(found));

        // This twin's own count. The shared one can't tell whether this twin was found, since the
        // other adds to it too.
        var finds = Counter();
        // Up in 0.3 seconds, a look of 0.6, down in 0.25: the search opens about 1.15 seconds
        // after the touch.
        var peep = Together(Play("twin-giggle"), Laugh(twin), OneByOne(
            Move(twin, (x - 0.3f, -1.1f), 0.3f, Ease.OutQuad), Wait(0.6f), Move(twin, hidden, 0.25f), search));
        // The wait depends on the place, so that the bushes don't start beckoning together: 6.76
        // seconds at x = -3.1, and 10.6 at x = 6.5.
        var beckon = Beckon(after: 8 + 0.4f * x,
            by: Gesture(0, (x, -1.4f)).With(Rustle(bush), Resize(bush, 1.06f, 0.3f).AndBack()));
        // Only the first find passes, because finds goes up in here; a later search changes
        // nothing. The found twin is moved to the bush while it is still hidden, then shown, so
        // that it seems to jump from there to Stego.
        search.Then(Is(finds, 0).Yes(
            finds, beckon.Off, _found!, Play("twin-giggle"), Hide(twin, 0), Laugh(stego), Laugh(found),
            Move(found, (x, -1.1f), 0).Then(Show(found, 0), Move(found, (beside, -2.45f), 0.6f, Ease.InQuad))));
        // Once found, the twin behind the bush is hidden and can't peep, so the search opens at
        // once.
        Choose([bush, twin], "rustle", bounce: 0).With(Rustle(bush), Is(finds, 0).Yes(peep).No(search));
    }

    private Plain Rustle(Thing bush) => For(0.5f, Turn(bush["bush"], 4, 0.08f).AndBack());

    /// <summary>Behind each bush it hops, so that it is seen.</summary>
    private void DirectEgg()
    {
        Spot start = (-10.6f, -2.1f);
        var egg = Put("egg", at: start, scale: 0.5f);
        egg.Answers("egg-hop", MoveBy(egg["egg"], 0, 1.4f, 0.3f, Ease.OutQuad).AndBack());
        var hop = MoveBy(egg, 0, 1.8f, 0.55f, Ease.OutQuad).AndBack();
        // The egg goes back to its start first, because the pass repeats. It rolls 21.2 units in 9
        // seconds, so the hops, which take 0.55 seconds to rise, are highest near x = -3.1 and x =
        // 6.5, where the bushes are. Whoever moves a bush or changes the speed must change the
        // waits.
        var pass = Together(
            OneByOne(Move(egg, start, 0), Roll(egg, (10.6f, -2.1f), 9, turns: 9)), Wait(2.65f).Then(hop), Wait(6.7f).Then(hop));
        Wait(4).Then(pass);
        // A pass takes 9 of the 17 seconds, so it is over before the next one puts the egg back.
        Every(17, pass);
    }

    private void DirectFlyer()
    {
        Put("bough", at: (-1.9f, 5));
        var flyer = PutFrames(["flyer"], at: (-1.9f, 5.05f), scale: 0.8f).Sway(4, 1.9f);
        Tap(flyer, "flyer-peep", bounce: 0.05f).With(Peek(flyer, seconds: 1.8f));
    }

    private void DirectPlants()
    {
        foreach (var (x, pitch) in ((float, float)[])[(-5.1f, 1), (9.1f, 1.25f)])
        {
            var curl = PutFrames(["curl"], at: (x, -1.5f)).Sway(3, 2);
            if (x > 0)
                curl.Mirrored();
            // The frame on show is the only memory: at frame 3 a touch rolls back to 1, otherwise
            // it plays from 1 to 3.
            Tap(curl, bounce: 0).With(IsFrame(curl, 3)
                .Yes(Play("slide-whistle-down", volume: 0.5f, pitch), PlayFrames(curl, 3, 1, secondsEach: 0.14f))
                .No(Play("slide-whistle-up", volume: 0.5f, pitch), PlayFrames(curl, 1, 3, secondsEach: 0.14f)));
        }

        var mushrooms = Put("mushrooms", at: (8.35f, -2.48f), scale: 0.5f);
        foreach (var (i, pitch) in ((int, float)[])[(1, 1), (2, 0.75f), (3, 1.26f)])
            Tap(mushrooms[$"mushroom-{i}"], bounce: 0.12f).With(Play("mushroom-note", pitch: pitch));
    }
}
