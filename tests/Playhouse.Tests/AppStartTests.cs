/*
 * Runs the app in a test host and checks what a start needs, what it keeps for the next one, and
 * that scenes change without errors. Each test goes through Start, which builds the host, begins
 * the app and plays one frame, so the asserts meet a running app. The starts of one test share a
 * home folder, while xUnit makes a new instance, and so a new folder, for each test.
 */
using Director;

namespace Playhouse.Tests;

public sealed class AppStartTests : IDisposable
{
    private readonly string _home = Path.Combine(Path.GetTempPath(), $"app-{Guid.NewGuid():N}");

    public void Dispose() => Directory.Delete(_home, recursive: true);

    [Fact]
    public void The_app_counts_its_starts_and_keeps_what_was_saved()
    {
        // The first app has to end before the second begins, as both keep their data in the same
        // home folder. The second then counts 2 and still finds the saved 3.
        using (var first = Start())
        {
            Assert.Equal(1, UserPreferences.Session);
            AutoPrefsProxy.Instance!.SavePrefData("brush", 3);
            Assert.Empty(first.Errors);
        }
        using var second = Start();
        Assert.Equal(2, UserPreferences.Session);
        Assert.Equal(ThisDevice.AppVersion, UserPreferences.LastAppVersion);
        Assert.Equal(3, AutoPrefsProxy.Instance!.GetPrefData<int>("brush"));
        Assert.Empty(second.Errors);
    }

    [Fact]
    public void The_first_start_needs_no_pack_of_a_game()
    {
        using var needed = new LinkedPacks(App.NeededPacks.Contains);
        using var host = Start(needed.Folder);
        host.Play(2);
        Assert.Equal("Menu", Scenes.Active.Name);
        Assert.Empty(host.Errors);
    }

    [Fact]
    public void The_raccoon_is_at_sea_while_the_next_scene_comes()
    {
        using var host = Start();
        var left = Scenes.Active;
        SceneTransition.Instance!.LoadScene("SortingMenu", 0);
        host.Play(1);
        Assert.NotNull(Scenes.Find("Floating ship"));
        host.Play(1);
        // Single fails as long as the old scene is still present beside the new one, so two
        // seconds must be enough for the whole change.
        Assert.Equal("SortingMenu", Assert.Single(Scenes.Present).Name);
        Assert.NotSame(left, Scenes.Active);
        Assert.Empty(host.Errors);
    }

    [Fact]
    public void A_letter_to_the_maker_finds_its_words_in_any_scene()
    {
        using var host = Start();
        AppSettings.Set("contact-mail", "hello@example.org");
        var mail = Configurations.Get<MailConfiguration>("MailConfiguration")!;
        Assert.StartsWith("mailto:hello@example.org?subject=Playhouse&body=App%3A%20Playhouse%0AVersion%3A%20", mail.GetMailRequest());
    }

    private TestHost Start(string? packs = null)
    {
        var options = new HostOptions { WaitForContent = true, Device = new() { HomeFolder = _home, SystemLanguage = "en-GB" } };
        // Without a folder of its own, a test keeps the packs that the options name by default.
        var host = new TestHost(options with { Packs = packs ?? options.Packs });
        App.Begin();
        host.Frame();
        return host;
    }
}
