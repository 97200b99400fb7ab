namespace Playhouse.Tests.Core;

public sealed class TableReadTests
{
    private readonly Table _data = new Table().AddValues(
        "int", 7, "float", -2.7f, "double", 2.9, "long", 1L << 40, "text", "12", "color", new Color32(1, 2, 3, 4), "null", null,
        "left out");

    [Theory]
    [InlineData("int", 7f, 7, 7L)]
    [InlineData("float", -2.7f, -2, -2L)]
    [InlineData("double", 2.9f, 2, 2L)]
    [InlineData("null", 5f, 5, 5L)]
    [InlineData("missing", 5f, 5, 5L)]
    [InlineData("text", 5f, null, null)]
    [InlineData("long", 5f, null, 1L << 40)]
    public void Numbers_convert_between_their_kinds(string key, float asFloat, int? asInt, long? asLong)
    {
        Assert.Equal(asFloat, _data.GetFloat(key, 5));
        AssertRead(asInt, () => _data.GetInt(key, 5));
        AssertRead(asLong, () => _data.GetLong(key, 5));
    }

    [Fact]
    public void Values_are_read_as_what_they_are()
    {
        Assert.Equal(7, _data.Get<int>("int"));
        Assert.Equal(0, _data.Get<int>("missing"));
        Assert.Null(_data.Get<string>("null"));
        Assert.Throws<InvalidCastException>(() => _data.Get<int>("text"));
        Assert.Equal("12", _data.Get("text", "none"));
        Assert.Equal(5, _data.Get("text", 5));
    }

    [Theory]
    [InlineData("color", 0.5f, "#0102037f")]
    [InlineData("missing", 1f, "#090909ff")]
    public void A_color_gets_its_alpha_from_the_opacity(string key, float opacity, string color) =>
        Assert.Equal(color, _data.GetColor32(key, new Color32(9, 9, 9, 9), opacity).ToString());

    [Fact]
    public void A_key_is_added_once()
    {
        Assert.False(_data.ContainsKey("left out"));
        Assert.Throws<ArgumentException>(() => _data.AddValue("int", 1));
        var numbered = new Table().AddValues(5, "number");
        Assert.Equal("number", numbered.ToDictionary()["5"]);
        Assert.Throws<ArgumentException>(() => numbered.AddValue("5", "text").ToDictionary());
    }

    [Fact]
    public void A_table_can_be_read_by_people()
    {
        var data = new Table().AddValue("a", 1).AddValue("b", new Table().AddValue("c", 2.5f));
        Assert.Equal("a: 1|b: c: 2.5||", data.ToStringFor().ReplaceLineEndings("|"));
    }

    [Fact]
    public void Reading_leaves_no_garbage() =>
        Assert.Equal(0, Garbage.Of(() =>
        {
            _data.Get("int", 0);
            _data.Get<Color32>("color");
            _data.GetFloat("double", 0);
        }));

    private static void AssertRead<T>(T? expected, Func<T> read) where T : struct
    {
        if (expected == null)
            Assert.Throws<InvalidCastException>(() => read());
        else
            Assert.Equal(expected, read());
    }
}
