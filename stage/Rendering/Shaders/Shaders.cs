namespace Stage;

/// <summary>Looks for any game, and the values that all materials share. A game keeps its own shaders beside what they draw.</summary>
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

    /// <summary>Four colors from bottom to top. The curve through them has no corners, since the eye sees those as bands.</summary>
    public static readonly Shader Sky = new("Sky", """
        vec4 slope(vec4 before, vec4 behind)
        {
            return sign(before) * 2.0 * max(before * behind, 0.0) / (abs(before) + abs(behind) + 0.000001);
        }

        vec4 shade()
        {
            vec4 colors[4] = vec4[](_ColorBot, _ColorMidBot, _ColorMidTop, _ColorTop);
            int band = int(clamp(share.y * 3.0, 0.0, 2.0));
            float at = share.y * 3.0 - float(band);
            vec4 way = colors[band + 1] - colors[band];
            vec4 start = band == 0 ? way : slope(colors[band] - colors[band - 1], way);
            vec4 end = band == 2 ? way : slope(way, colors[band + 2] - colors[band + 1]);
            vec4 color = colors[band] + at * (start + at * (3.0 * way - 2.0 * start - end + at * (start + end - 2.0 * way)));
            return picture() * premultiplied(vec4(color.rgb + grain(), color.a)) * tint;
        }
        """,
        ShaderProperty.MainTexture,
        new("_ColorTop", Color.White),
        new("_ColorMidTop", Color.White),
        new("_ColorMidBot", Color.White),
        new("_ColorBot", Color.White));

    /// <summary>Closes while "_MaskValue" goes from 0 to 1, first where the mask is dark; "_MaskSpread" makes the edge soft.</summary>
    public static readonly Shader Curtain = new("Curtain", """
        vec4 shade()
        {
            // A mask has only 256 grays, which would show as rings in a soft edge: the mean of some neighbors has more.
            const vec2 around[4] = vec2[](vec2(-3.0, -1.0), vec2(1.0, -3.0), vec2(3.0, 1.0), vec2(-1.0, 3.0));
            float mask = 0.0;
            for (int i = 0; i < 4; i++)
                mask += _MaskTexAt(clamp(share + dFdx(share) * around[i].x + dFdy(share) * around[i].y, 0.0, 1.0)).r / 4.0;
            return picture() * premultiplied(_TransitionColor) * tint * reached(mask, _MaskValue, _MaskSpread);
        }
        """,
        ShaderProperty.MainTexture,
        new("_MaskTex", ShaderPropertyKind.Texture),
        new("_MaskValue", 0f),
        new("_MaskSpread", 0.1f),
        new("_TransitionColor", Color.Black));

    /// <summary>The picture behind haze: the more opaque "_Color" is, the less of the picture's own colors is left.</summary>
    public static readonly Shader Haze = new("Haze", """
        vec4 shade()
        {
            vec4 color = picture() * tint;
            return vec4(mix(color.rgb, _Color.rgb * color.a, _Color.a), color.a);
        }
        """,
        ShaderProperty.MainTexture, ShaderProperty.MainColor);

    /// <summary>The shape of a picture, whatever its colors.</summary>
    internal static readonly Shader Mask = new(
        "Mask",
        "vec4 shade() { vec4 color = picture(); if (color.a < 0.25) discard; return color; }",
        ShaderProperty.MainTexture);

    private static readonly PerRun<Material> _global = new(static () => new Material());

    /// <summary>
    /// Values for all materials at once, by the names of properties that are <see cref="ShaderProperty.IsGlobal"/>. They outlive scenes.
    /// Each begins with the default of the first material that has it; before that it reads as 0.
    /// </summary>
    public static Material Global => _global.Value;
}
