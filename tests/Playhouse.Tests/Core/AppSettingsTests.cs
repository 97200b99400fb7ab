namespace Playhouse.Tests.Core;

public sealed class AppSettingsTests
{
    [Fact]
    public void The_shipped_settings_are_found()
    {
        using var host = new TestHost();
        Assert.Equal("hello@example.org", AppSettings.ContactMail);
        Assert.Equal("", AppSettings.CurrencyRates);
    }
}
