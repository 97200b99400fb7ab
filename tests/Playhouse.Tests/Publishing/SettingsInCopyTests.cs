/*
 * Runs the PublishSettings target on a temporary folder and checks when the settings already there
 * survive. Each case first lays out the copy's settings with the ".orig" beside them, then
 * publishes and compares. Settings that equal their ".orig" give way to the newer ones. Any
 * difference, even one of case as in Games and games, keeps them and is told with PUBLISH001.
 */
using System.Diagnostics;

namespace Playhouse.Tests.Publishing;

public sealed class SettingsInCopyTests : IDisposable
{
    private readonly string _copy = Directory.CreateTempSubdirectory("published-").FullName;

    private string Settings => Path.Combine(_copy, "shipped", "settings.txt");

    public void Dispose() => Directory.Delete(_copy, recursive: true);

    [Theory]
    [InlineData(null, null, false)]
    [InlineData("server =", "server =", false)]
    [InlineData("server = https://example.org", "server =", true)]
    [InlineData("server = https://example.org/Games", "server = https://example.org/games", true)]
    public async Task A_new_version_brings_its_settings_unless_a_publisher_has_changed_those_in_the_copy(string? there, string? original,
        bool stay)
    {
        if (there != null)
        {
            SafeFile.Write(Settings, there);
            SafeFile.Write(Settings + ".orig", original!);
        }

        var told = await Publish();

        var newer = File.ReadAllText(Path.Combine(TranslationTests.Sources(), "..", "playhouse", "settings.txt"));
        Assert.Equal(stay ? there : newer, File.ReadAllText(Settings));
        // Split gives one piece more than there are matches, so "a PUBLISH001 b" makes two pieces
        // and counts as 1.
        Assert.Equal(stay ? 1 : 0, told.Split("PUBLISH001").Length - 1);
    }

    /// <summary>Only what it does with the settings.</summary>
    private async Task<string> Publish()
    {
        // No project is named, so MSBuild takes the one in the working directory.
        using var build = Process.Start(new ProcessStartInfo("dotnet",
            ["msbuild", "-nologo", "-t:PublishSettings", $"-p:PublishDir={_copy}/"])
        {
            WorkingDirectory = Path.Combine(TranslationTests.Sources(), "..", "playhouse"),
            RedirectStandardOutput = true,
        })!;
        return await build.StandardOutput.ReadToEndAsync(TestContext.Current.CancellationToken);
    }
}
