namespace Playhouse.Books;

/// <summary>An item that knows its place in a <see cref="PriorityQueue{T}"/>.</summary>
public abstract class IndexedObject
{
    /// <summary>-1 once it has left the queue.</summary>
    internal int index = -1;
}
