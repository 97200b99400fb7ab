using Type = Playhouse.Books.MazeComponent.Type;

namespace Playhouse.Books;

/// <summary>
/// What the hero of a maze or a follower touches on its way. The book hears of it, and an enemy sends them all back to the start.
/// </summary>
internal sealed class MazeContacts(MazeComponent walker)
{
    /// <summary>Cells between the middles of two pieces that touch each other.</summary>
    private const float Reach = 0.75f;

    private const float EnemyReach = 1.25f;

    /// <summary>The pieces that the hero touches now.</summary>
    public List<MazeComponent> Active { get; } = [];

    public void CheckHero()
    {
        var maze = walker.maze!;
        for (var i = Active.Count - 1; i >= 0; i--)
            if (Active[i] is var left && !IsNear(left, Reach))
            {
                Active.RemoveAt(i);
                TellOfCollision(left, "Out");
            }
        // What they call may put more pieces there.
        for (var i = 0; i < maze.entities.Count; i++)
        {
            var piece = maze.entities[i];
            if (piece == walker || !Touches(piece) || Active.Contains(piece))
                continue;
            if (piece.type == Type.Enemy)
            {
                maze.StartOver();
                return;
            }
            Active.Add(piece);
            if (piece.type == Type.Solve)
                TellOfFind(piece);
            TellOfCollision(piece, "In");
        }
        foreach (var (winColumn, winRow) in walker.winPoints)
            if (IsNear(winColumn, winRow, Reach))
            {
                maze.Win();
                return;
            }
    }

    public void CheckTrail()
    {
        foreach (var piece in walker.maze!.entities)
            if (piece.type == Type.Enemy && Touches(piece))
            {
                walker.maze.StartOver();
                return;
            }
    }

    private bool Touches(MazeComponent piece) =>
        piece.HasPlace && piece.CanBeTouched && IsNear(piece, piece.type == Type.Enemy ? EnemyReach : Reach);

    private bool IsNear(MazeComponent piece, float reach) => IsNear(piece.column, piece.row, reach);

    private bool IsNear(float column, float row, float reach) =>
        Math.Abs(column - walker.column) <= reach && Math.Abs(row - walker.row) <= reach;

    private void TellOfCollision(MazeComponent piece, string exit)
    {
        foreach (var action in walker.maze!.scene.allSceneActions.OfType<MazeOnCollisionAction>().ToArray())
            if (action.isActive && action.targetNode == piece.Original.node)
                action.InvokeRelations(exit);
    }

    private void TellOfFind(MazeComponent piece)
    {
        foreach (var action in walker.maze!.scene.allSceneActions.OfType<MazeOnSolveAction>().ToArray())
            if (action.targetNode == piece.Original.node)
                action.InvokeRelations("In");
    }
}
