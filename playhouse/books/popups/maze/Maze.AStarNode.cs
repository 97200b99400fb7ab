namespace Playhouse.Books;

public sealed partial class Maze
{
    /// <summary>A cell, as the search for ways asks for it.</summary>
    internal sealed class AStarNode(int column, int row) : IPathNode<MazeComponent>
    {
        public readonly int column = column;
        public readonly int row = row;

        public float IsWalkable(MazeComponent context) => context.IsCellEmpty(column, row) ? 1 : 0;

        public bool CanPassDiagonally(MazeComponent context) => false;
    }
}
