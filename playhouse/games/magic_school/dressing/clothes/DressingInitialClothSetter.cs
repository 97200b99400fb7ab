using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>
/// Chooses where the rings begin, once for all that share it: in the first dressing room of a visit with the first set of clothes, later
/// by chance.
/// </summary>
public sealed class DressingInitialClothSetter : Component
{
    private const int DefaultIndex = 0;

    internal IRandomizer _randomizer = null!;

    /// <summary>Places from the first set.</summary>
    internal int[] _startIndices = [];

    private int? _cachedIndex;

    public int GetCachedIndex() => _cachedIndex ??= Choose();

    private int Choose()
    {
        var events = DressingEvents.instance!;
        _randomizer.SetMax(_startIndices.Length);
        if (events.HasShownInitialCloth)
            return _startIndices[_randomizer.GetIndex()];
        events.HasShownInitialCloth = true;
        return DefaultIndex;
    }
}
