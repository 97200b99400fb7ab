using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Somebody who overtakes the plane on a short curve, and is gone again.</summary>
public sealed class FollowerCharacter : Component
{
    /// <summary>Feels the plane that calls it.</summary>
    internal Collider _collider = null!;
    internal Animator? _animator;

    /// <summary>Goes along the curve.</summary>
    internal SceneObject _followerObjectParent = null!;

    /// <summary>What is seen of it.</summary>
    internal SceneObject _followerObject = null!;
    internal SoundSource _audioSource = null!;

    /// <summary>It is seen before, and sets out from there. Otherwise it appears beside the plane.</summary>
    internal bool _waitsInView;

    /// <summary>Above the plane where it appears, and higher by as much at the end.</summary>
    internal float _offsetY = 2;

    /// <summary>What it gains on the plane, besides the first stretch.</summary>
    internal float _followingDistance = 11;
    internal float _followingTime = 5;
    internal PathKind _pathType = PathKind.Smooth;

    /// <summary>From the plane to where the curve begins.</summary>
    private const float Ahead = 5;
    private const float FadeSeconds = 2;
    private const float Silence = 0.1f;

    private Vector3 _startScale;
    private Tween? _follow;
    private Tween? _volume;

    protected override void OnWake() => _startScale = _followerObject.Transform.Scale;

    protected override void OnEnable()
    {
        _collider.Enabled = true;
        _followerObjectParent.Transform.LocalPosition = Vector3.Zero;
        Show(_waitsInView);
    }

    protected override void OnDisable() => DisableObject();

    /// <summary>The curve grows by the way of the plane meanwhile, so that it is never left behind.</summary>
    public void Follow()
    {
        if (PlaneData.instance?.currentPlaneBehaviour is not { } plane)
            return;
        _collider.Enabled = false;
        var side = plane.Direction.X < 0 ? -1 : 1;
        var place = plane.Transform.Position.WithZ(0);
        if (!_waitsInView)
            _followerObjectParent.Transform.Position = place + new Vector3(0, _offsetY);
        Show(true);
        _followerObject.Transform.Scale = Vector3.Scale(_startScale, (side, 1, 1));
        var first = place + new Vector3(Ahead * side, 0);
        var second = first + new Vector3((_followingDistance + plane.Velocity * _followingTime) * side, 0);
        _follow?.Kill();
        _follow = _followerObjectParent.Transform
            .MoveAlong([first, second, second + new Vector3(_offsetY * side, _offsetY)], _followingTime, _pathType)
            .Ease(Ease.Linear).OnDone(DisableObject);
    }

    /// <param name="volume">0 to 1.</param>
    public void FadeVolume(float volume)
    {
        if (volume is < 0 or > 1)
            return;
        if (volume > Silence)
        {
            _audioSource.Volume = 0;
            _audioSource.Play();
        }
        _volume?.Kill();
        _volume = _audioSource.ChangeVolume(volume, FadeSeconds)?.OnDone(() =>
        {
            if (volume < Silence)
                _audioSource.Stop();
        });
    }

    private void DisableObject()
    {
        _follow?.Kill();
        Show(false);
        _followerObject.Transform.Scale = _startScale;
        FadeVolume(0);
        _animator?.Reset();
    }

    private void Show(bool isSeen) => _followerObject.Active = _followerObjectParent.Active = isSeen;
}
