using SkiaSharp;

namespace Bookmaker;

/// <summary>
/// Cuts pictures into pieces with knobs. The cut depends on nothing but the numbers of columns and rows, so all pictures that have them
/// share its outlines.
/// </summary>
internal sealed class JigsawCut(int columns, int rows)
{
    /// <summary>Every puzzle is as large, in pixels.</summary>
    public const int Width = 1024;

    public const int Height = 768;

    /// <summary>Pixels around an outline that belong to its piece, as its edge is soft.</summary>
    private const int Around = 3;

    public string Name => $"{columns}x{rows}";

    private float KnobSize => MathF.Min((float)Width / columns, (float)Height / rows);

    /// <summary>The outlines on one sheet, and where they belong, as the player reads them.</summary>
    public (byte[] Outlines, byte[] Data) Make()
    {
        var pieces = Enumerable.Range(0, columns * rows).Select(i => PieceAt(i % columns, i / columns)).ToArray();
        var (cellWidth, cellHeight) = (pieces.Max(piece => piece.Frame.Width), pieces.Max(piece => piece.Frame.Height));
        var sheet = new JigsawSheet(cellWidth * columns, cellHeight * rows);
        var records = new List<object?>();
        foreach (var (i, (outline, frame)) in pieces.Index())
        {
            var corner = new SKPointI(i % columns * cellWidth, i / columns * cellHeight);
            sheet.Draw(outline, frame, corner);
            records.Add(Describe(frame, corner, sheet));
            outline.Dispose();
        }
        return (sheet.Encode(), BOR.Encode(new Table { ["atlas_count"] = 1, ["pieces"] = records }));
    }

    private static Table Describe(SKRectI frame, SKPointI onSheet, JigsawSheet sheet)
    {
        var half = new Vector2(frame.Width, frame.Height) / 2;
        var middle = new Vector2(frame.MidX, frame.MidY);
        Vector2[] corners = [-half, (half.X, -half.Y), half, (-half.X, half.Y)];
        return new Table
        {
            ["duplicate_index"] = -1,
            ["atlas"] = 0,
            ["x"] = frame.MidX - Width / 2,
            ["y"] = Height / 2 - frame.MidY,
            ["w"] = frame.Width,
            ["h"] = frame.Height,
            ["vertices"] = Array.ConvertAll(corners, corner => new Vector3(corner.X / 100, corner.Y / 100, 0)),
            ["uv0"] = Array.ConvertAll(corners, corner => Share(
                new Vector2(onSheet.X, onSheet.Y) + half + (corner.X, -corner.Y), sheet.Width, sheet.Height)),
            ["uv1"] = Array.ConvertAll(corners, corner => Share(middle + (corner.X, -corner.Y), Width, Height)),
        };
    }

    /// <summary>A pixel's place from the lower left corner, in shares of the picture's size.</summary>
    private static Vector2 Share(Vector2 pixel, float width, float height) => new(pixel.X / width, 1 - pixel.Y / height);

    /// <summary>Its outline, and the even number of pixels around it.</summary>
    private (SKPath Outline, SKRectI Frame) PieceAt(int column, int row)
    {
        using var line = new SKPathBuilder();
        line.MoveTo(Corner(column, row));
        Across(column, row).AddTo(line, isBackward: false);
        Down(column + 1, row).AddTo(line, isBackward: false);
        Across(column, row + 1).AddTo(line, isBackward: true);
        Down(column, row).AddTo(line, isBackward: true);
        line.Close();
        var outline = line.Detach();
        var frame = SKRectI.Ceiling(outline.TightBounds, outwards: true);
        frame.Inflate(Around, Around);
        frame.Right += frame.Width % 2;
        frame.Bottom += frame.Height % 2;
        return (outline, frame);
    }

    private SKPoint Corner(int column, int row) => new((float)Width * column / columns, (float)Height * row / rows);

    /// <summary>The line above a piece.</summary>
    private Notch Across(int column, int row) =>
        Between(Corner(column, row), Corner(column + 1, row), row % rows == 0, column * 31 + row * 17);

    /// <summary>The line at the left of a piece.</summary>
    private Notch Down(int column, int row) =>
        Between(Corner(column, row), Corner(column, row + 1), column % columns == 0, column * 13 + row * 41 + 7);

    /// <param name="seed">Knobs go to either side, and not all from the very middle.</param>
    private Notch Between(SKPoint from, SKPoint to, bool isEdge, int seed)
    {
        if (isEdge)
            return Notch.Straight(from, to);
        var chance = (uint)(seed + 1) * 2654435761u;
        return new Notch(from, to, KnobSize, (chance >> 16 & 1) == 0 ? 1 : -1, ((chance >> 20 & 15) - 7.5f) / 100);
    }
}
