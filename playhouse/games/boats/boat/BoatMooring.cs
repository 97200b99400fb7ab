namespace Playhouse.Games.Boats;

/// <summary>Keeps the boat at its berth while an island is open: a finger draws it aside as on elastic, and it drifts back.</summary>
public sealed class BoatMooring : AtSea
{
    /// <summary>Units to either side that no finger draws it beyond.</summary>
    private const float Slack = 1.5f;

    /// <summary>Units from its berth within which it isn't drawn back.</summary>
    private const float Tolerance = 0.2f;

    // Its acceleration towards the berth: for each unit of distance, and against each unit a second of speed.
    private const float Pull = 3;
    private const float Damping = 3;

    protected override void OnStep()
    {
        if (Island.Berth is not { } berth || Boat is not { isTouchable: true, isDraging: false, joint.Enabled: false })
            return;
        var way = berth.X - Boat.rigid.Position.X;
        if (MathF.Abs(way) < Tolerance)
            return;
        var velocity = Boat.rigid.Velocity;
        Boat.rigid.Velocity = velocity with { X = velocity.X + (way * Pull - velocity.X * Damping) * Clock.FrameTime };
    }

    /// <summary>Where the boat goes when a finger would take it to the goal: at sea there, at an island only a little towards it.</summary>
    internal static Vector2 HoldBack(Vector2 goal)
    {
        if (Island.Berth is not { } berth)
            return goal;
        var way = goal.X - berth.X;
        return goal with { X = berth.X + way * Slack / (MathF.Abs(way) + Slack) };
    }
}
