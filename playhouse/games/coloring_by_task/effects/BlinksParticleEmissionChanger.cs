namespace Playhouse.Games.ColoringByTask;

/// <summary>Switches moving emitters between their own rates and another one.</summary>
internal sealed class BlinksParticleEmissionChanger : Component
{
    /// <summary>Particles for each unit of the way.</summary>
    internal float _emissionsValue;
    internal ParticleEmitter[] _currentParticles = [];

    private float[] _defaultEmissions = [];

    protected override void OnWake() => _defaultEmissions = Array.ConvertAll(_currentParticles, static particles => particles.RatePerUnit);

    public void ChangeEmissions()
    {
        foreach (var particles in _currentParticles)
            particles.RatePerUnit = _emissionsValue;
    }

    public void ResetEmissions()
    {
        foreach (var (particles, emission) in _currentParticles.Zip(_defaultEmissions))
            particles.RatePerUnit = emission;
    }
}
