namespace Playhouse.Games.Planes;

/// <summary>The parts for one place of the rocket, of which one is chosen. With all that stands on its pad it can fly away.</summary>
public sealed class RocketDepartment : Component
{
    /// <summary>Where its parts stand on the rocket, from the middle of the picture as all its places are.</summary>
    internal Vector3 endPoint;

    /// <summary>The scale of a part that is dragged or stands on the rocket.</summary>
    internal Vector3 dragScale = Vector3.One;
    internal Transform endParent = null!;

    /// <summary>Where the camera rests.</summary>
    internal SceneObject _cameraPosition = null!;

    /// <summary>The place to which the rocket flies.</summary>
    internal Vector3 _rocketPos;

    /// <summary>Raised when the rocket is out of sight, and the camera turns back.</summary>
    internal readonly SceneEvent _flownAway = new();

    private const float Scaling = 0.2f;

    // Seconds of its flight, in which the camera follows it, waits, and comes back.
    private const float Flight = 6;
    private const float Following = 3;
    private const float Waiting = 0.6f;
    private const float Return = 2;

    private RocketDrag[] _rocketDrags = [];
    private Tween? _moveTween;
    private Coroutine? _returnCameraRoutine;

    internal IReadOnlyList<RocketDrag> Parts => _rocketDrags;

    protected override void OnWake() => _rocketDrags = [.. SceneObject.GetAllBelow<RocketDrag>(Search.All)];

    protected override void OnDisable() => _moveTween?.Kill();

    public void Show() => Scale(1);

    public void Hide() => Scale(0);

    public void RocketFly()
    {
        _moveTween?.Kill();
        // Slowly at first, as rockets do.
        _moveTween = Transform.MoveLocalTo(_rocketPos, Flight).Ease(Ease.InQuad);
        PlaneCamera.instance?.Target = SceneObject;
        _returnCameraRoutine?.Stop();
        _returnCameraRoutine = StartCoroutine(ReturnCamera());
    }

    /// <summary>Brings the rocket back, and offers its parts in other places than before.</summary>
    internal void LayOut()
    {
        _moveTween?.Kill();
        Transform.LocalPosition = Vector3.Zero;
        var free = _rocketDrags[0].Place;
        for (var i = 0; i < _rocketDrags.Length; i++)
            _rocketDrags[i].LayOut(i + 1 < _rocketDrags.Length ? _rocketDrags[i + 1].Place : free);
    }

    /// <summary>Ends the flight at once, as the child leaves.</summary>
    internal void StopFlight()
    {
        _returnCameraRoutine?.Stop();
        _moveTween?.Kill();
        Tweens.Kill(_cameraPosition.Transform);
        _cameraPosition.Transform.LocalPosition = Vector3.Zero;
    }

    private void Scale(float scale)
    {
        foreach (var part in _rocketDrags)
            if (part.Transform.Parent == Transform)
                part.ScaleTo(Vector3.One * scale, Scaling);
    }

    private IEnumerator<Wait> ReturnCamera()
    {
        yield return Wait.Seconds(Following);
        PlaneCamera.instance?.Target = null;
        yield return Wait.Seconds(Waiting);
        var rest = _cameraPosition.Transform;
        Tweens.Kill(rest);
        if (PlaneCamera.instance is { } camera)
        {
            rest.Position = camera.Transform.Position.WithZ(rest.Position.Z);
            camera.Target = _cameraPosition;
        }
        rest.MoveLocalTo(Vector3.Zero, Return).Ease(Ease.InOutSine);
        _flownAway.Raise();
    }
}
