namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon's pupils follow an element that a finger carries.</summary>
public sealed class HeroWatchingEyes : Component
{
    private const float TurnTime = 0.5f;

    /// <summary>How much of the way to where it looks a pupil goes, in shares a second.</summary>
    internal float _speed = 1;
    /// <summary>How far a pupil goes to the sides while the raccoon has its full size.</summary>
    internal float _defaultSemiMajorAxisDistance = 0.275f;
    /// <summary>Of the ellipse on which the pupils go: at 1 they only look sideways.</summary>
    internal float _eccentricity = 1;
    internal Constraint[] _positionConstraints = [];
    internal WatchingObject[] _watchingObjects = [];

    private MSScenesManager _scenesManager = null!;
    private MenuEvents _menuEvents = null!;
    private Transform? _target;
    private float _semiMajorAxisDistance;
    private float _semiMinorAxisDistance;
    private Tween?[] _weightTweeners = [];

    protected override void OnStart()
    {
        _scenesManager = MSScenesManager.instance!;
        _menuEvents = MenuEvents.instance!;
        CalculateEllipsoidAxisDistances();
        _weightTweeners = new Tween?[_positionConstraints.Length];
        LookAhead();
        _menuEvents.ElementDragStart.Add(EnableWatching);
        _menuEvents.ElementDrag.Add(Watch);
        _menuEvents.ElementDragEnd.Add(DisableWatching);
        _scenesManager.LoadSceneCompleted.Add(DisableWatching);
    }

    protected override void OnPause(bool paused)
    {
        if (!paused)
            LookAhead();
    }

    protected override void OnDestroy()
    {
        _menuEvents?.ElementDragStart.Remove(EnableWatching);
        _menuEvents?.ElementDrag.Remove(Watch);
        _menuEvents?.ElementDragEnd.Remove(DisableWatching);
        _scenesManager?.LoadSceneCompleted.Remove(DisableWatching);
    }

    public void CalculateEllipsoidAxisDistances()
    {
        _semiMajorAxisDistance = _defaultSemiMajorAxisDistance * Transform.Scale.Y;
        _semiMinorAxisDistance = _semiMajorAxisDistance * MathF.Sqrt(1 - _eccentricity * _eccentricity);
    }

    public void ToggleConstraints(bool newState)
    {
        foreach (var eye in _positionConstraints)
            eye.Enabled = newState;
    }

    public void EnableWatching()
    {
        CalculateEllipsoidAxisDistances();
        _target = _menuEvents.selectedElement;
        ToggleConstraints(true);
        ChangeConstraintsWeight(1, TurnTime);
    }

    /// <summary>A frame's share of the way of each pupil.</summary>
    public void Watch()
    {
        _target ??= _menuEvents.selectedElement;
        if (_target.Alive() is not { } target)
            return;
        foreach (var (eye, pupil) in _watchingObjects)
        {
            var way = target.Position - eye.Position;
            var (sin, cos) = MathF.SinCos(MathF.Atan2(way.Y, way.X));
            var goal = eye.Position + new Vector3(_semiMajorAxisDistance * cos, _semiMinorAxisDistance * sin);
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
        for (var i = 0; i < _positionConstraints.Length; i++)
        {
            _weightTweeners[i]?.Kill();
            _weightTweeners[i] = _positionConstraints[i].WeightTo(newValue, duration).Ease(Ease.InOutSine).OnDone(onComplete);
        }
    }

    private void LookAhead()
    {
        for (var i = 0; i < _positionConstraints.Length; i++)
        {
            _weightTweeners[i]?.Kill();
            _positionConstraints[i].Weight = 0;
        }
        ToggleConstraints(false);
    }
}
