namespace Books.PostForMole;

/// <summary>Spring again. At the third knock Mole opens his door.</summary>
internal sealed class Door : GardenPage
{
    protected override void Direct()
    {
        Open();
        DirectChimney();
        DirectFriends();
        var snail = PutSnail(at: (-3.1f, -2.2f));

        var window = PutFrames(["window"], at: (5.46f, 0.78f));
        window.Answers("mole-who", Turn(window, 4, 0.1f).AndBack());
        var door = PutFrames(["door"], at: (2.2f, -0.16f));
        var knocker = Put("knocker", at: (2.2f, 0.23f));

        var tip = TipAfterRest();
        var knocks = Counter().With(tip.Off);
        knocks.Reaches(1, PlayFrames(window, 1, 2, secondsEach: 0.1f));
        knocks.Reaches(2, PlayFrames(window, 2, 3, secondsEach: 0.1f), Play("mole-who"));
        var open = PlayFrames(door, 1, 3, secondsEach: 0.5f);
        knocks.Reaches(3, Hide(knocker, 0.1f), Play("door-open"), open, Laugh(snail));

        var close = Together(open.Off, Play("door-knock"), PlayFrames(door, 3, 1, secondsEach: 0.15f).Then(Show(knocker, 0)),
            PlayFrames(window, 3, 1, secondsEach: 0.2f), knocks.Zero);
        var greet = Together(Play("mole-laugh"), Turn(door, 5, 0.15f).AndBack());
        var knock = Together(Play("door-knock"), Turn(knocker["ring"], 22, 0.08f).AndBack(), knocks);
        Tap(knocker, bounce: 0.05f, seconds: 0.08f).Says("knock").With(knock);
        Tap(door, bounce: 0.03f, seconds: 0.08f)
            .With(IsFrame(door, 1).Yes(knock).No(ByTurns(greet, greet, greet, greet, close).Forever()));
        Every(6, IsFrame(door, 1).Yes(Turn(knocker["ring"], 10, 0.15f).AndBack()));
    }

    private void DirectChimney()
    {
        var chimney = Put("chimney", at: (4.8f, 2.75f));
        Every(4.1f, Puff("puff-1"));
        var second = Puff("puff-2");
        Every(6.7f, second);
        chimney.Answers("chimney-puff", second, Turn(chimney, 6, 0.12f).AndBack());
    }

    private Plain Puff(string name)
    {
        var top = (4.8f, 4.5f);
        var puff = Put(name, at: top, scale: 0.4f).Hidden();
        return Together(Show(puff, 0.2f), Resize(puff, 0.9f, 2.6f), OneByOne(
            MoveBy(puff, -2.2f, 0.5f, 2.6f, Ease.OutSine), Hide(puff, 0.4f), Together(Move(puff, top, 0), Resize(puff, 0.4f, 0))));
    }

    private void DirectFriends()
    {
        var mat = PutFrames(["doormat"], at: (2.2f, -2.41f));
        Tap(mat, "beetle-steps").With(Peek(mat, seconds: 2));

        var pot = Put("flowerpot", at: (4.8f, -2.45f), scale: 0.78f);
        pot["flower"].Sway(6, 1.9f);
        pot.Answers("flower-giggle", Turn(pot["flower"], 18, 0.2f).AndBack(), MoveBy(pot, 0, 0.5f, 0.25f).AndBack());

        var pebbles = Put("pebble-friend", at: (6.8f, -2.51f));
        pebbles["head"].Sway(4, 2.6f);
        pebbles.Answers("pot-hollow", MoveBy(pebbles["cap"], 0, 0.9f, 0.3f).AndBack(), Turn(pebbles["head"], 360, 0.6f));
    }
}
