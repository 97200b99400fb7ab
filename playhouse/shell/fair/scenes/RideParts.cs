using static Stage.Clip;

namespace Playhouse.Shell;

/// <summary>What rides are put together from.</summary>
internal static class RideParts
{
    private static readonly Color _evening = Color.Parse("#8d97d8");

    /// <summary>The color of faces at night, in the warm light of the lamps.</summary>
    private static readonly Color _lit = Color.Parse("#fbe3c6");

    private static readonly Clip _blinking = new("blinking", 1.2f,
        Switch("lit-odd", (0, true), (0.6f, false)),
        Switch("lit-even", (0, false), (0.6f, true)))
    { Loops = true };

    /// <summary>What a passenger with arms, wings or feelers does.</summary>
    public static Clip Enjoys { get; } = new("enjoys", 5,
        Turn("head", (0, 0), (0.6f, 6), (1.4f, -6), (2.2f, 6), (3, 0), (3.6f, -4), (4.4f, -4), (5, 0)),
        Turn("feeler*", ToAndFro(5, 6, 0, 10)),
        Turn("arm-right", (0, 0), (0.4f, 130), (0.7f, 100), (1, 135), (1.3f, 100), (1.6f, 130), (2.1f, 0)),
        Turn("arm-left", (2.8f, 0), (3.2f, -120), (4.2f, -130), (4.8f, 0)),
        Turn("wing-right", (0, 0), (0.4f, 60), (0.7f, 30), (1, 60), (1.3f, 30), (1.6f, 60), (2.1f, 0)),
        Turn("wing-left", (2.8f, 0), (3.2f, -50), (4.2f, -60), (4.8f, 0)),
        Show("mouth", (0.3f, "open"), (4.6f, null)),
        Show("lids", (0.6f, "happy"), (1.9f, null), (2.5f, "closed"), (2.63f, null), (3.3f, "happy"), (4.2f, null)))
    { Loops = true };

    /// <summary>A hero who goes along with the ride.</summary>
    public static SceneObject Hero(string name, float scale)
    {
        var hero = Content.Figure(name, scale);
        hero.LightAtNight();
        return hero;
    }

    /// <summary>Gives all of it the color of faces at night.</summary>
    public static void LightAtNight(this SceneObject thing) => thing.Add(new NightModeFrontObjects { colorNight = _lit });

    /// <summary>A drawing without parts.</summary>
    public static SceneObject Picture(string name, bool isLit = false) =>
        new(name, new SpriteRenderer { Sprite = Content.Art(name) }, new NightModeColor { colorNight = isLit ? _lit : _evening });

    /// <summary>What is drawn by now takes the colors of the evening; who comes aboard later has colors of their own.</summary>
    /// <param name="lit">Parts of the drawing that stay brighter.</param>
    public static void DarkenAtNight(this SceneObject drawing, params ReadOnlySpan<string> lit) => drawing.DarkenAtNight(_evening, lit);

    /// <inheritdoc cref="DarkenAtNight(SceneObject, ReadOnlySpan{string})"/>
    public static void DarkenAtNight(this SceneObject drawing, Color evening, params ReadOnlySpan<string> lit)
    {
        foreach (var part in drawing.Transform.Children)
            if (part.SceneObject.GetAllBelow<SpriteRenderer>(Search.All).Count > 0)
                part.SceneObject.Add(new NightModeFrontObjects { colorNight = lit.Contains(part.SceneObject.Name) ? _lit : evening });
    }

    /// <summary>
    /// Adds lights that shine at night, and blink while the ride runs. The drawing has its bulbs in the groups "lit-odd" and "lit-even".
    /// </summary>
    public static Animator AddLights(this SceneObject ride, string drawing) => ride.AddLights(Content.Figure(drawing));

    /// <inheritdoc cref="AddLights(SceneObject, string)"/>
    public static Animator AddLights(this SceneObject ride, SceneObject lights)
    {
        ride.Add(lights);
        lights.Add(new NightModeFrontObjects { colorDay = Color.Clear });
        return lights.Runs(_blinking);
    }

    /// <summary>Makes a part of the ride play a clip for as long as the ride runs.</summary>
    public static Animator Runs(this SceneObject part, Clip clip) =>
        part.Add(new Animator(new AnimatorMachine { States = [new(clip.Name, clip)] }) { Enabled = false });
}
