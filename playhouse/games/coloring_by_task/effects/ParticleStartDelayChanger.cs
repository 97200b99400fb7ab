using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Has emitters begin one after another.</summary>
internal sealed class ParticleStartDelayChanger : Component
{
    internal List<ParticleEmitter> _particleSystems = [];

    /// <summary>Seconds between two of them.</summary>
    internal float _durationDelay;

    public void SetDurationDelay()
    {
        for (var i = 0; i < _particleSystems.Count; i++)
            _particleSystems[i].StartDelay = i * _durationDelay;
    }

    /// <summary>Shuffles the emitters. Their delays change with the next <see cref="SetDurationDelay"/>.</summary>
    public void ShuffleParticles() => ArrayExtension.Shuffle(_particleSystems);
}
