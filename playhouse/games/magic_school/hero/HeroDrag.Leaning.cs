namespace Playhouse.Games.MagicSchool;

// Carried, the raccoon leans into the way it goes, and its limbs swing.
public partial class HeroDrag
{
    private static readonly NameId Inclination = "Inclination";

    /// <summary>By how much the limbs' weight changes in a second.</summary>
    private const float LimbSpeed = 2;

    internal Transform _heroBody = null!;

    /// <summary>Draw the limbs to where the leaning wants them.</summary>
    internal Constraint[] _rotationConstraints = [];

    /// <summary>Its "Inclination" leans the raccoon to the left at 0 and to the right at 1.</summary>
    internal Animator _rotationConstraintsAnimator = null!;

    /// <summary>The limbs' weight while the raccoon is held and goes nowhere.</summary>
    internal float _hangingWeight;
    internal float _updateRotationSpeed = 2;

    /// <summary>Seconds in which the raccoon is upright again when it is let go in the air.</summary>
    internal float _resetDurationOnFlying = 0.3f;
    internal float _initialInclination = 0.5f;

    private float _currentInclination = 0.5f;
    private Tween? _changeInclinationTween;
    private Tween?[] _rotationConstraintsTweeners = [];

    public void ToggleRotationConstraints(bool newState)
    {
        foreach (var tween in _rotationConstraintsTweeners)
            tween?.Kill();
        foreach (var limb in _rotationConstraints)
        {
            // Switched off at another weight, a limb would stay bent.
            if (!newState)
                limb.Weight = 0;
            limb.Enabled = newState;
        }
    }

    /// <summary>A frame's share of the way that the raccoon is carried now.</summary>
    public void UpdateRotation(float updateRotationSpeed)
    {
        _changeInclinationTween?.Kill();
        var way = (int)_currentHeroDragDirection;
        foreach (var limb in _rotationConstraints)
            limb.Weight = Calc.MoveTowards(limb.Weight, way == 0 ? _hangingWeight : 1, LimbSpeed * Clock.FrameTime);

        if (way == 0 && MathF.Abs(_initialInclination - _currentInclination) >= 0.01f)
            way = MathF.Sign(_initialInclination - _currentInclination);
        if (way == 0)
            return;
        ChangeCurrentInclination(Calc.Clamp01(_currentInclination + Clock.FrameTime * way * updateRotationSpeed), updateSpeed: 0.5f);
        ShowInclination();
    }

    public void ChangeCurrentInclination(float newValue, float updateSpeed) =>
        _currentInclination = Calc.Lerp(_currentInclination, newValue, updateSpeed);

    /// <summary>Ends the leaning, with a last swing of the limbs, and then lets go of them.</summary>
    public void ResetRotationConstraints(float duration)
    {
        ChangeLimbsRotationConstraintsWeight(0, duration, StandUpright);
        ChangeCurrentInclinationByTween(0, duration, ShowInclination, StandUpright);
    }

    /// <param name="onComplete">Called for each limb.</param>
    public void ChangeLimbsRotationConstraintsWeight(float newValue, float duration, Action? onComplete = null)
    {
        for (var i = 0; i < _rotationConstraints.Length; i++)
        {
            _rotationConstraintsTweeners[i]?.Kill();
            _rotationConstraintsTweeners[i] = _rotationConstraints[i].WeightTo(newValue, duration).Ease(Ease.InOutSine).OnDone(onComplete);
        }
    }

    public void ChangeCurrentInclinationByTween(float newValue, float duration, Action? onUpdate = null, Action? onComplete = null)
    {
        _changeInclinationTween?.Kill();
        _changeInclinationTween = Tweens.To(this, static hero => hero._currentInclination,
            static (hero, inclination) => hero._currentInclination = inclination, newValue, duration);
        (_changeInclinationTween.Updated, _changeInclinationTween.Done) = (onUpdate, onComplete);
    }

    private void ShowInclination() => _rotationConstraintsAnimator.Set(Inclination, _currentInclination);

    private void StandUpright()
    {
        ToggleRotationConstraints(false);
        _currentInclination = _initialInclination;
        ShowInclination();
        _heroBody.Angles = _heroBody.Angles.WithZ(0);
    }
}
