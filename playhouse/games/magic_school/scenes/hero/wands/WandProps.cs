/*
 * Hangs the wands and their lights on the raccoon's right arm, under the names by which the clips
 * find them. AddWands builds a wrist at the grip, a tip above it with glow, trail and sparks, and
 * then puts every wand into that same wrist. The wands start inactive, so whoever receives the
 * returned array has to activate the one to be shown; the clips only switch the wrist and the
 * lights.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>The wands in the raccoon's paw, and the light at their tips.</summary>
internal static class WandProps
{
    public const string Glow = "wand-glow";
    public const string Trail = "wand-trail";
    public const string Sparks = "wand-sparks";
    public const string Farewell = "wand-farewell";

    /// <summary>
    /// Shared by every wand. Length is a number of its own and does not follow when this changes.
    /// </summary>
    private const float Size = 1.15f;

    /// <summary>As they are drawn, they lean to the right.</summary>
    private const float Upright = 45;

    /// <summary>From the grip to the tip, in units.</summary>
    private const float Length = 1.25f;

    /// <summary>All of them hidden, and their wrist too, which the movements show.</summary>
    public static HeroMagicWand[] AddWands(this Figure raccoon, params ReadOnlySpan<(MagicWandType Type, string Drawing)> wands)
    {
        var wrist = raccoon.AddProp(raccoon.Part(WandPaw.Arm), WandPaw.Wrist, at: (396, 492));
        // Behind the paw, where that is drawn by itself.
        wrist.Transform.Index = 0;
        // The tip is a child of the wrist, so the lights swing along when WandPaw.Hold turns it.
        var tip = wrist.Add("wand-tip", at: (0, Length));
        Add(tip, Glow, ReactionProps.Picture("wand-glow", order: 0));
        Add(tip, Trail, Light());
        Add(tip, Sparks, Stars(24, speed: 6));
        // On the arm and not on the wrist, because Bows shrinks and hides the wrist at the very
        // moment these stars begin. The puff is a child, so one switch starts both.
        raccoon.AddProp(raccoon.Part(WandPaw.Arm), Farewell, at: (396, 492), Stars(34, speed: 5)).Add("wand-puff", Puffs());

        var held = new HeroMagicWand[wands.Length];
        for (var i = 0; i < held.Length; i++)
        {
            var wand = Content.Figure($"magic_school/{wands[i].Drawing}", Size);
            // Turned so that a wrist angle of 0 points the wand straight up to the tip.
            wand.Transform.Angle = Upright;
            wand.Active = false;
            raccoon.Put(WandPaw.Wrist, wand);
            held[i] = new(wands[i].Type, wand);
        }
        return held;
    }

    /// <summary>
    /// Inactive until a clip switches it on, so a burst waits for its moment.
    /// </summary>
    private static void Add(SceneObject to, string name, Component light) => to.Add(new SceneObject(name, light) { Active = false });

    private static TrailRenderer Light() => new()
    {
        Width = 0.5f,
        Life = 0.7f,
        PointDistance = 0.06f,
        Widths = Curve.Line((0, 1), (1, 0)),
        Colors = new Gradient { Alphas = [(0, 0.95f), (1, 0)] },
    };

    /// <summary>
    /// One burst of count stars. The slowest fly at 0.3 of the speed: 1.8 to 6 for the sparks.
    /// </summary>
    private static ParticleEmitter Stars(int count, float speed) => new()
    {
        Sprites = [Content.Art("shared/twinkle"), Content.Art("shared/little-star")],
        Order = 2,
        Loops = false,
        Burst = count,
        Life = (0.5f, 1),
        Speed = (speed * 0.3f, speed),
        Size = (0.5f, 1.2f),
        Turn = (0, 360),
        Spin = (-160, 160),
        Force = (0, -3),
        StartColor = new Gradient((0, Color.Parse("#ffd34e")), (0.35f, Color.White), (0.7f, Color.Parse("#ff9fb6")),
            (1, Color.Parse("#8fd3f4"))),
        SizeOverLife = Curve.Through((0, 0.3f), (0.2f, 1.1f), (0.6f, 0.9f), (1, 0)),
    };

    private static ParticleEmitter Puffs() => new()
    {
        Sprites = [Content.Art("shared/puff")],
        Order = 1,
        Loops = false,
        Burst = 12,
        Life = (0.4f, 0.7f),
        Shape = new RoundShape { Size = (0.8f, 0.8f) },
        Speed = (0.6f, 2.4f),
        Size = (0.8f, 1.3f),
        Turn = (0, 360),
        StartColor = (Color.White, Color.Parse("#ffd0db")),
        SizeOverLife = Curve.Line((0, 0.6f), (1, 1.3f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0.95f), (0.5f, 0.8f), (1, 0)] },
    };
}
