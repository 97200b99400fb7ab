/*
 * Checks the settings popup, the choice of language and the full-screen switch, each on a
 * ParentDesk that opens the real screens. Where something must outlive a run, the test ends one
 * desk and starts another on the same _home folder; the first has to be disposed before the second
 * begins. Most checks follow the click or signal directly, so the screens have to react at once,
 * while the full-screen switch is given a frame.
 */
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

public sealed class SettingsTests : IDisposable
{
    /// <summary>
    /// Made anew for each test. Desks that use it end inside the test, before Dispose deletes the
    /// folder.
    /// </summary>
    private readonly string _home = Directory.CreateTempSubdirectory("settings-").FullName;

    public void Dispose() => Directory.Delete(_home, recursive: true);

    [Fact]
    public void Only_grown_ups_reach_the_settings()
    {
        using var desk = new ParentDesk();
        // Comparing with a list also fixes the number: there are two contact screens, and both
        // need the gate.
        Assert.Equal([true, true], desk.Screens.SceneObject.GetAllBelow<ContactScreen>(Search.All).Select(s => s.IsThroughParentGate));
    }

    /// <summary>
    /// Both addresses are needed; with either one empty the popup has no entry for an account.
    /// </summary>
    [Theory]
    [InlineData("", "http://example.org", false)]
    [InlineData("https://example.org", "", false)]
    [InlineData("https://example.org", "http://example.org", true)]
    public void An_account_is_offered_only_where_a_server_may_be_asked_for_it(string server, string connectivityCheck, bool isOffered)
    {
        using var desk = new ParentDesk();
        AppSettings.Set("server", server);
        AppSettings.Set("connectivity-check", connectivityCheck);
        // Find also returns objects that are switched off, as the test of the user's number shows,
        // so null means that the entry was never made.
        Assert.Equal(isOffered, desk.Open<SettingsPopup>(ScreenIds.Settings).SceneObject.Find("Account") != null);
    }

    [Fact]
    public void Languages_with_texts_are_offered_by_their_own_names_and_the_choice_outlives_the_run()
    {
        using (var desk = new ParentDesk(home: _home))
        {
            // This text alone is enough for Swedish to be offered, under the name it gives.
            Languages.Add("sv", "language-name = New");
            var chooser = desk.Open<LanguageChanger>(ScreenIds.Language);
            // Taken before the click on the language already in use, which must not write a new
            // file.
            var files = Directory.GetFiles(_home, "*", SearchOption.AllDirectories);
            ParentDesk.Click(chooser, "English");
            // Brackets mark the chosen language. The optional groups let other languages stand in
            // between, so adding one does not break the test.
            Assert.Matches(@"^\[English\]( .+)? Deutsch( .+)? New$", Offered(chooser));
            Assert.Equal(files, Directory.GetFiles(_home, "*", SearchOption.AllDirectories));
            ParentDesk.Click(chooser, "German");
            Assert.Matches(@"^English( .+)? \[Deutsch\]( .+)? New$", Offered(chooser));
        }
        using (var desk = new ParentDesk(home: _home))
            Assert.Matches(@"^English( .+)? \[Deutsch\]((?! New).)*$", Offered(desk.Open<LanguageChanger>(ScreenIds.Language)));
    }

    [Fact]
    public void The_version_and_pictures_with_words_follow_the_language()
    {
        using var desk = new ParentDesk();
        // The label is fetched before the language changes, so the open popup must rewrite it, not
        // only a popup opened later.
        var version = desk.Open<SettingsPopup>(ScreenIds.Settings).SceneObject.Find("Version")!.Get<Label>()!;
        Languages.Add("de", "settings-version = Fassung");
        var (hello, hallo) = (desk.Host.Root.Add("Hello"), desk.Host.Root.Add("Hallo"));
        desk.Host.Root.Add(new LanguageContent
        {
            _languageSettings = [new() { _currentImage = hello }, new() { _currentLanguage = LanguageCode.German, _currentImage = hallo }],
        });
        Assert.Equal(("Version 1.2.3", true, false), (version.Text, hello.Active, hallo.Active));
        Languages.Code = "de";
        Assert.Equal(("Fassung 1.2.3", false, true), (version.Text, hello.Active, hallo.Active));
    }

    [Fact]
    public void The_users_number_shows_once_the_publishers_server_has_given_one()
    {
        using var desk = new ParentDesk();
        var user = desk.Open<SettingsPopup>(ScreenIds.Settings).SceneObject.Find("User")!;
        Assert.False(user.Active);

        KelvoServerPrefs.DeviceID = "1001";
        // The number alone does not show the line; this signal does, and it must work without a
        // state.
        Signals.Get<OnGetStoreStateSignal>().Dispatch(null);
        Assert.Equal((true, "User 1001"), (user.Active, user.Get<Label>()!.Text));
    }

    [Fact]
    public void The_switch_shows_what_the_window_is_and_the_app_begins_as_it_ended()
    {
        using (var desk = Begin())
        {
            var settings = desk.Open<SettingsPopup>(ScreenIds.Settings);
            var on = settings.SceneObject.GetBelow<FullScreenSwitch>()!._onLook;
            ParentDesk.Click(settings, "FullScreen");
            desk.Host.Frame();
            Assert.Equal((true, true), (desk.FullScreen, on.Active));
            // Changed behind the switch's back, as when the window itself is altered. The look
            // must follow within a frame.
            desk.FullScreen = false;
            desk.Host.Frame();
            Assert.False(on.Active);
            // The switch watches the window as frames pass, so a frame with no change may allocate
            // nothing.
            Assert.Equal(0, Garbage.Of(desk.Host.Frame));
        }
        using (var desk = Begin())
        {
            Assert.False(desk.FullScreen);
            // No frame follows before the desk ends, so the new state must be kept by the ending
            // itself.
            desk.FullScreen = true;
        }
        using (var desk = Begin())
            Assert.True(desk.FullScreen);

        ParentDesk Begin()
        {
            var desk = new ParentDesk(home: _home);
            Scenes.Permanent.Root.Add("Services", new FullScreenPreference());
            return desk;
        }
    }

    /// <summary>
    /// Joins the names in the order of the chooser and knows the chosen one by its colour, as in
    /// "[English] Deutsch New".
    /// </summary>
    private static string Offered(LanguageChanger chooser) => string.Join(' ', chooser._languageParameters.Select(p =>
        p._languageImage.Color == chooser._selectedColor ? $"[{p._languageText.Text}]" : p._languageText.Text));
}
