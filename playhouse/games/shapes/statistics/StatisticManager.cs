namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class StatisticManager
{
    /// <summary>Since the game was entered.</summary>
    public bool IsShowedRate { get; set; }

    /// <inheritdoc cref="IsShowedRate"/>
    public bool IsMiniGameWasRun { get; set; }

    public bool Load() => false;

    public bool Save() => false;

    public int GetValue(StatisticKey key) => 0;

    public bool SetValue(StatisticKey key, int value) => true;

    public void IncValue(StatisticKey key) { }
}
