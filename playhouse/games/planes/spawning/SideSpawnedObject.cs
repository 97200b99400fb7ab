namespace Playhouse.Games.Planes;

/// <summary>Somebody who flies across the picture.</summary>
public sealed class SideSpawnedObject : DriftingObject
{
    internal readonly SceneEvent _onAway = new();

    /// <summary>Called when the camera has left it behind.</summary>
    public Action<SideSpawnedObject>? OnAway { get; set; }

    /// <summary>The distance in the plane of the picture, however deep it is.</summary>
    protected override float DistanceFrom(Vector3 camera) => ((Vector2)(camera - Transform.Position)).Length;

    protected override void TellAway()
    {
        OnAway?.Invoke(this);
        _onAway.Raise();
    }
}
