namespace Playhouse.Shell;

/// <summary>What rides are put together from.</summary>
internal static class RideParts
{
    private static readonly Color _evening = Color.Parse("#8d97d8");

    /// <summary>Near the lights. Faces stay as bright.</summary>
    private static readonly Color _lit = Color.Parse("#ccd2f8");

    private static readonly Clip _blinking = new("blinking", 1.2f,
        Clip.Switch("lit-odd", (0, true), (0.6f, false)),
        Clip.Switch("lit-even", (0, false), (0.6f, true)))
    { Loops = true };

    /// <summary>A hero who goes along with the ride.</summary>
    public static SceneObject Hero(string name, float scale)
    {
        var hero = Content.Figure(name, scale);
        hero.Add(new NightModeFrontObjects { colorNight = _lit });
        return hero;
    }

    /// <summary>A drawing without parts.</summary>
    public static SceneObject Picture(string name) =>
        new(name, new SpriteRenderer { Sprite = Content.Art(name) }, new NightModeColor { colorNight = _evening });

    /// <summary>What is drawn by now takes the colours of the evening; who comes aboard later has colours of their own.</summary>
    /// <param name="lit">Parts of the drawing that stay brighter.</param>
    public static void DarkenAtNight(this SceneObject drawing, params string[] lit)
    {
        foreach (var part in drawing.Transform.Children)
            if (part.SceneObject.GetAllBelow<SpriteRenderer>(Search.All).Count > 0)
                part.SceneObject.Add(new NightModeFrontObjects { colorNight = lit.Contains(part.SceneObject.Name) ? _lit : _evening });
    }

    /// <summary>Is lit at night, and blinks while the ride runs. The drawing has its bulbs in the groups "lit-odd" and "lit-even".</summary>
    public static Animator AddLights(this SceneObject ride, string drawing)
    {
        var lights = ride.Add(Content.Figure(drawing));
        lights.Add(new NightModeFrontObjects { colorDay = Color.Clear });
        return lights.Runs(_blinking);
    }

    /// <summary>A part of the ride that does this for as long as the ride runs.</summary>
    public static Animator Runs(this SceneObject part, Clip clip) =>
        part.Add(new Animator(new AnimatorMachine { States = [new(clip.Name, clip)] }) { Enabled = false });
}
