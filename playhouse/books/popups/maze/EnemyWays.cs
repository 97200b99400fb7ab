using Direction = Playhouse.Books.MazeComponent.Direction;

namespace Playhouse.Books;

/// <summary>
/// The directions among which an enemy of a maze chooses. It turns back only in a dead end, and goes straight on along the side of an
/// open place.
/// </summary>
/// <param name="canEnter">Whether it may walk on a cell, by column and row.</param>
internal sealed class EnemyWays(Func<int, int, bool> canEnter)
{
    public static readonly Direction[] All = [Direction.Up, Direction.Down, Direction.Left, Direction.Right];

    /// <summary>As <see cref="From"/> gave them last.</summary>
    public List<Direction> Found { get; } = [];

    /// <summary>Those in which it may leave a cell, in a list that the next call writes anew.</summary>
    /// <param name="heading">How it came there.</param>
    public List<Direction> From(int column, int row, Direction heading)
    {
        Found.Clear();
        foreach (var direction in All)
            if (IsOpen(direction))
                Found.Add(direction);
        var back = MazeComponent.Opposite(heading);
        if (Found.Count > 1)
            Found.Remove(back);
        if (IsOpen(heading))
            foreach (var side in All)
                if (side != heading && side != back && IsOpen(side) && IsOpen(side, back))
                    Found.Remove(side);
        return Found;

        // The next cell, or the one that a second step leads to.
        bool IsOpen(Direction direction, Direction then = Direction.None)
        {
            var ((right, up), (moreRight, moreUp)) = (MazeComponent.StepOf(direction), MazeComponent.StepOf(then));
            return canEnter(column + right + moreRight, row + up + moreUp);
        }
    }
}
