namespace Books.PostForMole;

/// <summary>One gust shakes every tree, and a leaf becomes Snail's tent. The next one puts all leaves back.</summary>
internal sealed class Autumn : GardenPage
{
    private const float Ground = -2.45f;

    private static readonly (string Color, float X, float Y, float Crown)[] _trees =
        [("orange", -7.44f, -1.62f, 3.2f), ("yellow", -3.2f, -1, 2.9f), ("red", 4.06f, -1.26f, 2.7f), ("brown", 7.3f, -1.68f, 3.1f)];

    /// <summary>Where leaves hang in a crown, how far they are blown, and for how long they fall.</summary>
    private static readonly (float X, float Y, float Way, float Seconds)[] _leaves =
        [(-0.9f, -0.4f, 0.7f, 1.5f), (0.1f, 0.6f, 1.9f, 2.1f), (0.9f, -0.2f, 1.1f, 1.8f)];

    protected override void Direct()
    {
        Open();
        DirectKite();
        var trees = Array.ConvertAll(_trees, PutTree);
        DirectNeighbours();

        var snail = PutSnail(at: (-0.7f, -2.2f));
        var tent = Put("leaf-tent", at: (3.5f, 8.5f), turn: -20, inside: snail).Hidden();
        var pitch = Together(Show(tent, 0), TurnTo(tent, 5, 1.6f),
            Move(tent, (-0.91f, 2.3f), 1.6f, Ease.InOutQuad).Then(Play("put-down"), Laugh(snail), Turn(tent, 4, 0.9f).AndBack()));
        var strike = Together(TurnTo(tent, -20, 1), Move(tent, (3.5f, 8.5f), 1, Ease.InQuad).Then(Hide(tent, 0)));
        tent.Answers("rustle", Turn(tent, -6, 0.15f).AndBack());

        DirectCloud(ByTurns(
            Call([Listener(pitch), .. trees.Select(tree => tree.Drops)]),
            Call([Listener(strike), .. trees.Select(tree => tree.Regains)])).Forever());
    }

    private void DirectCloud(Order blow)
    {
        var cloud = PutFrames(["cloud"], at: (-5.5f, 4.05f)).Drift(0.7f, 5);
        var gust = Put("gust", at: (-2.6f, 3.9f)).Hidden();
        var tip = TipAfterRest();
        Tap(cloud, "gust", bounce: 0.2f, seconds: 0.3f).With(Peek(cloud), blow, tip.Off,
            Show(gust, 0.1f), OneByOne(Move(gust, (7, 3.3f), 1.1f, Ease.OutQuad), Hide(gust), Move(gust, (-2.6f, 3.9f), 0)));
    }

    /// <summary>A tree that shakes, and whose leaves are blown onto the grass and back into the crown.</summary>
    private (Listener Drops, Listener Regains) PutTree((string Color, float X, float Y, float Crown) place)
    {
        var tree = PutFrames(["tree-" + place.Color], at: (place.X, place.Y));
        var shake = For(0.6f, Turn(tree, 3, 0.09f).AndBack());
        Tap(tree, "rustle", bounce: 0.03f).With(shake);

        var drops = new List<Order> { shake, PlayFrames(tree, 1, 2, secondsEach: 0.05f) };
        var regains = new List<Order> { shake, Wait(0.8f).Then(PlayFrames(tree, 2, 1, secondsEach: 0.05f)) };
        foreach (var (x, y, way, seconds) in _leaves)
        {
            var crown = (place.X + x, place.Y + place.Crown + y);
            var grass = (MathF.Min(place.X + x + way, 9.2f), Ground - y / 4);
            var leaf = Put("leaf-" + place.Color, at: crown, scale: 0.85f, turn: 40 * x).InLayer(1).Hidden();
            drops.AddRange([Show(leaf, 0), Move(leaf, grass, seconds), Turn(leaf, 230 * way, seconds, Ease.OutSine)]);
            regains.AddRange([Turn(leaf, -230 * way, 0.9f), Move(leaf, crown, 0.9f, Ease.InQuad).Then(Hide(leaf, 0))]);
        }
        return (Listener([.. drops]), Listener([.. regains]));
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
        squirrel.Answers("squirrel", MoveBy(squirrel["acorn"], 0, 1.3f, 0.35f).AndBack(), Turn(squirrel["head"], 14, 0.25f).AndBack());

        var hedgehog = Put("hedgehog", at: (5.4f, -2.02f), scale: 0.85f);
        Put("leaf-heap", at: (5.4f, -2.46f), scale: 0.9f);
        hedgehog.Answers("hedgehog-sniff", MoveBy(hedgehog, 0, -0.9f, 0.45f).AndBack(), Turn(hedgehog, 9, 0.15f).AndBack());

        var mushrooms = Put("mushrooms", at: (-8.3f, -2.39f), scale: 0.8f);
        mushrooms.Answers("mushroom-c",
            [.. Enumerable.Range(1, 3).Select(Order (i) => Turn(mushrooms[$"mushroom-{i}"], 12, 0.2f).AndBack())]);
    }
}
