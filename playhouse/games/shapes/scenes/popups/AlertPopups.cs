namespace Playhouse.Games.Shapes;

/// <summary>One sentence beside a picture, and a button or two.</summary>
internal static class AlertPopups
{
    public static SceneObject ConnectionAlert()
    {
        var alert = new ConnectionAlertPopup();
        alert.Frame("offline", "sleeping-cloud", height: 660)
            .AddMainButton("Okay", "alert-okay", LayoutRect.At(Alignment.Bottom, (0, 112), (460, 130))).Calls(alert.Hide);
        return alert.SceneObject;
    }

    /// <summary>Whoever looks on sees first what keeps them in the game.</summary>
    public static SceneObject Exit()
    {
        var exit = new ExitPopup();
        var panel = exit.Frame("exit", "waving-teddy", height: 710);
        panel.AddButton("Quit", "exit-quit", LayoutRect.At(Alignment.Bottom, (-330, 130), (280, 136))).Calls(exit.Quit);
        panel.AddMainButton("Stay", "exit-stay", LayoutRect.At(Alignment.Bottom, (155, 112), (640, 172))).Calls(exit.Hide)
            .AddIcon(Content.Art("icon-play"), textSize: 72);
        return exit.SceneObject;
    }

    /// <param name="popup">Which gets an object of its own.</param>
    /// <param name="topic">Its texts are the terms with "-title" and "-text" behind this.</param>
    /// <param name="drawing">Stands beside the text.</param>
    /// <param name="height">Of the panel.</param>
    private static SceneObject Frame(this PopupForm popup, string topic, string drawing, float height)
    {
        var panel = popup.Frame($"{topic}-title", (1160, height));
        panel.AddPicture(drawing, LayoutRect.At(Alignment.TopLeft, (120, -116), (320, 280)));
        panel.AddText($"{topic}-text", LayoutRect.At(Alignment.TopRight, (-115, -136), (570, 240))).LargestSize = 42;
        return panel;
    }
}
