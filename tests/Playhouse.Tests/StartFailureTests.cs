/*
 * Starts copies of the game in a process of its own and checks which notice it writes to the error
 * output when something keeps it from running. MakeCopy links the needed files into a temporary
 * folder, a test then harms, locks or leaves them, and Start runs the copy without a display. Even
 * a complete copy therefore ends with the graphics card notice, which here means that the checks
 * before it have passed. The temporary folder serves as the home of the started process too, and
 * Dispose deletes it.
 */
using System.Diagnostics;
using System.Globalization;
using System.Text;
using Director;

namespace Playhouse.Tests;

public sealed class StartFailureTests : IDisposable
{
    /// <summary>
    /// The started process writes in the language of the system, so the expected texts are made for
    /// that culture and not for the one the tests happen to run in.
    /// </summary>
    private static readonly string _notice = StartFailure.NoticeIn(CultureInfo.InstalledUICulture);
    private static readonly string _incompleteNotice = StartFailure.IncompleteNoticeIn(CultureInfo.InstalledUICulture);
    private static readonly string _inUseNotice = StartFailure.InUseNoticeIn(CultureInfo.InstalledUICulture);

    private readonly string _copy = Directory.CreateTempSubdirectory("copy-").FullName;

    public void Dispose() => Directory.Delete(_copy, recursive: true);

    [Theory]
    [InlineData("de-AT", "braucht eine Grafikkarte", "den ganzen Ordner entpacken", "Bitte etwas warten", "erst dort beenden")]
    [InlineData("en-US", "needs a graphics card", "unpack the whole folder", "wait a little", "close it there")]
    [InlineData("fr-FR", "needs a graphics card", "unpack the whole folder", "wait a little", "close it there")]
    public void Parents_read_in_their_language_what_is_lacking(string system, string card, string folder, string patience, string elsewhere)
    {
        var culture = new CultureInfo(system);
        // French has no texts of its own and gets the English ones, while Austrian German gets the
        // German ones.
        var (notice, incomplete) = (StartFailure.NoticeIn(culture), StartFailure.IncompleteNoticeIn(culture));
        Assert.Contains(card, notice);
        Assert.Contains(folder, incomplete);
        var (inUse, open) = (StartFailure.InUseNoticeIn(culture), StartFailure.OpenNoticeIn(culture));
        Assert.Contains(patience, inUse);
        Assert.Contains(elsewhere, open);
        var all = notice + incomplete + inUse + open;
        Assert.True(Ascii.IsValid(all), "The simplest message windows end a line at its first special letter");
    }

    /// <param name="length">What is left of the files; null when they are missing.</param>
    [Theory]
    [InlineData("packs/*", null)]
    [InlineData("packs/catalogue.txt", 500)]
    [InlineData("packs/shared.pack", null)]
    [InlineData("packs/menu.pack", null)]
    [InlineData("packs/menu.pack", 100_000)]
    [InlineData("fonts/OpenSans-Bold.ttf", 100_000)]
    [InlineData("resources/KelvoData/*", null)]
    [InlineData("resources/Reserve/*", 0)]
    [InlineData("shipped/settings.txt", null)]
    [InlineData("libSDL3.*", null)]
    [InlineData("libSDL3.*", 1_000_000)]
    [InlineData("libSkiaSharp.*", null)]
    [InlineData("libSkiaSharp.*", 1_000_000)]
    [InlineData("libHarfBuzzSharp.*", null)]
    [InlineData("libHarfBuzzSharp.*", 0)]
    public async Task Half_a_copy_says_so(string files, int? length)
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "The notice would wait to be closed");
        MakeCopy();
        var harmed = Directory.GetFiles(_copy, files);
        Assert.NotEmpty(harmed);
        foreach (var file in harmed)
        {
            // The content is read before the link is deleted, and the shortened one is written as
            // a new file. Writing through the link would cut the real file that other tests use. A
            // length must not exceed the file's size, or AsSpan throws: 500 keeps the first 500
            // bytes, and 0 leaves an empty file.
            var left = File.ReadAllBytes(file).AsSpan(0, length ?? 0);
            File.Delete(file);
            if (length != null)
                File.WriteAllBytes(file, left);
        }

        var (errors, exitCode) = await Start();
        Assert.Contains(_incompleteNotice, errors);
        // The exit code tells a refused start from a normal end, even for a caller that doesn't
        // read the text.
        Assert.Equal(1, exitCode);
    }

    /// <param name="refuses">The game can't do without it.</param>
    [Theory]
    [InlineData("packs/catalogue.txt", true)]
    [InlineData("packs/menu.pack", true)]
    [InlineData("shipped/settings.txt", true)]
    [InlineData("fonts/OpenSans-Bold.ttf", false)]
    public async Task A_file_that_another_program_keeps_to_itself_isnt_missing(string file, bool refuses)
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Elsewhere a window would open");
        MakeCopy();
        var path = Path.Combine(_copy, file);
        var content = File.ReadAllBytes(path);
        // Only a link, to what other tests read.
        File.Delete(path);
        File.WriteAllBytes(path, content);
        // On Linux .NET turns FileShare.None into a lock that other .NET processes run into when
        // they open the file. It is held until the test ends, and so during the whole start.
        using var kept = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.None);

        var (errors, _) = await Start();
        // A locked font doesn't stop the start at the file check, so the process gets as far as
        // the missing display and gives that notice instead.
        Assert.Contains(refuses ? _inUseNotice : _notice, errors);
    }

    /// <param name="isFromDisc">Its files are read-only, which the system's administrator doesn't feel.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task One_copy_at_a_time_plays_in_a_home_and_the_next_one_says_so(bool isFromDisc)
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Elsewhere a window would open");
        MakeCopy();
        var file = Path.Combine(Directory.CreateDirectory(Path.Combine(_copy, "data")).FullName, "lock");
        // The file has to exist before the first instance opens it, or there would be nothing to
        // mark as read-only.
        File.WriteAllBytes(file, []);
        if (isFromDisc)
            File.SetAttributes(file, FileAttributes.ReadOnly);
        using var first = new SingleInstance(new DeviceOptions { HomeFolder = _copy });
        Assert.True(first.IsFirst);
        Directory.CreateDirectory(Path.Combine(_copy, ".local", "share"));
        // The first instance uses the data folder below _copy, while the started process looks in
        // .local/share/Playhouse of its home. The link leads both to the same lock file.
        File.CreateSymbolicLink(Path.Combine(_copy, ".local", "share", "Playhouse"), Path.Combine(_copy, "data"));

        Assert.Contains(StartFailure.OpenNoticeIn(CultureInfo.InstalledUICulture), (await Start()).Errors);
        // Once the lock is released the same copy gets past that check and fails only at the
        // display, so the lock alone was in its way.
        first.Dispose();
        Assert.Contains(_notice, (await Start()).Errors);
    }

    [Fact]
    public async Task A_copy_without_the_games_of_a_server_lacks_nothing()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Elsewhere a window would open");
        MakeCopy();
        // The copy holds only the packs in App.NeededPacks; getting as far as the display notice
        // shows that no other pack is missed.
        var (errors, _) = await Start();
        Assert.Contains(_notice, errors);
    }

    /// <summary>All that a start needs, as links. The program itself isn't one: it looks for the others beside the real file.</summary>
    private void MakeCopy()
    {
        string[] needed =
        [
            .. Directory.GetFiles(AppContext.BaseDirectory, "*.dll"),
            .. Directory.GetFiles(AppContext.BaseDirectory, "lib*"),
            .. Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "fonts")),
            Path.Combine(AppContext.BaseDirectory, "packs", "catalogue.txt"),
            .. App.NeededPacks.Select(pack => Path.Combine(AppContext.BaseDirectory, "packs", pack + ".pack")),
            .. App.NeededFiles.Select(file => Path.Combine(AppContext.BaseDirectory, file)),
        ];
        foreach (var file in needed)
        {
            // Keeps each file's place relative to the program, since the game looks for packs,
            // fonts and other files in subfolders.
            var place = Path.Combine(_copy, Path.GetRelativePath(AppContext.BaseDirectory, file));
            Directory.CreateDirectory(Path.GetDirectoryName(place)!);
            if (Path.GetFileName(file) == "Playhouse.dll")
                File.Copy(file, place);
            else
                File.CreateSymbolicLink(place, file);
        }
    }

    private async Task<(string Errors, int ExitCode)> Start()
    {
        var start = OwnProcess.Of(Path.Combine(_copy, "Playhouse.dll"));
        start.RedirectStandardError = true;
        // So no window opens, which would wait to be closed.
        start.Environment.Remove("DISPLAY");
        start.Environment.Remove("WAYLAND_DISPLAY");
        // Naming one driver keeps SDL from falling back on another that could do without a
        // display.
        start.Environment["SDL_VIDEO_DRIVER"] = "x11";
        // For its log.
        start.Environment["HOME"] = _copy;
        // If set, this would take precedence over the home folder given above.
        start.Environment.Remove("XDG_DATA_HOME");
        using var process = Process.Start(start)!;
        // The output is read to its end before waiting for the exit; the other way round, a
        // process that fills the pipe would block and never end.
        var errors = await process.StandardError.ReadToEndAsync(TestContext.Current.CancellationToken);
        await process.WaitForExitAsync(TestContext.Current.CancellationToken);
        return (errors, process.ExitCode);
    }
}
