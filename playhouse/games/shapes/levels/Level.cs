/*
 * Holds one level's steps by number, with its id and type as attributes. While reading, Allocate
 * makes the child steps, and SetAttribute takes values by their index in the private enum;
 * GetAttribute writes them back by the same index.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Steps from 1 on, which come one after the other.</summary>
public sealed class Level() : EntityDictionary<int, Step>(TypeName, _names), IOwnerId<int>
{
    public const string TypeName = "Level";

    private static readonly AttributeNames _names = AttributeNames.Of<Attribute>();

    private enum Attribute
    {
        Id,
        Type,
    }

    /// <summary>
    /// Keeps this value if no id is read, well outside the numbering from 1 on.
    /// </summary>
    public int Id { get; set; } = int.MinValue;

    /// <summary>Decides what is said of a shape.</summary>
    public LevelType Type { get; internal set; } = LevelType.Colors;

    /// <summary>
    /// Case does not matter, so "step" gives a Step too; other names give null.
    /// </summary>
    public override IEntity? Allocate(string typeName) =>
        typeName.Equals(Step.TypeName, StringComparison.OrdinalIgnoreCase) ? new Step() : null;

    public override bool SetAttribute(int index, IReader buffer)
    {
        // Id is 0 and Type is 1; another index, such as 2, changes nothing and returns false.
        switch ((Attribute)index)
        {
            case Attribute.Id:
                Id = Reader.ReadInt32(buffer);
                return true;
            case Attribute.Type:
                Type = Reader.ReadEnum<LevelType>(buffer);
                return true;
            default:
                return false;
        }
    }

    public override bool GetAttribute(int index, IWriter buffer) => (Attribute)index switch
    {
        Attribute.Id => buffer.Write(Id),
        Attribute.Type => buffer.Write($"{Type}"),
        _ => false,
    };
}
