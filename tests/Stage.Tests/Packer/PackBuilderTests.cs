/*
 * Checks the building of packs from a folder of sources: the messages for faulty files, which
 * folders are packed again, borrowed drawings, and the layout of pictures on a page. Each test
 * writes its sources into a PackedFolder, builds once or more, and then looks at the lines told
 * and the files written. A successful build tells one line for each folder it packs, which is how
 * the tests see what was left alone.
 */
using static Stage.Tests.PackedFolder;

namespace Stage.Tests;

public sealed class PackBuilderTests
{
    /// <summary>
    /// The numbers in brackets are line and column, and the column is that of the element's name,
    /// not of its bracket: in the third row "&lt;" stands at 59 and "text" at 60. Faults that
    /// belong to a whole file or folder have no position.
    /// </summary>
    [Theory]
    [InlineData("art/broken.svg", "<svg><g></svg>", "art/broken.svg(1,11): error PACK001: ")]
    [InlineData("art/no-size.svg", "<svg xmlns='http://www.w3.org/2000/svg'/>",
        "art/no-size.svg(1,2): error PACK001: The drawing needs a viewBox")]
    [InlineData("art/text.svg", "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 9'><text>A</text></svg>",
        "art/text.svg(1,60): error PACK001: Drawings have no <text>")]
    [InlineData("art/path.svg", "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 9'><path d='M1 L foo'/></svg>",
        "art/path.svg(1,60): error PACK001: The path's d=")]
    [InlineData("art/link.svg", "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 9'><g fill='url(#fur)'/></svg>",
        "art/link.svg(1,60): error PACK001: Nothing in the <defs> is called \"fur\"")]
    [InlineData("art/empty.svg", "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 9'><g id='a'/></svg>",
        "art/empty.svg: error PACK001: The drawing shows nothing")]
    [InlineData("art/photo.png", "no picture", "art/photo.png: error PACK001: ")]
    [InlineData("art/noise.opus", "no sound", "art/noise.opus: error PACK001: The sound is damaged: ")]
    [InlineData("art/silence.opus", "", "art/silence.opus: error PACK001: This is no Opus sound")]
    [InlineData("art/more/good.svg", "<svg/>", "art/more/good.svg: error PACK002: \"good\" is also the name of ")]
    [InlineData("art/pack.txt", "\nscale big", "art/pack.txt(2,1): error PACK004: ")]
    [InlineData("art/pack.txt", "scale 2 good god", "art/pack.txt(1,1): error PACK004: There is no drawing \"god\"")]
    [InlineData("art/pack.txt", "borrow farm/hen", "art/pack.txt(1,1): error PACK004: There is no drawing and no sound \"farm/hen\"")]
    [InlineData("my art/a.txt", "", "my art: error PACK002: ")]
    public void A_fault_is_one_line_with_its_file_and_fails_the_build(string file, string text, string line)
    {
        // A sound drawing lies beside each faulty file. It is also what "art/more/good.svg"
        // clashes with, since names count without their folder.
        using var folder = new PackedFolder(("art/good.svg", Drawn(Box("red"))), (file, text));

        Assert.False(folder.Build());
        var told = Assert.Single(folder.Told, l => l.Contains("error"));
        // Both sides get forward slashes, so the comparison holds on Windows too.
        Assert.StartsWith(Path.Combine(folder.Sources, line).Replace('\\', '/'), told.Replace('\\', '/'));
    }

    [Fact]
    public void Only_changed_folders_are_packed_again()
    {
        using var folder = new PackedFolder(("a/x.svg", Drawn(Box("red"))), ("a/y.txt", "y"), ("b/x.txt", "x"), ("c/x.txt", "x"));
        Assert.True(folder.Build());
        Assert.Equal(3, folder.Told.Count);

        Assert.True(folder.Build());
        // Nothing has changed since the first build, so there is nothing to tell.
        Assert.Empty(folder.Told);

        // Two kinds of change at once: a loses a file and must be packed again, while c vanishes
        // and must take its pack and its line in the catalogue with it. Only a is told of, so b
        // was left alone.
        folder.Delete("a/y.txt");
        Directory.Delete(Path.Combine(folder.Sources, "c"), recursive: true);
        Assert.True(folder.Build());
        Assert.StartsWith("a: 1 drawings, 0 sounds, 0 other files", Assert.Single(folder.Told));
        Assert.Equal(["a.pack", "b.pack"], Directory.GetFiles(folder.Packs, "*.pack").Select(Path.GetFileName).Order());
        // Each line of the catalogue begins with the folder's name.
        Assert.Equal(["a", "b"], File.ReadLines(Path.Combine(folder.Packs, "catalogue.txt")).Select(l => l.Split(' ')[0]));
    }

    [Fact]
    public void What_is_borrowed_is_packed_like_an_own_drawing_and_anew_when_it_changes()
    {
        using var folder = new PackedFolder(
            ("books/farm/hen.svg", Drawn(Box("red"))),
            ("yard/pack.txt", "borrow books/farm/hen\nscale 2 hen"),
            ("yard/egg.svg", Drawn(Box("white"))));
        Assert.True(folder.Build(), string.Join('\n', folder.Told));
        Assert.StartsWith("yard: 2 drawings", Assert.Single(folder.Told));
        var before = folder.Pack("yard");

        // Nothing inside yard changes here, so the build has to follow the borrowed file to
        // notice.
        folder.Write("books/farm/hen.svg", Drawn(Box("orange")));
        Assert.True(folder.Build());
        Assert.NotEqual(before, folder.Pack("yard"));
    }

    [Fact]
    public void The_same_sources_give_the_same_pack()
    {
        // Thirty boxes of different sizes leave much freedom in placing them. Equal bytes from two
        // folders show that neither the folder's path nor a chance order gets into the pack.
        var files = Enumerable.Range(1, 30).Select(i => ($"a/box{i}.svg", Drawn(Box("red", 0, 0, i, 20 - i % 9)))).ToArray();
        using var one = new PackedFolder(files);
        using var other = new PackedFolder(files);
        Assert.True(one.Build() && other.Build());
        Assert.Equal(one.Pack("a"), other.Pack("a"));
    }

    [Fact]
    public void A_page_is_as_narrow_as_its_pictures_fit_best()
    {
        using var folder = new PackedFolder(
            ("a/road.svg", Drawn(Box("grey"), width: 1100)),
            ("a/cat.svg", Drawn(Box("red"), width: 540)),
            ("a/dog.svg", Drawn(Box("blue"), width: 540)));
        Assert.True(folder.Build());
        var page = Assert.Single(folder.Read("a").Folders[""].Pages);
        // The road's 1100 and 8 more set the width. Cat and dog are 1080 wide together and share
        // the second row, hence two rows of 28.
        Assert.Equal((1108, 2 * 28), (page.Width, page.Height));
    }
}
