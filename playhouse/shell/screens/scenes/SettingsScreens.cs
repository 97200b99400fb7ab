namespace Playhouse.Shell;

/// <summary>The two boards of buttons behind the parental gate. What has no address to lead to isn't offered.</summary>
internal static class SettingsScreens
{
    private const float SwitchRoom = 140;
    private const float VersionRoom = 50;

    public static SceneObject Settings()
    {
        var screen = new SettingsPopup { _isThroughParentGate = true };
        var fullScreen = new FullScreenSwitch();
        var panel = screen.Board("settings-title", columns: 2,
        [
            new("Language", "icon-language", "settings-language", ScreenIds.Language.Show),
            new("FullScreen", "icon-full-screen", "settings-full-screen", fullScreen.Flip),
            new("Privacy", "shield", "privacy-policy", screen.PrivacyPolicyClicked),
            new("Terms", "icon-terms", "privacy-terms", screen.TermsClicked),
            .. Contacts(screen),
            .. MoreAppsScreen.Offers,
        ]);
        MoreAppsScreen.AddAdButton(screen);
        AddSwitch(panel.Find("FullScreen")!.Find("face")!, fullScreen);
        return ParentScreens.Closable(panel);
    }

    public static SceneObject ForParents()
    {
        var screen = new ForParentsScreen { _isThroughParentGate = true };
        return ParentScreens.Closable(screen.Board("for-parents-title", columns: 1,
            [.. Contacts(screen), new("Privacy", "shield", "privacy-policy", screen.OpenPrivacyPolicy)]));
    }

    private static IEnumerable<Offer> Contacts(ContactScreen screen)
    {
        if (AppSettings.ContactMail != "")
            yield return new("Write", "icon-mail", "settings-write", screen.ContactUs);
        if (ContactScreen.StoreUrl != "")
            yield return new("Rate", "star", "settings-rate", screen.Rate);
    }

    private static SceneObject Board(this BaseScreen screen, string titleTerm, int columns, Offer[] offers)
    {
        var grid = new ButtonGrid(offers.Length, columns, Cell: (580, 130));
        var panel = screen.Frame(titleTerm, grid.PanelSize + new Vector2(0, VersionRoom));
        foreach (var (index, offer) in offers.Index())
            offer.AddTo(panel, grid.Place(index)).Button.Clicks(offer.Action);

        var version = new Label { Font = "OpenSans-SemiBold", FontSize = 28, Color = Color.Parse("#8a6a72") };
        panel.Add("Version", LayoutRect.At(Alignment.Bottom, (0, 116), (600, VersionRoom)),
            version, new UserInfo { _appVersionText = version, _versionOfAppTerm = "settings-version" });
        return panel;
    }

    private static void AddSwitch(SceneObject face, FullScreenSwitch fullScreen)
    {
        var text = face.GetBelow<Label>(Search.All)!.Rect;
        text.UpperOffset = text.UpperOffset with { X = -SwitchRoom };
        var off = face.Add("Switch", LayoutRect.At(Alignment.Right, (-32, 0)), new Image { Sprite = Content.Art("switch-off") });
        fullScreen._onLook = off.Add("On", LayoutRect.Fill(), new Image { Sprite = Content.Art("switch-on") });
        off.Add(fullScreen);
    }
}
