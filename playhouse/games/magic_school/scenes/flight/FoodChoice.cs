namespace Playhouse.Games.MagicSchool;

internal static class FoodChoice
{
    public static SceneObject Make()
    {
        var board = new ChoiceBoard(new FoodScreen());
        return board.Screen;
    }
}
