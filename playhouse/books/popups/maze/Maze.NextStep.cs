namespace Playhouse.Books;

// Where the hero should go next: to the nearest thing that it hasn't found, and home once it has all of them.
public sealed partial class Maze
{
    /// <summary>How many cells a hand shows up to the first corner, and after it in <see cref="MostAfter"/>.</summary>
    private const int MostBefore = 4;

    private const int MostAfter = 2;

    private readonly List<AStarNode> _way = [];
    private readonly Crossing _crossing = new();
    private (float Column, float Row, int Missing) _situation;
    private (Vector3 From, Vector3 Corner, Vector3 To)? _step;
    private bool _isSearchDue;

    /// <summary>
    /// The beginning of its way around the first corner; without one near, that lies halfway. It stays until the hero has come to rest
    /// elsewhere, and is null when there is nowhere to go, or while an enemy may come into the way.
    /// </summary>
    internal (Vector3 From, Vector3 Corner, Vector3 To)? NextStep => _crossing.IsFree ? _step : null;

    /// <summary>Searches only once the hero has come to rest.</summary>
    private void UpdateNextStep()
    {
        if (heroComponent is not { } hero)
            return;
        var situation = (hero.column, hero.row, CountMissing());
        if (situation != _situation)
            (_situation, _isSearchDue) = (situation, true);
        else if (_isSearchDue)
            (_isSearchDue, _step) = (false, won ? null : FindNextStep(hero));
        _crossing.Watch(entities);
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
        _way.Clear();
        _crossing.Clear();
        foreach (var piece in entities)
            if (piece.IsMissing)
                Try((int)piece.column, (int)piece.row);
        if (_way.Count == 0)
            foreach (var (column, row) in hero.winPoints)
                Try(column, row);
        return _way.Count > 0 ? BeginningOf(_way) : null;

        void Try(int column, int row)
        {
            if (astar!.Search((int)hero.column, (int)hero.row, column, row, hero) is not { Count: > 1 } way
                || (_way.Count > 0 && way.Count >= _way.Count))
                return;
            _way.Clear();
            _way.AddRange(way);
        }
    }

    /// <summary>It ends before an alley of an enemy, and leads past that in one go.</summary>
    private (Vector3, Vector3, Vector3) BeginningOf(List<AStarNode> way)
    {
        var safe = 0;
        while (safe < way.Count && !IsGuarded(way[safe]))
            safe++;
        safe--;
        var isCrossing = safe < 1;
        if (isCrossing)
            safe = EndOfCrossing(way);
        var corner = EndOfLane(way, 0, isCrossing ? safe : Math.Min(safe, MostBefore));
        var end = EndOfLane(way, corner, isCrossing ? safe : Math.Min(safe, corner + MostAfter));
        if (isCrossing)
            _crossing.Set(way, end);
        var (from, turn, to) = (MiddleOf(way[0]), MiddleOf(way[corner]), MiddleOf(way[end]));
        return (from, turn == to ? (from + to) / 2 : turn, to);
    }

    /// <summary>Where the hero is safe again, and who follows it too.</summary>
    private int EndOfCrossing(List<AStarNode> way)
    {
        var end = 1;
        while (end + 1 < way.Count && (IsGuarded(way[end - 1]) || IsGuarded(way[end])))
            end++;
        return end;
    }

    /// <summary>Whether an enemy can catch somebody there.</summary>
    private bool IsGuarded(AStarNode cell)
    {
        foreach (var piece in entities)
            if (piece.IsDangerous && piece.RoamsNear(cell))
                return true;
        return false;
    }

    private static int EndOfLane(List<AStarNode> way, int from, int last)
    {
        var end = from;
        while (end < last && (way[end + 1].column == way[from].column || way[end + 1].row == way[from].row))
            end++;
        return end;
    }

    private Vector3 MiddleOf(AStarNode cell) => MazeToWorldPosition(cell.column, cell.row);
}
