/*
 * Checks which of several instances counts as the first for a data folder. Each test works in a
 * temporary folder of its own, which Dispose deletes.
 */
namespace Stage.Tests;

public sealed class SingleInstanceTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("homes-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void One_program_at_a_time_has_a_data_folder()
    {
        Assert.SkipWhen(OperatingSystem.IsLinux(), "There it takes a second program");
        // All three are held at once, and "home 2" is a different folder. Leaving the block frees
        // "home" for the next.
        using (var first = Start("home"))
        using (var second = Start("home"))
        using (var elsewhere = Start("home 2"))
            Assert.Equal((true, false, true), (first.IsFirst, second.IsFirst, elsewhere.IsFirst));

        using var next = Start("home");
        Assert.True(next.IsFirst);
    }

    [Fact]
    public void A_folder_that_cannot_be_made_keeps_nobody_from_playing()
    {
        // A file already has the folder's name, so the folder can't be made.
        File.WriteAllText(Path.Combine(_folder, "home"), "a file");
        using var instance = Start("home");
        Assert.True(instance.IsFirst);
    }

    private SingleInstance Start(string home) => new(new DeviceOptions { HomeFolder = Path.Combine(_folder, home) });
}
