using Kind = Stage.ShaderPropertyKind;

namespace Stage;

/// <summary>The shaders of skies, curtains and other things that games draw in their own way.</summary>
internal static class SceneShaders
{
    /// <summary>Four colors from bottom to top. The curve through them has no corners, since the eye sees those as bands.</summary>
    private static readonly Shader _sky = new("Sky", """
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
    private static readonly Shader _curtain = new("Curtain", """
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
        new("_MaskTex", Kind.Texture),
        new("_MaskValue", 0f),
        new("_MaskSpread", 0.1f),
        new("_TransitionColor", Color.Black));

    /// <summary>The picture in a tint. The darker that is, the less is left of the picture's own colors, as in moonlight.</summary>
    private static readonly Shader _twilight = new("Twilight", """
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

    /// <summary>A painted line over a dotted guide; without "_DotsTex" there is no guide.</summary>
    private static readonly Shader _line = new("Custom/LineShader", """
        vec4 shade()
        {
            vec4 line = picture() * _LineAlphaFactor;
            vec4 dots = _DotsTexIsSet ? _DotsTexAt(uv) * premultiplied(_DotsTintColor) * _DotsAlphaFactor : vec4(0.0);
            return (line + dots * (1.0 - line.a)) * tint;
        }
        """,
        ShaderProperty.MainTexture,
        new("_DotsTex", Kind.Texture),
        new("_LineAlphaFactor", 1) { IsGlobal = true },
        new("_DotsAlphaFactor", 1) { IsGlobal = true },
        new("_DotsTintColor", Color.White) { IsGlobal = true });

    /// <summary>The picture filled with equal bands of "_Colors", the first one at the bottom.</summary>
    private static readonly Shader _juice = new("Juice", """
        vec4 shade()
        {
            if (_ColorsCount < 1.0)
                return vec4(0.0);
            float height = share.y * _ColorsCount - 0.5;
            int below = int(floor(height));
            int last = min(int(_ColorsCount), _Colors.length()) - 1;
            vec4 color = mix(
                premultiplied(_Colors[clamp(below, 0, last)]),
                premultiplied(_Colors[clamp(below + 1, 0, last)]),
                clamp((fract(height) - 0.5) / fwidth(height) + 0.5, 0.0, 1.0));
            return picture() * color * tint;
        }
        """,
        ShaderProperty.MainTexture,
        new("_Colors", Kind.Colors),
        new("_ColorsCount", 0f));

    /// <summary>A painted layer, whatever its renderer shows.</summary>
    private static readonly Shader _paint = new(
        "Vizav Erazo",
        "vec4 shade() { return _PaintTexAt(uv) * tint; }",
        new ShaderProperty("_PaintTex", Kind.Texture));

    /// <summary>
    /// A painted page with the lines "_LinesTex". It is opaque: the alpha of its paint tells how much of that lies under the lines, and is
    /// 0 for what covers them.
    /// </summary>
    private static readonly Shader _coloringPage = new("ColoringPage", """
        vec4 shade()
        {
            vec4 paint = picture();
            vec4 lines = _LinesTexIsSet ? _LinesTexAt(uv) * paint.a : vec4(0.0);
            return vec4(lines.rgb + paint.rgb * (1.0 - lines.a), 1.0) * tint;
        }
        """,
        ShaderProperty.MainTexture,
        new("_LinesTex", Kind.Texture));

    /// <summary>
    /// Water that shows what "_GlobalReflectionTexture" holds of the screen, turned over at the water's upper edge. Its ripples
    /// run once round while "_Phase" goes from 0 to 1.
    /// </summary>
    private static readonly Shader _reflection = new("WaterReflection", """
        vec4 shade()
        {
            float depth = (1.0 - share.y) * dFdy(screen().y) / dFdy(share.y);
            float phase = _Phase * radians(360.0);
            float ripple = 0.5 * sin(depth * 60.0 - phase * 3.0) + sin(depth * 31.0 + screen().x * 5.0 - phase * 2.0);
            vec2 mirrored = screen() + vec2(ripple * _GlobalReflectionMagnitude * depth, 2.0 * depth);
            vec4 water = picture() * tint;
            vec4 seen = _GlobalReflectionTextureIsSet ? _GlobalReflectionTextureAt(clamp(mirrored / 2.0 + 0.5, 0.001, 0.999)) : vec4(0.0);
            seen *= _GlobalReflectionVisibility * water.a;
            return seen + water * (1.0 - seen.a);
        }
        """,
        ShaderProperty.MainTexture,
        new("_Phase", 0f),
        new("_GlobalReflectionTexture", Kind.Texture) { IsGlobal = true },
        new("_GlobalReflectionVisibility", 0f) { IsGlobal = true },
        new("_GlobalReflectionMagnitude", 0f) { IsGlobal = true });

    /// <summary>
    /// The picture as in a misted mirror: blurred as far as "_Blur", with a faint second one "_Mirror" to the right. Both are
    /// shares of its width. It needs a texture of its own, such as a camera's.
    /// </summary>
    private static readonly Shader _mirror = new("Mirror", """
        vec4 shade()
        {
            const int count = 12;
            vec2 reach = _Blur * vec2(1.0, length(dFdy(uv)) / length(dFdx(uv)));
            vec2 shift = vec2(_Mirror, 0.0);
            vec4 sum = vec4(0.0);
            for (int i = 0; i < count; i++)
            {
                // Like the seeds of a sunflower, these points fill a disc evenly.
                float angle = float(i) * radians(137.5);
                vec2 away = reach * sqrt((float(i) + 0.5) / float(count)) * vec2(cos(angle), sin(angle));
                sum += mix(picture(uv + away), picture(uv - shift - away), 0.3);
            }
            return sum / float(count) * tint;
        }
        """,
        ShaderProperty.MainTexture,
        new("_Blur", 0f),
        new("_Mirror", 0f));

    /// <summary>
    /// The picture in a tint, for masks and what they cut where several lie in one group: those with one number belong together.
    /// </summary>
    private static readonly Shader _stencil = new(
        "Custom/StencilGeometry",
        "vec4 shade() { return picture() * tint; }",
        ShaderProperty.MainTexture, ShaderProperty.StencilMask);

    /// <summary>The picture behind haze: the more opaque "_Color" is, the less of the picture's own colors is left.</summary>
    private static readonly Shader _haze = new("Haze", """
        vec4 shade()
        {
            vec4 color = picture() * tint;
            return vec4(mix(color.rgb, _Color.rgb * color.a, _Color.a), color.a);
        }
        """,
        ShaderProperty.MainTexture, ShaderProperty.MainColor);

    /// <summary>
    /// The picture in other colors: what has about the hue of one of "_From" takes that of "_To" in the same place, with all of its shades.
    /// The rest, white and gray included, stays as it is.
    /// </summary>
    private static readonly Shader _dye = new("Dye", """
        // Hue, saturation and brightness, from 0 to 1.
        vec3 toHue(vec3 color)
        {
            float most = max(color.r, max(color.g, color.b));
            float range = most - min(color.r, min(color.g, color.b));
            vec3 way = color.gbr - color.brg;
            float hue = most == color.r ? way.r : most == color.g ? way.g + 2.0 * range : way.b + 4.0 * range;
            return vec3(fract(hue / max(range, 0.0001) / 6.0), range / max(most, 0.0001), most);
        }

        vec3 toColor(vec3 hue)
        {
            vec3 pure = clamp(abs(fract(hue.x + vec3(0.0, 2.0, 1.0) / 3.0) * 6.0 - 3.0) - 1.0, 0.0, 1.0);
            return hue.z * mix(vec3(1.0), pure, hue.y);
        }

        vec4 shade()
        {
            vec4 color = picture();
            vec3 drawn = color.rgb / max(color.a, 0.0001);
            vec3 hue = toHue(drawn);
            vec3 dyed = drawn;
            for (int i = 0; i < _From.length() && _From[i].a > 0.0; i++)
            {
                vec3 from = toHue(_From[i].rgb);
                vec3 to = toHue(_To[i].rgb);
                float away = abs(fract(hue.x - from.x + 0.5) - 0.5);
                float share = (1.0 - smoothstep(0.03, 0.045, away)) * smoothstep(0.05, 0.15, hue.y);
                vec3 other = vec3(hue.x + to.x - from.x, min(hue.y * to.y / from.y, 1.0), min(hue.z * to.z / from.z, 1.0));
                dyed = mix(dyed, toColor(other), share);
            }
            return vec4(dyed * color.a, color.a) * premultiplied(_Color) * tint;
        }
        """,
        ShaderProperty.MainTexture, ShaderProperty.MainColor,
        new("_From", Kind.Colors),
        new("_To", Kind.Colors));

    public static IEnumerable<Shader> All =>
        [_sky, _curtain, _twilight, _line, _juice, _paint, _coloringPage, _reflection, _mirror, _stencil, _haze, _dye];
}
