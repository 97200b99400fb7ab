namespace Playhouse.Games.Planes;

/// <summary>A cloud that drifts by.</summary>
public sealed class CloudSpawnedObject : DriftingObject
{
    public Renderer meshRenderer { get; private set; } = null!;

    /// <summary>Called when the camera has left it behind.</summary>
    public Action<CloudSpawnedObject>? OnAway { get; set; }

    protected override void OnWake() => meshRenderer = Get<Renderer>()!;

    protected override float DistanceFrom(Vector3 camera) => Vector3.Distance(camera, Transform.Position);

    protected override void TellAway() => OnAway?.Invoke(this);
}
