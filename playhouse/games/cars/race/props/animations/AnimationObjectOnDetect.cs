namespace Playhouse.Games.Cars;

/// <summary>A sign that tips over as the car comes, and stands up again behind it.</summary>
public sealed class AnimationObjectOnDetect : Component, ITriggerEnter, ITriggerExit
{
    internal float _time = 2;

    private const float Tilt = 10;
    private const float BackSeconds = 0.5f;

    public void OnTriggerEnter(Collider other)
    {
        if (other.Get<CarWheel>() is { } car)
            Turn(car.rb2d.Velocity.X >= 0 ? Tilt : -Tilt, _time).Ease(Ease.OutElastic);
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.Get<CarWheel>() != null)
            Turn(0, BackSeconds).Ease(Ease.OutBack);
    }

    private Tween Turn(float angle, float seconds)
    {
        Tweens.Kill(Transform);
        return Transform.TurnTo(angle, seconds);
    }
}
