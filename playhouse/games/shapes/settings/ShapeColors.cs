namespace Playhouse.Games.Shapes;

/// <summary>What the ids of colors look like.</summary>
public sealed class ShapeColors : AssetSortedList<string, ShapeColor>
{
    /// <summary>The color of an id; white for an unknown one.</summary>
    public Color GetColor(string colorId) => this[colorId]?.Color ?? Color.White;
}
