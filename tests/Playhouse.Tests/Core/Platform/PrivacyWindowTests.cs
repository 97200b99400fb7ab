/*
 * Tests the privacy popup at two levels: first in a whole trial scene driven by taps, then as a
 * PrivacyPolicyWindow that MakeWindow assembles by hand on a TestHost. The page tests write the
 * app settings before they open a page, and a SmallServer answers the connectivity check. That
 * answer takes frames to arrive, so these tests play until a condition holds.
 */
using Director;

namespace Playhouse.Tests.Core;

[Collection(nameof(MeadowTests))]
public sealed class PrivacyWindowTests
{
    private const string SomePlace = "https://example.org/terms.html";

    [Fact]
    public void Parents_read_and_accept_and_are_never_asked_again()
    {
        // Both shows share this folder: the acceptance stored by the first is what keeps the popup
        // away in the second.
        var home = Directory.CreateTempSubdirectory("privacy-").FullName;
        using (var show = new Show("PrivacyTrial", home))
        {
            show.Play(0.5f);
            show.Tap("Privacy");
            Assert.NotNull(Scenes.Find("Privacy page"));
            show.Tap("Close");
            Assert.Null(Scenes.Find("Privacy page"));
            show.Tap("Accept");
            show.Play(0.5f);
            Assert.Null(Scenes.Find("Popup"));
            Assert.Empty(show.Errors);
        }
        using (new Show("PrivacyTrial", home))
            Assert.Null(Scenes.Find("Popup"));
        Directory.Delete(home, recursive: true);
    }

    [Fact]
    public void Shown_again_while_it_hides_it_stays()
    {
        using var host = new TestHost();
        var window = MakeWindow(host);
        // With the clock's scale at zero the fades must still run, so they may not depend on
        // scaled time.
        Clock.Scale = 0;
        host.Play(1);
        window.HideWindow();
        host.Play(0.1f);
        // An alpha between the ends proves that hiding is under way, so the toggle below
        // interrupts it.
        Assert.InRange(window._fade.Alpha, 0.1f, 0.9f);
        window.ToggleWindow(true);
        host.Play(1);
        Assert.True(window._privacyPopup.Active);
        Assert.Equal((1, Vector3.One), (window._fade.Alpha, window._content.Scale));
    }

    /// <summary>
    /// A null in the last column means that no browser is tried: an empty site or a failed check is
    /// enough for that. The last two rows show that a trailing slash and a missing scheme both end
    /// at SomePlace.
    /// </summary>
    [Theory]
    [InlineData("", true, null)]
    [InlineData("https://example.org", false, null)]
    [InlineData("https://example.org/", true, SomePlace)]
    [InlineData("example.org", true, SomePlace)]
    public void Where_no_web_page_opens_there_is_one_in_the_game(string site, bool isOnline, string? tried)
    {
        using var server = new SmallServer(context => context.Response.StatusCode = isOnline ? 204 : 500);
        using var host = new TestHost();
        AppSettings.Set("connectivity-check", server.Address);
        AppSettings.Set("legal-pages", site);
        var window = MakeWindow(host);
        window.OpenTermOfUse();
        SmallServer.PlayUntil(host, () => window._termOfUseView.Active);
        // This host has no browser, which the log tells of.
        Assert.Equal(tried == null ? [] : [$"Nothing here opens {tried}"], host.Entries.Select(e => e.Text));
    }

    [Fact]
    public void No_page_opens_for_a_window_that_has_gone()
    {
        using var server = new SmallServer(context => context.Response.StatusCode = 204);
        using var host = new TestHost();
        AppSettings.Set("connectivity-check", server.Address);
        AppSettings.Set("legal-pages", "example.org");
        var window = MakeWindow(host);
        var answered = false;
        window.OpenPrivacyOfPolicy();
        // The destroyed popup leaves nothing to wait for, so a second check supplies the answer
        // that ends PlayUntil.
        InternetChecker.Instance!.CheckConnection(_ => answered = true);
        window._privacyPopup.DestroyNow();
        SmallServer.PlayUntil(host, () => answered);
        Assert.Empty(host.Entries);
    }

    private static PrivacyPolicyWindow MakeWindow(TestHost host)
    {
        // Alpha and scale start at zero, so full values can only come from the window's own
        // animation.
        var popup = host.Root.Add("Popup", new UiGroup { Alpha = 0 });
        var content = popup.Add("Content", new LayoutRect { Scale = Vector3.Zero });
        return host.Root.Add(new PrivacyPolicyWindow
        {
            _content = content.Rect,
            _fade = popup.Get<UiGroup>()!,
            _privacyPopup = popup,
            _termOfUseView = popup.Add(new SceneObject("Terms") { Active = false }),
            _privacyPolicyView = popup.Add(new SceneObject("Policy") { Active = false }),
        });
    }
}
