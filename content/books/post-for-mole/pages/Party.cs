namespace Books.PostForMole;

/// <summary>Mole's birthday: the candles are blown out one by one, and the cake lights all of them again.</summary>
internal sealed class Party : GardenPage
{
    private const int LastLit = 3;

    private static readonly (float X, float Y)[] _candles = [(-1.74f, 1.37f), (-0.8f, 1.69f), (0.14f, 1.37f)];
    private static readonly (string Color, float Turn)[] _balloons = [("blue", -12), ("red", 32), ("yellow", 10)];

    protected override void Direct()
    {
        Open("party");
        DirectRoom();
        Put("table", at: (-0.8f, -2.38f));
        var cake = Put("cake", at: (-0.8f, -0.57f));
        var teapot = Put("teapot", at: (-3.16f, -0.63f));
        teapot.Answers("can-pour", Turn(teapot, 14, 0.4f).AndBack(), MoveBy(teapot["lid"], 0, 0.4f, 0.15f).AndBack());

        var tip = TipAfterRest();
        var dark = Counter().With(tip.Off);
        AtTheStart(Array.ConvertAll(_candles, Cue (at) => PutCandle(at, dark)));
        var friends = PutFriends();

        dark.Reaches(_candles.Length, Play("friends-cheer"), Together([.. friends.Select(Order (friend) => Laugh(friend))]),
            Together([.. friends.Select(Order (friend) => Turn(friend, 7, 0.2f).AndBack())]));
        Tap(cake, bounce: 0.04f).With(Is(dark, _candles.Length)
            .Yes(Play("magic"), StartOver())
            .No(Play("mole-laugh"), MoveBy(cake["marzipan"], 0, 0.35f, 0.25f).AndBack()));
    }

    /// <summary>Returns how it burns.</summary>
    private Frames PutCandle(Spot at, Counter dark)
    {
        var candle = PutFrames(["candle"], at);
        var burn = PlayFrames(candle, 1, LastLit, secondsEach: 0.12f).Forever();
        var smoke = PlayFrames(candle, LastLit + 1, 2 * LastLit, secondsEach: 0.2f).Forever();
        var light = Together(Play("candle-lit"), smoke.Off, burn, dark.Back);
        Tap(candle, bounce: 0.08f).With(IsFrame(candle, LastLit + 1)
            .Less(Play("candles-out"), burn.Off, smoke, dark).Yes(light).More(light));
        return burn;
    }

    private Thing[] PutFriends()
    {
        var mole = Put("mole", at: (3.3f, -2.15f), scale: 0.94f);
        mole["arm-left"].Sway(6, 1.6f);
        Blink(mole["lids.closed"], every: 3.6f);
        mole.Answers("mole-laugh", Laugh(mole), Together(Turn(mole["arm-right"], 60, 0.3f).AndBack(), Turn(mole["bow"], 360, 0.6f)));

        var letter = Put("letter-open", at: (1.43f, -0.83f), scale: 0.8f, turn: 6);
        letter["letter"].Sway(4, 1.8f);
        Tap(letter, "letter-flutter").Then(Reading.Off, Say("postscript"), Hint("postscript", seconds: 5));

        var ant = Put("ant-berry", at: (-2.99f, -2.35f), scale: 0.62f);
        ant.Answers("ant-hurry", MoveBy(ant["load"], 0, 0.9f, 0.3f).AndBack(), MoveBy(ant, 0.8f, 0, 0.4f).AndBack());

        var frog = Put("frog", at: (5.46f, -2.25f));
        frog["head"].Sway(3, 2);
        Blink(frog["lids.closed"], every: 4.1f);
        frog.Answers("croak-b", Laugh(frog), MoveBy(frog, 0, 0.9f, 0.3f).AndBack());

        var snail = PutSnail(at: (-6.3f, -2.2f), hasPost: false);
        var present = PutFrames(["present"], at: (7.28f, -2.39f));
        Tap(present, "pop").With(IsFrame(present, 3)
            .Yes(PlayFrames(present, 3, 1, secondsEach: 0.2f))
            .No(PlayFrames(present, 1, 3, secondsEach: 0.4f)));
        return [mole, frog, snail];
    }

    private void DirectRoom()
    {
        var left = Put("bunting", at: (-3.58f, 4.81f), scale: 0.92f);
        var right = Put("bunting", at: (3.58f, 4.81f), scale: 0.92f).Mirrored();
        for (var flag = 1; flag <= 7; flag++)
            foreach (var bunting in (Thing[])[left, right])
                bunting[$"flag-{flag}"].Sway(flag % 2 == 0 ? 12 : -12, 1.2f + 0.1f * flag);

        foreach (var (color, turn) in _balloons)
        {
            var balloon = Put("balloon-" + color, at: (8.18f, -1.42f), scale: 0.86f, turn: turn).Sway(7, 1.7f + turn * 0.02f);
            balloon.Answers("balloon-rub", Turn(balloon, 14, 0.25f).AndBack(), Resize(balloon, 1, 0.3f).AndBack());
        }
    }
}
