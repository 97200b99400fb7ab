namespace Playhouse.Books;

/// <summary>What makes a node of a book more than a place: a picture, a sound, a camera.</summary>
public abstract class BaseComponent : Component
{
    /// <summary>Null on what is no node, such as a scene.</summary>
    internal Node? node;

    public virtual void Initialize(Table data) { }

    /// <summary>Returns to the state of its record.</summary>
    public virtual void Reset() { }
}
