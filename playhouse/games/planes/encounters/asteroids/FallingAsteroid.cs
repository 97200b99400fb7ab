using Playhouse.Games.Garage;

namespace Playhouse.Games.Planes;

/// <summary>Falls across the picture whenever it is switched on, trembling, and then switches itself off.</summary>
public sealed class FallingAsteroid : Component
{
    /// <summary>Trembles, while its object falls on a straight line.</summary>
    internal Transform _picture = null!;
    internal Sound _sound = null!;
    internal TrailRenderer? _trail;

    /// <summary>Seconds from the start of a fall to its end.</summary>
    internal float _duration;
    internal Vector3 _positionShakePower = (1, 1, 0);

    /// <summary>How far it trembles to either side, in degrees.</summary>
    internal float _rotationShakePower = 10;

    // Where a fall starts and ends, from the middle of the picture.
    internal Vector3 _startOffset;
    internal Vector3 _endOffset;

    private Vector3 _startPosition;
    private Vector3 _endPosition;

    public static Transform CameraTransform => Camera.Main!.Transform;

    private static Vector3 Middle => CameraTransform.Position.WithZ(0);

    protected override void OnEnable()
    {
        _startPosition = Middle + _startOffset;
        Transform.Position = _startPosition;
        var way = (Vector2)(_endOffset - _startOffset);
        Transform.Rotation = PlaneBehaviour.RotationOf(way);
        // Its face is never upside down.
        _picture.Scale = (1, way.X < 0 ? -1 : 1, 1);
        _trail?.Clear();
        _sound.PlaySoundClip(0);
        GenerateTween();
    }

    protected override void OnDisable() => KillTweens();

    public void SetOffsets(Vector3 startOffset, Vector3 endOffset) => (_startOffset, _endOffset) = (startOffset, endOffset);

    public void GenerateTween()
    {
        _endPosition = Middle + _endOffset;
        _picture.Shake(_positionShakePower, _duration);
        _picture.ShakeTurn(_rotationShakePower, _duration);
        Transform.MoveTo(_endPosition, _duration).Ease(Ease.Linear).OnDone(Reset);
    }

    public void Reset()
    {
        KillTweens();
        Transform.Position = _startPosition;
        _trail?.Clear();
        SceneObject.Active = false;
    }

    private void KillTweens()
    {
        Tweens.Kill(Transform);
        Tweens.Kill(_picture);
        _picture.LocalPosition = Vector3.Zero;
        _picture.LocalRotation = Quaternion.Identity;
    }
}
