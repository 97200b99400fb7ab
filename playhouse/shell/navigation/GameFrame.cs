using Playhouse.Gameplay;
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>What every game's scene has around it: the way home, by its button and by the back key, and the screens.</summary>
public static class GameFrame
{
    /// <summary>The place on a canvas of the one button in the corner that all scenes keep free for it.</summary>
    internal static LayoutRect CornerPlace => LayoutRect.At(Alignment.TopLeft, (30, -30), (150, 150));

    /// <summary>Makes the frame of the scene that an island opens, which counts as a game entered. It needs the pack "shared".</summary>
    public static SceneObject Make()
    {
        var frame = MakeInner();
        frame.Add(new SessionIncrementProxy());
        return frame;
    }

    /// <summary>Makes the frame of a scene further in, behind a picture menu.</summary>
    public static SceneObject MakeInner() => MakeInner("Home", "button-home", new HomeButton());

    /// <summary>Makes the frame of a scene that has a button of its own in the corner.</summary>
    /// <param name="corner">The back key presses it too.</param>
    public static SceneObject MakeInner(string name, string drawing, Button corner) => Make(name, drawing, corner, Overlays.Make());

    /// <summary>Makes the frame of a scene whose corner button leads to the one before it in the game. Its screens are made late.</summary>
    public static SceneObject MakeStepBack(params Action[] back)
    {
        var corner = new Button { Clicked = new SceneEvent([UIController.PlayClickSound, .. back]) };
        var frame = Make("Back", "button-back", corner, Overlays.MakeLate());
        // It stays if it leads only out of a game within the scene.
        corner.Clicked.Add(corner.Get<TapGuard>()!.Restart);
        return frame;
    }

    /// <summary>
    /// A second button in the corner, for a scene with screens of its own: it leads from one of them back to another. Only one of the
    /// two is to be switched on.
    /// </summary>
    /// <param name="canGoBack">While it says no, a click is neither heard nor counted.</param>
    /// <param name="place">The button's place, for one that is to move or grow in the corner.</param>
    public static Button AddBack(SceneObject frame, Action back, Func<bool>? canGoBack = null, LayoutRect? place = null)
    {
        var sender = new AppTrackBackInGameEventSender();
        var button = frame.Child("Buttons")!
            .Add("Back", place ?? CornerPlace, new FigureFrame { Figure = Content.Figure("button-back") }, sender)
            .Add(new Button { Clicked = new SceneEvent(GoBack) });
        PressByBackKey(frame, button);
        return button;

        void GoBack()
        {
            if (canGoBack?.Invoke() == false)
                return;
            UIController.PlayClickSound();
            sender.SendEventBackToGameMenu();
            back();
        }
    }

    /// <summary>A smaller button beside the one in the corner, for a second way out of the scene.</summary>
    internal static SceneObject AddBeside(SceneObject frame, string name, string drawing, params Action[] clicked) =>
        frame.Child("Buttons")!.Add(name, LayoutRect.At(Alignment.TopLeft, (214, -36), (128, 128)),
            new FigureFrame { Figure = Content.Figure(drawing) }, new SecondCornerButton(),
            new Button { Clicked = new SceneEvent([UIController.PlayClickSound, .. clicked]) });

    private static SceneObject Make(string name, string drawing, Button corner, SceneObject screens)
    {
        var frame = new SceneObject("Frame");
        frame.Add("Buttons", new Canvas()).Add(name, CornerPlace, new FigureFrame { Figure = Content.Figure(drawing) }).Add(corner);
        frame.Add(screens);
        PressByBackKey(frame, corner);
        return frame;
    }

    private static void PressByBackKey(SceneObject frame, Button corner)
    {
        var guard = corner.SceneObject.Add(new TapGuard());
        var screens = frame.GetBelow<ScreenController>()!;
        // Before the screens hear of the key: the press that closes the last of them must not lead home too.
        frame.Add(new AndroidNativeBackButtonEventProvider { HookOrder = -1 })._backButtonClicked.Add(() =>
        {
            if (screens.IsClear && guard.AllowsBackKey)
                corner.Click();
        });
    }
}
