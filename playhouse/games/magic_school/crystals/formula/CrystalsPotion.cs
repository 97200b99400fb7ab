namespace Playhouse.Games.MagicSchool;

/// <summary>The picture of a potion at the end of the formula.</summary>
public sealed class CrystalsPotion : Component
{
    internal PotionColor color;
}
