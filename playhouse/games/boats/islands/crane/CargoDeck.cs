namespace Playhouse.Games.Boats;

/// <summary>The room for blocks on a deck: columns beside each other.</summary>
public sealed class CargoDeck : Component
{
    internal Hook _hook = null!;

    /// <summary>Of the leftmost column, from the object.</summary>
    internal float _firstColumn;
    internal int _columns = 3;

    /// <summary>From one to the next: room for a block, and a little more.</summary>
    private const float Distance = BlockStack.Side + 0.02f;

    /// <summary>Blocks on top of each other, at most.</summary>
    private const int Rows = 3;

    public bool IsFull => !FindColumn(Transform.Position.X, out _);

    /// <summary>The nearest column with room on top.</summary>
    /// <returns>False when the deck is full.</returns>
    public bool FindColumn(float x, out float column)
    {
        column = float.PositiveInfinity;
        for (var i = 0; i < _columns; i++)
        {
            var place = Transform.Position.X + _firstColumn + i * Distance;
            if (MathF.Abs(place - x) < MathF.Abs(column - x) && _hook.blocksContainer.CountOnShip(place) < Rows)
                column = place;
        }
        return float.IsFinite(column);
    }
}
