/*
 * Measures the distance to the camera after each frame, without depth, and reports once when it
 * reaches the limit. Init gives the camera and the limit and has to come first, as nothing is
 * measured without a camera. Spawn arms the report again for the next round.
 */
namespace Playhouse.Games.Planes;

/// <summary>A constellation that tells when the camera has left it behind.</summary>
public sealed class ConstellationSpawnedObject : Component
{
    internal readonly SceneEvent _onAway = new();

    private SceneObject? _cameraObject;
    private float _awayDistance;
    private bool _isAway = true;

    /// <summary>Called when the camera has left it behind.</summary>
    public Action<ConstellationSpawnedObject>? OnAway { get; set; }

    protected override void OnLateFrame()
    {
        if (_isAway || _cameraObject.Alive() is not { } camera)
            return;
        if (((Vector2)(camera.Transform.Position - Transform.Position)).Length < _awayDistance)
            return;
        // Set before the calls, so that a listener which spawns it again at once is not overruled.
        _isAway = true;
        OnAway?.Invoke(this);
        _onAway.Raise();
    }

    public void Init(SceneObject camera, float awayDistance)
    {
        _cameraObject = camera;
        _awayDistance = awayDistance;
        _isAway = false;
    }

    public void Spawn(Vector3 position)
    {
        Transform.Position = position;
        _isAway = false;
    }
}
