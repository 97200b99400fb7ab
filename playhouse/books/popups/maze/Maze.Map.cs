namespace Playhouse.Books;

// Reads the book's map of a maze: lists of cells, which are counted row by row from the lower left.
public sealed partial class Maze
{
    /// <summary>
    /// "way" is for the hero and its followers, "in" is where they start, "out" the goal; the id of any other piece gives it its own
    /// cells.
    /// </summary>
    private void ReadMap(Table map)
    {
        string? fault = null;
        foreach (var (key, value) in map)
        {
            if (BookTables.ToArray<int>(value) is not { Length: > 0 } cells)
                continue;
            if (Array.Exists(cells, cell => cell < 0 || cell >= columns * rows))
            {
                fault = $"the maze has no such cells: \"{key}\" names {string.Join(", ", cells)}";
                continue;
            }
            var points = Array.ConvertAll(cells, cell => (cell % columns, cell / columns));
            if (key is int id)
                Place(id, cells, points);
            foreach (var piece in entities)
            {
                var isHero = piece.type == MazeComponent.Type.Hero;
                switch (key)
                {
                    case "way" when isHero || piece.type == MazeComponent.Type.Trail: piece.map = Walkable(cells); break;
                    case "in" when isHero: piece.spawnPoints = points; break;
                    case "out" when isHero: piece.winPoints = points; break;
                }
            }
        }
        if (fault != null)
            throw new FormatException(fault);
    }

    private void Place(int id, int[] cells, (int, int)[] points)
    {
        if (scene.project.Find<Node>(id)?.mazeComponent is not { type: not MazeComponent.Type.Hero } piece)
            return;
        piece.maze = this;
        piece.spawnPoints = points;
        if (piece.type != MazeComponent.Type.Trail)
            piece.map = Walkable(cells);
    }

    private bool[] Walkable(int[] cells)
    {
        var walkable = new bool[columns * rows];
        foreach (var cell in cells)
            walkable[cell] = true;
        return walkable;
    }
}
