/*
 * Makes an emitter that waits until it is played, then throws out 14 pieces at once, which spin,
 * fall and fade in the last part of their life; the given colors form the gradient of their start
 * colors.
 */
namespace Playhouse.Games.Planes;

/// <summary>What is left of wrappings and balloons: it flies about, and falls.</summary>
internal static class Scraps
{
    /// <summary>A burst, each time it is played.</summary>
    public static ParticleEmitter Make(string drawing, params ReadOnlySpan<Color> colors)
    {
        var gradient = new ColorKey[colors.Length];
        // Spreads the colors from 0 to 1: three come to 0, 0.5 and 1. Max keeps a single color at
        // 0 / 1 instead of dividing by zero.
        for (var i = 0; i < gradient.Length; i++)
            gradient[i] = (i / Math.Max(1f, gradient.Length - 1), colors[i]);
        return new ParticleEmitter
        {
            Sprites = [Content.Art(drawing)],
            PlayOnEnable = false,
            Loops = false,
            Rate = 0,
            Burst = 14,
            Duration = 0.1f,
            Order = SkyThing.Before,
            Shape = new RoundShape { Size = (0.8f, 0.8f) },
            Life = (0.7f, 1.3f),
            Speed = (3, 7),
            Size = (0.7f, 1.2f),
            Turn = (0, 360),
            Spin = (-400, 400),
            Force = (0, -9),
            StartColor = new Gradient(gradient),
            ColorOverLife = new Gradient { Alphas = [(0, 1), (0.7f, 1), (1, 0)] },
        };
    }
}
