/*
 * Checks the cache that lets one clone of the sources take over a pack that another has built.
 * Clone builds in a fresh folder each time, while all builds of a test share one cache folder, so
 * that what one leaves there the next can find. Whether a pack was made or fetched is read from
 * whether the build told anything.
 */
using Packer;
using static Stage.Tests.PackedFolder;

namespace Stage.Tests;

public sealed class BuildCacheTests : IDisposable
{
    private static readonly (string Name, string Text) _red = ("art/toys/box.svg", Drawn(Box("red")));

    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("cache");
    private long _limit = long.MaxValue;

    public void Dispose() => _folder.Delete(recursive: true);

    [Fact]
    public void Another_clone_gets_the_same_pack_without_making_it()
    {
        var (first, second) = (Clone(_red), Clone(_red));

        Assert.True(first.WasMade);
        Assert.False(second.WasMade);
        Assert.Equal(first.Pack, second.Pack);
    }

    [Theory]
    [InlineData("art/toys/box.svg", "tan", "")]
    [InlineData("art/toys/cube.svg", "red", "")]
    [InlineData("art/tools/box.svg", "red", "")]
    [InlineData("art/toys/box.svg", "red", "scale 2")]
    public void Other_sources_get_a_pack_of_their_own(string file, string color, string settings)
    {
        // Each row differs from this first build in one thing: the color, the file's name, its
        // folder or the settings.
        Clone(_red, ("art/pack.txt", ""));

        Assert.True(Clone((file, Drawn(Box(color))), ("art/pack.txt", settings)).WasMade);
    }

    [Theory]
    [InlineData("emptied")]
    [InlineData("cut")]
    [InlineData("altered")]
    public void A_damaged_pack_is_made_anew_and_replaced(string damage)
    {
        var sound = Clone(_red).Pack;
        var file = Assert.Single(_folder.GetFiles()).FullName;
        var bytes = File.ReadAllBytes(file);
        // "altered" flips the last byte and keeps the length, so a check of the size alone would
        // miss it.
        File.WriteAllBytes(file, damage switch { "emptied" => [], "cut" => bytes[..^1], _ => [.. bytes[..^1], (byte)~bytes[^1]] });

        Assert.Equal(sound, Clone(_red).Pack);
        // Served from the cache again, which shows that the sound pack took the damaged one's
        // place.
        Assert.False(Clone(_red).WasMade);
    }

    [Fact]
    public void A_pack_whose_sources_were_saved_meanwhile_is_not_kept()
    {
        using var clone = new PackedFolder(_red);

        // The callback runs in the course of the build and changes the source, so the pack can no
        // longer be matched to what was read.
        PackBuilder.Build(clone.Sources, clone.Packs, new BuildCache(_folder.FullName, _limit), _ => clone.Write(_red.Name, "<svg/>"));

        Assert.Empty(_folder.GetFiles());
    }

    [Fact]
    public void Beyond_its_limit_the_pack_goes_that_was_used_least_recently()
    {
        // Room for two packs with a story of 10,000 letters, but not for three.
        _limit = 25_000;
        bool IsMade(char letter)
        {
            // Aging all files by an hour puts their times clearly apart without any waiting.
            foreach (var file in _folder.GetFiles())
                file.LastWriteTimeUtc -= TimeSpan.FromHours(1);
            return Clone(("art/story.txt", new string(letter, 10_000))).WasMade;
        }

        // a and b are made, a is found and so refreshed, c pushes out b, a is found again, and b
        // has to be made anew: "abcb".
        Assert.Equal("abcb", string.Concat("abacab".Where(IsMade)));
        Assert.InRange(_folder.GetFiles().Sum(file => file.Length), 20_000, _limit);
    }

    [Fact]
    public void Builds_at_once_get_whole_packs_while_they_push_out_each_other_s()
    {
        _limit = 250_000;

        // Three stories of 100,000 letters compete for room for two, so files vanish while other
        // builds want them. A pack must still end with its whole story.
        Parallel.For(0, 200, i =>
        {
            var story = new string((char)('a' + i % 3), 100_000);
            var pack = System.Text.Encoding.ASCII.GetString(Clone(("art/story.txt", story)).Pack);
            Assert.EndsWith(story, pack, StringComparison.Ordinal);
        });

        Assert.InRange(_folder.GetFiles().Sum(file => file.Length), 0, _limit);
    }

    [Fact]
    public void A_folder_that_cannot_be_written_costs_only_time()
    {
        using var clone = new PackedFolder(_red);
        // A folder can't be created below a file, so storing fails here.
        var belowAFile = Path.Combine(clone.Sources, _red.Name, "cache");

        Assert.True(clone.Build(new BuildCache(belowAFile, _limit)));
        Assert.Equal(Clone(_red).Pack, clone.Pack("art"));
    }

    /// <summary>Builds the pack "art" in a new place.</summary>
    private (bool WasMade, byte[] Pack) Clone(params (string Name, string Text)[] files)
    {
        using var clone = new PackedFolder(files);
        Assert.True(clone.Build(new BuildCache(_folder.FullName, _limit)), string.Join('\n', clone.Told));
        // The pack is read before the clone's folder is disposed.
        return (clone.Told.Count > 0, clone.Pack("art"));
    }
}
