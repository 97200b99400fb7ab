using Packer;
using SkiaSharp;

namespace Bookmaker;

/// <summary>Paints a book's cover with its title.</summary>
internal static class CoverPainter
{
    /// <summary>The step between the colors that a cover keeps. Nobody sees it, and the file is a third smaller.</summary>
    private const int ColorStep = 3;

    public static byte[] Paint(Book book, BookFolder folder, Story story)
    {
        var drawing = folder.FindCover() ?? throw new BookError(
            $"{book.Name}: there is no cover: draw content/books/{book.Name}/cover.svg, 600 x 760 pixels, and leave room for the title");
        var words = story.Title ?? throw new BookError(
            $"{book.Name}: {Path.GetFileName(story.File)} is empty: its first line is the book's title");
        var cover = BookFolder.LoadWhole(drawing).Picture;
        var painted = PicturePainter.Paint(cover.Width, cover.Height, canvas =>
        {
            PicturePainter.Draw(canvas, cover, SKRect.Create(cover.Width, cover.Height), default);
            new TitlePainter(canvas, book.CoverTitle).Paint(words);
        });
        foreach (ref var value in painted.Pixels.AsSpan())
            value = (byte)((value + 1) / ColorStep * ColorStep);
        return PictureWriter.ToOpaquePng(painted);
    }
}
