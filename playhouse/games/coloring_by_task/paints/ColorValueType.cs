using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>A color of a picture, and the numbers by which its zones find it.</summary>
internal class ColorValueType(Color color, IdentifiersData identifiers)
{
    public Color Color { get; set; } = color;

    public IdentifiersData IdentifiersData { get; } = identifiers;
}
