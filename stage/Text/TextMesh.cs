using System.Runtime.InteropServices;

namespace Stage;

/// <summary>The glyphs of a label, each at its place and drawn at the size at which it is seen.</summary>
internal sealed class TextMesh
{
    // Larger letters look the same wherever they begin; and few labels are larger than this at all.
    private const float LargestShifted = 64;
    private const float LargestDrawn = 300;

    private static readonly PerRun<GlyphAtlas> _atlas = new(() => new GlyphAtlas());

    private readonly List<TextQuad> _quads = [];
    private float _sharpness;

    public ReadOnlySpan<TextQuad> Quads => CollectionsMarshal.AsSpan(_quads);

    public void Clear() => _quads.Clear();

    /// <summary>Draws the glyphs of all lines.</summary>
    /// <param name="letters">Their places.</param>
    /// <param name="sharpness">Real pixels on the display for each pixel of the text.</param>
    /// <param name="outline">Above 0 it draws only an outline of this width around each.</param>
    public void Fill(TextBlock block, ReadOnlySpan<TextLetter> letters, float sharpness, float outline = 0)
    {
        _quads.Clear();
        _sharpness = sharpness;
        var atlas = _atlas.Value;
        foreach (ref readonly var line in block.Lines)
            for (var i = line.First; i < line.End; i++)
                Add(atlas, block, i, letters[i], outline);
    }

    private void Add(GlyphAtlas atlas, TextBlock block, int index, in TextLetter letter, float outline)
    {
        ref readonly var glyph = ref block.Text.Glyphs[index];
        var size = block.SizeOf(glyph);
        var at = new Vector2(letter.Cell.X + glyph.X * size, letter.Foot.Y + glyph.Y * size);

        // A letter that begins on a whole pixel, or a quarter of one, isn't blurred by the display.
        var scale = MathF.Min(_sharpness, LargestDrawn / size);
        var steps = size * scale <= LargestShifted ? 4 : 1;
        var quarters = (int)MathF.Round(at.X * scale * steps) * (4 / steps);
        var shift = quarters & 3;
        var width = outline > 0 ? MathF.Max(1, MathF.Min(outline * scale, LargestDrawn / 2) * 4) : 0;
        var picture = atlas.Get(new GlyphKey(
            block.Text.Font, glyph.Id, (ushort)MathF.Round(size * scale * 4), (byte)shift, (ushort)MathF.Round(width)));
        if (picture.Texture == null)
            return;

        var left = (quarters - shift) / 4 + picture.Left;
        var bottom = MathF.Round(at.Y * scale) + picture.Bottom;
        _quads.Add(new TextQuad
        {
            Texture = picture.Texture,
            Source = picture.Source,
            Shape = new Rect(left / scale, bottom / scale, picture.Source.Width / scale, picture.Source.Height / scale),
            Color = block.Text.Spans[glyph.Span].Color,
            Letter = index,
        });
    }
}
