using System.Runtime.InteropServices;

namespace Stage;

/// <summary>The glyphs of a label, each at its place and drawn at the size at which it is seen.</summary>
internal sealed class TextPicture
{
    // Larger letters look the same wherever they begin; and few labels are larger than this at all.
    private const float LargestShifted = 64;
    private const float LargestDrawn = 300;

    private static readonly PerRun<GlyphAtlas> _atlas = new(() => new GlyphAtlas());

    private readonly List<TextQuad> _quads = [];
    private float _sharpness;

    public ReadOnlySpan<TextQuad> Quads => CollectionsMarshal.AsSpan(_quads);

    /// <summary>Places the glyphs of all lines.</summary>
    /// <param name="area">The label's rectangle.</param>
    /// <param name="sharpness">Real pixels on the display for each pixel of the text.</param>
    public void Fill(TextBlock block, Rect area, Alignment alignment, float sharpness)
    {
        _quads.Clear();
        _sharpness = sharpness;
        var atlas = _atlas.Value;
        var place = block.PlaceIn(area, alignment);
        foreach (ref readonly var line in block.Lines)
        {
            var pen = place.X + (place.Width - line.Width) * alignment.Share().X;
            foreach (ref readonly var glyph in block.Text.Glyphs[line.First..line.End])
            {
                var size = block.SizeOf(glyph);
                var at = new Vector2(pen + glyph.X * size, place.Top - line.Baseline + glyph.Y * size);
                Add(atlas, block.Text.Font, glyph.Id, size, at, block.Text.Spans[glyph.Span].Color);
                pen += glyph.Advance * size;
            }
        }
    }

    private void Add(GlyphAtlas atlas, FontFace font, ushort glyph, float size, Vector2 at, Color? color)
    {
        // A letter that begins on a whole pixel, or a quarter of one, isn't blurred by the display.
        var scale = MathF.Min(_sharpness, LargestDrawn / size);
        var steps = size * scale <= LargestShifted ? 4 : 1;
        var quarters = (int)MathF.Round(at.X * scale * steps) * (4 / steps);
        var shift = quarters & 3;
        var picture = atlas.Get(new GlyphKey(font, glyph, (ushort)MathF.Round(size * scale * 4), (byte)shift));
        if (picture.Texture == null)
            return;

        var left = (quarters - shift) / 4 + picture.Left;
        var bottom = MathF.Round(at.Y * scale) + picture.Bottom;
        _quads.Add(new TextQuad
        {
            Texture = picture.Texture,
            Source = picture.Source,
            Shape = new Rect(left / scale, bottom / scale, picture.Source.Width / scale, picture.Source.Height / scale),
            Color = color,
        });
    }
}
