namespace Playhouse.Games.Shapes;

/// <summary>The form of the <see cref="MainGameMenuPopup"/>: which level, and what to do with it.</summary>
internal static class LevelMenu
{
    private const float MainX = 110;

    public static SceneObject Make()
    {
        var menu = new MainGameMenuPopup();
        var form = GamePanel.MakeForm(MainGameMenuPopup.TypeName, menu);
        var panel = form.AddGamePanel((1000, 620));
        menu._canvas = form.Get<Canvas>();
        menu._starsView = panel.AddStars();

        var level = panel.Add("Level", LayoutRect.At(Alignment.Center, (0, 10), (620, 200)));
        menu.mPrevLevelButton = AddArrow(level, "Previous", Alignment.Left, menu.OnPrevLevelButton);
        menu.mNextLevelButton = AddArrow(level, "Next", Alignment.Right, menu.OnNextLevelButton);
        menu.mLevelText = level.Add("Number", LayoutRect.At(Alignment.Center, default, (260, 200)))
            .Add(new Label { LargestSize = 190, Color = Panels.Ink });

        panel.AddChoice("Home", "button-home", -150, menu.OnHomeButton);
        menu.mReplayButton = panel.AddMainChoice("Replay", "button-replay", MainX, menu.OnPlayButton);
        menu.mPlayButton = panel.AddMainChoice("Play", "button-play", MainX, menu.OnPlayButton);
        menu.mPlayNextButton = panel.AddMainChoice("Play next", "button-play", MainX, menu.OnPlayNextButton);
        menu.mCloseButton = panel.AddCloseButton().Taps(menu.Hide);
        return form;
    }

    private static Button AddArrow(SceneObject level, string name, Alignment side, Action tapped)
    {
        var button = level.AddRoundButton(name, "button-arrow", LayoutRect.At(side, default, (150, 150))).Taps(tapped);
        if (side == Alignment.Left)
            button.SceneObject.Find("icon")!.Transform.Scale = (-1, 1, 1);
        return button;
    }
}
