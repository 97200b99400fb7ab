/*
 * Checks that the device's id outlives a restart and that its country follows from the system
 * language. A restart is played by building a second TestHost over the same home folder.
 */
namespace Playhouse.Tests.Core;

public sealed class DevicePropertiesTests : IDisposable
{
    /// <summary>
    /// The random name keeps tests apart. The country test never creates this folder, so Dispose
    /// must look before deleting.
    /// </summary>
    private readonly string _home = Path.Combine(Path.GetTempPath(), $"device-{Guid.NewGuid():N}");

    public void Dispose()
    {
        if (Directory.Exists(_home))
            Directory.Delete(_home, recursive: true);
    }

    [Fact]
    public void A_device_keeps_its_id_and_the_log_does_not_know_it()
    {
        var (first, again) = (Start(), Start());
        Assert.True(Guid.TryParseExact(first, "D", out _));
        Assert.Equal(first, again);
    }

    [Theory]
    [InlineData("en-JE", "Jersey")]
    [InlineData("fr-CI", "Côte d'Ivoire")]
    [InlineData("en-XX", null)]
    [InlineData("en", null)]
    public void The_country_that_the_system_is_set_to_has_an_English_name(string language, string? name)
    {
        // An unknown region and a language without a region both give null.
        using var host = new TestHost(new HostOptions { Device = new() { SystemLanguage = language } });
        Assert.Equal(name, DeviceProperties.DeviceCountry);
    }

    private string Start()
    {
        using var host = new TestHost(new HostOptions { Device = new() { HomeFolder = _home } });
        var id = DeviceProperties.DeviceId;
        // Reading the id, even when it is first made, must write nothing to the log.
        Assert.Empty(host.Entries);
        return id;
    }
}
