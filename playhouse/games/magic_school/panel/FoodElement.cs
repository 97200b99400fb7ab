/*
 * Ties the foods of FoodName to GameType.Food, by which SelectedElementMaker picks the raccoon's
 * food animations.
 */
namespace Playhouse.Games.MagicSchool;

public sealed class FoodElement : TypedElement<FoodName>
{
    public FoodElement() => _gameType = GameType.Food;
}
