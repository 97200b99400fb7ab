using System.Buffers.Binary;

namespace Playhouse.Tests.Core;

public sealed class PlistTests
{
    private static readonly DateTime _born = new(2001, 1, 2, 3, 4, 5, DateTimeKind.Utc);

    /// <summary>Written by another program.</summary>
    private static readonly byte[] _bear = Convert.FromHexString(
        "62706C6973743030D70102030405060708090E0F101112546E616D6554666F6F645677656967687454626F726E5469636F6E5661736C65657054686F" +
        "6D6566004200E400720020D83DDC3BA50A010B0C0D55686F6E657913000000012A05F20013FFFFFFFFFFFFFFF911012C233FB999999999999A3340F7" +
        "CA50000000004F1014000102030405060708090A0B0C0D0E0F1011121309D008171C21282D32393E4B515760696C757E959600000000000001010000" +
        "00000000001300000000000000000000000000000097");

    [Fact]
    public void What_another_program_wrote_is_read()
    {
        var bear = (Table)Plist.Decode(_bear)!;
        Assert.Equal(["name", "food", "weight", "born", "icon", "asleep", "home"], bear.Keys);
        Assert.Equal("Bär 🐻", bear["name"]);
        Assert.Equal(["honey", "name", 5_000_000_000, -7, 300], (List<object?>)bear["food"]!);
        Assert.Equal(0.1, bear["weight"]);
        Assert.Equal(_born.ToLocalTime(), bear["born"]);
        Assert.Equal(Enumerable.Range(0, 20).Select(n => (byte)n), (byte[])bear["icon"]!);
        Assert.Equal(true, bear["asleep"]);
        Assert.Empty((Table)bear["home"]!);
    }

    [Fact]
    public void Single_values_are_read_by_number_and_key()
    {
        var list = new Plist(_bear);
        var bear = list.GetDict(-1)!;
        Assert.Equal("Bär 🐻", list.GetString("name", bear));
        Assert.Equal(300, list.GetInt(list.GetArray("food", bear)![4]));
        Assert.Equal(0.1, list.GetNumber("weight", bear));
        Assert.Equal(_born.ToLocalTime(), list.GetDate("born", bear));
        Assert.Equal(20, list.GetData("icon", bear)!.Length);
        Assert.True(list.GetBool("asleep", bear));
        Assert.Empty(list.GetDict("home", bear)!);
        Assert.Equal((0, null, null), (list.GetInt("age", bear), list.GetString("food", bear), list.GetArray(-1)));
    }

    [Fact]
    public void What_is_written_comes_back_without_its_nulls()
    {
        var many = Enumerable.Range(0, 300).Select(n => (object?)(n * n * n - 1)).ToList();
        var tree = new Table
        {
            ["many"] = many,
            ["half"] = 0.5f,
            ["born"] = _born.AddMilliseconds(700),
            ["long"] = new string('é', 300),
            ["data"] = new byte[] { 1, 2 },
            ["none"] = null,
            ["some"] = new List<object?> { false, null, "many" },
        };
        var back = (Table)Plist.Decode(Plist.Encode(tree))!;
        Assert.Equal(many, back["many"]);
        Assert.Equal(0.5, back["half"]);
        Assert.Equal(_born.ToLocalTime(), back["born"]);
        Assert.Equal(tree["long"], back["long"]);
        Assert.Equal(new byte[] { 1, 2 }, back["data"]);
        Assert.False(back.ContainsKey("none"));
        Assert.Equal([false, "many"], (List<object?>)back["some"]!);
    }

    [Fact]
    public void A_string_is_written_once()
    {
        var data = Plist.Encode(new Table { ["ab"] = "ab" });
        // The string, the table, where both lie, and the trailer.
        Assert.Equal("62706C6973743030" + "526162" + "D10000" + "080B" + "0000000000000101" + "0000000000000002" + "0000000000000001" +
            "000000000000000E", Convert.ToHexString(data));
    }

    [Fact]
    public void Kinds_that_property_lists_do_not_have_are_refused()
    {
        var error = Assert.Throws<ArgumentException>(() => Plist.Encode(new Table { ["at"] = new Vector2(1, 2) }));
        Assert.Equal("Not found type for: " + new Vector2(1, 2), error.Message);
    }

    [Fact]
    public void Short_fractions_of_other_programs_are_read() => Assert.Equal(1.5, Plist.Decode(File("223FC00000")));

    [Fact]
    public void Too_little_data_is_nothing() => Assert.Null(Plist.Decode(new byte[32]));

    [Theory]
    [InlineData("a list that holds itself", "A100")]
    [InlineData("a reference to no object", "A109")]
    [InlineData("a list longer than the data", "AF127FFFFFFF")]
    [InlineData("a table longer than any data", "DF13FFFFFFFFFFFFFFFF")]
    [InlineData("a string that ends too late", "5F1110AA")]
    [InlineData("a number without end", "1F")]
    [InlineData("a key that is no string", "D10101", "09")]
    public void Damaged_data_fails(string _, params string[] objects) =>
        Assert.ThrowsAny<ArgumentException>(() => Plist.Decode(File(objects)));

    [Fact]
    public void No_damaged_byte_does_worse_than_fail()
    {
        for (var i = 0; i < _bear.Length; i++)
        {
            foreach (var value in (byte[])[0, 1, 0x7F, 0xFF])
            {
                var damaged = _bear.ToArray();
                damaged[i] = value;
                Assert.True(Record.Exception(() => Plist.Decode(damaged)) is null or ArgumentException);
            }
        }
    }

    [Fact]
    public void Few_bytes_that_stand_for_endless_data_fail_soon()
    {
        var lists = Enumerable.Range(1, 40).Select(next => $"A2{next:X2}{next:X2}");
        Assert.Throws<ArgumentOutOfRangeException>(() => Plist.Decode(File([.. lists, "A0"])));

        var all = "AF101E" + string.Concat(Enumerable.Range(1, 30).Select(n => $"{n:X2}"));
        var stringsInEachOther = Enumerable.Repeat("5F10C8", 30);
        Assert.Throws<ArgumentOutOfRangeException>(() => Plist.Decode(File([all, .. stringsInEachOther, new string('0', 500)])));
    }

    /// <summary>A property list of these objects, the first of which is the root.</summary>
    private static byte[] File(params string[] objects)
    {
        var content = Convert.FromHexString("62706C6973743030" + string.Concat(objects));
        var offsets = new byte[objects.Length];
        for (int i = 0, at = 8; i < objects.Length; at += objects[i++].Length / 2)
            offsets[i] = (byte)at;
        var trailer = new byte[32];
        trailer[6] = trailer[7] = 1;
        BinaryPrimitives.WriteInt64BigEndian(trailer.AsSpan(8), objects.Length);
        BinaryPrimitives.WriteInt64BigEndian(trailer.AsSpan(24), content.Length);
        return [.. content, .. offsets, .. trailer];
    }
}
