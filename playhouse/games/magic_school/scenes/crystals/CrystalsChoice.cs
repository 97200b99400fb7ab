namespace Playhouse.Games.MagicSchool;

internal static class CrystalsChoice
{
    public static SceneObject Make()
    {
        var board = new ChoiceBoard(new RoundPotionsScreen());
        return board.Screen;
    }
}
