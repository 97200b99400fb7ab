namespace Playhouse.Shell;

/// <summary>Languages, what grown-ups should read, and what they can share.</summary>
internal static class ParentScreens
{
    public static ScreenData[] All =>
    [
        new(ScreenIds.ForParents, SettingsScreens.ForParents),
        new(ScreenIds.Language, LanguageScreen.Make),
        new(ScreenIds.PrivacyAlert, ConsentScreens.PrivacyAlert),
        new(ScreenIds.PrivacyPolicy, () => Closable(new PrivacyPolicyScreen().AsPage())),
        new(ScreenIds.Terms, () => Closable(new TermsScreen().AsPage())),
        new(ScreenIds.Share, SharePanel.Make),
    ];

    /// <summary>Gives a panel its red button, and answers the screen that it belongs to.</summary>
    public static SceneObject Closable(SceneObject panel)
    {
        panel.AddClose();
        return panel.Parent!.Parent!;
    }
}
