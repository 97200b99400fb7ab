using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>The one color in which particles are born.</summary>
public sealed class ParticleSystemColorSetter : Component, IColorizer
{
    internal ParticleEmitter _particleSystem = null!;

    public Color GetColor() => _particleSystem.StartColor.From;

    public void SetColor(Color color) => _particleSystem.StartColor = color;
}
