namespace Playhouse.Games.Cars;

/// <summary>A dandelion whose seeds fly off with the car's wind. After a while it has a new head, its second part.</summary>
public sealed class Dandelion : Component, ITriggerEnter
{
    internal ParticleEmitter dandelionParticle = null!;

    /// <summary>The time from which on it can be blown at again.</summary>
    internal float delay;

    private const float Pause = 10;
    private const float GrowingSeconds = 9.9f;
    private const float WindShare = 5;

    private OverLife _initialVelocity = 0;

    protected override void OnEnable() => _initialVelocity = dandelionParticle.Velocity.X;

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag != ConstantsCars.Car || Clock.Time < delay)
            return;
        delay = Clock.Time + Pause;
        SceneObject.Child(1).Active = false;
        dandelionParticle.Velocity.X = (other.Body?.Velocity.X ?? 0) / WindShare;
        dandelionParticle.Restart();
        Delay(Reset, GrowingSeconds);
    }

    public void Reset()
    {
        dandelionParticle.Velocity.X = _initialVelocity;
        SceneObject.Child(1).Active = true;
        delay = 0;
    }
}
