/*
 * Tests the preference stores, which are tables shared by name and written to one file each in
 * Folders.Data. Writing happens in the background, and disposing the host waits for it, so a
 * second TestHost on the same home folder plays the part of the next run. Other tests read back
 * through Prefs or SafeFile within one run, also where the write has failed or the file is
 * damaged.
 */
namespace Playhouse.Tests.Core;

public sealed class PrefsTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_saved_store_is_there_in_the_next_run()
    {
        var store = Prefs.Load("user-prefs");
        store.Set("stars", 3);
        store["versions"] = new[] { "1.0", "1.1" };
        store.Save();
        _host.Frame();
        // This value is set but not saved, so the next run must still find 3.
        store.Set("stars", 4);
        var home = Path.GetDirectoryName(Folders.Data);

        _host.Host.Dispose();
        using var next = new TestHost(new HostOptions { Device = new() { HomeFolder = home } });

        Assert.Equal(3, Prefs.Load("user-prefs").Get("stars", 0));
        Assert.Equal(["1.0", "1.1"], Prefs.Load("user-prefs").Get<string[]>("versions")!);
        // The exact list also shows that no helper file, such as one ending in ".new", stays
        // behind.
        Assert.Equal(["prefs-user-prefs.txt"], Directory.GetFiles(Folders.Data).Select(Path.GetFileName));
    }

    [Fact]
    public void All_who_name_a_store_share_it()
    {
        Prefs.Load("user-prefs").Set("stars", 3);
        // A temporary store has the same name but its own data, so 3 and 5 stay apart and Remove
        // below touches only the lasting one.
        Prefs.Load("user-prefs", temporary: true).Set("stars", 5);

        Assert.Equal(3, Prefs.Load("user-prefs")["stars"]);

        Prefs.Remove("user-prefs");
        Assert.Null(Prefs.Load("user-prefs")["stars"]);
        Assert.Equal(5, Prefs.Load("user-prefs", temporary: true)["stars"]);
    }

    [Fact]
    public void A_value_of_another_type_is_none()
    {
        Prefs.Set("speed", 1.5f);

        Assert.Equal(1.5f, Prefs.Get("speed", 0f));
        // A stored float asked for as an int gives the caller's fallback, here 5. Without a
        // fallback a missing key gives 0, but a value of the wrong type throws.
        Assert.Equal(5, Prefs.Get("speed", 5));
        Assert.Equal(0, Prefs.Get<int>("missing"));
        Assert.Throws<InvalidCastException>(() => Prefs.Get<int>("speed"));
    }

    /// <summary>
    /// The two flags tell whether a save after the action writes a file, first for an empty store
    /// and then for one that holds "b". Deleting counts as a change only in the filled store, even
    /// when the key does not exist, and reading never counts.
    /// </summary>
    public static TheoryData<string, Action<Prefs.Data>, bool, bool> Changes => new()
    {
        { "set", s => s.Set("a", 1), true, true },
        { "delete", s => s.DeleteKey("no such key"), false, true },
        { "clear", s => s.DeleteAll(), false, true },
        { "replace", s => s.SetData(new Table()), false, true },
        { "read", s => s.Get("a", 1), false, false },
    };

    [Theory]
    [MemberData(nameof(Changes), DisableDiscoveryEnumeration = true)]
    public void Only_changes_are_saved(string change, Action<Prefs.Data> make, bool savesEmpty, bool savesFilled)
    {
        var store = Prefs.Load(change);
        make(store);
        Assert.Equal(savesEmpty, IsWritten());

        // Filling and saving first leaves nothing unsaved, so the second check sees the effect of
        // the action alone.
        store.Set("b", 2);
        store.Save();
        _host.Frame();
        make(store);
        Assert.Equal(savesFilled, IsWritten());

        bool IsWritten()
        {
            // The old file goes first, so a file found afterwards can only come from this save.
            SafeFile.Delete(Prefs.GetPath(change)!);
            store.Save();
            return Prefs.Read(change) != null;
        }
    }

    [Fact]
    public void The_default_store_is_saved_when_it_has_changed_or_must()
    {
        Prefs.Save();
        Assert.Null(Prefs.Read("defaults"));
        Prefs.Save(force: true);
        Assert.NotNull(Prefs.Read("defaults"));
    }

    [Fact]
    public void What_a_failed_save_left_out_is_in_the_next()
    {
        var store = Prefs.Load("user-prefs");
        var path = Prefs.GetPath("user-prefs")!;
        store.Set("stars", 3);
        // A folder with this name blocks the file that a save writes first, so the save fails
        // without any harm to the disk.
        var inTheWay = Directory.CreateDirectory(path + ".new");

        store.Save();
        // The value is found although the file does not exist, so it comes from memory.
        Assert.Equal(3, Prefs.Load<Table>("user-prefs")!["stars"]);
        Assert.False(File.Exists(path));
        Assert.Single(_host.Errors);
        inTheWay.Delete();
        // Nothing was set since the failure, so this save writes only because the earlier content
        // still counts as unsaved.
        store.Save();

        Assert.Equal(3, Prefs.Load<Table>("user-prefs")!["stars"]);
        Assert.True(File.Exists(path));
    }

    [Fact]
    public void No_frame_waits_for_the_disk_and_the_end_of_the_run_waits_for_the_last_change()
    {
        var (store, mayWrite) = (Prefs.Load("user-prefs"), new ManualResetEventSlim());
        var (path, home) = (Prefs.GetPath("user-prefs")!, Path.GetDirectoryName(Folders.Data));
        // This job holds up the background writer for up to ten seconds, so the three saves queue
        // behind it while the frames go on.
        SafeFile.InBackground(() => mayWrite.Wait(10_000));
        for (var stars = 1; stars <= 3; stars++)
        {
            store.Save("stars", stars);
            _host.Frame();
        }
        Assert.False(File.Exists(path));

        mayWrite.Set();
        // Disposing has to wait for the queued writes; otherwise the next run would miss the last
        // value, 3.
        _host.Host.Dispose();
        using var next = new TestHost(new HostOptions { Device = new() { HomeFolder = home } });
        Assert.Equal(3, Prefs.Load("user-prefs")["stars"]);
    }

    [Theory]
    [InlineData("00 00 00 00 00 00 C2 21 61 07")]
    [InlineData("00 00 00 00 00 00 07 01")]
    public void A_store_that_nobody_understands_is_kept_aside(string damaged)
    {
        var content = Convert.FromHexString(damaged.Replace(" ", ""));
        Prefs.Write("user-prefs", content);

        var store = Prefs.Load("user-prefs");
        store.Set("stars", 1);
        store.Save();

        // Loading unreadable content gives an empty store instead of an error, and the old bytes
        // move unchanged to a ".damaged-1" file, where the new save cannot overwrite them.
        Assert.Equal(["stars"], store.Select(entry => entry.Key));
        Assert.Equal(content, SafeFile.Read(Prefs.GetPath("user-prefs") + ".damaged-1"));
    }

    [Fact]
    public void A_file_may_hold_a_single_value()
    {
        Prefs.Save("shelf", new List<object?> { 1, "two" });

        Assert.Equal([1, "two"], Prefs.Load<List<object?>>("shelf")!);
        Assert.Throws<InvalidCastException>(() => Prefs.Load<Table>("shelf"));
        Assert.Null(Prefs.Load<Table>("no such file"));
    }

    /// <summary>
    /// A name that climbs out of the folder is logged, while an empty or null one is accepted
    /// silently. All three keep their values in memory, and neither Save nor a pause creates the
    /// data folder.
    /// </summary>
    [Theory]
    [InlineData("app-7/../../progress", false)]
    [InlineData("", true)]
    [InlineData(null, true)]
    public void A_store_without_a_good_name_lives_in_memory_alone(string? id, bool isGood)
    {
        var store = Prefs.Load(id);
        store.Set("stars", 3);

        store.Save();
        _host.Host.Pause(true);
        Assert.Equal(3, Prefs.Load(id).Get("stars", 0));
        Assert.False(Directory.Exists(Folders.Data));
        Assert.Equal(isGood, _host.Entries.Count == 0);
    }
}
