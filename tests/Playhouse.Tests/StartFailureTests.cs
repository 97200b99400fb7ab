using System.Diagnostics;
using System.Globalization;
using System.Text;
using Director;

namespace Playhouse.Tests;

public sealed class StartFailureTests
{
    [Theory]
    [InlineData("de-AT", "braucht eine Grafikkarte mit OpenGL 3.3", "den ganzen Ordner entpacken")]
    [InlineData("en-US", "needs a graphics card with OpenGL 3.3", "unpack the whole folder")]
    [InlineData("fr-FR", "needs a graphics card with OpenGL 3.3", "unpack the whole folder")]
    public void Parents_read_in_their_language_what_is_lacking(string system, string card, string folder)
    {
        var culture = new CultureInfo(system);
        var (notice, incomplete) = (StartFailure.NoticeIn(culture), StartFailure.IncompleteNoticeIn(culture));
        Assert.Contains(card, notice);
        Assert.Contains(folder, incomplete);
        Assert.True(Ascii.IsValid(notice + incomplete), "The simplest message windows end a line at its first special letter");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_copy_without_its_folder_says_so(bool hasPacks)
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "The notice would wait to be closed");
        var copy = Directory.CreateTempSubdirectory("copy-");
        try
        {
            foreach (var library in Directory.GetFiles(AppContext.BaseDirectory, "*.dll"))
                File.Copy(library, Path.Combine(copy.FullName, Path.GetFileName(library)));
            if (hasPacks)
                File.WriteAllText(Path.Combine(copy.CreateSubdirectory("packs").FullName, "catalogue.txt"), "");

            var (errors, exitCode) = await Start(copy.FullName);
            Assert.Contains(StartFailure.IncompleteNoticeIn(CultureInfo.CurrentUICulture), errors);
            Assert.Equal(1, exitCode);
        }
        finally
        {
            copy.Delete(recursive: true);
        }
    }

    private static async Task<(string Errors, int ExitCode)> Start(string copy)
    {
        var start = OwnProcess.Of(Path.Combine(copy, "Playhouse.dll"));
        start.RedirectStandardError = true;
        // So no window opens, which would wait to be closed.
        start.Environment.Remove("DISPLAY");
        start.Environment.Remove("WAYLAND_DISPLAY");
        // For its log.
        start.Environment["HOME"] = copy;
        start.Environment.Remove("XDG_DATA_HOME");
        using var process = Process.Start(start)!;
        var errors = await process.StandardError.ReadToEndAsync(TestContext.Current.CancellationToken);
        await process.WaitForExitAsync(TestContext.Current.CancellationToken);
        return (errors, process.ExitCode);
    }
}
