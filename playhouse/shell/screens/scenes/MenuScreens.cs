namespace Playhouse.Shell;

/// <summary>The screens that only the menu shows: no game has to hold their drawings.</summary>
internal static class MenuScreens
{
    public const string SetName = "Menu";

    /// <param name="games">All that can be played.</param>
    public static ScreenSet Make(IReadOnlyList<MenuGame> games) => new()
    {
        Name = SetName,
        _screenDatas =
        [
            new(ScreenIds.Settings, SettingsScreens.Settings),
            .. MoreAppsScreen.All,
        ],
    };
}
