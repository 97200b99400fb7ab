/*
 * Ties the wands of MagicWandType to GameType.MagicWand.
 */
namespace Playhouse.Games.MagicSchool;

public sealed class MagicWandElement : TypedElement<MagicWandType>
{
    public MagicWandElement() => _gameType = GameType.MagicWand;
}
