using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>A strip of the road that pushes the car on.</summary>
public sealed class SpeedUps : Component, ITriggerEnter
{
    /// <summary>The force that pushes the car on. It acts for one physics step.</summary>
    internal float force = 30000;

    private const float Pause = 1;

    private Sound? _sound;
    private bool _canSpeeding = true;

    protected override void OnWake() => _sound = Get<Sound>();

    public void OnTriggerEnter(Collider other)
    {
        if (!_canSpeeding || !other.SceneObject.IsOfCar() || CarWheel.instance is not { } car)
            return;
        _canSpeeding = false;
        Tweens.Call(Pause, () => _canSpeeding = true).InRealTime().BoundTo(this);
        if (car.rb2d.Velocity.X < 0)
            return;
        car.rb2d.AddForce((force, 0));
        _sound?.PlaySound();
        HeroAnimation.instance?.PlayOnSpeedUp();
    }
}
