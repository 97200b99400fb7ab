/*
 * Entering, the car tips the sign by 10 degrees, to a side chosen by the sign of its horizontal
 * speed; leaving, it lets the sign turn back to 0.
 */
namespace Playhouse.Games.Cars;

/// <summary>A sign that the car's wind tips over.</summary>
public sealed class AnimationObjectOnDetect : Component, ITriggerEnter, ITriggerExit
{
    internal float _time = 2;

    private const float Tilt = 10;
    private const float BackSeconds = 0.5f;

    private bool _isAnimation;

    public void OnTriggerEnter(Collider other)
    {
        if (_isAnimation || other.SceneObject.Tag != ConstantsCars.Car || CarWheel.instance is not { } car)
            return;
        _isAnimation = true;
        Turn(car.rb2d.Velocity.X >= 0 ? Tilt : -Tilt, _time).Ease(Ease.OutElastic);
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.SceneObject.Tag != ConstantsCars.Car)
            return;
        _isAnimation = false;
        Turn(0, BackSeconds).Ease(Ease.OutBack);
    }

    private Tween Turn(float angle, float seconds)
    {
        // The car may leave before the tilt has run its time, and two turns would then pull at the
        // same angle.
        Tweens.Kill(Transform);
        return Transform.TurnTo(angle, seconds);
    }
}
