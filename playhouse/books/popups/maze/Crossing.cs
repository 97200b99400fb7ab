namespace Playhouse.Books;

/// <summary>
/// Where the hero's way leads past enemies. It is free while none of them can be back too soon, so that a hand shows it in time.
/// </summary>
internal sealed class Crossing
{
    /// <summary>Seconds for a hand that shows the way, a child that hesitates, and the hero's steps.</summary>
    private const float Needed = 7;

    /// <summary>Seconds that a hand takes of these.</summary>
    private const float Showing = 3.5f;

    /// <summary>Seconds after which a shorter time must do: some alleys are never free for long.</summary>
    private const float LongestWait = 20;

    private readonly List<Maze.AStarNode> _cells = [];
    private readonly Queue<(int Column, int Row, MazeComponent.Direction Heading, int Steps)> _next = new();
    private readonly HashSet<(int, int, MazeComponent.Direction)> _seen = [];
    private float _waited;

    public bool IsFree { get; private set; } = true;

    /// <summary>The way crosses nobody's.</summary>
    public void Clear()
    {
        _cells.Clear();
        IsFree = true;
    }

    /// <param name="last">The last cell of the way that counts.</param>
    public void Set(List<Maze.AStarNode> way, int last)
    {
        _cells.Clear();
        for (var i = 0; i <= last; i++)
            _cells.Add(way[i]);
        (IsFree, _waited) = (false, 0);
    }

    /// <summary>To be called in every frame.</summary>
    public void Watch(List<MazeComponent> pieces)
    {
        if (_cells.Count == 0)
            return;
        var seconds = float.PositiveInfinity;
        foreach (var piece in pieces)
            if (piece.IsDangerous)
                seconds = MathF.Min(seconds, StepsUntilNear(piece) / piece.speed);
        _waited = IsFree ? 0 : _waited + Clock.FrameTime;
        IsFree = seconds >= (IsFree || _waited > LongestWait ? Needed - Showing : Needed);
    }

    /// <summary>The fewest cells that an enemy has to walk.</summary>
    private float StepsUntilNear(MazeComponent enemy)
    {
        _next.Clear();
        _seen.Clear();
        var (right, up) = MazeComponent.StepOf(enemy.moveDirection);
        // Between two cells it is on its way to the next.
        Add((int)(right > 0 ? MathF.Ceiling(enemy.column) : enemy.column), (int)(up > 0 ? MathF.Ceiling(enemy.row) : enemy.row),
            enemy.moveDirection, 0);
        while (_next.TryDequeue(out var place))
        {
            if (IsNear(place.Column, place.Row))
                return place.Steps;
            foreach (var direction in enemy.FindWaysOn(place.Column, place.Row, place.Heading))
            {
                var (aside, above) = MazeComponent.StepOf(direction);
                Add(place.Column + aside, place.Row + above, direction, place.Steps + 1);
            }
        }
        return float.PositiveInfinity;
    }

    private void Add(int column, int row, MazeComponent.Direction heading, int steps)
    {
        if (_seen.Add((column, row, heading)))
            _next.Enqueue((column, row, heading, steps));
    }

    private bool IsNear(int column, int row)
    {
        foreach (var cell in _cells)
            if (Math.Abs(cell.column - column) <= 1 && Math.Abs(cell.row - row) <= 1)
                return true;
        return false;
    }
}
