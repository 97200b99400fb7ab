using Packer;
using SkiaSharp;

namespace Bookmaker;

/// <summary>Draws a page as it looks when it opens, before anything moves. The paper below, with its text, is left out.</summary>
internal static class PagePainter
{
    private const int Width = 1920;
    private const int Height = 800;

    /// <summary>The middle of the page.</summary>
    private static readonly SKMatrix _middle = SKMatrix.CreateTranslation(960, 540);

    /// <summary>A strip as wide as both printed pages shows, without their sky, where the text is.</summary>
    private static readonly SKMatrix _middleOfSpread = SKMatrix.CreateTranslation(960, 230).PreConcat(SKMatrix.CreateScale(1.25f, 1.25f));

    /// <param name="shrink">How many pixels of the page become one, on each side.</param>
    public static Picture Draw(Page page, int shrink)
    {
        var painter = new ThingPainter { IsSmall = true };
        if (page.IsPrinted)
            foreach (var thing in page.Printed.Where(thing => thing.Look is not TextLook))
                painter.Add(thing, _middleOfSpread);
        else if (page.IsSpread)
            StandUpPainter.Add(page, painter);
        else
            // The camera with all that stays on the screen is the first node of its page.
            foreach (var thing in page.Things.OrderBy(thing => thing != page.Screen))
                painter.Add(thing, _middle);

        return Shrink(PicturePainter.Paint(Width, Height, canvas =>
        {
            canvas.Clear(PicturePainter.ColorOf(Color.Parse(page.Background)));
            painter.PaintOn(canvas);
        }), shrink);
    }

    /// <summary>Each pixel is the mean of those that it stands for, so that fine lines stay calm.</summary>
    private static Picture Shrink(Picture picture, int by)
    {
        var small = new Picture(Width / by, Height / by, new byte[Width / by * (Height / by) * 4]);
        Span<int> sums = stackalloc int[small.Width * 4];
        for (var y = 0; y < small.Height; y++)
        {
            sums.Clear();
            foreach (var row in Enumerable.Range(y * by, by))
            {
                var line = picture.Row(row);
                for (var x = 0; x < line.Length; x++)
                    sums[x / 4 / by * 4 + x % 4] += line[x];
            }
            var shrunk = small.Row(y);
            for (var x = 0; x < shrunk.Length; x++)
                shrunk[x] = (byte)((sums[x] + by * by / 2) / (by * by));
        }
        return small;
    }
}
