/*
 * Checks the smaller copies of a texture page, first through a packed page that is unpacked with
 * all its levels, then by halving a few pixels directly.
 */
namespace Stage.Tests;

public sealed class MipmapGeneratorTests
{
    /// <summary>
    /// Odd sides are rounded down and a side of 1 stays 1, so 5x1 becomes 2x1 and then 1x1.
    /// </summary>
    [Theory]
    [InlineData(4, 2, "2x1 1x1")]
    [InlineData(5, 1, "2x1 1x1")]
    [InlineData(1, 8, "1x4 1x2 1x1")]
    public void Each_is_half_as_large_and_keeps_the_color(int width, int height, string sizes)
    {
        byte[] color = [255, 128, 1, 254];
        var pixels = Enumerable.Repeat(color, width * height).SelectMany(c => c).ToArray();
        var packed = PageCodec.Pack(pixels, width);
        var entry = new PageEntry("", width, height, Mipmaps: true, Repeats: false, Offset: 0, packed.Length);
        var page = new TexturePage(new ArtFolder("toys"), entry, new PackFile(packed), contents: 0) { Mipmaps = true };
        var levels = new byte[page.ByteCount];

        page.Unpack(levels);

        var copies = Enumerable.Range(1, page.Levels - 1).Select(page.SizeOf);
        Assert.Equal(sizes, string.Join(' ', copies.Select(size => $"{size.Width}x{size.Height}")));
        Assert.All(levels.Chunk(4), pixel => Assert.Equal(color, pixel));
    }

    [Fact]
    public void A_pixel_is_the_average_of_the_four_that_it_stands_for()
    {
        // Of the left block, the second bytes 255, 255, 255 and 251 add up to 1016, a quarter of
        // which is 254. The nines show that blocks don't mix.
        byte[] pixels =
        [
            0, 255, 10, 4, 100, 255, 20, 4, /**/ 9, 9, 9, 9, 9, 9, 9, 9,
            0, 255, 30, 0, 100, 251, 40, 0, /**/ 9, 9, 9, 9, 9, 9, 9, 9,
        ];
        var half = new byte[8];
        MipmapGenerator.Halve(pixels, 4, half);
        Assert.Equal([50, 254, 25, 2, 9, 9, 9, 9], half);
    }
}
