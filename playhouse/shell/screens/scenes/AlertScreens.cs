/*
 * Makes small dialogs on demand. `All` pairs screen ids with factories; a factory creates the
 * screen component, has AlertFrame give it an object and a titled panel, fills that panel and
 * returns the screen's object. What a button does is settled here with Clicks and Closes, while
 * the work behind it stays in the screen classes.
 */
namespace Playhouse.Shell;

/// <summary>One sentence beside a picture, and a button or two.</summary>
internal static class AlertScreens
{
    /// <summary>
    /// Each read makes a new array, but no screen: a screen is made when its factory runs, and each
    /// run gives a new one.
    /// </summary>
    public static ScreenData[] All =>
    [
        new(ScreenIds.ConnectionAlert, () => Notice(new ConnectionAlertScreen(), "offline", "sleeping-cloud")),
        new(ScreenIds.StorageFull, () => Notice(new DummyScreen(), "storage", "full-toy-box")),
        new(ScreenIds.PictureNotSaved, () => Notice(new DummyScreen(), "not-saved", "full-toy-box")),
        new(ScreenIds.DiskSpaceAlert, DiskSpace),
        new(ScreenIds.Exit, Exit),
        new(ScreenIds.Processing, Processing),
    ];

    private static SceneObject Notice(BaseScreen screen, string topic, string drawing)
    {
        screen.AlertFrame(topic, AlertPanels.NoticeSize).AddNotice(topic, drawing).Clicks().Closes();
        return screen.SceneObject;
    }

    private static SceneObject DiskSpace()
    {
        var screen = new DiskSpaceAlertScreen();
        screen.AlertFrame("disk", AlertPanels.NoticeSize).AddNotice("disk", "full-suitcase").Clicks(screen.OnClose).Closes();
        return screen.SceneObject;
    }

    private static SceneObject Exit()
    {
        var screen = new ExitScreen();
        var (quit, stay) = screen.AlertFrame("exit", AlertPanels.ExitSize).AddExit();
        // Quitting is left to QuitApp; of the two buttons, only the one for staying gets Closes
        // here.
        quit.Clicks(screen.QuitApp);
        stay.Clicks().Closes();
        return screen.SceneObject;
    }

    private static SceneObject Processing()
    {
        var screen = new ProcessingScreen { _downScaleColor = Color.White.WithAlpha(0.5f), _upScaleColorAlpha = 1 };
        var panel = screen.AlertFrame("processing", (1160, 620));
        panel.AddAlert("processing-text", "snail");
        // The spread runs at once, so the dots exist, in order from left to right, before the
        // screen's object is returned.
        screen._dots = [.. new[] { -120, 0, 120 }.Select(x =>
            panel.Add("Dot", LayoutRect.At(Alignment.Center, (x, -145))).Add(new Image { Sprite = Content.Art("waiting-dot") }))];
        return screen.SceneObject;
    }

    /// <param name="screen">Which gets an object of its own.</param>
    /// <param name="topic">Its title is the term with "-title" behind this.</param>
    /// <param name="size">The panel's size.</param>
    private static SceneObject AlertFrame(this BaseScreen screen, string topic, Vector2 size)
    {
        screen._showType = ScreenShowType.Scale;
        return screen.Frame($"{topic}-title", size);
    }
}
