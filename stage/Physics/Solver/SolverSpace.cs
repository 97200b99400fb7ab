namespace Stage;

/// <summary>
/// Leads from the world into the space of a body, as the solver counts it. The ready movements of a figure, such as breathing,
/// make no difference: what is solid doesn't sway.
/// </summary>
/// <param name="carrier">The object that has the body, or scenery's own.</param>
/// <param name="pose">Where that stands.</param>
internal readonly struct SolverSpace(Transform carrier, Pose2D pose)
{
    public SolverSpace(Body body) : this(body.Transform, body.SeenPose) { }

    public Vector2 ToLocal(Vector2 point) => pose.ToLocal(carrier.WithoutAnimationOffset(point));

    /// <summary>How a collider lies in it: its origin, and the ends of its axes.</summary>
    public (Vector2 Origin, Vector2 Right, Vector2 Up) PlaceOf(Collider collider)
    {
        ref readonly var world = ref collider.Transform.World;
        return (ToLocal(world.Origin), ToLocal(world.Point(1, 0)), ToLocal(world.Point(0, 1)));
    }
}
