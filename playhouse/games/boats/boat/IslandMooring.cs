namespace Playhouse.Games.Boats;

/// <summary>Keeps the boat at its berth while an island is open: a finger draws it aside as on elastic, and it drifts back.</summary>
public sealed class IslandMooring : SeaOnlyComponent
{
    /// <summary>Units to either side that no finger draws it beyond.</summary>
    private const float Slack = 1.5f;

    /// <summary>Units from its berth within which it is left alone.</summary>
    private const float Tolerance = 0.2f;

    // The spring that brings it back: speed gained in a second for each unit of the way, and the share of its speed that is lost.
    private const float Stiffness = 3;
    private const float Damping = 3;

    protected override void OnStep()
    {
        if (Island.Berth is not { } berth || Boat is not { isTouchable: true, isDraging: false, joint.Enabled: false })
            return;
        var way = berth.X - Boat.rigid.Position.X;
        if (MathF.Abs(way) < Tolerance)
            return;
        var velocity = Boat.rigid.Velocity;
        Boat.rigid.Velocity = velocity with { X = velocity.X + (way * Stiffness - velocity.X * Damping) * Clock.FrameTime };
    }

    /// <summary>How far it follows a finger: less and less the farther it is drawn from an island's berth.</summary>
    /// <param name="goal">Where the finger would take it.</param>
    internal static Vector2 HoldBack(Vector2 goal)
    {
        if (Island.Berth is not { } berth)
            return goal;
        var way = goal.X - berth.X;
        return goal with { X = berth.X + way * Slack / (MathF.Abs(way) + Slack) };
    }
}
