using Packer;

namespace Bookmaker;

/// <summary>Sets a passage as one high picture, with every line around the middle.</summary>
/// <param name="width">In units of 100 pixels.</param>
/// <param name="size">Of the letters, in pixels.</param>
internal sealed class PassageSetter(float width, float size, Color color)
{
    /// <summary>An empty line, in shares of the letters' size.</summary>
    private const float Gap = 0.8f;

    private readonly Typesetter _typesetter = new();

    /// <summary>A picture for each line, or null for an empty one. Null when one is too long for its place.</summary>
    public Picture?[]? Set(string passage)
    {
        var box = new TextBox(default, width - 2f * Typesetter.Margin / Typesetter.Sharpness / 100, size, color, Lines: 4);
        var lines = passage.Split('\n');
        var pictures = Array.ConvertAll(lines, line => line == "" ? null : _typesetter.Set(line.Split(' '), box)?.Shape.Picture);
        return lines.Zip(pictures).Any(static line => line is ({ Length: > 0 }, null)) ? null : pictures;
    }

    /// <summary>The height of all lines together, in pixels of their pictures.</summary>
    public int HeightOf(Picture?[] lines) => lines.Sum(HeightOf);

    /// <summary>Draws the lines one below the other, on a picture of this height.</summary>
    public Shape Draw(Picture?[] lines, int height)
    {
        var wide = (int)(width * 100 * Typesetter.Sharpness);
        var all = new Picture(wide, height, new byte[wide * height * 4]) { Scale = Typesetter.Sharpness };
        var top = 0;
        foreach (var line in lines)
        {
            for (var y = 0; y < line?.Height; y++)
                line.Row(y).CopyTo(all.Row(top + y)[((wide - line.Width) / 2 * 4)..]);
            top += HeightOf(line);
        }
        return new Shape(all, (wide / all.Scale / 2, height / all.Scale / 2));
    }

    private int HeightOf(Picture? line) => line?.Height ?? (int)(size * Gap * Typesetter.Sharpness);
}
