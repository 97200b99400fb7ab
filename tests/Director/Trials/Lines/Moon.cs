using Stage;

namespace Director.Trials;

/// <summary>A pale full moon, painted with round dots.</summary>
internal static class Moon
{
    /// <summary>Its halo, itself and its spots.</summary>
    private static readonly (Vector2 At, float Width, string Color)[] _dots =
    [
        ((0, 0), 2.9f, "#fff6e318"), ((0, 0), 2.2f, "#fff6e330"), ((0, 0), 1.6f, "#fff6e3"),
        ((-0.3f, 0.25f), 0.4f, "#ead9b8"), ((0.35f, 0), 0.26f, "#ead9b8"), ((-0.1f, -0.42f), 0.2f, "#ead9b8"),
    ];

    public static SceneObject Make()
    {
        var moon = new SceneObject("Moon");
        foreach (var (at, width, color) in _dots)
            moon.Add("Dot", at, new LineRenderer { Points = [Vector3.Zero], Width = width, Color = Color.Parse(color) });
        return moon;
    }
}
