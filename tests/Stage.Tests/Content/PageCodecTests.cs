/*
 * Checks that PageCodec gives back the pixels it packed, and that damaged bytes end in wrong
 * pixels or in one of two expected exceptions.
 */
namespace Stage.Tests;

public sealed class PageCodecTests
{
    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(5, 7, 250)]
    [InlineData(300, 200, 1)]
    [InlineData(300, 200, 2)]
    [InlineData(301, 90, 30)]
    public void Pixels_come_back_as_they_were(int width, int height, int colors)
    {
        var pixels = Drawn(width, height, colors);
        Assert.Equal(pixels, Unpacked(PageCodec.Pack(pixels, width), pixels.Length, width));
    }

    [Fact]
    public void Damaged_pixels_are_refused_or_look_wrong_but_do_no_harm()
    {
        var pixels = Drawn(64, 64, 9);
        var packed = PageCodec.Pack(pixels, 64);
        var random = new Random(1);
        var refused = 0;
        for (var i = 0; i < 500; i++)
        {
            // Even rounds keep the full length, odd ones also cut the end off but leave at least 8
            // bytes.
            var damaged = packed[..(i % 2 == 0 ? packed.Length : random.Next(8, packed.Length))];
            // The value is 1 to 255, because a XOR with 0 would change nothing.
            damaged[random.Next(damaged.Length)] ^= (byte)random.Next(1, 256);
            try
            {
                Unpacked(damaged, pixels.Length, 64);
            }
            catch (Exception e) when (e is InvalidDataException or EndOfStreamException)
            {
                // An exception of another type isn't caught and fails the test.
                refused++;
            }
        }
        Assert.True(refused > 100);
    }

    private static byte[] Unpacked(byte[] packed, int size, int width)
    {
        var pixels = new byte[size];
        PageCodec.Unpack(new MemoryStream(packed), pixels, width);
        return pixels;
    }

    /// <summary>Patches, with a little noise when there are many colors.</summary>
    private static byte[] Drawn(int width, int height, int colors)
    {
        var random = new Random(colors);
        var pixels = new byte[width * height * 4];
        for (var i = 0; i < width * height; i++)
        {
            var patch = i % width / 20 + i / width / 30;
            // Noise needs at least 9 colors: up to 8, the random part divided by 8 is 0. The
            // factor spreads the color over all four bytes, so 1 becomes 4, 3, 2, 1 in
            // little-endian order.
            BitConverter.TryWriteBytes(pixels.AsSpan(i * 4), (patch + random.Next(colors) / 8) % colors * 0x01020304);
        }
        return pixels;
    }
}
