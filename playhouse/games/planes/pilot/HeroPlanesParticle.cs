using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>What falls from the pilot's mouth while he eats, and the dirt that hits him.</summary>
public sealed class HeroPlanesParticle : SoleComponent<HeroPlanesParticle>
{
    internal ParticleEmitter? _eatParticle;
    internal ParticleEmitter? _dirtParticle;

    /// <summary>Seconds in which the last crumbs still fall.</summary>
    private const float StopDelay = 5;

    protected override void OnWake()
    {
        Publish();
        if (_eatParticle == null)
            Log.Warn($"Particle system not attached to Hero {SceneObject.Name}");
    }

    protected override void OnDisable() => CancelDelays(Stop);

    public void PlayParticles()
    {
        _eatParticle?.Stop();
        _eatParticle?.Play();
    }

    public void StopParticles()
    {
        CancelDelays(Stop);
        Delay(Stop, StopDelay);
    }

    /// <summary>Gives these colors to crumbs and dirt from now on.</summary>
    public void SetHeroEatParticle(Gradient color)
    {
        _eatParticle?.ColorOverLife = color;
        _dirtParticle?.ColorOverLife = color;
    }

    private void Stop() => _eatParticle?.Stop();
}
