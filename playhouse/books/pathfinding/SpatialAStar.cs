namespace Playhouse.Books;

/// <summary>
/// Finds shortest ways over a grid, in steps up, down, left and right. It keeps what it needs between searches, so each makes no garbage.
/// </summary>
/// <typeparam name="TPathNode">The cells of the grid.</typeparam>
/// <typeparam name="TUserContext">Who walks: cells may be open to one and barred to another.</typeparam>
public sealed partial class SpatialAStar<TPathNode, TUserContext> where TPathNode : IPathNode<TUserContext>
{
    /// <summary>The length of a diagonal step.</summary>
    private const float SQRT_2 = 1.41421354f;

    private readonly PathNode[,] _nodes;
    private readonly OpenCloseMap _closed;
    private readonly OpenCloseMap _open;
    private readonly PriorityQueue<PathNode> _ordered = new(PathNode.Comparer);
    private readonly PathNode?[,] _cameFrom;
    private readonly List<TPathNode> _path = [];

    /// <param name="grid">By column and row; no cell may be missing.</param>
    public SpatialAStar(TPathNode[,] grid)
    {
        SearchSpace = grid;
        Width = grid.GetLength(0);
        Height = grid.GetLength(1);
        _nodes = new PathNode[Width, Height];
        for (var x = 0; x < Width; x++)
            for (var y = 0; y < Height; y++)
                _nodes[x, y] = new PathNode(grid[x, y] ?? throw new ArgumentException($"The grid has no cell at {x}, {y}"), x, y);
        (_closed, _open) = (new OpenCloseMap(Width, Height), new OpenCloseMap(Width, Height));
        _cameFrom = new PathNode?[Width, Height];
    }

    public TPathNode[,] SearchSpace { get; }

    public int Width { get; }

    public int Height { get; }

    /// <summary>
    /// Gives all cells from the start to the end, in a list that the next search writes anew. Null when no way leads there.
    /// </summary>
    public IReadOnlyList<TPathNode>? Search(int startX, int startY, int endX, int endY, TUserContext context)
    {
        var (start, end) = (_nodes[startX, startY], _nodes[endX, endY]);
        _closed.Clear();
        _open.Clear();
        _ordered.Clear();
        Array.Clear(_cameFrom);

        (start.G, start.H) = (0, Heuristic(start, end));
        start.F = start.H;
        _open.Add(start);
        _ordered.Push(start);
        while (!_open.IsEmpty)
        {
            var nearest = _ordered.Pop();
            if (nearest == end)
                return WayTo(end);
            _open.Remove(nearest);
            _closed.Add(nearest);
            Visit(nearest, 0, -1, end, context);
            Visit(nearest, -1, 0, end, context);
            Visit(nearest, 1, 0, end, context);
            Visit(nearest, 0, 1, end, context);
        }
        return null;
    }

    internal static float Heuristic(PathNode a, PathNode b) => Math.Abs(a.X - b.X) + Math.Abs(a.Y - b.Y);

    internal static float NeighborDistance(PathNode a, PathNode b) => Heuristic(a, b) switch
    {
        0 => 0,
        1 => 1,
        2 => SQRT_2,
        _ => throw new ArgumentException($"{b.X}, {b.Y} is no neighbor of {a.X}, {a.Y}"),
    };

    private void Visit(PathNode from, int right, int up, PathNode end, TUserContext context)
    {
        var (x, y) = (from.X + right, from.Y + up);
        if (x < 0 || x >= Width || y < 0 || y >= Height)
            return;
        var node = _nodes[x, y];
        node.walkableFactor = node.UserContext.IsWalkable(context);
        if (node.walkableFactor == 0 || _closed.Contains(node))
            return;
        var cost = from.G + NeighborDistance(from, node) * node.walkableFactor;
        var isNew = !_open.Contains(node);
        if (!isNew && cost >= node.G)
            return;
        _cameFrom[x, y] = from;
        (node.G, node.H) = (cost, Heuristic(node, end) * node.walkableFactor);
        node.F = node.G + node.H;
        if (isNew)
        {
            _open.Add(node);
            _ordered.Push(node);
        }
        else
        {
            _ordered.Update(node);
        }
    }

    private List<TPathNode> WayTo(PathNode end)
    {
        _path.Clear();
        for (var node = end; node != null; node = _cameFrom[node.X, node.Y])
            _path.Add(node.UserContext);
        _path.Reverse();
        return _path;
    }
}
