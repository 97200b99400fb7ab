namespace Playhouse.Games.MagicSchool;

internal static class WandsChoice
{
    public static SceneObject Make()
    {
        var board = new ChoiceBoard(new MagicWandsScreen());
        return board.Screen;
    }
}
