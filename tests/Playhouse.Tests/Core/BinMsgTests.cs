namespace Playhouse.Tests.Core;

public sealed class BinMsgTests
{
    private const string Header = "00 00 00 00 00 00 ";

    public static TheoryData<object?, string> Known => new()
    {
        { new Table { ["a"] = 1 }, "C1 21 61 07 01" },
        { new List<object?> { "x", "x" }, "82 21 78 1C 00" },
        { null, "00" },
        { true, "01" },
        { -1, "08 FF FF" },
        { 300, "08 2C 01" },
        { 70000, "09 70 11 01 00" },
        { 65535u, "0A FF FF" },
        { 65536u, "0B 00 00 01 00" },
        { 'é', "04 E9 00" },
        { (short)-2, "05 FE FF" },
        { 5L, "0C 05 00 00 00 00 00 00 00" },
        { 1f, "0E 00 00 80 3F" },
        { 1.0, "0F 00 00 00 00 00 00 F0 3F" },
        { new DateTime(1980, 1, 1, 0, 1, 1, 900, DateTimeKind.Utc), "10 3D 00 00 00" },
        { new Vector2(1, 2), "11 00 00 80 3F 00 00 00 40" },
        { new Color(1, 0.999f, 0, 0.5f), "14 FF FE 00 7F" },
        { new Color32(1, 2, 3, 4), "15 01 02 03 04" },
        { new Rect(0, 1, 0, 2), "16 00 00 00 00 00 00 80 3F 00 00 00 00 00 00 00 40" },
        { new Quaternion(0, 0, 0, 1), "17 01 00 00 00 00 00 00 00 00 00 00 00 00 00 00 80 3F" },
        { "é", "41 C3 A9" },
        { "a€", "42 61 E2 82 AC" },
        { "😀", "42 ED A0 BD ED B8 80" },
        { new byte[] { 7, 8 }, "62 03 07 08" },
        { new[] { true, false }, "62 01 01 02" },
        { new[] { -1, 5 }, "62 09 08 FF FF 07 05" },
        { new object?[] { null, "b" }, "62 00 00 21 62" },
        { new[] { "b", null, "b" }, "63 30 21 62 00 1C 00" },
        { new uint[] { 1 }, "61 0B 0A 01 00" },
        { new[] { new Color(1, 0, 0) }, "61 14 FF 00 00 FF" },
        { new int[2, 1] { { 3 }, { 4 } }, "62 21 07 01 09 07 03 07 04" },
        { new int[][] { [3] }, "61 38 09 61 09 07 03" },
        { new Quaternion[1], "61 17 01 17 01 00 00 00 00 00 00 00 00 00 00 00 00 00 00 00 00" },
        { new Queue<object?>([1, 2]), "62 27 07 01 07 02" },
        { new Stack<object?>([1, 2]), "62 28 07 01 07 02" },
        { DayOfWeek.Friday, "00" },
    };

    [Theory]
    [MemberData(nameof(Known), DisableDiscoveryEnumeration = true)]
    public void Values_are_written_to_the_letter(object? value, string bytes)
    {
        using var host = new TestHost();
        Assert.Equal(Header + bytes, Hex(BinMsg.Encode(value)));
    }

    private static string Hex(byte[] bytes) => string.Join(' ', bytes.Select(b => b.ToString("X2")));
}
