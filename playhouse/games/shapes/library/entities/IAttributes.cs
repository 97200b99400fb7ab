namespace Playhouse.Games.Shapes;

/// <summary>Has attributes, each with a name and an index. Names are found in whatever case.</summary>
public interface IAttributes
{
    /// <summary>False when there is no such attribute.</summary>
    bool SetAttribute(int index, IReader buffer);

    /// <inheritdoc cref="SetAttribute(int, IReader)"/>
    bool SetAttribute(string name, IReader? buffer);

    /// <inheritdoc cref="SetAttribute(int, IReader)"/>
    bool GetAttribute(int index, IWriter buffer);

    /// <inheritdoc cref="SetAttribute(int, IReader)"/>
    bool GetAttribute(string name, IWriter buffer);

    string? GetAttributeName(int index);

    /// <summary>The index of an attribute; -1 for an unknown name.</summary>
    int GetAttributeIndex(string name);

    /// <summary>Its value need not be written.</summary>
    bool IsDefaultAttribute(int index);

    int GetAttributeCount();
}
