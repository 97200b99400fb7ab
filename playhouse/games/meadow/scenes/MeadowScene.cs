namespace Playhouse.Games.Meadow;

/// <summary>A sunny afternoon: everything moves a little, and answers when it is touched.</summary>
internal sealed class MeadowScene : SceneDefinition
{
    private static readonly (string Name, float Speed)[] _clouds =
        [("cloud-a", 0.16f), ("cloud-b", 0.26f), ("cloud-c", 0.12f), ("cloud-d", 0.2f)];

    private static readonly Vector2[] _flowers =
        [(-8.3f, -3.7f), (-6.2f, -3.6f), (-5.2f, -3.2f), (-4, -3.3f), (4.7f, -4), (5.8f, -3.3f), (7.2f, -3.5f), (8.4f, -3.7f)];

    /// <summary>How high the raccoon's middle is when it stands.</summary>
    private const float Standing = -2.6f;

    protected override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        root.Add("Music", new SoundSource { Clip = Sound("menu"), Loops = true, PlayOnEnable = true, Volume = 0.45f });

        var meadow = root.Add(Figure("meadow")).Get<Figure>()!;
        foreach (var (name, speed) in _clouds)
            Touchable(meadow.Part(name), new Tickles { _movement = Movements.Squash, _sound = Sound("pop") })
                .Add(new Drift { _speed = speed });
        Touchable(meadow.Part("sun"), new Tickles { _movement = Movements.Squash, _sound = Sound("sparkle") });
        Touchable(meadow.Part("balloon"), new Tickles { _movement = Movements.Wobble, _sound = Sound("boing") })
            .Add(new Drift { _speed = -0.12f, _sway = 0.25f, _swayTime = 7 });
        Touchable(meadow.Part("sailboat"), new Tickles { _movement = Movements.Swing, _sound = Sound("bell") });
        Touchable(meadow.Part("house"), new Tickles { _movement = Movements.Squash, _sound = Sound("knock") });
        Touchable(meadow.Part("sheep-left"), new Tickles { _pastime = Movements.Hop, _sound = Sound("baa"), _rest = 9 });
        Touchable(meadow.Part("sheep-right"), new Tickles { _pastime = Movements.Nod, _sound = Sound("baa"), _rest = 6 });
        Touchable(meadow.Part("crown"), new Tickles { _movement = Movements.Wobble, _pastime = Movements.Swing, _sound = Sound("apple") })
            .Add(new Chirps { _song = Sound("chirp") });

        AddRaccoon(root);
        // Comes last, to fly in front of the raccoon.
        root.Add(Touchable(meadow.Part("butterfly"), new Butterfly { _flowers = _flowers, _flutter = Sound("flutter") }));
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
        raccoon.Add(new Greets { _greet = () => animator.Set("wave"), _voice = Sound("giggle") });
        raccoon.Add(new Gaze
        {
            _face = figure.Part("face"),
            _pupils = [figure.Part("pupil-left"), figure.Part("pupil-right")],
        });
        shadow.Add(new Shadow { _owner = carried });
        root.Add(raccoon);
    }

    private static SceneObject Touchable(SceneObject thing, Component answer)
    {
        thing.Add(new BoxCollider());
        thing.Add(answer);
        return thing;
    }
}
