/*
 * Groups the shapes and holes of one step and adds two attributes of its own, the id and the mark
 * of the last step. The base list gets the type name and the attribute names, and calls on
 * Allocate for the children it can hold.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>The shapes and holes that come together.</summary>
public sealed class Step() : EntityList<ShapeEntity>(TypeName, _names), IOwnerId<int>
{
    public const string TypeName = "Step";

    private static readonly AttributeNames _names = AttributeNames.Of<Attribute>();

    private enum Attribute
    {
        Id,
        IsFinal,
    }

    /// <summary>
    /// Stays at the lowest int until an id is set or read, so 0 remains usable as a real id.
    /// </summary>
    public int Id { get; set; } = int.MinValue;

    /// <summary>The level ends with it.</summary>
    public bool IsFinal { get; internal set; }

    /// <summary>
    /// "shape" and "Shape" both give a new entity with default values; any other name gives null.
    /// </summary>
    public override IEntity? Allocate(string typeName) =>
        typeName.Equals(ShapeEntity.TypeName, StringComparison.OrdinalIgnoreCase) ? new ShapeEntity() : null;

    public override bool SetAttribute(int index, IReader buffer)
    {
        switch ((Attribute)index)
        {
            case Attribute.Id:
                Id = Reader.ReadInt32(buffer);
                return true;
            case Attribute.IsFinal:
                IsFinal = Reader.ReadBoolean(buffer);
                return true;
            default:
                return false;
        }
    }

    public override bool GetAttribute(int index, IWriter buffer) => (Attribute)index switch
    {
        Attribute.Id => buffer.Write(Id),
        Attribute.IsFinal => buffer.Write(IsFinal),
        _ => false,
    };
}
