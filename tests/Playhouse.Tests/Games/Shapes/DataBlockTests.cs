using System.Collections;
using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

public sealed class DataBlockTests
{
    private static readonly DateTime _afternoon = new(2024, 3, 7, 13, 5, 0);

    [Fact]
    public void A_line_has_its_values_in_order_and_gives_them_back()
    {
        using var text = new StringWriter { NewLine = "\n" };
        using var writer = new BlockWriter(text, DataBlock.Separator);
        Assert.True(writer.Write("x") && writer.Write(-7) && writer.Write(0.1f) && writer.Write(12345678f) && writer.Write(true));
        Assert.True(writer.Write(_afternoon) && writer.Write(new Vector2(1, 2.5f)) && writer.Write(EntityAnchor.Center));
        Assert.True(writer.WriteArray([1, 2]) && writer.WriteBitArray(new BitArray([true, false])) && writer.WriteFormat("{0}-{1}", 3, 7));
        Assert.True(writer.WriteBlock());

        Assert.Equal("x\t-7\t0.1\t1.234568E+07\tTrue\t2024.03.07_13:05\t1\t2.5\tCenter\t1,2\t1,0\t3-7\n", $"{text}");
        using var reader = Reader($"{text}");
        Assert.Equal(("x", -7), (reader.ReadString(), reader.ReadInt()));
        Assert.Equal((0.1f, 12345680f, true), (reader.ReadFloat(), reader.ReadFloat(), reader.ReadBool()));
        Assert.Equal((_afternoon, new Vector2(1, 2.5f)), (reader.ReadDateTime(), reader.ReadVector2()));
        Assert.Equal(EntityAnchor.Center, reader.ReadEnum<EntityAnchor>());
        var (numbers, bits) = (new List<int>(), new BitArray(4, true));
        Assert.True(reader.TryRead(numbers) && reader.TryRead(bits));
        Assert.Equal([1, 2], numbers);
        Assert.Equal([true, false, true, true], bits.Cast<bool>());
        Assert.Equal((false, "3-7", true), (reader.Eob, reader.Read<string>(), reader.Eob));
    }

    [Fact]
    public void What_is_missing_or_no_such_value_reads_as_zero()
    {
        using var reader = Reader("5\t\t300\tnobody\tyes");

        Assert.True(reader.TryRead(out int five));
        Assert.False(reader.TryRead(out int nothing));
        Assert.False(reader.TryRead(out byte tooMuch));
        Assert.True(reader.TryReadEnum(out EntityAnchor unknown));
        Assert.False(reader.TryRead(out bool notSo));
        Assert.False(reader.TryRead(out DateTime never));
        Assert.Equal((5, 0, 0, EntityAnchor.TopLeft, false, DateTime.MinValue), (five, nothing, tooMuch, unknown, notSo, never));
        using var other = Reader("nobody");
        Assert.Throws<FormatException>(() => other.ReadEnum<EntityAnchor>());
    }

    [Fact]
    public void A_vector_stops_at_the_part_that_is_no_number()
    {
        using var reader = Reader("x\t3");

        Assert.False(reader.TryRead(out Vector2 vector));
        Assert.Equal((Vector2.Zero, 3), (vector, reader.ReadInt()));
    }

    [Fact]
    public void Items_that_are_no_numbers_are_left_out_of_a_list_and_change_nothing_in_an_array()
    {
        var (list, array) = (new List<int>(), new[] { 9, 9, 9, 9 });
        using var reader = Reader("1,x,3\t1,x,3");

        Assert.True(reader.TryRead(list) && reader.TryRead(array));

        Assert.Equal([1, 3], list);
        Assert.Equal([1, 9, 3, 9], array);
        Assert.False(reader.TryRead(list));
        Assert.Equal([1, 3], list);
    }

    [Fact]
    public void Other_kinds_take_no_value_and_enumerations_go_by_number()
    {
        using var reader = Reader("4\t5");

        Assert.Equal(('\0', EntityAnchor.Center, 5L), (reader.Read<char>(), reader.Read<EntityAnchor>(), reader.Read<long>()));
    }

    private static BlockReader Reader(string line)
    {
        var reader = new BlockReader(new StringReader(line), DataBlock.Separator);
        Assert.True(reader.ReadBlock());
        return reader;
    }
}
