/*
 * Opens Mole's door at the third knock and closes it when he has been left alone for a while. The
 * counter made in Direct runs the scene: one knock lights the window, two show a shadow, three
 * open the door, and the end of the visit sets it back to zero. PutWindow gets the same counter,
 * so its lamp doesn't interfere with the knocking. Chimney and friends run by themselves.
 */
namespace Books.PostForMole;

/// <summary>Spring again. At the third knock Mole opens his door.</summary>
internal sealed class Door : GardenPage
{
    private const int Knocks = 3;

    /// <summary>Seconds for which Mole stays at his open door when nobody touches him.</summary>
    private const float Visit = 25;

    protected override void Direct()
    {
        Open();
        DirectChimney();
        var snail = PutSnail(at: (-3.1f, -2.2f));
        var knocks = Counter();
        var window = PutWindow(knocks);

        Put("room", at: (2.2f, -0.16f));
        var doorway = Window("Doorway", at: (2.2f, 0.04f), width: 3.4f, height: 3.2f);
        // Waits far below the doorway, which ends 1.6 under its middle, and is cut off there. At
        // -2.78 he stands in the door.
        var mole = Put("mole", at: (0, -5.6f), scale: 0.76f, inside: doorway).Clipped();
        mole["arm-right"].Hidden();
        Turn(mole["arm-left"], -72, 0);
        Turn(mole["forearm-left"], -115, 0);
        Blink(mole["lids.closed"], every: 3.4f);
        Put("door-ring", at: (2.2f, -0.16f));
        var door = PutFrames(["door"], at: (2.2f, -0.16f));
        var knocker = Put("knocker", at: (2.2f, 0.23f));
        DirectFriends();

        var wave = Together(For(1, Turn(mole["forearm-left"], 22, 0.125f).AndBack()), Laugh(mole));
        // One wait shared by opening and greeting, so a touch at the open door begins the 25
        // seconds anew.
        var visit = Wait(Visit);
        // The knocks go back to zero only when the door is shut, so a touch during the closing
        // doesn't count as a knock. It can start the wait again, though, and visit.Off ends that
        // one.
        visit.Then(Move(mole, (0, -5.6f), 0.5f, Ease.InQuad).Then(
            Play("door-open"), Hide(window["light"], 0.4f), PlayFrames(door, 5, 1, secondsEach: 0.09f).Then(knocks.Zero, visit.Off),
            Wait(0.28f).Then(Show(knocker, 0))));
        // The shadow leaves the window before Mole comes to the door. Frame 1 is the closed door,
        // so opening starts with 2.
        var open = Together(Hide(window["shadow"]), Wait(0.5f).Then(
            Play("door-open"), Hide(knocker, 0), PlayFrames(door, 2, 5, secondsEach: 0.09f),
            Move(mole, (0, -2.78f), 0.6f, Ease.OutQuad).Then(Play("mole-laugh"), wave, Laugh(snail), visit)));

        var tip = TipAfterRest();
        var ask = Beckon(by: Together(For(0.6f, Turn(knocker["ring"], 22, 0.1f).AndBack()), Gesture(0, (2.2f, 0))), after: 5);
        knocks.With(tip.Off, Progress);
        knocks.Reaches(1, Show(window["light"]));
        knocks.Reaches(2, Show(window["shadow"]), Play("mole-who"));
        knocks.Reaches(Knocks, open, ask.Off);

        // Used by the knocker and the closed door alike, so knocks on either add up.
        var knock = Together(Play("door-knock"), Turn(knocker["ring"], 22, 0.07f).AndBack(), knocks);
        var greet = Together(Play("mole-laugh"), visit, ByTurns(
            Together(Laugh(mole), MoveBy(mole, 0, 0.15f, 0.15f).AndBack()), wave, Turn(mole["bow"], 360, 0.6f)).Forever());
        Tap(knocker, bounce: 0.05f).Says("knock").With(knock);
        // Below three a touch knocks, from then on it greets. The knocker counts without this
        // check until it is hidden, half a second into the opening, so quick knocks can pass
        // three, and More covers that.
        Tap(door, bounce: 0.02f).With(Is(knocks, Knocks).Less(knock).Yes(greet).More(greet));
    }

    private Thing PutWindow(Counter knocks)
    {
        var window = Put("window", at: (5.46f, 0.78f));
        window["light"].Hidden();
        window["shadow"].Hidden();
        var twitch = Together(
            MoveBy(window["curtain-left"], 0.14f, 0, 0.2f).AndBack(), MoveBy(window["curtain-right"], -0.14f, 0, 0.2f).AndBack());
        // After 1.5 seconds the lamp goes out only if nobody has knocked meanwhile, because from
        // the first knock on the light has to stay.
        var lamp = Together(Show(window["light"]), Wait(1.5f).Then(Is(knocks, 0).Yes(Hide(window["light"]))));
        Tap(window, "swish", bounce: 0).With(twitch, Is(knocks, 0).Yes(lamp));
        return window;
    }

    /// <summary>Smoke rises out of the chimney, and drifts away over the hill.</summary>
    private void DirectChimney()
    {
        var inside = (4.8f, 3.8f);
        var puffs = Array.ConvertAll(["puff-1", "puff-2"], puff => Put(puff, at: inside, scale: 0.4f).Hidden());
        foreach (var puff in puffs)
            puff.Answers("chimney-puff", Turn(puff, 360, 0.8f));

        // Serves as a lock: a new puff raises it, and 3.5 seconds later it is zero again. Until
        // then the timer starts no other puff, and a touch only spins those that are there.
        var fresh = Counter();
        var next = Together(fresh, Wait(3.5f).Then(fresh.Zero), ByTurns(Rise(puffs[0]), Rise(puffs[1])).Forever());
        Every(7, Is(fresh, 0).Yes(next));
        var chimney = Put("chimney", at: (4.8f, 2.75f));
        chimney.Answers("chimney-puff", Is(fresh, 0).Yes(next).No(Turn(puffs, 360, 0.8f)));
    }

    /// <summary>
    /// The last two steps put the hidden puff back into the chimney at its first size of 0.4, ready
    /// for its next turn.
    /// </summary>
    private Chain Rise(Thing puff) =>
        OneByOne(Show(puff, 0), Together(Resize(puff, 0.75f, 3)), Move(puff, (4.7f, 4.7f), 1.2f, Ease.OutSine),
            Move(puff, (-1.5f, 4.3f), 5), Hide(puff, 0.6f), Move(puff, puff, 0), Resize(puff, 0.4f, 0));

    private void DirectFriends()
    {
        var mat = PutFrames(["doormat"], at: (2.2f, -2.41f));
        Tap(mat, "beetle-steps").With(IsFrame(mat, 1).Yes(Peek(mat, seconds: 3)).No(MoveBy(mat, 0, 0.12f, 0.12f).AndBack()));

        var pot = Put("flowerpot", at: (4.8f, -2.45f), scale: 0.78f);
        pot["flower"].Sway(6, 1.9f);
        pot.Answers("flower-giggle", Turn(pot["flower"], 18, 0.2f).AndBack(), MoveBy(pot, 0, 0.5f, 0.25f).AndBack());

        var pebbles = Put("pebble-friend", at: (6.8f, -2.51f));
        pebbles["head"].Sway(4, 2.6f);
        pebbles.Answers("pot-hollow",
            MoveBy(pebbles["cap"], 0, 0.9f, 0.3f).AndBack(), For(0.8f, Turn(pebbles["head"], 16, 0.1f).AndBack()));
    }
}
