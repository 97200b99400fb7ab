/*
 * Builds the popup in which a level is chosen, and fills the popup's fields with the controls made
 * here. GamePanel.Make has to come first, as it answers the panel on which stars, level row and
 * choices are laid. Taps go straight to the popup's own methods, while the hint is handed LeadsOn
 * as its rule.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>The form of the <see cref="MainGameMenuPopup"/>: which level, and what to do with it.</summary>
internal static class LevelMenu
{
    public static SceneObject Make()
    {
        var menu = new MainGameMenuPopup();
        var panel = GamePanel.Make(menu);
        // The canvas is fetched only now, because Make is what puts the popup on a scene object.
        menu._canvas = menu.Get<Canvas>();
        menu._starsView = panel.AddStars();

        var level = panel.Add("Level", LayoutRect.At(Alignment.Center, (0, 116), (700, 200)));
        menu.mPrevLevelButton = AddArrow(level, "Previous", Alignment.Left, menu.OnPrevLevelButton);
        menu.mNextLevelButton = AddArrow(level, "Next", Alignment.Right, menu.OnNextLevelButton);
        var block = new FigureFrame { Figure = Content.Figure("number-block") };
        menu.mLevelText = level.Add("Block", LayoutRect.At(Alignment.Center, default, (230, 230)), block)
            .AddNumber("Number", at: (0, 5), size: (150, 140));

        var choices = panel.AddChoices("Choices");
        var home = choices.AddChoice("Home", "button-home", menu.OnHomeButton);
        menu._continueButton = choices.AddMainChoice("Continue", "button-play", menu.Hide);
        menu.mPlayButton = choices.AddMainChoice("Play", "button-play", menu.OnPlayButton);
        menu.mPlayNextButton = choices.AddMainChoice("Play next", "button-play", menu.OnPlayNextButton);
        menu.mReplayButton = choices.AddChoice("Replay", "button-replay", menu.OnPlayButton);
        Button[] ways = [menu._continueButton, menu.mPlayButton, menu.mPlayNextButton, menu.mReplayButton, home];
        menu._hint = choices.Add(new PressHint { _places = Array.ConvertAll(ways, static button => button.Transform), _prefers = LeadsOn });
        menu.mCloseButton = panel.AddClose(menu.Hide);
        return menu.SceneObject;

        // In a pause, nobody is led to begin anew, and behind the last level to the other games.
        bool LeadsOn(Transform way)
        {
            // Worked out anew at each call, as level and state change. With a MaxLevelId of 20, a
            // completed level 20 favours home and rules out Replay; a completed level 7 allows
            // Replay if it is active, but not home; an unfinished level allows neither.
            var isLast = menu.IsLevelComplete && menu.LevelId == menu.MaxLevelId;
            return way == home.Transform ? isLast
                : way.SceneObject.Active && (way != menu.mReplayButton.Transform || (menu.IsLevelComplete && !isLast));
        }
    }

    private static Button AddArrow(SceneObject level, string name, Alignment side, Action tapped)
    {
        var button = level.AddRoundButton(name, "button-arrow", LayoutRect.At(side, default, (150, 150))).Calls(tapped);
        // One drawing serves both arrows. Only the icon is mirrored, so the button keeps its own
        // scale.
        if (side == Alignment.Left)
            button.SceneObject.Find("icon")!.Transform.Scale = (-1, 1, 1);
        return button;
    }
}
