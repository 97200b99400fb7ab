/*
 * Checks the popups meant for adults: the parental gate, settings, languages, agreement and
 * rating. Each test sets up a PopupDesk with the site, the mail address and the status that the
 * internet probe answers, opens a popup and clicks through it. The results are read from the desk:
 * the name of the popup on top, the addresses that were opened and the statistics. Where a probe
 * status is given, the test calls Settle before it looks at the result; with 0 the outcome is
 * there at once.
 */
using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

/// <summary>What the popups for grown-ups do.</summary>
public sealed class ParentPopupTests
{
    private const string Site = "https://www.example.org";
    private const string Letter = "mailto:hello@example.org";

    [Fact]
    public void A_gates_numbers_tell_no_answer_by_themselves()
    {
        using var desk = new PopupDesk();
        var gate = desk.Open<ParentalGatePopup>(ParentalGatePopup.TypeName);
        var (byPlace, bySize) = (new int[3], new int[3]);
        // The right answer should fall evenly on three places and three ranks, about 200 times
        // each in 600 rounds. The bounds of 120 and 300 lie so far from that that chance alone
        // will hardly ever fail the test.
        for (var i = 0; i < 600; i++)
        {
            // Makes the open gate draw a new question without closing it.
            gate.InvalidateState();
            gate.UpdateState();
            // The question has its two numbers as the first and third word, with the plus sign
            // between them.
            var sum = gate._questionText.Text.Split(' ');
            int[] answers = [.. new[] { gate._answer1Text, gate._answer2Text, gate._answer3Text }.Select(text => int.Parse(text.Text))];
            var right = int.Parse(sum[0]) + int.Parse(sum[2]);
            Assert.Equal(3, answers.Distinct().Count());
            byPlace[Array.IndexOf(answers, right)]++;
            // The number of smaller answers is the rank of the right one, so 0 means that it is
            // the smallest. If one rank came up more often, a child could guess by size.
            bySize[answers.Count(answer => answer < right)]++;
        }
        Assert.All([.. byPlace, .. bySize], count => Assert.InRange(count, 120, 300));
    }

    /// <summary>
    /// The right answer opens the settings, and the callback runs when those are closed, not when
    /// the gate is. A wrong answer opens nothing and never runs it.
    /// </summary>
    [Theory]
    [InlineData(true, "Settings")]
    [InlineData(false, "")]
    public void One_answer_closes_the_gate(bool rightly, string behind)
    {
        using var desk = new PopupDesk();
        var closed = 0;
        for (var visit = 1; visit <= 2; visit++)
        {
            ParentalGatePopup.Show(SettingsPopup.TypeName, () => closed++);
            desk.Rest();
            desk.Answer(rightly);
            Assert.Equal(behind, desk.Top);
            if (rightly)
                desk.Click("Close");
            Assert.Equal(("", rightly ? visit : 0), (desk.Top, closed));
            // After a wrong answer no gate can be asked for until the wait is over, and then the
            // second visit goes like the first.
            if (!rightly)
                Assert.Null(ParentalGatePopup.Ask());
            desk.WaitForGates();
        }
    }

    [Fact]
    public void Of_two_answers_at_once_the_first_counts()
    {
        using var desk = new PopupDesk();
        var outcomes = new List<string>();
        var gate = desk.Open<ParentalGatePopup>(ParentalGatePopup.TypeName)
            .OnAccessGrantedAction(() => outcomes.Add("granted")).OnAccessDeniedAction(() => outcomes.Add("denied"));
        // One of the three is right and two are wrong, so a gate that kept listening would report
        // more than one outcome.
        foreach (var answer in (Label[])[gate._answer1Text, gate._answer2Text, gate._answer3Text])
            gate.CheckAnswer(answer);
        Assert.Single(outcomes);
    }

    [Fact]
    public void The_settings_change_the_apps_language()
    {
        using var desk = new PopupDesk();
        var settings = desk.Open<SettingsPopup>(SettingsPopup.TypeName);
        Assert.Contains("english", settings.targetIcon!.Sprite!.Name);

        desk.Click("Languages");
        var languages = Assert.IsType<LanguagesPopup>(desk.Forms.TopForm);
        Assert.Equal("en", Marked(languages));
        desk.Click("de");

        Assert.Equal(("de", "Settings"), (Languages.Code, desk.Top));
        Assert.Contains("german", settings.targetIcon.Sprite!.Name);
        desk.Click("Languages");
        // The same popup object is looked at again, so the mark has to move when the popup is
        // reopened.
        Assert.Equal("de", Marked(languages));

        // Single also demands that exactly one button has the selection color.
        static string Marked(LanguagesPopup popup) =>
            popup._ButtonImages.Single(image => image!.Color == popup.mSelectionColor)!.SceneObject.Name;
    }

    /// <summary>
    /// Only 204 counts as a working connection; 200 leads to the app's own page. So does an address
    /// that isn't a web address, even when the probe succeeds.
    /// </summary>
    [Theory]
    [InlineData("", 0, "", "TermsOfUse")]
    [InlineData(Site, 0, Site + "/terms.html", "Agreement")]
    [InlineData(Site, 204, Site + "/terms.html", "Agreement")]
    [InlineData(Site, 200, "", "TermsOfUse")]
    [InlineData("file://here", 204, "", "TermsOfUse")]
    public void Terms_are_read_on_the_web_or_else_on_a_page_of_the_apps_own(string site, int probeStatus, string opened, string shown)
    {
        using var desk = new PopupDesk(probeStatus, site);
        desk.Open<AgreementPopup>(AgreementPopup.TypeName);
        desk.Click("Terms");
        if (probeStatus != 0)
            desk.Settle();
        Assert.Equal((opened, shown), (string.Concat(desk.Opened), desk.Top));

        PopupsContainer.HideActive();
        desk.Rest();
        // The app's own page lies above the agreement, which comes back when the page is hidden.
        // After the web page the agreement itself was on top, so hiding it leaves nothing.
        Assert.Equal(shown == "Agreement" ? "" : "Agreement", desk.Top);
    }

    /// <summary>
    /// With a web address the settings close as the page opens, so nothing is left below. The app's
    /// own page keeps them waiting and gives them back.
    /// </summary>
    [Theory]
    [InlineData("", "", "PrivacyPolicy", "Settings")]
    [InlineData(Site, Site + "/privacy.html", "", "")]
    public void The_settings_wait_below_the_apps_own_privacy_page_and_go_for_one_on_the_web(
        string site, string opened, string shown, string left)
    {
        using var desk = new PopupDesk(site: site);
        desk.Open<SettingsPopup>(SettingsPopup.TypeName);
        desk.Click("Privacy");
        Assert.Equal((opened, shown), (string.Concat(desk.Opened), desk.Top));

        PopupsContainer.HideActive();
        desk.Rest();
        Assert.Equal(left, desk.Top);
    }

    /// <summary>
    /// A failed probe brings up the alert in place of the letter, and no address is opened.
    /// </summary>
    [Theory]
    [InlineData(0, Letter, "")]
    [InlineData(204, Letter, "")]
    [InlineData(500, "", "ConnectionAlert")]
    public void A_letter_begins_in_the_settings(int probeStatus, string opened, string shown)
    {
        using var desk = new PopupDesk(probeStatus);
        desk.Open<SettingsPopup>(SettingsPopup.TypeName);
        desk.Click("Write");
        if (probeStatus != 0)
            desk.Settle();
        Assert.Equal((opened, shown), (string.Concat(desk.Opened), desk.Top));
    }

    [Theory]
    [InlineData(true, Letter)]
    [InlineData(false, "")]
    public void Who_does_not_like_the_app_may_write_behind_the_gate(bool isPassed, string opened)
    {
        using var desk = new PopupDesk();
        desk.Open<RatingPopup>(RatingPopup.TypeName);
        desk.Click("Dislike");
        desk.Click("Contact");
        desk.Answer(isPassed);
        // Whether the gate is passed or not, neither the gate nor the rating popup may stay open.
        Assert.Equal((opened, ""), (string.Concat(desk.Opened), desk.Top));
    }

    [Fact]
    public void Without_an_address_nothing_offers_a_letter()
    {
        // An empty mail address leaves the buttons out of both forms altogether, so there is
        // nothing that could fail when clicked.
        using var desk = new PopupDesk(mail: "");
        Assert.Null(desk.Open<Form>(SettingsPopup.TypeName).SceneObject.Find("Write"));
        Assert.Null(desk.Open<Form>(RatingPopup.TypeName).SceneObject.Find("Contact"));
    }

    [Fact]
    public void A_late_answer_of_the_internet_opens_nothing()
    {
        using var desk = new PopupDesk(probeStatus: 204, Site);
        desk.Open<AgreementPopup>(AgreementPopup.TypeName).OpenPrivacyOfPolicy();
        // The agreement is closed and opened again while the probe is still under way. Its answer
        // belongs to the earlier visit, so it must not open the page over the new one.
        desk.Forms.DeactivateAll();
        desk.Forms.Activate(AgreementPopup.TypeName);
        desk.Settle();
        Assert.Empty(desk.Opened);

        // The popup has to work as usual after the dropped answer.
        desk.Click("Accept");
        Assert.Equal(("", 1), (desk.Top, desk.Statistics.GetValue(StatisticKey.Agreement)));
    }

    [Theory]
    [InlineData(0, false, Site, 1, "")]
    [InlineData(204, false, Site, 1, "")]
    [InlineData(204, true, Site, 1, "")]
    [InlineData(500, false, "", 0, "ConnectionAlert")]
    public void Who_likes_the_app_is_led_to_the_store(int probeStatus, bool isGuarded, string opened, int rated, string shown)
    {
        using var desk = new PopupDesk(probeStatus, Site);
        var rating = desk.Open<RatingPopup>(RatingPopup.TypeName);
        rating.UseParentalGate = isGuarded;
        desk.Click("Like");
        // The text shows the site's host, with a leading "www" taken off.
        Assert.Contains("example.org", rating._request2Text!.Text);
        Assert.DoesNotContain("www", rating._request2Text.Text);
        desk.Click("Rate");
        // The probe comes first and the gate after it, so the gate can be answered only once the
        // probe has settled.
        if (probeStatus != 0)
            desk.Settle();
        if (isGuarded)
            desk.Answer(rightly: true);

        // The opened address may end in a slash that the configured one lacks.
        Assert.Equal((opened, shown), (string.Concat(desk.Opened).TrimEnd('/'), desk.Top));
        Assert.Equal(rated, desk.Statistics.GetValue(StatisticKey.Rate));
        // Both marks are set even if the store couldn't be reached, so a failed try counts as
        // asked too. Expose clears the request mark again.
        Assert.True(desk.Rating.WasRatingRequested && desk.Statistics.IsShowedRate);
        desk.Rating.Expose();
        Assert.False(desk.Rating.WasRatingRequested);
    }

    [Fact]
    public void Who_fails_the_gate_is_not_asked_again()
    {
        using var desk = new PopupDesk(site: Site);
        var rating = desk.Open<RatingPopup>(RatingPopup.TypeName);
        // UseParentalGate is left as the popup sets it, and the gate still comes.
        rating.Rate();
        desk.Rest();
        desk.Answer(rightly: false);
        Assert.Equal("", desk.Top);
        Assert.Empty(desk.Opened);
    }

    [Fact]
    public void A_dislike_is_noted_against_the_version()
    {
        using var desk = new PopupDesk();
        var rating = desk.Open<RatingPopup>(RatingPopup.TypeName);
        rating.LikeApp(true);
        Assert.Equal(0, desk.Statistics.GetValue(StatisticKey.DoNotLike));

        desk.Click("Dislike");
        // Unlike Rate and Agreement, which are stored as 1, a dislike is stored as this fixed
        // number.
        Assert.Equal(533368009, desk.Statistics.GetValue(StatisticKey.DoNotLike));
        desk.Click("Okay");
        Assert.Equal("", desk.Top);
    }

    /// <summary>
    /// The language is added with "?" if the address has no query yet and with "&amp;" if it has
    /// one. An empty address makes GoToStore return false.
    /// </summary>
    [Theory]
    [InlineData("", false, "")]
    [InlineData("https://example.org/app", true, "https://example.org/app?lang=en")]
    [InlineData("https://example.org/app?id=play", true, "https://example.org/app?id=play&lang=en")]
    public void The_stores_page_is_told_the_language(string page, bool isThere, string opened)
    {
        using var host = new TestHost();
        Assert.Equal(isThere, new RatingManager(new StatisticManager(), new Config { AndroidStoreUrl = page }).GoToStore());
        // Without a window, the log tells.
        Assert.EndsWith(opened, string.Concat(host.Entries.Select(entry => entry.Text)));
    }

    [Fact]
    public void Every_button_is_wide_enough_for_a_finger()
    {
        using var desk = new PopupDesk(site: Site);
        foreach (var template in PopupTemplates.All)
        {
            var form = desk.Open<Form>(template.Name).SceneObject;
            // The path is passed as the message, so a failure names the button that is too small.
            foreach (var button in form.GetAllBelow<Button>(Search.All))
                Assert.True(button.SceneObject.Rect.Shape is { Width: >= 120, Height: >= 120 }, button.SceneObject.Path);
        }
    }
}
