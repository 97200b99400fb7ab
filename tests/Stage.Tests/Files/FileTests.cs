using System.Text;

namespace Stage.Tests;

public sealed class FileTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_write_makes_its_folder_and_replaces_the_file_as_a_whole()
    {
        var path = Path.Combine(Folders.Data, "books", "page.txt");

        Assert.True(SafeFile.Write(path, "a long first text"));
        Assert.True(SafeFile.Write(path, "short"));

        Assert.Equal("short", SafeFile.ReadText(path));
        Assert.Equal([path], Directory.GetFiles(Path.GetDirectoryName(path)!));
        Assert.Empty(_host.Entries);
    }

    [Fact]
    public void A_failed_write_is_answered_and_leaves_the_old_file()
    {
        var path = Path.Combine(Folders.Data, "progress");
        SafeFile.Write(path, "old");
        Directory.CreateDirectory(path + ".new");

        Assert.False(SafeFile.Write(path, "new"));

        Assert.Equal("old", SafeFile.ReadText(path));
        Assert.StartsWith($"{path} is not saved: ", Assert.Single(_host.Errors));
    }

    [Fact]
    public void What_another_program_has_open_for_a_moment_is_read_saved_and_deleted_all_the_same()
    {
        Assert.SkipUnless(OperatingSystem.IsWindows(), "Other systems let it be replaced at once");
        var path = Path.Combine(Folders.Data, "progress");
        SafeFile.Write(path, "old");

        LookAt(path);
        Assert.Equal("old", SafeFile.ReadText(path));
        LookAt(path);
        Assert.True(SafeFile.Write(path, "new"));

        Assert.Equal("new", SafeFile.ReadText(path));
        LookAt(path);
        Assert.True(SafeFile.Delete(path));
        File.WriteAllBytes(path, new byte[1000]);
        LookAt(path);
        FileHead.Check(path);
        Assert.Empty(_host.Entries);

        static void LookAt(string path)
        {
            var open = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.None);
            Task.Delay(100).ContinueWith(_ => open.Dispose(), TaskScheduler.Default);
        }
    }

    [Fact]
    public void A_network_drive_that_is_away_for_a_moment_is_waited_for_by_readers_and_by_the_end_of_the_run()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "There it takes a real one");
        var (read, written) = (Path.Combine(Folders.Data, "progress"), Path.Combine(Folders.Data, "painting"));
        SafeFile.Write(read, "old");
        File.Move(read, read + " away");
        // Nobody can open a link to itself.
        foreach (var path in (string[])[read, written, written + ".new"])
            File.CreateSymbolicLink(path, path);

        Soon(() => File.Move(read + " away", read, overwrite: true));
        Assert.Equal("old", SafeFile.ReadText(read));
        Assert.Empty(_host.Entries);

        SafeFile.Save(written, static () => static () => [1]);
        Soon(() =>
        {
            File.Delete(written + ".new");
            File.Delete(written);
        });
        _host.Host.Quit();
        Assert.Equal([1], File.ReadAllBytes(written));

        static void Soon(Action comeBack) => Task.Delay(100).ContinueWith(_ => comeBack(), TaskScheduler.Default);
    }

    [Fact]
    public void What_a_network_drive_has_is_not_written_over_after_it_was_away_for_long()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "There it takes a real one");
        _host.Host.FileQueue.DriveRetry.LongestWait = 100;
        var folder = Path.Combine(Folders.Data, "paintings");
        var path = Path.Combine(folder, "sun");
        SafeFile.Write(path, "old");
        Directory.Move(folder, folder + " away");
        // Nobody can tell what lies below a link to itself.
        File.CreateSymbolicLink(folder, folder);
        Assert.Null(SafeFile.ReadText(path));
        Assert.False(SafeFile.Write(path, "newer"));
        File.Delete(folder);
        Directory.Move(folder + " away", folder);

        Assert.True(SafeFile.Write(path, "newest"));

        Assert.Equal(("newest", "old"), (SafeFile.ReadText(path), SafeFile.ReadText(path + ".damaged-1")));
        Assert.Equal(2, _host.Errors.Count(error => error.StartsWith($"{path} can't be read: ")));
    }

    [Fact]
    public void What_another_program_may_write_to_is_read_all_the_same()
    {
        Assert.SkipUnless(OperatingSystem.IsWindows(), "Other systems refuse nobody for it");
        var (text, catalogue) = (Path.Combine(Folders.Data, "settings"), Path.Combine(Folders.Data, Catalogue.FileName));
        SafeFile.Write(text, new string('x', 1000));
        SafeFile.Write(catalogue, $"{CatalogueEntry.Of("cars", [])}\n");
        using var textInUse = new FileStream(text, FileMode.Open, FileAccess.ReadWrite, FileShare.ReadWrite);
        using var catalogueInUse = new FileStream(catalogue, FileMode.Open, FileAccess.ReadWrite, FileShare.ReadWrite);

        Assert.Equal(1000, ShippedFile.ReadText(text)?.Length);
        FileHead.Check(text);
        new PackFile(text).Dispose();
        Assert.NotNull(Catalogue.Read(Folders.Data).Find("cars"));
        Assert.Empty(_host.Entries);
    }

    [Fact]
    public void Work_in_the_background_keeps_its_order_and_the_end_of_the_run_waits_for_it()
    {
        var (path, mayStart) = (Path.Combine(Folders.Data, "painting"), new ManualResetEventSlim());
        var torn = SafeFile.InBackground<bool>(() =>
        {
            mayStart.Wait();
            throw new InvalidDataException("torn");
        });
        SafeFile.InBackground(() => SafeFile.Write(path, "older"));
        SafeFile.InBackground(() => SafeFile.Write(Path.Combine(path, "below a file"), "refused"));
        SafeFile.InBackground(() => SafeFile.Write(path, "newer"));
        _host.Frame();
        Assert.False(torn.IsCompleted);

        mayStart.Set();
        _host.Host.Dispose();

        Assert.Equal("newer", File.ReadAllText(path));
        Assert.Contains("is not saved", Assert.Single(_host.Errors));
    }

    [Fact]
    public void Work_in_the_background_is_answered_in_the_games_thread()
    {
        var (answer, thread) = (0, 0);
        Ask().Forget();

        while (answer == 0)
            _host.Frame();

        Assert.Equal((7, Environment.CurrentManagedThreadId), (answer, thread));

        async Task Ask() => (answer, thread) = (await SafeFile.InBackground(() => 7), Environment.CurrentManagedThreadId);
    }

    [Fact]
    public void A_file_is_written_once_for_all_that_was_saved_in_a_frame_and_is_read_as_it_was_saved_last()
    {
        var (path, stars, writes) = (Path.Combine(Folders.Data, "progress"), 0, 0);

        SaveSome();
        _host.Frame();
        SaveSome();
        Assert.Equal("20 in write 2", SafeFile.ReadText(path));

        SaveSome();
        SafeFile.Delete(path);
        _host.Frame();
        Assert.Null(SafeFile.ReadText(path));

        void SaveSome()
        {
            for (var i = 0; i < 10; i++, stars++)
                SafeFile.Save(path, TakeState);
        }

        Func<byte[]> TakeState()
        {
            var state = $"{stars}";
            return () => Encoding.UTF8.GetBytes($"{state} in write {++writes}");
        }
    }

    [Fact]
    public void Minimizing_writes_what_is_still_behind_and_what_the_disk_has_refused()
    {
        var (late, refused) = (Path.Combine(Folders.Data, "late"), Path.Combine(Folders.Data, "refused"));
        var mayWrite = new ManualResetEventSlim();
        var inTheWay = Directory.CreateDirectory(refused + ".new");
        SafeFile.Save(refused, static () => static () => [1]);
        _host.Frame();
        Assert.True(SpinWait.SpinUntil(() => _host.Errors.Any(), 10_000));
        inTheWay.Delete();

        SafeFile.InBackground(() => mayWrite.Wait(10_000));
        SafeFile.Save(late, static () => static () => [1]);
        _host.Frame();
        SafeFile.Save(late, static () => static () => [2, 2]);
        _host.Host.Pause(true);
        mayWrite.Set();

        Assert.True(SpinWait.SpinUntil(() => File.Exists(refused) && new FileInfo(late) is { Exists: true, Length: 2 }, 10_000));
    }

    [Theory]
    [InlineData("save 1, save 2, make room, end", "2")]
    [InlineData("save 1, make room, save 2, end", "2")]
    [InlineData("save 1, make room, save another", "1")]
    [InlineData("save 1, read 1, make room, minimize", "1")]
    [InlineData("save 1, minimize, make room, end", "1")]
    [InlineData("save 1, make room, write 2, save another, end", "2")]
    [InlineData("save 1, make room, let a worker write 2, end", "2")]
    [InlineData("write 1, make room, save 2, read 2, end", "2")]
    [InlineData("save 1, delete, read nothing, make room, save another, end", "nothing")]
    public void Of_what_a_full_disk_has_refused_the_last_state_counts(string steps, string last)
    {
        var path = Path.Combine(Folders.Data, "progress");
        var inTheWay = Directory.CreateDirectory(path + ".new");

        foreach (var step in steps.Split(", "))
        {
            switch (step.Split(' '))
            {
                case ["save", "another"]: Save(path + "-2", step); break;
                // The same file, spelled in another way each time.
                case ["save", var state]: Save(Path.Combine(Folders.Data, state, "..", "progress"), state); break;
                case ["write", var state]: SafeFile.Write(path, state); break;
                case ["let", .., var state]: SafeFile.InBackground(() => SafeFile.Write(path, state)); break;
                case ["read", var state]: Assert.Equal(state, SafeFile.ReadText(path) ?? "nothing"); break;
                case ["delete"]: SafeFile.Delete(path); break;
                case ["make", "room"]: inTheWay.Delete(); break;
                case ["minimize"]: _host.Host.Pause(true); break;
                case ["end"]: _host.Host.Quit(); break;
            }
            _host.Host.FileQueue.Finish();
        }

        Assert.Equal(last, File.Exists(path) ? File.ReadAllText(path) : "nothing");
        Assert.Single(_host.Errors);

        static void Save(string path, string state) => SafeFile.Save(path, () => () => Encoding.UTF8.GetBytes(state));
    }

    [Fact]
    public void A_state_that_cannot_be_taken_keeps_no_other_file_from_the_disk()
    {
        var path = Path.Combine(Folders.Data, "stars");
        SafeFile.Save(path + "-broken", static () => throw new InvalidOperationException("no state"));
        SafeFile.Save(path, static () => static () => [1]);

        _host.Frame();
        _host.Host.Quit();

        Assert.Equal([1], File.ReadAllBytes(path));
        Assert.Contains("no state", Assert.Single(_host.Errors));
    }

    [Fact]
    public void The_app_quits_once_and_has_then_written_everything_once()
    {
        var path = Path.Combine(Folders.Data, "stars");
        _host.Root.Add("counter", new QuitCounter { _path = path });

        _host.Host.Quit();
        Assert.Equal([1, 1], File.ReadAllBytes(path));
        Assert.True(_host.Host.IsEnding);

        _host.Host.Dispose();
        Assert.Equal([1, 1], File.ReadAllBytes(path));
    }

    [Fact]
    public void Quitting_again_while_all_is_taken_down_writes_the_last_words_too()
    {
        var words = new LastWords { _path = Path.Combine(Folders.Data, "stars") };
        _host.Root.Add(words);

        _host.Host.Dispose();

        Assert.Equal([1], words.Written!);
    }

    [Fact]
    public void What_nobody_understands_is_kept_beside()
    {
        var path = Path.Combine(Folders.Data, "numbers.json");
        SafeFile.Write(path, "{ torn");

        Assert.Equal(7, NumberStore.Get("stars", 7));
        NumberStore.Set("stars", 1);
        SafeFile.Write(path, "torn again");
        SafeFile.SetAside(path, "a test");

        Assert.Equal("{ torn", SafeFile.ReadText(path + ".damaged-1"));
        Assert.Equal("torn again", SafeFile.ReadText(path + ".damaged-2"));
        Assert.Equal(2, _host.Errors.Count());
    }

    [Fact]
    public void Small_numbers_outlive_the_run()
    {
        NumberStore.Set("stars", 3);
        NumberStore.Set("hats", 1);
        NumberStore.Remove("hats");
        var home = Path.GetDirectoryName(Folders.Data);
        var kept = Encoding.UTF8.GetString(SafeFile.Read(Path.Combine(Folders.Data, "numbers.json"))!);
        Assert.Equal("""{"stars":3}""", kept);

        _host.Host.Dispose();
        using var next = new TestHost(new HostOptions { Device = new() { HomeFolder = home } });

        Assert.Equal(3, NumberStore.Get("stars"));
        Assert.False(NumberStore.Has("hats"));
    }

    [Theory]
    [InlineData("page.png", true)]
    [InlineData("book 7/pages/1.png", true)]
    [InlineData(@"book\1.png", true)]
    [InlineData("..hidden/a...b", true)]
    [InlineData("auxiliary/com.png", true)]
    [InlineData("../page.png", false)]
    [InlineData("book/../../page.png", false)]
    [InlineData(@"book\..\..\page.png", false)]
    [InlineData("book/.. /page.png", false)]
    [InlineData("/etc/passwd", false)]
    [InlineData("c:/page.png", false)]
    [InlineData("page.png\0", false)]
    [InlineData("book/Aux.png", false)]
    [InlineData("com1", false)]
    [InlineData("", false)]
    public void Names_from_outside_stay_below_their_folder(string name, bool isSafe)
    {
        var path = Folders.Below(Folders.Data, name);

        Assert.Equal(isSafe, path != null);
        Assert.Equal(isSafe ? 0 : 1, _host.Entries.Count);
        if (isSafe)
            Assert.StartsWith(Folders.Data + Path.DirectorySeparatorChar, Path.GetFullPath(path!));
    }

    private sealed class QuitCounter : Component
    {
        internal required string _path;

        private byte _quits;
        private byte _writes;

        protected internal override void OnPause(bool paused) => Save();

        protected internal override void OnQuit()
        {
            _quits++;
            Save();
        }

        private void Save() => SafeFile.Save(_path, () => () => [_quits, ++_writes]);
    }

    /// <summary>The display goes right after it has saved, and the program with it.</summary>
    private sealed class LastWords : Component
    {
        internal required string _path;

        public byte[]? Written { get; private set; }

        protected internal override void OnDestroy()
        {
            SafeFile.Save(_path, static () => static () => [1]);
            Host.Current.Quit();
            Written = File.ReadAllBytes(_path);
        }
    }
}
