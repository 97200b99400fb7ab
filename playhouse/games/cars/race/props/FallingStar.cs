using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>A star that falls from the sky once, when the car comes by.</summary>
public sealed class FallingStar : Component, ITriggerEnter
{
    internal SceneObject _tail = null!;
    internal SceneObject _star = null!;
    internal TrailRenderer _trail = null!;
    internal ParticleEmitter _explosionParticles = null!;

    /// <summary>The star's angle in degrees on its way to the right.</summary>
    internal float _starRotation;
    internal float _fallDuration;

    /// <summary>Where its way ends, in the parent's own units.</summary>
    internal float _xEndPosition;

    /// <inheritdoc cref="_xEndPosition"/>
    internal float _yEndPosition;

    /// <summary>From where it begins to fall to the picture's right edge, in units, at the least.</summary>
    internal float _room;

    private float _tailWidth;

    private float ScaleSeconds => _fallDuration / 3;

    protected override void OnStart()
    {
        _star.Transform.Scale = Vector3.Zero;
        _trail.Emits = false;
        (_tailWidth, _trail.Width) = (_trail.Width, 0);
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.Get<CarWheel>() is not { } car)
            return;
        Get<Collider>()!.Enabled = false;
        var isToRight = car.Transform.Position.X <= Transform.Position.X;
        if (!isToRight)
            _tail.Transform.LocalPosition = new Vector3(-_tail.Transform.LocalPosition.X, _tail.Transform.LocalPosition.Y);
        _star.Transform.Angle = _starRotation + (isToRight ? 0 : 180);
        MakeRoom();
        Fall(isToRight ? _xEndPosition : -_xEndPosition);
    }

    /// <summary>What it hangs on no longer lifts it, and moves away from the picture's edge.</summary>
    private void MakeRoom()
    {
        if (SceneObject.GetAbove<CameraHeightFollower>() is not { } hanging || Camera.Main is not { } camera)
            return;
        hanging.onlySinks = true;
        var (eye, place) = (camera.Transform.Position, Transform.Position);
        var farthest = eye.X + camera.HalfSizeAt(place.Z - eye.Z).X - _room;
        hanging.Transform.Position -= new Vector3(MathF.Max(0, place.X - farthest), 0);
    }

    private void Fall(float x)
    {
        _trail.Emits = true;
        _star.Transform.ScaleTo(1, ScaleSeconds);
        Tweens.To(_trail, static trail => trail.Width, static (trail, width) => trail.Width = width, _tailWidth, ScaleSeconds);
        Get<Sound>()?.PlaySound();
        Transform.MoveLocalTo((x, _yEndPosition), _fallDuration).Ease(Ease.Linear).OnDone(() =>
        {
            _trail.Emits = false;
            _star.Transform.ScaleTo(0, ScaleSeconds);
            _explosionParticles.Play();
        });
    }
}
