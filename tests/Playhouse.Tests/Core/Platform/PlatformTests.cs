/*
 * Checks small services around the platform: the mail to the maker, the search for installed apps
 * and the stored attribution flag. All run on one host with a fixed app version.
 */
namespace Playhouse.Tests.Core;

public sealed class PlatformTests : IDisposable
{
    private readonly TestHost _host = new(new HostOptions { Device = new DeviceOptions { AppVersion = "1.2.3" } });

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_letter_to_the_maker_names_the_app_and_its_version()
    {
        Languages.Add("en", "app-name = Räuber & Co\nmail-app = Name\nmail-version = Version");
        AppSettings.Set("contact-mail", "us@example.org");
        var mail = new MailConfiguration();
        // Name and body are percent-encoded as UTF-8; an & left as it is would end the subject and
        // start a new mail field.
        Assert.StartsWith("mailto:us@example.org?subject=R%C3%A4uber%20%26%20Co&body=Name%3A%20R%C3%A4uber", mail.GetMailRequest());
        Assert.Equal($"Name: Räuber & Co\nVersion: 1.2.3 ({mail.VersionOperationSystem()})\n", mail.GetBody());
    }

    [Fact]
    public void No_other_app_is_found_and_one_without_an_id_is_worth_a_warning()
    {
        // A known id that is not installed gives a quiet false; only an empty id is logged.
        Assert.All(InstalledAppChecker.AppIdCheck, app => Assert.False(InstalledAppChecker.CheckInstallApp(app.Id)));
        Assert.Empty(_host.Entries);
        Assert.False(InstalledAppChecker.CheckInstallApp(""));
        Assert.Equal("[Utils Module], InstalledAppChecker is empty app id", Assert.Single(_host.Entries).Text);
    }

    [Fact]
    public void What_the_attribution_service_remembers_is_saved_at_once()
    {
        Assert.False(AppsFlyerPrefs.IsSendAppsFlyerConversionData);
        AppsFlyerPrefs.IsSendAppsFlyerConversionData = true;
        // Read back without any save call in between, so the setter itself must store the value.
        Assert.NotNull(Prefs.Read("user-apps-flyer"));
    }
}
