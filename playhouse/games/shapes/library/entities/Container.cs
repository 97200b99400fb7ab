using System.Collections;
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Owns its children. A subclass keeps them, and calls the base when one comes or goes.</summary>
public abstract class Container(AttributeNames? names = null) : Entity(names), IContainer
{
    public virtual int Count => 0;

    protected abstract IEnumerable<IEntity> Children { get; }

    IEnumerator IEnumerable.GetEnumerator() => Children.GetEnumerator();

    public abstract IEntity? Allocate(string typeName);

    public virtual bool Contains(IEntity item) => Children.Any(child => ReferenceEquals(child, item));

    /// <summary>False for a child that has a parent already.</summary>
    public virtual bool Add(IEntity item)
    {
        if (item is not IChild child)
            return true;
        if (child.Parent != null)
            return false;
        child.Parent = this;
        return true;
    }

    /// <summary>False for a child without a parent.</summary>
    public virtual bool Remove(IEntity item)
    {
        if (item is not IChild child)
            return true;
        if (child.Parent == null)
            return false;
        child.Parent = null;
        return true;
    }

    public virtual void Clear()
    {
        foreach (var item in Children)
        {
            if (item is IChild child)
                child.Parent = null;
            item.Dispose();
        }
    }

    public override void Dispose() => Clear();

    /// <summary>Takes copies of another container's children in place of its own.</summary>
    public override IEntity Copy(IEntity entity)
    {
        if (entity is not IContainer other)
            return this;
        Clear();
        foreach (var child in other.OfType<IEntity>())
        {
            if ((Allocate(child.GetTypeName()) ?? Allocate("")) is { } copy)
                Add(copy.Copy(child));
        }
        return this;
    }

    public override string ToString() => $"{GetTypeName()} ({Count})";
}
