using Playhouse.Books;
using Resource = Playhouse.Books.AssetsManager.Resource;

namespace Playhouse.Tests.Books;

/// <summary>Files are there when a test says so. What happens is noted, such as "bell read", "bell+" and "bell-".</summary>
public sealed class ResourceLoadsTests
{
    private readonly List<string> _notes = [];
    private readonly HashSet<string> _there = [];
    private readonly ResourceLoads _loads;

    public ResourceLoadsTests() => _loads = new ResourceLoads(new AddonScenes([]), Read);

    private string Noted
    {
        get
        {
            var noted = string.Join(' ', _notes);
            _notes.Clear();
            return noted;
        }
    }

    [Fact]
    public void What_is_given_back_while_something_loads_may_be_wanted_again()
    {
        var (bell, song, cloud) = (File("bell"), File("song"), File("cloud"));
        Load(bell, song);
        Arrive("bell", "song");
        Assert.Equal("bell read song read bell+ song+ loaded", Noted);

        Load(cloud);
        _loads.Release(bell);
        _loads.Release(song);
        Load(bell);
        Assert.Equal("cloud read bell+ loaded", Noted);
        Arrive("cloud");
        Assert.Equal("cloud+ loaded song- song gone", Noted);

        _loads.Release(bell);
        Assert.Equal("bell- bell gone", Noted);
    }

    [Fact]
    public void Left_in_the_middle_nobody_hears_of_it_any_more()
    {
        Load(File("bell"), File("song"));
        Arrive("song");
        _loads.Forget();
        Arrive("bell");
        Assert.Equal("bell read song read song+ bell gone", Noted);
        Assert.False(_loads.AreRunning);
    }

    [Fact]
    public void More_files_than_may_come_at_once_wait_for_their_turn()
    {
        _loads.MaxAtOnce = 2;
        Load(File("a"), File("b"), File("c"));
        Assert.Equal("a read b read", Noted);
        Arrive("b");
        Assert.Equal("b+ c read", Noted);
        Arrive("a", "c");
        Assert.Equal("a+ c+ loaded", Noted);
    }

    [Fact]
    public void An_archive_comes_before_its_files_and_goes_with_the_last()
    {
        var archive = new Bundle("archive");
        archive.resource.callbacks.Add(Listener(archive.resource));
        var (bell, lost) = (File("bell", archive), File("lost", archive));
        Load(bell, lost);
        Assert.Equal("archive read", Noted);
        Arrive("archive");
        Arrive("bell", "no lost");
        Assert.Equal("archive+ bell read lost read bell+ lost gone lost- loaded", Noted);

        _loads.Release(lost);
        Assert.Equal("lost-", Noted);
        _loads.Release(bell);
        Assert.Equal("archive- archive gone bell- bell gone", Noted);
    }

    private Resource File(string key, Bundle? archive = null)
    {
        var file = new Resource(key, AssetsManager.Type.Binary, key, archive);
        file.callbacks.Add(Listener(file));
        return file;
    }

    private Callback<object> Listener(Resource file) => new(0, file, value => _notes.Add(file.key + (value == null ? "-" : "+")));

    private void Load(params Resource[] files) => _loads.Load(files, () => _notes.Add("loaded"));

    /// <param name="files">Such as "bell", or "no bell" for a damaged one.</param>
    private void Arrive(params string[] files)
    {
        _there.UnionWith(files);
        _loads.Advance();
        _loads.Advance();
    }

    private Loader Read(Resource file)
    {
        _notes.Add($"{file.key} read");
        return new Loader(this, file.key);
    }

    private sealed class Loader(ResourceLoadsTests test, string key) : IResourceLoader
    {
        public bool IsReady() => test._there.Contains(key) || test._there.Contains($"no {key}");

        public object? Take() => test._there.Contains(key) ? key : null;

        public void Unload() => test._notes.Add($"{key} gone");
    }
}
