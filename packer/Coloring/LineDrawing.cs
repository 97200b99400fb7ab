using System.Xml.Linq;

namespace Packer;

/// <summary>A drawing of white shapes with cocoa lines, of which only the lines are kept, on clear ground.</summary>
internal sealed class LineDrawing
{
    /// <summary>The color of all lines.</summary>
    public const string Cocoa = "#5b4048";

    /// <summary>The group of what stays white whatever is painted, such as the sparkle of an eye.</summary>
    private const string Light = "light";

    /// <summary>Red, green and blue.</summary>
    private static readonly byte[] _cocoa = Convert.FromHexString(Cocoa.AsSpan(1));

    private readonly SvgDrawing _svg;
    private readonly XElement _shapes;
    private readonly XElement _light;

    /// <param name="shapes">Those of the drawing that are white, or lines.</param>
    public LineDrawing(SvgDrawing svg, XElement shapes)
    {
        (_svg, _shapes) = (svg, shapes);
        var light = _shapes.Descendants().Where(e => (string?)e.Attribute("id") == Light).ToArray();
        if (light.Any(l => l.Parent != _shapes))
            throw Fault($"The group \"{Light}\" stands inside of another: move it to the end of the file");
        _light = new XElement(_shapes.Name, _shapes.Attributes(), light);
        light.Remove();
    }

    /// <summary>A line's smooth edge becomes clear cocoa, so that no white shows between it and any paint.</summary>
    public Picture Draw(float scale)
    {
        var drawn = Rasterizer.Whole(_svg, _shapes, scale);
        var light = Rasterizer.Whole(_svg, _light, scale);
        if ((FindOtherColor(drawn) ?? FindOtherColor(light)) is { } place)
            throw Fault($"The color at ({place.X / scale:0}, {place.Y / scale:0}) is neither white nor cocoa: " +
                $"lines and eyes are \"{Cocoa}\", and the shapes of a page to color \"#ffffff\"");

        for (var i = 0; i < drawn.Pixels.Length; i += 4)
        {
            var pixel = drawn.Pixels.AsSpan(i, 4);
            KeepLine(pixel);
            Picture.Cover(pixel, light.Pixels.AsSpan(i, 4));
        }
        return new Picture(drawn.Width, drawn.Height, drawn.Pixels);
    }

    /// <summary>Edges have all tones between white and cocoa, but only a fill has the same one in every direction.</summary>
    private static (int X, int Y)? FindOtherColor(Picture drawn)
    {
        for (var y = 1; y < drawn.Height - 1; y++)
            for (var x = 1; x < drawn.Width - 1; x++)
                if (!IsWhiteOrCocoa(drawn.Pixels.AsSpan((y * drawn.Width + x) * 4, 4)) && drawn.IsFlat(x, y))
                    return (x, y);
        return null;
    }

    private static bool IsWhiteOrCocoa(ReadOnlySpan<byte> pixel)
    {
        var isWhite = pixel[0] == pixel[3] && pixel[1] == pixel[3] && pixel[2] == pixel[3];
        return isWhite || (pixel[3] == 255 && pixel[..3].SequenceEqual(_cocoa));
    }

    private static void KeepLine(Span<byte> pixel)
    {
        var (darkness, most) = (0, 0);
        for (var i = 0; i < 3; i++)
        {
            darkness += pixel[3] - pixel[i];
            most += 255 - _cocoa[i];
        }
        var alpha = Math.Clamp((float)darkness / most, 0, 1);
        for (var i = 0; i < 3; i++)
            pixel[i] = (byte)MathF.Round(alpha * _cocoa[i]);
        pixel[3] = (byte)MathF.Round(alpha * 255);
    }

    private PackError Fault(string message) => new(PackError.BadColoring, _svg.File, message);
}
