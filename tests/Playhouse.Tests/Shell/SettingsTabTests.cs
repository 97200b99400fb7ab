/*
 * Covers two kinds of tabbed pages: SettingsTabController with its scrolling pages, and
 * SettingsMenuTabs with pages that slide in. Helpers build the parts below one popup, which joins
 * the host only once its tabs are wired, and the following frames start it. Tests then change
 * tabs, or switch the popup off and on with Reopen, and compare which page and title look are
 * active and where the panels are. The test framework makes a new instance for each test, so host
 * and popup are not shared between tests.
 */
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

public sealed class SettingsTabTests : IDisposable
{
    /// <summary>
    /// Not zero, so that a panel put back to the origin and not to its own place is noticed.
    /// </summary>
    private static readonly Vector3 _home = (20, 30, 0);

    private readonly TestHost _host = new();
    private readonly SceneObject _popup = new("Popup", new Canvas());

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_page_opens_at_its_top_and_the_popup_with_its_default_page()
    {
        SettingsTabContent[] tabs = [AddPage(), AddPage()];
        var controller = _popup.Add(new SettingsTabController { defaultTabIndex = 1, _tabs = tabs });
        _host.Root.Add(_popup);
        _host.Frame();
        Assert.Equal([(false, false), (true, true)], tabs.Select(t => (t._content.Active, t._titleButton._activeLook.Active)));

        // A share of 0 is the bottom of the list and 1 its top. Choosing the open tab again must
        // leave the reader where he is; only leaving and coming back scrolls up.
        tabs[1]._scrollRect!.VerticalShare = 0;
        controller.ChangeTab(1);
        Assert.Equal(0, tabs[1]._scrollRect!.VerticalShare, 0.01f);
        controller.ChangeTab(0);
        controller.ChangeTab(1);
        Assert.Equal(1, tabs[1]._scrollRect!.VerticalShare, 0.01f);

        controller.ChangeTab(0);
        // Moved while its page is hidden, so opening the popup must put back the pages that were
        // not showing too.
        tabs[1]._content.Transform.LocalPosition = (0, 500, 0);
        Reopen();
        Assert.Equal([(false, _home), (true, _home)], tabs.Select(t => (t._content.Active, t._content.Transform.LocalPosition)));
    }

    [Theory]
    [InlineData("en", "12.5")]
    [InlineData("de", "12,5")]
    public void A_size_is_written_as_the_language_does(string language, string text)
    {
        Languages.Add(language, "downloads-unit = MB");
        Languages.Code = language;
        Assert.Equal(text, SettingsGameItem.TextOf(12.5f));
    }

    [Fact]
    public void Only_the_way_to_the_settings_ends_the_delete_mode()
    {
        var menu = MakeMenu();
        var isCancelled = false;
        Signals.Get<DeleteCancelSignal>().AddListener(() => isCancelled = true);
        // The first page is already open, so this changes nothing, and the next call goes to the
        // downloads. Neither may cancel; only the way back does.
        menu.SelectTab(0);
        menu.SelectTab(1);
        Assert.False(isCancelled);
        Assert.Equal([(false, true), (true, false)], menu._tabs.Select(t => (t._content.Active, t.colorButton._inactiveLook.Active)));
        menu.SelectTab(0);
        Assert.True(isCancelled);
    }

    [Fact]
    public void A_new_page_slides_home_however_fast_the_tabs_change()
    {
        var menu = MakeMenu();
        var panel = menu._tabs[0]._content.Transform;
        menu.SelectTab(0);
        // Choosing the page that is open starts no slide, so the panel has not moved.
        Assert.Equal(_home, panel.LocalPosition);
        for (var i = 0; i < 3; i++)
        {
            menu.SelectTab(1);
            menu.SelectTab(0);
            // Each slide starts exactly 100 to the right, at 120, even though the one before was
            // cut off after 0.1 s. If it started from the current place, the panel would drift.
            Assert.Equal(_home.X + 100, panel.LocalPosition.X);
            _host.Play(0.1f);
        }
        _host.Play(0.25f);
        Assert.Equal(_home, panel.LocalPosition);
    }

    [Fact]
    public void Opened_again_the_menu_is_on_its_first_page_and_unscrolled()
    {
        var menu = MakeMenu();
        menu.SelectTab(1);
        menu._tabs[1].scrollContent.LocalPosition = (7, 400, 0);
        Reopen();
        Assert.Equal([true, false], menu._tabs.Select(t => t._content.Active));
        // Only the height goes back to its starting value of -5; the 7 across is kept.
        Assert.Equal(new Vector3(7, -5, 0), menu._tabs[1].scrollContent.LocalPosition);
    }

    private SettingsTabContent AddPage()
    {
        // The list is 1000 high in a panel of 400, so there is something to scroll; otherwise the
        // share would mean nothing.
        var panel = _popup.Add("Panel", LayoutRect.At(Alignment.Center, (_home.X, _home.Y), (400, 400)));
        var scroll = panel.Add(new ScrollView { Content = panel.Add("List", LayoutRect.At(Alignment.Top, default, (400, 1000))).Rect });
        return _popup.Add("Tab").Add(new SettingsTabContent { _content = panel, _scrollRect = scroll, _titleButton = AddTitle() });
    }

    private SettingsMenuTabs MakeMenu()
    {
        var menu = _popup.Add(new SettingsMenuTabs { _tabs = [Tab(TabType.Settings), Tab(TabType.Downloads)] });
        _host.Root.Add(_popup);
        // One second lets the menu start and any opening movement end before a test looks at
        // places.
        _host.Play(1);
        return menu;

        Tabs Tab(TabType type)
        {
            var panel = _popup.Add("Panel", at: _home);
            return new Tabs
            {
                _type = type,
                _content = panel,
                colorButton = AddTitle(),
                scrollContent = panel.Add("List", at: (0, -5)).Transform,
            };
        }
    }

    private TitleButton AddTitle()
    {
        var title = _popup.Add("Title");
        return title.Add(new TitleButton { _activeLook = title.Add("Active"), _inactiveLook = title.Add("Inactive") });
    }

    /// <summary>
    /// No frame runs in between or afterwards, so what a test sees next was reset by the switching
    /// itself.
    /// </summary>
    private void Reopen()
    {
        _popup.Active = false;
        _popup.Active = true;
    }
}
