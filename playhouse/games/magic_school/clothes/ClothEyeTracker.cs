using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Pupils that follow a thing in somebody's hand.</summary>
public abstract class ClothEyeTracker : EyeTracker
{
    private const float TurnTime = 0.5f;

    /// <summary>How much of the way to where it looks a pupil goes, in shares a second.</summary>
    internal float _speed = 1;

    /// <summary>The eccentricity of the ellipse on which the pupils go: at 1 they only look sideways.</summary>
    internal float _eccentricity = 1;

    /// <summary>How far a pupil goes to the sides.</summary>
    internal float _semiMajorAxisDistance = 5;

    private Transform? _target;

    /// <summary>What moves now and is worth a look.</summary>
    protected abstract Transform? MovingThing { get; }

    protected override void OnStart() => InitializeWatchingEyesComponents();

    /// <summary>Makes the eyes look straight ahead at once.</summary>
    public void InitializeWatchingEyesComponents()
    {
        _target = null;
        StopTurning();
        ResetConstraints();
        ToggleConstraints(false);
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
        if (_target.Alive() is { } target)
            LookAt(target.Position, _semiMajorAxisDistance, SemiMinorAxis(_semiMajorAxisDistance, _eccentricity), Clock.FrameTime * _speed);
    }

    public void DisableWatching()
    {
        _target = null;
        ChangeConstraintsWeight(0, TurnTime, () => ToggleConstraints(false));
    }

    /// <param name="onComplete">Called for each eye.</param>
    public void ChangeConstraintsWeight(float newValue, float duration, Action? onComplete = null) => Turn(newValue, duration, onComplete);
}
