namespace Playhouse.Tests.Core;

public sealed class AppSettingsTests
{
    [Theory]
    [InlineData("https://example.org/", "https://example.org/")]
    [InlineData("http://127.0.0.1:80", "http://127.0.0.1:80")]
    [InlineData("http://example.org", "")]
    [InlineData("mailto:us@example.org", "")]
    [InlineData("file:///etc/hostname", "")]
    public void An_address_that_others_could_answer_for_counts_as_empty_and_the_log_tells_so_once(string address, string counted)
    {
        using var host = new TestHost();
        foreach (var setting in (string[])["store-page", "company-page"])
            AppSettings.Set(setting, address);

        Assert.Equal((counted, counted), (AppSettings.StorePage, AppSettings.CompanyPage));
        Assert.Equal(counted, AppSettings.StorePage);
        Assert.Equal(counted == "" ? ["company-page", "store-page"] : [], host.Entries.Select(entry => entry.Text.Split('"')[1]).Order());
    }

    [Theory]
    [InlineData("example.org", "https://example.org")]
    [InlineData("http://localhost:80/", "http://localhost:80")]
    [InlineData("http://example.org", null)]
    public void So_does_a_site_with_all_of_its_pages(string site, string? counted)
    {
        using var host = new TestHost();
        foreach (var setting in (string[])["analytics-service", "legal-pages", "level-server"])
            AppSettings.Set(setting, site);

        string[] pages = ["/api/events", "/api/device_groups", "/terms.html", "/privacy.html", "/shapes/colors.xml", ""];
        Assert.Equal(
            pages.Select(page => counted == null ? "" : counted + page),
            [AppSettings.AnalyticsEvents, AppSettings.AnalyticsGroups, AppSettings.TermsOfUse, AppSettings.PrivacyPolicy,
                AppSettings.LevelFile("colors"), AppSettings.LevelServer]);
        Assert.Equal(counted == null ? 3 : 0, host.Entries.Count);
    }
}
