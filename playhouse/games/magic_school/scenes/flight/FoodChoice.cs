namespace Playhouse.Games.MagicSchool;

/// <summary>The board on which the child picks the food that it wants to catch.</summary>
internal static class FoodChoice
{
    public static readonly (FoodName Name, string Drawing)[] Foods =
    [
        (FoodName.Pizza, "food-pizza"),
        (FoodName.Donut, "food-donut"),
        (FoodName.IceCream, "food-ice-cream"),
        (FoodName.Broccoli, "food-broccoli"),
        (FoodName.Cake, "food-cake"),
        (FoodName.Hamburger, "food-hamburger"),
        (FoodName.Pepper, "food-pepper"),
        (FoodName.CupCake, "food-cup-cake"),
    ];

    public static SceneObject Make()
    {
        var board = new ChoiceBoard(new FoodScreen());
        foreach (var (name, drawing) in Foods)
        {
            var picker = new SelectFoodButton();
            picker.food = new Food(name, board.Add(drawing, picker, picker.SelectFood));
        }
        return board.Screen;
    }
}
