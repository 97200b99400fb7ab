namespace Stage.Tests;

public sealed class SingleInstanceTests
{
    [Fact]
    public void One_program_at_a_time_has_a_data_folder()
    {
        var home = new DeviceOptions { HomeFolder = Path.Combine(Path.GetTempPath(), $"home-{Guid.NewGuid():N}") };

        using (var first = new SingleInstance(home))
        using (var second = new SingleInstance(home))
        using (var elsewhere = new SingleInstance(home with { HomeFolder = home.HomeFolder + " 2" }))
            Assert.Equal((true, false, true), (first.IsFirst, second.IsFirst, elsewhere.IsFirst));

        using var next = new SingleInstance(home);
        Assert.True(next.IsFirst);
    }
}
