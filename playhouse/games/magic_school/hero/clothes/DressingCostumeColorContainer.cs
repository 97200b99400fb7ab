namespace Playhouse.Games.MagicSchool;

/// <summary>The colors in which a costume shows the raccoon's own eyes and limbs.</summary>
public sealed class DressingCostumeColorContainer(Color color)
{
    internal Color eyeColor = color;
    internal Color armColor = color;
    internal Color legColor = color;
    internal Color footColor = color;
    internal Color bodyBottomColor = color;
}
