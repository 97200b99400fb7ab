namespace Playhouse.Games.MagicSchool;

internal static class PotionsChoice
{
    public static SceneObject Make()
    {
        var board = new ChoiceBoard(new PotionsScreen());
        foreach (var color in (string[])["orange", "blue", "yellow", "mix-color", "green", "pink", "purple", "red"])
            board.Add($"potions-{color}", new EmptyScriptWithInvoke(), () => { });
        return board.Screen;
    }
}
