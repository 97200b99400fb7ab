/*
 * Pairs a string id with a whole number, stores the two in a fixed order, and sorts by id for its
 * StatisticManager.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>A number with a name.</summary>
public sealed class StatisticItem : DataBlock, IOwnerId<string>, IChild, IComparable<StatisticItem>
{
    /// <summary>The id of an item that has none yet.</summary>
    public const string InvalidId = "null";

    public string Id { get; set; } = InvalidId;
    public int Value { get; set; }
    public StatisticManager? Parent { get; private set; }

    object? IChild.Parent
    {
        get => Parent;
        set => Parent = value as StatisticManager;
    }

    public override void WriteData(BlockWriter writer)
    {
        writer.Write(Id);
        writer.Write(Value);
    }

    public override void ReadData(BlockReader reader)
    {
        // Reads in the order in which WriteData writes: change both together.
        Id = reader.ReadString();
        Value = reader.ReadInt();
    }

    /// <summary>
    /// Compares character codes, whatever the language set. Null goes last.
    /// </summary>
    public int CompareTo(StatisticItem? other) => other == null ? -1 : string.CompareOrdinal(Id, other.Id);
}
