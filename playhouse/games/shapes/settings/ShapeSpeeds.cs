namespace Playhouse.Games.Shapes;

/// <summary>How fast the ids of speeds are.</summary>
public sealed class ShapeSpeeds : AssetSortedList<int, ShapeSpeed>
{
    private const float Step = 0.01f;

    /// <summary>The speed of an id; 0 for an unknown one.</summary>
    public float GetValue(int speedId) => this[speedId]?.Value ?? 0;

    /// <summary>Numbers the speeds from 1 on, each a hundredth of a unit faster than the one before.</summary>
    public void Generate()
    {
        for (var i = 0; i < Count; i++)
            (_items[i].Id, _items[i].Value) = (i + 1, (i + 1) * Step);
    }
}
