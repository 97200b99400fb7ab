namespace Playhouse.Games.Boats;

/// <summary>The ship's deck, divided into columns of blocks.</summary>
public sealed class CargoDeck : Component
{
    internal Hook _hook = null!;

    /// <summary>The middle of the leftmost column, from that of the ship.</summary>
    internal float _firstColumn;

    private const int Columns = 3;
    private const int Rows = 3;

    /// <summary>The distance from one column to the next.</summary>
    private const float Distance = BlockStack.Side + 0.02f;

    public bool IsFull => !FindColumn(Transform.Position.X, out _);

    /// <summary>Finds the column with room on top that is nearest to x.</summary>
    /// <returns>False when the deck is full.</returns>
    public bool FindColumn(float x, out float column)
    {
        column = float.PositiveInfinity;
        for (var i = 0; i < Columns; i++)
        {
            var place = Transform.Position.X + _firstColumn + i * Distance;
            if (MathF.Abs(place - x) < MathF.Abs(column - x) && _hook.blocksContainer.CountOnShip(place) < Rows)
                column = place;
        }
        return float.IsFinite(column);
    }
}
