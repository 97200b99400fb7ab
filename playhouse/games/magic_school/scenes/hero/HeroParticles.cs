/*
 * Builds the emitters for the raccoon's magic, hearts and ice, and a scaled star burst. The caller
 * places them in the scene and keeps them. Hearts and ice do not play when enabled, so they stay
 * still until something starts them, whereas the magic dust leaves that setting at its default.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>What flies about the raccoon. All of it is made for the middle of its body.</summary>
internal static class HeroParticles
{
    /// <summary>
    /// Makes a new gradient on each read, so no two emitters share one. A particle with a life of 1
    /// second is fully visible from 0.15 to 0.7 seconds and has faded out at 1.
    /// </summary>
    private static Gradient FadesInAndOut => new() { Alphas = [(0, 0), (0.15f, 1), (0.7f, 1), (1, 0)] };

    /// <summary>Dust that the raccoon trails through the air for as long as magic carries it.</summary>
    public static ParticleEmitter Magic() => new()
    {
        Sprites = [Content.Art("little-star"), Content.Art("twinkle"), Content.Art("twinkle")],
        DeactivatesWhenDone = true,
        Order = 1,
        Shape = new RoundShape { Size = (3.9f, 5), IsHollow = true },
        Rate = 20,
        Life = (0.9f, 1.5f),
        Size = (0.7f, 1.4f),
        Spin = (-90, 90),
        Velocity = (0, (0.2f, 0.9f)),
        StartColor = new Gradient((0, Color.Parse("#ff9fb6")), (0.4f, Bursts.Gold), (0.7f, Color.Parse("#d3c1f5")), (1, Color.White)),
        SizeOverLife = Curve.Through((0, 0.3f), (0.4f, 1), (1, 0.2f)),
        ColorOverLife = FadesInAndOut,
    };

    /// <summary>The last of a magic that is over.</summary>
    public static SceneObject Burst()
    {
        // The shared stars are enlarged by 1.6 in width and height only; depth stays 1.
        var stars = Bursts.Stars();
        stars.Transform.Scale = (1.6f, 1.6f, 1);
        return stars;
    }

    /// <summary>
    /// The sideways speed is spread evenly around zero while the upward speed is at least 1, so
    /// hearts rise and drift apart. The fastest and longest-lived climbs 1.8 * 1.5 = 2.7 units.
    /// </summary>
    public static ParticleEmitter Hearts() => new()
    {
        Sprites = [Content.Art("magic_school/magic-heart")],
        PlayOnEnable = false,
        Loops = false,
        Order = 1,
        Shape = new BoxShape { Size = (2.6f, 0.6f) },
        Rate = 7,
        Life = (1, 1.5f),
        Size = (0.6f, 1.1f),
        Turn = (-16, 16),
        Velocity = ((-0.4f, 0.4f), (1, 1.8f)),
        SizeOverLife = Curve.Through((0, 0.2f), (0.25f, 1.1f), (1, 0.9f)),
        ColorOverLife = FadesInAndOut,
    };

    /// <summary>Splinters that fall, and flakes that float after them.</summary>
    public static ParticleEmitter[] Ice() =>
    [
        new()
        {
            // Splinters are pulled down ten times as hard as flakes, -9 against -0.9, and live at
            // most 1 second against the flakes' 2. That makes them drop first while the flakes are
            // still in the air.
            Sprites = [Content.Art("magic_school/ice-splinter")],
            PlayOnEnable = false,
            Loops = false,
            Order = 1,
            Shape = new RoundShape { Size = (2, 3) },
            Burst = 14,
            Life = (0.6f, 1),
            Speed = (2.5f, 5),
            Size = (0.9f, 1.7f),
            Turn = (0, 360),
            Spin = (-260, 260),
            Force = (0, -9),
            ColorOverLife = FadesInAndOut,
        },
        new()
        {
            Sprites = [Content.Art("magic_school/ice-flake")],
            PlayOnEnable = false,
            Loops = false,
            Order = 1,
            Shape = new RoundShape { Size = (2.4f, 3.4f) },
            Burst = 9,
            Life = (1.2f, 2),
            Speed = (1, 2.4f),
            Size = (0.8f, 1.4f),
            Spin = (-70, 70),
            Force = (0, -0.9f),
            ColorOverLife = FadesInAndOut,
        },
    ];
}
