/*
 * Builds one object that holds a trail line, with two star emitters below it, and hands all three
 * to the component that plays them. They share one drawing order.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>Stars for the first finger, wherever it lands and goes.</summary>
internal static class FingerStars
{
    public static SceneObject Make()
    {
        var trail = Core.Sparkle.Stars();
        trail.Rate = 14;
        trail.RatePerUnit = 5;
        trail.Speed = (0.5f, 2);
        trail.Order = Orders.FingerGlow;
        // It doesn't loop, so each press has to play it again for its 12 stars.
        var burst = Core.Sparkle.Stars();
        burst.Burst = 12;
        burst.Loops = false;
        burst.Speed = (1.5f, 4);
        burst.Order = Orders.FingerGlow;
        // Switched off at first; the curve takes its width from the full 0.3 down to nothing.
        var line = new TrailLine
        {
            Emits = false,
            Width = 0.3f,
            Widths = Curve.Line((0, 1), (1, 0)),
            Life = 0.35f,
            Color = Bursts.Gold.WithAlpha(0.6f),
            Order = Orders.FingerGlow,
        };
        return new SceneObject("Finger stars", line,
            new PointerParticles { followParticle = trail, pressParticle = burst, trailRenderer = line },
            new SceneObject("Trail", trail), new SceneObject("Burst", burst));
    }
}
