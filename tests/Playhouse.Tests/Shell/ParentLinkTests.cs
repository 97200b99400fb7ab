/*
 * Checks where the link buttons on the parents' screens lead, depending on the connection, the
 * configured addresses and the programs on the device. Each test builds a ParentDesk, opens a
 * screen, presses buttons and usually calls Settle, because a link may wait for the connectivity
 * check. The outcome is read from the desk: Opened holds links, Asked holds the screens requested
 * since the last Open.
 */
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

public sealed class ParentLinkTests
{
    /// <summary>
    /// Zero makes ParentDesk start no server and leave the check without an address; the other two
    /// values are the status its server replies with.
    /// </summary>
    private const int NoProbe = 0;
    private const int Online = 204;
    private const int Offline = 500;
    private const string Site = "https://example.org/";
    private const string Mail = "mailto:hello@example.org";

    /// <summary>
    /// Without a site the app's own page opens, even when offline. With a site and a failed check,
    /// Settings and ForParents show the alert, while PrivacyAlert falls back to the own page.
    /// </summary>
    [Theory]
    [InlineData("Settings", "Privacy", NoProbe, "", "PrivacyPolicy")]
    [InlineData("Settings", "Terms", Offline, "", "Terms")]
    [InlineData("Settings", "Write", NoProbe, "", Mail)]
    [InlineData("Settings", "Terms", NoProbe, Site, Site + "terms.html")]
    [InlineData("Settings", "Privacy", Online, Site, Site + "privacy.html")]
    [InlineData("Settings", "Rate", Online, Site, Site)]
    [InlineData("Settings", "Privacy", Offline, Site, "ConnectionAlert")]
    [InlineData("Settings", "Terms", Offline, Site, "ConnectionAlert")]
    [InlineData("Settings", "Rate", Offline, Site, "ConnectionAlert")]
    [InlineData("Settings", "Write", Offline, Site, "ConnectionAlert")]
    [InlineData("ForParents", "Write", Online, Site, Mail)]
    [InlineData("ForParents", "Privacy", Online, Site, Site + "privacy.html")]
    [InlineData("ForParents", "Privacy", Offline, Site, "ConnectionAlert")]
    [InlineData("ForParents", "Privacy", NoProbe, "", "PrivacyPolicy")]
    [InlineData("PrivacyAlert", "Terms", Online, Site, Site + "terms.html")]
    [InlineData("PrivacyAlert", "Terms", Offline, Site, "Terms")]
    [InlineData("PrivacyAlert", "Privacy", Offline, Site, "PrivacyPolicy")]
    public void A_button_leads_to_one_place_and_only_a_letter_closes_its_screen(
        string name, string button, int probe, string site, string place)
    {
        using var desk = new ParentDesk(probe, site);
        BaseScreen screen = name switch
        {
            "Settings" => desk.Open<SettingsPopup>(ScreenIds.Settings),
            "ForParents" => desk.Open<ForParentsScreen>(ScreenIds.ForParents),
            _ => desk.Open<PrivacyPolicyAlertScreen>(ScreenIds.PrivacyAlert),
        };
        ParentDesk.Click(screen, button);
        desk.Settle();
        ScreenInternalID[] known = [ScreenIds.PrivacyPolicy, ScreenIds.Terms, ScreenIds.ConnectionAlert];
        // Links and requested screens form one list that must hold just the expected place. Single
        // throws if a screen outside the known three was asked for.
        Assert.Equal([place], desk.Opened.Concat(desk.Asked.Select(id => known.Single(k => k.ID == id).Name)));
        Assert.Equal(place != Mail, screen.SceneObject.Active);
    }

    [Fact]
    public void What_has_no_address_is_not_offered_and_the_game_is_shipped_without_any()
    {
        using var desk = new ParentDesk(mail: null);
        Assert.DoesNotContain(desk.Screens.SceneObject.GetAllBelow<Button>(Search.All), b => b.SceneObject.Name is "Rate" or "Write");
    }

    [Fact]
    public void Without_a_mail_program_the_screen_stays_and_without_a_browser_the_own_page_opens()
    {
        // With no programs OpenLink returns false and notes nothing, so the result shows in Asked
        // and in the screen count: Settings stays and Terms joins it.
        using var desk = new ParentDesk(NoProbe, Site) { HasPrograms = false };
        var settings = desk.Open<SettingsPopup>(ScreenIds.Settings);
        settings.ContactUs();
        settings.TermsClicked();
        desk.Settle();
        Assert.Equal([ScreenIds.Terms.ID], desk.Asked);
        Assert.Equal(2, desk.Screens.GetActiveScreensCount());
    }

    /// <summary>
    /// The check is still running when Settings is closed or covered. Closing leaves Terms alone,
    /// one screen; covering adds Language to Terms and Settings, three screens. Neither a link nor
    /// the alert may follow.
    /// </summary>
    [Theory]
    [InlineData(Online, "closed", 1)]
    [InlineData(Offline, "closed", 1)]
    [InlineData(Online, "covered", 3)]
    public void A_late_answer_opens_and_closes_nothing(int probe, string meanwhile, int screensLeft)
    {
        using var desk = new ParentDesk(probe, Site);
        desk.Open<TermsScreen>(ScreenIds.Terms);
        desk.Open<SettingsPopup>(ScreenIds.Settings).ContactUs();
        if (meanwhile == "closed")
            Signals.Get<HideActiveScreenSignal>().Dispatch();
        else
            ScreenIds.Language.Show();
        desk.Settle();
        Assert.Empty(desk.Opened);
        Assert.DoesNotContain(ScreenIds.ConnectionAlert.ID, desk.Asked);
        Assert.Equal(screensLeft, desk.Screens.GetActiveScreensCount());
    }

    [Theory]
    [InlineData(NoProbe)]
    [InlineData(Online)]
    public void Two_taps_write_one_letter_and_close_one_screen(int probe)
    {
        using var desk = new ParentDesk(probe);
        // Terms lies below Settings to expose a second closing: it would take Terms too and leave
        // no screen.
        desk.Open<TermsScreen>(ScreenIds.Terms);
        var settings = desk.Open<SettingsPopup>(ScreenIds.Settings);
        settings.ContactUs();
        settings.ContactUs();
        desk.Settle();
        Assert.Equal([Mail], desk.Opened);
        Assert.Equal(1, desk.Screens.GetActiveScreensCount());
    }

    [Fact]
    public void Without_mail_settings_the_events_are_sent_and_the_other_buttons_work()
    {
        using var desk = new ParentDesk(NoProbe, Site);
        // An object of another type under the mail name makes the lookup fail. This has to come
        // before Open, which builds the screens on first use.
        Configurations.Register(nameof(MailConfiguration), static () => new RateConfiguration());
        var settings = desk.Open<SettingsPopup>(ScreenIds.Settings);
        settings.OnTapSettingButton();
        settings.ContactUs();
        settings.GoToStore();
        Assert.Contains("MailConfiguration not found", desk.Host.Errors);
        Assert.Equal([Site], desk.Opened);
        Assert.Equal(["settings_open", "tap_on_settings_button", "for_parents_write_letter"], desk.Events);
    }
}
