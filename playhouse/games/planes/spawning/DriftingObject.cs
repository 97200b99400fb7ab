/*
 * Moves an object through the sky and reports once per flight that it is far enough from the
 * camera. Init has to supply the camera and the distance, and Spawn starts each flight. Subclasses
 * choose how the distance is measured and who is told.
 */
namespace Playhouse.Games.Planes;

/// <summary>Drifts by until the camera has left it behind.</summary>
public abstract class DriftingObject : Component
{
    private SceneObject? _cameraObject;
    private bool _isAway = true;
    private float _awayDistance;

    /// <summary>In units a second.</summary>
    private float _speed = 5;
    private Vector3 _direction;
    private bool _isMoveAllowed;

    protected override void OnFrame()
    {
        // The direction is turned by the object's own rotation, so a rotated object drifts another
        // way.
        if (_isMoveAllowed)
            Transform.Position += Transform.Rotation * _direction * (_speed * Clock.FrameTime);
    }

    protected override void OnLateFrame()
    {
        if (_isAway || _cameraObject.Alive() is not { } camera || DistanceFrom(camera.Transform.Position) < _awayDistance)
            return;
        // Set before TellAway, so that a Spawn from within that call would not be undone.
        _isAway = true;
        _isMoveAllowed = false;
        TellAway();
    }

    /// <param name="awayDistance">From the camera, at which it is gone.</param>
    public void Init(SceneObject camera, float awayDistance)
    {
        _isAway = false;
        _awayDistance = awayDistance;
        _cameraObject = camera;
    }

    public void Spawn(Vector3 position, Vector3 direction, float speed)
    {
        _isAway = false;
        _speed = speed;
        Transform.Position = position;
        _direction = direction;
        AllowMove(true);
    }

    public void AllowMove(bool allow) => _isMoveAllowed = allow;

    protected abstract float DistanceFrom(Vector3 camera);

    protected abstract void TellAway();
}
