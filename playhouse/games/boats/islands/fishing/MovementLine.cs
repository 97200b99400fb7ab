namespace Playhouse.Games.Boats;

/// <summary>A lane in which things swim past, from one edge of the picture to the other.</summary>
internal sealed record MovementLine(int lineIndex, Transform leftEdgePoint, Transform rightEdgePoint, LineDirection direction)
{
    /// <summary>Things that swim in it now.</summary>
    public int activeObjectsCount { get; set; }

    public Transform SpawnPoint => direction == LineDirection.Left ? rightEdgePoint : leftEdgePoint;

    public Transform DestinationPoint => direction == LineDirection.Left ? leftEdgePoint : rightEdgePoint;

    public void Initialize() => activeObjectsCount = 0;
}
