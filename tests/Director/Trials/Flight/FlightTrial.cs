using Director.Trials.Flight;
using Playhouse.Gameplay;
using Stage;

namespace Director.Trials;

/// <summary>A plane over hills, houses and clouds at many depths: it flies where a finger leads it.</summary>
internal sealed class FlightTrial : Trial
{
    private const float Ground = -4;
    private const int PlaneLayer = 1;

    private static readonly Color _haze = Color.Parse("#d3ebf7");
    private static readonly Color _grass = Color.Parse("#7cc04c");

    // From back to front; the haze lies before each of them.
    private static readonly (string Drawing, float Depth, float Scale, float Haze)[] _ranges =
        [("mountains", 100, 6, 0.5f), ("hill", 55, 2.5f, 0.4f), ("hill", 28, 1.5f, 0.25f), ("hill", 12, 1, 0)];

    protected internal override void Build(SceneObject root)
    {
        var plane = Plane();
        var limits = root.Add("Limits", at: (0, 27), new BoxCollider { Size = (100_000, 60), Enabled = false });
        AddSky(AddCamera(root, plane, limits.Get<Collider>()!));
        foreach (var range in _ranges)
            AddRange(root, range.Drawing, range.Depth, range.Scale, range.Haze);
        Scatter(root, "house", count: 9, depths: (50, 3), heights: (Ground + 2, Ground + 2));
        Scatter(root, "tree", count: 40, depths: (52, 3), heights: (Ground + 2.1f, Ground + 2.1f));
        Scatter(root, "flower", count: 24, depths: (9, -3), heights: (Ground + 0.3f, Ground + 0.3f), scale: 0.4f);
        Scatter(root, "mushroom", count: 7, depths: (8, -2), heights: (Ground + 0.4f, Ground + 0.4f), scale: 0.5f);
        Scatter(root, "meadow/cloud", count: 40, depths: (70, -4), heights: (3, 22));
        AddBalloons(root, count: 12, apart: 8);
        root.Add(plane);
        AddPorthole(root, plane);
    }

    private static SceneObject Plane()
    {
        var body = Figure("plane", scale: 0.5f);
        var figure = body.Get<Figure>()!;
        figure.Show("blades.fast");
        var pilot = Figure("raccoon", scale: 0.42f);
        pilot.Add(new Animator(AnimatorMachine.Reactions("idle", "wave")));
        pilot.Add(new TouchReaction { _reaction = () => pilot.Get<Animator>()!.Set("wave"), _sound = Sound("right") });
        figure.Put("seat", pilot);

        var plane = new SceneObject("Plane", new LedByFinger { _body = body.Transform }, new BoxCollider { Size = (2.8f, 1.4f) }, body);
        plane.SetLayerBelow(PlaneLayer);
        return plane;
    }

    private static SceneObject AddCamera(SceneObject root, SceneObject plane, Collider limits) =>
        root.Add("Camera",
            new Camera { IsPerspective = true, FieldOfView = 50, Background = _haze },
            new FollowingCamera
            {
                Target = plane.Transform,
                Limits = limits,
                Damping = (1.2f, 1),
                DeadZone = (0.04f, 0.1f),
                SoftZone = (0.6f, 0.5f),
            },
            new FlightView { _plane = plane.Get<LedByFinger>()! });

    /// <summary>It goes along with the camera, as what is far away does.</summary>
    private static void AddSky(SceneObject camera)
    {
        camera.Add("Sky", at: (0, -50, 400), Sheet(_haze, Color.Parse("#4fb0e6"))).Transform.Scale = (2000, 360, 1);
        camera.Add(Figure("far-sun", scale: 22), at: (-150, 105, 390));
    }

    /// <summary>A row of hills without end, and the meadow from there up to the viewer.</summary>
    private static void AddRange(SceneObject root, string drawing, float depth, float scale, float haze)
    {
        var sprite = Art(drawing);
        var width = sprite.Shape.Width * scale;
        var count = (int)(Endless.ViewAt(depth) / width) + 2;
        for (var i = 0; i < count; i++)
        {
            // A little sunk in, so that no light shines through below.
            var hill = root.Add(drawing, at: (i * width, Ground + sprite.Shape.Height * scale / 2 - 0.2f, depth),
                new SpriteRenderer { Sprite = sprite });
            hill.Transform.Scale = (scale, scale, 1);
            hill.Add(new Endless { _length = count * width });
        }
        root.Add("Haze", at: (0, Ground - 1, depth - 0.1f), Sheet(_haze.WithAlpha(haze), _haze.WithAlpha(0)))
            .Transform.Scale = (100_000, depth * 0.4f, 1);

        var meadow = root.Add("Meadow", at: (0, Ground, depth - 0.2f), Sheet(Color.Lerp(_grass, _haze, haze), _grass));
        meadow.Transform.Scale = (100_000, depth + 9, 1);
        meadow.Transform.LocalAngles = (-90, 0, 0);
    }

    /// <summary>Evenly from the far depth to the near one.</summary>
    private static void Scatter(SceneObject root, string drawing, int count, Vector2 depths, Vector2 heights, float scale = 1)
    {
        for (var i = 0; i < count; i++)
        {
            var depth = Calc.Lerp(depths.X, depths.Y, i / (count - 1f));
            var length = Endless.ViewAt(depth) + 10;
            var thing = root.Add(Figure(drawing, scale), at: (i * 0.618f % 1 * length, Chance.Range(heights.X, heights.Y), depth));
            thing.Add(new TouchReaction { _sound = Sound("boing") });
            thing.Add(new Endless { _length = length });
        }
    }

    private static void AddBalloons(SceneObject root, int count, float apart)
    {
        for (var i = 0; i < count; i++)
        {
            var balloon = root.Add(Figure("balloon", scale: 0.5f), at: (i * apart, Chance.Range(0, 12f)));
            balloon.Add(new BoxCollider { IsTrigger = true });
            balloon.Add(new Balloon { _pop = Sound("pop") });
            balloon.Add(new Endless { _length = count * apart });
        }
    }

    /// <summary>The pilot from near by, in a corner of the picture.</summary>
    private static void AddPorthole(SceneObject root, SceneObject plane)
    {
        plane.Add("Close camera", at: (-0.1f, 1, -5), new Camera
        {
            Size = 0.9f,
            Depth = 1,
            Layers = 1 << PlaneLayer,
            Background = Color.Parse("#8fd3f4"),
            Area = new Rect(1586, 754, 286, 284),
        });
        root.Add("Frame", new Canvas())
            .Add("Porthole", LayoutRect.At(Alignment.TopRight, (-8, -8)), new Image { Sprite = Art("porthole"), TakesPointers = false });
    }

    /// <summary>One unit wide and high, standing on its lower edge.</summary>
    private static SpriteRenderer Sheet(Color bottom, Color top)
    {
        var sheet = new SpriteRenderer
        {
            Sprite = new Sprite(new Texture(1, 1, [255, 255, 255, 255])) { PixelsPerUnit = 1, Pivot = (0.5f, 0) },
            Material = new Material(Shaders.Gradient),
        };
        sheet.Material.SetColor("_Color", bottom);
        sheet.Material.SetColor("_Color2", top);
        return sheet;
    }
}
