namespace Playhouse.Games.Shapes;

/// <summary>How large the ids of sizes are.</summary>
public sealed class ShapeSizes : AssetSortedList<string, ShapeSize>
{
    /// <summary>The scale of an id; 1 for an unknown one.</summary>
    public float GetScale(string sizeId) => this[sizeId]?.Scale ?? 1;
}
