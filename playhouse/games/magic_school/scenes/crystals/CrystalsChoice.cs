using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

internal static class CrystalsChoice
{
    public static SceneObject Make()
    {
        var screen = new RoundPotionsScreen();
        var board = new ChoiceBoard(screen);
        var (background, lights) = (new Image { Color = Color.Parse("#7a4f9e") }, new Image { Sprite = Content.Art("choice-lights"), Color = Color.Parse("#ffd98a") });
        board.Screen.Add("Background", LayoutRect.Fill(), background);
        board.Screen.Add("Lights", LayoutRect.At(Alignment.Center, (0, -20), (2100, 1300)), lights);
        board.Board.Transform.MoveToFront();
        screen._popup = new CrystalsPopupAnimation { _popupToAnimate = board.Board.Transform, _bg = background, _lights = lights };

        foreach (var (color, drawing) in CrystalPotions.All)
        {
            var picker = new CrystalsPopupPotionButton { _potionColor = color, _colors = CrystalsTable.Colors };
            board.Add(drawing, picker, picker.SetTargetsAndStartTheGame);
        }
        return board.Screen;
    }
}
