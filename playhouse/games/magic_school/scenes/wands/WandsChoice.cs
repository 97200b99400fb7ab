namespace Playhouse.Games.MagicSchool;

/// <summary>The board on which the child picks the wand that it wants to draw.</summary>
internal static class WandsChoice
{
    public static SceneObject Make()
    {
        var board = new ChoiceBoard(new MagicWandsScreen());
        foreach (var wand in WandStyle.All)
        {
            var button = new WandButton { magicWandType = wand.Type, lineColors = wand.ColorSets };
            board.Add(GameType.MagicWand, wand.Type, button, button.StartDrawing);
        }
        return board.Screen;
    }
}
