using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Flags that bend with the car's wind, and flutter until they are still.</summary>
public sealed class CurveFlags : Component, ITriggerEnter
{
    /// <summary>How often they swing to and fro.</summary>
    internal float amplitude = 15;

    /// <summary>The number of its animator that bends them: 0 is to the left, 0.5 straight, 1 to the right.</summary>
    internal string parametrName = "value";

    private const float Straight = 0.5f;
    private const float Stands = 0.01f;
    private const float BendSeconds = 0.3f;

    private Animator _animator = null!;
    private Tween? _tween;

    protected override void OnStart() => _animator = Get<Animator>()!;

    public void OnTriggerEnter(Collider other)
    {
        if (other.Get<CarWheel>() is not { } car)
            return;
        var speed = car.rb2d.Velocity.X;
        if (MathF.Abs(speed) > Stands)
            Bend(speed > 0 ? 1 : 0);
        Get<Sound>()?.PlaySound();
    }

    private void Bend(float to)
    {
        NameId number = parametrName;
        _tween?.Kill();
        _tween = Tweens.Between(Straight, to, BendSeconds, Show).Ease(Ease.Linear).OnDone(() =>
            _tween = Tweens.Between(to, Straight, Chance.Range(2f, 3), Show).Ease(Ease.InOutFlash, amplitude, period: 1));

        void Show(float value) => _animator.Set(number, value);
    }
}
