using System.Runtime.Serialization.Formatters.Binary;
using System.Security.Cryptography;

namespace Playhouse.Tests.Core;

public sealed class AutoPrefsTests : IDisposable
{
    private readonly string _home = Directory.CreateTempSubdirectory("auto-prefs-").FullName;
    private readonly List<LogEntry> _log = [];
    private string _file = "";

    public AutoPrefsTests() => Run(_ => _file = Path.Combine(Directory.CreateDirectory(Folders.Data).FullName, "SavedPrefsData.dat"));

    public void Dispose() => Directory.Delete(_home, recursive: true);

    [Fact]
    public void Values_outlive_the_run()
    {
        Run(prefs =>
        {
            Assert.Equal(0, prefs.GetPrefData<int>("picture"));
            Assert.Null(prefs.GetPrefData<Queue<int>>("order"));
            prefs.SavePrefData("picture", 3);
            prefs.SavePrefData("painted", true);
            prefs.SavePrefData("scroll", 0.1f);
            prefs.SavePrefData("order", new Queue<int>([4, 0, 2]));
        });
        Run(prefs =>
        {
            Assert.Equal(3, prefs.GetPrefData<int>("picture"));
            Assert.True(prefs.GetPrefData<bool>("painted"));
            Assert.Equal(0.1f, prefs.GetPrefData<float>("scroll"));
            Assert.Equal([4, 0, 2], prefs.GetPrefData<Queue<int>>("order")!);
            Assert.Throws<InvalidCastException>(() => prefs.GetPrefData<bool>("picture"));
        });
    }

    [Fact]
    public void What_could_not_be_read_back_is_refused() => Run(prefs =>
    {
        Assert.Throws<ArgumentException>(() => prefs.SavePrefData("name", "Bear"));
        Assert.Null(prefs.GetPrefData<string>("name"));
    });

    [Fact]
    public void Files_of_earlier_installations_are_read_without_what_the_game_never_saved()
    {
        var order = new Queue<int>([9, 9, 4, 0]);
        order.Dequeue();
        order.Dequeue();
        order.Enqueue(2);
        File.WriteAllBytes(_file, WriteAsEarlier(new Dictionary<string, object?>(100)
        {
            ["picture"] = 3,
            ["painted"] = true,
            ["scroll"] = 0.1f,
            ["order"] = order,
            ["nothing"] = null,
            ["name"] = "Bear",
            ["version"] = new Version(1, 2),
        }));
        Run(prefs =>
        {
            Assert.Equal(3, prefs.GetPrefData<int>("picture"));
            Assert.True(prefs.GetPrefData<bool>("painted"));
            Assert.Equal(0.1f, prefs.GetPrefData<float>("scroll"));
            Assert.Equal([4, 0, 2], prefs.GetPrefData<Queue<int>>("order")!);
            Assert.All(["nothing", "name", "version"], name => Assert.Null(prefs.GetPrefData<object>(name)));
        });
        Assert.Empty(_log);
    }

    [Fact]
    public void A_damaged_file_is_kept_aside_and_the_store_starts_empty()
    {
        byte[] damaged = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17];
        File.WriteAllBytes(_file, damaged);
        Run(prefs =>
        {
            Assert.Equal(0, prefs.GetPrefData<int>("picture"));
            prefs.SavePrefData("picture", 3);
        });
        Assert.Equal("[AutoPrefs] Reseted SavedPrefsData.dat", _log[0].Text);
        Assert.NotNull(_log[0].Error);
        Assert.Equal(damaged, File.ReadAllBytes(_file + ".damaged-1"));
        Run(prefs => Assert.Equal(3, prefs.GetPrefData<int>("picture")));
    }

    [Fact]
    public void A_run_that_changes_nothing_leaves_the_file_alone()
    {
        Run(prefs =>
        {
            Assert.Equal(0, prefs.GetPrefData<int>("picture"));
            Host.Current.Pause(true);
        });
        Assert.False(File.Exists(_file));
    }

    [Theory]
    [InlineData("9c41e07bd2a853f6c1b0e94d2")]
    [InlineData("9c41eO7bd2a853f6c1b0e94d27")]
    public void A_mistyped_salt_is_told_once_and_the_file_waits_until_it_is_mended(string salt)
    {
        Run(prefs => prefs.SavePrefData("picture", 3));
        Run(prefs =>
        {
            AppSettings.Set("auto-save-salt", salt);
            prefs.SavePrefData("picture", 4);
            prefs.SavePrefData("picture", 5);
            Host.Current.Pause(true);
            Assert.Equal(5, prefs.GetPrefData<int>("picture"));
        });
        Assert.Contains("auto-save-salt", Assert.Single(_log).Text);
        Run(prefs => Assert.Equal(3, prefs.GetPrefData<int>("picture")));
    }

    [Fact]
    public void Without_room_on_the_disk_the_file_stays_and_the_run_goes_on_with_the_change()
    {
        Run(prefs => prefs.SavePrefData("order", new Queue<int>(Enumerable.Range(0, 1000))));
        var before = File.ReadAllBytes(_file);
        Run(freeDiskMiB: 0, use: prefs =>
        {
            prefs.SavePrefData("picture", 3);
            Assert.Equal(3, prefs.GetPrefData<int>("picture"));
        });
        Assert.Equal("[AutoPrefsInjector] Available disk space 0 Kb, need for write 2Kb", _log[0].Text);
        Assert.Equal(before, File.ReadAllBytes(_file));
    }

    [Fact]
    public void A_save_that_the_disk_refuses_is_told()
    {
        File.Delete(_file);
        Directory.CreateDirectory(_file);
        Run(prefs => prefs.SavePrefData("picture", 3));
        Assert.Contains("is not saved", Assert.Single(_log).Text);
    }

    [Fact]
    public void All_is_written_when_the_app_goes_to_the_background_but_not_by_one_that_was_replaced() => Run(first =>
    {
        first.SavePrefData("picture", 3);
        var second = first.SceneObject.Add(new AutoPrefsProxy());
        Assert.Same(second, AutoPrefsProxy.Instance);
        second.SavePrefData("picture", 4);
        File.Delete(_file);
        Host.Current.Pause(true);
        Assert.Equal(4, first.SceneObject.Add(new AutoPrefsProxy()).GetPrefData<int>("picture"));
    });

    [Fact]
    public void A_minimized_app_saves_once_more_at_its_end()
    {
        Run(prefs =>
        {
            prefs.SavePrefData("picture", 3);
            Host.Current.Pause(true);
            SafeFile.Delete(_file);
        });
        Assert.True(File.Exists(_file));
    }

    private void Run(Action<AutoPrefsProxy> use, int? freeDiskMiB = null)
    {
        _log.Clear();
        using var host = new TestHost(new HostOptions { Device = new DeviceOptions { HomeFolder = _home, FreeDiskMiB = freeDiskMiB } });
        host.Host.Log.Written += _log.Add;
        use(host.Root.Add("Saved", new AutoPrefsProxy()).Get<AutoPrefsProxy>()!);
    }

    /// <summary>By the classes that earlier installations used.</summary>
    private static byte[] WriteAsEarlier(object value)
    {
        using var content = new MemoryStream();
#pragma warning disable SYSLIB0011, CS0618
        new BinaryFormatter().Serialize(content, value);
        using var derived = new PasswordDeriveBytes("mintLatchBowl", Convert.FromHexString("9c41e07bd2a853f6c1b0e94d27"));
        using var aes = Aes.Create();
        aes.Key = derived.GetBytes(32);
        return aes.EncryptCbc(content.ToArray(), derived.GetBytes(16));
#pragma warning restore SYSLIB0011, CS0618
    }
}
