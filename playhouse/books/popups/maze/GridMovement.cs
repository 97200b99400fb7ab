using Direction = Playhouse.Books.MazeComponent.Direction;

namespace Playhouse.Books;

/// <summary>Walks over a grid: on one axis at a time, and from the middle of a cell to that of the next.</summary>
/// <param name="canEnter">Whether there is a way on a cell, by column and row.</param>
/// <param name="isFree">Whether nobody stands before a place, in the direction of the step that leads there.</param>
/// <param name="onPlaced">Called whenever it has come to a place.</param>
internal sealed class GridMovement(Func<int, int, bool> canEnter, Func<float, float, Direction, bool> isFree, Action onPlaced)
{
    /// <summary>Seconds. Longer frames are cut, so that nothing passes through a wall.</summary>
    private const float LongestStep = 0.02f;

    private delegate bool Step(GridMovement movement, Direction direction, float length);

    /// <summary>Whole numbers are the middles of cells.</summary>
    public float Column { get; private set; }

    public float Row { get; private set; }

    public bool IsOnCell => Column == MathF.Truncate(Column) && Row == MathF.Truncate(Row);

    /// <summary>In the middle of a cell, or on the edge between two.</summary>
    public static bool IsAligned(float place) => place * 2 == MathF.Truncate(place * 2);

    public void PlaceAt(float column, float row)
    {
        (Column, Row) = (column, row);
        onPlaced();
    }

    /// <summary>False when something stops it, or without a direction.</summary>
    /// <param name="speed">Cells a second.</param>
    public bool Move(Direction direction, float speed, float seconds) =>
        InSteps(direction, speed, seconds, static (movement, way, length) => movement.MoveStep(way, length));

    /// <summary>Walks on to the next middle or edge of a cell. False once it is there.</summary>
    public bool Align(Direction direction, float speed, float seconds) =>
        InSteps(direction, speed, seconds, static (movement, way, length) => movement.AlignStep(way, length));

    private bool InSteps(Direction direction, float speed, float seconds, Step step)
    {
        if (direction == Direction.None)
            return false;
        for (var left = Calc.Clamp01(seconds); left > 0; left -= LongestStep)
            if (!step(this, direction, speed * Math.Min(left, LongestStep)))
                return false;
        return true;
    }

    private bool MoveStep(Direction direction, float length)
    {
        var (isUpright, isForward) = (direction is Direction.Up or Direction.Down, direction is Direction.Up or Direction.Right);
        var (from, across) = isUpright ? (Row, Column) : (Column, Row);
        var to = from + (isForward ? length : -length);
        if (!(isUpright ? isFree(Column, to, direction) : isFree(to, Row, direction)))
            return false;
        var entered = Next(to);
        if (entered == Next(from))
        {
            Place(to, across);
            return true;
        }
        var lane = AroundCorner();
        var hasRoom = IsOpen(entered, Floor(isUpright ? lane : across))
            && (Fraction(across) <= (isUpright ? 0 : 0.1f) || IsOpen(entered, Floor(isUpright ? lane : across) + 1));
        Place(hasRoom ? to : Floor(isForward ? to : from), lane);
        return hasRoom;

        int Next(float along) => isForward ? (int)MathF.Ceiling(along) : Floor(along);

        bool IsOpen(int along, int side) => isUpright ? canEnter(side, along) : canEnter(along, side);

        void Place(float along, float side) => PlaceAt(isUpright ? side : along, isUpright ? along : side);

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

    private bool AlignStep(Direction direction, float length)
    {
        var (isUpright, isForward) = (direction is Direction.Up or Direction.Down, direction is Direction.Up or Direction.Right);
        var from = isUpright ? Row : Column;
        if (IsAligned(from))
            return true;
        var target = (isForward ? MathF.Ceiling(from * 2) : MathF.Floor(from * 2)) / 2;
        var hasArrived = length >= Math.Abs(target - from);
        var to = hasArrived ? target : from + (isForward ? length : -length);
        PlaceAt(isUpright ? Column : to, isUpright ? to : Row);
        return !hasArrived;
    }

    private static int Floor(float place) => (int)MathF.Floor(place);

    private static float Fraction(float place) => place % 1;
}
