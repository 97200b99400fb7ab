namespace Playhouse.Shell;

/// <summary>What rides are put together from.</summary>
internal static class RideParts
{
    private static readonly Color _evening = Color.Parse("#8d97d8");

    /// <summary>Faces stay bright.</summary>
    private static readonly Color _heroesEvening = Color.Parse("#c9d0fa");

    /// <summary>A hero who goes along with the ride.</summary>
    public static SceneObject Hero(string name, float scale)
    {
        var hero = Content.Figure(name, scale);
        hero.Add(new NightModeFrontObjects { colorNight = _heroesEvening });
        return hero;
    }

    /// <summary>A drawing without parts.</summary>
    public static SceneObject Picture(string name) =>
        new(name, new SpriteRenderer { Sprite = Content.Art(name) }, new NightModeColor { colorNight = _evening });

    /// <summary>What is drawn by now takes the colours of the evening; who comes aboard later has colours of their own.</summary>
    public static void DarkenAtNight(this SceneObject drawing)
    {
        foreach (var part in drawing.Transform.Children)
            if (part.SceneObject.GetAllBelow<SpriteRenderer>(Search.All).Count > 0)
                part.SceneObject.Add(new NightModeFrontObjects { colorNight = _evening });
    }

    /// <summary>A part of the ride that does this for as long as the ride runs.</summary>
    public static Animator Runs(this SceneObject part, Clip clip) =>
        part.Add(new Animator(new AnimatorMachine { States = [new(clip.Name, clip)] }) { Enabled = false });
}
