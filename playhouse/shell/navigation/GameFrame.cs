namespace Playhouse.Shell;

/// <summary>What every game's scene has around it: the way home, by its button and by the back key, and the screens.</summary>
public static class GameFrame
{
    /// <summary>For the scene that an island opens, which counts as a game entered. It needs the pack "shared".</summary>
    public static SceneObject Make()
    {
        var frame = MakeInner();
        frame.Add(new SessionIncrementProxy());
        return frame;
    }

    /// <summary>For the scenes further in, behind a picture menu.</summary>
    public static SceneObject MakeInner()
    {
        var frame = new SceneObject("Frame");
        var home = frame.Add("Buttons", new Canvas())
            .Add("Home", LayoutRect.At(Alignment.TopLeft, (30, -30), (150, 150)), new FigureFrame { Figure = Content.Figure("button-home") })
            .Add(new HomeButton());
        var screens = frame.Add(Overlays.Make()).Get<ScreenController>()!;

        // Before the screens hear of the key: the press that closes the last of them must not lead home too.
        frame.Add(new AndroidNativeBackButtonEventProvider { HookOrder = -1 })._backButtonClicked.Add(() =>
        {
            if (screens.IsClear)
                home.Click();
        });
        return frame;
    }
}
