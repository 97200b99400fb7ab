/*
 * Builds drops of paint that differ in their gradient. Make adds a hidden splash to the drawing,
 * which the clips in Moves find by its name and let grow on a hit. The same gradient then goes to
 * the plane's trail, to the splash and to the particles at the pilot's mouth, which hit callbacks
 * color and play.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Playhouse.Games.Planes.SkyClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>Drops of paint that color the plane's trail.</summary>
internal static class Paints
{
    /// <summary>
    /// Names both the child that Make adds and the part that the clips scale. If the two differed,
    /// the splash would not be hidden at rest.
    /// </summary>
    private const string Splash = "splash";

    public static SpawnItem Red => Drop("red", Between("#f2645a", "#ff9d4d"));

    public static SpawnItem Blue => Drop("blue", Between("#3fa7d6", "#6fd3b5"));

    public static SpawnItem Rainbow => Drop("rainbow", Bursts.RandomPartyColors);

    /// <summary>
    /// At rest the splash has scale 0. On a hit it shoots up to 1.35 within 0.14 seconds and is
    /// gone again at 1.2, before the clip ends at 1.5.
    /// </summary>
    private static AnimatorMachine Moves { get; } = ReactingToHits(
        Rest(2.4f, Scale(Middle, (0, 1), (0.6f, 1.05f, 0.95f), (1.2f, 1), (1.8f, 0.96f, 1.05f), (2.4f, 1)),
            Scale(Splash, (0, 0)), Blinks(1.7f, "eye-*")),
        new Clip("splashes", 1.5f, Squeezes(), Cheers(1.4f),
            Scale(Splash, (0, 0), (0.14f, 1.35f), (0.4f, 1.2f), (0.9f, 1.25f), (1.2f, 0))));

    /// <summary>From one color to the other and back.</summary>
    private static Gradient Between(string color, string other) =>
        new((0, Color.Parse(color)), (0.5f, Color.Parse(other)), (1, Color.Parse(color)));

    private static SpawnItem Drop(string name, Gradient paint) =>
        new(new Template($"paint-blot-{name}", () => Make($"paint-blot-{name}", paint))) { triggerName = Hit };

    private static SceneObject Make(string drawing, Gradient paint)
    {
        var drop = SkyThing.Make(drawing, (2, 2.1f), Moves);
        // Takes the color from the middle of the gradient, which for red is its second color,
        // "#ff9d4d". The layer is set by hand because SkyThing.Draw has given the figure its
        // layers before this child exists.
        drop.GetBelow<Figure>(Search.All)!.SceneObject
            .Add(Splash, new SpriteRenderer { Sprite = Content.Art("paint-splash"), Color = paint.At(0.5f), Order = -1 })
            .Layer = Layers.SkyThings;
        var toy = drop.AnswersHits(HeroAnimationType.Laugh, "blot-splash", "blot-giggle");
        drop.Add(new BlotPlaintTrail { paintColor = paint });
        // The pilot gets some of it into his laughing mouth.
        toy._onHit.Add(drop.Add(new SetHeroEatParticle { color = paint }).SetHeroParticleColor);
        // Added after the callback that sets the color, so keep that order: the color belongs to
        // the particles that start here. Without an instance nothing plays.
        toy._onHit.Add(static () => HeroPlanesParticle.instance?.PlayParticles());
        return drop;
    }
}
