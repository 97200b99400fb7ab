using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>What a scene with books has around it: that of every game, and the popups of books.</summary>
internal static class BookWindows
{
    /// <summary>
    /// Makes the frame, in place of <see cref="GameFrame.Make"/>. The back key closes a screen, else a popup, else leads to the menu.
    /// </summary>
    public static SceneObject MakeFrame()
    {
        var frame = GameFrame.Make();
        // Below the screens.
        var windows = frame.Add("Windows", new Canvas { SortingLayer = "Popup", Order = -1 });
        var question = AlertWindow.AddTo(
            windows, "books-question-title", "popup_download_question_wifi", "quit_alert_yes", "quit_alert_no");
        windows.Add(new GameWindow
        {
            alertInfo = question,
            alertQuestion = question,
            quiteQwestion = AlertWindow.AddExit(windows),
            noConnectionAlert = AlertWindow.AddTo(windows, "offline-title", "offline-text", "books-try-again", "books-later"),
            availableNetwork = question,
            _download = DownloadWindow.AddTo(windows, GateWindow.AddTo(windows)),
        });
        // Before the frame hears of the key.
        frame.Add(new BackButton
        {
            HookOrder = -2,
            isGoToMenuQ5 = true,
            _guard = frame.GetBelow<HomeButton>()!.Get<TapGuard>(),
            _screens = frame.GetBelow<ScreenController>(),
        });
        return frame;
    }

    /// <summary>
    /// Gives a popup an object and a look that is like that of all screens. Answers its panel, which is still to be filled.
    /// </summary>
    public static SceneObject AddPanel(this Popup popup, SceneObject windows, string titleTerm, Vector2 size)
    {
        popup.fadeScreen = new UiGroup { Alpha = 0 };
        popup.content = new UiGroup();
        popup.animationTime = 0.3f;
        var canvas = windows.Add(popup.GetType().Name, LayoutRect.Fill(), popup).Add("Canvas", LayoutRect.Fill());
        canvas.Active = false;
        popup.popupCanvas = canvas;
        canvas.Add("Veil", LayoutRect.Fill(), popup.fadeScreen, Panels.Veil());
        return canvas.Add("Content", LayoutRect.At(Alignment.Center, default, size), popup.content).AddPanel("Panel", titleTerm, size);
    }
}
