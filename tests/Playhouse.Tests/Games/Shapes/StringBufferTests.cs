/*
 * Checks a buffer that holds a text as separate items and reads or writes typed values one after
 * another. The tests cover splitting and escaping, which texts count as which type, and round
 * trips through the Reader and Writer helpers. Reading moves through the buffer, so the order of
 * reads within a test matters, and a test that tries several types on one text makes a new buffer
 * for each. The nested Point shows how an object of its own kind takes part through ISerializable.
 */
using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

public sealed class StringBufferTests
{
    /// <summary>
    /// A generic delegate with an out parameter lets one Check serve the four types. The type of
    /// value picks the overload of Read in each lambda.
    /// </summary>
    private delegate bool Read<T>(StringBuffer buffer, out T value);

    /// <summary>
    /// Empty items are dropped, and a slash right before a separator makes that separator part of
    /// the item. In a//;b the second slash escapes and the first stays, giving the single item
    /// a/;b. In a/;;b the first separator is escaped and the second one splits. A slash before
    /// anything else, or at the end, is plain text.
    /// </summary>
    [Theory]
    [InlineData("a;b", "a", "b")]
    [InlineData(";a;;b;", "a", "b")]
    [InlineData("a/;b", "a;b")]
    [InlineData("a//;b", "a/;b")]
    [InlineData("a/;;b", "a;", "b")]
    [InlineData("a/b/", "a/b/")]
    [InlineData("")]
    [InlineData(null)]
    public void A_text_is_split_at_its_separators(string? text, params string[] items)
    {
        // Parse replaces the items that the constructor put in, and it gives no items for null.
        var buffer = new StringBuffer("what was there before").Parse(text);

        Assert.Equal(items, buffer);
        Assert.Equal(items, new StringBuffer(buffer.ToEscapedString()));
    }

    /// <summary>
    /// Null means that the text is not a value of that type. Whole numbers also read as bool, with
    /// 0 as false and others, even -2, as true. 300 is beyond a byte and 1e99 beyond a float, so
    /// these fail instead of being cut to fit. Spaces around a value and a plus sign are accepted;
    /// group separators, hex and NaN are not.
    /// </summary>
    [Theory]
    [InlineData("TRUE", true, null, null, null)]
    [InlineData(" false ", false, null, null, null)]
    [InlineData("yes", null, null, null, null)]
    [InlineData("0", false, (byte)0, 0, 0f)]
    [InlineData(" 12 ", true, (byte)12, 12, 12f)]
    [InlineData("+5", true, (byte)5, 5, 5f)]
    [InlineData("300", true, null, 300, 300f)]
    [InlineData("-2", true, null, -2, -2f)]
    [InlineData("-1.5", null, null, null, -1.5f)]
    [InlineData("1e3", null, null, null, 1000f)]
    [InlineData("1,000", null, null, null, null)]
    [InlineData("0x10", null, null, null, null)]
    [InlineData("NaN", null, null, null, null)]
    [InlineData("1e99", null, null, null, null)]
    public void Only_what_is_such_a_value_is_read(string text, bool? asBool, byte? asByte, int? asInt, float? asFloat)
    {
        Check(asBool, (buffer, out value) => buffer.Read(out value));
        Check(asByte, (buffer, out value) => buffer.Read(out value));
        Check(asInt, (buffer, out value) => buffer.Read(out value));
        Check(asFloat, (buffer, out value) => buffer.Read(out value));

        void Check<T>(T? expected, Read<T> read) where T : struct
        {
            Assert.Equal(expected != null, read(new StringBuffer(text), out var value));
            // A failed read must also leave the default in the out value, not a part of what it
            // understood.
            Assert.Equal(expected ?? default, value);
        }
    }

    [Fact]
    public void What_is_written_is_read_again()
    {
        var evening = new DateTime(2024, 2, 29, 20, 15, 30);
        var buffer = new StringBuffer();
        Assert.True(buffer.Write(true) && buffer.Write((byte)10) && buffer.Write(-1.5f) && buffer.Write('x') && buffer.Write(evening));

        // The text has a decimal point and puts the month first, whatever the culture of the
        // machine, so it can be read elsewhere.
        Assert.Equal("1;10;-1.5;x;02/29/2024 20:15:30", buffer.ToString());
        Assert.True(Reader.ReadBoolean(buffer));
        Assert.Equal(10, Reader.ReadByte(buffer));
        Assert.Equal(-1.5f, Reader.ReadSingle(buffer));
        Assert.Equal('x', Reader.ReadChar(buffer));
        Assert.Equal(evening, Reader.ReadDateTime(buffer));
        // The five items are used up by now, and reading past the end gives an empty string
        // instead of throwing.
        Assert.Equal("", Reader.ReadString(buffer));
    }

    [Fact]
    public void An_item_that_is_no_number_is_passed_over()
    {
        var buffer = new StringBuffer("1;x;3");

        // The x reads as 0 but is still consumed, otherwise the 3 behind it would not be reached.
        // The fourth read is past the end and gives 0 too.
        Assert.Equal([1, 0, 3, 0], Enumerable.Range(0, 4).Select(_ => Reader.ReadInt32(buffer)));
    }

    /// <summary>
    /// Case does not matter, and a number stands for the member with that value. An unknown name
    /// still counts as an item that is there, so the result is true with TopLeft; only an empty
    /// text gives false.
    /// </summary>
    [Theory]
    [InlineData("bottomright", true, EntityAnchor.BottomRight)]
    [InlineData("4", true, EntityAnchor.Center)]
    [InlineData("middle", true, EntityAnchor.TopLeft)]
    [InlineData("", false, EntityAnchor.TopLeft)]
    public void A_member_is_read_by_name_or_number(string text, bool isThere, EntityAnchor expected)
    {
        Assert.Equal(isThere, Reader.TryReadEnum(new StringBuffer(text), out EntityAnchor anchor));
        Assert.Equal(expected, anchor);
    }

    [Fact]
    public void Collections_are_written_whole_and_read_up_to_what_does_not_fit()
    {
        var buffer = new StringBuffer(',');
        Assert.True(Writer.Write(buffer, new List<int> { 1, 2 }));
        Assert.True(Writer.Write(buffer, new List<ISerializable> { new Point(3), new Point(4) }));
        Assert.Equal("1,2,3,y,4,y", buffer.ToString());

        List<long> numbers = [7];
        // Reading replaces the 7 that was in the list and stops at y, which is no number. That y
        // is consumed by the attempt, so 4 and y are what remains for ReadAllStrings.
        Assert.True(Reader.Read(buffer, numbers));
        Assert.Equal([1, 2, 3], numbers);
        Assert.Equal("4+y", Reader.ReadAllStrings(buffer, '+'));

        Assert.False(Reader.Read(null, numbers));
        Assert.False(Writer.Write<int>(buffer, null));
        Assert.Throws<NotSupportedException>(() => Reader.Read(buffer, new List<Vector2>()));
        Assert.Throws<NotImplementedException>(() => Writer.Write(buffer, new List<Vector2>()));
    }

    [Fact]
    public void Its_room_only_grows_and_new_items_are_empty()
    {
        // Cutting the size to 1 gives up b for good: growing to 3 adds empty items and does not
        // bring it back.
        var buffer = new StringBuffer("a;b") { Size = 1 };
        buffer.Size = 3;
        Assert.Equal(["a", "", ""], buffer);
        Assert.Equal(4, buffer.Capacity);

        var copy = new StringBuffer("x;y;z;1;2");
        copy.Copy(buffer);
        Assert.Equal(buffer, copy);
        // Copying three items into a buffer that held five does not shrink its room.
        Assert.Equal(10, copy.Capacity);
    }

    private sealed class Point(int x) : ISerializable
    {
        public bool Serialize(IWriter buffer) => buffer.Write(x) && buffer.Write('y');

        public bool Deserialize(IReader buffer) => buffer.Read(out x);
    }
}
