namespace Playhouse.Games.Shapes;

/// <inheritdoc cref="IEntity"/>
public abstract class Entity(AttributeNames? names = null) : Attributes(names), IEntity
{
    public abstract string GetTypeName();

    public virtual void Expose() { }

    public virtual void Dispose() { }

    /// <summary>Copies nothing, unless a class overrides it.</summary>
    public virtual IEntity Copy(IEntity entity) => this;
}
