namespace Playhouse.Games.Boats;

/// <summary>The room for blocks on a deck: some beside each other, and a few on top.</summary>
public sealed class CargoDeck : Component
{
    /// <summary>Of the leftmost one, from the object.</summary>
    internal float _firstPlace;
    internal int _places = 3;

    /// <summary>From one to the next: room for a block, and a little more.</summary>
    private const float Distance = BlockStack.Side + 0.02f;

    /// <summary>Blocks on top of each other, at most.</summary>
    private const int MostRows = 3;

    /// <summary>So much higher may a stack grow than the lowest one.</summary>
    private const float Steepness = 1.5f * BlockStack.Side;

    /// <summary>On an empty deck.</summary>
    private float _lowest;

    protected override void OnStart() => _lowest = HeightOf(0);

    /// <summary>The nearest place that isn't built up too high yet.</summary>
    /// <returns>False when the deck is full.</returns>
    public bool FindPlace(float x, out float place)
    {
        var lowest = float.PositiveInfinity;
        for (var i = 0; i < _places; i++)
            lowest = MathF.Min(lowest, HeightOf(i));
        place = float.PositiveInfinity;
        for (var i = 0; i < _places; i++)
            if (HeightOf(i) < lowest + Steepness && MathF.Abs(PlaceOf(i) - x) < MathF.Abs(place - x))
                place = PlaceOf(i);
        return lowest < _lowest + (MostRows - 0.5f) * BlockStack.Side;
    }

    private float PlaceOf(int i) => Transform.Position.X + _firstPlace + i * Distance;

    private float HeightOf(int i) => BlockStack.HeightAt(PlaceOf(i), except: null);
}
