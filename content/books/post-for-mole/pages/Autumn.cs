namespace Books.PostForMole;

/// <summary>One gust shakes every tree, and a leaf becomes Snail's tent. The next gusts whirl up what lies on the grass.</summary>
internal sealed class Autumn : GardenPage
{
    /// <summary>Of each tree.</summary>
    private const int Leaves = 13;

    /// <summary>Units in a second.</summary>
    private const float GustSpeed = 12;
    private const float GustFrom = -12;

    /// <summary>Seconds without wind, after which the trees quietly have leaves again.</summary>
    private const float Calm = 24;

    private static readonly (string Color, float X, float Y, float Crown)[] _trees =
        [("orange", -7.44f, -1.62f, 3.2f), ("yellow", -3.2f, -1, 2.9f), ("red", 4.06f, -1.26f, 2.7f), ("brown", 7.3f, -1.68f, 3.1f)];

    /// <summary>Who hears the gust that brings down the leaves, those that only whirl them up, and the calm after them.</summary>
    private readonly List<Listener> _first = [], _later = [], _calm = [];

    protected override void Direct()
    {
        Open();
        DirectKite();
        foreach (var (color, x, y, crown) in _trees)
            PutTree(color, x, y, crown);
        DirectNeighbours();
        var overSnail = DirectSnail();

        var fallen = Counter();
        var calm = Wait(Calm).Then(Call([.. _calm]), Wait(3).Then(fallen.Zero));
        DirectCloud(Together(calm, overSnail, Is(fallen, 0)
            .Yes(Call([.. _first]), Wait(4.5f).Then(fallen))
            .No(Call([.. _later]))));
    }

    /// <summary>Returns what the gust does to her: the first one brings her tent, under which she slides along.</summary>
    private Order DirectSnail()
    {
        var way = Place("Way");
        var snail = PutSnail(at: (-1.9f, -2.2f), inside: way);
        var tent = Put("leaf-tent", at: (3.5f, 8.5f), turn: -40, inside: snail).Hidden();
        tent.Answers("rustle", Turn(tent, -6, 0.15f).AndBack());
        Every(1.5f, IsVisible(tent).Yes(Hurry(snail)));

        var flutter = For(0.8f, Turn(tent, 6, 0.1f).AndBack());
        var pitch = Together(Show(tent, 0), TurnTo(tent, 5, 1.7f), Move(tent, (-0.91f, 2.3f), 1.7f, Ease.InOutQuad).Then(
            Play("put-down"), Laugh(snail), Move(way, (2.9f, 0), 26)));
        return Wait(0.8f).Then(IsVisible(tent).Yes(flutter).No(pitch));
    }

    private void DirectCloud(Order blow)
    {
        var cloud = PutFrames(["cloud"], at: (-5.5f, 4.05f)).Drift(0.7f, 5);
        Beckon(cloud);
        var breath = Put("gust", scale: 0.7f).Hidden();
        var high = Put("gust", at: (GustFrom, 2.2f));
        var low = Put("gust", at: (GustFrom - 2.5f, -0.2f), scale: 0.8f);
        var tip = TipAfterRest();
        Tap(cloud, "gust", bounce: 0.2f, seconds: 0.3f).With(Peek(cloud), blow, tip.Off, Sweep(high), Sweep(low),
            Fly(breath, from: (-3.6f, 3.9f), to: (-1.4f, 3.7f), seconds: 0.7f));
    }

    /// <summary>Crosses the whole page, and is back at its beginning.</summary>
    private Chain Sweep(Thing gust) => OneByOne(MoveBy(gust, 27, 0, 27 / GustSpeed, Ease.Linear), Move(gust, gust, 0));

    /// <summary>The gust takes its time from tree to tree.</summary>
    private Wait GustAt(float x) => Wait((x - GustFrom) / GustSpeed);

    private void PutTree(string color, float x, float y, float crown)
    {
        var tree = Place("tree-" + color, at: (x, y));
        var bare = Put($"tree-{color}-2", inside: tree);
        var full = Put($"tree-{color}-1", inside: tree);
        var shake = For(0.6f, Turn(tree, 3, 0.09f).AndBack());
        Tap([bare, full], "rustle", bounce: 0).With(shake);

        _first.Add(Listener(GustAt(x).Then(shake, Hide(full, 1.2f))));
        _later.Add(Listener(GustAt(x).Then(shake)));
        _calm.Add(Listener(Show(full, 3)));
        for (var i = 0; i < Leaves; i++)
        {
            var (across, up) = (MathF.Cos(2.4f * i) * (0.4f + 0.07f * i), MathF.Sin(2.4f * i) * (0.4f + 0.05f * i));
            var grass = (MathF.Min(x + 0.4f + 1.9f * MathF.Sin(17 * i + x), 9.3f), Calc.Lerp(y, -2.3f, 0.5f + MathF.Sin(29 * i) / 2));
            PutLeaf(color, i, (x + across, y + crown + up), grass);
        }
    }

    /// <summary>The wind carries it to the side, while it falls by itself.</summary>
    private void PutLeaf(string color, int number, (float X, float Y) crown, (float X, float Y) grass)
    {
        var seconds = 1.3f + number % 4 * 0.3f;
        var (hangs, lies) = (47 * number, 180 * (number % 5) + 50 + number % 6 * 16);
        var wind = Place("wind", at: crown);
        var leaf = Put("leaf-" + color, scale: 0.42f + number % 3 * 0.08f, turn: hangs, inside: wind).Hidden();

        _first.Add(Listener(GustAt(crown.X + 0.8f * number).Then(Show(leaf, 0), TurnTo(leaf, lies, seconds),
            Move(wind, (grass.X, crown.Y), seconds, Ease.OutSine), Move(leaf, (0, grass.Y - crown.Y), seconds))));
        _later.Add(Listener(GustAt(crown.X).Then(Turn(leaf, 360, 1.2f),
            MoveBy(wind, 1.3f, 0, 0.9f).AndBack(), MoveBy(leaf, 0, 0.8f + number % 4 * 0.4f, 0.6f, Ease.OutQuad).AndBack())));
        _calm.Add(Listener(Hide(leaf, 2.5f).Then(Move(wind, crown, 0), Move(leaf, (0, 0), 0), TurnTo(leaf, hangs, 0))));
    }

    private void DirectKite()
    {
        var kite = Put("kite", at: (3.95f, 4), scale: 0.8f, turn: -12).Float(0.4f, 2.2f);
        kite["tail"].Sway(14, 1.1f);
        kite.Answers("swish", Turn(kite, 360, 1), MoveBy(kite, -1.5f, 0.3f, 0.6f).AndBack());
    }

    private void DirectNeighbours()
    {
        var squirrel = Put("squirrel", at: (-5.31f, -2.07f), scale: 0.8f);
        squirrel["tail"].Sway(7, 1.5f);
        squirrel.Answers("squirrel",
            Turn(squirrel["acorn"], -180, 0.45f, Ease.OutQuad).AndBack(),
            Turn(squirrel["head"], 14, 0.25f).AndBack());

        var window = Window("Above-the-grass", at: (5.4f, -0.5f), width: 3, height: 3.9f);
        var hedgehog = Put("hedgehog", at: (0, -1.27f), scale: 0.85f, inside: window).Clipped();
        Put("leaf-heap", at: (5.4f, -2.46f), scale: 0.9f);
        hedgehog.Answers("hedgehog-sniff",
            Together(Briefly(hedgehog["eyes.happy"], hedgehog["eyes.open"], 1.4f), Peep(hedgehog, -0.7f, seconds: 1.2f)),
            Peep(hedgehog, -2.1f, seconds: 0.6f));

        var mushrooms = Put("mushrooms", at: (-8.3f, -2.39f), scale: 0.8f);
        mushrooms.Answers("mushroom-c",
            [.. Enumerable.Range(1, 3).Select(Order (i) => Turn(mushrooms[$"mushroom-{i}"], 12, 0.2f).AndBack())]);
    }

    /// <summary>Goes to another height for some seconds.</summary>
    private Cue Peep(Thing thing, float height, float seconds) =>
        OneByOne(Move(thing, (0, height), 0.25f, Ease.OutQuad), Wait(seconds), Move(thing, thing, 0.35f));
}
