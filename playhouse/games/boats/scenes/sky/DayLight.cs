namespace Playhouse.Games.Boats;

/// <summary>The light of the sky, in which all scenery of the sea is seen.</summary>
internal static class DayLight
{
    /// <summary>The picture in a tint. The darker that is, the less is left of the picture's own colors, as in moonlight.</summary>
    public static readonly Shader Twilight = new("Twilight", """
        float brightness(vec4 color) { return dot(color.rgb, vec3(0.3, 0.59, 0.11)); }

        vec4 shade()
        {
            vec4 color = picture();
            vec4 light = premultiplied(_Color) * tint;
            vec4 grey = vec4(vec3(brightness(color)), color.a);
            // Bright light leaves all of them, and half of it less than half.
            float left = clamp(1.6 * brightness(light) / max(light.a, 0.001) - 0.4, 0.0, 1.0);
            return mix(grey, color, left) * light;
        }
        """,
        ShaderProperty.MainTexture, ShaderProperty.MainColor);

    private const string NightLights = "lights";

    /// <summary>Parts that shine at any time.</summary>
    private static readonly string[] _shining = ["light", "glow", "halo", "sparkles", "rainbow"];

    private static readonly PerRun<Material> _scenery = new(static () => new Material(Twilight));
    private static readonly PerRun<Material> _islands = new(static () => new Material(Twilight));
    private static readonly PerRun<Material> _lamps = new(static () => new Material(Shaders.Sprite));

    /// <summary>What has it takes on the color of the sky's light.</summary>
    public static Material Scenery => _scenery.Value;

    /// <summary>What has it is seen in paler light, and at night keeps more of its own colors.</summary>
    public static Material Islands => _islands.Value;

    /// <summary>What has it is seen at night alone.</summary>
    public static Material Lamps => _lamps.Value;

    /// <summary>Gives all pictures of some scenery the colors of each time of the day. Its part "lights" burns at night.</summary>
    public static SceneObject LitBySky(this SceneObject scenery)
    {
        Light(scenery, Scenery);
        return scenery;
    }

    /// <summary>Does the same for what a child plays on or with.</summary>
    public static SceneObject LitAsIsland(this SceneObject picture)
    {
        Light(picture, Islands);
        return picture;
    }

    /// <summary>Keeps the colors of who lives in some scenery, or of what a child plays with there, at any time of the day.</summary>
    public static SceneObject InOwnColors(this SceneObject living)
    {
        Light(living, null);
        return living;
    }

    private static void Light(SceneObject part, Material? material)
    {
        if (_shining.Contains(part.Name))
            return;
        if (part.Name == NightLights)
        {
            material = Lamps;
            part.Active = true;
        }
        part.Get<SpriteRenderer>()?.Material = material;
        foreach (var child in part.Transform.Children)
            Light(child.SceneObject, material);
    }
}
