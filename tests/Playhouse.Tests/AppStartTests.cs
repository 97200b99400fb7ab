using Director;

namespace Playhouse.Tests;

[Collection(nameof(MeadowTests))]
public sealed class AppStartTests : IDisposable
{
    private readonly string _home = Path.Combine(Path.GetTempPath(), $"app-{Guid.NewGuid():N}");

    public void Dispose() => Directory.Delete(_home, recursive: true);

    [Fact]
    public void The_app_counts_its_starts_and_keeps_what_was_saved()
    {
        using (var first = new Show(home: _home))
        {
            Assert.Equal(1, UserPreferences.Session);
            AutoPrefsProxy.Instance!.SavePrefData("brush", 3);
            Assert.Empty(first.Errors);
        }
        using var second = new Show(home: _home);
        Assert.Equal(2, UserPreferences.Session);
        Assert.Equal(ThisDevice.AppVersion, UserPreferences.LastAppVersion);
        Assert.Equal(3, AutoPrefsProxy.Instance!.GetPrefData<int>("brush"));
        Assert.Empty(second.Errors);
    }

    [Fact]
    public void A_letter_to_the_maker_finds_its_words_in_any_scene()
    {
        using var show = new Show(home: _home);
        var mail = Configurations.Get<MailConfiguration>("MailConfiguration")!;
        Assert.StartsWith("mailto:hello@example.org?subject=Playhouse&body=App%3A%20Playhouse%0AVersion%3A%20", mail.GetMailRequest());
    }
}
