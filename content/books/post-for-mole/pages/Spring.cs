/*
 * Counts the flowers that wake and, at the third, sends the letter to Snail. There are three
 * letters, one tucked among the flowers, one flying and one on the shell, and showing one while
 * hiding another makes them look like a single one. The flowers share the counter, which starts
 * the flight and stops their beckoning. Sky and neighbours only answer touches.
 */
namespace Books.PostForMole;

/// <summary>Early morning: the third flower that wakes gives up the letter, which flies onto Snail's shell.</summary>
internal sealed class Spring : GardenPage
{
    /// <summary>
    /// The face is where the hand points, and its X also sets how long the flower waits before it
    /// beckons.
    /// </summary>
    private static readonly (string Name, float X, float Y, (float X, float Y) Face, string Yawn)[] _flowers =
    [
        ("tulip", -2.18f, -2.42f, (-1.85f, -0.3f), "yawn-a"), ("bluebell", -0.35f, -2.4f, (0, -0.9f), "yawn-b"),
        ("daisy", 2.12f, -2.42f, (1.85f, -0.5f), "yawn-c"), ("crocus", 4.38f, -2.42f, (4.15f, -1.4f), "yawn-b"),
        ("daffodil", 6.72f, -2.38f, (6.9f, -0.2f), "yawn-a"),
    ];

    protected override void Direct()
    {
        Open();
        DirectSky();
        DirectNeighbors();

        var tucked = Put("letter", at: (0.92f, -1.6f), turn: 14);
        tucked["letter"].Sway(5, 0.8f);
        tucked.Answers("letter-flutter", MoveBy(tucked, 0, 0.5f, 0.3f).AndBack());

        var tip = TipAfterRest();
        var woken = Counter().With(tip.Off);
        var flowers = Array.ConvertAll(_flowers, flower => PutFlower(flower.Name, (flower.X, flower.Y), flower.Face, flower.Yawn, woken));

        var snail = PutSnail(at: (-5.7f, -2.2f), hasPost: false, isWorried: true);
        // Lies ready on the shell, so that it moves with Snail and flutters like her post on other
        // pages as soon as it is shown.
        var delivered = PutPost(snail).Hidden();
        // Has the place and the turn of the tucked one, so the change between them isn't noticed.
        var flying = Put("letter", at: tucked, turn: 14).Hidden();
        var dances = Array.ConvertAll(flowers, Order (flower) => MoveBy(flower, 0, 0.35f, 0.25f).AndBack());
        // The flying letter gives way to the delivered one at the moment of landing, so this must
        // come last in the flight.
        var arrival = Together(
            Hide(flying, 0), Show(delivered, 0), Play("sparkle"), Hide(snail["worry"], 0), Laugh(snail), Together(dances));
        // The turn fits the landing: 14 less 368 is -354, which looks the same as 6, the tilt of
        // the letter on the shell. Its 1.8 seconds are the 0.8 up and the 1 down together. Change
        // one and the others must follow.
        woken.Reaches(3, Hide(tucked, 0), Show(flying, 0), Play("letter-flutter"), Turn(flying, -368, 1.8f), OneByOne(
            MoveBy(flying, -1.2f, 3, 0.8f, Ease.OutQuad), Move(flying, to: snail["letter"], 1, Ease.InOutQuad), arrival));
    }

    private Thing PutFlower(string name, Spot at, (float X, float Y) face, string yawn, Counter woken)
    {
        // Longer names sway more slowly, so neighbours fall out of step: 2.7 for the daisy and 3
        // for the bluebell.
        var flower = PutFrames([name], at).Sway(3, 2.2f + name.Length * 0.1f);
        // Only a flower on frame 1 yawns and is counted. Once it has moved on, a tap makes it
        // giggle and leaves the counter alone.
        Tap(flower).With(IsFrame(flower, 1)
            .Yes(Play(yawn), PlayFrames(flower, 1, 3, secondsEach: 0.4f), woken)
            .No(Play("flower-giggle"), Turn(flower, 14, 0.2f).AndBack()));
        // The waits grow from left to right, from about 6.3 seconds for the tulip to 7.2 for the
        // daffodil.
        var asks = Beckon(flower, after: 6.5f + 0.1f * face.X, by: Together(Turn(flower, -14, 0.3f).AndBack(), Gesture(0, face)));
        // Flowers that still sleep stop asking as well, since the letter is already on its way.
        woken.Reaches(3, asks.Off);
        return flower;
    }

    private void DirectSky()
    {
        var sun = Put("sun", at: (1.7f, 3.3f));
        sun["rays"].Spin(60);
        // Three moods by turns. The changed eyes and mouth stay, so each mood has to set both.
        sun.Answers("sun-warm",
            Together(Change(sun["eyes.open"]), Briefly(sun["mouth.yawn"], sun["mouth.smile"])),
            Together(Change(sun["eyes.happy"]), Change(sun["mouth.laugh"]), Turn(sun["rays"], 90, 0.8f)),
            Together(Change(sun["eyes.closed"]), Change(sun["mouth.smile"])));

        var cloud = Put("cloud", at: (4.7f, 4.1f)).Drift(-1.2f, 13);
        cloud.Answers("swish", MoveBy(cloud, -2.6f, 0, 1.2f).AndBack());

        var air = Place("Air", (-1.5f, 1.2f)).Drift(2.8f, 4);
        var bee = Put("bee", inside: air, scale: 0.9f).Float(0.3f, 0.9f);
        bee["wing-near"].Sway(30, 0.07f);
        bee["wing-far"].Sway(-30, 0.07f);
        Blink(bee["eyes.closed"], every: 3.5f);
        bee.Answers("bee-buzz", Turn(bee, 360, 0.7f), MoveBy(bee, 1.6f, -0.8f, 0.6f).AndBack());
    }

    private void DirectNeighbors()
    {
        var nest = Put("nest", at: (-3.64f, 2.02f), scale: 0.9f);
        Thing[] chicks = [nest["chick-left"], nest["chick-middle"], nest["chick-right"]];
        // Prepares each chick's own tap and collects the wakings, so that a tap on the nest wakes
        // all three.
        var wakings = Array.ConvertAll(chicks, Order (chick) => WakeWhenTouched(chick));
        Tap(nest["nest"], "chirp").With(wakings);

        var inkpot = Put("inkpot", at: (-8.64f, -2.3f));
        inkpot["feather"].Sway(8, 1.6f);
        inkpot.Answers("pen-scratch", Turn(inkpot["feather"], 30, 0.12f).AndBack(), MoveBy(inkpot["feather"], 0, 0.7f, 0.3f).AndBack());

        var ladybird = Put("ladybird", at: (8.46f, -2.32f), scale: 0.95f);
        Blink(ladybird["eyes.closed"], every: 2.9f);
        var (shell, wing) = (ladybird["shell"], ladybird["wing"]);
        // Takes turns between flying and shaking. For the flight the shell opens first and closes
        // last, and the wing beats for 1.4 seconds, as long as 0.7 up and 0.7 down.
        Tap(ladybird).With(ByTurns(
            Together(Play("bee-buzz", pitch: 1.3f), OneByOne(
                TurnTo(shell, -38, 0.15f),
                MoveBy(ladybird, 0, 1.9f, 0.7f).AndBack().With(For(1.4f, Turn(wing, 30, 0.05f).AndBack())),
                TurnTo(shell, 0, 0.15f))),
            Together(Play("beetle-steps"), Turn(ladybird, -12, 0.15f).AndBack())).Forever());
    }

    /// <summary>
    /// Returns the same waking that the chick's own tap uses, without the chirp, which the nest
    /// plays once for all of them.
    /// </summary>
    private Plain WakeWhenTouched(Thing chick)
    {
        chick.Breathe(0.03f, 1.4f);
        var waking = Together(
            Change(chick["eyes.open"]), Briefly(chick["beak.open"], chick["beak.closed"]), MoveBy(chick, 0, 0.15f, 0.15f).AndBack());
        Tap(chick, "chirp").With(waking);
        return waking;
    }
}
