namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class RatingManager(StatisticManager statisticManager, Config? config)
{
    public bool WasRatingRequested { get; set; }

    public override string ToString() => $"{statisticManager} {config}";
}
