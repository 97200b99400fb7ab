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

    public ReadOnlySpan<TextQuad> Quads => CollectionsMarshal.AsSpan(_quads);

    /// <summary>What the glyphs cover, in the label's own space.</summary>
    public Rect Shape { get; private set; }

    /// <param name="area">In pixels, around the label's origin.</param>
    /// <param name="unit">Length of a pixel in the label's own space.</param>
    /// <param name="sharpness">Real pixels on the screen for each pixel of the text.</param>
    public void Fill(ShapedText text, TextBlock block, Rect area, Alignment alignment, float lineSpacing, float unit, float sharpness)
    {
        _quads.Clear();
        var share = alignment.Share();
        var glyphs = text.Glyphs;
        var atlas = _atlas.Value;
        var baseline = area.Y + (area.Height - block.Height) * share.Y + block.Height - block.Lines[0].Ascent;
        for (var i = 0; i < block.Lines.Length; i++)
        {
            ref readonly var line = ref block.Lines[i];
            if (i > 0)
                baseline -= line.DistanceFrom(block.Lines[i - 1], lineSpacing);
            var pen = area.X + (area.Width - line.Width) * share.X;
            foreach (ref readonly var glyph in glyphs[line.First..line.End])
            {
                var size = block.SizeOf(glyph);
                Add(atlas, text, glyph, size, pen + glyph.X * size, baseline + glyph.Y * size, unit, sharpness);
                pen += glyph.Advance * size;
            }
        }
        Measure();
    }

    public void Paint(Painter painter, Material? material, in Matrix world, Color color)
    {
        var plain = Tint(color);
        foreach (ref readonly var quad in Quads)
        {
            var tint = quad.Color is { } own ? Tint(own.WithAlpha(own.A * color.A)) : plain;
            painter.Quad(material, quad.Texture, world, quad.Shape, quad.Source, tint);
        }
    }

    private void Add(GlyphAtlas atlas, ShapedText text, in ShapedGlyph glyph, float size, float x, float y, float unit, float sharpness)
    {
        // A letter that begins on a whole pixel, or a quarter of one, isn't blurred by the screen.
        sharpness = Math.Min(sharpness, LargestDrawn / size);
        x *= sharpness;
        var shifts = size * sharpness <= LargestShifted ? 4 : 1;
        var quarters = MathF.Round(x * shifts) * (4 / shifts);
        var left = MathF.Floor(quarters / 4);
        var bottom = MathF.Round(y * sharpness);
        var key = new GlyphKey(text.Font, glyph.Id, (ushort)MathF.Round(size * sharpness * 4), (byte)(quarters - left * 4));
        var picture = atlas.Get(key);
        if (picture.Texture == null)
            return;

        unit /= sharpness;
        _quads.Add(new TextQuad
        {
            Texture = picture.Texture,
            Source = picture.Source,
            Color = text.Spans[glyph.Span].Color,
            Shape = new Rect((left + picture.Left) * unit, (bottom + picture.Bottom) * unit, picture.Source.Width * unit, picture.Source.Height * unit),
        });
    }

    private void Measure()
    {
        Shape = _quads.Count == 0 ? default : _quads[0].Shape;
        foreach (ref readonly var quad in Quads)
            Shape = Rect.Between(Vector2.Min(Shape.Min, quad.Shape.Min), Vector2.Max(Shape.Max, quad.Shape.Max));
    }

    private static Color32 Tint(Color color) => new Color(color.R * color.A, color.G * color.A, color.B * color.A, color.A);
}
