using Playhouse.Gameplay;
using Stage;

namespace Director.Trials;

/// <summary>A raccoon lives behind a round window, and can be taken out of it.</summary>
internal sealed class MaskTrial : Trial
{
    private static readonly (string Name, Vector2 At, float Size)[] _garden =
    [
        ("flower", (2, -2.2f), 0.4f), ("flower", (8.6f, -1.8f), 0.4f), ("flower", (-7.4f, -3.1f), 0.6f), ("flower", (-6.6f, -3.4f), 0.5f),
        ("mushroom", (-0.1f, -3.2f), 0.5f), ("flower", (0.7f, -3.4f), 0.55f), ("mushroom", (9, -3.4f), 0.6f),
    ];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Background = Color.Parse("#b5e3f8") });
        root.Add(Figure("meadow/cloud"), at: (5.5f, 3.8f)).Add(new TouchReaction { _sound = Sound("pop") });
        root.Add("Far hills", Hills(height: -0.6f, swing: 1.1f, waves: 1.4f, bottom: "#a9d9a0", top: "#c8e8c0"));
        root.Add(Figure("tree", scale: 0.7f), at: (1.3f, -0.6f)).Add(new TouchReaction { _sound = Sound("rustle") });
        root.Add("Near hills", Hills(height: -1.9f, swing: 0.5f, waves: 2.3f, bottom: "#5fa83c", top: "#a4da70"));
        AddPond(root.Add("Pond", at: (5.2f, -2.9f)));
        AddHouse(root.Add("House", at: (-3.6f, -3.3f)));
        foreach (var (name, at, size) in _garden)
            root.Add(name, at, new SpriteRenderer { Sprite = Art(name) }, new TouchReaction { _sound = Sound("meadow/flower") })
                .Transform.Scale = (size, size, 1);
        root.Add("Fence", at: (0, -5.6f), new SpriteRenderer { Sprite = Art("fence"), Mode = SpriteMode.Tiled, Size = (19.2f, 2) });
    }

    private static void AddPond(SceneObject pond)
    {
        pond.Add("Shore", Area([Round(3.1f, 0.95f)], bottom: "#e6cf94", top: "#7fbf55"));
        pond.Add("Water", Area([Round(2.9f, 0.8f), Round(1, 0.28f)], bottom: "#8fd9f2", top: "#3f9fd0"));
        foreach (var (x, y, length) in new[] { (-2, 0.1f, 0.7f), (-1.3f, -0.4f, 0.9f), (1.2f, 0.35f, 0.6f), (1.5f, -0.25f, 0.8f) })
            pond.Add("Ripple", at: (x, y),
                new LineRenderer { Points = [(0, 0), (length, 0)], Width = 0.06f, Color = Color.White.WithAlpha(0.6f) });
        pond.Add("Flag", at: (0, -0.05f), new Flag());
        pond.Add(new TouchReaction { _sound = Sound("drop") });
    }

    private static void AddHouse(SceneObject house)
    {
        house.Add("Shadow", at: (0.2f, 0), new SpriteRenderer { Sprite = Art("meadow/shadow") }).Transform.Scale = (4.2f, 2.4f, 1);
        house.Add("Wall", Area([[(-2.9f, 0), (2.9f, 0), (2.9f, 5.2f), (-2.9f, 5.2f)]], bottom: "#fff6e3", top: "#e8cfa4"));
        house.Add("Corners", new LineRenderer
        {
            Points = [(-2.9f, 5.2f), (-2.9f, 0), (2.9f, 0), (2.9f, 5.2f)],
            Width = 0.12f,
            Color = Color.Parse("#c99a63"),
        });
        house.Add("Step", new LineRenderer { Points = [(-2.9f, 0.05f), (2.9f, 0.05f)], Width = 0.45f, Color = Color.Parse("#a8b5cb") });
        AddWindow(house.Add("Window", at: (0, 2.6f), new SortingGroup()));
        AddRoof(house.Add("Roof", at: (0, 4.8f), new SortingGroup(), new TouchReaction { _sound = Sound("knock") }));
        var bird = house.Add(Figure("meadow/bird", scale: 0.4f), at: (1.5f, 7.92f));
        var animator = bird.Add(new Animator(AnimatorMachine.Reactions("idle", "happy")));
        bird.Add(new TouchReaction { _reaction = () => animator.Set("happy"), _sound = Sound("chirp") });
    }

    private static void AddWindow(SceneObject window)
    {
        window.Add("Dark", new PolygonRenderer { Points = Round(2.1f, 2.1f), Color = Color.Parse("#3b3f74") });
        window.Add("Opening", new PolygonRenderer { Points = Round(2.1f, 2.1f), Masking = Masking.Mask });

        var raccoon = Figure("raccoon", scale: 0.8f);
        raccoon.Name = "Raccoon";
        raccoon.Transform.LocalPosition = (0, -1.5f);
        raccoon.SetMaskingBelow(Masking.Inside);
        raccoon.Add(new Animator(AnimatorMachine.Reactions("idle", "wave", "surprise")));
        raccoon.Add(new CircleCollider { Radius = 1.9f, Offset = (0, 1.1f) });
        raccoon.Add(new WindowDweller());
        window.Add(raccoon);
        window.Add("Frame", new SpriteRenderer { Sprite = Art("window-round"), Order = 1 });
    }

    /// <summary>Rows of shingles, wider than the roof, which cuts them off.</summary>
    private static void AddRoof(SceneObject roof)
    {
        roof.Add("Shape",
            new PolygonRenderer { Points = [(-4.2f, -0.8f), (4.2f, -0.8f), (2.4f, 2.6f), (-2.4f, 2.6f)], Masking = Masking.Mask });
        for (var row = 0; row < 6; row++)
        {
            var shingles = Area([Shingles(row % 2 * 0.35f)], bottom: "#d94a45", top: "#f7776c");
            shingles.Masking = Masking.Inside;
            roof.Add("Row", at: (0, row * 0.45f), shingles);
        }
        roof.Add("Edge", new LineRenderer
        {
            Points = [(-3.8f, -0.05f), (-2.4f, 2.6f), (2.4f, 2.6f), (3.8f, -0.05f)],
            Width = 0.24f,
            Color = Color.Parse("#c9433f"),
        });
    }

    private static Vector2[] Shingles(float shift)
    {
        var edge = Enumerable.Range(0, 131).Select(i => i * 0.07f).Select(x => new Vector2(x - 4.55f, EdgeAt(x)));
        return [(4.5f, 0.5f), (-4.5f, 0.5f), .. edge];

        float EdgeAt(float x) => -0.3f * MathF.Sqrt(MathF.Abs(MathF.Sin((x + shift) * MathF.PI / 0.7f)));
    }

    private static PolygonRenderer Hills(float height, float swing, float waves, string bottom, string top)
    {
        var ridge = Enumerable.Range(0, 81)
            .Select(i => new Vector2(i * 0.25f - 10, height + swing * MathF.Sin(i * waves / 10) * MathF.Cos(i * 0.07f)));
        return Area([[(10, -5.5f), (-10, -5.5f), .. ridge]], bottom, top);
    }

    private static PolygonRenderer Area(Vector2[][] paths, string bottom, string top)
    {
        var area = new PolygonRenderer { Paths = paths, Material = new Material(Shaders.Gradient) };
        area.Material!.SetColor("_Color", Color.Parse(bottom));
        area.Material.SetColor("_Color2", Color.Parse(top));
        return area;
    }

    private static Vector2[] Round(float width, float height)
    {
        var angles = Enumerable.Range(0, 48).Select(i => i * MathF.Tau / 48);
        return [.. angles.Select(angle => new Vector2(MathF.Cos(angle) * width, MathF.Sin(angle) * height))];
    }
}
