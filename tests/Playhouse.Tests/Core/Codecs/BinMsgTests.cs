namespace Playhouse.Tests.Core;

public sealed class BinMsgTests : IDisposable
{
    private const string Header = "00 00 00 00 00 00";

    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    public static TheoryData<object?, string> Messages => new()
    {
        { new Table { ["a"] = 1 }, "C1 21 61 07 01" },
        { new List<object?> { "x", "x" }, "82 21 78 1C 00" },
        { null, "00" },
        { true, "01" },
        { false, "02" },
        { (byte)255, "03 FF" },
        { 'é', "04 E9 00" },
        { (short)-2, "05 FE FF" },
        { (ushort)2, "06 02 00" },
        { 255, "07 FF" },
        { -1, "08 FF FF" },
        { 300, "08 2C 01" },
        { 32768, "09 00 80 00 00" },
        { 65535u, "0A FF FF" },
        { 65536u, "0B 00 00 01 00" },
        { -2L, "0C FE FF FF FF FF FF FF FF" },
        { ulong.MaxValue, "0D FF FF FF FF FF FF FF FF" },
        { 1f, "0E 00 00 80 3F" },
        { 1.0, "0F 00 00 00 00 00 00 F0 3F" },
        { new DateTime(1980, 1, 1, 0, 1, 1, DateTimeKind.Utc).ToLocalTime(), "10 3D 00 00 00" },
        { new Vector2(1, 2), "11 00 00 80 3F 00 00 00 40" },
        { new Vector3(1, 2, 0), "12 00 00 80 3F 00 00 00 40 00 00 00 00" },
        { new Vector4(0, 1, 2, 0), "13 00 00 00 00 00 00 80 3F 00 00 00 40 00 00 00 00" },
        { new Color(1, 0, 0, 1), "14 FF 00 00 FF" },
        { new Color32(1, 2, 3, 4), "15 01 02 03 04" },
        { new Rect(0, 1, 0, 2), "16 00 00 00 00 00 00 80 3F 00 00 00 00 00 00 00 40" },
        { new Bounds((1, 0, 0), (0, 0, 2)), "17 00 00 00 80 3F 00 00 00 00 00 00 00 00 00 00 00 00 00 00 00 00 00 00 00 40" },
        { new Quaternion(0, 0, 0, 1), "17 01 00 00 00 00 00 00 00 00 00 00 00 00 00 00 80 3F" },
        { "", "20" },
        { "é", "41 C3 A9" },
        { "a€", "42 61 E2 82 AC" },
        { "😀", "42 ED A0 BD ED B8 80" },
        { new object?[] { null, "b" }, "62 00 00 21 62" },
        { new[] { true, false }, "62 01 01 02" },
        { new List<object?> { new byte[] { 7, 8 }, 9 }, "82 62 03 07 08 07 09" },
        { new[] { -1, 5 }, "62 09 08 FF FF 07 05" },
        { new[] { 1f }, "61 0E 00 00 80 3F" },
        { new[] { new Vector2(1, 2) }, "61 11 00 00 80 3F 00 00 00 40" },
        { new[] { new Vector3(1, 2, 0) }, "61 12 00 00 80 3F 00 00 00 40 00 00 00 00" },
        { new[] { new Color(1, 0, 0) }, "61 14 FF 00 00 FF" },
        { new[] { new Color32(1, 2, 3, 4) }, "61 15 01 02 03 04" },
        { new uint[] { 1 }, "61 0B 0A 01 00" },
        { new[] { 1.0 }, "61 0F 0F 00 00 00 00 00 00 F0 3F" },
        { new Quaternion[1], "61 17 01 17 01 00 00 00 00 00 00 00 00 00 00 00 00 00 00 00 00" },
        { new[] { "b", null, "b" }, "63 30 21 62 00 1C 00" },
        { new int[][] { [3], [] }, "62 38 09 61 09 07 03 60 09" },
        { new[,] { { 3, 4 }, { 5, 6 }, { 7, 8 } }, "63 21 07 02 09 07 03 07 04 07 05 07 06 07 07 07 08" },
        { new bool[1, 1, 1, 2], "61 23 07 01 07 01 07 02 01 02 02" },
        { new string[2, 0], "62 21 07 00 30" },
        { new Queue<object?>([1, 2]), "62 27 07 01 07 02" },
        { new Stack<object?>([1, 2]), "62 28 07 01 07 02" },
    };

    [Theory]
    [MemberData(nameof(Messages), DisableDiscoveryEnumeration = true)]
    public void Values_are_written_to_the_letter_and_come_back(object? value, string bytes)
    {
        var message = BinMsg.Encode(value);

        Assert.Equal($"{Header} {bytes}", Hex(message));
        var read = BinMsg.Decode(message);
        Assert.Equal(value, read);
        Assert.Equal(value?.GetType(), read?.GetType());
    }

    [Theory]
    [InlineData(15, "2F")]
    [InlineData(16, "30 10")]
    [InlineData(2046, "37 FE")]
    [InlineData(2047, "38 07 FF")]
    [InlineData(262143, "3B FF FF")]
    [InlineData(262144, "3C 04 00 00")]
    public void Counts_take_as_few_bytes_as_they_can(int length, string bytes)
    {
        var text = new string('a', length);
        var message = BinMsg.Encode(text);
        Assert.Equal(bytes + " 61", Hex(message[6..])[..(bytes.Length + 3)]);
        Assert.Equal(text, BinMsg.Decode(message));
    }

    [Fact]
    public void Texts_are_written_once_while_there_are_numbers_for_them()
    {
        List<object?> texts =
        [
            new string('a', 256), new string('a', 255), .. Enumerable.Range(1, 65536).Select(i => $"{i}"),
            new string('a', 255), "1023", "1024", "65535", "65536",
        ];

        var message = BinMsg.Encode(texts);

        Assert.Equal(255, message[0]);
        Assert.EndsWith(" 1C 00 1F FF 1B 00 04 1B FF FF 25 36 35 35 33 36", Hex(message[^32..]));
        Assert.Equal(texts, BinMsg.Decode(message));
    }

    public static TheoryData<object, string, object?> Losses => new()
    {
        { new Color(1.5f, 0.999f, 0, -0.1f), "14 7E FE 00 E7", (Color)new Color32(0x7E, 0xFE, 0, 0xE7) },
        { new DateTime(1980, 1, 1, 0, 0, 1, 900, DateTimeKind.Utc), "10 01 00 00 00",
            new DateTime(1980, 1, 1, 0, 0, 1, DateTimeKind.Utc).ToLocalTime() },
        { DateTime.MinValue, "00", null },
        { DayOfWeek.Friday, "00", null },
        { new Hero(), "00", null },
        { new int[1, 1, 1, 1, 1], "00", null },
    };

    [Theory]
    [MemberData(nameof(Losses), DisableDiscoveryEnumeration = true)]
    public void What_the_format_has_no_form_for_comes_back_as_the_nearest_or_null(object value, string bytes, object? read)
    {
        Assert.Equal(bytes, Hex(BinMsg.Encode(value)[6..]));
        Assert.Equal(read, Read(bytes));
        Assert.Equal(read == null, _host.Entries.Count > 0);
    }

    public static TheoryData<string, object?> ForeignMessages => new()
    {
        // More bytes than needed for counts, numbers of texts and a wide text.
        { "9C 00 00 04 3C 00 00 01 78 1B 00 00 58 00 01 79 1C 01", new List<object?> { "x", "x", "y", "y" } },
        { "61 07 07 05", new[] { 5 } },
        { "61 0A 0A 05 00", new uint[] { 5 } },
        { "62 01 01 09", new[] { true, false } },
        { "82 1A 07 05", new List<object?> { null, 5 } },
        { "82 17 02 07 05", new List<object?> { null, 5 } },
        { "82 A1 07 05", new List<object?> { null, 5 } },
        { "82 63 24 07 05", new List<object?> { null, 5 } },
        // Numbers that nothing has got so far.
        { "83 1C FF 18 07 00 07 05", new List<object?> { null, null, 5 } },
        // A record and arrays of unknown classes.
        { "83 19 21 61 21 62 07 01 21 66 07 09 18 07 00 07 05", new List<object?> { null, null, 5 } },
        { "83 62 1F 21 61 21 62 00 07 01 61 38 20 1C 00 1C 01 60 00 07 05", new List<object?> { null, null, 5 } },
    };

    [Theory]
    [MemberData(nameof(ForeignMessages), DisableDiscoveryEnumeration = true)]
    public void What_other_writers_may_say_is_understood_or_passed_over(string bytes, object? value) =>
        Assert.Equal(value, Read(bytes));

    [Fact]
    public void Records_of_registered_classes_come_back_with_their_ties()
    {
        BinMsg.Register<Hero>();
        var friend = new Hero { Name = "Bear", Age = 4, Mood = 7 };
        var hero = new Hero { Name = "Raccoon", Friend = friend };

        var message = BinMsg.Encode(new List<object?> { hero, friend, new[] { hero } });

        var read = (List<object?>)BinMsg.Decode(message)!;
        var back = (Hero)read[0]!;
        Assert.Equal(("Raccoon", "Bear", 4, 0), (back.Name, back.Friend!.Name, back.Friend.Age, back.Friend.Mood));
        Assert.Same(back.Friend, read[1]);
        Assert.Same(back, ((Hero[])read[2]!)[0]);

        message[message.AsSpan().IndexOf("Age"u8)] = (byte)'a';
        Assert.Contains("has no field \"age\"", Assert.Throws<ArgumentException>(() => BinMsg.Decode(message)).Message);
    }

    [Fact]
    public void A_class_that_nobody_registered_is_missed_aloud_but_once()
    {
        Read("82 19 21 61 21 62 07 00 19 1C 00 1C 01 07 00");
        Assert.Equal("Objects of b are read as null: the class is not registered", Assert.Single(_host.Entries).Text);
    }

    [Theory]
    [InlineData("9F FF FF FF 00")]
    [InlineData("C1 00 07 01")]
    [InlineData("1D 00")]
    [InlineData("1B 00 01")]
    [InlineData("18 08 00 01")]
    [InlineData("61 09 00")]
    [InlineData("61 0F 07 01")]
    [InlineData("61 23 09 FF FF FF 7F 09 FF FF FF 7F 09 FF FF FF 7F 09")]
    [InlineData("60 22 09 FF FF FF 7F 09 FF FF FF 7F 09")]
    [InlineData("61 21 08 FF FF 09")]
    [InlineData("19 07 01 21 62 07 00")]
    public void Promises_that_a_message_can_not_keep_are_errors(string bytes) =>
        Assert.ThrowsAny<ArgumentException>(() => Read(bytes));

    [Theory]
    [InlineData("81", "81")]
    [InlineData("61 00", "61 00")]
    [InlineData("61", "38")]
    [InlineData("98 40 00", "98 40 00")]
    [InlineData("D8 20 00", "20 D8 20 00")]
    public void Endless_nesting_ends_in_an_error_without_much_memory(string start, string again)
    {
        var message = Bytes($"{Header} {start} {string.Join(' ', Enumerable.Repeat(again, 100_000))}");
        var before = GC.GetAllocatedBytesForCurrentThread();

        Assert.ThrowsAny<ArgumentException>(() => BinMsg.Decode(message));

        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 50 * message.Length);
    }

    [Fact]
    public void A_list_that_holds_itself_is_an_error()
    {
        var list = new List<object?>();
        list.Add(list);
        Assert.ThrowsAny<ArgumentException>(() => BinMsg.Encode(list));
    }

    [Fact]
    public void A_damaged_message_is_read_or_refused()
    {
        BinMsg.Register<Hero>();
        var values = new List<object?>(Messages.Select(row => row.Data.Item1)) { new Hero { Name = "Raccoon" } };
        var message = BinMsg.Encode(values);
        var refused = 0;

        for (var at = 0; at < message.Length; at++)
        {
            for (var bit = 1; bit < 256; bit <<= 1)
            {
                message[at] ^= (byte)bit;
                TryToRead(message);
                message[at] ^= (byte)bit;
            }
            TryToRead(message[..at]);
        }

        Assert.InRange(refused, message.Length, 8 * message.Length);
        Assert.Equal(values.Count, ((List<object?>)BinMsg.Decode(message)!).Count);

        void TryToRead(byte[] damaged)
        {
            try
            {
                BinMsg.Decode(damaged);
            }
            catch (ArgumentException)
            {
                refused++;
            }
        }
    }

    private static object? Read(string bytes) => BinMsg.Decode(Bytes($"{Header} {bytes}"));

    private static string Hex(byte[] bytes) => string.Join(' ', bytes.Select(b => b.ToString("X2")));

    private static byte[] Bytes(string hex) => Convert.FromHexString(hex.Replace(" ", ""));

    private sealed class Hero
    {
        public string? Name;
        public Hero? Friend;
        public int Age;
        [NonSerialized] public int Mood;
    }
}
