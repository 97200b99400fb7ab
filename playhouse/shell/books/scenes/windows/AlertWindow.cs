namespace Playhouse.Shell;

/// <summary>A sentence beside a picture, and two buttons.</summary>
internal static class AlertWindow
{
    /// <param name="windows">A canvas.</param>
    /// <param name="title">This term and the next ones hold unless whoever shows it gives other texts.</param>
    public static WindowAlert AddTo(SceneObject windows, string title, string text, string okay, string cancel)
    {
        var alert = new WindowAlert();
        var panel = alert.AddPanel(windows, title, AlertPanels.NoticeSize);
        alert.lblWindowTitle = panel.GetBelow<Label>();
        alert.lblTitle = panel.AddAlert(text, "sleeping-cloud");
        Answer(alert,
            panel.AddMainButton("Okay", okay, LayoutRect.At(Alignment.Bottom, (185, 112), (460, 130))),
            panel.AddButton("Cancel", cancel, LayoutRect.At(Alignment.Bottom, (-255, 112), (330, 130))));
        return alert;
    }

    /// <summary>Asks whether to leave the app. Children see it too: what they will tap keeps them here.</summary>
    /// <param name="windows">A canvas.</param>
    public static WindowAlert AddExit(SceneObject windows)
    {
        var alert = new WindowAlert();
        var panel = alert.AddPanel(windows, "exit-title", AlertPanels.ExitSize);
        var (quit, stay) = panel.AddExit();
        alert.lblTitle = panel.Child("Text")!.Get<Label>();
        Answer(alert, quit, stay);
        return alert;
    }

    private static void Answer(WindowAlert alert, Button okay, Button cancel)
    {
        alert.lblOk = okay.Clicks(alert.BtnOkClick).SceneObject.GetBelow<Label>();
        alert.lblCancel = cancel.Clicks(alert.BtnCancelClick).SceneObject.GetBelow<Label>();
    }
}
