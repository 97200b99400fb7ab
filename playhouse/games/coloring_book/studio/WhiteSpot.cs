namespace Playhouse.Games.ColoringBook;

/// <summary>A square on the page that lies in one area and has no paint yet, in pixels of the sheet.</summary>
internal readonly record struct WhiteSpot(Vector2 Middle, float Size)
{
    /// <summary>Size in pixels below which a spot isn't worth a hint.</summary>
    private const float SmallestSize = 120;

    /// <summary>Distance in pixels between those that are looked at.</summary>
    private const int Step = 10;

    /// <summary>First row to look at, in these steps. At the lower edge most of the hand would be out of the picture.</summary>
    private const int FirstRow = 10;

    /// <summary>
    /// The widest one in the area that has most left to paint. What is drawn comes before the background, which reaches the sheet's sides.
    /// Null when nothing large is white any more.
    /// </summary>
    public static WhiteSpot? Find(Sheet sheet)
    {
        var white = (Color32)Color.White;
        var spots = new (WhiteSpot Widest, int Pixels, bool IsAtSide)[byte.MaxValue + 1];
        // How many steps wide the largest square is whose upper right corner lies in each column: of this row, and of the one below.
        var (sides, below) = (new int[sheet.Paint.Width / Step], new int[sheet.Paint.Width / Step]);
        for (var row = FirstRow; row < sheet.Paint.Height / Step; row++, (sides, below) = (below, sides))
            for (var column = 0; column < sides.Length; column++)
            {
                int x = column * Step, y = row * Step;
                var isWhite = sheet.Paint[x, y] == white;
                var goesOn = isWhite && column > 0 && IsOneArea(sheet.Areas, x, y);
                sides[column] = goesOn ? 1 + Math.Min(sides[column - 1], Math.Min(below[column], below[column - 1])) : isWhite ? 1 : 0;
                if (!isWhite)
                    continue;
                ref var spot = ref spots[sheet.Areas[x, y]];
                spot.Pixels++;
                spot.IsAtSide |= column == 0 || column == sides.Length - 1;
                var size = (sides[column] - 1) * Step;
                if (size > spot.Widest.Size)
                    spot.Widest = new WhiteSpot((x - size / 2f, y - size / 2f), size);
            }
        return spots.Where(spot => spot.Widest.Size >= SmallestSize).OrderBy(spot => spot.IsAtSide).ThenByDescending(spot => spot.Pixels)
            .Select(spot => (WhiteSpot?)spot.Widest).FirstOrDefault();
    }

    private static bool IsOneArea(PageAreas areas, int x, int y)
    {
        var area = areas[x, y];
        return areas[x - Step, y] == area && areas[x, y - Step] == area && areas[x - Step, y - Step] == area;
    }
}
