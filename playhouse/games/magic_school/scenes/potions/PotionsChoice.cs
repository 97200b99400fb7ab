/*
 * Puts one popup button on a choice board for each entry of PotionRecipe.All, gives it that
 * recipe's color and pattern, and passes its SetUpAndStartTheGame to the board as the action for
 * the choice.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>The board on which the child picks a potion to brew.</summary>
internal static class PotionsChoice
{
    public static SceneObject Make()
    {
        var board = new ChoiceBoard(new PotionsScreen());
        foreach (var recipe in PotionRecipe.All)
        {
            var picker = new PotionsPopupButton
            {
                _potionColor = recipe.Color,
                _isMixcolor = recipe.Color == PotionColor.MixColor,
                _patternType = recipe.Pattern,
            };
            board.Add(GameType.Potions, recipe.Color, picker, picker.SetUpAndStartTheGame);
        }
        return board.Screen;
    }
}
