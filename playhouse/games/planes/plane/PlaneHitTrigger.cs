namespace Playhouse.Games.Planes;

/// <summary>What things in the sky feel of the plane, and what pushes them. An object of its own, always where the plane is.</summary>
public sealed class PlaneHitTrigger : Component
{
    /// <summary>By default the one above it.</summary>
    internal PlaneBehaviour? planeBehaviour;

    public Body hitTriggerRigidbody2D { get; private set; } = null!;

    public Collider hitTriggerCollider { get; private set; } = null!;

    /// <summary>The plane that a collider belongs to.</summary>
    public static PlaneBehaviour? PlaneOf(Collider collider) => collider.Get<PlaneHitTrigger>()?.planeBehaviour.Alive();

    protected override void OnWake()
    {
        planeBehaviour ??= SceneObject.GetAbove<PlaneBehaviour>();
        hitTriggerRigidbody2D = Get<Body>()!;
        hitTriggerCollider = Get<Collider>()!;
    }

    protected override void OnFrame()
    {
        if (planeBehaviour is { Mode: not PlaneMode.None })
            SceneObject.SetParent(null);
    }

    /// <summary>The speed is there to push things with.</summary>
    protected override void OnStep()
    {
        if (planeBehaviour.Alive() is not { } plane)
            return;
        hitTriggerCollider.Enabled = plane.SceneObject.ActiveInTree;
        hitTriggerRigidbody2D.Position = plane.Transform.Position;
        hitTriggerRigidbody2D.Angle = plane.Transform.Angle;
        hitTriggerRigidbody2D.Velocity = plane.Direction * plane.Velocity;
    }

    protected override void OnLateFrame()
    {
        if (planeBehaviour.Alive() is { } plane)
            Transform.Scale = plane.Transform.Scale;
    }
}
