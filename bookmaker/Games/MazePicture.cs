using Packer;
using SkiaSharp;

namespace Bookmaker;

/// <summary>
/// Draws a maze: bushes, rocks or whatever else it is given stand close together in the cells of its walls. A hundred pixels of their
/// drawings are a cell. First come the first parts of all, then the second ones, so that a hedge has one shade and one top.
/// </summary>
internal static class MazePicture
{
    private const int Width = 1280;
    private const int Height = 960;
    private const float CellOfDrawing = 100;

    /// <summary>Radius of the picture's corners in pixels, the same as that of the window around it.</summary>
    private const float Roundness = 32;

    private static readonly SKColor _shadow = new(0x3b, 0x2a, 0x33, 0x30);

    /// <param name="ground">Fills the picture.</param>
    /// <param name="walls">What they are made of, by chance. What comes twice is seen more often.</param>
    public static Picture Draw(CellMap map, Func<char, bool> isWall, Picture ground, IReadOnlyList<Figure> walls)
    {
        var spots = SpotsOf(map, isWall).OrderBy(spot => spot.Y).ToArray();
        return PicturePainter.Paint(Width, Height, canvas =>
        {
            var whole = new SKRect(0, 0, Width, Height);
            canvas.ClipRoundRect(new SKRoundRect(whole, Roundness), antialias: true);
            Paint(canvas, ground, whole);
            canvas.Scale((float)Width / map.Columns, (float)Height / map.Rows);
            PaintShadow(canvas, spots);
            for (var part = 0; part < walls.Max(wall => wall.Nodes.Count); part++)
                foreach (var spot in spots)
                    PaintPart(canvas, spot, walls, part);
        });
    }

    /// <summary>The middles of all walls, and of the places where two or four of them meet, in cells from the upper left.</summary>
    private static IEnumerable<SKPoint> SpotsOf(CellMap map, Func<char, bool> isWall)
    {
        for (var y = 0; y <= 2 * map.Rows; y++)
            for (var x = 0; x <= 2 * map.Columns; x++)
                if (IsWall(x - 1, y - 1) && IsWall(x, y - 1) && IsWall(x - 1, y) && IsWall(x, y))
                    yield return new(x / 2f, y / 2f);

        // Walls go on beyond the edge.
        bool IsWall(int halfColumn, int halfRow)
        {
            var (column, row) = (Math.Clamp(halfColumn / 2, 0, map.Columns - 1), Math.Clamp(halfRow / 2, 0, map.Rows - 1));
            return isWall(map[(map.Rows - 1 - row) * map.Columns + column]);
        }
    }

    /// <summary>One flat shape, to the lower right.</summary>
    private static void PaintShadow(SKCanvas canvas, SKPoint[] spots)
    {
        using var outline = new SKPathBuilder();
        foreach (var spot in spots)
            outline.AddCircle(spot.X + 0.08f, spot.Y + 0.16f, 0.56f);
        using var shape = outline.Detach();
        using var paint = new SKPaint { IsAntialias = true, Color = _shadow };
        canvas.DrawPath(shape, paint);
    }

    private static void PaintPart(SKCanvas canvas, SKPoint spot, IReadOnlyList<Figure> walls, int part)
    {
        // The same place always has the same bush.
        var chance = new Random((int)(spot.X * 2) * 7919 ^ (int)(spot.Y * 2) * 1_299_709);
        var wall = walls[chance.Next(walls.Count)];
        if (wall.Nodes.ElementAtOrDefault(part)?.Picture is not { } picture)
            return;
        canvas.Save();
        canvas.Translate(spot);
        canvas.Scale((chance.Next(2) == 0 ? 1 : -1) / CellOfDrawing, 1 / CellOfDrawing);
        var (middle, corner) = (wall.Nodes[0].Pivot, picture.Corner);
        Paint(canvas, picture, SKRect.Create(
            corner.X - middle.X, corner.Y - middle.Y, picture.Width / picture.Scale, picture.Height / picture.Scale));
        canvas.Restore();
    }

    private static void Paint(SKCanvas canvas, Picture picture, SKRect box) =>
        PicturePainter.Draw(canvas, picture, box, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
}
