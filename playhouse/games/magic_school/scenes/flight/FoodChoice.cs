namespace Playhouse.Games.MagicSchool;

/// <summary>The board on which the child picks the food that it wants to catch.</summary>
internal static class FoodChoice
{
    public static SceneObject Make()
    {
        var board = new ChoiceBoard(new FoodScreen());
        foreach (var food in PanelElements.Foods)
        {
            var picker = new SelectFoodButton();
            picker.food = new Food(food, board.Add(GameType.Food, food, picker, picker.SelectFood));
        }
        return board.Screen;
    }
}
