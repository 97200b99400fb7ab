namespace Playhouse.Core;

/// <summary>Stars for a finger, wherever it lands and goes. Needs the pack "shared".</summary>
internal static class Sparkle
{
    public static SceneObject Make(Camera camera)
    {
        var (trail, burst) = (Stars(), Stars());
        (trail.Burst, trail.Rate, trail.RatePerUnit, trail.Speed) = (6, 14, 5, (0.5f, 2));
        (burst.Burst, burst.Loops, burst.Speed) = (12, false, (1.5f, 4));
        return new SceneObject("Sparkle", new PointerParticle { targetCamera = camera, followParticle = trail, pressParticle = burst },
            new SceneObject("Trail", trail), new SceneObject("Burst", burst));
    }

    /// <summary>Where and how many, the caller says.</summary>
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
