/*
 * Lets a waiting star fall once for each time it is switched on. OnEnable puts star and tail back
 * to their waiting state. The plane's touch works out the end point, turns the tail and starts one
 * move, whose start and end call BeginFall and Burst. OnDisable breaks off what is still running,
 * so the object can be used again.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Planes;

/// <summary>A star that waits in the sky. The plane sets it off: it shoots down across the picture, and bursts into sparks.</summary>
public sealed class FallingStar : Component, ITriggerEnter
{
    /// <summary>The picture with the tail, which points to the right.</summary>
    internal SceneObject _tail = null!;

    /// <summary>The object that flies.</summary>
    internal SceneObject _star = null!;
    internal TrailRenderer _trail = null!;
    internal ParticleEmitter _explosionParticles = null!;

    /// <summary>Seconds of the fall.</summary>
    internal float _fallDuration = 1.4f;

    /// <summary>The scale of the star while it waits.</summary>
    private const float WaitingScale = 0.7f;

    private const int Falls = 0;
    private const int Bursts = 1;

    private Collider _collider2D = null!;
    private Sound _sound = null!;
    private SpawnedObject? _spawnedObjectScript;
    private SceneObject? _camera;
    private float _starScaleDuration;
    private float _xEndPosition;
    private float _yEndPosition;
    private float _screenHalfWidth;
    private float _screenHalfHeight;

    protected override void OnEnable()
    {
        _collider2D = Get<Collider>()!;
        _sound = Get<Sound>()!;
        _spawnedObjectScript = Get<SpawnedObject>();
        _starScaleDuration = _fallDuration / 3;
        _star.Transform.LocalPosition = Vector3.Zero;
        _star.Transform.Scale = Vector3.One * WaitingScale;
        _tail.Transform.LocalAngles = Vector3.Zero;
        _trail.Emits = false;
    }

    protected override void OnDisable()
    {
        // Ends a fall that is cut short, so it doesn't go on during the next visit. The collider,
        // switched off by the touch, is made ready again here.
        Tweens.Kill(_star.Transform);
        _trail.Clear();
        _collider2D.Enabled = true;
    }

    public void OnTriggerEnter(Collider other)
    {
        if (!other.IsPlane())
            return;
        _collider2D.Enabled = false;
        // Has to come before TurnTail and the move, which both read the end point.
        SetFinalPosition();
        TurnTail();
        _star.Transform.MoveTo((_xEndPosition, _yEndPosition, Transform.Position.Z), _fallDuration)
            .Ease(Ease.Linear).OnStart(BeginFall).OnDone(Burst);
    }

    /// <summary>At the lower edge of the picture, on the side on which the plane is.</summary>
    public void SetFinalPosition()
    {
        _camera = _spawnedObjectScript?.GetCamera() ?? Camera.Main?.SceneObject;
        if (_camera == null)
            return;
        ScreenHalfMeasures();
        _xEndPosition = _camera.Transform.Position.X + SideOfPlane() * _screenHalfWidth;
        _yEndPosition = _camera.Transform.Position.Y - _screenHalfHeight;
    }

    public void ScreenHalfMeasures()
    {
        // Measured at the star's own depth, since what a perspective camera sees widens with
        // distance.
        var view = _camera!.Get<Camera>()!.HalfSizeAt(Transform.Position.Z - _camera.Transform.Position.Z);
        (_screenHalfWidth, _screenHalfHeight) = (view.X, view.Y);
    }

    /// <summary>
    /// Without a plane, or with one at exactly the same X, the star falls to the left.
    /// </summary>
    private int SideOfPlane() =>
        PlaneData.instance?.currentPlaneBehaviour is { } plane && plane.Transform.Position.X > Transform.Position.X ? 1 : -1;

    private void TurnTail()
    {
        // The tail has to point away from the fall. For a way of (3, -4) the side is 1 and the
        // slope about -53 degrees: the picture is mirrored to point left and turned by -53, so it
        // points up and back. For (-3, -4) it stays unmirrored and turns by 53.
        var way = new Vector2(_xEndPosition, _yEndPosition) - (Vector2)Transform.Position;
        var side = way.X > 0 ? 1 : -1;
        var slope = MathF.Atan2(way.Y, MathF.Abs(way.X)) * Calc.ToDegrees;
        _tail.Transform.Scale = (-side, 1, 1);
        _tail.Transform.Angle = slope * side;
    }

    private void BeginFall()
    {
        _trail.Emits = true;
        _star.Transform.ScaleTo(1, _starScaleDuration);
        _sound.PlaySoundClip(Falls);
    }

    private void Burst()
    {
        _trail.Emits = false;
        _star.Transform.ScaleTo(0, _starScaleDuration);
        // The star has flown away from this object, so the sparks are brought to where it ended.
        _explosionParticles.Transform.Position = _star.Transform.Position;
        _explosionParticles.Play();
        _sound.PlaySoundClip(Bursts);
    }
}
