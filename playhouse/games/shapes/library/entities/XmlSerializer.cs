using System.Xml;

namespace Playhouse.Games.Shapes;

/// <summary>
/// Entities as XML. Elements and attributes match in whatever case, and an element of another name counts as what its attribute "type"
/// says. What is unknown is passed over, but not what is inside it.
/// </summary>
public static class XmlSerializer
{
    /// <summary>The longest text that is read, as files may come from the web.</summary>
    private const int MaxCharacters = 1_000_000;

    private const int MaxDepth = 32;

    /// <summary>Fills an entity with all elements of its kind, wherever they are. An error leaves what was read before it.</summary>
    /// <returns>Whether the text was read to its end, even if the entity wasn't in it.</returns>
    public static bool Deserialize(Stream? stream, IEntity? entity)
    {
        if (stream == null || entity == null)
            return false;
        try
        {
            using var reader = XmlReader.Create(stream, new() { IgnoreWhitespace = true, MaxCharactersInDocument = MaxCharacters });
            while (MoveOn(reader))
            {
                if (reader.NodeType == XmlNodeType.Element)
                    ReadEntity(reader, entity);
            }
            return true;
        }
        catch (Exception error)
        {
            return Fail(error);
        }
    }

    /// <summary>False when an element isn't of the entity's kind. The reader then stays on it.</summary>
    public static bool ReadEntity(XmlReader reader, IEntity? entity)
    {
        if (entity == null || !IsOfKind(reader, entity.GetTypeName()))
            return false;
        ReadAttributes(reader, entity);
        if (!reader.IsEmptyElement)
            ReadContainer(reader, entity as IContainer);
        return true;
    }

    private static bool IsOfKind(XmlReader reader, string typeName) =>
        reader.Name.Equals(typeName, StringComparison.OrdinalIgnoreCase) || reader.GetAttribute("type") == typeName;

    /// <summary>False for an element without attributes.</summary>
    public static bool ReadAttributes(XmlReader reader, IAttributes attributes)
    {
        if (!reader.HasAttributes)
            return false;
        var buffer = new StringBuffer();
        while (reader.MoveToNextAttribute())
        {
            if (attributes.GetAttributeIndex(reader.Name) is >= 0 and var index)
                attributes.SetAttribute(index, buffer.Parse(reader.Value));
            else
                (attributes as IUserAttributes)?.SetUserAttribute(reader.Name, reader.Value);
        }
        reader.MoveToElement();
        return true;
    }

    /// <summary>Reads the content of an element, up to its end tag.</summary>
    public static bool ReadContainer(XmlReader reader, IContainer? container)
    {
        if (container == null)
            return false;
        container.Clear();
        var depth = reader.Depth;
        while (MoveOn(reader) && reader.Depth > depth)
        {
            if (reader.NodeType != XmlNodeType.Element || Allocate(reader, container) is not { } child)
                continue;
            if (ReadEntity(reader, child))
                container.Add(child);
            else
                child.Dispose();
        }
        return true;
    }

    private static IEntity? Allocate(XmlReader reader, IContainer container) =>
        container.Allocate(reader.Name) ?? (reader.GetAttribute("type") is { Length: > 0 } type ? container.Allocate(type) : null);

    private static bool MoveOn(XmlReader reader)
    {
        if (!reader.Read())
            return false;
        if (reader.Depth > MaxDepth)
            throw new XmlException($"Elements lie in each other more than {MaxDepth} deep");
        return true;
    }

    /// <summary>Writes an entity as a document of its own.</summary>
    public static bool Serialize(Stream? stream, IEntity? entity)
    {
        if (stream == null)
            return false;
        try
        {
            using var writer = XmlWriter.Create(stream, new() { Indent = true });
            writer.WriteStartDocument();
            WriteEntity(writer, entity);
            writer.WriteEndDocument();
            return true;
        }
        catch (Exception error)
        {
            return Fail(error);
        }
    }

    /// <summary>A container that holds nothing and can have no attributes leaves no trace.</summary>
    public static bool WriteEntity(XmlWriter writer, IEntity? entity)
    {
        if (entity == null)
            return false;
        var container = entity as IContainer;
        var userAttributes = (entity as IUserAttributes)?.GetUserAttributeCount() ?? 0;
        if (container?.Count + entity.GetAttributeCount() + userAttributes == 0)
            return true;
        writer.WriteStartElement(entity.GetTypeName());
        WriteAttributes(writer, entity);
        WriteContainer(writer, container);
        writer.WriteEndElement();
        return true;
    }

    public static bool WriteAttributes(XmlWriter writer, IAttributes? attributes)
    {
        if (attributes == null)
            return false;
        var buffer = new StringBuffer();
        for (var i = 0; i < attributes.GetAttributeCount(); i++)
        {
            buffer.Clear();
            if (!attributes.IsDefaultAttribute(i) && attributes.GetAttribute(i, buffer) && buffer.Size > 0)
                writer.WriteAttributeString(attributes.GetAttributeName(i)!, buffer.ToEscapedString());
        }
        if (attributes is IUserAttributes user)
            WriteUserAttributes(writer, user);
        return true;
    }

    private static void WriteUserAttributes(XmlWriter writer, IUserAttributes attributes)
    {
        using var names = attributes.GetUserAttributeEnumerator();
        while (names.MoveNext())
        {
            if (attributes.TryGetUserAttribute(names.Current, out var value))
                writer.WriteAttributeString(names.Current, value);
        }
    }

    public static bool WriteContainer(XmlWriter writer, IContainer? container)
    {
        if (container == null)
            return false;
        foreach (var child in container)
            WriteEntity(writer, child as IEntity);
        return true;
    }

    private static bool Fail(Exception error)
    {
        Log.Warn($"{error.Message}\n Stack: \n{error.StackTrace}");
        return false;
    }
}
