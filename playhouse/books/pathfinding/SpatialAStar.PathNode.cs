namespace Playhouse.Books;

public sealed partial class SpatialAStar<TPathNode, TUserContext>
{
    /// <summary>What a search knows of a cell.</summary>
    internal sealed class PathNode(TPathNode cell, int x, int y) : IndexedObject
    {
        /// <summary>Puts nodes on the cheapest way first.</summary>
        public static readonly IComparer<PathNode> Comparer =
            Comparer<PathNode>.Create(static (a, b) => a.F < b.F ? -1 : a.F > b.F ? 1 : 0);

        /// <summary>The caller's cell.</summary>
        public readonly TPathNode UserContext = cell;

        public readonly int X = x;
        public readonly int Y = y;

        /// <summary>The cost from the start.</summary>
        public float G;

        /// <summary>The least that the rest of the way can cost.</summary>
        public float H;

        /// <summary>The estimated cost of the whole way: G and H together.</summary>
        public float F;

        /// <summary>What the cell answered when it was asked last.</summary>
        public float walkableFactor;
    }
}
