/*
 * Sends a gust across the page when the cloud is touched, and each tree loses its leaves, or has
 * them whirled up, as the gust gets there. PutTree collects the orders of its leaves from PutLeaf
 * and adds one order to _gust, so the trees must all be put before Direct copies that list for
 * DirectCloud. A tree's state is whether its crown is visible: if not, its leaves lie in the grass
 * until a touch calls them back. The tent's visibility likewise tells whether Snail has it.
 */
namespace Books.PostForMole;

/// <summary>A gust takes the leaves of all trees, and one becomes Snail's tent. A bare tree that is touched calls its own back.</summary>
internal sealed class Autumn : GardenPage
{
    /// <summary>Of each tree.</summary>
    private const int Leaves = 16;

    /// <summary>Units in a second.</summary>
    private const float GustSpeed = 12;
    /// <summary>
    /// Where the upper gust starts, and the point from which GustAt measures the way to a tree.
    /// </summary>
    private const float GustFrom = -12;

    /// <summary>
    /// X and Y are the foot of the tree, and Crown is how far above it the leaves hang.
    /// </summary>
    private static readonly (string Color, float X, float Y, float Crown)[] _trees =
        [("orange", -7.44f, -1.62f, 3.2f), ("yellow", -4.1f, -1, 2.9f), ("red", 4.06f, -1.26f, 2.7f), ("brown", 7.3f, -1.68f, 3.1f)];

    /// <summary>What each gust does to the trees.</summary>
    private readonly List<Order> _gust = [];

    protected override void Direct()
    {
        Open();
        DirectKite();
        foreach (var (color, x, y, crown) in _trees)
            PutTree(color, x, y, crown);
        DirectNeighbors();
        DirectCloud(Together([DirectSnail(), .. _gust]));
    }

    /// <summary>Returns what the gust does to her: the first one brings her tent, under which she slides along.</summary>
    private Order DirectSnail()
    {
        // The long slide moves this place, not the snail in it, so her own movements can go on
        // meanwhile.
        var way = Place("Way");
        var snail = PutSnail(at: (-2.25f, -2.2f), inside: way);
        var tent = Put("leaf-tent", at: (3.5f, 8.5f), turn: -40, inside: snail).Hidden();
        tent.Answers("rustle", Turn(tent, -6, 0.15f).AndBack());
        Every(1.5f, IsVisible(tent).Yes(Hurry(snail)));

        var flutter = For(0.8f, Turn(tent, 6, 0.1f).AndBack());
        // The tent is shown first, far above her, and from then on counts as brought: the next
        // gust only makes it flutter. She slides off once it has landed.
        var pitch = Together(Show(tent, 0), TurnTo(tent, 5, 1.7f), Move(tent, (-0.91f, 2.3f), 1.7f, Ease.InOutQuad).Then(
            Play("put-down"), Laugh(snail), Move(way, (2, 0), 20)));
        return Wait(0.8f).Then(IsVisible(tent).Yes(flutter).No(pitch));
    }

    private void DirectCloud(Order blow)
    {
        var cloud = PutFrames(["cloud"], at: (-5.5f, 4.05f)).Drift(0.7f, 5);
        Beckon(cloud, by: Together(MoveBy(cloud, 0, 0.4f, 0.25f, Ease.OutQuad).AndBack(), Gesture(0, (-5.2f, 3.9f))));
        var breath = Put("gust", scale: 0.7f).Hidden();
        // Both cross 27 units evenly in 27 / 12 = 2.25 seconds, the lower one 2.5 behind. GustAt
        // reckons with this even speed, so another easing would shake the trees at the wrong
        // moment.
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

    private void PutTree(string color, float x, float y, float height)
    {
        var tree = Put("tree-" + color, at: (x, y));
        var crown = tree["crown"].Breathe(0.012f, 1.7f + 0.1f * height);
        // PutLeaf adds one order per leaf to each list: off the crown, up from the grass and back
        // to the crown.
        var (fall, whirl, rise) = (new List<Order>(), new List<Order>(), new List<Order>());
        for (var i = 0; i < Leaves; i++)
        {
            // A spiral around the crown, 2.4 radians further with each leaf. The first hangs 0.4
            // from the middle, and the reach grows to 1.3 across and 1 up.
            var (across, up) = (MathF.Cos(2.4f * i) * (0.4f + 0.06f * i), MathF.Sin(2.4f * i) * (0.4f + 0.04f * i));
            // Sines scatter the leaves, yet in the same way each time. They land up to 1.9 around
            // x + 0.4, but no further right than 9.3, which matters for the brown tree, and
            // between the tree's foot and -2.3.
            var grass = (MathF.Min(x + 0.4f + 1.9f * MathF.Sin(17 * i + x), 9.3f), Calc.Lerp(y, -2.3f, 0.5f + MathF.Sin(29 * i) / 2));
            PutLeaf(color, i, (x + across, y + height + up), grass, fall, whirl, rise);
        }

        var shake = Together(For(0.7f, Turn(tree, 5, 0.09f).AndBack()), For(0.7f, Turn(crown, -7, 0.12f).AndBack()));
        // Leaves the crown hidden at a tenth of its size, from which dressing lets it grow again.
        var undress = Resize(crown, 0.1f, 1.1f, Ease.InQuad).Then(Hide(crown, 0.1f));
        var dress = Wait(0.5f).Then(
            Play("pop"), Show(crown, 0), OneByOne(Resize(crown, 1.1f, 0.3f, Ease.OutQuad), Resize(crown, 1, 0.2f)));
        // The crown is checked when the gust arrives, after 0.38 seconds at the orange tree and
        // 1.61 at the brown one, not when the cloud is touched.
        _gust.Add(GustAt(x).Then(shake, IsVisible(crown).Yes(undress, Together([.. fall])).No([.. whirl])));
        // A tree in leaf drops something small and keeps its crown: the red one its apple, the
        // others three leaves. A bare one gets its leaves back.
        Tap(tree, "rustle", bounce: 0).With(Laugh(tree), shake, IsVisible(crown)
            .Yes(color == "red" ? DropApple(tree["apple"]) : DropLeaves(color, x, y + height))
            .No(dress, Together([.. rise])));
    }

    private Chain DropApple(Thing apple)
    {
        // The apple returns to this place while it is hidden, so nobody sees it fly up.
        Spot branch = apple;
        return OneByOne(
            Move(apple, branch.Beside(0, -2.6f), 1.2f, Ease.OutBounce), Wait(1), Hide(apple), Move(apple, branch, 0), Show(apple, 0.6f));
    }

    private Plain DropLeaves(string color, float x, float y) => Together([.. Enumerable.Range(-1, 3).Select(Order (i) =>
    {
        // Made once, when the tree is put, and used again at each touch. For i = -1, 0 and 1 the
        // leaves start 1 apart and land 1.4 apart.
        var leaf = Put("leaf-" + color, scale: 0.55f, turn: 70 * i).Hidden();
        return Together(Turn(leaf, 200, 1.5f), Fly(leaf, from: (x + i, y - 0.6f), to: (x + 1.4f * i, -2 + 0.2f * i), 1.5f, Ease.InOutSine));
    })]);

    /// <summary>The wind carries it to the side, while it falls by itself.</summary>
    private void PutLeaf(string color, int number, (float X, float Y) crown, (float X, float Y) grass,
        List<Order> fall, List<Order> whirl, List<Order> rise)
    {
        var seconds = 1.3f + number % 4 * 0.3f;
        var (hangs, lies) = (47 * number, 180 * (number % 5) + 50 + number % 6 * 16);
        // The place moves only sideways and the leaf in it only up and down, so each can have its
        // own easing and the fall is curved.
        var wind = Place("wind", at: crown);
        var leaf = Put("leaf-" + color, scale: 0.42f + number % 3 * 0.08f, turn: hangs, inside: wind).Hidden();

        // The two moves add up to the place in the grass. The last leaf starts after 0.9 seconds
        // and takes 2.2.
        fall.Add(Wait(0.06f * number).Then(Show(leaf, 0), TurnTo(leaf, lies, seconds),
            Move(wind, (grass.X, crown.Y), seconds, Ease.OutSine), Move(leaf, (0, grass.Y - crown.Y), seconds)));
        // All of it returns to where it began, so the leaves lie as before.
        whirl.Add(Together(Turn(leaf, 360, 1.2f),
            MoveBy(wind, 1.3f, 0, 0.9f).AndBack(), MoveBy(leaf, 0, 0.8f + number % 4 * 0.4f, 0.6f, Ease.OutQuad).AndBack()));
        // Undoes the angle and both moves, so that the next fall starts from the crown. The leaf
        // is hidden only when it is back.
        rise.Add(Together(TurnTo(leaf, hangs, 0.6f), Move(wind, crown, 0.6f), Move(leaf, (0, 0), 0.6f).Then(Hide(leaf, 0.1f))));
    }

    private void DirectKite()
    {
        var kite = Put("kite", at: (3.95f, 4), scale: 0.8f, turn: -12).Float(0.4f, 2.2f);
        kite["tail"].Sway(14, 1.1f);
        kite.Answers("swish", Turn(kite, 360, 1), MoveBy(kite, -1.5f, 0.3f, 0.6f).AndBack());
    }

    private void DirectNeighbors()
    {
        var squirrel = Put("squirrel", at: (-5.31f, -2.07f), scale: 0.8f);
        squirrel["tail"].Sway(7, 1.5f);
        squirrel.Answers("squirrel",
            Turn(squirrel["acorn"], -180, 0.45f, Ease.OutQuad).AndBack(),
            Turn(squirrel["head"], 14, 0.25f).AndBack());

        var window = Window("Above-the-grass", at: (5.4f, -0.5f), width: 3, height: 3.9f);
        var hedgehog = Put("hedgehog", at: (0, -1.27f), scale: 0.85f, inside: window).Clipped();
        Put("leaf-heap", at: (5.4f, -2.46f), scale: 0.9f);
        // Heights count from the middle of the window. The first answer lifts him from -1.27 to
        // -0.7, the next one ducks him to -2.1, and both bring him back.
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
