namespace Playhouse.Games.Shapes;

/// <summary>The form of the <see cref="MainGameMenuPopup"/>: which level, and what to do with it.</summary>
internal static class LevelMenu
{
    private const float MainX = 110;

    public static SceneObject Make()
    {
        var menu = new MainGameMenuPopup();
        var panel = GamePanel.Make(menu, (1180, 600));
        menu._canvas = menu.Get<Canvas>();
        menu._starsView = panel.AddStars();

        var level = panel.Add("Level", LayoutRect.At(Alignment.Center, (0, 5), (700, 200)));
        menu.mPrevLevelButton = AddArrow(level, "Previous", Alignment.Left, menu.OnPrevLevelButton);
        menu.mNextLevelButton = AddArrow(level, "Next", Alignment.Right, menu.OnNextLevelButton);
        menu.mLevelText = level.Add("Block", LayoutRect.At(Alignment.Center, default, (230, 230)), new FigureFrame { Figure = Content.Figure("number-block") })
            .Add("Number", LayoutRect.At(Alignment.Center, (0, 5), (150, 140)))
            .Add(new Label { LargestSize = 130, Outline = 6, OutlineColor = Color.Parse("#7d5fc0") });

        panel.AddChoice("Home", "button-home", -150, menu.OnHomeButton);
        menu.mReplayButton = panel.AddMainChoice("Replay", "button-replay", MainX, menu.OnPlayButton);
        menu.mPlayButton = panel.AddMainChoice("Play", "button-play", MainX, menu.OnPlayButton);
        menu.mPlayNextButton = panel.AddMainChoice("Play next", "button-play", MainX, menu.OnPlayNextButton);
        menu.mCloseButton = panel.AddCloseButton().Calls(menu.Hide);
        return menu.SceneObject;
    }

    private static Button AddArrow(SceneObject level, string name, Alignment side, Action tapped)
    {
        var button = level.AddRoundButton(name, "button-arrow", LayoutRect.At(side, default, (150, 150))).Calls(tapped);
        if (side == Alignment.Left)
            button.SceneObject.Find("icon")!.Transform.Scale = (-1, 1, 1);
        return button;
    }
}
