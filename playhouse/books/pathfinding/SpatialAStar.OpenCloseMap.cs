/*
 * Holds one slot for each grid cell, so a search finds, adds or removes a node by its X and Y
 * without scanning. The count kept beside the slots answers IsEmpty.
 */
namespace Playhouse.Books;

public sealed partial class SpatialAStar<TPathNode, TUserContext>
{
    /// <summary>A set of nodes that knows each by its cell.</summary>
    internal sealed class OpenCloseMap(int width, int height)
    {
        private readonly PathNode?[,] _nodes = new PathNode?[width, height];

        public int count { get; private set; }

        public bool IsEmpty => count == 0;

        public PathNode? this[int x, int y] => _nodes[x, y];

        public PathNode? this[PathNode node] => this[node.X, node.Y];

        public bool Contains(PathNode node) => this[node] != null;

        /// <summary>
        /// The count rises even if the slot is taken, so callers add only nodes that aren't in the
        /// set.
        /// </summary>
        public void Add(PathNode node)
        {
            _nodes[node.X, node.Y] = node;
            count++;
        }

        public void Remove(PathNode node)
        {
            _nodes[node.X, node.Y] = null;
            count--;
        }

        public void Clear()
        {
            Array.Clear(_nodes);
            count = 0;
        }
    }
}
