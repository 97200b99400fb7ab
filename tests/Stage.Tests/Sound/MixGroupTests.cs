/*
 * Checks a tree of mix groups: Music with Calm, Book with Scene, and Voice with another Calm, all
 * below Master. Volumes are in decibels and add up along the path, while Gain is the resulting
 * factor, so -20 means 0.1.
 */
namespace Stage.Tests;

public sealed class MixGroupTests
{
    private readonly MixGroup _master = new("Master", null);

    public MixGroupTests()
    {
        // Add returns the new group, so a chained call goes one level deeper. The second text
        // names the parameter that sets the group's volume.
        _master.Add("Music", "Volume").Add("Calm");
        _master.Add("Book").Add("Scene", "sceneVolume");
        _master.Add("Voice").Add("Calm");
    }

    [Theory]
    [InlineData("Master", "Master")]
    [InlineData("Music", "Master/Music")]
    [InlineData("Calm", "Master/Music/Calm")]
    [InlineData("Voice/Calm", "Master/Voice/Calm")]
    [InlineData("Master/Voice/Calm", "Master/Voice/Calm")]
    [InlineData("alm", null)]
    [InlineData("Noise", null)]
    public void A_group_is_found_by_the_end_of_its_path(string path, string? found) =>
        Assert.Equal(found, _master.Find(path)?.Path);

    [Fact]
    public void Volumes_multiply_along_the_path()
    {
        Assert.True(_master.SetParameter("sceneVolume", -20));
        _master.Find("Book")!.Volume = -20;
        // -20 and -20 make -40 decibels, a factor of 0.01.
        Assert.Equal(0.01f, _master.Find("Scene")!.Gain, 0.00001f);
        _master.Volume = MixGroup.Silence;
        Assert.Equal(0, _master.Find("Scene")!.Gain);
    }

    [Fact]
    public void The_deepest_duck_counts_on_top_of_the_volume_until_it_ends()
    {
        var (music, calm) = (_master.Find("Music")!, _master.Find("Calm")!);
        music.Duck("voice", 40);
        music.Duck("bell", 20);
        music.Volume = -20;
        // Only the deeper duck of 40 counts, with the volume of -20: -60 decibels or 0.001.
        // Without it the 20 of the bell remains, making -40 or 0.01.
        Assert.Equal(0.001f, calm.Gain, 0.00001f);
        music.Duck("voice", 0);
        Assert.Equal(0.01f, calm.Gain, 0.00001f);
        music.Duck("bell", 0);
        Assert.Equal(0.1f, calm.Gain, 0.00001f);
    }

    [Fact]
    public void Parameters_are_known_only_to_their_own_branch()
    {
        Assert.True(_master.TryGetParameter("sceneVolume", out _));
        Assert.False(_master.Find("Music")!.TryGetParameter("sceneVolume", out _));
        Assert.False(_master.SetParameter("unknown", -10));
        Assert.False(_master.TryGetParameter("unknown", out _));
        _master.Find("Music")!.SetParameter("Volume", -12);
        // Set through Music, the value is read back through Master, which knows the parameters of
        // all groups below it.
        Assert.True(_master.TryGetParameter("Volume", out var volume));
        Assert.Equal(-12, volume);
    }
}
