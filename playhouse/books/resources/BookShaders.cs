using Kind = Stage.ShaderPropertyKind;

namespace Playhouse.Books;

/// <summary>
/// What books are drawn with. Each look exists in all combinations: "Popup" is cut off with its popup, "Additive" adds its
/// light to what lies behind, "A8" takes only the shape of its picture.
/// </summary>
internal static class BookShaders
{
    private static readonly ShaderProperty _popupClipRect = ClipRect("_PopupClipRect") with { IsGlobal = true };

    private static readonly ShaderProperty[] _painted = [new("_SecondTex", Kind.Texture), new("_ARTex", Kind.Texture)];

    private static readonly (string Name, string Code, ShaderProperty[] Properties)[] _looks =
    [
        // Color and shape may come from two pictures.
        ("Default", """
            vec4 look()
            {
                vec4 color = picture();
                return _SecondTexIsSet ? color * _SecondTexAt(uv).a / max(color.a, 0.001) * tint : color * tint;
            }
            """,
            [new("_SecondTex", Kind.Texture)]),

        // What a child has painted on white paper lies at the second coordinates.
        ("DefaultARPaint", Painted("vec4 paint() { return _ARTexAt(share); }"), _painted),
        ("DefaultARPaintDefault", Painted("vec4 paint() { return _ARTexAt(share); }"), _painted),

        // What was left white takes the colors around it.
        ("DefaultARPaintAutoFill", Painted("""
            vec4 paint()
            {
                vec4 sum = vec4(0.0);
                for (int i = 0; i < 25; i++)
                {
                    vec4 near = _ARTexAt(share + (vec2(i % 5, i / 5) - 2.0) * 0.01);
                    vec3 color = near.rgb + 1.0 - near.a;
                    sum += vec4(color, 1.0) * (1.001 - min(min(color.r, color.g), color.b));
                }
                return sum / sum.a;
            }
            """), _painted),

        // Only the light: a slanted band in the picture's shape, narrower with a greater size and sharper with a lower power.
        ("Glow", """
            vec4 look()
            {
                vec4 light = picture() * tint * _Opacity;
                float band = 1.0 - abs((uv.x + uv.y) / 2.0 - _Center) * _Size;
                return band > 0.0 ? light * pow(band, _Pow) : vec4(0.0);
            }
            """,
            [new("_Opacity", 1), new("_Center", 0.5f), new("_Size", 4), new("_Pow", 1)]),

        // The second coordinates give the number of a letter's word. Lit ones change their color and keep their shape.
        ("Karaoke", """
            vec4 look()
            {
                vec4 letters = picture() * tint;
                float word = floor(share.x + 0.5);
                return word >= _From && word < _To ? premultiplied(_HighlightColor) * letters.a : letters;
            }
            """,
            [new("_HighlightColor", Color.White), new("_From", 0f), new("_To", 0f)]),

        ("Particles", "vec4 look() { return picture() * tint; }", []),
        ("SoftParticles", "vec4 look() { return picture() * tint; }", []),

        // The new color comes first where the pattern is dark. A brush paints on a layer as large as the picture.
        ("Coloring", """
            vec4 look()
            {
                vec4 pattern = _AnimationTexAt(uv);
                vec4 fill = premultiplied(mix(_OldColor, _Color, reached(pattern.r, _Transition, 0.2)));
                return picture() * (BRUSH ? pattern : fill) * tint;
            }
            """,
            [
                ShaderProperty.MainColor, new("_OldColor", Color.White), new("_Transition", 0f),
                new("_AnimationTex", Kind.Texture), new("BRUSH", Kind.Switch),
            ]),

        // The second coordinates are places in the object's own units, in which scroll and window are measured too. "_ScrollFade" tells how
        // far the picture fades at the window's lower and upper edge.
        ("ScrollText", """
            vec4 look()
            {
                mat2 own = mat2(dFdx(share), dFdy(share));
                mat2 seen = mat2(dFdx(uv), dFdy(uv));
                vec2 moved = determinant(own) == 0.0 ? uv : uv - seen * inverse(own) * vec2(0.0, _Scroll);
                vec2 depth = vec2(share.y - _ScrollTextClipRect.y, _ScrollTextClipRect.w - share.y);
                vec2 soft = clamp(depth / max(_ScrollFade.xy, 0.0001), 0.0, 1.0);
                float shown = inside(vec4(0.0, 0.0, 1.0, 1.0), moved) * inside(_ScrollTextClipRect, share);
                return picture(moved) * shown * soft.x * soft.y * tint;
            }
            """,
            [new("_Scroll", 0f), new("_ScrollFade", Kind.Vector), ClipRect("_ScrollTextClipRect")]),

        // The page lies below its frame, which reaches as far beyond it at all sides, and is golden on an active one.
        ("PagesPanelItem", """
            vec4 look()
            {
                vec2 size = 1.0 / vec2(length(vec2(dFdx(uv.x), dFdy(uv.x))), length(vec2(dFdx(uv.y), dFdy(uv.y))));
                vec2 point = (uv - 0.5) / (1.0 - 0.08 * min(size.x, size.y) / size) + 0.5;
                vec4 page = picture(point) * inside(vec4(0.0, 0.0, 1.0, 1.0), point);
                vec4 frame = _ButtonTexIsSet ? _ButtonTexAt(uv) : vec4(0.0);
                frame.rgb *= mix(vec3(1.0), vec3(1.0, 0.72, 0.18), _Active);
                return (frame + page * (1.0 - frame.a)) * tint;
            }
            """,
            [new("_ButtonTex", Kind.Texture), new("_Active", 0f)]),

        // The window was measured on upright text: each point is turned back, around the window's middle, before it is looked up.
        ("Font", """
            vec4 look()
            {
                vec2 middle = (_TextClipRect.xy + _TextClipRect.zw) / 2.0;
                vec2 wide = vec2(16.0 / 9.0, 1.0);
                float turn = radians(_Angle);
                vec2 point = middle + mat2(cos(turn), sin(turn), -sin(turn), cos(turn)) * ((screen() - middle) * wide) / wide;
                vec4 depth = clamp(vec4(point - _TextClipRect.xy, _TextClipRect.zw - point) * _ClipFade, 0.0, 1.0);
                return picture() * depth.x * depth.y * depth.z * depth.w * tint;
            }
            """,
            [
                ClipRect("_TextClipRect"), new("_Angle", 0f),
                new("_ClipFade", Kind.Vector, (1000, 1000, 1000, 1000)),
            ]),
    ];

    private static readonly Shader[] _all =
    [
        .. from look in _looks
           from popup in (string[])["", "Popup"]
           from ending in (string[])["", "Additive", "A8"]
           select new Shader(
               $"BookPlayer/{look.Name}{popup}{ending}",
               Combine(ending == "A8" ? look.Code.Replace("picture(", "shape(") : look.Code, popup != "", ending == "Additive"),
               [ShaderProperty.MainTexture, .. look.Properties, new("MASK", Kind.Switch), new("_MaskRect", Kind.Vector), _popupClipRect]),
    ];

    /// <param name="name">As books write it, such as "GlowPopup".</param>
    public static Shader? Find(string name)
    {
        var full = $"BookPlayer/{name}";
        return Array.Find(_all, shader => shader.Name == full);
    }

    /// <summary>Left, bottom, right and top of what is shown; everything until it is set.</summary>
    private static ShaderProperty ClipRect(string name) => new(name, Kind.Vector, (-1e9f, -1e9f, 1e9f, 1e9f));

    /// <summary>The picture's lines lie over the paint, as if both were on one paper.</summary>
    private static string Painted(string paint) => $$"""
        {{paint}}
        vec4 look()
        {
            vec4 color = picture();
            if (_SecondTexIsSet)
                color *= _SecondTexAt(uv).a / max(color.a, 0.001);
            vec4 below = _ARTexIsSet ? paint() : vec4(0.0);
            return vec4(color.rgb * (below.rgb + 1.0 - below.a), color.a) * tint;
        }
        """;

    private static string Combine(string look, bool isInPopup, bool isAdditive) => $$"""
        {{look}}
        vec4 shade()
        {
            vec4 color = look();
            if (MASK)
                color *= inside(_MaskRect, world);
            {{(isInPopup ? "color *= inside(_PopupClipRect, screen());" : "")}}
            {{(isAdditive ? "color.a = 0.0;" : "")}}
            return color;
        }
        """;
}
