namespace Playhouse.Games.Shapes;

/// <summary>Seam: keeps its values in memory only.</summary>
public sealed class StatisticManager
{
    private readonly Dictionary<StatisticKey, int> _values = [];

    /// <summary>Since the game was entered.</summary>
    public bool IsShowedRate { get; set; }

    /// <inheritdoc cref="IsShowedRate"/>
    public bool IsMiniGameWasRun { get; set; }

    public bool Load() => false;

    public bool Save() => false;

    public int GetValue(StatisticKey key) => _values.GetValueOrDefault(key);

    public bool SetValue(StatisticKey key, int value)
    {
        _values[key] = value;
        return true;
    }

    public void IncValue(StatisticKey key) => SetValue(key, GetValue(key) + 1);
}
