/*
 * Runs the party on two counters: one for the candles that are out, the other raised when Mole's
 * letter has been read. Tapping a candle puts it out or lights it and moves the first counter up
 * or down. When it reaches the number of candles, the friends cheer and the invitation to read
 * again follows, later if the letter is still unread. The candles must exist before the beckoning
 * that looks at them, and the second counter before the friends, who hand it on to the letter.
 */
namespace Books.PostForMole;

/// <summary>Mole's birthday: he reads his letter, and the candles are blown out, until the cake lights all of them again.</summary>
internal sealed partial class Party : GardenPage
{
    /// <summary>
    /// Frames 1 to 3 burn and 4 to 6 smoke, so a candle is out from frame 4 on. The tap, the
    /// beckoning and both loops rely on this border.
    /// </summary>
    private const int LastLit = 3;

    /// <summary>
    /// Their number also decides when the cake is dark, so a candle added here is counted without
    /// further changes.
    /// </summary>
    private static readonly (float X, float Y)[] _candles = [(-1.74f, 1.37f), (-0.8f, 1.69f), (0.14f, 1.37f)];
    private static readonly (string Color, float Turn)[] _balloons = [("blue", -12), ("red", 32), ("yellow", 10)];

    protected override void Direct()
    {
        Backdrop();
        WhenAnyOpened(Music("party", volume: 0.4f));
        DirectRoom();
        var again = InviteToReadAgain(Does.Open<Spring>());
        Put("table", at: (-0.8f, -2.38f));
        var cake = Put("cake", at: (-0.8f, -0.57f));
        DirectTeapot();

        var tip = TipAfterRest();
        // Goes up when a candle is blown out and back when it is lit again, so it holds the number
        // that are out now.
        var dark = Counter().With(tip.Off);
        for (var candle = 1; candle <= _candles.Length; candle++)
            dark.Reaches(candle, ByTurns(Progress));
        var candles = Array.ConvertAll(_candles, at => PutFrames(["candle"], at));
        // Light does two things: it prepares the candle's tap and returns the burning, which
        // starts with the page. Call it once for each candle.
        AtTheStart(Array.ConvertAll(candles, Cue (candle) => Light(candle, dark)));
        var blow = AskToBlowOut(candles);
        var isRead = Counter();
        var friends = PutFriends(isRead);

        // Mole may still be reading.
        var end = ByTurns(Is(isRead, 0).Yes(Wait(12).Then(again)).More(again));
        // The spoken wish is left out while the letter is unread, so that it doesn't talk over the
        // reading. The written one appears either way.
        dark.Reaches(_candles.Length, blow.Off, end,
            Play("friends-cheer"), Is(isRead, 0).More(Say("birthday")),
            Hint("birthday", seconds: 3, width: 21, size: 32),
            Together([.. friends.Select(Order (friend) => Laugh(friend))]),
            Together([.. friends.Select(Order (friend) => Turn(friend, 7, 0.2f).AndBack())]));
        // Only with three candles out does the cake start the page over. Before that the marzipan
        // jumps and shakes by turns.
        Tap(cake, bounce: 0.04f).With(Is(dark, _candles.Length)
            .Yes(Play("magic"), StartOver())
            .No(Play("mole-laugh"), ByTurns(
                MoveBy(cake["marzipan"], 0, 0.45f, 0.3f).AndBack(), For(0.8f, Turn(cake["marzipan"], 14, 0.1f).AndBack())).Forever()));
    }

    /// <summary>The hand taps the first one that burns.</summary>
    private Beckon AskToBlowOut(Thing[] candles)
    {
        // The end of the chain does nothing, for when no candle burns.
        Order next = Together();
        // Built from the last candle to the first, so that the first is asked first.
        foreach (var (candle, (x, y)) in candles.Zip(_candles).Reverse())
        {
            var point = Together(MoveBy(candle, 0, 0.3f, 0.2f, Ease.OutQuad).AndBack(), Gesture(0, (x, y + 0.9f)));
            // Below frame 4 the candle burns and is pointed at; otherwise the question goes on to
            // the next one. With the first at frame 5 and the second at 2, the hand taps the
            // second.
            next = IsFrame(candle, LastLit + 1).Less(point).Yes(next).More(next);
        }
        return Beckon(by: next, after: 6);
    }

    /// <summary>Returns how it burns.</summary>
    private Frames Light(Thing candle, Counter dark)
    {
        var burn = PlayFrames(candle, 1, LastLit, secondsEach: 0.12f).Forever();
        var smoke = PlayFrames(candle, LastLit + 1, 2 * LastLit, secondsEach: 0.2f).Forever();
        var (blownOut, lit) = (Play("candles-out"), Play("candle-lit"));
        // The toggle comes first, because the sound is picked by the frame it leaves: 1 after
        // lighting, which is less than 4, and 4 after blowing out. One loop must stop before the
        // other starts, since both set the frames of the same candle.
        Tap(candle, bounce: 0.08f).With(
            Toggle(Together(burn.Off, smoke, dark), Together(smoke.Off, burn, dark.Back)),
            IsFrame(candle, LastLit + 1).Less(lit).Yes(blownOut).More(blownOut));
        return burn;
    }

    /// <summary>
    /// Returns only those who laugh and sway when the candles are out. The ant and the present
    /// answer touches but don't join in.
    /// </summary>
    private Thing[] PutFriends(Counter isRead)
    {
        var mole = Put("mole", at: (3.3f, -2.15f), scale: 0.94f);
        Blink(mole["lids.closed"], every: 3.6f);
        mole.Answers("mole-laugh", Laugh(mole),
            Together(Briefly(mole["mouth.o"], mole["mouth.smile"]), Turn(mole["head"], 9, 0.2f).AndBack()));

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
        // Comes after Mole and Snail, since he holds the letter and she hides in her shell once it
        // is read.
        DirectLetter(mole, snail, isRead);
        return [mole, frog, snail];
    }

    private void DirectTeapot()
    {
        var steam = Put("steam", at: (-2.27f, 0.6f)).Hidden();
        var teapot = Put("teapot", at: (-3.16f, -0.63f));
        // The steam is hidden before it goes back to its place and shrinks to 0.5, so nobody sees
        // it jump, and it is ready for the next touch.
        var rise = Together(Show(steam, 0.1f), Resize(steam, 1.3f, 1), MoveBy(steam, -0.4f, 1.5f, 1, Ease.OutSine)
            .Then(Hide(steam, 0.3f).Then(Move(steam, steam, 0), Resize(steam, 0.5f, 0))));
        teapot.Answers("can-pour",
            Together(Turn(teapot["pot"], -14, 0.4f).AndBack(), rise),
            Together(MoveBy(teapot["lid"], 0, 0.4f, 0.15f).AndBack(), rise));
    }

    private void DirectRoom()
    {
        PutBunting(x: -3.27f);
        PutBunting(x: 3.27f).Mirrored();

        foreach (var (color, turn) in _balloons)
        {
            // The tilt also sets the pace, so the balloons don't sway in step: 1.46 for blue, 2.34
            // for red and 1.9 for yellow.
            var balloon = Put("balloon-" + color, at: (8.18f, -1.42f), scale: 0.86f, turn: turn).Sway(7, 1.7f + turn * 0.02f);
            balloon.Answers("balloon-rub", Turn(balloon, 14, 0.25f).AndBack(), Resize(balloon, 1, 0.3f).AndBack());
        }
    }

    /// <summary>A touch runs through all of its flags.</summary>
    private Thing PutBunting(float x)
    {
        var bunting = Put("bunting", at: (x, 4.81f), scale: 1.015f);
        var swing = Together();
        for (var flag = 1; flag <= 7; flag++)
        {
            var cloth = bunting[$"flag-{flag}"].Sway(flag % 2 == 0 ? 12 : -12, 1.2f + 0.1f * flag);
            // Adds one flag at a time to the same swing. The first starts after 0.08 seconds and
            // the seventh after 0.56, which makes the wave.
            swing.With(Wait(0.08f * flag).Then(Turn(cloth, 50, 0.18f).AndBack().Then(Turn(cloth, -35, 0.18f).AndBack())));
        }
        Tap(bunting, "swish", bounce: 0.04f).With(swing);
        return bunting;
    }
}
