using Playhouse.Core;
using Playhouse.Gameplay;
using Playhouse.Shell;
using Stage;

namespace Director.Trials;

/// <summary>A sunny afternoon: everything moves a little, and answers when it is touched.</summary>
internal sealed class MeadowTrial : Trial
{
    private static readonly (string Name, float Speed)[] _clouds =
        [("cloud-a", 0.16f), ("cloud-b", 0.26f), ("cloud-c", 0.12f), ("cloud-d", 0.2f)];

    private static readonly Clip _breeze = new("breeze", 3, Clip.Turn(Clip.Whole, (0, 0), (0.8f, 3), (1.9f, -2), (3, 0)));

    /// <summary>Groups of the drawing. All that stands or hangs in one answers alike.</summary>
    private static readonly (string Group, Clip Movement, string Sound)[] _plants =
    [
        ("trees", Movements.Squash, "rustle"), ("far-bushes", Movements.Squash, "rustle"), ("far-flowers", Movements.Wobble, "flower"),
        ("crown", Movements.Wobble, "pop-small"), ("bushes", Movements.Squash, "rustle"), ("flowers", Movements.Wobble, "flower"),
    ];

    /// <summary>How high the raccoon's middle is when it stands.</summary>
    private const float Standing = -2.6f;

    protected internal override string Pack => "meadow";

    protected internal override IReadOnlyList<string> ArtFolders => ["meadow"];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        var stars = Sparkle.Stars();
        stars.Speed = (0.8f, 2);
        // Comes first, to hear only of fingers that meet nothing else.
        root.Add("Air", new BoxCollider { Size = (19.2f, 10.8f) }, new Twinkles { _stars = stars, _sound = Sound("tap") });
        var music = root.AddMusic("Music", "menu");
        (music.Volume, music.PlayOnEnable) = (0.6f, true);

        var meadow = root.Add(Figure("meadow")).Get<Figure>()!;
        // They pass behind the corner button, so they leave a touch to the air.
        foreach (var (name, speed) in _clouds)
            meadow.Part(name).Add(new Drift { _speed = speed });
        meadow.Part("sun").WithTouchReaction(Movements.Squash, "sparkle");
        meadow.Part("balloon").WithTouchReaction(Movements.Wobble, "boing")
            .Add(new Drift { _speed = -0.12f, _sway = 0.25f, _swayTime = 7 });
        meadow.Part("sailboat").WithTouchReaction(Movements.Wobble, "bell");
        meadow.Part("house").WithTouchReaction(Movements.Squash, "knock");
        meadow.Part("sheep-left").WithTouchReaction(Movements.Hop, "baa", idle: Movements.Hop);
        meadow.Part("sheep-right").WithTouchReaction(Movements.Hop, "baa", idle: Movements.Nod);
        foreach (var (group, movement, sound) in _plants)
            foreach (var plant in meadow.Part(group).Transform.Children)
                plant.SceneObject.Add(new TouchReaction
                {
                    _movement = movement,
                    _idle = _breeze,
                    _sound = Sound(sound),
                    _idleInterval = 9,
                });
        AddAppleTree(meadow);

        AddRaccoon(root);
        root.Add("Stars", stars);
        // Comes last, to fly in front of the raccoon.
        var blossoms = meadow.Part("flowers").GetAllBelow<SpriteRenderer>().Select(f => f.WorldBounds.Center.WithY(f.WorldBounds.Max.Y));
        var butterfly = root.Add(meadow.Part("butterfly"));
        butterfly.Add(new CircleCollider { Radius = 0.7f });
        butterfly.Add(new Butterfly { _flowers = [.. blossoms], _flutter = Sound("flutter") });
        root.Add(GameFrame.Make());
    }

    private static void AddAppleTree(Figure meadow)
    {
        var crown = meadow.Part("crown");
        Apple[] apples = [.. crown.Transform.Children.Select(a => a.SceneObject.Add(new Apple { _thud = Sound("apple") }))];
        crown.WithTouchReaction(Movements.Wobble, "rustle", idle: _breeze).Get<TouchReaction>()!._reaction = () =>
            Chance.Pick(apples).Fall();
        // A box around it would reach into the button's corner.
        crown.Add(new PolygonCollider());
        crown.Add(new Chirps { _song = Sound("chirp") });
    }

    private static void AddRaccoon(SceneObject root)
    {
        var shadow = root.Add("Shadow", at: (3.1f, -4.75f), new SpriteRenderer { Sprite = Art("shadow") });
        var raccoon = Figure("raccoon", scale: 0.7f);
        raccoon.Name = "Raccoon";
        raccoon.Transform.LocalPosition = (3.1f, Standing);
        var figure = raccoon.Get<Figure>()!;
        var animator = raccoon.Add(new Animator(AnimatorMachine.Reactions("idle", "wave", "surprise", "squash")));
        raccoon.Add(new CircleCollider { Radius = 1.7f, Offset = (0, 1.1f) });
        raccoon.Add(new BoxCollider { Size = (2.4f, 2.6f), Offset = (0, -1.6f) });

        var carried = raccoon.Add(new Carried { _ground = Standing });
        carried._lifted.Add(() => animator.Set("surprise"));
        carried._lifted.Add(() => Sound("pick-up").PlayOnce());
        carried._landed.Add(_ => animator.Set("squash"));
        carried._landed.Add(speed => Sound("put-down").PlayOnce(Calc.Clamp01(speed / 10)));
        raccoon.WithTouchReaction("wave", "giggle");
        raccoon.Add(new Gaze
        {
            _face = figure.Part("face"),
            _pupils = [figure.Part("pupil-left"), figure.Part("pupil-right")],
        });
        shadow.Add(new Shadow { _owner = carried });
        root.Add(raccoon);
    }
}
