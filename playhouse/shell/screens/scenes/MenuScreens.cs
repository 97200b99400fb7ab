/*
 * Gathers the screens of the menu into one ScreenSet, by id and factory. The factory of the
 * settings keeps the games and passes them on when that screen is made. The warning before
 * deleting is built here, while the rest come from other classes.
 */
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
            new(ScreenIds.Settings, () => SettingsScreens.Settings(games)),
            new(ScreenIds.DeleteWarning, DeleteWarningPanel),
            new(ScreenIds.Account, AccountScreens.Account),
            new(ScreenIds.AccountMessage, AccountScreens.Message),
            .. MoreAppsScreen.All,
        ],
    };

    private static SceneObject DeleteWarningPanel()
    {
        var screen = new DeleteWarning { _showType = ScreenShowType.Scale };
        var panel = screen.Frame("delete-title", (1160, 710));
        panel.AddPicture("menu/broom-box", LayoutRect.At(Alignment.TopLeft, (120, -126), (320, 280)));
        var names = panel.AddText("", LayoutRect.At(Alignment.TopRight, (-115, -106), (570, 124)));
        (screen._namesText, names.MaxFontSize) = (names, 46);
        screen._roomText = panel.AddText("delete-text", LayoutRect.At(Alignment.TopRight, (-115, -238), (570, 196))).Get<LocalizedLabel>()!;
        // Delete spans -460 to -60 and Keep -30 to 450, which leaves 30 between them.
        var delete = panel.AddButton("Delete", "delete-yes", LayoutRect.At(Alignment.Bottom, (-260, 112), (400, 130)));
        // Both buttons close the panel and differ in the call they make, so the choice to keep
        // things is reported too.
        delete.Clicks(screen.ConfirmDelete).Closes();
        var keep = panel.AddMainButton("Keep", "delete-no", LayoutRect.At(Alignment.Bottom, (210, 112), (480, 130)));
        keep.Clicks(screen.SendCancelSignal).Closes();
        return screen.SceneObject;
    }
}
