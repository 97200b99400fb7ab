using Playhouse.Gameplay;

namespace Playhouse.Games.Vehicles;

/// <summary>Opens each burst of its firework as a flower: even rings, one in the other.</summary>
internal sealed class Blossom : Component
{
    public const float Radius = 2.1f;

    /// <summary>The number of stars in one burst.</summary>
    public const int Stars = 2 * Petals + Petals / 2;

    internal required Color color;

    private const int Petals = 14;

    /// <summary>How far it sinks while it fades, as a share of its radius.</summary>
    private const float Sinks = 0.18f;

    private ParticleEmitter _stars = null!;

    protected override void OnWake() => _stars = Get<ParticleEmitter>()!;

    protected override void OnLateFrame()
    {
        foreach (ref var star in _stars.Particles)
            Place(ref star);
    }

    private void Place(ref Particle star)
    {
        var number = star.Number % Stars;
        var (reach, petals, size, tone) = (number / Petals) switch
        {
            0 => (1, Petals, 0.8f, color),
            1 => (0.68f, Petals, 0.62f, Color.Lerp(color, Color.White, 0.6f)),
            _ => (0.36f, Petals / 2, 0.55f, Bursts.Gold),
        };
        // Each ring's stars shine through between those of the next.
        var angle = 360f * (number % Petals + number / Petals * 0.5f) / petals;
        var (sin, cos) = MathF.SinCos(angle * Calc.ToRadians);
        var age = Calc.Clamp01(star.Age / star.Life);
        var open = 1 - MathF.Pow(1 - age, 3);
        star.Position = new Vector3(cos * reach * open, sin * reach * open - Sinks * age * age) * Radius;
        star.Size = size;
        star.Color = tone;
        star.Angle = angle - 90;
    }
}
