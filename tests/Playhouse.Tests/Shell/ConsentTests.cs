using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

public sealed class ConsentTests
{
    private const string Site = "https://example.org/";

    [Fact]
    public void The_alert_comes_with_every_start_until_it_is_accepted()
    {
        var home = Directory.CreateTempSubdirectory("consent-").FullName;
        foreach (var (isAsked, accepts) in new[] { (true, false), (true, true), (false, false) })
        {
            using var desk = new ParentDesk(home: home);
            var alert = desk.Screens.SceneObject.GetBelow<PrivacyPolicyAlertScreen>(Search.All)!;
            var proxy = desk.Host.Root.Add("Proxy", new PrivacyPolicyAlertProxy());
            desk.Host.Play(1);
            Assert.Equal((isAsked, isAsked), (alert.SceneObject.Active, proxy.Active));
            if (!accepts)
                continue;
            ParentDesk.Click(alert, "Accept");
            desk.Host.Play(1);
            Assert.False(alert.SceneObject.Active);
        }
        Directory.Delete(home, recursive: true);
    }

    [Theory]
    [InlineData("Terms", 0, "", nameof(TermsScreen))]
    [InlineData("Privacy", 0, "", nameof(PrivacyPolicyScreen))]
    [InlineData("Terms", 0, Site, Site + "terms.html")]
    [InlineData("Privacy", 204, Site, Site + "privacy.html")]
    [InlineData("Privacy", 200, Site, nameof(PrivacyPolicyScreen))]
    [InlineData("Terms", 500, Site, nameof(TermsScreen))]
    public void The_popup_opens_the_web_page_or_its_own(string button, int probe, string site, string place)
    {
        using var desk = new ParentDesk(probe, site);
        var popup = MakePopup(desk);
        ParentDesk.Click(popup, button);
        SmallServer.PlayUntil(desk.Host, () => Places(desk, popup).Any());
        Assert.Equal([place], Places(desk, popup));
    }

    [Theory]
    [InlineData(204)]
    [InlineData(500)]
    public void An_answer_after_accepting_opens_nothing(int probe)
    {
        using var desk = new ParentDesk(probe, Site);
        var popup = MakePopup(desk);
        var opening = popup.OpenUrlAsync(Site, popup._termsOfUseDialog);
        popup._acceptButton.Click();
        SmallServer.PlayUntil(desk.Host, () => opening.IsCompletedSuccessfully);
        Assert.Empty(Places(desk, popup));
    }

    [Fact]
    public void A_server_slower_than_a_second_counts_as_not_connected()
    {
        using var released = new ManualResetEventSlim();
        using var server = new SmallServer(_ => released.Wait());
        using var host = new TestHost();
        var check = new ReadyToPlayScreen.InternetChecker(server.Address).CheckConnectionAsync();
        host.WebTime.Pass(1);
        SmallServer.PlayUntil(host, () => check.IsCompleted);
        released.Set();
        Assert.True(check is { Result: false });
    }

    [Fact]
    public void All_who_wait_for_the_connection_share_a_probe_every_ten_seconds()
    {
        var probes = 0;
        using var server = new SmallServer(context => context.Response.StatusCode = Interlocked.Increment(ref probes) < 2 ? 500 : 204);
        using var host = new TestHost();
        var checker = new ReadyToPlayScreen.InternetChecker(server.Address);
        Task[] waits = [checker.AwaitConnectionAsync(), checker.AwaitConnectionAsync()];
        SmallServer.PlayUntil(host, () => waits.All(w => w.IsCompletedSuccessfully));
        Assert.Equal(2, probes);
        Assert.True(Clock.Time >= 10);
        Assert.False(checker.AwaitConnectionAsync().IsCompleted);
    }

    private static ReadyToPlayScreen MakePopup(ParentDesk desk)
    {
        var popup = desk.Host.Root.Add(ReadyToPlayPopup.Make(() => { }));
        desk.Host.Play(0.5f);
        return popup.GetBelow<ReadyToPlayScreen>()!;
    }

    private static IEnumerable<string> Places(ParentDesk desk, ReadyToPlayScreen popup) => desk.Opened.Concat(
        new BaseScreen[] { popup._privacyPolicyScreen, popup._termsOfUseDialog }.Where(p => p.SceneObject.Active)
            .Select(p => p.GetType().Name));
}
