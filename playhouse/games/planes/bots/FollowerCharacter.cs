using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Somebody who overtakes the plane, keeps before its nose for a while, and is gone on a short curve.</summary>
public sealed class FollowerCharacter : Component
{
    /// <summary>Feels the plane that calls it.</summary>
    internal Collider _collider = null!;
    internal Animator? _animator;

    /// <summary>Goes along the curve.</summary>
    internal SceneObject _followerObjectParent = null!;

    /// <summary>The figure that is seen.</summary>
    internal SceneObject _followerObject = null!;
    internal SoundSource _audioSource = null!;

    /// <summary>Whether it is seen before it is called, and sets out from there. Otherwise it appears beside the plane.</summary>
    internal bool _waitsInView;

    /// <summary>How far above the plane it appears, and how much it rises at the end, in units.</summary>
    internal float _offsetY = 2;

    /// <summary>How far it gets ahead of the plane after it has overtaken it, in units.</summary>
    internal float _followingDistance = 11;

    /// <summary>Seconds from its start until it is gone.</summary>
    internal float _followingTime = 6;
    internal PathKind _pathType = PathKind.Smooth;

    /// <summary>How far ahead of the plane the curve begins, in units.</summary>
    private const float Ahead = 4.5f;

    /// <summary>Seconds in which it gets there.</summary>
    private const float Overtaking = 0.8f;
    private const float FadeSeconds = 2;

    /// <summary>A volume below this switches the sound off.</summary>
    private const float Silence = 0.1f;

    private Vector3 _startScale;
    private Vector3 _planeStart;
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

    /// <summary>Its curve counts from the plane, so that it never leaves a slow one, and a fast one never leaves it behind.</summary>
    protected override void OnLateFrame()
    {
        if (_follow != null && PlaneData.instance?.currentPlaneBehaviour is { } plane)
            _followerObject.Transform.LocalPosition = (plane.Transform.Position - _planeStart).WithZ(0);
    }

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
        var second = first + new Vector3(_followingDistance * side, 0);
        _follow?.Kill();
        _planeStart = plane.Transform.Position;
        var way = _followerObjectParent.Transform;
        _follow = new Sequence()
            .Append(way.MoveTo(first, Overtaking).Ease(Ease.OutQuad))
            .Append(way.MoveAlong([second, second + new Vector3(_offsetY * side, _offsetY)], _followingTime - Overtaking, _pathType)
                .Ease(Ease.InCubic))
            .OnDone(DisableObject);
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
        _follow = null;
        Show(false);
        _followerObject.Transform.LocalPosition = Vector3.Zero;
        _followerObject.Transform.Scale = _startScale;
        FadeVolume(0);
        _animator?.Reset();
    }

    private void Show(bool isSeen) => _followerObject.Active = _followerObjectParent.Active = isSeen;
}
