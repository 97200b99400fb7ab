namespace Playhouse.Games.Cooking;

/// <summary>Lets particles come in all colors of a juice.</summary>
public sealed class ParticleGradientSetter : Component
{
    internal List<ParticleEmitter> _particleSystems = [];

    private Gradient _gradient = new();

    public void SetGradient(ColorData colorData)
    {
        var colors = colorData.Colors;
        _gradient = new Gradient([.. colors.Select((color, i) => (ColorKey)(i / (float)colors.Length, color))])
        {
            Alphas = [(0, 1)],
            // A blend of fruits would look muddy.
            IsStepped = true,
        };
    }

    public void SetColorParticle()
    {
        foreach (var particles in _particleSystems)
            particles.StartColor = _gradient;
    }
}
