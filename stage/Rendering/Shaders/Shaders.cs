namespace Stage;

/// <summary>All shaders by name, and the values that they share.</summary>
public static class Shaders
{
    /// <summary>The picture in a tint.</summary>
    public static readonly Shader Sprite = new(
        "Sprite",
        "vec4 shade() { return picture() * premultiplied(_Color) * tint; }",
        ShaderProperty.MainTexture, ShaderProperty.MainColor);

    /// <summary>The tint alone, where there is no picture: to look up a white one takes as long as any other.</summary>
    internal static readonly Shader Fill = new("Fill", "vec4 shade() { return tint; }");

    /// <summary>The picture in a tint that changes from "_Color" at the bottom to "_Color2" at the top.</summary>
    public static readonly Shader Gradient = new(
        "Gradient",
        """
        vec4 shade()
        {
            vec4 color = mix(_Color, _Color2, share.y);
            return picture() * premultiplied(vec4(color.rgb + grain(), color.a)) * tint;
        }
        """,
        ShaderProperty.MainTexture, ShaderProperty.MainColor, new("_Color2", Color.White));

    /// <summary>The shape of a picture, whatever its colors.</summary>
    internal static readonly Shader Mask = new(
        "Mask",
        "vec4 shade() { vec4 color = picture(); if (color.a < 0.25) discard; return color; }",
        ShaderProperty.MainTexture);

    // Not before somebody asks: the first picture of the app waits for all that is made here.
    private static readonly Lazy<Shader[]> _all =
        new(static () => [Sprite, Gradient, .. SceneShaders.All]);

    private static readonly PerRun<Material> _global = new(static () => new Material());

    /// <summary>
    /// Values for all materials at once, by the names of properties that are <see cref="ShaderProperty.IsGlobal"/>. They outlive scenes.
    /// </summary>
    public static Material Global => _global.Value;

    /// <summary>Null, and a line in the log, when there is none of this name.</summary>
    public static Shader? Find(string name)
    {
        foreach (var shader in _all.Value)
            if (shader.Name == name)
                return shader;
        Log.Warn($"There is no shader \"{name}\"");
        return null;
    }
}
