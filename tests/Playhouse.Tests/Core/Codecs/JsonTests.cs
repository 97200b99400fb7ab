using System.Text.Json;

namespace Playhouse.Tests.Core;

public sealed class JsonTests
{
    public static TheoryData<string, object?> Texts { get; } = new()
    {
        {
            """{"a": 1, 'b': 'x' c: [1 2,, 3,], n: null, "t": true}""",
            new Table { { "a", 1f }, { "b", "x" }, { "c", new List<object?> { 1f, 2f, 3f } }, { "n", null }, { "t", true } }
        },
        { """{"a": 1, "a": false}""", new Table { { "a", false } } },
        { "{true: 1, nullable: 2}", new Table { { "true", 1f }, { "nullable", 2f } } },
        { "[1.5e3]", new List<object?> { 1.5f, "e3" } },
        { "[trueish]", new List<object?> { true, "ish" } },
        { "[-, 5., -.5, -12.25]", new List<object?> { -0f, 5f, -0.5f, -12.25f } },
        { """ "\u00e9\ud83d\ude00\u  41" """, "é😀A" },
        { """ '\"\'\/\\\b\f\n\r\t\x"' """, "\"'/\\\b\f\n\r\t\"" },
        { "null and so on", null }
    };

    public static TheoryData<string, object?> Written { get; } = new()
    {
        { "null", null },
        { """{"k":0.1}""", new Table { { "k", 0.1f } } },
        { """{"a":{}, "5":[]}""", new Table { { "a", new Table() }, { 5, new List<object?>() } } },
        { """["a", "b"]""", new[] { "a", "b" } },
        { "[-1, 2]", new[] { -1, 2 } },
        { "[1234567, 1.234568E+07, 0.0001, 1E-05]", new List<object?> { 1234567f, 12345678f, 0.0001f, 0.00001f } },
        { "[123456789012345, 1.23456789012346E+18, 0.333333333333333, 7, 9]",
            new List<object?> { 123456789012345L, 1234567890123456789L, 1 / 3.0, (byte)7, 9m } },
        { "[true, null, null]", new List<object?> { true, float.NaN, double.NegativeInfinity } },
        { """ "\t\u00e9\u007f/'\"\\\ud83d\ude00" """.Trim(), "\té\u007f/'\"\\😀" }
    };

    [Theory]
    [MemberData(nameof(Texts), DisableDiscoveryEnumeration = true)]
    public void Text_is_read_leniently(string text, object? value)
    {
        Assert.Equal(value, JSON.JsonDecode("," + text, 1, out var success));
        Assert.True(success);
    }

    [Theory]
    [InlineData("")]
    [InlineData("{")]
    [InlineData("{\"a\"}")]
    [InlineData("{\"a\":}")]
    [InlineData("{\"a\":1]")]
    [InlineData("[1")]
    [InlineData("[1}")]
    [InlineData("[+1]")]
    [InlineData("[.5]")]
    [InlineData("[1-2]")]
    [InlineData("\"open")]
    [InlineData("\"open\\")]
    [InlineData("\"\\u00e")]
    [InlineData("\"\\u00eg\"")]
    [InlineData("word")]
    public void What_makes_no_sense_is_a_failure(string text)
    {
        Assert.Null(JSON.JsonDecode(text, 0, out var success));
        Assert.False(success);
    }

    [Fact]
    public void Only_an_object_is_decoded_to_a_table()
    {
        Assert.Null(JSON.JsonDecode("[1]"));
        Assert.Null(JSON.JsonDecode(null));
        Assert.Equal(new List<object?> { 1f }, JSON.Decode("[1]"));
    }

    [Theory]
    [MemberData(nameof(Written), DisableDiscoveryEnumeration = true)]
    public void Trees_are_written_as_valid_text(string text, object? value)
    {
        Assert.Equal(text, JSON.JsonEncode(value));
        JsonDocument.Parse(text);
    }

    [Fact]
    public void A_date_anywhere_spoils_the_text()
    {
        Assert.Null(JSON.JsonEncode(new Table { { "day", DateTime.UnixEpoch } }));
        Assert.Null(JSON.JsonEncode(new List<object?> { DayOfWeek.Friday }));
    }

    [Fact]
    public void Nesting_without_end_is_a_failure()
    {
        var open = new string('[', 1_000_000);
        Assert.Null(JSON.Decode(open));
        Assert.Null(JSON.Decode(open.Replace("[", "{a:")));

        List<object?> list = [];
        list.Add(list);
        Assert.Null(JSON.JsonEncode(list));
    }

    [Theory]
    [InlineData("0", 0f)]
    [InlineData(" \t-7", -7f)]
    [InlineData("3.25 and more", 3.25f)]
    [InlineData("1.5e3", 1500f)]
    [InlineData("1.5E+3", 1500f)]
    [InlineData("2.5e-2", 0.025f)]
    [InlineData("0.0e99999999999", 0f)]
    [InlineData("0.50000000000000000000000001", 0.5f)]
    public void Numbers_are_read_fast(string text, float number)
    {
        Assert.True(JSON.TryParseFloatFastStream($"x{text}x", 1, text.Length + 1, out var read));
        Assert.Equal(number, read);
    }

    [Theory]
    [InlineData("")]
    [InlineData("  ")]
    [InlineData("+1")]
    [InlineData(".5")]
    [InlineData("1e3")]
    [InlineData("1.5x")]
    [InlineData("1.5ex")]
    public void What_is_no_number_gives_0(string text)
    {
        Assert.False(JSON.TryParseFloatFastStream(text, 0, text.Length, out var read));
        Assert.Equal(0, read);
    }

    [Fact]
    public void Plain_text_reads_as_everywhere()
    {
        var random = new Random(1);
        for (var run = 0; run < 200; run++)
        {
            var tree = RandomTree(random, depth: 4);
            var text = JSON.JsonEncode(tree)!;
            AssertSame(JsonDocument.Parse(text).RootElement, JSON.Decode(text + " "));
        }
    }

    [Fact]
    public void Damaged_text_is_read_or_refused()
    {
        const string Text = """{"a": [1.5, -2, 'x\u00e9\n'], b: {c: null, "d": true}, e: word}""";
        var random = new Random(1);
        for (var run = 0; run < 5000; run++)
        {
            var damaged = Text.ToCharArray(0, random.Next(1, Text.Length + 1));
            for (var hits = random.Next(1, 4); hits > 0; hits--)
                damaged[random.Next(damaged.Length)] = Text[random.Next(Text.Length)];
            var value = JSON.JsonDecode(new string(damaged), 0, out var success);
            Assert.True(success || value == null);
        }
    }

    private static object? RandomTree(Random random, int depth) => random.Next(depth > 0 ? 7 : 5) switch
    {
        0 => null,
        1 => random.Next(2) == 0,
        2 => random.Next(-1000, 1_000_000),
        3 => random.Next(100_000) / 100f,
        4 => string.Concat(Enumerable.Range(0, random.Next(6)).Select(_ => (char)random.Next(0xD800))),
        5 => Enumerable.Range(0, random.Next(5)).Select(_ => RandomTree(random, depth - 1)).ToList(),
        _ => new Table().AddValues("a", RandomTree(random, depth - 1), "b\"", RandomTree(random, depth - 1))
    };

    private static void AssertSame(JsonElement expected, object? read)
    {
        switch (read)
        {
            case Table table:
                Assert.Equal(expected.EnumerateObject().Select(m => m.Name), table.Keys);
                foreach (var member in expected.EnumerateObject())
                    AssertSame(member.Value, table[member.Name]);
                break;
            case List<object?> list:
                Assert.Equal(expected.GetArrayLength(), list.Count);
                foreach (var (item, i) in expected.EnumerateArray().Select((item, i) => (item, i)))
                    AssertSame(item, list[i]);
                break;
            case float number:
                Assert.Equal(expected.GetSingle(), number, 1e-3f);
                break;
            default:
                Assert.Equal(expected.Deserialize<object>()?.ToString(), read?.ToString());
                break;
        }
    }
}
