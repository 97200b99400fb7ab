namespace Playhouse.Shell;

/// <summary>Lights of rides that no drawing of their own holds.</summary>
internal static class RideLights
{
    /// <summary>Makes a bulb at each place, for <see cref="RideParts.AddLights(SceneObject, SceneObject)"/>.</summary>
    public static SceneObject Bulbs(IEnumerable<Vector2> places)
    {
        var lights = new SceneObject("Lights");
        SceneObject[] turns = [lights.Add("lit-even"), lights.Add("lit-odd")];
        foreach (var (i, place) in places.Index())
            turns[i % 2].Add("Bulb", at: place, new SpriteRenderer { Sprite = Content.Art("bulb-lit") });
        return lights;
    }

    /// <summary>Makes a light that goes on with the night, and never blinks.</summary>
    public static SceneObject Light(string drawing) =>
        new(drawing, new SpriteRenderer { Sprite = Content.Art(drawing) }, new NightModeColor { colorDay = Color.Clear });

    public static IEnumerable<Vector2> Ring(int count, float radius, Vector2 middle = default) =>
        Enumerable.Range(0, count).Select(i => middle + radius * Direction(360f * i / count));

    /// <param name="angle">In degrees from the top, to the right.</param>
    public static Vector2 Direction(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle / Calc.ToDegrees);
        return (sin, cos);
    }
}
