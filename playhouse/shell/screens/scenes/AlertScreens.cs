namespace Playhouse.Shell;

/// <summary>One sentence beside a picture, and a button or two.</summary>
internal static class AlertScreens
{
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
        AddAlert(screen, topic, drawing, height: 660)
            .AddMainButton("Okay", "alert-okay", LayoutRect.At(Alignment.Bottom, (0, 112), (460, 130))).Clicks().Closes();
        return screen.SceneObject;
    }

    private static SceneObject DiskSpace()
    {
        var screen = new DiskSpaceAlertScreen();
        var panel = AddAlert(screen, "disk", "full-suitcase", height: 660);
        panel.AddButton("Later", "disk-later", LayoutRect.At(Alignment.Bottom, (-285, 112), (320, 130))).Clicks(screen.OnClose).Closes();
        panel.AddMainButton("Repeat", "disk-repeat", LayoutRect.At(Alignment.Bottom, (175, 112), (540, 130))).Clicks(screen.OnRepeat).Closes();
        return screen.SceneObject;
    }

    /// <summary>Children see it too: what they will tap keeps them in the game.</summary>
    private static SceneObject Exit()
    {
        var screen = new ExitScreen();
        var panel = AddAlert(screen, "exit", "waving-teddy", height: 710, Waving());
        panel.AddButton("Quit", "exit-quit", LayoutRect.At(Alignment.Bottom, (-350, 152), (230, 96))).Clicks(screen.QuitApp);
        var stay = panel.AddMainButton("Stay", "exit-stay", LayoutRect.At(Alignment.Bottom, (135, 112), (660, 176))).Clicks().Closes();
        var face = stay.SceneObject.Child("face")!;
        face.Child("Text")!.Rect.LowerOffset += (118, 0);
        face.Child("Text")!.Rect.UpperOffset -= (16, 0);
        face.Add("Icon", LayoutRect.At(Alignment.Left, (52, -2)), new Image { Sprite = Content.Art("icon-play") });
        return screen.SceneObject;
    }

    private static MachineState Waving() => new("wave", new Clip("wave", 2.4f,
        Clip.Turn("paw", (0, 0), (0.25f, 14), (0.5f, -4), (0.75f, 14), (1, -4), (1.25f, 12), (1.6f, 0)),
        Clip.Turn("head", (0, 0), (0.5f, 4), (1.3f, 4), (2, 0)))
    { Loops = true });

    private static SceneObject Processing()
    {
        var screen = new ProcessingScreen { _downScaleColor = Color.White.WithAlpha(0.5f), _upScaleColorAlpha = 1 };
        var panel = AddAlert(screen, "processing", "snail", height: 620);
        screen._dots = [.. new[] { -120, 0, 120 }.Select(x =>
            panel.Add("Dot", LayoutRect.At(Alignment.Center, (x, -145))).Add(new Image { Sprite = Content.Art("waiting-dot") }))];
        return screen.SceneObject;
    }

    /// <param name="topic">Its texts are the terms with "-title" and "-text" behind this.</param>
    private static SceneObject AddAlert(BaseScreen screen, string topic, string drawing, float height, MachineState? motion = null)
    {
        screen._showType = ScreenShowType.Scale;
        var panel = screen.Frame($"{topic}-title", (1160, height));
        // A game may have a snail of its own.
        var picture = Content.Figure($"shared/{drawing}");
        picture.Add(new Animator(AnimatorMachine.Reactions(motion ?? "idle")));
        panel.Add("Picture", LayoutRect.At(Alignment.TopLeft, (120, -116), (320, 280)), new FigureFrame { Figure = picture });
        panel.AddText($"{topic}-text", LayoutRect.At(Alignment.TopRight, (-115, -136), (570, 240))).LargestSize = 42;
        return panel;
    }
}
