namespace Playhouse.Games.Planes;

/// <summary>A star that rocks to and fro and pulses, no two of them alike.</summary>
public class RotatingStar : Component
{
    private const float Pulse = 0.15f;

    /// <summary>Plays when it is caught.</summary>
    internal ParticleEmitter? particle;

    /// <summary>Its picture.</summary>
    internal SceneObject star = null!;

    // Seconds for one way.
    private protected float _time;
    private protected float _scaleDuration;

    private protected float _scaleValue;

    /// <summary>How far it leans to the side on which it begins, in degrees.</summary>
    private protected float _rotateDelta;
    private protected Tween? _scaleTween;
    private protected Tween? _rotateTween;

    public virtual void InitStar()
    {
        _time = Chance.Range(0.7f, 1);
        _scaleDuration = Chance.Range(0.35f, 0.45f);
        _rotateDelta = Chance.Half() ? 10 : -10;
        RotateAnimation();
    }

    public virtual void RotateAnimation()
    {
        star.Transform.LocalAngles = (0, 0, _rotateDelta);
        _rotateTween = star.Transform.TurnLocalTo(-_rotateDelta, _time).Ease(Ease.InOutSine).Endless(Loop.BackAndForth);
    }

    public void ScaleAnimation()
    {
        _scaleValue = star.Transform.Scale.X;
        star.Transform.Scale = Vector3.One * _scaleValue;
        var largest = _scaleValue + Pulse;
        _scaleTween = star.Transform.ScaleTo((largest, largest, _scaleValue), _scaleDuration)
            .Ease(Ease.InOutSine).Endless(Loop.BackAndForth);
    }
}
