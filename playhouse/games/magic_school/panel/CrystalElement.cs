/*
 * Ties PotionColor to GameType.Crystals, so that the game, not the colour, sets a crystal apart
 * from a potion.
 */
namespace Playhouse.Games.MagicSchool;

public sealed class CrystalElement : TypedElement<PotionColor>
{
    public CrystalElement() => _gameType = GameType.Crystals;
}
