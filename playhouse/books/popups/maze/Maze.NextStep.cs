namespace Playhouse.Books;

// Where the hero should go next: to the nearest thing that it hasn't found, and home once it has all of them.
public sealed partial class Maze
{
    /// <summary>How many cells a hand shows up to the first corner, and after it in <see cref="MostAfter"/>.</summary>
    private const int MostBefore = 4;

    private const int MostAfter = 2;

    private (float Column, float Row, int Missing) _situation;
    private bool _isSearchDue;

    /// <summary>
    /// The beginning of its way around the first corner; without one near, that lies halfway. It stays until the hero has come to rest
    /// elsewhere, and is null when there is nowhere to go.
    /// </summary>
    internal (Vector3 From, Vector3 Corner, Vector3 To)? NextStep { get; private set; }

    /// <summary>Searches only once the hero has come to rest.</summary>
    private void UpdateNextStep()
    {
        if (heroComponent is not { } hero)
            return;
        var situation = (hero.column, hero.row, CountMissing());
        if (situation != _situation)
            (_situation, _isSearchDue) = (situation, true);
        else if (_isSearchDue)
            (_isSearchDue, NextStep) = (false, won ? null : FindNextStep(hero));
    }

    private int CountMissing()
    {
        var missing = 0;
        foreach (var piece in entities)
            if (piece.IsMissing)
                missing++;
        return missing;
    }

    private (Vector3, Vector3, Vector3)? FindNextStep(MazeComponent hero)
    {
        (Vector3, Vector3, Vector3)? step = null;
        var shortest = int.MaxValue;
        foreach (var piece in entities)
            if (piece.IsMissing)
                Try((int)piece.column, (int)piece.row);
        if (step == null)
            foreach (var (column, row) in hero.winPoints)
                Try(column, row);
        return step;

        void Try(int column, int row)
        {
            if (astar!.Search((int)hero.column, (int)hero.row, column, row, hero) is { Count: > 1 } way && way.Count < shortest)
                (shortest, step) = (way.Count, BeginningOf(way));
        }
    }

    private (Vector3, Vector3, Vector3) BeginningOf(IReadOnlyList<AStarNode> way)
    {
        var corner = EndOfLane(way, 0, MostBefore);
        var (from, turn, to) = (MiddleOf(way[0]), MiddleOf(way[corner]), MiddleOf(way[EndOfLane(way, corner, MostAfter)]));
        return (from, turn == to ? (from + to) / 2 : turn, to);
    }

    private static int EndOfLane(IReadOnlyList<AStarNode> way, int from, int most)
    {
        var end = from;
        while (end + 1 < way.Count && end < from + most
            && (way[end + 1].column == way[from].column || way[end + 1].row == way[from].row))
            end++;
        return end;
    }

    private Vector3 MiddleOf(AStarNode cell) => MazeToWorldPosition(cell.column, cell.row);
}
