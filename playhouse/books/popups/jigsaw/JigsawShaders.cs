namespace Playhouse.Books;

internal static class JigsawShaders
{
    /// <summary>
    /// The outline comes from the main picture, the color from the whole one, at the second coordinates. Where the outline has less red
    /// the piece is darker, where it has less green it shines.
    /// </summary>
    public static readonly Shader Piece = new("JigsawPiece", """
        vec4 shade()
        {
            vec4 cut = picture();
            vec4 color = _ImageTexAt(share) * cut.a;
            vec2 edge = cut.rg / max(cut.a, 0.001);
            return vec4(mix(color.aaa, color.rgb * edge.r, edge.g), color.a) * tint;
        }
        """,
        ShaderProperty.MainTexture, new("_ImageTex", ShaderPropertyKind.Texture));

    /// <summary>The whole picture below the pieces.</summary>
    public static readonly Shader Guide = new("JigsawGuide", "vec4 shade() { return picture() * tint; }", ShaderProperty.MainTexture);

    /// <summary>The same as on a sheet of white paper: the fainter the tint, the whiter.</summary>
    public static readonly Shader WhiteGuide = new(
        "JigsawWhiteGuide",
        "vec4 shade() { vec4 color = picture() * tint; return color + vec4(1.0 - color.a); }",
        ShaderProperty.MainTexture);
}
