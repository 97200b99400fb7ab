/*
 * Sets up a tree whose apples drop into a crate and are counted aloud. A swipe or a shake of the
 * crown ends in Harvest.DropApple, a tap on an apple in Harvest.Drop; when the apple has landed,
 * Harvest raises _caught, which moves the counter on. The counter lights a dot, has the number
 * spoken and marks the crown as found. At the last apple it starts over and lets Harvest celebrate
 * and hang the apples anew.
 */
using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Blocks;

/// <summary>An apple tree: each shake, and a tap on an apple, lets one fall into the crate, where it is counted.</summary>
internal static class AppleTree
{
    /// <summary>
    /// Also the counter's maximum. The figures must have as many parts for apples, spots and dots,
    /// numbered from 1.
    /// </summary>
    private const int Apples = 6;

    private static readonly Clip _dangle = new("dangle", 1,
        Clip.Turn("apple", (0, 0), (0.14f, 16), (0.34f, -13), (0.54f, 8), (0.76f, -4), (1, 0)));

    public static Harvest AddAppleTree(this SceneObject meadow, Discoveries discoveries)
    {
        var tree = meadow.Add(Content.Figure("apple-tree"), at: (2, -3.3f)).Get<Figure>()!;
        var crate = meadow.Add(Content.Figure("apple-crate"), at: (0.4f, -4.25f)).Get<Figure>()!;
        var harvest = new Harvest { _tree = tree, _crate = crate, _apples = [.. Enumerable.Range(0, Apples).Select(_ => MakeApple())] };
        harvest.HangAll();
        crate.SceneObject.WithTouchReaction(Movements.Squash, "knock");
        foreach (var apple in harvest._apples)
            apple.WithTouchReaction(Movements.Squash, "pop-small").OnTap(_ => harvest.Drop(apple));
        // Only now, with the apples in place, as Harvest listens to the jumper of each apple when
        // it wakes.
        tree.SceneObject.Add(harvest);

        var crown = tree.Part("crown");
        LetShake(crown, harvest);
        // The hand starts 180 pixels left of the crown and ends 180 right of it.
        discoveries.Offer(crown, place => discoveries._hand.Swipe(place.Shifted((-180, 150)), pixels: (360, 0)));
        CountApples(crate, harvest, number =>
        {
            discoveries._narrator.Say(Content.Sound($"number-{number}"));
            discoveries.Find(crown);
        });
        return harvest;
    }

    private static void LetShake(SceneObject crown, Harvest harvest)
    {
        var leaves = crown.Add("Leaves", at: (0, 1.9f), Leaves()).Get<ParticleEmitter>()!;
        crown.Add(new CircleCollider { Radius = 2.2f, Offset = (0, 1.9f), IsTrigger = true });
        var rustle = crown.Add(new TouchReaction { _sound = Content.Sound("rustle") });
        var shaken = crown.Add(new Shaken { _sway = crown.Add(new SequencedRotator { _sequenceData = Sway() }) });
        shaken._turned.Add(() => rustle.Voice.Play());
        shaken._turned.Add(Shake);
        // Small children are slow.
        crown.OnSwipe(_ => Shake(), seconds: 2);

        void Shake()
        {
            leaves.Emit(5);
            foreach (var apple in harvest._apples)
                apple.Get<ClipPlayer>()!.Play(_dangle);
            harvest.DropApple();
        }
    }

    private static void CountApples(Figure crate, Harvest harvest, Action<int> say)
    {
        var counter = crate.SceneObject.Add(new Counter { _maxValue = Apples });
        harvest._caught.Add(() => counter.AddValue(1));
        foreach (var count in (SceneEvent<int>[])[counter._valueChanged, counter._counted])
        {
            count.Add(number => crate.Show($"dot-{number}.full"));
            count.Add(say);
        }
        counter._counted.Add(_ =>
        {
            // Ready for the next crateful before the celebration, which hangs the apples again
            // after 2.5 seconds.
            counter.ResetToDefault();
            harvest.Celebrate();
        });
    }

    /// <summary>
    /// Harvest needs the jumper for the bounce into the crate, and a shake needs the clip player.
    /// The apple pops in when Harvest switches it off and on again to regrow it.
    /// </summary>
    private static SceneObject MakeApple()
    {
        var apple = Content.Figure("red-apple");
        apple.Add(new ClipPlayer());
        apple.Add(new PopInOnEnable());
        var bounce = new JumpData { _referenceDistance = 3, _minDistanceToPower = 0, _power = 1.6f, _duration = 0.75f };
        apple.Add(new Jumper { _jumpData = bounce });
        return apple;
    }

    /// <summary>
    /// Swings to either side by less each time and ends at 0, so the crown comes to rest upright.
    /// </summary>
    private static SequenceData Sway() => new()
    {
        _vector3values = [(0, 0, 5), (0, 0, -4), (0, 0, 2.5f), (0, 0, -1.2f), (0, 0, 0)],
        _duration = 0.8f,
    };

    private static ParticleEmitter Leaves() => new()
    {
        Sprites = [Content.Art("leaf")],
        Shape = new RoundShape { Size = (4, 3) },
        PlayOnEnable = false,
        Life = (1.5f, 2.5f),
        Size = (0.5f, 0.8f),
        Turn = (0, 360),
        Spin = (-120, 120),
        StartColor = (Color.Parse("#5fa83c"), Color.Parse("#c4ec93")),
        Velocity = new() { X = Curve.Through((0, 0), (0.25f, 0.7f), (0.5f, -0.5f), (1, 0.5f)), Y = (-2.2f, -1.4f) },
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.8f, 1), (1, 0)] },
    };
}
