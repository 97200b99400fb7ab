using Kind = Stage.ShaderPropertyKind;

namespace Playhouse.Books.FlipBook;

/// <summary>
/// The pages of a book that lies on the table. Only the side whose triangles run clockwise shows. Over the paper lie the letters of
/// "_TextTex". Pixels of "_KaraokeTex" hold the number of a text in their red, and that of a word in their green, counted from 1; those
/// of "_ActiveTex" the number of a button.
/// </summary>
internal static class PageShaders
{
    private const string Page = """
        vec4 shade()
        {
            if (gl_FrontFacing == (frame.y > 0.0))
                discard;
            vec4 paper = _MainTexIsSet ? picture() : vec4(0.99, 0.97, 0.91, 1.0);
            vec4 color = lit(paper);
            vec4 letters = _TextTexIsSet ? colored(_TextTexAt(uv)) : vec4(0.0);
            return vec4(letters.rgb + color.rgb * (1.0 - letters.a), 1.0) * tint;
        }
        """;

    private const string Plain = "vec4 colored(vec4 letters) { return letters; }\n";

    private const string Spoken = """
        vec4 colored(vec4 letters)
        {
            vec2 numbers = floor(_KaraokeTexAt(uv).rg * 255.0 + 0.5);
            float word = numbers.g - 1.0;
            bool isLit = numbers.r == _Index && word >= _From && word < _To;
            return isLit ? premultiplied(_HighlightColor) * letters.a : letters;
        }

        """;

    private const string Unlit = "vec4 lit(vec4 paper) { return paper; }\n";

    private const string Pressed = """
        vec4 lit(vec4 paper)
        {
            float button = floor(_ActiveTexAt(uv).r * 255.0 + 0.5);
            return button > 0.0 && button == _Active ? mix(paper, vec4(1.0), 0.45) : paper;
        }

        """;

    private static readonly ShaderProperty[] _text = [ShaderProperty.MainTexture, new("_TextTex", Kind.Texture)];

    private static readonly ShaderProperty[] _karaoke =
    [
        new("_KaraokeTex", Kind.Texture), new("_HighlightColor", Color.White), new("_Index", 0f), new("_From", 0f), new("_To", 0f),
    ];

    private static readonly ShaderProperty[] _active = [new("_ActiveTex", Kind.Texture), new("_Active", -1f)];

    public static readonly Shader Text = new("FlipBook/PageText", Plain + Unlit + Page, _text);

    public static readonly Shader Karaoke = new("FlipBook/PageKaraoke", Spoken + Unlit + Page, [.. _text, .. _karaoke]);

    public static readonly Shader KaraokeActive =
        new("FlipBook/PageKaraokeActive", Spoken + Pressed + Page, [.. _text, .. _karaoke, .. _active]);
}
