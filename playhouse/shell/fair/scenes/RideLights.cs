using static Stage.Clip;

namespace Playhouse.Shell;

/// <summary>Bulbs of a ride, which are lit at night. While it runs, they blink by turns.</summary>
internal static class RideLights
{
    private static readonly Clip _blinks = new("blinks", 1.2f, Switch("odd", (0, true), (0.6f, false)), Switch("even", (0, false), (0.6f, true)))
    { Loops = true };

    public static Animator AddLights(this SceneObject ride, IEnumerable<Vector2> places)
    {
        var lights = ride.Add("Lights");
        SceneObject[] turns = [lights.Add("even"), lights.Add("odd")];
        foreach (var (i, place) in places.Index())
            turns[i % 2].Add("Bulb", at: place, new SpriteRenderer { Sprite = Content.Art("bulb-lit") });
        lights.Add(new NightModeFrontObjects { colorDay = Color.Clear });
        return lights.Runs(_blinks);
    }

    /// <summary>It goes on with the night, and never blinks.</summary>
    public static SceneObject Light(string name) =>
        new(name, new SpriteRenderer { Sprite = Content.Art(name) }, new NightModeColor { colorDay = Color.Clear });

    public static IEnumerable<Vector2> Ring(int count, float radius, Vector2 middle = default) =>
        Enumerable.Range(0, count).Select(i => middle + radius * Direction(360f * i / count));

    /// <param name="angle">In degrees from the top, to the right.</param>
    public static Vector2 Direction(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle / Calc.ToDegrees);
        return (sin, cos);
    }
}
