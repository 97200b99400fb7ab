namespace Playhouse.Gameplay;

/// <summary>Eyes that look at things: each pupil goes on an ellipse about the middle of its eye.</summary>
public abstract class EyeTracker : Component
{
    /// <summary>One for each pupil: it draws the pupil from its place in the figure to where the eye looks.</summary>
    internal Constraint[] _positionConstraints = [];
    internal WatchingObject[] _watchingObjects = [];

    private Tween?[] _weightTweeners = [];

    public void ToggleConstraints(bool newState)
    {
        foreach (var pupil in _positionConstraints)
            pupil.Enabled = newState;
    }

    /// <summary>Makes the eyes look straight ahead at once.</summary>
    public void ResetConstraints()
    {
        foreach (var pupil in _positionConstraints)
            pupil.Weight = 0;
    }

    /// <param name="semiMajorAxis">How far a pupil goes to the sides.</param>
    /// <param name="eccentricity">At 1 the pupils only look sideways.</param>
    protected static float SemiMinorAxis(float semiMajorAxis, float eccentricity) =>
        semiMajorAxis * MathF.Sqrt(1 - eccentricity * eccentricity);

    /// <param name="share">The share of its way that each pupil goes in this call.</param>
    protected void LookAt(Vector3 target, float semiMajorAxis, float semiMinorAxis, float share)
    {
        foreach (var (eye, pupil) in _watchingObjects)
        {
            var way = target - eye.Position;
            var (sin, cos) = MathF.SinCos(MathF.Atan2(way.Y, way.X));
            var goal = eye.Position + new Vector3(semiMajorAxis * cos, semiMinorAxis * sin);
            pupil.Position = Calc.Lerp(pupil.Position, goal, share);
        }
    }

    /// <param name="weight">0 looks ahead, 1 at the target.</param>
    /// <param name="onComplete">Called for each eye.</param>
    protected void Turn(float weight, float duration, Action? onComplete)
    {
        StopTurning();
        for (var i = 0; i < _positionConstraints.Length; i++)
            _weightTweeners[i] = _positionConstraints[i].WeightTo(weight, duration).Ease(Ease.InOutSine).OnDone(onComplete);
    }

    /// <summary>The pupils stay where they are on their way.</summary>
    protected void StopTurning()
    {
        foreach (var turning in _weightTweeners)
            turning?.Kill();
        Array.Resize(ref _weightTweeners, _positionConstraints.Length);
    }
}
