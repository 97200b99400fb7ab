namespace Playhouse.Games.Dressing;

/// <summary>The colors in which a costume shows a hero's own eyes and limbs.</summary>
public sealed class CostumeColorContainer(Color color)
{
    internal Color eyeColor = color;
    internal Color armColor = color;
    internal Color legColor = color;
    internal Color footTopColor = color;
    internal Color footBottomColor = color;
    internal Color bodyBottomColor = color;
}
