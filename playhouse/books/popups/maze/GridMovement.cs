namespace Playhouse.Books;

// How pieces move: on one axis at a time, from the middle of a cell to that of the next.
public sealed partial class MazeComponent
{
    /// <summary>Longer frames are cut, so that nothing passes through a wall.</summary>
    private const float LongestStep = 0.02f;

    private delegate bool Step(MazeComponent piece, Direction direction, float seconds);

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

    /// <summary>False when something stops it, or without a direction.</summary>
    internal bool Move(Direction direction) => InSteps(direction, static (piece, way, seconds) => piece.MoveStep(way, seconds));

    /// <summary>Walks on to the next middle or edge of a cell. False once it is there.</summary>
    internal bool MoveAlignPosition(Direction direction) =>
        InSteps(direction, static (piece, way, seconds) => piece.AlignStep(way, seconds));

    private bool Bars(MazeComponent other) =>
        other.HasPlace && !other.trigger && other.CanBeTouched && other.type != Type.Solve
            && !(type == Type.Hero && other.type is Type.Hero or Type.Trail);

    private bool InSteps(Direction direction, Step step)
    {
        if (direction == Direction.None)
            return false;
        for (var left = Calc.Clamp01(Clock.FrameTime); left > 0; left -= LongestStep)
            if (!step(this, direction, Math.Min(left, LongestStep)))
                return false;
        return true;
    }

    private bool MoveStep(Direction direction, float seconds)
    {
        var (isUpright, isForward) = (direction is Direction.Up or Direction.Down, direction is Direction.Up or Direction.Right);
        var (from, across) = isUpright ? (row, column) : (column, row);
        var to = from + (isForward ? speed : -speed) * seconds;
        if (!(isUpright ? IsWalkable(column, to, direction) : IsWalkable(to, row, direction)))
            return false;
        var entered = Next(to);
        if (entered == Next(from))
        {
            Place(to, across);
            return true;
        }
        var lane = AroundCorner();
        var isFree = IsOpen(entered, Floor(isUpright ? lane : across))
            && (Fraction(across) <= (isUpright ? 0 : 0.1f) || IsOpen(entered, Floor(isUpright ? lane : across) + 1));
        Place(isFree ? to : Floor(isForward ? to : from), lane);
        return isFree;

        int Next(float along) => isForward ? (int)MathF.Ceiling(along) : Floor(along);

        bool IsOpen(int along, int side) => isUpright ? IsCellEmpty(side, along) : IsCellEmpty(along, side);

        void Place(float along, float side) => SetPosition(isUpright ? side : along, isUpright ? along : side);

        // Who only just brushes a corner slips into the lane beside it.
        float AroundCorner()
        {
            var beside = direction == Direction.Up ? Floor(to) : entered;
            var side = across;
            if (Fraction(side) > 0.9f && !IsOpen(entered, Floor(side)) && IsOpen(beside, Floor(side) + 1))
                side = Floor(side) + 1;
            if (Fraction(side) < 0.1f && !IsOpen(entered, Floor(side) + 1) && IsOpen(beside, Floor(side)))
                side = Floor(side);
            return side;
        }
    }

    private bool AlignStep(Direction direction, float seconds)
    {
        var (isUpright, isForward) = (direction is Direction.Up or Direction.Down, direction is Direction.Up or Direction.Right);
        var from = isUpright ? row : column;
        if (IsAligned(from))
            return true;
        var target = (isForward ? MathF.Ceiling(from * 2) : MathF.Floor(from * 2)) / 2;
        var way = speed * seconds;
        var hasArrived = way >= Math.Abs(target - from);
        var to = hasArrived ? target : from + (isForward ? way : -way);
        SetPosition(isUpright ? column : to, isUpright ? to : row);
        return !hasArrived;
    }

    /// <summary>In the middle of a cell, or on the edge between two.</summary>
    private static bool IsAligned(float place) => place * 2 == MathF.Truncate(place * 2);

    private static int Floor(float place) => (int)MathF.Floor(place);

    private static float Fraction(float place) => place % 1;
}
