using Director.Trials.Hillside;
using Playhouse.Core;
using Playhouse.Gameplay;
using Stage;

namespace Director.Trials;

/// <summary>
/// A sunny hillside that a finger draws along: near things go farther than far ones, flowers and lanterns bend on the way,
/// the cat has another idea at each tap, two ducks seesaw, and a button brings rain.
/// </summary>
internal sealed class SceneryTrial : Trial
{
    private static readonly (string Name, float X, float Y, float Size)[] _plants =
    [
        ("sunflower", -14.2f, -2.2f, 0.75f), ("tulip", -12.9f, -2.5f, 0.7f), ("bluebell", -11.6f, -2.1f, 0.7f),
        ("tulip", -10.4f, -2.7f, 0.65f),
        ("sunflower", -8.8f, -2.3f, 0.72f), ("bluebell", -7.7f, -2.9f, 0.6f),
        ("tulip", -1.5f, -2.4f, 0.62f), ("lantern", -0.7f, -1.9f, 0.68f),
        ("bluebell", 4.6f, -2.2f, 0.68f), ("sunflower", 6, -2.5f, 0.78f), ("tulip", 7.2f, -2.9f, 0.7f), ("tulip", 8.4f, -2.3f, 0.6f),
        ("lantern", 10.4f, -2, 0.68f), ("sunflower", 12.6f, -2.2f, 0.7f), ("bluebell", 13.8f, -2.8f, 0.75f), ("tulip", 14.9f, -2.3f, 0.7f),
    ];

    private static readonly (float X, float Size)[] _trees = [(-9.5f, 0.5f), (-3.4f, 0.42f), (3.2f, 0.48f), (8.8f, 0.55f)];

    private static readonly Vector2[] _mushrooms =
        [(-12.2f, -3.5f), (-8.2f, -3.6f), (-1.7f, -3.6f), (5.3f, -3.5f), (9.6f, -3.5f), (13, -3.6f)];

    private static readonly AnimatorMachine _cat = new()
    {
        Parameters = [Parameter.Trigger("Jump"), Parameter.Trigger("Wave"), Parameter.Trigger("Dance"), Parameter.Bool("IsTired")],
        States =
        [
            new("idle") { Transitions = [new("yawn", "IsTired") { ExitTime = 0.5f }] },
            new("jump") { Transitions = [new("idle")] },
            new("wave") { Transitions = [new("idle")] },
            new("dance")
            {
                Transitions = [new("idle") { ExitTime = 2 }],
                Behaviours = [new AnimatorSetBool { parameter = "IsTired", value = true }],
            },
            new("yawn")
            {
                Transitions = [new("idle")],
                Behaviours = [new AnimatorSetBool { parameter = "IsTired" }, new AnimatorResetTrigger { parameter = "Dance" }],
            },
        ],
        FromAny = [new("jump", "Jump"), new("wave", "Wave"), new("dance", "Dance")],
    };

    protected internal override void Build(SceneObject root)
    {
        // Higher than usual, to have room for the clouds.
        var camera = root.Add("Camera", at: (0, 1), new Camera()).Get<Camera>()!;
        var hillside = root.Add("Hillside");
        // Where a finger meets nothing else, it holds the land.
        hillside.Add("Air", at: (0, 1), new BoxCollider { Size = (19.2f, 10.8f), IsTrigger = true },
            new TouchReaction { _sound = Sound("pop-small") });
        var weather = AddSky(hillside);

        var hills = hillside.Add("Far hills", Strip("hills-far", y: 1.05f, width: 24));
        var woods = hillside.Add("Hills", Strip("hills", y: -0.5f, width: 28));
        foreach (var (x, size) in _trees)
            woods.Add(Figure("tree", size), at: (x, 0.7f)).Add(new TouchReaction { _sound = Sound("rustle") });
        var fence = hillside.Add("Fence", Strip("meadow-strip", y: -1.6f, width: 32));
        fence.Add(Strip("fence", y: -1.5f, width: 48)).Transform.Scale = (0.62f, 0.62f, 1);

        var scroller = new ContentScroller
        {
            contentDatas =
            [
                new() { _content = hills.Transform, _lerpCoefficient = 0.12f },
                new() { _content = woods.Transform, _lerpCoefficient = 0.25f },
                new() { _content = fence.Transform, _lerpCoefficient = 0.42f },
            ],
        };
        var land = hillside.Add("Land", scroller, Strip("ground", y: -3, width: 34));
        hillside.Add(new SlidingLand { _land = land.Transform })._moved.Add(scroller.Move);

        foreach (var (name, x, y, size) in _plants)
            land.Add(Scenery.Bending(name, size), at: (x, y))
                .Add(new TouchReaction { _sound = Sound(name == "lantern" ? "bell" : "meadow/flower") });
        AddSeesaw(land);
        AddCat(land);
        foreach (var place in _mushrooms)
            land.Add("Mushroom", at: place, new SpriteRenderer { Sprite = Art("mushroom") }, new TouchReaction { _sound = Sound("boing") })
                .Transform.Scale = (0.6f, 0.6f, 1);

        AddButton(root, weather);
        root.Add(Sparkle.Make(camera));
    }

    private static Weather AddSky(SceneObject hillside)
    {
        hillside.Add("Sky",
            SkyGradient.Make(6.4f, -1,
                new Gradient((0, Color.Parse("#7cc8f0")), (0.6f, Color.Parse("#b9e4f8")), (1, Color.Parse("#e6f6fd")))));
        var rainbow = new SpriteRenderer { Sprite = Art("rainbow"), Color = Color.White.WithAlpha(0) };
        hillside.Add("Rainbow", at: (1.5f, 1.9f), rainbow);

        var sun = hillside.Add(Figure("sun", 0.85f), at: (-6.9f, 4.4f));
        sun.Get<Figure>()!.Part("rays").Transform.TurnBy(360, 60).Ease(Ease.Linear).Endless();
        sun.Add(new TouchReaction { _sound = Sound("sparkle") });

        var rain = Rain();
        var dark = new FadeInOnEnable { _particles = [rain] };
        var cloud = hillside.Add("Dark cloud", at: (0, 5.2f),
            new SpriteRenderer { Sprite = Art("dark-cloud"), Color = Color.White.WithAlpha(0) }, dark);
        cloud.Add("Rain", at: (0.5f, 1.4f), rain);

        hillside.Add(Yard.Cloud("a", 0.28f), at: (6, 5.5f)).Add(new CloudsMovement { speed = 0.008f });
        hillside.Add(Scenery.Drifting(Yard.Cloud("a", 0.7f, at: (-2.4f, 3.6f)), Yard.Cloud("b", 0.5f, at: (3, 4.4f)),
            Yard.Cloud("c", 0.62f, at: (7.5f, 3.1f))));
        return cloud.Add(new Weather { _cloud = dark, _rain = rain, _sun = sun.Get<Figure>()!, _rainbow = rainbow });
    }

    private static ParticleEmitter Rain() => new()
    {
        Sprites = [Art("raindrop")],
        Shape = new BoxShape { Size = (21, 0.1f) },
        PlayOnEnable = false,
        MaxCount = 300,
        Rate = 130,
        Life = 1.3f,
        Size = (0.4f, 0.8f),
        Turn = -7,
        Velocity = (-1.1f, -9),
    };

    private static void AddSeesaw(SceneObject land)
    {
        var plank = land.Add(Figure("seesaw"), at: (-4.4f, -2.8f)).Get<Figure>()!.Part("plank");
        plank.Add(new BoxCollider());
        plank.Add(new Body { Frozen = BodyAxes.X | BodyAxes.Y, Inertia = 0.2f, AngularDrag = 1 });
        plank.Add(new FixRotation());
        plank.Add(new Seesaws { _sound = Sound("boing") });
        plank.Transform.Angle = 24;
        foreach (var side in (int[])[-1, 1])
        {
            var duck = plank.Add(Figure("duck", 0.62f), at: (side * 1.7f, 0.1f));
            duck.Transform.Scale = (-side, 1, 1);
            duck.Add(new BoxCollider { IsTrigger = true });
        }
    }

    private static void AddCat(SceneObject land)
    {
        land.Add("Shadow", at: (1.9f, -3.35f), new SpriteRenderer { Sprite = Art("meadow/shadow") }).Transform.Scale = (0.7f, 0.8f, 1);
        var cat = land.Add(Figure("cat", 0.46f), at: (1.9f, -1.8f));
        cat.Add(new Animator(_cat));
        cat.Add(new BoxCollider { Size = (4, 6.6f), IsTrigger = true });
        cat.Add(new InteractiveObject { _states = ["Jump", "Wave", "Dance"] });
        cat.Add(new TouchReaction { _sound = Sound("meadow/giggle") });
    }

    private static void AddButton(SceneObject root, Weather weather)
    {
        var picture = new Image { Sprite = Art("button-rain") };
        root.Add("Hud", new Canvas()).Add("Rain button", LayoutRect.At(Alignment.TopRight, (-40, -40)), picture,
            new Button { Clicked = new SceneEvent(weather.Change) },
            new ButtonPressTint { _images = [picture], _toColor = Color.Parse("#ffc2e6"), _duration = 0.15f });
    }

    /// <summary>Land, or a fence, that goes on as far as it is wanted.</summary>
    private static SceneObject Strip(string name, float y, float width)
    {
        var picture = Art(name);
        return new SceneObject(name, new SpriteRenderer { Sprite = picture, Mode = SpriteMode.Tiled, Size = (width, picture.Shape.Height) })
        {
            Transform = { LocalPosition = (0, y) },
        };
    }
}
