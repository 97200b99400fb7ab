/*
 * Maps attribute names to indexes for subclasses, which override the index overloads to move the
 * values. The overloads by name look up the index and pass it on, so a subclass needs only one
 * switch for each direction.
 */
namespace Playhouse.Games.Shapes;

/// <param name="names">Null for a class without attributes.</param>
public abstract class Attributes(AttributeNames? names) : IAttributes
{
    public virtual bool SetAttribute(int index, IReader buffer) => false;

    /// <summary>
    /// An unknown name gives -1 and ends here, before the buffer is touched.
    /// </summary>
    public virtual bool SetAttribute(string name, IReader? buffer) =>
        buffer != null && GetAttributeIndex(name) is >= 0 and var index && SetAttribute(index, buffer);

    public virtual bool GetAttribute(int index, IWriter buffer) => false;

    public virtual bool GetAttribute(string name, IWriter buffer) =>
        GetAttributeIndex(name) is >= 0 and var index && GetAttribute(index, buffer);

    public virtual string? GetAttributeName(int index) => names?.GetName(index);

    public virtual int GetAttributeIndex(string name) => names?.GetIndex(name) ?? -1;

    public virtual bool IsDefaultAttribute(int index) => false;

    public virtual int GetAttributeCount() => names?.Count ?? 0;
}
