namespace Playhouse.Games.MagicSchool;

/// <summary>Pupils that follow a thing in somebody's hand: each goes on an ellipse about the middle of its eye.</summary>
public abstract class FollowingEyes : Component
{
    private const float TurnTime = 0.5f;

    /// <summary>How much of the way to where it looks a pupil goes, in shares a second.</summary>
    internal float _speed = 1;
    /// <summary>Of the ellipse on which the pupils go: at 1 they only look sideways.</summary>
    internal float _eccentricity = 1;
    /// <summary>How far a pupil goes to the sides.</summary>
    internal float _semiMajorAxisDistance = 5;
    internal Constraint[] _positionConstraints = [];
    internal WatchingObject[] _watchingObjects = [];

    private Transform? _target;
    private Tween?[] _weightTweeners = [];

    /// <summary>What moves now and is worth a look.</summary>
    protected abstract Transform? MovingThing { get; }

    private float SemiMinorAxisDistance => _semiMajorAxisDistance * MathF.Sqrt(1 - _eccentricity * _eccentricity);

    protected override void OnStart() => InitializeWatchingEyesComponents();

    /// <summary>They look ahead, at once.</summary>
    public void InitializeWatchingEyesComponents()
    {
        _target = null;
        StopTurning();
        foreach (var eye in _positionConstraints)
            eye.Weight = 0;
        ToggleConstraints(false);
    }

    public void ToggleConstraints(bool newState)
    {
        foreach (var eye in _positionConstraints)
            eye.Enabled = newState;
    }

    public virtual void EnableWatching()
    {
        if (MovingThing is not { } thing)
            return;
        _target = thing;
        ToggleConstraints(true);
        ChangeConstraintsWeight(1, TurnTime);
    }

    /// <summary>A frame's share of the way of each pupil.</summary>
    public void Watch()
    {
        _target ??= MovingThing;
        if (_target.Alive() is not { } target)
            return;
        foreach (var (eye, pupil) in _watchingObjects)
        {
            var way = target.Position - eye.Position;
            var (sin, cos) = MathF.SinCos(MathF.Atan2(way.Y, way.X));
            var goal = eye.Position + new Vector3(_semiMajorAxisDistance * cos, SemiMinorAxisDistance * sin);
            pupil.Position = Calc.Lerp(pupil.Position, goal, Clock.FrameTime * _speed);
        }
    }

    public void DisableWatching()
    {
        _target = null;
        ChangeConstraintsWeight(0, TurnTime, () => ToggleConstraints(false));
    }

    /// <param name="onComplete">Called for each eye.</param>
    public void ChangeConstraintsWeight(float newValue, float duration, Action? onComplete = null)
    {
        StopTurning();
        for (var i = 0; i < _positionConstraints.Length; i++)
            _weightTweeners[i] = _positionConstraints[i].WeightTo(newValue, duration).Ease(Ease.InOutSine).OnDone(onComplete);
    }

    private void StopTurning()
    {
        foreach (var turning in _weightTweeners)
            turning?.Kill();
        Array.Resize(ref _weightTweeners, _positionConstraints.Length);
    }
}
