/*
 * Ties PotionColor to GameType.Potions, for which SelectedElementMaker shows a bottle with a fill
 * instead of a plain picture.
 */
namespace Playhouse.Games.MagicSchool;

public sealed class PotionsElement : TypedElement<PotionColor>
{
    public PotionsElement() => _gameType = GameType.Potions;
}
