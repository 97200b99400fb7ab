namespace Playhouse.Games.MagicSchool;

/// <summary>Lets sparks fly where food is caught. There are never more of them than were needed at once.</summary>
public sealed class CollectibleFoodParticles : Component
{
    /// <summary>Makes a <see cref="ParticleEmitter"/> that bursts once when it is played.</summary>
    internal Template foodParticle = null!;

    private readonly List<ParticleEmitter> _currentFoodParticles = [];

    protected override void OnStart() => ListenUntilDestroyed(FlightEvents.instance!.PlayParticlesOnCollect, OnPlayParticlesOnCollect);

    public void OnPlayParticlesOnCollect(Transform parent)
    {
        var particle = _currentFoodParticles.Find(static particle => !particle.IsPlaying);
        if (particle == null)
        {
            particle = foodParticle.Make(SceneObject).Get<ParticleEmitter>()!;
            _currentFoodParticles.Add(particle);
        }
        PlayParticle(particle, parent);
    }

    /// <summary>Beside the food and not below it, or the sparks would shrink with it.</summary>
    public void PlayParticle(ParticleEmitter particle, Transform food)
    {
        particle.Transform.SetParent(food.Parent);
        particle.Transform.Position = food.Position;
        particle.Play();
    }
}
