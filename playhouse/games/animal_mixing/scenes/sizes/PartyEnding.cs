/*
 * Builds the closing show as a single timed clip on an animator that starts switched off. Make
 * calls Celebrate for each bear, which adds the smoke and confetti emitters right away and returns
 * only the timed calls that set them off. SizesController enables the animator after the last
 * drop, and resets and disables it when the scene is reset. Bears and cakes are paired by index,
 * so both arrays must keep the same order.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The party itself: the bubbles leave, one bear after the other blows out its candle, and all dance under confetti.</summary>
internal static class PartyEnding
{
    /// <summary>Seconds from the last drop until the raccoon joins in.</summary>
    public const float Length = 6.2f;

    private const float FirstBreath = 1.6f;
    private const float BetweenBreaths = 0.65f;
    /// <summary>
    /// The third bear draws breath at 1.6 + 2 * 0.65 = 2.9, so 1.3 seconds remain for its candle
    /// and smoke. A fourth bear or longer pauses would run into the dance.
    /// </summary>
    private const float DanceBegins = 4.2f;

    /// <param name="cakes">The cakes, in the order of the bears.</param>
    public static Animator Make(Animator[] bubbles, Animator[] bears, Animator[] cakes)
    {
        var popper = Content.Sound("party-popper");
        var ending = new Clip("ending", Length,
        [
            .. bubbles.Select((bubble, i) => Call(0.1f + 0.12f * i, () => bubble.Play("Hide"))),
            .. bears.SelectMany((bear, i) => Celebrate(bear, cakes[i], FirstBreath + BetweenBreaths * i)),
            Call(DanceBegins, () => popper.PlayOnce()),
        ]);
        return new Animator(new AnimatorMachine { States = [new("Ending", ending)] }) { Enabled = false };
    }

    private static ClipItem[] Celebrate(Animator bear, Animator cake, float breath)
    {
        // Smoke hangs beside the flame and not on it, because "Out" scales the flame to zero and
        // would shrink its children too.
        var smoke = cake.Get<Figure>()!.Part("flame").Parent!.Add("Smoke", at: (0, 1), Smoke()).Get<ParticleEmitter>()!;
        // The bear's parent stands still and carries the bear's scale, so the popper stays put
        // during the dance and its height suits each size.
        var confetti = bear.SceneObject.Parent!.Add("Popper", at: (0, 7.6f), Popper()).Get<ParticleEmitter>()!;
        return
        [
            Call(breath, () => bear.Set("Blow")),
            Call(breath + BearAnimations.Breath, () => cake.Play("Out")),
            Call(breath + BearAnimations.Breath + 0.15f, smoke.Play),
            Call(DanceBegins, () => bear.Set("Dances", true)),
            Call(DanceBegins, confetti.Play),
        ];
    }

    private static ParticleEmitter Smoke() => new()
    {
        Sprites = [Content.Art("puff")],
        PlayOnEnable = false,
        Loops = false,
        Duration = 0.8f,
        Burst = 1,
        Rate = 6,
        Life = (0.9f, 1.2f),
        Size = (0.35f, 0.5f),
        Velocity = ((-0.3f, 0.3f), (0.8f, 1.1f)),
        SizeOverLife = Curve.Line((0, 0.5f), (1, 1.5f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0.9f), (1, 0)] },
    };

    private static ParticleEmitter Popper()
    {
        var confetti = Bursts.Confetti();
        confetti.PlayOnEnable = false;
        confetti.Rate = 0;
        confetti.Burst = 60;
        confetti.Order = SortingOrders.Bursts;
        confetti.Shape = new RoundShape { Size = (0.8f, 0.8f) };
        confetti.Life = (2, 2.8f);
        confetti.Speed = (1, 4);
        confetti.Velocity = (0, 2);
        confetti.Force = (0, -4.5f);
        confetti.Size = (0.9f, 1.4f);
        return confetti;
    }
}
