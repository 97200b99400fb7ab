/*
 * Builds the finger's light as one object with three children, a trail, a glow and a burst, and
 * gives the follower the same instances that it puts into the tree, so that what the follower
 * changes is what is drawn.
 */
namespace Playhouse.Gameplay;

/// <summary>The light that goes with the finger. Needs the pack "shared".</summary>
internal static class FingerGlow
{
    /// <param name="follower">Leads it to the finger.</param>
    public static SceneObject Make(FingerParticles follower)
    {
        var (glow, burst) = (Sparkle.Stars(), Sparkle.Stars());
        glow.Burst = 4;
        glow.Rate = 8;
        glow.RatePerUnit = 2;
        glow.Speed = (0.4f, 1.4f);
        burst.Burst = 12;
        burst.Loops = false;
        burst.Speed = (1.5f, 4);
        (follower.followParticle, follower.pressParticle) = (glow, burst);
        // Emits nothing at first; its width runs from 0.5 down to 0.05 while white fades into
        // clear gold.
        follower.trailRenderer = new TrailRenderer
        {
            Emits = false,
            Sprite = Content.Art("glow"),
            Width = 0.5f,
            Widths = Curve.Line((0, 1), (1, 0.1f)),
            Colors = new Gradient(Color.White.WithAlpha(0.7f), Bursts.Gold.WithAlpha(0)),
            Life = 0.3f,
        };
        return new SceneObject("FingerGlow", new SortingGroup { Order = SortingOrders.FingerGlow }, follower,
            new SceneObject("Trail", follower.trailRenderer), new SceneObject("Glow", glow), new SceneObject("Burst", burst));
    }
}
