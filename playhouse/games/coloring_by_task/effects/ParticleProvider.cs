using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>A pool of the particles that belong to the way to play. With another way it starts anew.</summary>
internal sealed class ParticleProvider : Component, IPooler<ParticleEmitter>
{
    internal ParticleChooserData _particleChooserData = null!;

    private readonly List<ParticleEmitter> _particlesPool = [];
    private Template _currentParticle = null!;

    protected override void OnWake() => _currentParticle = _particleChooserData.GetParticleTemplate();

    public Task<ParticleEmitter?> Get()
    {
        var template = _particleChooserData.GetParticleTemplate();
        if (template != _currentParticle)
            Dispose();
        _currentParticle = template;
        if (_particlesPool.Count == 0)
            return Task.FromResult(template.Make(SceneObject).Get<ParticleEmitter>());
        var first = _particlesPool[0];
        _particlesPool.RemoveAt(0);
        return Task.FromResult<ParticleEmitter?>(first);
    }

    public void Return(ParticleEmitter item)
    {
        if (!_particlesPool.Contains(item))
            _particlesPool.Add(item);
    }

    /// <summary>Destroys the particles that wait to be used again.</summary>
    public void Dispose()
    {
        foreach (var particles in _particlesPool)
            particles.SceneObject.Destroy();
        _particlesPool.Clear();
    }
}
