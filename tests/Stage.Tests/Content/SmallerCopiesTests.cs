namespace Stage.Tests;

public sealed class SmallerCopiesTests
{
    [Theory]
    [InlineData(4, 2, "2x1 1x1")]
    [InlineData(5, 1, "2x1 1x1")]
    [InlineData(1, 8, "1x4 1x2 1x1")]
    public void Each_is_half_as_large_and_keeps_the_colour(int width, int height, string sizes)
    {
        byte[] color = [255, 128, 1, 254];
        var pixels = Enumerable.Repeat(color, width * height).SelectMany(c => c).ToArray();

        var copies = SmallerCopies.Of(pixels, width, height);

        Assert.Equal(sizes.Split(' ').Select(s => int.Parse(s[..1]) * int.Parse(s[2..]) * 4), copies.Select(c => c.Length));
        Assert.All(copies, c => Assert.Equal(color, c[..4]));
    }

    [Fact]
    public void A_pixel_is_the_average_of_the_four_that_it_stands_for()
    {
        byte[] pixels = [0, 255, 10, 4, 100, 255, 20, 4, /**/ 9, 9, 9, 9, 9, 9, 9, 9, /**/ 0, 255, 30, 0, 100, 251, 40, 0, /**/ 9, 9, 9, 9, 9, 9, 9, 9];
        Assert.Equal([50, 254, 25, 2, 9, 9, 9, 9], SmallerCopies.Of(pixels, 4, 2)[0]);
    }
}
