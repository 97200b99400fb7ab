namespace Playhouse.Games.Planes;

/// <summary>The eyes of a creature that stares at the pilot, all of them the same way.</summary>
public sealed class EyesStaring : Component, IEyesSetterDeadpanLook
{
    /// <summary>How far a pupil moves from the middle of its eye, in units.</summary>
    internal float _radiusOfMovement;

    /// <summary>How fast a pupil follows, as a share of the way, a second.</summary>
    internal float _eyeMovementSpeed = 5;

    /// <summary>Seconds until they look straight ahead again.</summary>
    internal float _initLookTime = 0.5f;

    /// <summary>All eyes. The others do as the first one does.</summary>
    internal List<EyeStaring> _eyes = [];

    private Transform? _target;

    protected override void OnEnable() => _target = HeroPlanes.instance?.heroFocusPoint;

    protected override void OnFrame()
    {
        if (_target.Alive() is not { } target || _eyes.Count == 0)
            return;
        var (eye, sclera) = _eyes[0];
        // From the middle: a pupil that counts from itself would swing to and fro before a thing that is near.
        var way = Calc.ClampLength((Vector2)(target.Position - sclera.Position), _radiusOfMovement);
        var place = sclera.Position + (Vector3)way;
        eye.Position += (place - eye.Position) * Calc.Clamp01(Clock.FrameTime * _eyeMovementSpeed);
        var offset = eye.Position - sclera.Position;
        for (var i = 1; i < _eyes.Count; i++)
            _eyes[i].eye.Position = _eyes[i].sclera.Position + offset;
    }

    protected override void OnDisable() => _target = null;

    public void SetDeadpanLook()
    {
        _target = null;
        StartCoroutine(LookAhead());
    }

    private IEnumerator<Wait> LookAhead()
    {
        for (var time = _initLookTime; time > 0;)
        {
            time -= Clock.FrameTime;
            foreach (var (eye, _) in _eyes)
                eye.LocalPosition *= Calc.Clamp01(time / _initLookTime);
            yield return Wait.NextFrame;
        }
    }
}
