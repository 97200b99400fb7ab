/*
 * Builds the settings popup and the shorter board for parents. Both collect SettingsTile values,
 * size a ButtonGrid by their number, and let AddButtons place and bind them. Some tiles exist only
 * when the app is configured for them, so the boards grow and shrink. In the popup, the pages are
 * filled first, because the tabs, the trash button and the cancel button are then wired to what is
 * in them.
 */
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>What lies behind the parental gate: the settings with their two tabs, and a short board of buttons for other scenes.</summary>
internal static class SettingsScreens
{
    /// <summary>
    /// Kept free at the right end of the full screen button, where the switch lies over its face.
    /// </summary>
    private const float SwitchRoom = 140;
    /// <summary>
    /// The height of the line with version and user, which the board for parents adds to its panel.
    /// </summary>
    private const float VersionRoom = 50;

    /// <summary>With no more buttons than this, there is room for a picture above them.</summary>
    private const int FewOffers = 4;

    /// <summary>The panel's size, which leaves room for something beside it on a wide screen.</summary>
    private static readonly Vector2 _size = (1400, 900);

    /// <param name="games">All that can be played.</param>
    public static SceneObject Settings(IReadOnlyList<MenuGame> games)
    {
        // The popup is made before its pages because the tiles bind to its methods.
        var screen = new SettingsPopup { _isThroughParentGate = true, _showType = ScreenShowType.Scale };
        var panel = screen.Frame(_size);
        var (settings, downloads) = (panel.Add("SettingsPage", LayoutRect.Fill()), panel.Add("GamesPage", LayoutRect.Fill()));
        var offers = AddOffers(settings, screen);
        var list = GamesPage.Fill(downloads, games);
        // The order counts: a page's index is both the place of its tab, 0 on the left, and what
        // SelectTab is called with.
        AddTabs(panel, [(TabType.Settings, "settings-title", settings, offers), (TabType.Downloads, "downloads-title", downloads, list)]);

        // GamesPage.Fill must have run, as the trash button is looked up among what it added.
        var trash = downloads.GetBelow<TrashButton>(Search.All)!;
        // The trash holds both the close button and the cancel button, which starts hidden at the
        // panel's corner. As the close button is added here, the screen is answered directly:
        // Closable would add a second one.
        trash._backButton = panel.AddClose().SceneObject;
        var cancel = panel.AddRoundButton("Cancel", "menu/trash-cancel", LayoutRect.At(Alignment.TopRight, (40, 40), (150, 150)));
        cancel.Clicks(cancel.SceneObject.Add(new DeleteCancelSignalProxy()).OnCallDeleteCancelSignal).SceneObject.Active = false;
        (trash._deleteCancelButton, screen._deleteCancelButton) = (cancel.SceneObject, cancel);
        // It hangs on the settings page and not on the panel, so it is gone while that page is
        // switched off.
        MoreAppsScreen.AddAdButton(settings);
        return screen.SceneObject;
    }

    public static SceneObject ForParents()
    {
        var screen = new ForParentsScreen { _isThroughParentGate = true };
        SettingsTile[] tiles = [.. Contacts(screen), new("Privacy", "shield", "privacy-policy", screen.OpenPrivacyPolicy)];
        var grid = new ButtonGrid(tiles.Length, Columns: 1, Cell: (580, 130));
        // The panel is as tall as the grid needs and 50 more, so fewer contacts make a smaller
        // panel.
        var panel = screen.Frame("for-parents-title", grid.PanelSize + new Vector2(0, VersionRoom));
        AddButtons(panel, grid, tiles);
        AddVersion(panel);
        return ParentScreens.Closable(panel);
    }

    private static void AddTabs(SceneObject panel, (TabType Type, string Term, SceneObject Page, SceneObject Scrolled)[] pages)
    {
        var tabs = new SettingsMenuTabs();
        tabs._tabs = [.. pages.Select((page, index) => new Tabs
        {
            _type = page.Type,
            _content = page.Page,
            scrollContent = page.Scrolled.Transform,
            colorButton = panel.AddTab(page.Term, index),
        })];
        // This waits for a second pass because AddTab only makes the heads. The Button is found on
        // the same object as the TitleButton, and each click keeps its own index.
        foreach (var (index, tab) in tabs._tabs.Index())
            tab.colorButton.Get<Button>()!.Clicks(() => tabs.SelectTab(index));
        panel.Add(tabs);
    }

    private static SceneObject AddOffers(SceneObject page, SettingsPopup screen)
    {
        // It is made before the tiles, as one of them needs its Flip, but joins the scene only in
        // AddSwitch.
        var fullScreen = new FullScreenSwitch();
        SettingsTile[] tiles =
        [
            new("Language", "icon-language", "settings-language", ScreenIds.Language.Show),
            new("FullScreen", "icon-full-screen", "settings-full-screen", fullScreen.Flip),
            new("Privacy", "shield", "privacy-policy", screen.PrivacyPolicyClicked),
            new("Terms", "icon-terms", "privacy-terms", screen.TermsClicked),
            .. Contacts(screen),
            .. Account(),
            .. MoreAppsScreen.Offers,
        ];
        var grid = new ButtonGrid(tiles.Length, Columns: 2, Cell: (580, 120));
        var board = page.Add("Offers", LayoutRect.At(Alignment.Center, default, grid.PanelSize));
        AddButtons(board, grid, tiles);
        // This relies on the tile's name "FullScreen", so renaming the tile means changing this
        // too.
        AddSwitch(board.Find("FullScreen")!.Find("face")!, fullScreen);
        AddVersion(page);
        // Four tiles are always there, so this holds only when contacts, account and promoted apps
        // add none. The board then moves down by 130 to clear the picture.
        if (tiles.Length <= FewOffers)
        {
            page.AddPicture("waving-teddy", LayoutRect.At(Alignment.Top, (0, -110), (320, 280)));
            board.Rect.AnchoredPosition = (0, -130);
        }
        return board;
    }

    private static IEnumerable<SettingsTile> Account()
    {
        if (KelvoServerPrefs.Configuration.HasServer)
            yield return new("Account", "menu/icon-account", "settings-account", ScreenIds.Account.Show);
    }

    /// <summary>
    /// Each tile is left out when its address is empty. Both boards use this, so a new contact
    /// appears in both.
    /// </summary>
    private static IEnumerable<SettingsTile> Contacts(ContactScreen screen)
    {
        if (AppSettings.ContactMail != "")
            yield return new("Write", "icon-mail", "settings-write", screen.ContactUs);
        if (ContactScreen.StoreUrl != "")
            yield return new("Rate", "star", "settings-rate", screen.Rate);
    }

    private static void AddButtons(SceneObject board, ButtonGrid grid, SettingsTile[] tiles)
    {
        // AddTo answers a button that does nothing yet, and Clicks gives it the common sound
        // before the tile's action.
        foreach (var (index, tile) in tiles.Index())
            tile.AddTo(board, grid.Place(index)).Button.Clicks(tile.Action);
    }

    private static void AddVersion(SceneObject panel)
    {
        var info = panel.Add("Info", LayoutRect.At(Alignment.Bottom, (0, 100), (900, VersionRoom)),
            new RowLayout { Spacing = 50, Alignment = Alignment.Center, SetsWidths = true, SetsHeights = true });
        // The labels are added while the initializer runs, so they are in the row before UserInfo
        // joins it. Their rects are empty because the row sets widths and heights.
        info.Add(new UserInfo
        {
            _appVersionText = info.Add("Version", new LayoutRect()).Add(SmallPrint()),
            _versionOfAppTerm = "settings-version",
            _userIdText = info.Add("User", new LayoutRect()).Add(SmallPrint()),
            _userIdTerm = "settings-user",
        });
    }

    private static Label SmallPrint() => new() { Font = "OpenSans-SemiBold", FontSize = 28, Color = Color.Parse("#8a6a72") };

    private static void AddSwitch(SceneObject face, FullScreenSwitch fullScreen)
    {
        var text = face.GetBelow<Label>(Search.All)!.Rect;
        // Only the right edge moves, to 140 before the face's end. The left edge keeps the room
        // that SettingsTile left for the icon.
        text.UpperOffset = text.UpperOffset with { X = -SwitchRoom };
        var off = face.Add("Switch", LayoutRect.At(Alignment.Right, (-32, 0)), new Image { Sprite = Content.Art("switch-off") });
        // This has to be set before the component is added, since OnEnable already shows the state
        // through it. After a flip, the picture follows on the next frame.
        fullScreen._onLook = off.Add("On", LayoutRect.Fill(), new Image { Sprite = Content.Art("switch-on") });
        off.Add(fullScreen);
    }
}
