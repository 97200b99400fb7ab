namespace Playhouse.Core;

/// <summary>Stars for a finger, wherever it lands and goes. Needs the pack "shared".</summary>
internal static class Sparkle
{
    public static SceneObject Make(Camera camera)
    {
        var (trail, burst) = (Stars(), Stars());
        trail.Burst = 6;
        trail.Rate = 14;
        trail.RatePerUnit = 5;
        trail.Speed = (0.5f, 2);
        burst.Burst = 12;
        burst.Loops = false;
        burst.Speed = (1.5f, 4);
        return new SceneObject("Sparkle", new PointerParticle { targetCamera = camera, followParticle = trail, pressParticle = burst },
            new SceneObject("Trail", trail), new SceneObject("Burst", burst));
    }

    /// <summary>An emitter of stars. The caller sets where they fly and how many.</summary>
    public static ParticleEmitter Stars() => new()
    {
        Sprites = [Content.Art("little-star"), Content.Art("twinkle")],
        PlayOnEnable = false,
        Shape = new RoundShape { Size = (0.4f, 0.4f) },
        Life = (0.5f, 1),
        Size = (0.4f, 0.9f),
        Spin = (-120, 120),
        StartColor = (Color.Parse("#ffd34e"), Color.White),
        SizeOverLife = Curve.Line((0, 1), (1, 0)),
    };
}
