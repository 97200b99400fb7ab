namespace Stage;

/// <summary>The shaders that there are.</summary>
public static class Shaders
{
    private static readonly ShaderProperty _mainTexture = new("_MainTex", ShaderPropertyKind.Texture, (1, 1, 0, 0));
    private static readonly ShaderProperty _color = new("_Color", ShaderPropertyKind.Color, (1, 1, 1, 1));

    /// <summary>The picture in a tint.</summary>
    public static readonly Shader Sprite = new(
        "Sprite",
        "return pixel(_MainTex, _MainTex_place) * premultiplied(_Color) * tint;",
        _mainTexture, _color);

    /// <summary>The picture in a tint that changes from "_Color" at the bottom to "_Color2" at the top.</summary>
    public static readonly Shader Gradient = new(
        "Gradient",
        "return pixel(_MainTex, _MainTex_place) * premultiplied(mix(_Color, _Color2, share.y)) * tint;",
        _mainTexture, _color, new("_Color2", ShaderPropertyKind.Color, (1, 1, 1, 1)));

    /// <summary>The shape of a picture, whatever its colours.</summary>
    internal static readonly Shader Mask = new(
        "Mask",
        "vec4 color = pixel(_MainTex, _MainTex_place); if (color.a < 0.25) discard; return color;",
        _mainTexture);

    private static readonly Shader[] _all = [Sprite, Gradient];

    /// <summary>Null, and a line in the log, when there is none of this name.</summary>
    public static Shader? Find(string name)
    {
        foreach (var shader in _all)
            if (shader.Name == name)
                return shader;
        Log.Warn($"There is no shader \"{name}\"");
        return null;
    }
}
