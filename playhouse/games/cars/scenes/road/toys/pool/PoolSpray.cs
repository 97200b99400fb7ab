/*
 * Makes the particles for both kinds of pool: a splash that bursts once, sized by the car's speed,
 * and a spray of drops that waits to be started. Pictures and colors come from the PoolFill, so
 * water and mud share the same code.
 */
namespace Playhouse.Games.Cars;

/// <summary>The drops and the foam of a pool.</summary>
internal static class PoolSpray
{
    private const float Weight = -40;

    /// <summary>
    /// Shared by the three emitters, so a change shows in all of them: opaque for 70% of the life,
    /// then fading out.
    /// </summary>
    private static readonly Gradient _fades = new() { Alphas = [(0, 1), (0.7f, 1), (1, 0)] };

    /// <summary>A splash, the higher the faster the car is.</summary>
    public static Template Splash(PoolFill fill) => new("Splash", () =>
    {
        // Read as the splash is built, not when the pool is made, and 0 without a car. The sign is
        // kept, so that foam and drops drift the way the car goes.
        var speed = CarWheel.instance?.rb2d.Velocity.X ?? 0;
        // From 0.3 for a standing car to 1.3 at a speed of 40 or more. A speed of 20 gives 0.8,
        // and so 11 drops (14 * 0.8 = 11.2, cut to a whole number) that start at 8 to 19.2.
        var force = 0.3f + Calc.Clamp01(MathF.Abs(speed) / 40);
        var splash = new SceneObject("Splash", Foam(fill, speed, force));
        splash.Add("Drops", Burst(fill, speed, force));
        return splash;
    });

    /// <summary>What wheels throw up that turn in it.</summary>
    public static ParticleEmitter Drops(PoolFill fill) => new()
    {
        Sprites = [fill.Drop],
        Shape = new ConeShape { Opening = 70, Width = 2.2f },
        PlayOnEnable = false,
        Life = (0.3f, 0.5f),
        Speed = (5, 11),
        Size = (1.5f, 3),
        Force = (0, Weight),
        StartColor = fill.Light,
        ColorOverLife = _fades,
    };

    private static ParticleEmitter Foam(PoolFill fill, float speed, float force) => new()
    {
        Sprites = [fill.Foam],
        Shape = new ConeShape { Opening = 100, Width = 1.5f },
        Loops = false,
        Burst = 6,
        Life = (0.35f, 0.6f),
        Speed = (5 * force, 12 * force),
        Velocity = (speed * 0.3f, 0),
        Size = (1.2f, 2.2f),
        StartColor = fill.IsMud ? fill.Light : fill.Crest,
        SizeOverLife = Curve.Line((0, 0.4f), (1, 1.4f)),
        ColorOverLife = _fades,
    };

    private static ParticleEmitter Burst(PoolFill fill, float speed, float force) => new()
    {
        Sprites = [fill.Drop],
        Shape = new ConeShape { Opening = 80, Width = 2 },
        Loops = false,
        Burst = (int)(14 * force),
        Life = (0.45f * force, 0.9f * force),
        Speed = (10 * force, 24 * force),
        Velocity = (speed * 0.35f, 0),
        Size = (2, 5),
        Force = (0, Weight),
        StartColor = fill.Light,
        ColorOverLife = _fades,
    };
}
