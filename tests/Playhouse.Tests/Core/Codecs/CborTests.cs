using Standard = System.Formats.Cbor;

namespace Playhouse.Tests.Core;

public sealed class CborTests
{
    [Theory]
    [InlineData(null, "F6")]
    [InlineData(false, "F4")]
    [InlineData(23, "17")]
    [InlineData(24, "1818")]
    [InlineData(70_000, "1A00011170")]
    [InlineData(int.MinValue, "3A7FFFFFFF")]
    [InlineData(1.5, "FA3FC00000")]
    [InlineData("é", "62C3A9")]
    [InlineData(DayOfWeek.Friday, "F6")]
    public void A_value_takes_as_few_bytes_as_will_do(object? value, string bytes) =>
        Assert.Equal(bytes, Convert.ToHexString(CBOR.Encode(value, stringReferences: true)));

    [Theory]
    [InlineData(true, "82626162E1")]
    [InlineData(false, "82626162626162")]
    public void A_string_that_comes_again_is_told_by_its_distance(bool references, string bytes)
    {
        var data = CBOR.Encode(new List<object?> { "ab", "ab" }, references);
        Assert.Equal(bytes, Convert.ToHexString(data));
        Assert.Equal(["ab", "ab"], (List<object?>)CBOR.Decode(data)!);
    }

    [Fact]
    public void Strings_are_found_again_across_others_that_are_not_remembered()
    {
        List<object?> words = ["sun", "a", "Bär", .. Enumerable.Range(10, 30).Select(n => $"{n}"), "Bär", "sun", "39"];
        var data = CBOR.Encode(words, stringReferences: true);
        Assert.EndsWith("F81FE1", Convert.ToHexString(data));
        Assert.Equal(words, CBOR.Decode(data));
    }

    [Fact]
    public void Other_programs_read_what_is_written()
    {
        var tree = new Table { ["name"] = "Bär 🐻", ["friends"] = new List<object?> { -300, true, null, 0.1f, new Table() } };
        var reader = new Standard.CborReader(CBOR.Encode(tree, stringReferences: false), Standard.CborConformanceMode.Strict);

        Assert.Equal(2, reader.ReadStartMap());
        Assert.Equal("name", reader.ReadTextString());
        Assert.Equal("Bär 🐻", reader.ReadTextString());
        Assert.Equal("friends", reader.ReadTextString());
        Assert.Equal(5, reader.ReadStartArray());
        Assert.Equal(-300, reader.ReadInt32());
        Assert.True(reader.ReadBoolean());
        reader.ReadNull();
        Assert.Equal(0.1f, reader.ReadSingle());
        Assert.Equal(0, reader.ReadStartMap());
        reader.ReadEndMap();
        reader.ReadEndArray();
        reader.ReadEndMap();
        Assert.Equal(0, reader.BytesRemaining);
    }

    [Fact]
    public void What_other_programs_write_is_read()
    {
        var writer = new Standard.CborWriter(Standard.CborConformanceMode.Lax);
        writer.WriteStartMap(null);
        writer.WriteTextString("pieces");
        writer.WriteStartIndefiniteLengthTextString();
        writer.WriteTextString("Bä");
        writer.WriteTextString("r");
        writer.WriteEndIndefiniteLengthTextString();
        writer.WriteTextString("many");
        writer.WriteStartArray(null);
        writer.WriteTag(Standard.CborTag.UnixTimeSeconds);
        writer.WriteInt64(5_000_000_000);
        writer.WriteHalf((Half)0.5f);
        writer.WriteDouble(0.1);
        writer.WriteByteString("raw"u8);
        writer.WriteInt32(-1);
        writer.WriteBoolean(false);
        writer.WriteEndArray();
        writer.WriteEndMap();

        var tree = (Table)CBOR.Decode(writer.Encode())!;
        Assert.Equal("Bär", tree["pieces"]);
        Assert.Equal([5_000_000_000, 0.5f, 0.1, "raw", -1, false], (List<object?>)tree["many"]!);
    }

    [Theory]
    [InlineData("6261")]
    [InlineData("9F01")]
    [InlineData("9A7FFFFFFF01")]
    [InlineData("BBFFFFFFFFFFFFFFFF")]
    [InlineData("1C")]
    [InlineData("A10102")]
    public void Data_that_ends_too_early_or_makes_no_sense_fails(string bytes) =>
        Assert.ThrowsAny<ArgumentException>(() => CBOR.Decode(Convert.FromHexString(bytes)));

    [Fact]
    public void Lists_without_end_in_each_other_fail_and_tags_do_not()
    {
        var data = Enumerable.Repeat((byte)0x81, 1_000_000).ToArray();
        Assert.Throws<ArgumentOutOfRangeException>(() => CBOR.Decode(data));
        Array.Fill(data, (byte)0xC1);
        data[^1] = 5;
        Assert.Equal(5, CBOR.Decode(data));
    }
}
