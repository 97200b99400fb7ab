/*
 * Hands FrameTimer a scene with a single emitter whose particles use force, spin, size and color
 * over life at once.
 */
using Stage;

namespace Bench.Limits;

/// <summary>Particles that fall, turn, shrink and change their color, drawn too.</summary>
internal sealed class LivingParticles : ILimit
{
    /// <summary>
    /// The rate is half of this and the life two seconds, so 2,500 a second keep the emitter at its
    /// full 5,000. The name states the number as plain text and must be changed along with it.
    /// </summary>
    private const int Count = 5000;

    public string Name => "5,000 particles that change as they fly";
    public double Max => 1.5;
    public string Unit => "ms a frame";

    public double Measure() => FrameTimer.Measure(root => root.Add("Fountain", new ParticleEmitter
    {
        Sprites = [FrameTimer.MakeSprite()],
        Shape = new ConeShape(),
        MaxCount = Count,
        Rate = Count / 2f,
        Life = 2,
        Speed = (4, 6),
        Size = (0.2f, 0.4f),
        Turn = (0, 360),
        Spin = (-90, 90),
        Force = (0, -5),
        SizeOverLife = Curve.Line((0, 1), (1, 0.2f)),
        ColorOverLife = new Gradient(Color.White, new Color(1, 0.5f, 0.2f, 0.1f)),
    }));
}
