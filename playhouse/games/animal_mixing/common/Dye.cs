namespace Playhouse.Games.AnimalMixing;

/// <summary>Shows drawings in other colors.</summary>
internal static class Dye
{
    /// <summary>
    /// The picture in other colors: what has about the hue of one of "_From" takes that of "_To" in the same place, with all of its shades.
    /// The rest, white and gray included, stays as it is.
    /// </summary>
    private static readonly Shader _shader = new("Dye", """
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
        new("_From", ShaderPropertyKind.Colors),
        new("_To", ShaderPropertyKind.Colors));

    public static Material Make(Color[] from, Color[] to)
    {
        var dye = new Material(_shader);
        dye.SetColors("_From", from);
        dye.SetColors("_To", to);
        return dye;
    }
}
