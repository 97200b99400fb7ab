namespace Playhouse.Games.Cars;

/// <summary>A dandelion whose seeds fly off with the car's wind. After a while it has grown new ones.</summary>
public sealed class Dandelion : Component, ITriggerEnter
{
    /// <summary>What is gone when the seeds have flown.</summary>
    internal SceneObject head = null!;
    internal ParticleEmitter dandelionParticle = null!;

    /// <summary>The time from which on it can be blown at again.</summary>
    internal float delay;

    private const float Pause = 10;
    private const float GrowingSeconds = 9.9f;
    private const float WindShare = 5;

    private OverLife _initialVelocity = 0;

    protected override void OnWake() => _initialVelocity = dandelionParticle.Velocity.X;

    public void OnTriggerEnter(Collider other)
    {
        if (other.Get<CarWheel>() is not { } car || Clock.Time < delay)
            return;
        delay = Clock.Time + Pause;
        head.Active = false;
        dandelionParticle.Velocity.X = car.rb2d.Velocity.X / WindShare;
        dandelionParticle.Restart();
        Delay(Reset, GrowingSeconds);
    }

    public void Reset()
    {
        dandelionParticle.Velocity.X = _initialVelocity;
        head.Active = true;
        delay = 0;
    }
}
