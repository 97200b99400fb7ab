namespace Playhouse.Games.MagicSchool;

/// <summary>The board on which the child picks a potion to make of crystals.</summary>
internal static class CrystalsChoice
{
    /// <summary>Larger than the picture, so that the ends of the rays are never seen.</summary>
    private static readonly Vector2 _lightsSize = (2100, 1300);

    public static SceneObject Make()
    {
        var screen = new RoundPotionsScreen();
        var board = new ChoiceBoard(screen);
        screen._popup = new CrystalsPopupAnimation
        {
            _popupToAnimate = board.Board.Transform,
            _bg = new Image { Color = Color.Parse("#7a4f9e") },
            _lights = new Image { Sprite = Content.Art("choice-lights"), Color = Color.Parse("#ffd98a") },
        };
        board.Screen.Add("Background", LayoutRect.Fill(), screen._popup._bg);
        board.Screen.Add("Lights", LayoutRect.At(Alignment.Center, (0, -20), _lightsSize), screen._popup._lights);
        board.Board.Transform.MoveToFront();

        foreach (var (color, _) in CrystalPotions.All)
        {
            var picker = new CrystalsPopupPotionButton { _potionColor = color, _colors = CrystalsTable.Colors };
            board.Add(GameType.Crystals, color, picker, picker.SetTargetsAndStartTheGame);
        }
        return board.Screen;
    }
}
