/*
 * Builds the object that lights up the finger: a steady glow, a single burst and a trail, all
 * driven by one PointerParticle on the root.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The light that goes with the finger.</summary>
internal static class FingerGlow
{
    public static SceneObject Make()
    {
        // The glow emits over time and by distance, the burst just once, so they can't be one
        // emitter.
        var (glow, burst) = (Sparkle.Stars(), Sparkle.Stars());
        (glow.Burst, glow.Rate, glow.RatePerUnit, glow.Speed) = (4, 8, 2, (0.4f, 1.4f));
        (burst.Burst, burst.Loops, burst.Speed) = (12, false, (1.5f, 4));
        var trail = new TrailLine
        {
            Emits = false,
            Sprite = Content.Art("glow"),
            Width = 0.5f,
            Widths = Curve.Line((0, 1), (1, 0.1f)),
            Colors = new Gradient(Color.White.WithAlpha(0.7f), Bursts.Gold.WithAlpha(0)),
            Life = 0.3f,
        };
        // The three children carry the same instances that PointerParticle refers to; separate
        // copies would not follow it.
        return new SceneObject("FingerGlow", new SortingGroup { Order = Orders.FingerGlow },
            new PointerParticle { followParticle = glow, pressParticle = burst, trailRenderer = trail },
            new SceneObject("Trail", trail), new SceneObject("Glow", glow), new SceneObject("Burst", burst));
    }
}
