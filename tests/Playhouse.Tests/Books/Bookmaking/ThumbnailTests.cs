/*
 * Makes a book of one page with a flag on it, directed in the way that the row names, and checks
 * the small picture that comes with the page. The test writes the flag's drawing into its sources,
 * has the book made, and reads the page's record and then the picture that is named after the
 * record's id. Two points are compared: one tells where the red half has gone, the other what is
 * seen beside it.
 */
extern alias maker;

using maker::Bookmaker;
using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books.Bookmaking;

public sealed class ThumbnailTests : IDisposable
{
    private const string Sky = "#8fd3f4", Red = "#f2645a";

    private readonly BookSources _sources = new();

    public void Dispose() => _sources.Dispose();

    /// <summary>A flag is 400 x 200 pixels and has its red half on the right; points are in units of 100 pixels, from the middle.</summary>
    [Theory]
    [InlineData("plain", 1, 0, Red, -1, 0, Sky)]
    [InlineData("mirrored", -1, 0, Red, 1, 0, Sky)]
    [InlineData("turned", 0, 1, Red, 0, -1, Sky)]
    [InlineData("smaller", 0.5f, 0, Red, 1.5f, 0, Sky)]
    [InlineData("hidden", 1, 0, Sky, -1, 0, Sky)]
    [InlineData("below a cloud", 1, 0, "#ffffff", -1, 0, "#ffffff")]
    [InlineData("above a cloud", 1, 0, Red, -1, 0, "#ffffff")]
    [InlineData("cut off", 1, 0, Sky, 0.3f, 0, Red)]
    public void A_page_gets_a_small_picture_of_how_it_opens(
        string how, float x, float y, string color, float otherX, float otherY, string otherColor)
    {
        // Only the right half is drawn, so what lies behind the flag shows through its left half:
        // the blue of the backdrop or the white of the cloud.
        _sources.Write("meadow/flag.svg", BookSources.Drawn($"<rect x=\"200\" width=\"200\" height=\"200\" fill=\"{Red}\"/>", 400, 200));
        var book = _sources.Make(new Meadow(page =>
        {
            page.Backdrop();
            // At half the size the red reaches from 0 to 1 instead of 2, so 1.5 is blue. The
            // window reaches from -0.5 to 0.5, so 0.3 is red and 1 is cut away.
            var flag = page.Put("flag", scale: how == "smaller" ? 0.5f : 1, turn: how == "turned" ? 90 : 0,
                inside: how == "cut off" ? page.Window("Half", at: (0, 0), width: 1, height: 2) : null);
            _ = how switch
            {
                "mirrored" => flag.Mirrored(),
                "hidden" => flag.Hidden(),
                "above a cloud" => flag.InLayer(1),
                "cut off" => flag.Clipped(),
                _ => flag,
            };
            // The cloud is put after the flag and covers it, unless the flag was moved to layer 1.
            if (how.EndsWith("cloud", StringComparison.Ordinal))
                page.Box("Cloud", at: (0, 0), width: 6, height: 3, "#ffffff");
        }));
        var page = Assert.Single(book.GetTables("scenes"));
        Assert.Equal(true, page["has_thumbnail"]);
        var picture = PictureFile.Read(_sources.ReadFile($"screen-{page["id"]}.webp"));

        Assert.Equal((384, 160), (picture.Width, picture.Height));
        Near(color, x, y);
        Near(otherColor, otherX, otherY);

        // A unit is 20 pixels in the picture, and rows count from the bottom: (0, 1) is the pixel
        // (192, 72).
        void Near(string expected, float x, float y)
        {
            // The middle of the page is lower than that of its picture, as the paper is left out.
            Color found = picture[192 + (int)(20 * x), 160 - 108 + (int)(20 * y)];
            var difference = found - Color.Parse(expected);
            Assert.True(MathF.Abs(difference.R) + MathF.Abs(difference.G) + MathF.Abs(difference.B) < 0.1f, $"{found} is not {expected}");
        }
    }
}
