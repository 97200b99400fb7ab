namespace Bookmaker;

/// <summary>
/// The cells of a game as text, a letter for each. In the finished book they have numbers, row by row from the lower left.
/// </summary>
internal sealed class CellMap
{
    private readonly string[] _rows;

    private CellMap(string[] rows) => _rows = rows;

    public int Columns => _rows[0].Length;

    public int Rows => _rows.Length;

    public int Count => Columns * Rows;

    public char this[int cell] => _rows[Rows - 1 - cell / Columns][cell % Columns];

    /// <param name="page">Is told when the text is no rectangle.</param>
    public static CellMap Read(Page page, string text)
    {
        var rows = text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        if (rows.Length == 0)
            throw page.Fault("its map is empty");
        if (Array.FindIndex(rows, row => row.Length != rows[0].Length) is >= 0 and var odd)
            throw page.Fault($"row {odd + 1} of its map has {rows[odd].Length} cells, and the first has {rows[0].Length}");
        return new CellMap(rows);
    }

    public int[] Where(Func<char, bool> fits) => [.. Enumerable.Range(0, Count).Where(cell => fits(this[cell]))];

    /// <summary>All that can be reached from a cell in straight steps.</summary>
    public HashSet<int> ReachedFrom(int start, Func<char, bool> isOpen)
    {
        var reached = new HashSet<int>([start]);
        var edge = new Queue<int>([start]);
        while (edge.TryDequeue(out var cell))
            foreach (var next in Around(cell))
                if (isOpen(this[next]) && reached.Add(next))
                    edge.Enqueue(next);
        return reached;
    }

    /// <summary>The neighbors of a cell: above, below, to the left and to the right.</summary>
    public IEnumerable<int> Around(int cell)
    {
        var column = cell % Columns;
        if (column > 0)
            yield return cell - 1;
        if (column < Columns - 1)
            yield return cell + 1;
        if (cell >= Columns)
            yield return cell - Columns;
        if (cell + Columns < Count)
            yield return cell + Columns;
    }
}
