namespace Playhouse.Games.ColoringByTask;

/// <summary>All ways to play, and the one that the child has chosen.</summary>
internal sealed class ColoringStrategyCollection(params IReadOnlyList<ColoringStrategyData> patterns) : Asset
{
    internal PrefsKeySelector _strategyIdKey = PrefsKeyData.Strategy;

    public IReadOnlyList<ColoringStrategyData> GameStrategyPatterns { get; } = patterns;

    public int SelectedIdStrategy => _strategyIdKey.ReadIndex(GameStrategyPatterns.Count);

    public ColoringStrategyData SelectedStrategy => GameStrategyPatterns[SelectedIdStrategy];
}
