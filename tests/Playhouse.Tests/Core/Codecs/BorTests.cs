namespace Playhouse.Tests.Core;

public sealed class BorTests
{
    private static readonly DateTime _tenSecondsIn = new(1980, 1, 1, 0, 0, 10, DateTimeKind.Utc);

    public static TheoryData<string, object?> Values { get; } = new()
    {
        { "F8", null },
        { "FA", true },
        { "F9", false },
        { "00", 0 },
        { "1B", 27 },
        { "1C1C", 28 },
        { "1D0001", 256 },
        { "1E70110100", 70000 },
        { "20", -1 },
        { "3C1C", -29 },
        { "3D2B01", -300 },
        { "3EFFFFFF7F", int.MinValue },
        { "FE0000C03F", 1.5f },
        { "FF000000000000F83F", 1.5 },
        { "E30A000000", _tenSecondsIn.ToLocalTime() },
        { "40", "" },
        { "62C3A9", "é" },
        { "66E4BDA0E5A5BD", "你好" },
        { "7C0EC3A9C3A9C3A9C3A9C3A9C3A9C3A9", "ééééééé" },
        { "66EDA0BDEDB880", "😀" },
        { "63EDA0BD", "\ud83d" },
        { "A34261628181", new List<object?> { "ab", "ab", "ab" } },
        { "A241614161", new List<object?> { "a", "a" } },
        { "C1416101", new Table { { "a", 1 } } },
        { "C2426F6BFA07C181F9", new Table { { "ok", true }, { 7, new Table { { "ok", false } } } } },
        { "E40000803F00000040", new Vector2(1, 2) },
        { "E50000803F0000004000004040", new Vector3(1, 2, 3) },
        { "E60000803F000000400000404000008040", new Vector4(1, 2, 3, 4) },
        { "E701020304", new Color32(1, 2, 3, 4) },
        { "E803A0", new[] { true, false, true } },
        { "E8090180", new[] { false, false, false, false, false, false, false, true, true } },
        { "E9020AFF", new byte[] { 10, 255 } },
        { "EA020121", new[] { 1, -2 } },
        { "EB010000803F", new[] { 1f } },
        { "EC010000803F00000040", new Vector2[] { (1, 2) } },
        { "ED010000803F0000004000004040", new Vector3[] { (1, 2, 3) } },
        { "EE010000803F000000400000404000008040", new Vector4[] { (1, 2, 3, 4) } },
        { "EF020102030405060708", new Color32[] { new(1, 2, 3, 4), new(5, 6, 7, 8) } },
        { "E980C8" + new string('0', 400), new byte[200] },
        { "E9C10000" + new string('0', 0x20000), new byte[0x10000] }
    };

    public static TheoryData<string, object?> OneWay { get; } = new()
    {
        { "A1F8", new List<object?> { 5L } },
        { "F8", DayOfWeek.Friday },
        { "F8", new[] { DayOfWeek.Friday } },
        { "F8", new uint[] { 1 } },
        { "F8", new List<string> { "a" } },
        { "F8", new DateTime(1979, 12, 31) },
        { "F8", new byte[0x400000] },
        { "A2426162F8", new string?[] { "ab", null } }
    };

    public static TheoryData<string, object?> OtherForms { get; } = new()
    {
        { "1C01", 1 },
        { "1E000000F0", -0x10000000 },
        { "1F0100000002000000", 3 },
        { "5D02006162", "ab" },
        { "426180", "a?" },
        { "64F09F9880", "😀" },
        { "6461C32862", "a\ufffd(b" },
        { "64EDA0BDED", "\ud83d\ufffd" },
        { "EA021F010000003F01000000", new[] { 1, -2 } },
        { "C2416101416102", new Table { { "a", 2 } } },
        { "E0", null },
        { "F0", null },
        { "85", null }
    };

    [Theory]
    [MemberData(nameof(Values), DisableDiscoveryEnumeration = true)]
    public void Each_kind_of_value_has_its_bytes(string bytes, object? value)
    {
        Assert.Equal("00" + bytes, Convert.ToHexString(BOR.Encode(value)));
        var read = Decode(bytes);
        Assert.Equal(value, read);
        Assert.Equal(value?.GetType(), read?.GetType());
    }

    [Theory]
    [MemberData(nameof(OneWay), DisableDiscoveryEnumeration = true)]
    public void What_has_no_form_becomes_null_and_texts_become_a_list(string bytes, object? value) =>
        Assert.Equal("00" + bytes, Convert.ToHexString(BOR.Encode(value)));

    [Theory]
    [MemberData(nameof(OtherForms), DisableDiscoveryEnumeration = true)]
    public void Forms_of_other_writers_are_read(string bytes, object? value) =>
        Assert.Equal(value, Decode(bytes));

    [Fact]
    public void Strings_that_come_again_are_found_up_to_255_strings_back()
    {
        var texts = Enumerable.Range(0, 300).Select(i => $"text {i}").ToArray();
        List<object?> list = [.. texts, texts[299], texts[45], texts[44], new string('a', 64), new string('a', 64)];
        var bytes = BOR.Encode(list);
        Assert.Equal(list, BOR.Decode(bytes));

        var literal = BOR.Encode(new List<object?>(texts)).Length;
        const int OneBack = 1, Furthest = 2, TooFar = 1 + 7, TooLong = 2 + 64;
        Assert.Equal(literal + OneBack + Furthest + TooFar + 2 * TooLong, bytes.Length);
    }

    [Fact]
    public void No_data_is_null()
    {
        Assert.Null(BOR.Decode(null));
        Assert.Null(BOR.Decode([]));
    }

    [Theory]
    [InlineData("")]
    [InlineData("1D00")]
    [InlineData("4261")]
    [InlineData("5EFFFFFFFF")]
    [InlineData("BEFFFFFF7F")]
    [InlineData("DEFFFFFF7F")]
    [InlineData("E8FFFFFF")]
    [InlineData("EAFFFFFF")]
    [InlineData("EEFFFFFF")]
    public void Data_that_ends_too_early_is_an_error(string bytes) =>
        Assert.Throws<ArgumentOutOfRangeException>(() => Decode(bytes));

    [Theory]
    [InlineData("C1F801")]
    [InlineData("C1FE0000803F01")]
    public void Only_strings_and_whole_numbers_are_keys(string bytes) => Assert.Throws<ArgumentException>(() => Decode(bytes));

    [Fact]
    public void Lists_in_lists_that_promise_the_same_bytes_take_little_room()
    {
        const string ListOf800000 = "BE00350C00";
        var data = new byte[1_000_000];
        Convert.FromHexString(string.Concat(Enumerable.Repeat(ListOf800000, 1000))).CopyTo(data, 1);
        Assert.InRange(Garbage.Of(() => Assert.Throws<ArgumentOutOfRangeException>(() => BOR.Decode(data))), 0, 10_000_000);
    }

    [Fact]
    public void A_small_file_of_countless_small_things_is_an_error()
    {
        var file = BOR.Encode(Enumerable.Repeat<object?>(new Table(), 2_000_000).ToList());
        Assert.Throws<ArgumentOutOfRangeException>(() => BOR.Decode(file));
    }

    [Fact]
    public void A_list_that_holds_itself_is_an_error()
    {
        List<object?> list = [];
        list.Add(list);
        Assert.Throws<ArgumentOutOfRangeException>(() => BOR.Encode(list));
    }

    [Fact]
    public void Damaged_data_is_read_or_refused()
    {
        var all = BOR.Encode(new List<object?>(Values.Select(v => v.Data.Item2).Where(v => v is not byte[])));
        var random = new Random(1);
        for (var run = 0; run < 5000; run++)
        {
            var damaged = all.AsSpan(0, random.Next(2, all.Length + 1)).ToArray();
            for (var hits = random.Next(1, 4); hits > 0; hits--)
                damaged[random.Next(1, damaged.Length)] = (byte)random.Next(256);
            try
            {
                BOR.Decode(damaged);
            }
            catch (ArgumentException)
            {
                // As promised.
            }
        }
    }

    private static object? Decode(string bytes) => BOR.Decode(Convert.FromHexString("00" + bytes));
}
