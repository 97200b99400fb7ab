/*
 * Holds tag and layer names as compile-time constants, usable in case labels.
 */
namespace Playhouse.Games.MagicSchool;

public static class ConstantsMagicSchool
{
    public const string tagPlayer = "Player";
    public const string tagGround = "Ground";
    public const string layerGround = "Ground";
}
