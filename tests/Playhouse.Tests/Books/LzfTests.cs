using Playhouse.Books;

namespace Playhouse.Tests.Books;

public sealed class LzfTests
{
    [Theory]
    [InlineData("", "")]
    [InlineData("03 61 62 63 64", "abcd")]
    [InlineData("02 61 62 63 20 02 00 64", "abcabcd")]
    [InlineData("00 61 E0 03 00", "aaaaaaaaaaaaa")]
    [InlineData("03 61 62", null)]
    [InlineData("20", null)]
    [InlineData("00 61 E0 03", null)]
    [InlineData("00 61 20 01", null)]
    [InlineData("00 61 3F FF", null)]
    public void Runs_and_copies_are_unpacked_and_damage_is_an_error(string packed, string? text)
    {
        var bytes = Convert.FromHexString(packed.Replace(" ", ""));
        if (text == null)
            Assert.Throws<InvalidDataException>(() => Lzf.Decompress(bytes));
        else
            Assert.Equal(text, System.Text.Encoding.ASCII.GetString(Lzf.Decompress(bytes)));
    }

    [Fact]
    public void A_small_file_that_would_fill_the_memory_is_damage_too()
    {
        byte[] packed = [0, 0, .. Enumerable.Repeat<byte[]>([0xE0, 0xFF, 0], 1_000_000).SelectMany(row => row)];
        Assert.Contains("32 MB", Assert.Throws<InvalidDataException>(() => Lzf.Decompress(packed)).Message);
    }
}
