/*
 * Holds one shape or hole of a step and carries its values to and from a buffer by attribute
 * index. The private enum is the one source of both names and indexes: its member names go to the
 * base class, and both switches cast an index back to it. Whatever GetAttribute writes for an
 * index, SetAttribute has to read in the same order and form.
 */
namespace Playhouse.Games.Shapes;

/// <summary>A shape or a hole of a step.</summary>
public sealed class ShapeEntity() : Entity(_names)
{
    public const string TypeName = "Shape";

    private static readonly AttributeNames _names = AttributeNames.Of<Attribute>();

    /// <summary>
    /// AttributeNames numbers the names by their place, so these members must count up from 0
    /// without gaps. Size, for example, is name 5 and case 5; renaming a member renames the
    /// attribute.
    /// </summary>
    private enum Attribute
    {
        Color,
        Form,
        IsHole,
        Speed,
        MoveDirection,
        Size,
        Anchor,
        Position,
    }

    public string ColorId { get; internal set; } = "";
    public string FormId { get; internal set; } = "";
    public bool IsHole { get; internal set; }
    public int SpeedId { get; internal set; }
    public EntityDirection Direction { get; internal set; }
    public string SizeId { get; internal set; } = "";
    public EntityAnchor Anchor { get; internal set; } = EntityAnchor.Center;

    /// <summary>Across, 6.67 is the edge of the picture; upwards, these are units of the world.</summary>
    public Vector2 Position { get; internal set; }

    public override string GetTypeName() => TypeName;

    public override bool SetAttribute(int index, IReader buffer)
    {
        switch ((Attribute)index)
        {
            case Attribute.Color:
                ColorId = Reader.ReadString(buffer);
                return true;
            case Attribute.Form:
                FormId = Reader.ReadString(buffer);
                return true;
            case Attribute.IsHole:
                IsHole = Reader.ReadBoolean(buffer);
                return true;
            case Attribute.Speed:
                SpeedId = Reader.ReadInt32(buffer);
                return true;
            case Attribute.MoveDirection:
                Direction = Reader.ReadEnum<EntityDirection>(buffer);
                return true;
            case Attribute.Size:
                SizeId = Reader.ReadString(buffer);
                return true;
            case Attribute.Anchor:
                Anchor = Reader.ReadEnum<EntityAnchor>(buffer);
                return true;
            case Attribute.Position:
                // Arguments are evaluated from left to right, so X is read before Y, just as
                // GetAttribute writes them.
                Position = new(Reader.ReadSingle(buffer), Reader.ReadSingle(buffer));
                return true;
            default:
                return false;
        }
    }

    /// <summary>
    /// Direction and anchor go out as text, through their enum names. Y is written only if X was,
    /// and an index outside 0 to 7 writes nothing.
    /// </summary>
    public override bool GetAttribute(int index, IWriter buffer) => (Attribute)index switch
    {
        Attribute.Color => buffer.Write(ColorId),
        Attribute.Form => buffer.Write(FormId),
        Attribute.IsHole => buffer.Write(IsHole),
        Attribute.Speed => buffer.Write(SpeedId),
        Attribute.MoveDirection => buffer.Write($"{Direction}"),
        Attribute.Size => buffer.Write(SizeId),
        Attribute.Anchor => buffer.Write($"{Anchor}"),
        Attribute.Position => buffer.Write(Position.X) && buffer.Write(Position.Y),
        _ => false,
    };
}
