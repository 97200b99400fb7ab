namespace Playhouse.Games.Boats;

/// <summary>Keeps the boat at its berth while an island is open: a finger draws it aside as on elastic, and it drifts back.</summary>
public sealed class BoatMooring : AtSea
{
    /// <summary>Units to either side that no finger draws it beyond.</summary>
    private const float Slack = 1.5f;

    /// <summary>Units from its berth at which it is left alone.</summary>
    private const float Home = 0.2f;

    // Of the spring that brings it back, a second.
    private const float Pull = 3;
    private const float Damping = 3;

    protected override void OnStep()
    {
        if (Island.Berth is not { } berth || Boat is not { isTouchable: true, isDraging: false, joint.Enabled: false })
            return;
        var way = berth.X - Boat.rigid.Position.X;
        if (MathF.Abs(way) < Home)
            return;
        var velocity = Boat.rigid.Velocity;
        Boat.rigid.Velocity = velocity with { X = velocity.X + (way * Pull - velocity.X * Damping) * Clock.FrameTime };
    }

    /// <summary>How far the boat follows a finger that would take it there.</summary>
    internal static Vector2 HoldBack(Vector2 goal)
    {
        if (Island.Berth is not { } berth)
            return goal;
        var way = goal.X - berth.X;
        return goal with { X = berth.X + way * Slack / (MathF.Abs(way) + Slack) };
    }
}
