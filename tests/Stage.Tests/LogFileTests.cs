namespace Stage.Tests;

public sealed class LogFileTests : IDisposable
{
    private static readonly string _ofUser = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);

    private readonly DeviceOptions _device = new() { HomeFolder = Path.Combine(Path.GetTempPath(), $"log-{Guid.NewGuid():N}") };

    private string Folder => Path.Combine(_device.HomeFolder!, "data");

    public void Dispose() => Directory.Delete(_device.HomeFolder!, recursive: true);

    [Fact]
    public void It_has_all_of_this_run_up_to_the_error_that_ends_the_program_and_the_last_run_lies_beside_it()
    {
        foreach (var run in (string[])["first", "second", "third"])
        {
            using var file = new LogFile(_device);
            using var host = new TestHost(new HostOptions { Device = _device, LogFile = file });
            host.Host.Log.Written += _ => throw new InvalidOperationException("a listener's own");
            Log.Warn($"The {run} run");
            file.NoteEnd(this, new UnhandledExceptionEventArgs(new InvalidDataException($"torn in the {run}"), isTerminating: true));
            // Without a wait for the file's own end, to which such a program doesn't come.
            Assert.Matches($"(?s)Warning: The {run} run.*a listener's own.*torn in the {run}", Read("log.txt"));
        }
        Assert.DoesNotContain("second", Read("log.txt"));
        Assert.Contains("The second run", Read("log-before.txt"));
        Assert.Equal(2, Directory.GetFiles(Folder).Length);
    }

    [Fact]
    public void An_empty_one_as_a_full_disk_leaves_it_does_not_replace_the_run_before()
    {
        Directory.CreateDirectory(Folder);
        File.WriteAllText(Path.Combine(Folder, "log-before.txt"), "The disk is full");
        File.WriteAllText(Path.Combine(Folder, "log.txt"), "");

        new LogFile(_device).Dispose();

        Assert.Equal("The disk is full", Read("log-before.txt"));
        Assert.NotEmpty(Read("log.txt"));
    }

    [Fact]
    public void Every_line_ends_as_simple_editors_of_the_system_know_it()
    {
        using (var file = new LogFile(_device))
            file.Add(new(LogLevel.Error, "The first\nthe second\r\nand the third"));

        Assert.EndsWith(string.Join(Environment.NewLine, "The first", "the second", "and the third", ""), Read("log.txt"));
    }

    [Fact]
    public void When_it_is_full_the_first_and_the_latest_lines_stay()
    {
        using (var file = new LogFile(_device))
        {
            for (var i = 0; i < 200; i++)
                file.Add(new(LogLevel.Info, $"Line {i} {new string('x', i == 90 ? 50_000 : 8000)}"));
            // A busy machine may take longer than the end of a program would wait.
            SpinWait.SpinUntil(() => File.Exists(Path.Combine(Folder, "log.txt")) && Read("log.txt").Contains("Line 199 "), 60_000);
        }

        var text = Read("log.txt");
        Assert.InRange(text.Length, 700_000, 1_000_000);
        Assert.All(["Line 0 ", "Line 1 ", "Line 198 ", "Line 199 "], line => Assert.Contains(line, text, StringComparison.Ordinal));
        Assert.All(text.TrimEnd().Split(Environment.NewLine), line => Assert.Matches(@"^(20\d\d-|\[\.\.\.\]$)", line));
    }

    [Fact]
    public void A_disk_that_takes_nothing_stops_nothing_and_makes_no_line()
    {
        Directory.CreateDirectory(_device.HomeFolder!);
        File.WriteAllText(Folder, "a file in place of the folder");
        using var file = new LogFile(_device);
        using var host = new TestHost(new HostOptions { Device = _device, LogFile = file });

        Log.Warn("Nobody keeps this");
        file.Dispose();
        Log.Warn("Nor this");

        Assert.Equal(["Nobody keeps this", "Nor this"], host.Entries.Select(entry => entry.Text));
    }

    [Theory]
    [InlineData("{home}/Pictures/bear.png is lost", "~/Pictures/bear.png is lost")]
    [InlineData("file://{home}/a b.png, the stick of {user}, and {user}ette", "file://~/a b.png, the stick of ~, and {user}ette")]
    [InlineData(@"C:\users\JRGMLL~1\AppData\Local\Temp\1.zip is lost", @"C:\users\~\AppData\Local\Temp\1.zip is lost")]
    [InlineData("https://example.org:81/a/1.zip?key=5f0c&to=9 has failed", "https://example.org:81/a/1.zip has failed")]
    [InlineData("\"https://ann:rose@example.org/a#token=5\" is left out", "\"https://example.org/a\" is left out")]
    [InlineData("books/1.zip?key=5 is lost. Why? #2", "books/1.zip is lost. Why? #2")]
    [InlineData("Nobody is called \"ann.b+c@example.org\" or ann@", "Nobody is called \"~\" or ~")]
    [InlineData("Nothing here opens mailto:hello@example.org?body=a", "Nothing here opens mailto:~")]
    public void Names_and_keys_stay_out(string line, string kept)
    {
        line = line.Replace("{home}", _ofUser).Replace("{user}", Environment.UserName);
        using (var file = new LogFile(_device))
            file.Add(new(LogLevel.Error, "Here", new IOException(line)));

        Assert.Contains($"IOException: {kept.Replace("{user}", Environment.UserName)}{Environment.NewLine}", Read("log.txt"));
    }

    /// <summary>Also while it is written, as a parent's editor does.</summary>
    private string Read(string name)
    {
        using var file = new FileStream(Path.Combine(Folder, name), FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        return new StreamReader(file).ReadToEnd();
    }
}
