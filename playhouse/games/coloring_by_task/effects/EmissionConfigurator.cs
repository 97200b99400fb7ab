using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Moves an emitter, and switches it on and off.</summary>
internal sealed class EmissionConfigurator : Component, IParticleConfigurable
{
    internal IPositionSetter _positionSetter = null!;
    internal ParticleEmitter _currentParticle = null!;

    private bool _isWanted;

    /// <summary>Null once it was destroyed.</summary>
    public ParticleEmitter? Get() => _currentParticle.Alive();

    public void SetPosition(Vector2 position) => _positionSetter.SetPosition(position);

    /// <summary>Emits from the next frame on, so that nothing is strewn on the way from the former place.</summary>
    public void EnableEmissions() => EnableAfterFrame().Forget();

    public void DisableEmissions()
    {
        _isWanted = false;
        Get()?.Emits = false;
    }

    private async Task EnableAfterFrame()
    {
        _isWanted = true;
        await Wait.EndOfFrame;
        if (_isWanted)
            Get()?.Emits = true;
    }
}
