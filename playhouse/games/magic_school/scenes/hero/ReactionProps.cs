namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Adds to the raccoon what is seen and heard only in an answer, hidden until a clip switches it on. Places are those of its drawing,
/// in its pixels.
/// </summary>
internal static class ReactionProps
{
    /// <param name="carrier">The part with which it moves, or the whole raccoon.</param>
    public static SceneObject AddProp(this Figure raccoon, SceneObject carrier, string name, Vector2 at, params Component[] components)
    {
        var prop = new SceneObject(name, components) { Active = false };
        carrier.Add(prop, at: carrier.Transform.ToLocal(raccoon.Transform.ToWorld(((at.X - 280) / 100, (350 - at.Y) / 100))));
        return prop;
    }

    /// <param name="part">The part with which it moves; "" for the whole raccoon.</param>
    public static SceneObject AddProp(this Figure raccoon, string part, string name, Vector2 at) =>
        raccoon.AddProp(part == "" ? raccoon.SceneObject : raccoon.Part(part), name, at);

    /// <inheritdoc cref="AddProp(Figure, string, string, Vector2)"/>
    public static SceneObject AddProp(
        this Figure raccoon, string part, string name, Vector2 at, string drawing, float scale = 1, int order = 0)
    {
        var prop = raccoon.AddProp(part, name, at);
        prop.Add(Picture(drawing, order));
        prop.Transform.Scale = (scale, scale, 1);
        return prop;
    }

    /// <summary>Lays what is on the forehead under the hat, the glasses or the mask that the raccoon wears.</summary>
    public static SceneObject UnderClothes(this SceneObject prop, Figure raccoon)
    {
        prop.Transform.Index = raccoon.Part("glasses").Transform.Index;
        return prop;
    }

    public static SpriteRenderer Picture(string drawing, int order = 0) =>
        new() { Sprite = Content.Art($"magic_school/{drawing}"), Order = order };

    /// <summary>Is heard whenever it appears.</summary>
    public static void AddSound(this SceneObject prop, string sound) =>
        prop.Add(new SoundSource { Clip = Content.Sound(sound), PlayOnEnable = true });

    /// <summary>For particles of which each has another of these colors.</summary>
    public static RandomColor Mix(params ReadOnlySpan<string> colors)
    {
        var stops = new ColorKey[colors.Length];
        for (var i = 0; i < stops.Length; i++)
            stops[i] = new(i / MathF.Max(1, stops.Length - 1), Color.Parse(colors[i]));
        return new Gradient(stops);
    }
}
