namespace Playhouse.Books;

// Where pieces may walk, and how those do that no finger leads.
public sealed partial class MazeComponent
{
    /// <summary>Whether the piece may walk on a cell.</summary>
    public bool IsCellEmpty(int column, int row) =>
        map != null && maze != null && column >= 0 && row >= 0 && column < maze.columns && row < maze.rows
            && map[column + row * maze.columns];

    /// <summary>Whether no other piece stands before it at this place.</summary>
    internal bool IsWalkable(float column, float row, Direction direction)
    {
        if (map == null)
            return false;
        foreach (var other in maze!.entities)
            if (other != this && Bars(other) && Math.Abs(other.column - column) < 1 && Math.Abs(other.row - row) < 1 && IsAhead(other))
                return false;
        return true;

        bool IsAhead(MazeComponent other) => direction switch
        {
            Direction.Up => other.row > row,
            Direction.Down => other.row < row,
            Direction.Left => other.column < column,
            Direction.Right => other.column > column,
            _ => false,
        };
    }

    /// <summary>Whether it may come so close to a cell that it touches who stands there.</summary>
    internal bool RoamsNear(Maze.AStarNode cell)
    {
        for (var right = -1; right <= 1; right++)
            for (var up = -1; up <= 1; up++)
                if (IsCellEmpty(cell.column + right, cell.row + up))
                    return true;
        return false;
    }

    /// <summary>The directions in which an enemy may leave a cell, in a list that the next call writes anew.</summary>
    internal List<Direction> FindWaysOn(int fromColumn, int fromRow, Direction heading) => _ways.From(fromColumn, fromRow, heading);

    /// <summary>False when something stops it, or without a direction.</summary>
    internal bool Move(Direction direction) => _movement.Move(direction, speed, Clock.FrameTime);

    /// <summary>Walks on to the next middle or edge of a cell. False once it is there.</summary>
    internal bool MoveAlignPosition(Direction direction) => _movement.Align(direction, speed, Clock.FrameTime);

    /// <summary>Goes on from between two cells. When something stands in its way meanwhile, it turns back.</summary>
    internal void GoOn()
    {
        if (!GridMovement.IsAligned(column) || !GridMovement.IsAligned(row))
            MoveAlignPosition(moveDirection);
        else if (!Move(moveDirection))
            moveDirection = Opposite(moveDirection);
    }

    internal bool StepTo(Direction direction)
    {
        moveDirection = direction;
        return Move(direction);
    }

    /// <summary>From its own cell; null when no way leads there.</summary>
    internal IReadOnlyList<Maze.AStarNode>? FindPath(int toColumn, int toRow) =>
        maze!.astar!.Search((int)column, (int)row, toColumn, toRow, this);

    /// <param name="path">From its own cell.</param>
    internal void StepAlong(IReadOnlyList<Maze.AStarNode> path)
    {
        if (path.Count < 2)
            return;
        var next = path[1];
        StepTo(
            next.column > column ? Direction.Right
            : next.column < column ? Direction.Left
            : next.row > row ? Direction.Up
            : Direction.Down);
    }

    private bool Bars(MazeComponent other) =>
        other.HasPlace && !other.trigger && other.CanBeTouched && other.type != Type.Solve
            && !(type == Type.Hero && other.type is Type.Hero or Type.Trail);

    /// <summary>It stays a cell behind the hero.</summary>
    private void TrailMovementUpdate()
    {
        if (maze!.heroComponent is not { } hero)
            return;
        if (!IsOnCell)
            GoOn();
        else if (FindPath((int)hero.column, (int)hero.row) is { Count: > 2 } path)
            StepAlong(path);
    }

    private void EnemyMovementUpdate()
    {
        if (moveDirection == Direction.None)
        {
            var direction = Chance.Pick(EnemyWays.All);
            if (Move(direction))
                moveDirection = direction;
            return;
        }
        var along = moveDirection is Direction.Up or Direction.Down ? row : column;
        if (!GridMovement.IsAligned(along) && MoveAlignPosition(moveDirection))
            return;
        if (IsOnCell && FindWaysOn((int)column, (int)row, moveDirection) is { Count: > 0 } ways)
            moveDirection = Chance.Pick(ways);
        if (!Move(moveDirection))
            moveDirection = Direction.None;
    }
}
