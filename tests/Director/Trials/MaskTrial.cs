using Stage;

namespace Director.Trials;

/// <summary>A raccoon lives behind a round window, and can be taken out of it.</summary>
internal sealed class MaskTrial : SceneDefinition
{
    private static readonly Vector2 _window = (-3.6f, -0.3f);

    protected internal override string Pack => "meadow";

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Background = Color.Parse("#b5e3f8") });
        root.Add(Figure("cloud"), at: (5.5f, 3.8f));
        root.Add("Far hills", Hills(height: -0.6f, swing: 1.1f, waves: 1.4f, bottom: "#a9d9a0", top: "#c8e8c0"));
        root.Add("Near hills", Hills(height: -2.2f, swing: 0.5f, waves: 2.3f, bottom: "#5fa83c", top: "#a4da70"));
        root.Add("Pond", at: (5.2f, -3), new PolygonRenderer { Paths = [Round(2.9f, 0.8f), Round(1, 0.3f)], Color = Color.Parse("#3fa7d6") });
        root.Add("Flag", at: (5.2f, -3), new Flag());

        root.Add("Hut", at: _window, new SpriteRenderer { Sprite = Art("panel"), Mode = SpriteMode.Sliced, Size = (6.4f, 6.2f) });
        root.Add("Eaves", at: _window + (0, 2.7f), Roof("#c9433f"));
        root.Add("Roof", at: _window + (0, 2.9f), Roof("#f2645a"));
        AddWindow(root);
        root.Add("Fence", at: (0, -5.3f), new SpriteRenderer { Sprite = Art("fence"), Mode = SpriteMode.Tiled, Size = (19.2f, 2) });
    }

    private void AddWindow(SceneObject root)
    {
        var window = root.Add("Window", at: _window, new SortingGroup());
        window.Add("Dark", new PolygonRenderer { Points = Round(2.1f, 2.1f), Color = Color.Parse("#3b3f74") });
        window.Add("Opening", new PolygonRenderer { Points = Round(2.1f, 2.1f), Masking = Masking.Mask });

        var raccoon = Figure("raccoon", scale: 0.8f);
        raccoon.Name = "Raccoon";
        raccoon.Transform.LocalPosition = (0, -1.5f);
        raccoon.SetMaskingBelow(Masking.Inside);
        raccoon.Add(new Animator(AnimatorMachine.Reactions("idle", "wave", "surprise")));
        raccoon.Add(new CircleCollider { Radius = 1.9f, Offset = (0, 1.1f) });
        raccoon.Add(new LivesInside());
        window.Add(raccoon);
        window.Add("Frame", new SpriteRenderer { Sprite = Art("window-round"), Order = 1 });
    }

    /// <summary>Seven round shingles below a straight ridge.</summary>
    private static PolygonRenderer Roof(string color)
    {
        var shingles = Enumerable.Range(0, 71).Select(i => new Vector2(i * 0.11f - 3.85f, -0.45f * MathF.Abs(MathF.Sin(i * MathF.PI / 10))));
        return new PolygonRenderer { Points = [.. shingles, (3, 1.5f), (2.8f, 1.65f), (-2.8f, 1.65f), (-3, 1.5f)], Color = Color.Parse(color) };
    }

    private static PolygonRenderer Hills(float height, float swing, float waves, string bottom, string top)
    {
        var ridge = Enumerable.Range(0, 81).Select(i => new Vector2(i * 0.25f - 10, height + swing * MathF.Sin(i * waves / 10) * MathF.Cos(i * 0.07f)));
        var hills = new PolygonRenderer { Points = [(10, -5.5f), (-10, -5.5f), .. ridge], Material = Material.From("Gradient") };
        hills.Material!.SetColor("_Color", Color.Parse(bottom));
        hills.Material.SetColor("_Color2", Color.Parse(top));
        return hills;
    }

    private static Vector2[] Round(float width, float height) =>
        [.. Enumerable.Range(0, 48).Select(i => new Vector2(MathF.Cos(i * MathF.Tau / 48) * width, MathF.Sin(i * MathF.Tau / 48) * height))];
}
