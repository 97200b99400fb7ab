namespace Stage.Tests;

public sealed class ThisDeviceTests
{
    [Theory]
    [InlineData("en-GB", "en", "GB")]
    [InlineData("zh-Hans-CN", "zh", "CN")]
    [InlineData("ru", "ru", "")]
    [InlineData("", "en", "")]
    public void The_system_language_has_a_code_and_perhaps_a_region(string system, string code, string region)
    {
        using var host = new TestHost(new HostOptions { Device = new() { SystemLanguage = system } });

        Assert.Equal((code, region), (ThisDevice.Language, ThisDevice.Region));
    }

    [Fact]
    public void Memory_and_disk_are_told_before_anything_is_saved()
    {
        using var host = new TestHost();

        Assert.InRange(ThisDevice.MemoryMiB, 64, int.MaxValue);
        Assert.InRange(ThisDevice.FreeDiskMiB, 1, int.MaxValue);
        Assert.False(Directory.Exists(Folders.Data));
    }

    [Theory]
    [InlineData("https://example.org/a b?c=\"d\"", "https://example.org/a%20b?c=%22d%22")]
    [InlineData("HTTP://example.org", "http://example.org/")]
    [InlineData("mailto:hello@example.org", "mailto:hello@example.org")]
    [InlineData("file:///etc/passwd", null)]
    [InlineData("javascript:alert(1)", null)]
    [InlineData("--help", null)]
    [InlineData("/usr/bin/thing", null)]
    public void Only_web_and_mail_addresses_are_opened(string address, string? opened)
    {
        using var host = new TestHost();
        var window = new TestWindow();
        host.Host.Window = window;

        Assert.Equal(opened != null, Links.Open(address));
        Assert.Equal(opened, window.Opened);
        Assert.Equal(opened == null ? 1 : 0, host.Entries.Count);
        Assert.Equal(opened?.StartsWith("http", StringComparison.Ordinal) == true, Links.OpenPage(address));
    }

    [Fact]
    public void A_double_click_opens_one_page()
    {
        using var host = new TestHost();
        var window = new TestWindow();
        host.Host.Window = window;

        Assert.True(Links.Open("https://example.org/a") && Links.Open("https://example.org/a"));
        Assert.Equal(1, window.OpenedCount);
        Links.Open("https://example.org/b");
        host.Play(1.1f);
        Links.Open("https://example.org/b");
        Assert.Equal(3, window.OpenedCount);
    }
}
