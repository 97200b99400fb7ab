using System.Collections;

namespace Playhouse.Games.Shapes;

/// <summary>An element that owns others.</summary>
public interface IContainer : IEntity, IEnumerable
{
    int Count { get; }

    /// <summary>Makes a child, which is still to be added. Null when elements of this name don't belong here.</summary>
    IEntity? Allocate(string typeName);

    bool Contains(IEntity item);

    bool Add(IEntity item);

    /// <summary>Gives an item free, which lives on.</summary>
    bool Remove(IEntity item);

    /// <summary>Removes and disposes all children.</summary>
    void Clear();
}
