namespace Playhouse.Games.Planes;

/// <summary>What the pilot refuses hops off him, and flies out of the picture by itself.</summary>
public sealed class RejectedItem : Component
{
    /// <summary>Its wings, which are seen only while it flies.</summary>
    internal SceneObject? _wings;
    internal readonly SceneEvent _bounced = new();

    private const float HopHeight = 2;
    private const float HopSeconds = 0.7f;
    private const float RestSeconds = 0.35f;
    private const float AwaySeconds = 1.3f;

    // Ahead of the plane, and up.
    private static readonly Vector3 _hop = (1.8f, 1.5f, 0);
    private static readonly Vector3 _away = (14, 5, 0);

    protected override void OnDisable() => _wings?.Active = false;

    /// <summary>Lets it fly away. The tween ends when it is out of sight.</summary>
    public Tween Fly()
    {
        // It goes with the picture, since the plane is soon far away.
        Transform.SetParent(PlaneCamera.instance?.Transform);
        Vector3 ahead = (PlaneData.instance?.currentPlaneBehaviour?.GetPlaneDirection() ?? 1, 1, 1);
        var hop = Transform.LocalPosition + Vector3.Scale(_hop, ahead);
        return new Sequence()
            .Call(_bounced.Raise)
            .Append(Transform.JumpLocalTo(hop, HopHeight, count: 1, HopSeconds))
            .Join(Transform.TurnBy(-360 * ahead.X - Calc.AngleBetween(0, Transform.Angle), HopSeconds))
            .Call(() => _wings?.Active = true)
            .Interval(RestSeconds)
            .Append(Transform.MoveLocalTo(hop + Vector3.Scale(_away, ahead), AwaySeconds).Ease(Ease.InQuad));
    }
}
