namespace Playhouse.Books;

/// <summary>
/// The board of mazes: a picture with a grid over it. The pieces are nodes of the popup's scene, and it brings them together with the
/// book's map and the child's finger.
/// </summary>
public sealed partial class Maze : Component
{
    /// <summary>Units of the world for a pixel of the picture.</summary>
    internal const float SCALE = 0.038f;

    private const float Width = 1024 * SCALE;
    private const float Height = 768 * SCALE;

    internal Player player = null!;
    internal Canvas canvas = null!;

    /// <summary>The picture with the walls, over the whole grid.</summary>
    internal RawImage image = null!;

    internal SpatialAStar<AStarNode, MazeComponent>? astar;
    internal Scene scene = null!;
    internal int columns;
    internal int rows;

    /// <summary>All pieces, also those that were copied for further cells.</summary>
    internal readonly List<MazeComponent> entities = [];

    /// <summary>Every piece stands still.</summary>
    internal bool won;

    internal MazeComponent? heroComponent;
    internal Action? onComplete;

    private int _pose;

    /// <summary>Gives the pieces of a scene their places, which they take when the scene becomes active.</summary>
    /// <param name="picture">Null shows none.</param>
    /// <param name="map">Cells by what they are for; see <see cref="ReadMap"/>.</param>
    public void Create(Scene popup, Texture? picture, int columnCount, int rowCount, Table? map, bool joystickControl, Action? whenDone)
    {
        scene = popup;
        columns = columnCount;
        rows = rowCount;
        onComplete = whenDone;
        won = false;
        astar = null;
        heroComponent = null;
        (_step, _isSearchDue) = (null, true);
        _crossing.Clear();
        entities.Clear();
        image.Texture = picture;
        image.SceneObject.Active = picture != null;
        if (!BasePopup.IsGrid(columns, rows) || map == null)
            throw new FormatException($"the maze has {(map == null ? "no map" : $"{columns} columns and {rows} rows")}");
        astar = new(MakeGrid());
        foreach (var element in scene.ChildrenEnumerator)
            if (element.mazeComponent is { } piece)
                Take(piece, joystickControl);
        ReadMap(map);
    }

    /// <summary>The middle of a cell, or a point between several.</summary>
    public Vector3 MazeToWorldPosition(float column, float row) =>
        ((column + 0.5f) * Width / columns - Width / 2, (row + 0.5f) * Height / rows - Height / 2, 0);

    /// <summary>A cell spans from its number to the next.</summary>
    public Vector2 WorldToMazePosition(Vector3 position) =>
        ((position.X + Width / 2) / (Width / columns), (position.Y + Height / 2) / (Height / rows));

    /// <summary>Ends the maze, since the hero is at home. The book's own actions follow, or else the popup closes.</summary>
    public void Win()
    {
        if (player.loading)
            return;
        won = true;
        var actions = scene.allSceneActions.OfType<MazeOnCompleteAction>().ToArray();
        foreach (var action in actions)
            action.Complete();
        if (actions.Length == 0)
            onComplete?.Invoke();
    }

    /// <summary>Sends the hero and its followers back to the start, as an enemy has caught one of them.</summary>
    internal void StartOver()
    {
        foreach (var piece in entities)
            if (piece.type is MazeComponent.Type.Hero or MazeComponent.Type.Trail)
                piece.Spawn();
    }

    protected override void OnFrame()
    {
        if (heroComponent is not { } hero || scene.sceneCamera?.renderCamera is not { } view)
            return;
        foreach (var touch in Touches.All)
        {
            var point = WorldToMazePosition(view.ToWorld(touch.Position));
            if (touch.HasEnded || player.loading || !Leads(point, hero))
                continue;
            var (column, row) = CellNear(point, hero);
            hero.MoveHeroTo(column, row, touch.Phase == TouchPhase.Began);
            return;
        }
        hero.MoveHeroFingerUp();
    }

    /// <summary>The picture stays below the pieces, wherever the camera looks.</summary>
    protected override void OnLateFrame()
    {
        UpdateNextStep();
        if (!canvas.Transform.ChangedSince(ref _pose))
            return;
        image.Rect.Size = new Vector2(Width, Height) / canvas.Transform.WorldScale.X;
        image.Transform.Position = Vector3.Zero;
    }

    protected override void OnDisable()
    {
        entities.Clear();
        scene = null!;
        heroComponent = null;
        astar = null;
        onComplete = null;
        image.Texture = null;
    }

    /// <summary>The cell at a point. Over a wall it is the way beside it.</summary>
    private static (int Column, int Row) CellNear(Vector2 point, MazeComponent hero)
    {
        var (column, row) = ((int)point.X, (int)point.Y);
        ReadOnlySpan<(int, int)> cells =
        [
            (column, row),
            ((int)(point.X + 0.5f), row),
            ((int)(point.X - 0.5f), row),
            (column, (int)(point.Y + 0.5f)),
            (column, (int)(point.Y - 0.5f)),
        ];
        foreach (var (nearColumn, nearRow) in cells)
            if (hero.IsCellEmpty(nearColumn, nearRow))
                return (nearColumn, nearRow);
        return (column, row);
    }

    /// <summary>A thumb that holds the tablet beside the board would draw the hero back.</summary>
    private bool Leads(Vector2 point, MazeComponent hero) =>
        hero.joystickControl || new Rect(0, 0, columns, rows).Contains(point);

    private AStarNode[,] MakeGrid()
    {
        var grid = new AStarNode[columns, rows];
        for (var column = 0; column < columns; column++)
            for (var row = 0; row < rows; row++)
                grid[column, row] = new AStarNode(column, row);
        return grid;
    }

    private void Take(MazeComponent piece, bool joystickControl)
    {
        piece.maze = this;
        piece.joystickControl = joystickControl;
        entities.Add(piece);
        if (piece.type == MazeComponent.Type.Hero)
            heroComponent ??= piece;
    }
}
