namespace Playhouse.Books;

// What happens when the hero or a follower touches other pieces.
public sealed partial class MazeComponent
{
    /// <summary>Cells between the middles of two pieces that touch each other.</summary>
    private const float Reach = 0.75f;

    private const float EnemyReach = 1.25f;

    /// <summary>The pieces that the hero touches now.</summary>
    internal readonly List<MazeComponent> activeCollisions = [];

    /// <summary>Whether it may come so close to a cell that it touches who stands there.</summary>
    internal bool RoamsNear(Maze.AStarNode cell)
    {
        for (var right = -1; right <= 1; right++)
            for (var up = -1; up <= 1; up++)
                if (IsCellEmpty(cell.column + right, cell.row + up))
                    return true;
        return false;
    }

    private void CheckHeroCollisions()
    {
        for (var i = activeCollisions.Count - 1; i >= 0; i--)
            if (activeCollisions[i] is var left && !IsNear(left, Reach))
            {
                activeCollisions.RemoveAt(i);
                TellOfCollision(left, "Out");
            }
        // What they call may put more pieces there.
        for (var i = 0; i < maze!.entities.Count; i++)
        {
            var piece = maze.entities[i];
            if (piece == this || !Touches(piece) || activeCollisions.Contains(piece))
                continue;
            if (piece.type == Type.Enemy)
            {
                maze.StartOver();
                return;
            }
            activeCollisions.Add(piece);
            if (piece.type == Type.Solve)
                TellOfFind(piece);
            TellOfCollision(piece, "In");
        }
        foreach (var (winColumn, winRow) in winPoints)
            if (IsNear(winColumn, winRow, Reach))
            {
                maze.Win();
                return;
            }
    }

    private void CheckTrailCollisions()
    {
        foreach (var piece in maze!.entities)
            if (piece.type == Type.Enemy && Touches(piece))
            {
                maze.StartOver();
                return;
            }
    }

    private bool Touches(MazeComponent piece) =>
        piece.HasPlace && piece.CanBeTouched && IsNear(piece, piece.type == Type.Enemy ? EnemyReach : Reach);

    private bool IsNear(MazeComponent piece, float reach) => IsNear(piece.column, piece.row, reach);

    private bool IsNear(float otherColumn, float otherRow, float reach) =>
        Math.Abs(otherColumn - column) <= reach && Math.Abs(otherRow - row) <= reach;

    private void TellOfCollision(MazeComponent piece, string exit)
    {
        foreach (var action in maze!.scene.allSceneActions.OfType<MazeOnCollisionAction>().ToArray())
            if (action.isActive && action.targetNode == piece.Original.node)
                action.InvokeRelations(exit);
    }

    private void TellOfFind(MazeComponent piece)
    {
        foreach (var action in maze!.scene.allSceneActions.OfType<MazeOnSolveAction>().ToArray())
            if (action.targetNode == piece.Original.node)
                action.InvokeRelations("In");
    }
}
